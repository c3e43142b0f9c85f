"""Renders one thing of the hunt: blender -b -t 3 --python hunt.py -- OUT.png NAME [ARGUMENTS]

Lies under kit.py's folder and soft.py. All poses of the duck share one scale and one place on the water, so
they can follow each other.
"""
import os
import random
import sys

HERE = os.path.dirname(os.path.abspath(__file__))
sys.path[:0] = HERE, os.path.join(HERE, "..", "..")
from soft import *

CREAM, BILL, GREEN = "fff1d6", "ff9d1c", "12a862"


def crown(at, size, points=5):
    """A band that widens upwards into points with a pearl on each."""
    x, y, z = at
    steps = points * 2
    low = [(size * cos(pi * k / points), size * sin(pi * k / points), 0) for k in range(steps)]
    high = [
        (size * 1.22 * cos(pi * k / points), size * 1.22 * sin(pi * k / points), size * (1.25, 0.62)[k % 2])
        for k in range(steps)
    ]
    mesh = bpy.data.meshes.new("crown")
    mesh.from_pydata(
        low + high, [], [(k, (k + 1) % steps, steps + (k + 1) % steps, steps + k) for k in range(steps)]
    )
    made = bpy.data.objects.new("crown", mesh)
    SCENE.collection.objects.link(made)
    made.location = at
    thick = made.modifiers.new("thick", "SOLIDIFY")
    thick.thickness, thick.offset = size * 0.2, 0
    soft = made.modifiers.new("bevel", "BEVEL")
    soft.width, soft.segments = size * 0.05, 3
    mesh.materials.append(mat("ffc02e", 0.35, 0.08))
    ring((x, y, z + size * 0.05), size * 1.02, size * 0.15, mat("ffc02e", 0.35, 0.08))
    for k in range(0, steps, 2):
        ball(
            (x + size * 1.22 * cos(pi * k / points), y + size * 1.22 * sin(pi * k / points), z + size * 1.33),
            size * 0.2,
            mat("ff3f6f", 0.1, 0.3),
        )


def head(mood, at):
    """Looks along x, with a crown. Moods: calm, hit."""
    x, y, z = at
    hit = mood == "hit"
    clay(
        [
            ball(at, 0.7, GREEN, (1, 1, 0.96)),
            ball((x + 0.12, y - 0.27, z - 0.2), 0.46, GREEN),
            ball((x + 0.12, y + 0.27, z - 0.2), 0.46, GREEN),
        ],
        GREEN,
        0.04,
        14,
    )
    if hit:
        ball((x + 0.7, y, z - 0.27), 0.3, "7d1030", (0.9, 0.95, 0.62))
        ball((x + 0.82, y, z - 0.31), 0.2, "ff6f8d", (1, 1, 0.4))
        clay(
            [
                ball((x + 0.8, y, z - 0.05), 0.32, BILL, (1.15, 1.05, 0.3), (0, -22, 0)),
                ball((x + 1.02, y, z + 0.05), 0.24, BILL, (0.9, 1.3, 0.3), (0, -26, 0)),
            ],
            BILL,
            0.025,
        )
        clay([ball((x + 0.78, y, z - 0.42), 0.3, BILL, (1.1, 1.0, 0.28), (0, 20, 0))], BILL, 0.025)
    else:
        clay(
            [
                ball((x + 0.78, y, z - 0.17), 0.33, BILL, (1.1, 1.0, 0.36), (0, 6, 0)),
                ball((x + 1.0, y, z - 0.19), 0.25, BILL, (0.85, 1.3, 0.34), (0, -8, 0)),
            ],
            BILL,
            0.025,
        )
        clay([ball((x + 0.74, y, z - 0.32), 0.29, "ef8410", (1.1, 0.95, 0.3), (0, 8, 0))], "ef8410", 0.025)
    for side in (-1, 1):
        a = radians(35 * side)
        ex, ey, ez = x + 0.63 * cos(a), y + 0.63 * sin(a), z + 0.17
        if hit:
            for lean in (-1, 1):
                where = (ex + 0.05, ey + 0.03 * side, ez + 0.085 * lean - 0.05)
                box(where, (0.09, 0.34, 0.1), "0b2a26", 0.045, (28 * lean * side, 0, 35 * side))
        else:
            ball((ex, ey, ez), 0.25, mat("ffffff", 0, 0.3), (0.42, 0.88, 1.16), (0, 0, 35 * side))
            where = (ex + 0.07, ey + 0.035 * side + 0.02 * -side, ez - 0.01)
            ball(where, 0.185, "17102c", (0.42, 0.86, 1.16), (0, 0, 35 * side))
            ball((ex + 0.14, ey + 0.03 * side - 0.05, ez + 0.09), 0.066, mat("ffffff", 0, 2), (0.6, 1, 1))
    for side in (-1, 1):
        a = radians(62 * side)
        where = (x + 0.62 * cos(a), y + 0.67 * sin(a), z - 0.18)
        ball(where, 0.13, mat("4fd48a", 0, 0.12), (0.4, 1, 0.75), (0, 0, 62 * side))
    crown((x - 0.1, y, z + 0.6), 0.27)


def wing(side, raised):
    """Three feathers over each other, with the blue band."""
    made = []
    tones = ("d79a62", "c5834c", "b0703c")
    for k in range(3):
        made.append(
            ball(
                (-0.1 - 0.17 * k, side * (0.78 - 0.03 * k), 0.84 - 0.15 * k),
                0.5 - 0.03 * k,
                tones[k],
                (1.12, 0.26, 0.52),
                (0, 14 - 4 * k, 0),
            )
        )
    made.append(ball((-0.42, side * 0.84, 0.74), 0.24, mat("2f7bff", 0, 0.2), (1.25, 0.28, 0.5), (0, 10, 0)))
    if raised:
        turn_all((-side * 42, raised, 0), (0.12, side * 0.66, 0.86), (-0.1, side * 0.12, 0.1), made, "YXZ")


def duck(pose="calm"):
    """Poses: calm swims; hit is thrown back; dive shows its tail, for a shot that pays nothing."""
    hit = pose == "hit"
    body = [
        ball((-0.02, 0, 0.56), 0.84, CREAM, (1.08, 0.95, 0.76)),
        ball((-0.72, 0, 0.84), 0.42, CREAM, (1.1, 0.85, 0.7), (0, 28, 0)),
        ball((-1.1, 0, 1.12), 0.2, CREAM, (1.6, 0.9, 0.6), (0, 48, 0)),
    ]
    clay(body, CREAM)
    clay([ball((0.5, 0, 0.62), 0.62, CREAM, (0.9, 1.06, 0.95)), ball((0.5, 0, 1.0), 0.44, CREAM)], "c0643a")
    ring((0.5, 0, 1.2), 0.37, 0.12, mat("ffffff", 0, 0.15), (0, 6, 0))
    for side in (-1, 1):
        wing(side, 64 if hit else 0)
    before = set(SCENE.objects)
    head("hit" if hit else "calm", (0.52, 0, 1.78))
    turn_all(
        (0, 0, -24),
        (0.52, 0, 1.78),
        (0, 0, 0),
        [o for o in SCENE.objects if o not in before and o.type == "MESH" and not o.parent],
    )
    if pose == "dive":
        turn_rest((0, 100, 0), (-0.1, 0, 0.6), (0.1, 0, 0.1))
        for side, lean in ((-1, -34), (1, -4)):  # its feet kick in the air
            a = radians(lean)
            x, y, z = -0.34, side * 0.32, 1.35
            where = (x + 0.3 * sin(a), y, z + 0.3 * cos(a) - 0.35)
            cone(where, 0.085, 0.7, BILL, bevel=0.03, turn=(0, lean, 0))
            x, z = x + 0.72 * sin(a), z + 0.72 * cos(a)
            toes = [
                ball(
                    (x + 0.2 * sin(a + b), y, z + 0.2 * cos(a + b)),
                    0.27,
                    BILL,
                    (0.34, 0.3, 1),
                    (0, lean + b * 180 / pi, 0),
                )
                for b in (-0.65, 0, 0.65)
            ]
            clay(
                toes + [ball((x + 0.05 * sin(a), y, z + 0.05 * cos(a)), 0.2, BILL, (1, 0.4, 1))], BILL, 0.025
            )
    if hit:
        turn_rest((0, -18, 0), (-0.2, 0, 0.3), (0, 0, 0.12))
    shoot(OUT, 760, 3.9, 38, 8, 1.35, 96, ground=False)


def duck_head(span="2.3"):
    """For the lamps."""
    head("calm", (0, 0, 0))
    turn_all((0, 0, -24))
    ring((0, 0, -0.62), 0.42, 0.13, mat("ffffff", 0, 0.15))
    clay([ball((0, 0, -0.98), 0.6, CREAM, (1, 1.05, 0.6))], "c0643a")
    shoot(OUT, 420, 2.7, 38, 8, 0.02, 96, ground=False)


# ------------------------------------------------------------------ the stand
def lamp(state="off"):
    """A round lamp for one shot: off, on, broken. The duck's head stands before it."""
    glass = {"off": "3a2a78", "on": "ffae24", "broken": "241748"}[state]
    cone((0, 0.1, -0.1), 1.0, 0.2, mat(glass, 0, 0.3 if state == "on" else 0.05), turn=(90, 0, 0))
    if state == "on":
        cone((0, -0.02, -0.05), 0.8, 0.1, mat("ffd24a", 0, 0.35), turn=(90, 0, 0))
        cone((0, -0.08, -0.05), 0.64, 0.1, mat("ffefa8", 0, 0.3), turn=(90, 0, 0))
    if state == "off":
        cone((0, -0.02, -0.05), 0.8, 0.1, "4a389a", turn=(90, 0, 0))
    if state == "broken":
        draw = random.Random(5)
        for k in range(11):  # what is left of the glass
            a, wide, deep = 2 * pi * k / 11, 0.27, draw.uniform(0.2, 0.62)
            points = [
                (0.97 * cos(a - wide), 0.97 * sin(a - wide)),
                (0.97 * cos(a + wide), 0.97 * sin(a + wide)),
                ((0.97 - deep) * cos(a + 0.1), (0.97 - deep) * sin(a + 0.1)),
            ]
            where = (0, -0.06 - 0.004 * k, 0)
            outline(where, points, 0.05, mat(("9d8be0", "8573cf", "b6a6f0")[k % 3], 0, 0.1), 0.01)
    ring((0, -0.06, 0), 1.06, 0.17, mat("ffc02e", 0.4, 0.06), (90, 0, 0))
    ring((0, -0.2, 0), 0.95, 0.05, mat("fff0b0", 0.2, 0.2), (90, 0, 0))
    cone((0, 0, 1.12), 0.42, 0.24, mat("ffc02e", 0.4, 0.06), 0.26)
    ring((0, 0, 1.47), 0.13, 0.05, mat("ffc02e", 0.4, 0.06), (90, 0, 0))
    for turn in range(0, 360, 45):
        a = radians(turn + 22.5)
        ball((1.06 * cos(a), -0.21, 1.06 * sin(a)), 0.062, mat("fff6d0", 0, 1.4 if state == "on" else 0.1))
    shoot(OUT, 400, 2.95, 0, 4, 0.16, 96, ground=False)


def awning(stripes="11"):
    """The striped roof over the stand, with a gold bar."""
    count = int(stripes)
    for k in range(-count // 2, count // 2 + 2):
        violet = k % 2
        tone, under = ("6f3df0", "5a2bd0") if violet else ("fff4e0", "f0dcc8")
        box((k * 1.0, 0.62, 0.98), (0.98, 0.12, 1.75), tone, 0.05, (-42, 0, 0))
        half = 0.49
        flap = (
            [(-half, 0.42)]
            + [(half * cos(pi + pi * n / 14), 0.06 + half * 0.82 * sin(pi + pi * n / 14)) for n in range(15)]
            + [(half, 0.42)]
        )
        outline((k * 1.0, -0.08 - 0.004 * violet, 0.86), flap, 0.12, tone, 0.045)
    OPS.mesh.primitive_cylinder_add(
        radius=0.075, depth=count + 3, location=(0, -0.16, 1.27), rotation=(0, pi / 2, 0)
    )
    bpy.context.object.data.materials.append(mat("ffc02e", 0.4, 0.06))
    OPS.object.shade_smooth()
    shoot(OUT, 1240, float(count) * 1240 / 1080, 0, 10, 1.36, 80, ground=False, height=420)


def arrow():
    """A toy arrow with a rubber cup: one shot."""
    cone((0, 0, -1.1), 0.13, 2.2, "e0a05c", bevel=0.01)
    ring((0, 0, 0.0), 0.13, 0.035, GOLD)
    cone((0, 0, 1.0), 0.2, 0.24, GOLD)
    clay(
        [
            cone((0, 0, 1.2), 0.18, 0.3, "ff3b52", 0.26),
            cone((0, 0, 1.42), 0.26, 0.26, "ff3b52", 0.6),
            ring((0, 0, 1.68), 0.55, 0.1, "ff3b52"),
        ],
        mat("ff2f48", 0, 0.15),
        0.03,
        4,
    )
    for turn, tone in ((20, "8f5cff"), (140, "ffffff"), (260, "8f5cff")):
        points = [(0.1, 0), (0.66, -0.34), (0.66, 0.42), (0.1, 0.86)]
        outline((0, 0, -1.0), points, 0.1, mat(tone, 0, 0.15), 0.03, (0, 0, turn))
    ball((0, 0, -1.12), 0.18, GOLD)
    turn_rest((0, 45, 0), (0, 0, 0.3), (0, 0, 0))
    shoot(OUT, 400, 3.1, 0, 6, 0.28, 96, ground=False)


# ------------------------------------------------------------------ the pond
def wave(tone="2f9df0", foam="a8e4ff", crests="7", shift="0"):
    """A strip of water that hides what swims behind it; it slides to and fro."""
    count, shift, wide = int(crests), float(shift), 12.6

    def top(x):
        t = abs(((x / wide + 0.5) * count + shift) % 1 * 2 - 1)
        return 0.46 * t**2.2

    xs = [-wide / 2 + wide * k / 340 for k in range(341)]
    points = [(xs[0], -2.6)] + [(x, top(x)) for x in xs] + [(xs[-1], -2.6)]
    outline((0, 0, 0), points, 0.5, mat(tone, dull=False), 0.07)
    points = [(x, top(x) + 0.035) for x in xs] + [(x, top(x) - 0.13 - 0.05 * top(x)) for x in xs[::-1]]
    outline((0, -0.09, 0.0), points, 0.44, mat(foam, 0, 0.12), 0.045)
    draw = random.Random(count * 7 + int(shift * 10))
    for k in range(count * 2):
        x = -wide / 2 + wide * (k + 0.5) / (count * 2) + draw.uniform(-0.15, 0.15)
        long = draw.uniform(0.22, 0.42)
        ball((x, -0.25, -0.52 - draw.uniform(0, 1) * 0.75), long, mat(foam, 0, 0.1), (1, 0.06, 0.12))
    shoot(OUT, 1260, 12.6, 0, 6, -0.95, 64, ground=False, height=340)


def tree(x, y, z, size, tones, draw):
    cone((x, y, z), 0.16 * size, 1.0 * size, "8a5632", 0.11 * size)
    crowns = ((0, 0, 1.45, 0.72), (-0.48, -0.1, 1.12, 0.5), (0.5, 0.05, 1.18, 0.5), (0.12, -0.25, 1.95, 0.46))
    for k, (dx, dy, dz, r) in enumerate(crowns):
        where = (x + dx * size, y + dy * size, z + dz * size)
        ball(where, r * size, mat(tones[k % len(tones)]), (1.05, 1, 0.95))


def reed(x, y, z, high, lean, draw):
    a = radians(lean)
    where = (x + sin(a) * high / 2, y, z + high / 2 * cos(a) - high / 2)
    cone(where, 0.035, high, "5f9a34", 0.025, 0.0, (0, lean, 0))
    where = (x + sin(a) * high, y - 0.01, z + high * cos(a) - 0.22)
    cone(where, 0.1, 0.5, "8a4a24", bevel=0.07, turn=(0, lean, 0))


def blade(x, y, z, high, lean, tone):
    points = [
        (-0.07, 0),
        (0.07, 0),
        (0.06 + high * 0.12 * lean, high * 0.55),
        (high * 0.4 * lean, high),
        (-0.04 + high * 0.1 * lean, high * 0.55),
    ]
    outline((x, y, z), points, 0.05, tone, 0.015)


def bank():
    """The far shore in autumn."""
    draw = random.Random(11)
    warm = (("ff9a2e", "ffb23c", "f58a24"), ("f2603c", "ff7a45", "e8503a"), ("ffc93c", "ffd85a", "fbb829"))
    for x, r, high, tone in ((-4.6, 3.2, 1.0, "8fc94e"), (4.4, 3.4, 1.1, "9ad455"), (0, 4.2, 0.62, "a6dc5c")):
        ball((x, 2.2, -0.1), r, mat(tone, dull=True), (1, 0.4, high / r))
    for x, y, z, size, tone in (
        (-5.7, 1.6, 0.55, 1.35, 0),
        (-4.3, 1.9, 0.75, 1.1, 1),
        (-3.0, 1.7, 0.5, 0.85, 2),
        (5.6, 1.6, 0.6, 1.4, 1),
        (4.2, 1.9, 0.85, 1.15, 2),
        (2.95, 1.7, 0.5, 0.85, 0),
    ):
        tree(x, y, z, size, warm[tone], draw)
    for k in range(30):  # a hedge along the water
        x = -6.4 + 12.8 * k / 29
        near = 1 - abs(x) / 6.4
        r = 0.42 - 0.16 * near + draw.uniform(-0.05, 0.07)
        where = (x, 0.4 + draw.uniform(-0.1, 0.1), 0.1)
        ball(where, r, mat(("5fb23c", "6cc244", "52a238")[k % 3]), (1.15, 1, 1))
    for k in range(26):
        x = -6.2 + draw.uniform(0, 12.4)
        ball(
            (x, -0.1, 0.12 + draw.uniform(0, 0.26)), 0.065, mat(("ffffff", "ff6f9a", "ffd84a")[k % 3], 0, 0.2)
        )
    box((0, 0, -0.4), (13.2, 0.7, 0.42), mat("e8c890", dull=True), 0.12)
    shoot(OUT, 1300, 13.0, 0, 8, 1.85, 160, ground=False, height=560)


def hills():
    """Far away, in the haze."""
    for x, r, high, tone in (
        (-4.8, 3.6, 1.5, "b9b4ee"),
        (4.9, 3.9, 1.7, "b4b8f2"),
        (-1.9, 3.0, 1.05, "c9c0f4"),
        (2.4, 3.2, 1.1, "c4c4f6"),
        (0.1, 2.6, 1.5, "d4caf8"),
    ):
        ball((x, 3 - high, 0), r, mat(tone, 0, 0.25, True), (1, 0.3, high / r))
    shoot(OUT, 1300, 13.0, 0, 6, 0.9, 48, ground=False, height=260)


def reeds(side="1"):
    """Stands in a corner before the water."""
    draw, side = random.Random(3), float(side)
    for x, high, lean in ((-0.75, 2.1, -7), (-0.25, 2.75, -2), (0.3, 2.3, 4), (0.72, 1.7, 9)):
        reed(x, 0, 0, high, lean, draw)
    for k in range(17):
        x = -1.1 + 2.2 * k / 16
        blade(
            x,
            -0.1 - 0.01 * k,
            0,
            draw.uniform(1.0, 1.9),
            draw.uniform(-0.4, 0.4) + x * 0.35,
            ("6cc244", "86d452", "52a238")[k % 3],
        )
    shoot(OUT, 560, 3.9, 0, 6, 1.5, 80, ground=False)


def lily():
    """A leaf with a flower."""
    leaf = [(cos(radians(t)), sin(radians(t))) for t in range(18, 343, 9)] + [(0.1, 0)]
    outline((0, 0, 0), leaf, 0.14, "49b04a", 0.05, (90, 0, 25))
    outline((0.0, 0.0, 0.06), [(0.8 * x, 0.8 * y) for x, y in leaf], 0.1, "62c956", 0.03, (90, 0, 25))
    for row, (count, far, up, lean, size) in enumerate(((8, 0.42, 0.2, 62, 0.34), (6, 0.24, 0.34, 30, 0.32))):
        for k in range(count):
            a = 2 * pi * (k + 0.5 * row) / count
            where = (-0.1 + far * cos(a), far * sin(a), up)
            ball(
                where, size, mat(("ff8fc0", "ffb3d6")[row], 0, 0.1), (0.42, 0.24, 1), (0, lean, a * 180 / pi)
            )
    ball((-0.1, 0, 0.4), 0.14, mat("ffd84a", 0, 0.3))
    shoot(OUT, 360, 2.5, 0, 24, 0.15, 96, ground=False)


def main():
    _, name, *arguments = ARGUMENTS
    globals()[name](*arguments)


if __name__ == "__main__":
    main()
