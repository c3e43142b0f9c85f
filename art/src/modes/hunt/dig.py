"""Renders one thing of the dig: blender -b -t 3 --python dig.py -- OUT.png NAME [ARGUMENTS]

Lies under kit.py's folder and soft.py. Stones fill the box of their cells; the statue's settings take the
same stones at a fifth of their size.
"""
import os
import random
import sys

HERE = os.path.dirname(os.path.abspath(__file__))
sys.path[:0] = HERE, os.path.join(HERE, "..", "..")
from soft import *

JADE, SUN = "19b3a0", mat("ffc02e", 0.45, 0.05)


# ------------------------------------------------------------------ the ground
def earth(kind="1"):
    """One covered cell, 1 x 1, seen from the front: a cushion of soil with what lies on it."""
    kind = int(kind)
    draw = random.Random(kind * 17)
    tone = ("c98445", "c27c3e", "d08e50")[kind % 3]
    clay([box((0, 0, -0.5), (1, 0.42, 1), tone, 0.16)], tone, 0.02, 6)
    for k in range(4):
        x, z = draw.uniform(-0.36, 0.36), draw.uniform(-0.36, 0.36)
        ball((x, -0.2, z), draw.uniform(0.03, 0.075), ("a86a34", "dda768", "b3743c")[k % 3], (1.2, 0.5, 0.9))
    if kind in (1, 4):
        for x, z, r in ((0.2, 0.16, 0.13), (0.05, 0.22, 0.08)):
            ball((x, -0.22, z), r, "cfc3b4", (1.15, 0.6, 0.85), (0, 20, 0))
    if kind in (2, 4):
        for k in range(5):
            points = [(-0.035, 0), (0.035, 0), (0.06 * (k - 2), 0.2 + 0.05 * (k % 2))]
            outline(
                (-0.2 + 0.035 * k, -0.22 - 0.006 * k, -0.28), points, 0.04, ("7ccb4a", "5fb23c")[k % 2], 0.01
            )
    if kind == 3:
        ball((-0.18, -0.22, -0.16), 0.1, "cfc3b4", (1.2, 0.6, 0.85))
        for k in range(3):
            ball((0.16 + 0.07 * k, -0.23, 0.2 - 0.05 * k), 0.055, "f2e6c8", (1, 0.6, 1))
    shoot(OUT, 256, 1.06, 0, 0, 0, 128, ground=False)


def floor():
    """What lies under a cover: dark soil, worked with a brush."""
    draw = random.Random(3)
    box((0, 0.3, -0.6), (1.2, 0.2, 1.2), mat("7a4a2a", dull=True), 0)
    for k in range(26):
        ball(
            (draw.uniform(-0.5, 0.5), 0.2, draw.uniform(-0.5, 0.5)),
            draw.uniform(0.02, 0.06),
            mat(("6b3f22", "875532", "74462a")[k % 3], dull=True),
            (1.5, 0.4, 0.8),
        )
    shoot(OUT, 256, 1.0, 0, 0, 0, 96, ground=False)


def crumb():
    """Flies off when a cell is opened."""
    cone((0, 0, -0.4), 0.62, 0.42, "b8733a", 0.8, 0.07, (18, 24, 0), 7)
    cone((0.05, 0, -0.05), 0.78, 0.5, "d08e50", 0.42, 0.07, (18, 24, 0), 7)
    shoot(OUT, 160, 2.1, 0, 10, 0, 96, ground=False)


# ------------------------------------------------------------------ the stones
CUTS = {  # colours from light to dark; half width, half height, corners, roundness
    "ruby": (("ff8fa6", "ff4d70", "f0224e", "c80f3c"), 0.92, 0.92, 8, 1.0),
    "emerald": (("a6ffc4", "4deb8a", "17c565", "0a9a4c"), 0.44, 0.92, 8, 0.0),
    "sapphire": (("a8dcff", "55aaff", "2079f5", "0f55cc"), 0.92, 0.44, 10, 1.0),
    "topaz": (("fff3a8", "ffd84a", "ffb41f", "ea8a0c"), 0.45, 0.45, 6, 1.0),
    "amethyst": (("e9c2ff", "bd78ff", "9440f5", "6d22cc"), 1.42, 0.44, 8, 0.0),
}


def stone(name, small=""):
    """What lies in the ground; with 'small' the round one that then sits in the statue."""
    tones, wide, high, corners, roundness = CUTS[name]
    if small:
        wide, high, corners, roundness = 0.92, 0.92, 8, 1.0
    rings = round_rings(wide, high, corners) if roundness else square_rings(wide, high)
    faces, kinds = facets(rings, bool(roundness))
    mesh = bpy.data.meshes.new(name)
    mesh.from_pydata([(x, y, z) for rim, y in rings for x, z in rim], [], faces)
    for tone in tones:
        mesh.materials.append(mat(tone, 0.05, 0.28))
    light_up(mesh, kinds, wide, high)
    made = bpy.data.objects.new(name, mesh)
    SCENE.collection.objects.link(made)
    mesh.materials.append(mat(tones[1], 0.05, 0.3))
    mesh.polygons[len(kinds) - 1].material_index = 4
    w = wide * 0.3
    shine = [(-w * 0.8, -0.03), (-w * 0.2, high * 0.2), (w * 0.5, high * 0.2), (-w * 0.5, -high * 0.16)]
    outline((-wide * 0.16, -0.31, high * 0.18), shine, 0.02, mat("ffffff", 0, 0.9), 0)
    span = 2 * max(wide, high) + 0.16
    shoot(OUT, round(span * 200), span, 0, 0, 0, 96, ground=False)


def round_rings(wide, high, corners):
    """A cut stone as rims from the back to the front: (corners in x and z, y)"""

    def rim(scale, shift):
        turn = pi / corners * (shift + 1)
        angles = [2 * pi * k / corners + turn for k in range(corners)]
        return [(wide * scale * cos(angle), high * scale * sin(angle)) for angle in angles]

    return [(rim(0.93, 0), 0.18), (rim(1.0, 0), 0.0), (rim(0.8, 1), -0.2), (rim(0.54, 0), -0.3)]


def square_rings(wide, high):
    """The same with four long sides."""

    def rim(scale):
        cut, w, h = 0.2 * scale, wide - (1 - scale) * 0.5, high - (1 - scale) * 0.5
        upper = [(w, h - cut), (w - cut, h), (-w + cut, h), (-w, h - cut)]
        return upper + [(-w, -h + cut), (-w + cut, -h), (w - cut, -h), (w, -h + cut)]

    return [(rim(0.93), 0.18), (rim(1.0), 0.0), (rim(0.8), -0.1), (rim(0.62), -0.22), (rim(0.46), -0.3)]


def facets(rings, is_round):
    """(faces, a number for each that varies its tone)"""
    corners, faces, kinds = len(rings[0][0]), [], []
    for row in range(len(rings) - 1):
        for k in range(corners):
            a, b = row * corners + k, row * corners + (k + 1) % corners
            c, d = b + corners, a + corners
            if is_round and row in (1, 2):  # two triangles, each with a tone of its own
                faces += [(a, b, d), (b, c, d)] if row == 1 else [(a, b, c), (a, c, d)]
                kinds += [(k * 3 + row) % 3, (k * 3 + row + 2) % 4]
            else:
                faces.append((a, b, c, d))
                kinds.append((k * 2 + k // 3 + row) % 4)
    faces.append(tuple(range((len(rings) - 1) * corners, len(rings) * corners)))
    return faces, kinds + [0]


def light_up(mesh, kinds, wide, high):
    """Light from the upper left decides the tone, a little chance keeps it alive."""
    mesh.update()
    for polygon, kind in zip(mesh.polygons, kinds):
        x, _, z = polygon.center
        lit = (-x / wide + z / high) * 0.9 + (0.62 if kind % 2 else -0.45)
        is_front = polygon.index == len(kinds) - 1
        polygon.material_index = 0 if is_front else sum(lit <= limit for limit in (1.1, 0.2, -0.8))


# ------------------------------------------------------------------ the statue
SETTINGS = ((-62, 1.0), (-31, 1.05), (0, 1.12), (31, 1.05), (62, 1.0))


def statue():
    """A golden peacock; the five eyes of its tail are settings, from left to right."""
    gold, blue = mat("ffbe2e", 0.35, 0.05), "1f86e8"
    base()
    tail(blue)
    body(gold, blue)
    for side in (-1, 1):
        half(side, blue)
    beak()
    crest()
    shoot(OUT, 1100, 6.4, 0, 6, 2.16, 110, ground=False, height=960)


def base():
    box((0, 0.1, -0.62), (4.3, 1.6, 0.42), "8fb8a8", 0.08)
    box((0, 0, -0.22), (3.3, 1.5, 0.4), "a9cfbe", 0.08)
    for k in range(7):
        box((-1.32 + 0.44 * k, -0.78, -0.12), (0.24, 0.08, 0.2), JADE, 0.03)


def tail(blue):
    for k, (lean, far) in enumerate(SETTINGS):
        a = radians(lean)
        for high, wide, y, tone in (
            (3.2 * far, 0.64, 0.62, "0c7f86"),
            (3.0 * far, 0.52, 0.5, (JADE, blue)[k % 2]),
        ):
            angles = [pi * n / 28 for n in range(1, 28)]
            bend = [(wide * cos(pi - angle), high * 0.72 + 0.64 * sin(angle)) for angle in angles]
            left, right = [(-wide * 0.4, 0.4), (-wide, high * 0.72)], [(wide, high * 0.72), (wide * 0.4, 0.4)]
            outline((0, y + 0.012 * k, 1.45), left + bend + right, 0.16, tone, 0.05, (0, lean, 0))
        x, z = 2.29 * far * sin(a), 1.45 + 2.29 * far * cos(a)
        cone((x, 0.32, z - 0.1), 0.49, 0.2, SUN, turn=(90, 0, 0))
        ring((x, 0.2, z), 0.41, 0.08, SUN, (90, 0, 0))
        cone((x, 0.23, z - 0.05), 0.37, 0.1, mat("3a1d4a", dull=True), turn=(90, 0, 0))
    for lean in (-78, -46.5, -15.5, 15.5, 46.5, 78):
        a = radians(lean)
        ball((1.66 * sin(a), 0.3, 1.5 + 1.66 * cos(a)), 0.17, SUN)
    cone((0, 0.3, 1.5 - 0.15), 1.44, 0.3, "0c7f86", turn=(90, 0, 0), sides=96)
    ring((0, 0.14, 1.5), 1.36, 0.1, SUN, (90, 0, 0))


def body(gold, blue):
    breast = ball((0, -0.15, 0.92), 0.86, gold, (0.98, 0.8, 1.02))
    neck = ball((0, -0.3, 1.5), 0.5, gold)
    head = ball((0, -0.42, 2.06), 0.66, gold, (1.04, 0.96, 0.96))
    clay([breast, neck, head], gold, 0.03, 12)
    for row in range(4):  # scales, of which the upper ones lie over the lower ones
        count = 5 - row
        for k in range(count):
            x, z = (k - (count - 1) / 2) * 0.27, 1.22 - row * 0.2
            y = -0.15 - 0.69 * max(0, 1 - (x / 0.84) ** 2 - ((z - 0.92) / 0.88) ** 2) ** 0.5
            ball((x, y - 0.06 + 0.02 * row, z), 0.165, (JADE, blue, "0c9a92", "2f9bf5")[row], (1, 0.5, 1.1))


def half(side, blue):
    """A wing, an eye, a cheek and a foot."""
    for k in range(3):
        where = (side * (0.84 + 0.03 * k), -0.2 - 0.04 * k, 1.02 - 0.17 * k)
        ball(where, 0.46 - 0.05 * k, (blue, JADE, "0c7f86")[k], (0.42, 0.8, 1.05), (0, side * -16, 0))
    ball((side * 0.29, -0.96, 2.16), 0.21, mat("ffffff", 0, 0.25), (0.92, 0.45, 1.16))
    ball((side * 0.26, -1.04, 2.15), 0.145, "17102c", (0.92, 0.45, 1.16))
    ball((side * 0.26 - 0.045, -1.11, 2.22), 0.05, mat("ffffff", 0, 2))
    ball((side * 0.5, -0.92, 1.92), 0.11, mat("ff8a5a", 0, 0.15), (1, 0.4, 0.7))
    for k in range(3):
        ball((side * 0.3 + (k - 1) * 0.13, -0.78, 0.22), 0.1, "ff7a2e", (0.8, 1.6, 0.8))


def beak():
    tip = cone((0, -1.1, 1.93 - 0.17), 0.17, 0.34, "ff7a2e", 0.03, 0.02, (100, 0, 0))
    root = ball((0, -1.0, 1.95), 0.15, "ff7a2e", (1.1, 0.8, 0.8))
    clay([tip, root], "ff7a2e", 0.02, 4)


def crest():
    for lean in (-24, 0, 24):
        a = radians(lean)
        cone((0.33 * sin(a), -0.42, 2.6 + 0.33 * cos(a) - 0.25), 0.035, 0.5, SUN, turn=(0, lean, 0))
        ball((0.62 * sin(a), -0.42, 2.6 + 0.62 * cos(a)), 0.12, mat(("ff4d70", "ffffff")[lean == 0], 0, 0.25))


# ------------------------------------------------------------------ the site
def temple():
    """The wall behind the statue, with its niche."""
    draw = random.Random(9)
    tones = [mat(c, dull=True) for c in ("2f8a80", "34938a", "2a8077", "3a9c90", "2f867f")]
    box((0, 0.7, -1), (13, 0.6, 11), mat("1d5f5c", dull=True), 0)
    z, row = -0.6, 0
    while z < 9:
        x = -6.4 - draw.uniform(0, 1)
        while x < 6.4:
            long = draw.uniform(1.3, 2.2)
            where = (x + long / 2, 0.2 + draw.uniform(-0.05, 0.05), z + 0.02)
            box(where, (long - 0.06, 0.36, 0.92), draw.choice(tones), 0.08)
            x += long
        z, row = z + 0.97, row + 1
    for side in (-1, 1):  # pillars with carved bands
        for k in range(9):
            where = (side * 4.75, -0.2, -0.5 + k * 1.02)
            box(where, (1.25 + 0.1 * (k % 2), 0.9, 0.98), ("5fbfa8", "6fcdb4", "58b5a0")[k % 3], 0.09)
            if k % 2:
                cone((side * 4.75, -0.72, k * 1.02 - 0.1), 0.27, 0.16, SUN, turn=(90, 0, 0))
    shoot(OUT, 1120, 11.0, 0, 4, 3.6, 64, ground=False, height=860)


def leaves():
    """A lower left corner of jungle."""
    tones = ("1a8a50", "1f9a58", "27a85c", "2fb765", "49c96a", "5fdb74")
    for k, (x, z, size, lean) in enumerate(
        (
            (-1.5, -0.6, 2.3, 4),
            (-1.5, -0.7, 2.1, 62),
            (-1.6, -0.6, 2.2, 33),
            (-1.7, -0.8, 1.75, 78),
            (-1.75, -0.8, 1.7, 16),
            (-1.8, -0.9, 1.6, 48),
        )
    ):
        half = [size * 0.27 * sin(pi * (n / 18) ** 0.8) for n in range(1, 18)]
        shape = (
            [(0.05, 0)]
            + [(w, size * 1.4 * n / 18) for n, w in enumerate(half, 1)]
            + [(0, size * 1.4)]
            + [(-w, size * 1.4 * n / 18) for n, w in reversed(list(enumerate(half, 1)))]
        )
        outline((x, -0.16 * k, z), shape, 0.08, tones[k], 0.03, (0, lean, 0))
        a = radians(lean)
        where = (x + size * 0.66 * sin(a), -0.16 * k - 0.06, z + size * 0.66 * cos(a) - size * 0.62)
        box(where, (0.05, 0.06, size * 1.24), "b8f08a", 0.02, (0, lean, 0))
    shoot(OUT, 520, 4.0, 0, 0, 1.1, 80, ground=False)


def main():
    _, name, *arguments = ARGUMENTS
    globals()[name](*arguments)


if __name__ == "__main__":
    main()
