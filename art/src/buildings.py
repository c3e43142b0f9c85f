"""Kingdom 1's buildings. Level 0 is the ruin, 5 the finished building."""
import random

from kit import *

STONE, PALE, TRIM, WOOD, DARK, GREEN = "b9b4cf", "f6e6cb", "e8d2ac", "8a5a35", "5b3a29", "57b84a"
WINDOW = mat("ffd977", 0, 0.9)


def window(x, y, z, wide=0.2, high=0.3, turn=0):
    box((x, y, z), (wide + 0.1, 0.07, high + 0.1), DARK, 0.02, (0, 0, turn))
    where = (x - 0.03 * sin(-radians(turn)), y - 0.03 * cos(radians(turn)), z + 0.05)
    box(where, (wide, 0.07, high), WINDOW, 0.02, (0, 0, turn))


def flag(x, y, z, colour="ff5a5f", high=0.6):
    cone((x, y, z), 0.025, high, GOLD, bevel=0)
    outline((x + 0.02, y, z + high - 0.28), [(0, 0), (0.42, 0.13), (0, 0.26)], 0.03, colour, 0)


def tree(x, y, size=1.0, colour=GREEN):
    cone((x, y, 0), 0.07 * size, 0.35 * size, WOOD)
    ball((x, y, 0.55 * size), 0.3 * size, colour)
    ball((x + 0.16 * size, y - 0.08 * size, 0.42 * size), 0.2 * size, colour)


def bush(x, y, size=0.2):
    ball((x, y, size * 0.6), size, GREEN, (1.2, 1, 0.85))


def battlements(x, y, z, wide, deep, count, colour=STONE):
    for k in range(count):
        place = -wide / 2 + wide * k / (count - 1)
        box((x + place, y - deep / 2, z), (wide / count * 0.58, 0.17, 0.2), colour, 0.03)


def tower(x, y, high, radius, roof="3d6bff", wall=STONE):
    cone((x, y, 0), radius * 1.08, high, wall, radius)
    cone((x, y, high), radius * 1.22, 0.18, PALE)
    cone((x, y, high + 0.18), radius * 1.34, radius * 2.2, roof, 0.02)
    ball((x, y, high + 0.2 + radius * 2.2), 0.075, GOLD)
    window(x + radius * 0.45, y - radius * 0.93, high * 0.62, 0.11, 0.24, 24)


def rubble(colours, seed):
    draw = random.Random(seed)
    for k in range(20):
        angle, size = k * 0.63, draw.uniform(0.14, 0.36)
        away = draw.uniform(1.0, 1.65)
        box(
            (away * cos(angle), away * 0.8 * sin(angle), size * 0.1),
            [size * draw.uniform(0.7, 1.2) for _ in range(3)],
            draw.choice(colours),
            0.03,
            (20 * k, 33 * k, 7 * k),
        )
    for x, y, up, long, turn in (
        (0.5, -0.85, 0.12, 1.3, (4, 86, 24)),
        (-0.75, -0.3, 0.35, 1.2, (12, 28, 0)),
    ):  # beams
        box((x, y, up - long / 2 if turn[1] > 80 else 0), (0.13, 0.13, long), DARK, 0.02, turn)


def castle(level):
    if not level:
        box((0, 0.1, 0), (1.9, 1.2, 0.5), PALE)
        cone((-1.05, -0.25, 0), 0.38, 0.8, STONE)
        cone((1.05, -0.25, 0), 0.38, 0.45, STONE)
        box((-0.55, 0.2, 0.45), (0.55, 0.8, 0.55), PALE, 0.05, (0, 6, 4))
        return rubble((STONE, TRIM, "3d6bff", "6a6378"), 3)
    high = 0.8 + 0.14 * level
    box((0, 0, 0), (2, 1.3, high), PALE)
    box((0, 0, high), (2.12, 1.42, 0.12), TRIM, 0.03)
    box((0, -0.67, 0), (0.66, 0.1, 0.8), STONE)
    box((0, -0.72, 0), (0.48, 0.1, 0.68), WOOD, 0.03)
    for x in (-0.62, 0.62):
        window(x, -0.67, 0.45)
    if level == 1:
        hip((0, 0, high + 0.12), (2.3, 1.6, 0.95), "3d6bff")
        flag(0, 0, high + 1.0)
    else:
        battlements(0, 0.1, high + 0.12, 1.9, 1.5, 6)
    for number, (x, y, rise, radius) in enumerate(
        [(-1.1, -0.3, 0.35, 0.38), (1.1, -0.3, 0.35, 0.38), (0, 0.25, 1.05, 0.55), (0.72, 0.5, 0.85, 0.3)]
    ):
        if level > number + 1:
            tower(x, y, high + rise, radius)
    if level > 3:
        bush(-1.6, -0.9)
        bush(1.6, -0.85, 0.24)
    if level == 5:
        tower(-0.72, 0.5, high + 0.85, 0.3)
        flag(-1.1, -0.3, high + 1.3, "ffc53d", 0.5)
        flag(1.1, -0.3, high + 1.3, "ffc53d", 0.5)
        for x in (-0.42, 0.42):
            cone((x, -0.98, 0), 0.1, 0.3, GOLD, 0.07)
            ball((x, -0.98, 0.42), 0.13, GREEN)


def windmill(level):
    if not level:
        cone((0, 0, 0), 0.95, 0.75, PALE, 0.85)
        cone((0.1, 0.1, 0.7), 0.5, 0.3, PALE, 0.3, turn=(14, 10, 0))
        for angle in (20, 75):
            box((0.9, -0.9, 0.25), (0.4, 0.05, 1.4), "e9e2f5", 0.02, (80, angle, angle))
        return rubble((PALE, TRIM, "ff7a3d", WOOD), 5)
    high, wide = 1.15 + 0.22 * level, 0.72 + 0.05 * level
    cone((0, 0, 0), wide * 1.1, 0.22, STONE)
    cone((0, 0, 0.2), wide, high, PALE, wide * 0.7)
    cone((0, 0, high + 0.2), wide * 0.92, 0.7 + 0.04 * level, "ff7a3d", 0.05)
    ball((0, 0, high + 0.95 + 0.04 * level), 0.08, GOLD)
    box((0, -wide * 0.98, 0.1), (0.42, 0.16, 0.72), WOOD)
    hub, front = high + 0.12, -wide * 0.88
    cone((0, front, hub - 0.15), 0.1, 0.5, GOLD, turn=(90, 0, 0))
    length, sail = 0.85 + 0.09 * level, ("f6f0ff", "f6f0ff", "ffd9c9", "ffd257", "ff6b6b")[level - 1]
    for k in range(4):
        angle = k * 90 + 22
        middle = length * 0.55 + 0.1
        place = (middle * sin(radians(angle)), front - 0.26, hub + middle * cos(radians(angle)))
        where = (place[0], place[1], place[2] - length / 2)
        box(where, (0.3 + 0.02 * level, 0.04, length), sail, 0.02, (0, angle, 0))
        where = (place[0], place[1] - 0.04, place[2] - length / 2 - 0.05)
        box(where, (0.06, 0.05, length + 0.1), WOOD, 0.01, (0, angle, 0))
    if level > 1:
        window(wide * 0.42, -wide * 0.78, 0.85, 0.18, 0.26, 28)
        bush(-1.2, -0.4)
    if level > 2:
        cone((0, 0, 0.95), wide * 1.16, 0.1, WOOD)
        for k in range(12):
            cone(
                (wide * 1.1 * cos(k * pi / 6), wide * 1.1 * sin(k * pi / 6), 1.03), 0.03, 0.22, WOOD, bevel=0
            )
        ring((0, 0, 1.27), wide * 1.1, 0.035, TRIM)
    if level > 3:
        for x, y in ((1.35, -0.5), (1.62, -0.25), (1.45, -0.35)):
            ball((x, y, 0.2 if x != 1.45 else 0.48), 0.2, "e8c890", (0.9, 0.8, 1.1))
    if level == 5:
        for x in range(4):
            for y in range(2):
                cone((-1.75 + x * 0.22, -0.85 + y * 0.24, 0), 0.05, 0.42, "ffcf4d", 0.08)
        flag(0, 0, high + 1.1, "3d9bff", 0.5)


def stall(x, y, colour, wide=1.0):
    for dx in (-wide / 2 + 0.05, wide / 2 - 0.05):
        for dy in (-0.28, 0.28):
            cone((x + dx, y + dy, 0), 0.035, 0.95, WOOD, bevel=0)
    box((x, y - 0.1, 0.05), (wide - 0.06, 0.5, 0.38), WOOD)
    for k in range(5):
        where = (x - wide / 2 + wide * (k + 0.5) / 5, y - 0.05, 0.97)
        box(where, (wide / 5 - 0.005, 0.85, 0.07), colour if k % 2 == 0 else "ffffff", 0.02, (18, 0, 0))
    for k in range(4):
        ball(
            (x - wide * 0.32 + wide * 0.21 * k, y - 0.18, 0.5),
            0.095,
            ("ff5a4a", "ffb52e", "7ac943", "ff7a3d")[k],
        )


def market(level):
    if not level:
        box((-0.6, 0.4, 0), (0.9, 0.6, 0.45), TRIM)
        box((0.7, -0.3, 0.12), (1.0, 0.6, 0.07), "ff5a5f", 0.02, (14, 12, 20))
        box((0.55, 0.3, 0), (0.5, 0.4, 0.3), WOOD, 0.03, (0, 0, 25))
        return rubble((WOOD, TRIM, "ff5a5f", "ffffff"), 7)
    if level < 3:
        box((0, 0.7, 0), (1.4, 0.7, 0.85), PALE)
        gable((0, 0.7, 0.85), (1.6, 1.0, 0.55), "d9573c")
        window(0.4, 0.34, 0.4)
    else:
        high = 1.3 + 0.15 * (level - 3)
        box((0, 0.65, 0), (2.2, 0.9, high), PALE)
        for x in (-1.08, -0.36, 0.36, 1.08):
            box((x, 0.2, 0), (0.09, 0.07, high), WOOD, 0.01)
        box((0, 0.19, high * 0.55), (2.24, 0.06, 0.09), WOOD, 0.01)
        gable((0, 0.65, high), (2.45, 1.25, 0.75), "d9573c")
        for x in (-0.72, 0, 0.72):
            window(x, 0.2, high * 0.68, 0.22, 0.26)
    stall(-0.62 if level > 1 else 0, -0.55, "ff5a5f", 1.05)
    if level > 1:
        stall(0.68, -0.55, "3d9bff", 1.05)
    if level > 3:
        box((0.62, 0.6, 1.2), (0.62, 0.62, 1.35), PALE)
        hip((0.62, 0.6, 2.55), (0.85, 0.85, 0.8), "d9573c")
        cone((0.62, 0.27, 2.05), 0.22, 0.05, "ffffff", turn=(90, 0, 0))
        ring((0.62, 0.25, 2.075), 0.23, 0.035, GOLD, (90, 0, 0))
        box((0.62, 0.2, 2.07), (0.035, 0.03, 0.15), DARK, 0)
        box((0.67, 0.2, 2.06), (0.11, 0.03, 0.035), DARK, 0)
    if level > 2:
        for x, y, z in ((-1.5, -0.6, 0), (-1.45, -0.2, 0), (-1.47, -0.4, 0.3)):
            box((x, y, z), (0.32, 0.32, 0.3), "b97c46", 0.03)
    if level == 5:
        flag(0.62, 0.6, 3.3, "ffc53d", 0.5)
        tree(1.65, 0.2, 1.15)
        bush(1.6, -0.7)
        for k in range(9):
            x = -1.1 + k * 0.27
            where = (x, -0.02, 1.35 - 0.16 * sin(pi * k / 8))
            outline(where, [(-0.09, 0), (0.09, 0), (0, -0.2)], 0.02, ("ffc53d", "ff5a5f", "3d9bff")[k % 3], 0)


def stars_tower(level):
    violet = "8a4bf0"
    if not level:
        cone((0, 0, 0), 0.75, 0.9, STONE, 0.68, sides=8)
        cone((0.15, 0.1, 0.85), 0.45, 0.4, STONE, 0.2, turn=(18, 12, 0), sides=8)
        cone((1.0, -0.8, 0.1), 0.5, 0.7, violet, 0.05, turn=(100, 20, 30), sides=8)
        return rubble((STONE, "8d87b5", violet, "6a6378"), 9)
    high, radius = 1.0 + 0.28 * level, 0.55 + 0.03 * level
    cone((0, 0, 0), radius * 1.4, 0.25, "8d87b5", radius * 1.3, sides=8)
    cone((0, 0, 0.24), radius, high, STONE, radius * 0.78, sides=8)
    cone((0, 0, high + 0.22), radius * 0.8, 0.3, "8d87b5", radius * 1.15, sides=8)
    cone((0, 0, high + 0.5), radius * 1.2, 1.0 + 0.08 * level, violet, 0.03, sides=8)
    ball((0, 0, high + 1.52 + 0.08 * level), 0.1, GOLD)
    box((0.02, -radius * 1.08, 0.2), (0.4, 0.22, 0.62), WOOD)
    window(0.05, -radius * 0.88, high * 0.72, 0.17, 0.3)
    if level > 1:
        window(radius * 0.62, -radius * 0.55, high * 0.45 + 0.2, 0.14, 0.24, 45)
        bush(-0.95, -0.35)
    if level > 2:
        cone((-0.72, -0.12, high * 0.42), 0.06, 0.45, "8d87b5", 0.32)
        cone((-0.72, -0.12, high * 0.42 + 0.44), 0.3, 0.62, STONE)
        cone((-0.72, -0.12, high * 0.42 + 1.05), 0.4, 0.7, violet, 0.02)
        ball((-0.72, -0.12, high * 0.42 + 1.78), 0.06, GOLD)
        window(-0.7, -0.41, high * 0.42 + 0.6, 0.11, 0.2)
    if level > 3:
        for x, y, tall in ((1.15, -0.45, 0.75), (1.4, -0.2, 0.5), (1.0, -0.15, 0.45)):
            cone((x, y, 0), 0.12, tall, mat("5fe3ff", 0, 0.5), 0.03, sides=6)
    if level == 5:
        ring((0, 0, high + 0.95), radius * 1.5, 0.035, GOLD, (14, 8, 0))
        for k in range(5):
            angle = k * 1.257 + 0.4
            where = (
                radius * 1.5 * cos(angle),
                radius * 1.5 * sin(angle),
                high + 0.95 + 0.2 * sin(angle) - 0.1 * cos(angle),
            )
            ball(where, 0.085, mat(("ffd977", "5fe3ff", "ff8ad8")[k % 3], 0, 0.8))
        cone((-1.25, -0.6, 0), 0.1, 0.45, mat("ff8ad8", 0, 0.5), 0.02, sides=6)


def inn(level):
    roof = "2fae8e"
    if not level:
        box((0, 0.1, 0), (1.8, 1.1, 0.45), PALE)
        box((0.6, 0.2, 0.4), (0.45, 0.9, 0.6), PALE, 0.05, (0, -7, 0))
        box((-0.5, 0.2, 0.45), (1.1, 0.8, 0.09), roof, 0.02, (10, 24, 5))
        return rubble((TRIM, WOOD, roof, "6a6378"), 11)
    wide = 1.25 + 0.12 * level
    box((0, 0, 0), (wide + 0.1, 1.14, 0.22), STONE)
    box((0, 0, 0.2), (wide, 1.04, 0.72), PALE)
    box((-0.15, -0.53, 0.1), (0.4, 0.1, 0.68), WOOD, 0.03)
    window(0.4, -0.52, 0.42, 0.24, 0.24)
    top = 0.92
    if level > 2:
        box((0, -0.03, top), (wide + 0.14, 1.2, 0.1), WOOD, 0.02)
        box((0, -0.03, top + 0.09), (wide + 0.06, 1.12, 0.62), PALE)
        for k in range(4):
            box((-wide / 2 + wide * k / 3, -0.6, top + 0.09), (0.08, 0.06, 0.62), WOOD, 0.01)
        for x in (-wide / 3, 0, wide / 3):
            window(x, -0.59, top + 0.2, 0.18, 0.26)
        top += 0.7
    gable((0, -0.02, top), (wide + 0.36, 1.5, 0.85 + 0.03 * level), roof)
    if level > 1:
        box((0.42, 0.28, top + 0.2), (0.24, 0.24, 0.95), "c9634a", 0.03)
        box((0.42, 0.28, top + 1.14), (0.32, 0.32, 0.09), STONE, 0.02)
        bush(-1.1 if level < 4 else 0.95, -0.6, 0.18)
    if level > 3:
        box((wide / 2 + 0.4, 0.1, 0), (0.8, 0.9, 0.82), PALE)
        gable((wide / 2 + 0.46, 0.1, 0.82), (0.95, 1.2, 0.6), roof)
        window(wide / 2 + 0.45, -0.36, 0.34, 0.22, 0.26)
        cone((-wide / 2 - 0.25, -0.5, 0), 0.17, 0.42, "b97c46", 0.17)
        ring((-wide / 2 - 0.25, -0.5, 0.12), 0.175, 0.02, DARK)
        ring((-wide / 2 - 0.25, -0.5, 0.31), 0.175, 0.02, DARK)
    if level == 5:
        box((-0.15, -0.72, 0.88), (0.75, 0.45, 0.07), "ffc53d", 0.02, (16, 0, 0))
        for x in (-0.4, 0.1):
            ball((x, -0.62, 0.72), 0.07, mat("ffe9a0", 0, 2))
        flag(-wide / 2 + 0.1, 0, top + 0.85, "ff5a5f", 0.55)
        tree(-1.5, 0.35, 1.3)
