"""Renders one thing: blender -b -t 3 --python render.py -- OUT.png NAME [ARGUMENTS]"""
import os
import sys
from importlib import import_module

sys.path.insert(0, os.path.dirname(os.path.abspath(__file__)))
import boxes
import buildings
import plots
from solids import *


def chest(body, trim, lid="closed"):
    metal, y, z = mat(trim, 0.65), *((1.1, 2) if lid == "open" else (0, 1.4))
    box((0, 0, 0), (3, 1.9, 1.35), body, 0.12)
    box((0, 0, 1.2), (3.1, 2, 0.2), metal)
    cone((0, y, z - 1.48), 0.95, 2.96, body, bevel=0.1, turn=(0, 90, 0))
    for x in (-1.2, 0, 1.2):
        box((x, 0, -0.02), (0.34, 2.02, 1.4), metal)
        cone((x, y, z - 0.17), 1, 0.34, metal, turn=(0, 90, 0))
    if lid == "open":
        for k in range(60):
            where = (1.2 * sin(k * 7.3), 0.6 * sin(k * 3.1) - 0.1, 1.41 + 0.3 * cos(k * 1.7))
            cone(where, 0.26, 0.08, GOLD, turn=(40 * sin(k), 40 * cos(k * 2), 1))
    else:
        box((0, -1.05, 0.95), (0.62, 0.2, 0.72), metal)
        cone((0, -1.17, 1.3), 0.1, 0.1, "3a2030", turn=(90, 0, 0))
    shoot(OUT, 480, 5.2 if lid == "closed" else 5.6, 24, 20, 1.3 if lid == "closed" else 1.6, ground=False)


def large_chest(body, trim, state):
    boxes.treasure_chest(body, trim, state)
    shoot(OUT, 880, 5.1, 13, 21, 1.72, 24, ground=False)


def large_gift(body, ribbon, state):
    boxes.gift_box(body, ribbon, state)
    shoot(OUT, 800, 4.9, 16, 27, 1.1, 24, ground=False)


def balloon():
    """The player's marker on the map."""
    profile = [
        (0.32, 0),
        (0.52, 0.3),
        (0.86, 0.8),
        (1.06, 1.3),
        (1.08, 1.72),
        (0.94, 2.12),
        (0.66, 2.42),
        (0.3, 2.6),
        (0.01, 2.65),
    ]
    lathe((0, 0, 1.55), profile, ("7a3ff0", "ffffff"), 96, 16)
    for up, r in ((1.0, 0.965), (1.96, 1.02)):
        ring((0, 0, 1.55 + up), r, 0.055, GOLD)
    ring((0, 0, 1.56), 0.34, 0.05, GOLD)
    crown = [(-0.5, -0.34), (0.5, -0.34), (0.6, 0.3), (0.27, 0.04), (0, 0.46), (-0.27, 0.04), (-0.6, 0.3)]
    a = radians(28)
    cone((1.0 * sin(a), -1.0 * cos(a), 3.06 - 0.08), 0.66, 0.16, "4a1aa8", turn=(90, 0, 28))
    cone((1.06 * sin(a), -1.06 * cos(a), 3.06 - 0.07), 0.56, 0.14, "6a35d8", turn=(90, 0, 28))
    ring((1.08 * sin(a), -1.08 * cos(a), 3.06), 0.6, 0.06, GOLD, (90, 0, 28))
    where = (1.16 * sin(a), -1.16 * cos(a), 3.04)
    outline(where, [(x * 0.72, z * 0.72) for x, z in crown], 0.1, mat("ffd24a", 0.2, 0.35), 0.03, (0, 0, 28))
    for x in (-0.3, 0.3):
        for y in (-0.3, 0.3):
            cone((x, y, 0.62), 0.025, 1.0, WOOD, bevel=0)
    lathe((0, 0, 0), [(0.01, 0), (0.36, 0.0), (0.46, 0.2), (0.5, 0.62), (0.44, 0.64), (0.4, 0.5)], "c98d52")
    ring((0, 0, 0.63), 0.49, 0.07, "8a5a35")
    ring((0, 0, 0.3), 0.485, 0.045, GOLD)
    for k in range(4):
        b = k * pi / 2 + 0.6
        ball((0.56 * cos(b), 0.56 * sin(b), 0.36), 0.12, "f0c46c", (1, 1, 1.4))
    ball((0, 0, 1.1), 0.1, mat("ffb52e", 0, 4), (1, 1, 1.8))
    flag(0, 0, 4.15, "ffc53d", 0.5)
    shoot(OUT, 538, 5.6, 28, 12, 2.35, 24, ground=False, height=860)


def airship():
    ball((0, 0, 2.5), 1, "ff5a5f", (2, 1, 1))
    for k in (-3, -1, 1, 3):
        ring((k * 0.42, 0, 2.5), (1 - (k * 0.21) ** 2) ** 0.5, 0.045, GOLD, (0, 90, 0))
    box((0, 0, 0.75), (1.7, 0.75, 0.55), "9a6240", 0.16)
    box((0, 0, 1.22), (1.85, 0.85, 0.12), GOLD, 0.04)
    for x in (-0.7, 0.7):
        for y in (-0.34, 0.34):
            cone((x, y, 1.2), 0.03, 0.6, "5b3a29", bevel=0)
    for turn in (1, 90):
        box((2, 0, 2.15), (0.7, 0.06, 0.7), "3d7bff", 0.03, (turn, 0, 0))
    shoot(OUT, 800, 5, -24, 12, 1.95, ground=False)


def isle(radius, deep=1.0):
    """Grass on earth that narrows downwards."""
    cone((0, 0, -0.35), radius, 0.35, "7fd45c", bevel=0.14)
    cone((0, 0, -0.7), radius * 0.95, 0.36, "a9733f", radius * 0.985, 0.06)
    cone((0, 0, -0.7 - 1.1 * deep), radius * 0.6, 1.12 * deep, "b98756", radius * 0.93, 0.1)
    cone((0, 0, -0.7 - 2.2 * deep), radius * 0.12, 1.14 * deep, "96683c", radius * 0.57, 0.1)


def hero():
    """The castle on its flying island, for the loading screen."""
    isle(3.1, 0.8)
    buildings.castle(5)
    for k in range(6):
        cone((0.02 * (k % 2), -1.15 - k * 0.34, 0), 0.17, 0.03, "f2dfb8", bevel=0.01)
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


def island(land):
    """A kingdom's island without its buildings."""
    module = import_module(land)
    module.island()
    shoot(
        OUT,
        1080,
        1240 / plots.UNIT,
        middle=plots.ISLAND_MIDDLE,
        samples=32,
        ground=False,
        height=1240,
        light=module.LIGHT,
    )


def building(land, name, level):
    """A building in its kingdom's light, at the size of the screen. Its shadow ends where the land does."""
    module, names = import_module(land), dict(plots.KINGDOMS.values())[land]
    build, size, turn = module.BUILDINGS[name]
    grown = (0.92, 0.76, 0.83, 0.89, 0.95, 1)[int(level)]
    module.place(build, (0, 0, 0), size * grown, turn, int(level))
    module.shadows(*plots.PLOTS[names.index(name)])
    width, height, middle = plots.frame(name)
    shoot(
        OUT,
        width,
        max(width, height) / plots.UNIT,
        middle=middle,
        samples=18,
        ground=False,
        height=height,
        light=module.LIGHT,
    )


def coin(turn):
    """One moment of a spinning coin."""
    angle = float(turn)
    rim, field = mat("ffc02e", 0.35), mat("ffad14", 0.3)
    cone((0, 0, -0.13), 0.98, 0.26, field, bevel=0.03, turn=(90, 0, angle))
    for side in (-1, 1):
        where = (side * 0.13 * sin(radians(angle)), -side * 0.13 * cos(radians(angle)), 0)
        ring(where, 0.87, 0.1, rim, (90, 0, angle))
        where = (side * 0.14 * sin(radians(angle)), -side * 0.14 * cos(radians(angle)), 0)
        outline(where, CROWN, 0.1, mat("ffe07a", 0, 0.12), 0.03, (0, 0, angle))
    shoot(OUT, 384, 2.16, 0, 0, 0, 128, ground=False)


def main():
    _, name, *arguments = ARGUMENTS
    globals()[name](*arguments)


if __name__ == "__main__":
    main()
