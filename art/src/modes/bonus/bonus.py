"""Renders one thing of the ball board or the one-reel machine: blender -b -t 3 --python bonus.py -- OUT.png
NAME [ARGUMENTS]

Lies under kit.py's folder. Boards and buttons lie on their back: y is up on the screen, z comes towards the
player, 1 is 100 units of the screen.
"""
import os
import sys
from math import hypot

HERE = os.path.dirname(os.path.abspath(__file__))
sys.path[:0] = HERE, os.path.join(HERE, "..", "..")
from kit import *

from shapes import BOARD, MACHINE, REEL, WELLS, along, rounded

VIOLET, DEEP, PALE, RED, CREAM = "7a45f2", "4420b4", "cdb4ff", "e8244c", "fff0d2"
BRIGHT = mat("ffc738", 0.3, 0.1)
BULB = mat("fff2b8", 0, 0.9)


def tube(points, thick, material, closed=True, widths=None, z=0.0, flat=1.0):
    """A round bar along points of two or three numbers; `flat` presses it down."""
    curve = bpy.data.curves.new("tube", "CURVE")
    curve.dimensions, curve.bevel_depth, curve.bevel_resolution, curve.use_fill_caps = "3D", thick, 8, True
    line = curve.splines.new("POLY")
    line.points.add(len(points) - 1)
    for k, p in enumerate(points):
        line.points[k].co = (p[0], p[1], p[2] if len(p) > 2 else 0, 1)
        line.points[k].radius = widths[k] if widths else 1
    line.use_cyclic_u, line.use_smooth = closed, True
    made = bpy.data.objects.new("tube", curve)
    made.location, made.scale = (0, 0, z), (1, 1, flat)
    curve.materials.append(mat(material) if isinstance(material, str) else material)
    SCENE.collection.objects.link(made)
    return made


def slab(points, z, thick, material, bevel=0.1):
    """A flat plate with the given outline, lying on its back."""
    made = outline((0, 0, 0), points, thick, material, bevel, (-90, 0, 0))
    made.location = (0, 0, z + thick / 2)
    for polygon in made.data.polygons:
        polygon.use_smooth = True
    return made


def shift(points, x=0, y=0, scale=1):
    return [(px * scale + x, py * scale + y) for px, py in points]


def crown(at, size, material, depth=0.12):
    slab(shift(CROWN, at[0], at[1], size) if size else CROWN, at[2], depth, material, 0.03)


def star(radius, inner=0.52, count=5):
    return [
        (
            (radius if k % 2 == 0 else radius * inner) * sin(k * pi / count),
            (radius if k % 2 == 0 else radius * inner) * cos(k * pi / count),
        )
        for k in range(2 * count)
    ]


def lie(wide, high, middle=0.0, tilt=74, samples=72, ground=True, double=1.0, light=1.0):
    """Takes the picture from above, `tilt` 90 being straight down; light falls from the upper left."""
    if ground:
        OPS.mesh.primitive_plane_add(size=60)
        bpy.context.object.is_shadow_catcher = True
    camera = bpy.data.cameras.new("camera")
    camera.type, camera.clip_end = "ORTHO", 400
    camera.ortho_scale = max(wide, high)
    e = radians(tilt)
    eye = bpy.data.objects.new("camera", camera)
    eye.rotation_euler, eye.location = (pi / 2 - e, 0, 0), (0, middle - 99 * cos(e), 99 * sin(e))
    SCENE.collection.objects.link(eye)
    SCENE.camera = eye
    for energy, turn, colour, soft in (
        (2.5, (-40, 0, 24), (1, 0.95, 0.86), 0.35),
        (0.9, (52, 0, -30), (0.72, 0.6, 1), 0.6),
    ):
        sun = bpy.data.lights.new("sun", "SUN")
        sun.energy, sun.color, sun.angle = energy * light, colour, soft
        made = bpy.data.objects.new("sun", sun)
        made.rotation_euler = [radians(angle) for angle in turn]
        SCENE.collection.objects.link(made)
    world = SCENE.world = bpy.data.worlds.new("world")
    world.use_nodes = True
    sky = world.node_tree.nodes["Background"].inputs
    sky[0].default_value, sky[1].default_value = (0.7, 0.68, 1, 1), 0.62
    render = SCENE.render
    render.engine, SCENE.cycles.samples, SCENE.cycles.use_denoising = "CYCLES", samples, False
    render.film_transparent, SCENE.view_settings.view_transform = True, "Standard"
    render.resolution_x, render.resolution_y = round(wide * 100 * double), round(high * 100 * double)
    render.filepath = OUT
    OPS.render.render(write_still=True)


# ------------------------------------------------------------------ the ball board
def board(main="bf661a", dark="4a1c0c"):
    """The frame only; make.py lays the face under it."""
    tube(shift(BOARD, 0, -0.17), 0.46, dark, z=0.05, flat=0.6)
    tube(BOARD, 0.42, main, z=0.32, flat=0.95)
    tube(along(BOARD, 0.37, inwards=True), 0.105, BRIGHT, z=0.42)
    tube(along(BOARD, 0.37), 0.075, BRIGHT, z=0.36)
    for x, y in rounded_steps(BOARD, 46):
        if all(hypot(x - middle, y - 5.52) > 1 for middle in (-3.1, 0, 3.1)):  # room for the signs
            cone((x, y, 0.62), 0.17, 0.1, BRIGHT, 0.14, 0.02)
            ball((x, y, 0.74), 0.12, BULB)
    lie(10.8, 13.6, -0.1, 90, 130, ground=False)


def rounded_steps(path, count):
    """`count` points at equal distances along a closed path."""
    lengths = [hypot(a[0] - b[0], a[1] - b[1]) for a, b in zip(path, path[1:] + path[:1])]
    step, found, walked, goal = sum(lengths) / count, [], 0, 0
    for (a, b), length in zip(zip(path, path[1:] + path[:1]), lengths):
        while goal < walked + length and len(found) < count:
            t = (goal - walked) / length
            found.append((a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t))
            goal += step
        walked += length
    return found


def pin():
    cone((0, 0, 0), 0.2, 0.1, "b9791a", 0.19, 0.03)
    cone((0, 0, 0.08), 0.13, 0.2, BRIGHT, 0.12, 0.02)
    ball((0, 0, 0.34), 0.19, mat("ffe08a", 0.25))
    lie(1.0, 1.0, 0, 72, 160, double=2)


def plinko_ball():
    red = mat("ff2c47")
    ball((0, 0, 0), 0.5, red)
    ring((0, 0, 0), 0.475, 0.05, mat("ffd75a", 0.2, 0.1), (74, 30, 0))
    slab(shift(star(0.27), 0, 0.02), 0.42, 0.12, mat("fff6d8", 0, 0.25), 0.03)
    lie(1.2, 1.2, 0, 90, 160, ground=False, double=2.2)


def bumper(colour="1f8ff5", edge="0d4fa6"):
    """A boost; its arc, picture and number lie on top."""
    cone((0, 0, 0), 0.98, 0.22, edge, 0.95, 0.06, sides=96)
    cone((0, 0, 0.2), 0.9, 0.2, BRIGHT, 0.86, 0.05, sides=96)
    cone((0, 0, 0.38), 0.7, 0.12, colour, 0.66, 0.05, sides=96)
    ring((0, 0, 0.4), 0.76, 0.07, BRIGHT)
    lie(2.5, 2.5, 0, 76, 110, double=1.6)


def elevator():
    cone((0, 0, 0), 1.3, 0.24, "3a1496", 1.27, 0.06, sides=96)
    cone((0, 0, 0.2), 1.2, 0.2, BRIGHT, 1.16, 0.05, sides=96)
    cone((0, 0, 0.38), 0.98, 0.14, "ff4a6a", 0.94, 0.05, sides=96)
    ring((0, 0, 0.42), 1.05, 0.075, BRIGHT)
    cone((0, 0, 0.5), 0.72, 0.16, "ff7a3c", 0.64, 0.06, sides=96)
    lie(3.2, 3.2, 0, 76, 110, double=1.6)


def target(colour="37c52f", dark="1c7d1b"):
    """A drop button: press it and the ball starts here."""
    shape = rounded(0.86, 0.5, 0.46)
    slab(along(shape, 0.16), 0, 0.2, BRIGHT, 0.07)
    slab(shape, 0.1, 0.26, dark, 0.06)
    slab(along(shape, 0.02, inwards=True), 0.3, 0.3, colour, 0.13)
    lie(2.4, 1.7, 0, 68, 130, double=1.6)


def sign(face="a01e48"):
    """Over each drop button, on the frame; the chosen one lights up."""
    shape = soft([(-0.62, 0.5), (0.62, 0.5), (0.62, 0.02), (0, -0.6), (-0.62, 0.02)])
    slab(along(shape, 0.11), 0, 0.3, BRIGHT, 0.08)
    slab(shape, 0.16, 0.26, mat(face, 0, 0.35 if face > "f" else 0), 0.08)
    for y in (0.2, -0.08):
        tube([(-0.3, y, 0.44), (0, y - 0.24, 0.44), (0.3, y, 0.44)], 0.065, mat("fff6d0", 0, 0.6), False)
    lie(1.9, 1.9, 0, 80, 130, double=1.6)


def stick(long="1.6", turn="0"):
    """An obstacle of any length, 0 standing upright."""
    long, a = float(long) / 2, radians(float(turn))
    ends = [(-long * sin(a), -long * cos(a), 0.16), (long * sin(a), long * cos(a), 0.16)]
    tube(ends, 0.13, "8f62ff", closed=False)
    for x, y, z in ends:
        ball((x, y, z), 0.17, BRIGHT)
    wide = 2 * long + 0.9
    lie(wide if a else 0.9, wide, 0, 74, 110, double=1.6)


def triangle(kind="top"):
    shape = (
        [(-0.62, 0.42), (0.62, 0.42), (0, -0.52)] if kind == "top" else [(-0.4, -0.5), (0.4, -0.5), (0, 0.5)]
    )
    shape = soft(shape)
    slab(along(shape, 0.07), 0, 0.2, BRIGHT, 0.05)
    slab(shape, 0.12, 0.2, "8f62ff", 0.07)
    lie(2, 1.8, 0, 74, 110, double=1.6)


def soft(points, times=3):
    """Cuts the corners of a closed path until they are round."""
    for _ in range(times):
        points = [
            q
            for a, b in zip(points, points[1:] + points[:1])
            for q in (
                (a[0] * 0.8 + b[0] * 0.2, a[1] * 0.8 + b[1] * 0.2),
                (a[0] * 0.2 + b[0] * 0.8, a[1] * 0.2 + b[1] * 0.8),
            )
        ]
    return points


def bucket(colour="2f7df5", dark="184fb4"):
    """Stands upright: seen from the front and a little from above."""
    wide, low, high, deep = 0.86, 0.66, 1.5, 0.5
    size = (1, deep, 1)
    cone((0, 0, 0), low, high, colour, wide, 0.06, sides=96, size=size)
    cone((0, 0, high - 0.24), wide * 0.985, 0.2, BRIGHT, wide * 1.05, 0.05, sides=96, size=size)
    cone((0, 0, high - 0.06), wide * 1.05, 0.06, BRIGHT, wide * 1.07, 0.02, sides=96, size=size)
    cone((0, 0, high - 0.01), wide * 0.93, 0.025, dark, wide * 0.93, 0, sides=96, size=size)
    cone((0, 0, 0.0), low * 1.02, 0.14, BRIGHT, low * 1.05, 0.04, sides=96, size=size)
    shoot(OUT, 420, 2.3, 0, 22, 0.78, 110, ground=False, height=420)


# ------------------------------------------------------------------ the one-reel machine
def machine(main="c4122f", dark="5e0a24", crest="7a3ff2"):
    """The body; the strip, the bars and the numbers lie on its dark wells."""
    slab(shift(along(MACHINE, 0.1), 0, -0.24), 0, 0.3, dark, 0.12)
    slab(MACHINE, 0.1, 0.55, main, 0.3)
    tube(along(MACHINE, 0.3, inwards=True), 0.12, BRIGHT, z=0.66)
    tube(along(MACHINE, 0.02), 0.1, BRIGHT, z=0.3)
    for x, y in rounded_steps(along(MACHINE, 0.3, inwards=True), 50):
        cone((x, y, 0.66), 0.17, 0.14, BRIGHT, 0.14, 0.02)
        ball((x, y, 0.82), 0.12, BULB)
    for x, y, wide, high, corner in WELLS:
        well = shift(rounded(wide, high, corner), x, y)
        slab(well, 0.62, 0.08, "2a0c3c", 0.02)
        tube(along(well, 0.03), 0.085, BRIGHT, z=0.7)
    # the crest
    shape = soft([(-1.5, 0.62), (0, 1.0), (1.5, 0.62), (1.32, -0.5), (0, -0.98), (-1.32, -0.5)])
    shape = shift(shape, 0, 5.92)
    slab(along(shape, 0.14), 0.6, 0.4, BRIGHT, 0.12)
    slab(shape, 0.8, 0.36, crest, 0.14)
    crown((0, 5.94, 1.16), 1.15, mat("ffd75a", 0.25, 0.12), 0.22)
    for x, y in ((-0.667, 6.3), (0, 6.49), (0.667, 6.3)):
        ball((x, y, 1.3), 0.12, mat("fff0b0", 0.1, 0.2))
    lie(10.8, 14.2, 0.4, 90, 110, ground=False)


def reel():
    """The golden frame round the strip, open in the middle."""
    tube(along(REEL, 0.17), 0.2, "a3531a", z=0.06, flat=0.8)
    tube(along(REEL, 0.16), 0.2, BRIGHT, z=0.26)
    tube(along(REEL, 0.0), 0.06, mat("fff0b0", 0.2), z=0.36)
    lie(6, 9, 0, 90, 130, ground=False)


def pointer():
    """Points at the line that counts, from the left."""
    shape = soft([(-0.5, 0.52), (0.56, 0), (-0.5, -0.52)])
    slab(along(shape, 0.1), 0, 0.26, BRIGHT, 0.07)
    slab(shape, 0.16, 0.26, "ff3350", 0.1)
    lie(1.9, 1.9, 0, 76, 120, double=1.4)


def spin(colour="3ecb30", dark="1b7f1d", down=""):
    """The large button; any last argument shows it pressed."""
    high = 0.34 if down else 0.72
    cone((0, 0, 0), 2.4, 0.34, "b06a12", 2.38, 0.08, sides=160)
    cone((0, 0, 0.2), 2.34, 0.3, BRIGHT, 2.24, 0.09, sides=160)
    cone((0, 0, 0.42), 2.0, 0.1, "5a1030", 2.0, 0.02, sides=160)
    cone((0, 0, 0.3), 1.93, high, dark, 1.9, 0.1, sides=160)
    cone((0, 0, 0.3 + high - 0.14), 1.9, 0.3, colour, 1.72, 0.14, sides=160)
    lie(5.4, 5.4, 0, 72, 90, double=1.2)


def coin():
    turn, rim = (90, 0, 0), mat("ffc02e", 0.1, 0.3)
    cone((0, 0, -0.16), 1.5, 0.32, mat("f08a10", 0, 0.2), turn=turn, bevel=0.1, sides=128)
    ring((0, -0.15, 0), 1.34, 0.14, rim, turn)
    cone((0, -0.11, -0.06), 1.22, 0.12, mat("ff9a10", 0, 0.22), turn=turn, bevel=0.03, sides=128)
    ring((0, -0.16, 0), 1.04, 0.03, rim, turn)
    points = [
        (-0.56, -0.46),
        (0.56, -0.46),
        (0.74, 0.38),
        (0.33, 0.04),
        (0, 0.6),
        (-0.33, 0.04),
        (-0.74, 0.38),
    ]
    outline((0, -0.2, 0), points, 0.2, mat("ffe98a", 0, 0.3), 0.05)
    shoot(OUT, 640, 3.4, 16, 6, 0, 160, ground=False)


def energy():
    points = [
        (0.28, 1.6),
        (-0.86, -0.14),
        (-0.12, -0.14),
        (-0.34, -1.6),
        (0.9, 0.3),
        (0.12, 0.3),
        (0.62, 1.6),
    ]
    outline((0, 0.12, 0), [(x * 1.12 + 0.0, z * 1.07) for x, z in points], 0.34, mat("e8380c", 0, 0.2), 0.12)
    outline((0, 0, 0), points, 0.5, mat("ff8a14", 0, 0.32), 0.13)
    shoot(OUT, 640, 3.9, 16, 6, 0, 110, ground=False)


HORNS = (  # colours of the bright and of the golden cap, and the way of each horn
    (
        ("7a3ff2", "f2a21c"),
        [
            (-0.35, 0, 0.5),
            (-0.62, 0, 1.02),
            (-1.05, 0, 1.3),
            (-1.5, 0, 1.18),
            (-1.74, 0, 0.78),
            (-1.76, 0, 0.36),
        ],
    ),
    (
        ("16b8c9", "f2a21c"),
        [(0.35, 0, 0.5), (0.62, 0, 1.02), (1.05, 0, 1.3), (1.5, 0, 1.18), (1.74, 0, 0.78), (1.76, 0, 0.36)],
    ),
    (
        ("ff3560", "ffbe35"),
        [(0, 0, 0.45), (0, 0, 0.98), (0.02, 0, 1.38), (0.1, 0, 1.72), (0.2, -0.05, 1.98), (0.3, -0.1, 2.12)],
    ),
)


def joker(kind="bright"):
    """Kind 'gold' is the one of the bonus game."""
    is_gold = kind == "gold"
    bell = mat("fff0a0", 0.3, 0.1) if is_gold else BRIGHT
    joker_face(is_gold)
    joker_cap(is_gold, bell)
    joker_collar(is_gold, bell)
    shoot(OUT, 720, 4.4, 8, 5, 0.38, 110, ground=False)


def joker_cloth(is_gold, colour, golden):
    return mat(golden, 0.4, 0.08) if is_gold else mat(colour, 0, 0.14)


def joker_face(is_gold):
    skin = mat("ffd24a", 0.2, 0.16) if is_gold else mat("ffd040", 0, 0.3)
    dark = mat("7a3c08") if is_gold else mat("4a2418")
    ball((0, 0, 0), 1, skin, (1, 0.9, 0.98))
    for side in (-1, 1):
        ball((side * 0.36, -0.84, 0.06), 0.13, dark, (1, 0.5, 1.35))
        ball((side * 0.36 - 0.035, -0.92, 0.14), 0.045, mat("ffffff", 0, 0.6))
        ball((side * 0.62, -0.68, -0.2), 0.17, mat("ffae2a" if is_gold else "ff8a5a"), (1, 0.35, 0.8))
        brow = []
        for angle in range(20, 165, 12):
            x, z = 0.36 + 0.17 * cos(radians(angle)), 0.25 + 0.1 * sin(radians(angle))
            brow.append((side * x, -0.88, z))
        tube(brow, 0.03, dark, False)
    ball((0, -0.95, -0.08), 0.15, mat("fff0a0", 0.2) if is_gold else mat("ff3350"))
    smile = []
    for angle in range(200, 341, 7):
        x, z = cos(radians(angle)), sin(radians(angle))
        smile.append((0.46 * x, -0.9 + 0.24 * abs(x) ** 2, -0.2 + 0.36 * z))
    tube(smile, 0.055, dark, False)


def joker_cap(is_gold, bell):
    """Three horns with bells, and a golden band."""
    for number, (colours, points) in enumerate(HORNS):
        is_middle = number == 2
        line = [(x, y - 0.12 if is_middle else y, z) for x, y, z in smooth_line(points, 40)]
        widths = [(1 - k / 40) ** 0.75 * 0.86 + 0.14 for k in range(41)]
        tube(line, 0.56 if is_middle else 0.62, joker_cloth(is_gold, *colours), False, widths)
        ball(points[-1], 0.2, bell)
    ring((0, 0.06, 0.6), 0.84, 0.15, bell, (16, 0, 0))


def smooth_line(points, steps):
    """Goes through all of the points."""
    line, last = [], len(points) - 1
    for step in range(steps + 1):
        way = step / steps * last
        begin = min(int(way), last - 1)
        u = way - begin
        near = [points[max(0, min(last, begin + k))] for k in (-1, 0, 1, 2)]
        line.append(tuple(between(*values, u) for values in zip(*near)))
    return line


def between(before, begin, end, after, u):
    """Where a curve through these values is at the share `u` of its way from `begin` to `end`."""
    return 0.5 * (
        2 * begin
        + (end - before) * u
        + (2 * before - 5 * begin + 4 * end - after) * u * u
        + (3 * begin - before - 3 * end + after) * u**3
    )


def joker_collar(is_gold, bell):
    for k in range(9):
        angle = radians(-90 + (k - 4) * 24)
        tip = (1.28 * cos(angle), 0.95 * sin(angle), -1.2)
        points = [(0.5 * cos(angle), 0.4 * sin(angle), -0.86), tip]
        cloth = joker_cloth(is_gold, ("ff3560", "7a3ff2")[k % 2], ("ffbe35", "f2a21c")[k % 2])
        tube(points, 0.27, cloth, False, [1, 0.25])
        ball((tip[0] * 1.03, tip[1] * 1.03, tip[2] - 0.03), 0.1, bell)


def main():
    _, name, *arguments = ARGUMENTS
    globals()[name](*arguments)


if __name__ == "__main__":
    main()
