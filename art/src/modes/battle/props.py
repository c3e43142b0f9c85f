"""Renders what belongs to the battle besides its monsters: blender -b -t 3 --python props.py -- OUT.png NAME

slot[_LEVEL] (a card slot in the colours of a level), sword and swords (pictures on cards), wheel (turns) and
wheel_rim (stands still).
"""
import os
import sys

HERE = os.path.dirname(os.path.abspath(__file__))
sys.path[:0] = HERE, os.path.join(HERE, "..", "..")
from grounds import GROUNDS
from monsters import *


def slot(level="glade"):
    """Inner opening 5 to 7, as the cards are."""
    grass, _, _, flags, *_ = GROUNDS[level]
    shades = flags.split()
    box((0, 0.3, -1.9), (2.7, 0.2, 3.8), "2a1c66", 0.12)
    box((0, 0.18, -1.82), (2.56, 0.12, 3.64), mat("372881", dull=True), 0.1)
    n = 0
    for side in (-1, 1):
        for low, high in ((-1.75, -0.62), (-0.56, 0.5), (0.56, 1.75)):
            box((side * 1.41, 0, low), (0.25, 0.46, high - low), shades[n % 4], 0.08)
            n += 1
        for left, right in ((-1.25, -0.42), (-0.36, 0.5), (0.56, 1.25)):
            box(((left + right) / 2, 0, side * 1.93 - 0.125), (right - left, 0.46, 0.25), shades[n % 4], 0.08)
            n += 1
        for up in (-1, 1):
            where = (side * 1.42, -0.06, up * 1.93 - 0.2)
            box(where, (0.4, 0.56, 0.4), shades[(n + up) % 4], 0.1, (0, side * up * 4, 0))
    for x, z, r in (
        (-1.46, 2.12, 0.17),
        (-1.24, 2.12, 0.13),
        (-1.6, 1.98, 0.12),
        (1.42, -1.72, 0.14),
        (1.58, -1.76, 0.11),
        (0.42, 2.06, 0.11),
        (0.58, 2.07, 0.08),
    ):
        ball((x, -0.2, z), r, mat(grass, dull=True), (1.35, 1.2, 0.75))
    return 4.7, 0.0


def blade(turn=0, y=0.0, grip_down=0.0):
    """A broad sword that points up."""
    steel, edge, grip = mat("dfe9ff", 0.25, 0.1), mat("9fb6ea", 0.3, 0.04), "d8344f"
    holder = bpy.data.objects.new("sword", None)
    SCENE.collection.objects.link(holder)
    shape = [(-0.3, -0.5), (0.3, -0.5), (0.34, 1.3), (0.0, 1.95), (-0.34, 1.3)]
    parts = [
        outline((0, 0, 0), shape, 0.2, edge, 0.06),
        outline((0, -0.06, 0), [(x * 0.62, z * 0.93 + 0.02) for x, z in shape], 0.2, steel, 0.04),
        box((0, 0, -0.78), (1.36, 0.36, 0.3), GOLD, 0.11),
        cone((0, 0, -1.46), 0.15, 0.74, grip, 0.15, 0.03),
        ball((0, 0, -1.58), 0.25, GOLD),
        ball((0, -0.2, -0.63), 0.16, mat("3fd0ff", 0, 0.5), (1, 0.6, 1)),
    ]
    parts += [ball((side * 0.68, 0, -0.63), 0.2, GOLD) for side in (-1, 1)]
    parts += [ring((0, 0, -1.36 + 0.2 * k), 0.155, 0.03, "8f1834") for k in range(3)]
    for part in parts:
        part.parent = holder
    a = radians(turn)
    holder.location, holder.rotation_euler = (-grip_down * sin(a), y, -grip_down * cos(a)), (0, a, 0)


def sword():
    blade(38)
    return 3.5, 0.12


def swords():
    blade(-35, 0.28, 0.3)
    blade(35, -0.12, 0.3)
    return 3.9, -0.1


SLICES = (
    ("d8283f", "ff4c5e"),
    ("e8860c", "ffb52a"),
    ("1f9a52", "3ccb72"),
    ("1a6fd6", "38a2ff"),
    ("7a2fd0", "a95bf5"),
    ("d6520e", "ff8436"),
)


def wheel():
    """Six slices; number 0 stands at the top, the others follow to the left, so a turn to the right by k
    sixths brings number k up."""
    for k in range(6):
        middle = pi / 2 + k * pi / 3
        arc = [(2.0 * cos(middle + t * pi / 60), 2.0 * sin(middle + t * pi / 60)) for t in range(-10, 11)]
        outline((0, 0, 0), [(0, 0), *arc], 0.3, mat(SLICES[k][0], 0, 0.06), 0.02)
        inner = [(1.86 * cos(middle + t * pi / 68), 1.86 * sin(middle + t * pi / 68)) for t in range(-10, 11)]
        points = [(0.62 * cos(middle), 0.62 * sin(middle)), *inner]
        outline((0, -0.03, 0), points, 0.3, mat(SLICES[k][1], 0, 0.1), 0.03)
        a = middle + pi / 6
        box(
            (1.0 * cos(a), -0.12, 1.0 * sin(a) - 1.0), (0.07, 0.2, 2.0), GOLD, 0.02, (0, 90 - a * 180 / pi, 0)
        )
    cone((0, -0.14, -0.2), 0.52, 0.4, GOLD, 0.46, 0.07, (90, 0, 0))
    cone((0, -0.24, -0.2), 0.36, 0.4, mat("8a2be0"), 0.34, 0.05, (90, 0, 0))
    points = [(x * 0.4, z * 0.4) for x, z in CROWN]
    outline((0, -0.5, -0.01), points, 0.08, mat("ffe07a", 0, 0.2), 0.02)
    return 5.2, 0.0


def wheel_rim():
    ring((0, 0, 0), 2.14, 0.2, mat("6a2bd0"), (90, 0, 0))
    ring((0, -0.06, 0), 1.99, 0.075, GOLD, (90, 0, 0))
    ring((0, -0.04, 0), 2.32, 0.06, GOLD, (90, 0, 0))
    for k in range(18):
        a = (k + 0.5) * pi / 9
        ball(
            (2.15 * cos(a), -0.2, 2.15 * sin(a)),
            0.085,
            mat(("fff6c0", "ffb42a")[k % 2], 0, (2.2, 0.5)[k % 2]),
        )
    where = (0, -0.42, 2.2)
    outline(where, [(-0.34, 0.26), (0.34, 0.26), (0.26, -0.12), (0, -0.62), (-0.26, -0.12)], 0.2, GOLD, 0.07)
    points = [(-0.2, 0.15), (0.2, 0.15), (0.15, -0.1), (0, -0.4), (-0.15, -0.1)]
    outline((0, -0.5, 2.2), points, 0.2, mat("ff3b4e", 0, 0.2), 0.05)
    return 5.2, 0.0


def main():
    name = ARGUMENTS[1]
    kind, _, level = name.partition("_")
    span, middle = slot(level or "glade") if kind == "slot" else globals()[name]()
    is_flat = kind in ("slot", "wheel")
    shoot(OUT, PIXELS, span, 0 if is_flat else 8, 0 if is_flat else 6, middle, SAMPLES, ground=False)


if __name__ == "__main__":
    main()
