"""Renders the ground of one level: blender -b -t 3 --python ground.py -- OUT.png ground[_NAME]

A clearing on a step of the mountain: wood behind, cliff below. The picture shows 10.8 by 19.2 units: a
hundred screen units each. plant[_NAME] renders only one of the plants that grow there.
"""
import os
import random
import sys

HERE = os.path.dirname(os.path.abspath(__file__))
sys.path[:0] = HERE, os.path.join(HERE, "..", "..")
from grounds import GROUNDS
from monsters import *

WIDE, HIGH, SAMPLES = (
    int(os.environ.get(key, value)) for key, value in (("WIDE", 864), ("HIGH", 1536), ("SAMPLES", 150))
)
PICTURE, _, LEVEL = ARGUMENTS[1].partition("_")
LEVEL = LEVEL or "glade"
GRASS, LIP, ROCK, FLAGS, JOINT, GROWS, LEAVES, FIRE, GLOW, LIGHT = (
    colours.split() if " " in colours else colours for colours in GROUNDS[LEVEL]
)
draw = random.Random(3)
CENTRE, DEEP, BROAD = 7.0, 8.3, 9.0  # of the step's rim
MIDDLE = 5.3  # of the ring of flagstones


def dull(colour, glow=0):
    return mat(colour, 0, glow, True)


def rim(x, inner=1.0):
    return CENTRE - DEEP * inner * (1 - min(1, (x / (BROAD * inner)) ** 2)) ** 0.5


def plate(up, high, colour, inner=1.0, top=1.0, bevel=0.1):
    made = cone((0, 0, 0), 1, high, dull(colour), top, 0, sides=128, size=(BROAD * inner, DEEP * inner, 1))
    made.location = (0, CENTRE, up + high / 2)
    if bevel:
        soft = made.modifiers.new("bevel", "BEVEL")
        soft.width, soft.segments, soft.limit_method = bevel, 4, "ANGLE"


def lamp(kind, at, energy, colour, size):
    light = bpy.data.lights.new(kind, kind)
    light.energy, light.color = energy, colour
    if kind == "AREA":
        light.size = size
    else:
        light.shadow_soft_size = size
    made = bpy.data.objects.new(kind, light)
    made.location = at
    SCENE.collection.objects.link(made)


def tree(x, y, size, shade):
    points = [(x, y, 0), (x + 0.1 * size, y, 1.6 * size), (x - 0.05 * size, y, 3.0 * size)]
    tube(points, 0.34 * size, ROCK[2], (1.35, 0.9, 0.7))
    for k in range(9):
        a, up, far = k * 2.4, 2.7 + 0.32 * k, 1.15 * (1 - k / 11)
        at = (x + far * cos(a) * size, y + 0.6 * far * sin(a) * size, up * size)
        ball(at, (1.05 - 0.045 * k) * size, dull(LEAVES[(shade + k % 2) % len(LEAVES)]), (1.15, 1, 0.82))


def pine(x, y, size, shade):
    cone((x, y, 0), 0.3 * size, 1.0 * size, ROCK[2])
    for k in range(4):
        up, r = (0.8 + 0.95 * k) * size, (1.5 - 0.3 * k) * size
        cone((x, y, up), r, 1.7 * size, dull(LEAVES[(shade + k) % len(LEAVES)]), 0.05, 0.06)
        cone((x, y, up + 0.62 * size), r * 0.68, 1.12 * size, dull(GRASS), 0.04, 0.06)


def cactus(x, y, size, shade):
    skin = dull(LEAVES[shade % len(LEAVES)])
    tube([(x, y, 0), (x, y, 1.6 * size), (x, y, 3.3 * size)], 0.5 * size, skin, (0.9, 1.05, 0.9))
    ball((x, y, 3.3 * size), 0.46 * size, skin)
    for side, up, high in ((-1, 1.3, 2.7), (1, 1.8, 3.0)):
        points = [
            (x, y, up * size),
            (x + side * 0.9 * size, y, up * size),
            (x + side * 1.05 * size, y, high * size),
        ]
        tube(points, 0.3 * size, skin)
        ball((x + side * 1.05 * size, y, high * size), 0.31 * size, skin)
        ball((x + side * 1.05 * size, y - 0.1, (high + 0.3) * size), 0.16 * size, GLOW)


def mushroom(x, y, size, shade):
    points = [(x, y, 0), (x + 0.15 * size, y, 1.4 * size), (x, y, 2.8 * size)]
    tube(points, 0.4 * size, "e8dcc4", (1.2, 0.85, 0.8))
    cap = [(0.001, 1.35), (0.9, 1.2), (1.6, 0.7), (1.8, 0.1), (1.6, -0.15), (0.8, 0.05), (0.001, 0.1)]
    lathe((x, y, 2.6 * size), [(r * size, z * size) for r, z in cap], dull(LEAVES[shade % len(LEAVES)]), 40)
    for a, z in ((-2.2, 0.75), (-1.2, 0.95), (-0.6, 0.5), (-1.7, 0.4)):
        where = (x + 1.45 * cos(a) * size, y + 1.45 * sin(a) * size, (2.6 + z) * size)
        ball(where, 0.26 * size, mat(GLOW, 0, 0.3), (1, 0.6, 1))


def crystal(x, y, size, shade):
    for k, (dx, high, lean) in enumerate(
        ((0, 4.2, 0), (-0.85, 2.9, -16), (0.9, 3.2, 15), (-0.3, 2.0, -30), (0.5, 1.8, 32))
    ):
        shine = mat(LEAVES[(shade + k) % len(LEAVES)], 0.1, 0.25)
        where = (x + dx * size, y - 0.15 * k * size, 0)
        cone(where, 0.36 * size, high * 0.72 * size, shine, 0.56 * size, 0.03, (0, lean, 0), 6)
        a = radians(lean)
        far = high * 0.72 * size / 2 + 0.38 * size
        where = (
            x + dx * size + far * sin(a),
            y - 0.15 * k * size,
            high * 0.36 * size + far * cos(a) - 0.38 * size,
        )
        cone(where, 0.56 * size, 0.76 * size, shine, 0.02, 0.02, (0, lean, 0), 6)


# What grows there; `shade` chooses its colour.
grow = {"tree": tree, "pine": pine, "cactus": cactus, "mushroom": mushroom, "crystal": crystal}[GROWS]


def step():
    """Grass over its lip, and the cliff below."""
    plate(-0.5, 0.5, GRASS, bevel=0.2)
    plate(-0.95, 0.5, LIP, 0.972, bevel=0.12)
    plate(-13, 12.2, ROCK[0], 0.93, 0.985, 0)
    for k in range(46):
        x = -7 + k * 0.31 + draw.uniform(-0.06, 0.06)
        for level in range(4):
            tall, fat = draw.uniform(1.6, 3.6), draw.uniform(0.42, 0.72)
            at = (x, rim(x, 0.925) + 0.12, -0.7 - level * 2.3 - tall)
            cone(at, fat, tall, dull(draw.choice(ROCK)), fat * 0.82, 0.12, (0, 0, draw.uniform(0, 40)), 7)
    for k in range(60):
        x = -6.6 + k * 0.225
        size = draw.uniform(0.26, 0.4)
        ball((x, rim(x, 0.985), -0.42), size, dull(GRASS), (1.2, 1.1, draw.uniform(0.7, 1.75)))


def flagstones():
    """Three rings of them round the one in the middle."""
    joint = dull(JOINT, 0.8 if LEVEL == "embers" else 0)
    cone((0, MIDDLE, 0), 4.9, 0.06, joint, bevel=0.02, sides=96, size=(1, 0.98, 1))
    cone((0, MIDDLE, 0.02), 1.05, 0.14, dull(FLAGS[2]), bevel=0.06, sides=64)
    for row, (near, far, count) in enumerate(((1.15, 2.3, 9), (2.4, 3.55, 15), (3.65, 4.75, 22))):
        for k in range(count):
            begin, end = ((k + part + row * 0.3) * 2 * pi / count for part in (0.035, 0.965))
            place = (0, MIDDLE, 0.09 + draw.uniform(0, 0.03))
            shape = arc(far, begin, end) + arc(near, end, begin)
            outline(place, shape, 0.14, dull(draw.choice(FLAGS)), 0.045, (-90, 0, 0))


def arc(radius, begin, end):
    angles = [begin + (end - begin) * t / 6 for t in range(7)]
    return [(radius * cos(angle), radius * sin(angle)) for angle in angles]


def wood():
    places = (
        (-6.2, 15.5, 1.5),
        (-3.0, 16.2, 1.35),
        (0.2, 16.8, 1.45),
        (3.2, 16.0, 1.35),
        (6.3, 15.4, 1.5),
        (-5.0, 12.6, 1.1),
        (-1.9, 13.0, 0.95),
        (1.7, 13.2, 0.95),
        (5.1, 12.6, 1.12),
        (-6.1, 9.6, 1.0),
        (6.2, 9.3, 1.0),
    )
    for k, (x, y, size) in enumerate(places):
        grow(x, y, size * (0.8 if GROWS != "tree" and k > 4 else 1), k)


def bushes():
    places = (
        (-5.6, 6.6, 0.8),
        (-5.5, 3.4, 0.62),
        (5.6, 6.0, 0.8),
        (5.5, 2.9, 0.66),
        (-3.4, 11.0, 0.75),
        (3.3, 11.1, 0.8),
        (-0.4, 11.6, 0.7),
        (5.0, 0.7, 0.36),
        (-5.0, 0.9, 0.4),
    )
    colour = LEAVES[-1] if GROWS == "tree" else LIP
    for x, y, r in places:
        for k in range(5):
            at = (x + 0.75 * r * cos(k * 1.3), y + 0.5 * r * sin(k * 1.3), 0.5 * r + 0.12 * k * r)
            ball(at, r * (0.95 - 0.08 * k), dull(colour), (1.1, 1, 0.85))


def tufts():
    colour = FLAGS[2]
    if GROWS == "tree":
        colour = "6fc9a0" if LEVEL == "glade" else LEAVES[2]
    for _ in range(70):
        angle, far = draw.uniform(0, 2 * pi), draw.uniform(5.0, 6.4)
        x, y = far * cos(angle), MIDDLE + far * 0.98 * sin(angle)
        if rim(x) + 0.5 < y < 11 and abs(x) < 5.6:
            for aside in (-0.12, 0, 0.12):
                high = draw.uniform(0.22, 0.4)
                cone((x + aside, y, 0), 0.07, high, colour, 0.01, 0, (0, aside * 160, 0))


def fire_bowl(x, y):
    colour = [int(FIRE[k : k + 2], 16) / 255 for k in (0, 2, 4)]
    warm = "".join(f"{int(255 * (0.45 + 0.55 * part) ** 0.7):02x}" for part in colour)
    cone((x, y, 0), 0.62, 0.35, FLAGS[3], 0.5, 0.08, sides=8)
    cone((x, y, 0.3), 0.3, 1.35, FLAGS[1], 0.26, 0.06, sides=8)
    cone((x, y, 1.55), 0.28, 0.42, GOLD, 0.62, 0.06)
    for r, up, high, tone, glow in (
        (0.5, 1.9, 1.25, FIRE, 2.0),
        (0.36, 1.92, 0.95, "ffc23a" if LEVEL == "glade" else warm, 2.2),
        (0.2, 1.95, 0.6, "fff3b0", 3.2),
    ):
        middle = [(r * 0.8, 0.1 * high), (r, 0.28 * high), (r * 0.72, 0.55 * high), (r * 0.3, 0.82 * high)]
        flame = [(0.001, 0), *middle, (0.001, high)]
        lathe((x, y - 0.15 * (0.5 - r), up), flame, mat(tone, 0, glow), 24)
    lamp("POINT", (x * 0.93, y - 0.9, 2.9), 420, colour, 0.6)


def glowing_mushrooms():
    for x, y, size in (
        (-4.9, 2.0, 0.42),
        (-5.25, 2.35, 0.28),
        (5.0, 1.9, 0.34),
        (4.7, 1.55, 0.24),
        (-5.2, 7.4, 0.3),
        (5.3, 7.0, 0.34),
    ):
        cone((x, y, 0), 0.2 * size, 0.8 * size, "e8dcff", 0.16 * size)
        ball((x, y, 0.86 * size), 0.55 * size, mat(GLOW, 0, 0.9), (1, 1, 0.62))


def clearing():
    step()
    flagstones()
    wood()
    bushes()
    tufts()
    fire_bowl(-4.75, 8.6)
    fire_bowl(4.85, 8.3)
    glowing_mushrooms()
    lamp("AREA", (0, MIDDLE - 1, 11), 900, LIGHT, 6)
    SCENE.cycles.max_bounces = 4
    shoot(OUT, WIDE, 19.2, 0, 30, 0, SAMPLES, ground=False, height=HIGH)


def main():
    if PICTURE == "plant":
        grow(0, 0, 1, 2)
        shoot(OUT, PIXELS, 7.2, 0, 24, 2.4, 64, ground=False)
    else:
        clearing()


if __name__ == "__main__":
    main()
