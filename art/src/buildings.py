"""Kingdom 1's buildings. Level 0 is the ruin, 5 the finished building."""
import random

from kit import *

STONE, PALE, TRIM, WOOD, DARK, GREEN = 'b9b4cf', 'f6e6cb', 'e8d2ac', '8a5a35', '5b3a29', '57b84a'
WINDOW = mat('ffd977', 0, .9)


def window(x, y, z, wide=.2, high=.3, turn=0):
    box((x, y, z), (wide + .1, .07, high + .1), DARK, .02, (0, 0, turn))
    box((x - .03 * sin(-radians(turn)), y - .03 * cos(radians(turn)), z + .05), (wide, .07, high), WINDOW, .02, (0, 0, turn))


def flag(x, y, z, colour='ff5a5f', high=.6):
    cone((x, y, z), .025, high, GOLD, bevel=0)
    outline((x + .02, y, z + high - .28), [(0, 0), (.42, .13), (0, .26)], .03, colour, 0)




def tree(x, y, size=1.0, colour=GREEN):
    cone((x, y, 0), .07 * size, .35 * size, WOOD)
    ball((x, y, .55 * size), .3 * size, colour)
    ball((x + .16 * size, y - .08 * size, .42 * size), .2 * size, colour)


def bush(x, y, size=.2):
    ball((x, y, size * .6), size, GREEN, (1.2, 1, .85))


def battlements(x, y, z, wide, deep, count, colour=STONE):
    for k in range(count):
        place = -wide / 2 + wide * k / (count - 1)
        box((x + place, y - deep / 2, z), (wide / count * .58, .17, .2), colour, .03)


def tower(x, y, high, radius, roof='3d6bff', wall=STONE):
    cone((x, y, 0), radius * 1.08, high, wall, radius)
    cone((x, y, high), radius * 1.22, .18, PALE)
    cone((x, y, high + .18), radius * 1.34, radius * 2.2, roof, .02)
    ball((x, y, high + .2 + radius * 2.2), .075, GOLD)
    window(x + radius * .45, y - radius * .93, high * .62, .11, .24, 24)


def rubble(colours, seed):
    draw = random.Random(seed)
    for k in range(20):
        angle, size = k * .63, draw.uniform(.14, .36)
        away = draw.uniform(1.0, 1.65)
        box((away * cos(angle), away * .8 * sin(angle), size * .1), [size * draw.uniform(.7, 1.2) for _ in range(3)], draw.choice(colours), .03, (20 * k, 33 * k, 7 * k))
    box((.15, -.55, .35), (.13, .13, 1.5), DARK, .02, (0, 42, 15))
    box((-.4, -.5, .3), (.13, .13, 1.3), '3b2a24', .02, (0, -55, 5))


def castle(level):
    if not level:
        box((0, .1, 0), (1.9, 1.2, .5), PALE)
        cone((-1.05, -.25, 0), .38, .8, STONE)
        cone((1.05, -.25, 0), .38, .45, STONE)
        box((-.55, .2, .45), (.55, .8, .55), PALE, .05, (0, 6, 4))
        return rubble((STONE, TRIM, '3d6bff', '6a6378'), 3)
    high = .8 + .14 * level
    box((0, 0, 0), (2, 1.3, high), PALE)
    box((0, 0, high), (2.12, 1.42, .12), TRIM, .03)
    box((0, -.67, 0), (.66, .1, .8), STONE)
    box((0, -.72, 0), (.48, .1, .68), WOOD, .03)
    for x in (-.62, .62):
        window(x, -.67, .45)
    if level == 1:
        hip((0, 0, high + .12), (2.3, 1.6, .95), '3d6bff')
        flag(0, 0, high + 1.0)
    else:
        battlements(0, .1, high + .12, 1.9, 1.5, 6)
    for number, (x, y, rise, radius) in enumerate([(-1.1, -.3, .35, .38), (1.1, -.3, .35, .38), (0, .25, 1.05, .55), (.72, .5, .85, .3)]):
        if level > number + 1:
            tower(x, y, high + rise, radius)
    if level > 3:
        bush(-1.6, -.9), bush(1.6, -.85, .24)
    if level == 5:
        tower(-.72, .5, high + .85, .3)
        flag(-1.1, -.3, high + 1.3, 'ffc53d', .5), flag(1.1, -.3, high + 1.3, 'ffc53d', .5)
        for x in (-.42, .42):
            cone((x, -.98, 0), .1, .3, GOLD, .07)
            ball((x, -.98, .42), .13, GREEN)


def windmill(level):
    if not level:
        cone((0, 0, 0), .95, .75, PALE, .85)
        cone((.1, .1, .7), .5, .3, PALE, .3, turn=(14, 10, 0))
        for angle in (20, 75):
            box((.9, -.9, .25), (.4, .05, 1.4), 'e9e2f5', .02, (80, angle, angle))
        return rubble((PALE, TRIM, 'ff7a3d', WOOD), 5)
    high, wide = 1.15 + .22 * level, .72 + .05 * level
    cone((0, 0, 0), wide * 1.1, .22, STONE)
    cone((0, 0, .2), wide, high, PALE, wide * .7)
    cone((0, 0, high + .2), wide * .92, .7 + .04 * level, 'ff7a3d', .05)
    ball((0, 0, high + .95 + .04 * level), .08, GOLD)
    box((0, -wide * .98, .1), (.42, .16, .72), WOOD)
    hub, front = high + .12, -wide * .88
    cone((0, front, hub - .15), .1, .5, GOLD, turn=(90, 0, 0))
    length, sail = .85 + .09 * level, ('f6f0ff', 'f6f0ff', 'ffd9c9', 'ffd257', 'ff6b6b')[level - 1]
    for k in range(4):
        angle = k * 90 + 22
        middle = length * .55 + .1
        place = (middle * sin(radians(angle)), front - .26, hub + middle * cos(radians(angle)))
        box((place[0], place[1], place[2] - length / 2), (.3 + .02 * level, .04, length), sail, .02, (0, angle, 0))
        box((place[0], place[1] - .04, place[2] - length / 2 - .05), (.06, .05, length + .1), WOOD, .01, (0, angle, 0))
    if level > 1:
        window(wide * .42, -wide * .78, .85, .18, .26, 28)
        bush(-1.2, -.4)
    if level > 2:
        cone((0, 0, .95), wide * 1.16, .1, WOOD)
        for k in range(12):
            cone((wide * 1.1 * cos(k * pi / 6), wide * 1.1 * sin(k * pi / 6), 1.03), .03, .22, WOOD, bevel=0)
        ring((0, 0, 1.27), wide * 1.1, .035, TRIM)
    if level > 3:
        for x, y in ((1.35, -.5), (1.62, -.25), (1.45, -.35)):
            ball((x, y, .2 if x != 1.45 else .48), .2, 'e8c890', (.9, .8, 1.1))
    if level == 5:
        for x in range(4):
            for y in range(2):
                cone((-1.75 + x * .22, -.85 + y * .24, 0), .05, .42, 'ffcf4d', .08)
        flag(0, 0, high + 1.1, '3d9bff', .5)


def stall(x, y, colour, wide=1.0):
    for dx in (-wide / 2 + .05, wide / 2 - .05):
        for dy in (-.28, .28):
            cone((x + dx, y + dy, 0), .035, .95, WOOD, bevel=0)
    box((x, y - .1, .05), (wide - .06, .5, .38), WOOD)
    for k in range(5):
        box((x - wide / 2 + wide * (k + .5) / 5, y - .05, .97), (wide / 5 - .005, .85, .07), colour if k % 2 == 0 else 'ffffff', .02, (18, 0, 0))
    for k in range(4):
        ball((x - wide * .32 + wide * .21 * k, y - .18, .5), .095, ('ff5a4a', 'ffb52e', '7ac943', 'ff7a3d')[k])


def market(level):
    if not level:
        box((-.6, .4, 0), (.9, .6, .45), TRIM)
        box((.7, -.3, .12), (1.0, .6, .07), 'ff5a5f', .02, (14, 12, 20))
        box((.55, .3, 0), (.5, .4, .3), WOOD, .03, (0, 0, 25))
        return rubble((WOOD, TRIM, 'ff5a5f', 'ffffff'), 7)
    if level < 3:
        box((0, .7, 0), (1.4, .7, .85), PALE)
        gable((0, .7, .85), (1.6, 1.0, .55), 'd9573c')
        window(.4, .34, .4)
    else:
        high = 1.3 + .15 * (level - 3)
        box((0, .65, 0), (2.2, .9, high), PALE)
        for x in (-1.08, -.36, .36, 1.08):
            box((x, .2, 0), (.09, .07, high), WOOD, .01)
        box((0, .19, high * .55), (2.24, .06, .09), WOOD, .01)
        gable((0, .65, high), (2.45, 1.25, .75), 'd9573c')
        for x in (-.72, 0, .72):
            window(x, .2, high * .68, .22, .26)
    stall(-.62 if level > 1 else 0, -.55, 'ff5a5f', 1.05)
    if level > 1:
        stall(.68, -.55, '3d9bff', 1.05)
    if level > 3:
        box((.62, .6, 1.2), (.62, .62, 1.35), PALE)
        hip((.62, .6, 2.55), (.85, .85, .8), 'd9573c')
        cone((.62, .27, 2.05), .22, .05, 'ffffff', turn=(90, 0, 0))
        ring((.62, .25, 2.075), .23, .035, GOLD, (90, 0, 0))
        box((.62, .2, 2.07), (.035, .03, .15), DARK, 0), box((.67, .2, 2.06), (.11, .03, .035), DARK, 0)
    if level > 2:
        for x, y, z in ((-1.5, -.6, 0), (-1.45, -.2, 0), (-1.47, -.4, .3)):
            box((x, y, z), (.32, .32, .3), 'b97c46', .03)
    if level == 5:
        flag(.62, .6, 3.3, 'ffc53d', .5)
        tree(1.65, .2, 1.15), bush(1.6, -.7)
        for k in range(9):
            x = -1.1 + k * .27
            outline((x, -.02, 1.35 - .16 * sin(pi * k / 8)), [(-.09, 0), (.09, 0), (0, -.2)], .02, ('ffc53d', 'ff5a5f', '3d9bff')[k % 3], 0)


def stars_tower(level):
    violet = '8a4bf0'
    if not level:
        cone((0, 0, 0), .75, .9, STONE, .68, sides=8)
        cone((.15, .1, .85), .45, .4, STONE, .2, turn=(18, 12, 0), sides=8)
        cone((1.0, -.8, .1), .5, .7, violet, .05, turn=(100, 20, 30), sides=8)
        return rubble((STONE, '8d87b5', violet, '6a6378'), 9)
    high, radius = 1.0 + .28 * level, .55 + .03 * level
    cone((0, 0, 0), radius * 1.4, .25, '8d87b5', radius * 1.3, sides=8)
    cone((0, 0, .24), radius, high, STONE, radius * .78, sides=8)
    cone((0, 0, high + .22), radius * .8, .3, '8d87b5', radius * 1.15, sides=8)
    cone((0, 0, high + .5), radius * 1.2, 1.0 + .08 * level, violet, .03, sides=8)
    ball((0, 0, high + 1.52 + .08 * level), .1, GOLD)
    box((.02, -radius * 1.08, .2), (.4, .22, .62), WOOD)
    window(.05, -radius * .88, high * .72, .17, .3)
    if level > 1:
        window(radius * .62, -radius * .55, high * .45 + .2, .14, .24, 45)
        bush(-.95, -.35)
    if level > 2:
        cone((-.72, -.12, high * .42), .06, .45, '8d87b5', .32)
        cone((-.72, -.12, high * .42 + .44), .3, .62, STONE)
        cone((-.72, -.12, high * .42 + 1.05), .4, .7, violet, .02)
        ball((-.72, -.12, high * .42 + 1.78), .06, GOLD)
        window(-.7, -.41, high * .42 + .6, .11, .2)
    if level > 3:
        for x, y, tall in ((1.15, -.45, .75), (1.4, -.2, .5), (1.0, -.15, .45)):
            cone((x, y, 0), .12, tall, mat('5fe3ff', 0, .5), .03, sides=6)
    if level == 5:
        ring((0, 0, high + .95), radius * 1.5, .035, GOLD, (14, 8, 0))
        for k in range(5):
            angle = k * 1.257 + .4
            ball((radius * 1.5 * cos(angle), radius * 1.5 * sin(angle), high + .95 + .2 * sin(angle) - .1 * cos(angle)), .085, mat(('ffd977', '5fe3ff', 'ff8ad8')[k % 3], 0, .8))
        cone((-1.25, -.6, 0), .1, .45, mat('ff8ad8', 0, .5), .02, sides=6)


def inn(level):
    roof = '2fae8e'
    if not level:
        box((0, .1, 0), (1.8, 1.1, .45), PALE)
        box((.6, .2, .4), (.45, .9, .6), PALE, .05, (0, -7, 0))
        box((-.5, .2, .45), (1.1, .8, .09), roof, .02, (10, 24, 5))
        return rubble((TRIM, WOOD, roof, '6a6378'), 11)
    wide = 1.25 + .12 * level
    box((0, 0, 0), (wide + .1, 1.14, .22), STONE)
    box((0, 0, .2), (wide, 1.04, .72), PALE)
    box((-.15, -.53, .1), (.4, .1, .68), WOOD, .03)
    window(.4, -.52, .42, .24, .24)
    top = .92
    if level > 2:
        box((0, -.03, top), (wide + .14, 1.2, .1), WOOD, .02)
        box((0, -.03, top + .09), (wide + .06, 1.12, .62), PALE)
        for k in range(4):
            box((-wide / 2 + wide * k / 3, -.6, top + .09), (.08, .06, .62), WOOD, .01)
        for x in (-wide / 3, 0, wide / 3):
            window(x, -.59, top + .2, .18, .26)
        top += .7
    gable((0, -.02, top), (wide + .36, 1.5, .85 + .03 * level), roof)
    if level > 1:
        box((.42, .28, top + .2), (.24, .24, .95), 'c9634a', .03)
        box((.42, .28, top + 1.14), (.32, .32, .09), STONE, .02)
        bush(-1.1 if level < 4 else .95, -.6, .18)
    if level > 3:
        box((wide / 2 + .4, .1, 0), (.8, .9, .82), PALE)
        gable((wide / 2 + .46, .1, .82), (.95, 1.2, .6), roof)
        window(wide / 2 + .45, -.36, .34, .22, .26)
        cone((-wide / 2 - .25, -.5, 0), .17, .42, 'b97c46', .17), ring((-wide / 2 - .25, -.5, .12), .175, .02, DARK), ring((-wide / 2 - .25, -.5, .31), .175, .02, DARK)
    if level == 5:
        box((-.15, -.72, .88), (.75, .45, .07), 'ffc53d', .02, (16, 0, 0))
        for x in (-.4, .1):
            ball((x, -.62, .72), .07, mat('ffe9a0', 0, 2))
        flag(-wide / 2 + .1, 0, top + .85, 'ff5a5f', .55)
        tree(-1.5, .35, 1.3)
