"""Renders one thing: blender -b -t 3 --python render.py -- OUT.png NAME [ARGUMENTS]"""
import os
import sys

sys.path.insert(0, os.path.dirname(os.path.abspath(__file__)))
import buildings
from kit import *

BUILDINGS = {'castle': buildings.castle, 'windmill': buildings.windmill, 'market': buildings.market, 'tower': buildings.stars_tower, 'inn': buildings.inn}


def chest(body, trim, lid='closed'):
    metal, y, z = mat(trim, .65), *((1.1, 2) if lid == 'open' else (0, 1.4))
    box((0, 0, 0), (3, 1.9, 1.35), body, .12)
    box((0, 0, 1.2), (3.1, 2, .2), metal)
    cone((0, y, z - 1.48), .95, 2.96, body, bevel=.1, turn=(0, 90, 0))
    for x in (-1.2, 0, 1.2):
        box((x, 0, -.02), (.34, 2.02, 1.4), metal)
        cone((x, y, z - .17), 1, .34, metal, turn=(0, 90, 0))
    if lid == 'open':
        for k in range(60):
            cone((1.2 * sin(k * 7.3), .6 * sin(k * 3.1) - .1, 1.41 + .3 * cos(k * 1.7)), .26, .08, GOLD, turn=(40 * sin(k), 40 * cos(k * 2), 1))
    else:
        box((0, -1.05, .95), (.62, .2, .72), metal)
        cone((0, -1.17, 1.3), .1, .1, '3a2030', turn=(90, 0, 0))
    shoot(OUT, 480, 5.2 if lid == 'closed' else 5.6, 24, 20, 1.3 if lid == 'closed' else 1.6)


def airship():
    ball((0, 0, 2.5), 1, 'ff5a5f', (2, 1, 1))
    for k in (-3, -1, 1, 3):
        ring((k * .42, 0, 2.5), (1 - (k * .21) ** 2) ** .5, .045, GOLD, (0, 90, 0))
    box((0, 0, .75), (1.7, .75, .55), '9a6240', .16)
    box((0, 0, 1.22), (1.85, .85, .12), GOLD, .04)
    for x in (-.7, .7):
        for y in (-.34, .34):
            cone((x, y, 1.2), .03, .6, '5b3a29', bevel=0)
    for turn in (1, 90):
        box((2, 0, 2.15), (.7, .06, .7), '3d7bff', .03, (turn, 0, 0))
    shoot(OUT, 800, 5, -24, 12, 1.95, ground=False)


def isle(radius, deep=1.0):
    """Grass on earth that narrows downwards."""
    cone((0, 0, -.35), radius, .35, '7fd45c', bevel=.14)
    cone((0, 0, -.7), radius * .95, .36, 'a9733f', radius * .985, .06)
    cone((0, 0, -.7 - 1.1 * deep), radius * .6, 1.12 * deep, 'b98756', radius * .93, .1)
    cone((0, 0, -.7 - 2.2 * deep), radius * .12, 1.14 * deep, '96683c', radius * .57, .1)


def hero():
    """The castle on its flying island, for the loading screen."""
    isle(3.1, .8)
    buildings.castle(5)
    for k in range(6):
        cone((.02 * (k % 2), -1.15 - k * .34, 0), .17, .03, 'f2dfb8', bevel=.01)
    for x, y, size in ((-2.2, .2, 1.5), (-1.9, -1.2, 1.05), (2.25, .1, 1.45), (2.0, -1.4, 1.0), (-2.5, -.7, .9), (1.9, 1.3, 1.6), (-1.5, 1.6, 1.5)):
        buildings.tree(x, y, size)
    for x, y in ((-.9, -2.1), (1.2, -2.2), (-1.5, -1.9)):
        buildings.bush(x, y, .17)
    shoot(OUT, 1500, 7.6, 28, 17, .72, 64, ground=False)


def coin(turn):
    """One moment of a spinning coin."""
    angle = float(turn)
    rim, field = mat('ffc02e', .35), mat('ffad14', .3)
    cone((0, 0, -.13), .98, .26, field, bevel=.03, turn=(90, 0, angle))
    for side in (-1, 1):
        ring((side * .13 * sin(radians(angle)), -side * .13 * cos(radians(angle)), 0), .87, .1, rim, (90, 0, angle))
        crown = [(-.5, -.36), (.5, -.36), (.58, .3), (.27, .02), (0, .46), (-.27, .02), (-.58, .3)]
        outline((side * .14 * sin(radians(angle)), -side * .14 * cos(radians(angle)), 0), crown, .1, mat('ffe07a', 0, .12), .03, (0, 0, angle))
    shoot(OUT, 384, 2.16, 0, 0, 0, 128, ground=False)


OUT, name, *rest = ARGUMENTS
if name in BUILDINGS:
    BUILDINGS[name](int(rest[0]))
    shoot(OUT, span=5.8, middle=1.8)
else:
    globals()[name](*rest)
