"""Renders one thing of the two raids: blender -b -t 3 --python raids.py -- OUT.png NAME [ARGUMENTS]

Lies under kit.py's folder. The parts of a gate share one frame, so they fit when they are drawn on top of
each other.
"""
import os
import random
import sys

import bmesh

HERE = os.path.dirname(os.path.abspath(__file__))
sys.path[:0] = HERE, os.path.join(HERE, "..", "..")
from kit import *

WOOD, DARK, PALE = "b87038", "5b3a29", "f6e6cb"


def turned(at, profile, materials, sides=96, stripes=0, turn=(0, 0, 0)):
    """Turns a line of (radius, height) round an axis; two materials make stripes along it."""
    corners = [
        (r * cos(2 * pi * k / sides), r * sin(2 * pi * k / sides), z)
        for r, z in profile
        for k in range(sides)
    ]
    mesh = bpy.data.meshes.new("turned")
    rows = range(len(profile) - 1)
    faces = [
        (
            row * sides + k,
            row * sides + (k + 1) % sides,
            (row + 1) * sides + (k + 1) % sides,
            (row + 1) * sides + k,
        )
        for row in rows
        for k in range(sides)
    ]
    mesh.from_pydata(corners, [], faces)
    for material in materials:
        mesh.materials.append(mat(material) if isinstance(material, str) else material)
    for n, polygon in enumerate(mesh.polygons):
        polygon.material_index = n % sides * stripes // sides % 2 if stripes else 0
        polygon.use_smooth = True
    made = bpy.data.objects.new("turned", mesh)
    SCENE.collection.objects.link(made)
    made.location, made.rotation_euler = at, [radians(angle) for angle in turn]


def crown(at, size, depth=0.08, turn=(0, 0, 0), colour="ffe07a"):
    outline(at, [(x * size, z * size) for x, z in CROWN], depth, mat(colour, 0, 0.15), 0.02, turn)


# ------------------------------------------------------------------ the attack
def airship(doors="open"):
    """Flies from right to left; its doors are 'open' or 'closed'."""
    profile = [(sin(t * pi / 40) ** 0.9 * 1.0, -2.0 * cos(t * pi / 40)) for t in range(41)]
    turned((0, 0, 2.5), profile, ("ff4a55", "ff6a68"), stripes=24, turn=(0, 90, 0))
    for x in (-1.35, -0.62, 0.62, 1.35):
        ring((x, 0, 2.5), (1 - (x / 2) ** 2) ** 0.47, 0.05, GOLD, (0, 90, 0))
    cone((-1.98, 0, 2.36), 0.2, 0.28, GOLD, 0.05, turn=(0, -90, 0))
    cone((0, -0.96, 2.42), 0.47, 0.1, GOLD, turn=(86, 0, 0))
    cone((0, -1.0, 2.42), 0.38, 0.1, mat("8a2be0"), turn=(86, 0, 0))
    crown((0, -1.06, 2.45), 0.5)
    for turn in (0, 90, 180, 270):  # tail
        a = radians(turn + 20)
        place = (1.86, -0.52 * sin(a), 2.5 + 0.52 * cos(a))
        points = [(-0.42, -0.3), (0.42, -0.3), (0.5, 0.42), (0.12, 0.42)]
        outline(place, points, 0.08, "2f7bff", 0.03, (turn + 20, 0, 0))
        edge = (2.12, -0.98 * sin(a), 2.5 + 0.98 * cos(a))
        box((edge[0], edge[1], edge[2] - 0.04), (0.44, 0.1, 0.08), GOLD, 0.02, (turn + 20, 0, 0))
    # the boat below
    hull = [(-1.12, 0.6), (-0.98, 0.2), (-0.72, 0), (0.72, 0), (0.95, 0.2), (1.05, 0.6)]
    outline((0, 0, 0.56), hull, 0.82, WOOD, 0.1)
    for up in (0.74, 0.93):
        box((0, 0, up), (1.86 + (up - 0.74), 0.86, 0.035), "8f5228", 0.01)
    box((-0.02, 0, 1.13), (2.32, 0.98, 0.12), GOLD, 0.04)
    for x in (-0.62, 0, 0.62):
        cone((x, -0.42, 0.92 - 0.04), 0.15, 0.08, GOLD, turn=(90, 0, 0))
        cone((x, -0.45, 0.92 - 0.04), 0.1, 0.08, mat("ffe58a", 0, 1.1), turn=(90, 0, 0))
    for x in (-0.85, 0.85):
        for y in (-0.38, 0.38):
            cone((x, y, 1.2), 0.035, 0.75, DARK, bevel=0)
    cone((1.22, 0, 0.8), 0.09, 0.34, GOLD, turn=(0, 90, 0))  # propeller
    for turn in (35, 125):
        box((1.44, 0, 0.42), (0.05, 0.16, 1.1), PALE, 0.02, (turn, 0, 0))
    if doors == "open":
        box((0, 0, 0.5), (0.86, 0.6, 0.1), "2a1a3a", 0.01)
        for side in (-1, 1):
            box((side * 0.5, 0, 0.2), (0.07, 0.62, 0.42), GOLD, 0.02, (0, side * -22, 0))
    shoot(OUT, 1200, 5.1, -20, 10, 1.85, 90, ground=False, height=940)


def bomb():
    ball((0, 0, 0), 1, mat("2b2350", 0.25))
    ring((0, 0, 0), 1.0, 0.1, mat("ff4a55"), (24, -38, 0))
    cone((0.62, 0, 0.72), 0.34, 0.3, GOLD, 0.3, turn=(0, 40, 0))
    for k in range(7):
        ball((0.82 + 0.1 * k - 0.012 * k * k, 0, 1.04 + 0.085 * k - 0.004 * k * k), 0.075, "e8c890")
    for k in range(9):
        a = k * 2 * pi / 9
        where = (1.2 + 0.3 * cos(a), -0.05, 1.44 + 0.3 * sin(a) - 0.2)
        cone(where, 0.09, 0.4, mat("ffb52e", 0, 2.2), 0.0, 0, (0, 90 - a * 180 / pi, 0))
    ball((1.2, -0.05, 1.44), 0.2, mat("fff3a8", 0, 3))
    shoot(OUT, 512, 3.5, 0, 4, 0.3, 96, ground=False)


def target():
    """The mark over a building that can be hit."""
    red, white = mat("ff2f48", 0, 0.35), mat("ffffff", 0, 0.35)
    dark = mat("5a0f26")
    ring((0, 0.1, 0), 1.0, 0.25, dark, (90, 0, 0))
    ring((0, 0, 0), 1.0, 0.205, white, (90, 0, 0))
    ring((0, -0.14, 0), 1.0, 0.115, red, (90, 0, 0))
    for turn in (0, 90, 180, 270):
        a = radians(turn)
        for wide, far, high, y, colour in (
            (0.36, 0.92, 0.9, 0.06, dark),
            (0.27, 0.92, 0.81, -0.08, white),
            (0.15, 0.92, 0.69, -0.22, red),
        ):
            box((far * sin(a), y, far * cos(a) - high / 2), (wide, 0.14, high), colour, 0.06, (0, turn, 0))
    cone((0, -0.0, -0.07), 0.28, 0.14, dark, turn=(90, 0, 0))
    cone((0, -0.1, -0.07), 0.235, 0.14, white, turn=(90, 0, 0))
    cone((0, -0.2, -0.07), 0.155, 0.14, red, turn=(90, 0, 0))
    shoot(OUT, 384, 3.0, 0, 0, 0, 96, ground=False)


def radio():
    """The set that calls the airship."""
    box((0, 0, 0), (1.7, 0.75, 2.5), "2f6cf0", 0.2)
    box((0, 0, 0.06), (1.82, 0.6, 2.38), "1d4bb8", 0.2)
    box((0, -0.4, 1.42), (1.3, 0.1, 0.86), GOLD, 0.07)
    for k in range(4):
        box((0, -0.45, 1.52 + k * 0.18), (1.06, 0.1, 0.085), "4a2a10", 0.03)
    cone((-0.36, -0.42, 0.58), 0.36, 0.16, GOLD, turn=(90, 0, 0))
    cone((-0.36, -0.5, 0.58), 0.28, 0.16, mat("ff3b4e", 0, 0.5), turn=(90, 0, 0))
    for x, z, c in (
        (0.3, 0.92, "ffe27a"),
        (0.3, 0.55, "7dff8a"),
        (0.62, 0.92, "8fe0ff"),
        (0.62, 0.55, "ffffff"),
    ):
        cone((x, -0.4, z - 0.05), 0.11, 0.12, mat(c, 0, 0.8), turn=(90, 0, 0))
    cone((0.55, 0, 2.45), 0.16, 0.22, GOLD)
    cone((0.55, 0, 2.6), 0.06, 1.35, mat("e9e2f5", 0.4), 0.04)
    ball((0.55, 0, 4.02), 0.15, mat("ff3b4e", 0, 1.0))
    cone((-0.5, 0, 2.45), 0.2, 0.24, GOLD)
    shoot(OUT, 480, 4.7, 18, 14, 2.05, 90, ground=False)


# ------------------------------------------------------------------ the gates
WIDE, HIGH = 2.3, 2.75  # of the opening
BEND = HIGH - WIDE / 2


def bow(radius, first=180, last=0, steps=24):
    return [
        (
            radius * cos(radians(first + (last - first) * k / steps)),
            BEND + radius * sin(radians(first + (last - first) * k / steps)),
        )
        for k in range(steps + 1)
    ]


def gate_shot(**more):
    shoot(OUT, 680, 3.7, 0, 9, 1.48, 96, ground=False, **more)


def stones():
    """The arch of stones round the opening."""
    r, thick = WIDE / 2, 0.4
    tones = ("efe8fb", "ddd3f0", "e7def6", "d3c8ea")
    back = (
        [(-r - thick + 0.03, 0)]
        + bow(r + thick - 0.04)
        + [(r + thick - 0.03, 0), (r + 0.02, 0)]
        + bow(r + 0.02, 0, 180)
        + [(-r - 0.02, 0)]
    )
    outline((0, 0.06, 0), back, 0.42, "6b5a9c", 0)
    for k in range(8):
        if k in (3, 4):
            continue
        a, b = 180 - k * 22.5 - 1.1, 180 - (k + 1) * 22.5 + 1.1
        outline(
            (0, -0.04 - 0.02 * (k % 2), 0), bow(r, a, b, 5) + bow(r + thick, b, a, 5), 0.5, tones[k % 4], 0.05
        )
    outline((0, -0.12, 0), bow(r - 0.05, 111.5, 68.5, 5) + bow(r + thick + 0.12, 66, 114, 5), 0.6, GOLD, 0.05)
    crown((0, -0.45, BEND + r + 0.2), 0.36, 0.1, colour="fff0b0")
    for side in (-1, 1):
        high = BEND / 3
        for k in range(3):
            box(
                (side * (r + thick / 2 + 0.02 * (k % 2)), -0.04, k * high + 0.015),
                (thick + 0.06 * (k % 2), 0.5 + 0.04 * (k % 2), high - 0.03),
                tones[(k + side) % 4],
                0.05,
            )
    box((0, -0.2, -0.2), (WIDE + 2 * thick + 0.24, 0.95, 0.21), "d3c8ea", 0.05)


def gate_front():
    stones()
    gate_shot()


def gate_back():
    """The dark way behind the leaf, with its floor."""
    r = WIDE / 2 + 0.05
    outline((0, 1.6, 0), [(-r, -0.1)] + bow(r) + [(r, -0.1)], 0.1, mat("1b0f45", dull=True), 0)
    tunnel = [(-r - 0.12, 0)] + bow(r + 0.12) + [(r + 0.12, 0), (r, 0)] + bow(r, 0, 180) + [(-r, 0)]
    outline((0, 0.85, 0), tunnel, 1.5, mat("4b3a8c", dull=True), 0)
    box((0, 0.8, -0.12), (WIDE + 0.2, 1.7, 0.12), mat("6a58ab", dull=True), 0)
    gate_shot()


def gate_leaf():
    """Wooden, with iron teeth below; rises behind the stones."""
    r = WIDE / 2 + 0.06
    count = 5
    inner = r - 0.06
    outline((0, 0.34, 0), [(-inner, 0.3)] + bow(inner) + [(inner, 0.3)], 0.1, mat("4a2a18"), 0)
    for k in range(count):
        a, b = -r + 2 * r * k / count + 0.012, -r + 2 * r * (k + 1) / count - 0.012
        top = [(x, BEND + max(0, r * r - x * x) ** 0.5) for x in [a + (b - a) * n / 6 for n in range(7)]]
        points = [(a, 0.22), ((a + b) / 2, 0.02), (b, 0.22)] + top[::-1]
        outline((0, 0.2 + 0.015 * (k % 2), 0), points, 0.2, ("c27a3c", "a9652f")[k % 2], 0.035)
    for up in (0.5, BEND + 0.22):
        box(
            (0, 0.07, up), (2 * (r * r - max(0, up + 0.1 - BEND) ** 2) ** 0.5 - 0.04, 0.12, 0.24), GOLD, 0.035
        )
        for k in range(count):
            ball((-r + 2 * r * (k + 0.5) / count, 0.0, up + 0.12), 0.06, "fff0b0")
    middle = 1.23
    cone((0, 0.02, middle - 0.08), 0.5, 0.16, GOLD, turn=(90, 0, 0))
    cone((0, -0.04, middle - 0.08), 0.385, 0.16, mat("6a37e0"), turn=(90, 0, 0))
    cone((0, -0.13, middle + 0.08 - 0.05), 0.125, 0.1, mat("ffe07a", 0, 0.3), turn=(90, 0, 0))
    points = [(-0.12, -0.24), (0.12, -0.24), (0.05, 0.06), (-0.05, 0.06)]
    outline((0, -0.13, middle), points, 0.1, mat("ffe07a", 0, 0.3), 0.01)
    gate_shot()


def wall(wide=11.4, high=15.5):
    """Blocks of stone with battlements; the gates stand before it."""
    wide, high = float(wide), float(high)
    draw = random.Random(4)
    box((0, 0.6, 0), (wide, 1, high), mat("5d4c97", dull=True), 0)
    tones = [mat(c, dull=True) for c in ("7867b6", "7f6ebd", "7261af", "8574c3", "7665b3")]
    z, row = 0, 0
    while z < high - 0.1:
        tall, x = 0.97, -wide / 2 - draw.uniform(0, 1)
        while x < wide / 2:
            long = draw.uniform(1.5, 2.4)
            where = (x + long / 2, 0.1 + draw.uniform(-0.04, 0.04), z + 0.02)
            box(where, (long - 0.05, 0.3, tall - 0.05), draw.choice(tones), 0.07)
            x += long
        z, row = z + tall, row + 1
    box((0, 0.3, z), (wide, 1.5, 0.34), "b6a8e2", 0.07)
    for k in range(7):
        x = (k - 3) * 1.72
        box((x, -0.05, z + 0.32), (1.06, 0.7, 0.84), "9d8dd6", 0.08)
        box((x, -0.05, z + 1.14), (1.2, 0.84, 0.2), "d6caf5", 0.06)
    shoot(
        OUT,
        1140,
        high + 2.4,
        0,
        9,
        (high + 1.6) / 2,
        64,
        ground=False,
        height=int(1140 * (high + 2.4) / wide),
    )


def lid(above, lean, colour, radius):
    """The part of a shell round the eye that lies above a line."""
    OPS.mesh.primitive_uv_sphere_add(segments=64, ring_count=48, radius=radius)
    made = bpy.context.object
    shell = bmesh.new()
    shell.from_mesh(made.data)
    a = radians(lean)
    bmesh.ops.bisect_plane(
        shell,
        geom=shell.verts[:] + shell.edges[:] + shell.faces[:],
        plane_co=(above * sin(a), 0, above * cos(a)),
        plane_no=(sin(a), 0, cos(a)),
        clear_inner=True,
    )
    shell.to_mesh(made.data)
    made.scale = (1.04, 0.46, 0.98)
    OPS.object.transform_apply(location=False, rotation=False)
    thick = made.modifiers.new("thick", "SOLIDIFY")
    thick.thickness, thick.offset = 0.13, 0
    soft = made.modifiers.new("bevel", "BEVEL")
    soft.width, soft.segments = 0.05, 4
    made.data.materials.append(mat(colour))
    OPS.object.shade_smooth()


def dragon_eye():
    """What looks through an open gate. The pupil is a lens on end; the brow leans down to the nose."""
    draw = random.Random(2)
    greens = [mat(c) for c in ("2fa35a", "3bb566", "27924f", "46c072")]
    ball((0, 0.7, 0), 2.3, "1d6f45", (1, 0.25, 1))
    for row in range(6, 0, -1):  # scales lie over each other, towards the eye
        radius, count = 0.98 + row * 0.27, 13 + row * 5
        for k in range(count):
            a = 2 * pi * (k + 0.5 * (row % 2)) / count
            size = 0.25 + 0.018 * row
            where = (radius * 1.04 * cos(a), 0.12 + 0.05 * row, radius * sin(a))
            ball(where, size, greens[(k + row) % 4], (1.05, 0.5, 0.8), (0, 90 - a * 180 / pi, 0))
    ball((0, 0.1, 0), 1.12, "0f3d2c", (1.04, 0.28, 0.96))
    ball((0, 0, 0), 1.0, mat("ff7a12", 0, 0.55), (1.04, 0.3, 0.94))
    cone((0, -0.29, -0.02), 0.78, 0.04, mat("ffb01c", 0, 0.75), bevel=0.01, turn=(90, 0, 0))
    cone((0, -0.32, -0.02), 0.58, 0.04, mat("ffe23a", 0, 0.95), bevel=0.01, turn=(90, 0, 0))
    for k in range(22):
        a = k * 2 * pi / 22
        where = (0.62 * cos(a), -0.345, 0.62 * sin(a) - 0.12)
        box(where, (0.035, 0.02, 0.24), mat("ff8a14", 0, 0.6), 0.0, (0, 90 - a * 180 / pi, 0))
    lens = [(0.17 * cos(t * pi / 24), 0.78 * sin(t * pi / 24)) for t in range(-12, 13)]
    outline((0, -0.37, 0), lens + [(-x, z) for x, z in lens[::-1][1:-1]], 0.05, mat("12061f", dull=True), 0.0)
    ball((-0.34, -0.4, 0.36), 0.16, mat("ffffff", 0, 2.2), (1, 0.3, 1.1))
    ball((0.3, -0.4, -0.34), 0.08, mat("ffffff", 0, 1.6), (1, 0.3, 1))
    lid(0.56, -13, "2fa35a", 1.2)
    lid(0.76, 176, "2b9a55", 1.16)
    for k in range(7):  # the brow
        x = -1.3 + k * 0.43
        where = (x, -0.2 - 0.1 * (1 - abs(x) / 1.4), 1.13 - x * 0.2 - 0.09 * x * x)
        ball(where, 0.36, greens[k % 4], (0.95, 0.62, 0.72), (0, 13, 0))
    for k in range(5):
        x = -1.15 + k * 0.55
        cone((x, -0.12, 1.5 - x * 0.2 - 0.1 * x * x), 0.2, 0.62 - 0.05 * k, PALE, 0.0, 0.02, (10, 12 * x, 0))
    shoot(OUT, 800, 4.4, 0, 3, 0.05, 96, ground=False)


def lying(x, y, z, n=0, r=0.62, lean=6):
    t = (lean * sin(n * 3.7), lean * cos(n * 2.3), 1)
    cone((x, y, z), r, 0.28 * r, mat(("ffad14", "ffc02e")[n % 3 == 0], 0.32), bevel=0.03, turn=t)


def stand(x, y, z, turn=20, r=0.78, lean=0):
    """A coin with its crown, standing."""
    rim, field, a = mat("ffc02e", 0.35), mat("ffad14", 0.3), radians(turn)
    cone((x, y, z + r - 0.13 * r), r, 0.26 * r, field, bevel=0.03, turn=(90 - lean, 0, turn))
    front = (x + 0.13 * r * sin(a), y - 0.13 * r * cos(a), z + r)
    ring(front, 0.88 * r, 0.1 * r, rim, (90 - lean, 0, turn))
    crown(front, r, 0.12 * r, (-lean, 0, turn))


def hoard():
    """The treasure behind the wall."""
    draw = random.Random(8)
    ball((0, 0, 0), 1, "d9850f", (4.3, 1.25, 2.35))
    for k in range(900):  # coins lie all over a mound
        up, a = 1 - 2 * (k + 0.5) / 900, k * 2.39996
        flat = (1 - up * up) ** 0.5
        x, y, z = flat * cos(a), flat * sin(a), up
        if z > -0.05 and y < 0.35:
            t = (draw.uniform(-35, 35) - 50 * y * (1 - z), draw.uniform(-35, 35) + 40 * x, 1)
            cone(
                (4.4 * x, 1.35 * y, 2.45 * z),
                draw.uniform(0.36, 0.44),
                0.12,
                mat(("ffad14", "ffc02e")[k % 3 == 0], 0.32),
                bevel=0.03,
                turn=t,
                sides=32,
            )
    for x, z, r, t in (
        (-1.75, 1.1, 0.62, 14),
        (0.1, 1.65, 0.72, -8),
        (1.95, 1.05, 0.6, 20),
        (-3.2, 0.4, 0.5, 6),
        (3.3, 0.35, 0.5, -12),
    ):
        stand(x, -1.5, z, t, r, 12)
    for x, z, c, r in (
        (-0.8, 1.95, "ff3f6f", 0.4),
        (1.12, 1.95, "3fa8ff", 0.38),
        (-2.65, 1.15, "5fe36a", 0.36),
        (2.85, 1.1, "b45cff", 0.36),
    ):
        cone((x, -1.7, z), r, r * 0.5, mat(c, 0.1, 0.2), r * 0.62, 0.02, (14, 8, 20), 8)
        cone((x, -1.7, z - r * 0.7), r * 0.05, r * 0.75, mat(c, 0.1, 0.2), r, 0.02, (14, 8, 20), 8)
    shoot(OUT, 1000, 9.6, 0, 12, 1.35, 72, ground=False, height=440)


def main():
    _, name, *arguments = ARGUMENTS
    globals()[name](*arguments)


if __name__ == "__main__":
    main()
