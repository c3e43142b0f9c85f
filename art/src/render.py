"""Renders one thing: blender -b -t 3 --python render.py -- OUT.png NAME [ARGUMENTS]"""
import os
import sys

sys.path.insert(0, os.path.dirname(os.path.abspath(__file__)))
import buildings
from kit import *

BUILDINGS = {
    'castle': buildings.castle,
    'windmill': buildings.windmill,
    'market': buildings.market,
    'tower': buildings.stars_tower,
    'inn': buildings.inn,
}


def chest(body, trim, lid='closed'):
    metal, y, z = mat(trim, 0.65), *((1.1, 2) if lid == 'open' else (0, 1.4))
    box((0, 0, 0), (3, 1.9, 1.35), body, 0.12)
    box((0, 0, 1.2), (3.1, 2, 0.2), metal)
    cone((0, y, z - 1.48), 0.95, 2.96, body, bevel=0.1, turn=(0, 90, 0))
    for x in (-1.2, 0, 1.2):
        box((x, 0, -0.02), (0.34, 2.02, 1.4), metal)
        cone((x, y, z - 0.17), 1, 0.34, metal, turn=(0, 90, 0))
    if lid == 'open':
        for k in range(60):
            cone(
                (1.2 * sin(k * 7.3), 0.6 * sin(k * 3.1) - 0.1, 1.41 + 0.3 * cos(k * 1.7)),
                0.26,
                0.08,
                GOLD,
                turn=(40 * sin(k), 40 * cos(k * 2), 1),
            )
    else:
        box((0, -1.05, 0.95), (0.62, 0.2, 0.72), metal)
        cone((0, -1.17, 1.3), 0.1, 0.1, '3a2030', turn=(90, 0, 0))
    shoot(OUT, 480, 5.2 if lid == 'closed' else 5.6, 24, 20, 1.3 if lid == 'closed' else 1.6, ground=False)


def airship():
    ball((0, 0, 2.5), 1, 'ff5a5f', (2, 1, 1))
    for k in (-3, -1, 1, 3):
        ring((k * 0.42, 0, 2.5), (1 - (k * 0.21) ** 2) ** 0.5, 0.045, GOLD, (0, 90, 0))
    box((0, 0, 0.75), (1.7, 0.75, 0.55), '9a6240', 0.16)
    box((0, 0, 1.22), (1.85, 0.85, 0.12), GOLD, 0.04)
    for x in (-0.7, 0.7):
        for y in (-0.34, 0.34):
            cone((x, y, 1.2), 0.03, 0.6, '5b3a29', bevel=0)
    for turn in (1, 90):
        box((2, 0, 2.15), (0.7, 0.06, 0.7), '3d7bff', 0.03, (turn, 0, 0))
    shoot(OUT, 800, 5, -24, 12, 1.95, ground=False)


def isle(radius, deep=1.0):
    """Grass on earth that narrows downwards."""
    cone((0, 0, -0.35), radius, 0.35, '7fd45c', bevel=0.14)
    cone((0, 0, -0.7), radius * 0.95, 0.36, 'a9733f', radius * 0.985, 0.06)
    cone((0, 0, -0.7 - 1.1 * deep), radius * 0.6, 1.12 * deep, 'b98756', radius * 0.93, 0.1)
    cone((0, 0, -0.7 - 2.2 * deep), radius * 0.12, 1.14 * deep, '96683c', radius * 0.57, 0.1)


def hero():
    """The castle on its flying island, for the loading screen."""
    isle(3.1, 0.8)
    buildings.castle(5)
    for k in range(6):
        cone((0.02 * (k % 2), -1.15 - k * 0.34, 0), 0.17, 0.03, 'f2dfb8', bevel=0.01)
    for x, y, size in (
        (-2.2, 0.2, 1.5),
        (-1.9, -1.2, 1.05),
        (2.25, 0.1, 1.45),
        (2.0, -1.4, 1.0),
        (-2.5, -0.7, 0.9),
        (1.9, 1.3, 1.6),
        (-1.5, 1.6, 1.5),
    ):
        buildings.tree(x, y, size)
    for x, y in ((-0.9, -2.1), (1.2, -2.2), (-1.5, -1.9)):
        buildings.bush(x, y, 0.17)
    shoot(OUT, 1500, 7.6, 28, 17, 0.72, 64, ground=False)


def island():
    """The kingdom's island: three terraces with five building plots. `at` goes right and away as the camera sees it."""
    azimuth, step = radians(28), 3.3

    def at(right, away, up=0):
        return right * cos(azimuth) - away * sin(azimuth), right * sin(azimuth) + away * cos(azimuth), up

    sand = mat('ecd6a6', dull=True)

    def terrace(away, level, wide, deep, cliff, grass):
        top, shape = level * step, (wide, deep, 1)
        cone(at(0, away, top - 0.4), 1, 0.4, mat(grass, dull=True), bevel=0.12, turn=(0, 0, 28), sides=96, size=shape)
        cone(at(0, away, top - 0.8), 0.955, 0.42, 'a86f3c', 0.985, 0.05, (0, 0, 28), 96, shape)
        cone(at(0, away, top - cliff), 0.9, cliff - 0.78, 'b98756', 0.95, 0.05, (0, 0, 28), 96, shape)
        for k in range(-15, 16):  # rocks stand out of the cliff
            angle, tall = k * 0.105 + 0.03 * sin(k * 5), cliff * (0.5 + 0.3 * sin(k * 2.3) ** 2)
            cone(
                at(wide * 0.9 * sin(angle), away - deep * 0.9 * cos(angle), top - cliff),
                0.42 + 0.12 * sin(k * 3.1),
                tall,
                ('c4935f', 'b07c4a', 'd0a473')[k % 3],
                0.3,
                0.12,
                sides=7,
            )

    terrace(0, 0, 7.3, 5.4, 1.6, '5dbb42')
    for below, radius in ((1.6, 0.8), (2.5, 0.6), (3.4, 0.36)):
        cone(
            at(0, 0, -below - 1),
            radius * 0.72,
            1.05,
            ('b0804f', '9c6c40', '875a34')[int(below) - 1],
            radius * 1.08,
            0.1,
            (0, 0, 28),
            96,
            (7.3, 5.4, 1),
        )
    terrace(3.4, 1, 6.2, 4.5, step + 0.1, '68c64a')
    terrace(6.4, 2, 3.9, 3.2, step + 0.1, '74d054')
    for right, away, level in ((-3.3, -2.7, 0), (3.2, -2.7, 0), (-3.4, 1.7, 1), (3.4, 1.7, 1), (0, 5.7, 2)):
        cone(at(right, away, level * step), 1, 0.05, sand, bevel=0.02, turn=(0, 0, 28), sides=96, size=(2.0, 1.5, 1))
    for k in range(11):  # steps of a path from the shore up to the castle
        right, away, level = (0.1, -4.7 + k * 0.75, 0) if k < 5 else (-0.1, -0.6 + (k - 5) * 0.8, 1)
        cone(at(right + 0.25 * sin(k * 1.4), away, level * step), 0.3, 0.05, sand, bevel=0.02, size=(1.2, 0.8, 1))
    for front, level, stairs in ((-1.05, 0, 11), (3.2, 1, 11)):  # stairs against the cliffs
        for k in range(stairs):
            high = (step - 0.25) * (k + 1) / stairs
            x, y, _ = at(0, front - (stairs - k) * 0.12 + 0.35)
            box(
                (x, y, level * step), (1.15, 0.3, high - 0.02), 'e8e2f2' if k % 2 else 'd4cce6', 0.02, (0, 0, 28)
            ).location.z = (level * step + high / 2)
    for right, away, level, size in (
        (-6.3, -0.9, 0, 1.5),
        (-5.7, -2.0, 0, 1.1),
        (6.3, -0.8, 0, 1.5),
        (5.6, -2.2, 0, 1.15),
        (-5.5, 2.6, 1, 1.5),
        (5.5, 2.5, 1, 1.4),
        (-1.3, 1.2, 1, 0.9),
        (1.4, 1.0, 1, 1.0),
        (-3.1, 6.2, 2, 1.5),
        (3.1, 6.3, 2, 1.5),
        (-2.5, 5.1, 2, 0.9),
        (2.6, 5.2, 2, 1.0),
        (1.3, -3.6, 0, 0.9),
        (-1.2, -1.9, 0, 1.0),
    ):
        x, y, up = at(right, away, level * step)
        cone((x, y, up), 0.08 * size, 0.4 * size, '8a5a35')
        ball((x, y, up + 0.62 * size), 0.34 * size, '4fb545')
        ball((x + 0.2 * size, y, up + 0.46 * size), 0.22 * size, '62c653')
    for away, level, wide, deep in ((0, 0, 7.3, 5.4), (3.4, 1, 6.2, 4.5), (6.4, 2, 3.9, 3.2)):
        for k in range(-9, 10):  # flowers along the edge
            angle, inner = k * 0.13 + 0.05 * sin(k * 4), 0.965 - 0.02 * (k % 2)
            if abs(k) > 1:
                ball(
                    at(wide * inner * sin(angle), away - deep * inner * cos(angle), level * step + 0.06),
                    0.085,
                    ('ff8ad8', 'ffe06a', 'ffffff')[k % 3],
                )
    shoot(OUT, 1120, 15.65, 28, 22, 3.4, 96, ground=False, height=1180)


def coin(turn):
    """One moment of a spinning coin."""
    angle = float(turn)
    rim, field = mat('ffc02e', 0.35), mat('ffad14', 0.3)
    cone((0, 0, -0.13), 0.98, 0.26, field, bevel=0.03, turn=(90, 0, angle))
    for side in (-1, 1):
        ring((side * 0.13 * sin(radians(angle)), -side * 0.13 * cos(radians(angle)), 0), 0.87, 0.1, rim, (90, 0, angle))
        crown = [(-0.5, -0.36), (0.5, -0.36), (0.58, 0.3), (0.27, 0.02), (0, 0.46), (-0.27, 0.02), (-0.58, 0.3)]
        outline(
            (side * 0.14 * sin(radians(angle)), -side * 0.14 * cos(radians(angle)), 0),
            crown,
            0.1,
            mat('ffe07a', 0, 0.12),
            0.03,
            (0, 0, angle),
        )
    shoot(OUT, 384, 2.16, 0, 0, 0, 128, ground=False)


OUT, name, *rest = ARGUMENTS
if name in BUILDINGS:
    BUILDINGS[name](int(rest[0]))
    shoot(OUT, span=5.8, middle=1.8)
else:
    globals()[name](*rest)
