"""Renders one figure of the battle: blender -b -t 3 --python monsters.py -- OUT.png NAME

Lies under kit.py's folder. PIXELS and SAMPLES may be set from outside.
"""
import os
import random
import sys
from math import atan2

HERE = os.path.dirname(os.path.abspath(__file__))
sys.path[:0] = HERE, os.path.join(HERE, "..", "..")
from kit import *

PIXELS, SAMPLES = int(os.environ.get("PIXELS", 760)), int(os.environ.get("SAMPLES", 110))
WHITE, INK, CREAM = "ffffff", "241338", "fff0d2"


def clay(parts, size=0.035, smooth=14):
    """Melts solids of one colour into a single soft body."""
    OPS.object.select_all(action="DESELECT")
    for part in parts:
        part.select_set(True)
    bpy.context.view_layer.objects.active = parts[0]
    if len(parts) > 1:
        OPS.object.join()
    made = bpy.context.object
    for name in [modifier.name for modifier in made.modifiers]:
        made.modifiers.remove(made.modifiers[name])
    remesh = made.modifiers.new("remesh", "REMESH")
    remesh.mode, remesh.voxel_size, remesh.use_smooth_shade = "VOXEL", size, True
    soft = made.modifiers.new("soft", "SMOOTH")
    soft.factor, soft.iterations = 0.5, smooth
    return made


def tube(points, thick, material, ends=None, flat=False):
    """A round band through points; `ends` gives its thickness at each of them."""
    curve = bpy.data.curves.new("tube", "CURVE")
    curve.dimensions, curve.bevel_depth, curve.bevel_resolution, curve.use_fill_caps = "3D", thick, 8, True
    line = curve.splines.new("BEZIER")
    line.bezier_points.add(len(points) - 1)
    for k, (knot, at) in enumerate(zip(line.bezier_points, points)):
        knot.co, knot.handle_left_type, knot.handle_right_type = at, "AUTO", "AUTO"
        knot.radius = ends[k] if ends else 1
    curve.materials.append(mat(material) if isinstance(material, str) else material)
    made = bpy.data.objects.new("tube", curve)
    SCENE.collection.objects.link(made)
    return made


def lathe(where, profile, material, sides=64, turn=(0, 0, 0), size=(1, 1, 1)):
    corners = [
        (r * cos(2 * pi * k / sides) * size[0], r * sin(2 * pi * k / sides) * size[1], z * size[2])
        for r, z in profile
        for k in range(sides)
    ]
    faces = [
        (
            row * sides + k,
            row * sides + (k + 1) % sides,
            (row + 1) * sides + (k + 1) % sides,
            (row + 1) * sides + k,
        )
        for row in range(len(profile) - 1)
        for k in range(sides)
    ]
    mesh = bpy.data.meshes.new("lathe")
    mesh.from_pydata(corners, [], faces)
    mesh.materials.append(mat(material) if isinstance(material, str) else material)
    for polygon in mesh.polygons:
        polygon.use_smooth = True
    made = bpy.data.objects.new("lathe", mesh)
    SCENE.collection.objects.link(made)
    made.location, made.rotation_euler = where, [radians(angle) for angle in turn]
    return made


def soften(made):
    soft = made.modifiers.new("soft", "SUBSURF")
    soft.levels = soft.render_levels = 2


def eye(x, y, z, r, look=(0, 0), iris=None, pupil=0.52):
    """A round eye that looks forward; `look` moves the pupil right and up."""
    ball((x, y, z), r, mat(WHITE, 0, 0.12), (1, 0.7, 1.06))
    px, pz = x + look[0] * r, z + look[1] * r
    front = y - 0.7 * r
    if iris:
        ball((px, front + 0.17 * r, pz), r * 0.66, mat(iris, 0, 0.3), (1, 0.42, 1))
    ball((px, front + 0.05 * r, pz), r * pupil, INK, (1, 0.42, 1))
    ball((px - 0.2 * r, front - 0.16 * r, pz + 0.24 * r), r * 0.17, mat(WHITE, 0, 1.5))


def brow(x, y, z, wide, thick, material, slope):
    points = [
        (x - wide / 2, y, z - slope * wide / 2),
        (x, y - 0.05, z + 0.02),
        (x + wide / 2, y, z + slope * wide / 2),
    ]
    tube(points, thick, material, (0.75, 1.1, 0.75))


def fang(x, y, z, r, high, up=True, tilt=0):
    where = (x, y, z if up else z - high)
    cone(where, r if up else 0.01, high, mat(CREAM, 0, 0.08), 0.01 if up else r, 0, (0, tilt, 0))


def claws(x, y, z, r, count=3, spread=0.22):
    for k in range(count):
        across = (k - (count - 1) / 2) * spread
        cone((x + across, y, z - r / 2), r * 0.62, r * 1.5, CREAM, 0.01, 0, (104, 0, 0))


# ---------------------------------------------------------------- attackers
def brute():
    """Leaps at the cards with both fists."""
    fur, dark, pale = "e8374f", "a61d45", "ffb59a"
    parts = [
        ball((0, 0, 1.28), 1.05, fur, (1.12, 0.9, 1.02)),
        ball((0, 0.02, 1.95), 0.7, fur, (1.15, 0.9, 0.8)),
    ]
    for side in (-1, 1):
        parts += [
            ball((side * 1.12, -0.05, 1.62), 0.46, fur, (1, 0.95, 1)),
            ball((side * 1.4, -0.2, 1.15), 0.4, fur, (0.95, 0.9, 1.25)),
            ball((side * 1.46, -0.42, 0.58), 0.52, fur, (1, 1, 0.95)),
            ball((side * 0.52, -0.1, 0.3), 0.42, fur, (1.1, 1.1, 0.8)),
        ]
    clay(parts)
    ball((0, -0.44, 0.96), 0.78, mat(pale), (1.0, 0.74, 0.84))
    ball((0, -0.97, 1.38), 0.2, "ff7a8a", (1.3, 0.35, 0.6))
    for side in (-1, 1):
        points = [
            (side * 0.6, 0, 2.32),
            (side * 1.0, 0, 2.52),
            (side * 1.16, -0.06, 2.86),
            (side * 0.98, -0.12, 3.2),
        ]
        tube(points, 0.25, CREAM, (1.05, 0.95, 0.6, 0.08))
        ring((side * 0.7, 0, 2.37), 0.235, 0.05, mat("ffc53d", 0.6), (0, side * 62, 0))
        eye(side * 0.36, -0.74, 1.98, 0.3, (-side * 0.2, -0.12), "ffd24a", 0.42)
        brow(side * 0.38, -0.96, 2.27, 0.66, 0.125, dark, side * 0.42)
        claws(side * 1.46, -0.88, 0.42, 0.17)
        claws(side * 0.52, -0.52, 0.14, 0.13)
        fang(side * 0.34, -0.99, 1.36, 0.12, 0.4, tilt=side * 8)
    ball((0, -0.86, 1.46), 0.46, mat("4a0d2c"), (1.2, 0.3, 0.4))
    tube(
        [(-0.62, -0.8, 1.4), (-0.3, -0.98, 1.26), (0, -1.03, 1.23), (0.3, -0.98, 1.26), (0.62, -0.8, 1.4)],
        0.13,
        fur,
    )
    for x in (-0.16, 0.02, 0.2):
        tube(
            [(x * 1.1, 0.05, 2.42), (x * 1.9, -0.1, 2.74), (x * 3.0, -0.3, 2.82)], 0.15, dark, (1, 0.75, 0.05)
        )
    return 4.3, 1.62


def flap():
    """Swoops down on a card."""
    skin, dark, pale = "ff7a2e", "b5283c", "ffd79a"
    clay(
        [
            ball((0, 0, 1.7), 1.04, skin, (1, 0.9, 0.96)),
            ball((-0.32, -0.2, 0.86), 0.2, skin, (1, 1, 1.3)),
            ball((0.32, -0.2, 0.86), 0.2, skin, (1, 1, 1.3)),
        ],
        smooth=8,
    )
    ball((0, -0.33, 1.38), 0.64, mat(pale), (1, 0.8, 0.82))
    for side in (-1, 1):
        # wing: an arm and three fingers with skin between them
        shape = [
            (0.5, 1.55),
            (0.95, 2.25),
            (1.75, 2.95),
            (2.35, 2.55),
            (2.5, 1.75),
            (2.05, 1.93),
            (1.82, 1.35),
            (1.42, 1.62),
            (1.12, 1.08),
            (0.8, 1.35),
        ]
        outline((0, 0.22, 0), [(side * x, z) for x, z in shape], 0.09, dark, 0.04)
        points = [(side * 0.7, 0.12, 1.9), (side * 1.15, 0.08, 2.45), (side * 1.78, 0.08, 3.0)]
        tube(points, 0.11, skin, (1.2, 1, 0.7))
        for x, z in ((2.5, 1.78), (1.84, 1.38), (1.14, 1.12)):
            points = [
                (side * 1.74, 0.1, 2.96),
                (side * (x + 1.78) / 2, 0.02, (z + 3.0) / 2 + 0.06),
                (side * x, 0.12, z),
            ]
            tube(points, 0.06, skin, (1, 0.8, 0.4))
        cone((side * 1.78, 0.05, 2.96), 0.09, 0.3, CREAM, 0.01, 0, (0, side * 16, 0))
        # ear
        where = (side * 0.58, 0.02, 2.35)
        outline(where, [(side * -0.3, 0), (side * 0.28, -0.2), (side * 0.42, 0.82)], 0.24, skin, 0.1)
        where = (side * 0.6, -0.11, 2.39)
        outline(where, [(side * -0.14, 0.04), (side * 0.18, -0.08), (side * 0.3, 0.52)], 0.08, dark, 0.03)
        eye(side * 0.36, -0.72, 1.94, 0.31, (-side * 0.2, -0.1), "8dff6a", 0.42)
        brow(side * 0.38, -0.95, 2.23, 0.62, 0.11, dark, side * 0.45)
        fang(side * 0.22, -0.93, 1.42, 0.095, 0.34, False)
        claws(side * 0.32, -0.36, 0.72, 0.1, 3, 0.13)
    tube(
        [(-0.46, -0.78, 1.47), (-0.2, -0.93, 1.37), (0.2, -0.93, 1.37), (0.46, -0.78, 1.47)], 0.055, "5c1230"
    )
    return 5.2, 1.85


def shaman():
    """Calls more monsters with the light of the staff."""
    cap, deep, stem = "b43be8", "6a1f9e", "ffe6cf"
    profile = [
        (0.0005, 1.02),
        (0.4, 0.98),
        (0.85, 0.78),
        (1.2, 0.44),
        (1.38, 0.08),
        (1.36, -0.1),
        (1.2, -0.2),
        (0.9, -0.14),
        (0.5, -0.06),
        (0.01, -0.02),
    ]
    clay(
        [
            ball((0, 0, 0.78), 0.8, stem, (1, 0.92, 1.0)),
            ball((0, 0, 1.3), 0.7, stem, (1, 0.92, 0.9)),
            ball((-0.3, -0.1, 0.16), 0.3, stem, (1.1, 1.2, 0.6)),
            ball((0.3, -0.1, 0.16), 0.3, stem, (1.1, 1.2, 0.6)),
            ball((-0.82, -0.28, 0.74), 0.2, stem),
            ball((0.86, -0.34, 0.8), 0.22, stem),
        ],
        smooth=10,
    )
    soften(lathe((0.02, 0.1, 1.84), profile, cap, turn=(-6, -5, 0)))
    for x, z, r in (
        (-0.62, 2.38, 0.23),
        (0.12, 2.56, 0.27),
        (0.78, 2.36, 0.19),
        (-0.16, 2.12, 0.14),
        (0.48, 2.1, 0.12),
        (-1.0, 2.12, 0.13),
    ):
        y = 0.1 - (max(0.02, 1.33**2 - x * x - ((z - 1.84) * 1.33) ** 2)) ** 0.5
        ball((x, y * 0.98, z + 0.06), r, mat("ffe9a0", 0, 0.35), (1, 0.35, 0.85), (-28, 0, x * 40))
    for k in range(9):  # collar of leaves
        a = (k - 4) * 0.42
        where = (0.72 * sin(a), -0.68 * cos(a), 0.62)
        ball(where, 0.26, ("2fae6a", "3fc97c")[k % 2], (0.62, 0.3, 1.05), (-24, 0, a * 57))
    for side in (-1, 1):
        eye(side * 0.3, -0.62, 1.36, 0.26, (-side * 0.18, -0.05), "ffb02e", 0.46)
        brow(side * 0.31, -0.83, 1.6, 0.52, 0.085, deep, side * 0.42)
    tube([(-0.2, -0.72, 1.04), (0, -0.77, 0.98), (0.2, -0.72, 1.06)], 0.05, "5c1230")
    points = [(1.02, -0.56, 0.02), (1.06, -0.56, 0.9), (1.0, -0.56, 1.7), (1.12, -0.56, 2.1)]
    tube(points, 0.095, "8a5530", (1.0, 0.9, 1, 1.1))
    points = [(1.12, -0.56, 2.02), (0.88, -0.56, 2.28), (1.02, -0.56, 2.62), (1.34, -0.56, 2.6)]
    tube(points, 0.085, "8a5530", (1.1, 1, 0.8, 0.3))
    ball((1.15, -0.6, 2.38), 0.235, mat("5dffa4", 0, 1.6))
    return 4.1, 1.5


def wisp():
    """Throws fire from afar."""
    cloth, dark, flame = "d62f6a", "8f1650", mat("ff8a1e", 0, 2.0)
    robe = [
        (0.0005, 3.36),
        (0.2, 3.1),
        (0.55, 2.75),
        (0.92, 2.3),
        (1.12, 1.75),
        (1.14, 1.2),
        (1.0, 0.75),
        (0.72, 0.4),
        (0.36, 0.18),
        (0.0005, 0.1),
    ]
    soften(lathe((0, 0, 0.2), robe, cloth, turn=(-6, 7, 0)))
    points = [(0.05, 0, 0.6), (-0.1, -0.05, 0.2), (0.3, -0.05, -0.02), (0.62, -0.05, 0.22)]
    tube(points, 0.3, cloth, (1.1, 0.9, 0.6, 0.05))
    tube([(0.32, 0, 3.42), (0.5, -0.05, 3.62), (0.84, -0.1, 3.6)], 0.13, cloth, (1.2, 0.9, 0.1))
    ball((0.05, -0.46, 1.95), 0.74, "1c0a30", (1, 0.82, 0.92))
    ring((0.05, -0.62, 1.95), 0.72, 0.13, dark, (86, 0, 0))
    for side in (-1, 1):
        where = (0.05 + side * 0.29, -1.03, 2.06)
        ball(where, 0.19, mat("ffe25a", 0, 1.6), (1.25, 0.4, 0.8), (0, side * -26, 0))
        points = [(side * 0.95, -0.1, 1.5), (side * 1.35, -0.5, 1.45), (side * 1.42, -0.8, 1.62)]
        tube(points, 0.24, cloth, (1.2, 1.1, 1.3))
        ball((side * 1.44, -0.92, 1.72), 0.27, "3a1a58")
    points = [
        (0.05 + x, -1.06, 1.7 + z)
        for x, z in ((-0.34, 0.06), (-0.17, -0.08), (0, 0.04), (0.17, -0.08), (0.34, 0.06))
    ]
    tube(points, 0.045, mat("ffe25a", 0, 1.6))
    for side in (-1, 1):
        for r, up, colour, glow in ((0.34, 0, "ff6a1e", 1.7), (0.22, 0.02, "ffd23a", 2.2)):
            drop = [
                (0.0005, -0.9 * r),
                (0.8 * r, -0.5 * r),
                (r, 0.1 * r),
                (0.66 * r, 1.0 * r),
                (0.25 * r, 1.8 * r),
                (0.0005, 2.4 * r),
            ]
            soften(lathe((side * 1.44, -1.02 - (0.34 - r), 2.22 + up), drop, mat(colour, 0, glow), 32))
    return 4.5, 1.85


# ---------------------------------------------------------------- defenders
def golem():
    """A wall of stone."""
    rock, dark, moss = "8ba6e6", "5f78bd", "52bf6a"

    def stone(at, size, colour=rock, turn=(0, 0, 0), bevel=0.16):
        made = box(at, size, colour, bevel, turn)
        return made

    stone((0, 0.05, 0.62), (1.75, 1.25, 1.35), turn=(0, 0, 0), bevel=0.3)
    stone((0, 0, 1.62), (2.15, 1.32, 0.95), turn=(0, 2, 0), bevel=0.3)
    stone((0, -0.3, 2.16), (1.3, 1.1, 0.95), turn=(0, -2, 0), bevel=0.24)
    stone((0, -0.82, 2.66), (1.4, 0.36, 0.32), dark, (0, 0, 0), 0.11)
    stone((0, -0.8, 2.12), (0.96, 0.3, 0.28), dark, (0, 0, 0), 0.1)
    for side in (-1, 1):
        stone((side * 1.42, 0, 1.55), (0.86, 0.95, 0.9), turn=(8, side * 14, 0), bevel=0.26)
        stone((side * 1.62, -0.15, 1.0), (0.62, 0.7, 0.66), dark, (0, side * -6, 0), 0.18)
        stone((side * 1.62, -0.35, 0.02), (1.06, 1.12, 1.1), turn=(0, side * 5, side * 8), bevel=0.3)
        stone((side * 0.52, -0.08, 0), (0.76, 0.9, 0.74), dark, bevel=0.2)
        for k in range(3):
            stone((side * 1.62 + (k - 1) * 0.32, -0.93, 0.16), (0.27, 0.2, 0.5), dark, bevel=0.08)
        ball((side * 0.31, -0.86, 2.56), 0.185, mat("7df6ff", 0, 2.2), (1.15, 0.5, 0.8))
        for k in range(6):
            ball(
                (side * (1.14 + 0.12 * k), -0.16 + 0.2 * sin(k * 2.1), 2.36 + 0.05 * cos(k * 3) - 0.05 * k),
                0.23,
                mat(moss, dull=True),
                (1.2, 1.2, 0.65),
            )
    for k in range(7):
        ball((-0.48 + 0.16 * k, -0.3 + 0.16 * sin(k * 2.4), 3.1), 0.2, mat(moss, dull=True), (1.2, 1.3, 0.6))
    tube([(0.1, -0.3, 3.08), (0.14, -0.32, 3.34), (0.06, -0.34, 3.5)], 0.05, "3f9e4a")
    ball((-0.1, -0.35, 3.5), 0.17, "7be06a", (1, 0.4, 0.5), (0, 28, 0))
    ball((0.24, -0.35, 3.56), 0.19, "7be06a", (1, 0.4, 0.5), (0, -26, 0))
    rune = mat("7df6ff", 0, 2.2)
    for points in ([(-0.3, 1.72), (0, 2.04), (0.3, 1.72)], [(-0.3, 1.46), (0, 1.78), (0.3, 1.46)]):
        tube([(x, -0.72, z + 0.02) for x, z in points], 0.05, rune).data.splines[0].bezier_points[
            1
        ].handle_left_type = "VECTOR"
    return 5.0, 1.72


def stump():
    """Hides behind a shield that is larger than itself."""
    bark, dark, wood = "a8663a", "7a4326", "ffd89a"
    clay(
        [cone((0, 0, 0.1), 1.02, 2.2, bark, 0.88, 0.1)]
        + [
            ball((0.95 * cos(a), 0.85 * sin(a), 0.16), 0.36, bark, (1.2, 1.2, 0.7))
            for a in (0.3, 1.5, 2.8, 3.9, 5.5, 4.7)
        ],
        smooth=12,
    )
    for k in range(11):
        a = k * 0.6 + 0.2
        points = [
            (0.97 * cos(a), 0.97 * sin(a), 0.5),
            (0.92 * cos(a + 0.06), 0.92 * sin(a + 0.06), 1.2),
            (0.9 * cos(a), 0.9 * sin(a), 2.2),
        ]
        tube(points, 0.055, dark, (0.3, 1, 0.4))
    cone((0, 0, 2.24), 0.91, 0.14, dark, 0.89, 0.05)
    cone((0, 0, 2.29), 0.78, 0.12, wood, 0.78, 0.03)
    for r in (0.5, 0.26):
        ring((0, 0, 2.41), r, 0.03, "d99a55")
    for side in (-1, 1):
        eye(side * 0.37, -0.76, 1.8, 0.3, (0, -0.05), "6fd0ff", 0.42)
        brow(side * 0.38, -0.98, 2.1, 0.56, 0.1, dark, side * 0.3)
    # a bough with leaves
    tube([(0.5, 0.1, 2.3), (0.62, 0.1, 2.62), (0.84, 0.05, 2.84)], 0.12, bark, (1.2, 0.9, 0.5))
    for x, z, t in ((1.02, 2.98, -30), (0.7, 3.04, 40), (0.98, 2.7, 20)):
        ball((x, 0, z), 0.27, "5ccf5a", (1, 0.4, 0.56), (0, t, 0))
    # the shield
    y = -1.16
    cone((0, y, 0.68 - 0.1), 0.94, 0.2, mat("ffc53d", 0.55), 0.94, 0.07, (82, 0, 0))
    cone((0, y - 0.08, 0.68 - 0.1), 0.8, 0.2, "2f7bff", 0.78, 0.05, (82, 0, 0))
    cone((0, y - 0.12, 0.68 - 0.1), 0.48, 0.2, "ffffff", 0.46, 0.04, (82, 0, 0))
    cone((0, y - 0.16, 0.68 - 0.1), 0.34, 0.2, "2f7bff", 0.32, 0.04, (82, 0, 0))
    ball((0, y - 0.28, 0.68), 0.2, mat("ffc53d", 0.55), (1, 0.7, 1))
    for k in range(8):
        a = k * pi / 4 + 0.39
        ball((0.87 * cos(a), y - 0.12 + 0.13 * sin(a), 0.68 + 0.86 * sin(a)), 0.07, mat("fff0b0", 0.4))
    for side in (-1, 1):
        ball((side * 0.98, y + 0.1, 0.82), 0.24, bark, (0.9, 1.1, 1))
    return 4.2, 1.4


def crab():
    """Keeps its claws before its face."""
    skin, dark, plate = "2f9ad8", "1f6ab0", "9fe0ff"
    ball((0, 0.2, 1.12), 1.15, dark, (1.16, 0.95, 0.84))
    for k, (x, z, high) in enumerate(
        ((0, 2.0, 0.62), (-0.62, 1.86, 0.52), (0.62, 1.86, 0.52), (-1.1, 1.5, 0.42), (1.1, 1.5, 0.42))
    ):
        cone((x, 0.1, z), 0.24, high, CREAM, 0.01, 0, (0, x * 42, 0))
    ball((0, -0.34, 0.84), 0.9, skin, (1.14, 0.8, 0.74))
    for side in (-1, 1):
        tube([(side * 0.34, -0.62, 1.2), (side * 0.36, -0.78, 1.72)], 0.12, skin)
        eye(side * 0.37, -0.86, 1.88, 0.3, (-side * 0.1, -0.12), "ffc53d", 0.44)
        brow(side * 0.38, -1.06, 2.17, 0.52, 0.09, dark, side * 0.34)
        for k in range(3):
            points = [
                (side * 0.85, 0.2 - 0.35 * k, 0.6),
                (side * (1.45 - 0.1 * k), 0.1 - 0.4 * k, 0.62),
                (side * (1.62 - 0.12 * k), 0 - 0.45 * k, 0.04),
            ]
            tube(points, 0.13, dark, (1.1, 1, 0.3))
        x = side * 0.98  # a claw like a shield
        ball((x, -1.22, 0.72), 0.74, skin, (0.98, 0.46, 0.98))
        for dx, z, r in ((-0.28, 0.94, 0.13), (0.02, 1.08, 0.16), (0.32, 0.96, 0.12), (0.0, 0.5, 0.09)):
            ball((x + dx, -1.54, z), r, plate, (1, 0.3, 0.9))
        tube(
            [(x + side * 0.42, -1.22, 1.1), (x + side * 0.52, -1.25, 1.55), (x + side * 0.2, -1.28, 1.96)],
            0.27,
            skin,
            (1.2, 1.0, 0.12),
        )
        tube(
            [(x - side * 0.4, -1.22, 1.12), (x - side * 0.36, -1.25, 1.44), (x - side * 0.08, -1.28, 1.7)],
            0.2,
            dark,
            (1.2, 1.0, 0.12),
        )
    return 4.4, 1.3


# ---------------------------------------------------------------- treasure
def coin(at, r, turn):
    cone(at, r, r * 0.24, mat("f7a416", 0.35), bevel=0.02, turn=turn)
    return cone(
        (at[0], at[1], at[2] + 0.004), r * 0.7, r * 0.27, mat("ffd95e", 0.25, 0.06), bevel=0.012, turn=turn
    )


def mimic():
    """A chest that would rather keep what it has."""
    body, metal, wide, deep, high = "a9541f", mat("ffc53d", 0.55, 0.05), 2.5, 1.6, 1.0
    box((0, 0, 0.14), (wide, deep, high), body, 0.12)
    for x in (-1, 1):
        box((x * 0.86, 0, 0.1), (0.3, deep + 0.12, high + 0.06), metal, 0.05)
        ball((x * 0.85, -0.55, 0.12), 0.22, metal, (1.2, 1.2, 0.8))
    box((0, 0, high + 0.02), (wide + 0.12, deep + 0.12, 0.2), metal, 0.06)
    box((0, 0.05, high + 0.16), (wide - 0.3, deep - 0.3, 0.12), "3a0f2a", 0.03)
    lid = [(cos(k * pi / 20) * 0.86 - 0.86, sin(k * pi / 20) * 0.86) for k in range(21)]
    back = (0, deep / 2, high + 0.2)
    outline(back, lid, wide, body, 0.06, (0, 46, 90))
    for x in (-0.86, 0.86):
        where = (x, back[1], back[2])
        outline(where, [(a * 1.04 + 0.02, b * 1.07) for a, b in lid], 0.3, metal, 0.04, (0, 46, 90))
    # the dark between lid and chest, with eyes in it
    box((0, 0.25, high + 0.1), (wide - 0.14, 0.9, 1.05), "3a0f2a", 0.1)
    for side in (-1, 1):
        eye(side * 0.42, -0.26, 1.86, 0.36, (side * 0.02, -0.02), "ffc53d", 0.4)
        for k in range(3):
            fang(side * (0.3 + 0.36 * k), -0.72, 1.2, 0.11, 0.24)
    for k in range(30):
        x, y = 1.0 * sin(k * 7.3), -0.36 + 0.24 * sin(k * 3.1)
        coin(
            (x, y, 1.34 + 0.05 * cos(k * 1.7) - 0.1 * x * x),
            0.22,
            (40 * sin(k * 1.3) + 20, 40 * cos(k * 2.0), 1),
        )
    box((0, -deep / 2 - 0.06, high - 0.28), (0.5, 0.16, 0.46), metal, 0.06)
    cone((0, -deep / 2 - 0.16, high - 0.1), 0.09, 0.06, INK, bevel=0.01, turn=(90, 0, 0))
    return 3.6, 1.3


def piggy():
    """A gilded pig with a coin in its back."""
    gold, deep = mat("ffbe2e", 0.28, 0.05), mat("f08f1a", 0.2, 0.04)
    parts = [
        ball((0, 0.1, 1.12), 1.0, gold, (1.08, 1.05, 0.94)),
        ball((0, -0.5, 1.22), 0.66, gold, (1.05, 0.8, 0.95)),
    ]
    for side in (-1, 1):
        parts += [
            cone((side * 0.55, -0.42, 0), 0.24, 0.6, gold, 0.28),
            cone((side * 0.55, 0.6, 0), 0.24, 0.6, gold, 0.28),
        ]
    clay(parts, smooth=8)
    for side in (-1, 1):
        points = [(side * -0.26, 0), (side * 0.24, -0.12), (side * 0.32, 0.44)]
        outline((side * 0.58, -0.45, 1.72), points, 0.2, gold, 0.09, (-14, 0, 0))
        eye(side * 0.36, -0.98, 1.5, 0.235, (side * -0.06, 0.12), None, 0.62)
        brow(side * 0.38, -1.1, 1.84, 0.32, 0.05, "b5651a", side * -0.5)
        ball((side * 0.62, -0.96, 1.1), 0.16, mat("ff8a5a", 0.1, 0.1), (1, 0.4, 0.7))
        cone((side * 0.55, -0.43, -0.01), 0.265, 0.14, deep, 0.25)
        for far, up, long, turn in ((1.22, 1.72, 0.42, -38), (1.28, 1.52, 0.36, -14), (1.24, 1.34, 0.28, 12)):
            ball((side * far, 0.3, up), long, mat("fff6df", 0, 0.1), (1, 0.32, 0.42), (0, side * turn, 0))
    cone((0, -1.24, 1.18 - 0.13), 0.36, 0.26, deep, 0.33, 0.07, (92, 0, 0))
    for side in (-1, 1):
        ball((side * 0.13, -1.39, 1.19), 0.075, "8a3f0e", (0.8, 0.5, 1.25))
    box((0, 0.05, 2.0), (0.9, 0.2, 0.1), "8a4a0e", 0.03)
    cone((0, 0.05, 2.3 - 0.07), 0.5, 0.14, mat("f7a416", 0.35), bevel=0.03, turn=(90, 0, 0))
    cone((0, 0.0, 2.3 - 0.07), 0.37, 0.14, mat("ffe07a", 0.2, 0.1), bevel=0.02, turn=(90, 0, 0))
    points = [(x * 0.3, z * 0.3) for x, z in CROWN]
    outline((0, -0.08, 2.34), points, 0.06, mat("fff6c8", 0, 0.2), 0.01)
    return 3.6, 1.38


def goose():
    """Lays gold and wants to keep it warm."""
    gold, deep, beak = mat("ffc53a", 0.25, 0.06), mat("f29a1e", 0.2, 0.04), "ff6a2e"
    clay(
        [
            ball((0.1, 0.1, 1.05), 0.98, gold, (1.12, 1, 0.82)),
            ball((0.95, 0.2, 1.5), 0.4, gold, (1.2, 0.8, 0.7), (0, -38, 0)),
            ball((-0.42, -0.3, 1.7), 0.42, gold, (1, 1, 1.3)),
            ball((-0.5, -0.42, 2.2), 0.4, gold, (1, 1, 1.2)),
            ball((-0.52, -0.56, 2.72), 0.56, gold),
        ],
        smooth=12,
    )
    for side in (-1, 1):
        eye(-0.52 + side * 0.27, -0.98, 2.86, 0.21, (side * -0.06, 0.1), None, 0.6)
        brow(-0.52 + side * 0.29, -1.08, 3.16, 0.3, 0.05, "b5651a", side * -0.5)
    ball((-0.52, -1.22, 2.56), 0.34, beak, (1, 1.15, 0.42))
    ball((-0.52, -1.14, 2.42), 0.27, "d8481e", (1, 1.1, 0.4))
    for k, (up, long) in enumerate(((1.42, 0.62), (1.18, 0.56), (0.96, 0.46))):
        where = (0.42 + 0.08 * k, -0.86 + 0.04 * k, up)
        ball(where, long, (mat("fff0b0", 0.1, 0.08), gold, deep)[k], (1.1, 0.26, 0.36), (0, -14 + 6 * k, 0))
    for x, y, r in ((-1.05, -0.95, 0.36), (-0.42, -1.2, 0.4), (0.3, -1.22, 0.36), (0.95, -1.0, 0.38)):
        ball((x, y, r * 1.05), r, mat("ffd95e", 0.45, 0.06), (0.86, 0.86, 1.14), (0, x * 12, 0))
    for k in range(15):
        a = k * 0.45
        points = [
            (1.35 * cos(a), -0.45 + 1.05 * sin(a), 0.06),
            (1.4 * cos(a + 0.4), -0.45 + 1.1 * sin(a + 0.4), 0.22),
            (1.35 * cos(a + 0.8), -0.45 + 1.05 * sin(a + 0.8), 0.08),
        ]
        tube(points, 0.11, ("b07a3a", "946030")[k % 2], (0.5, 1, 0.5))
    return 4.2, 1.62


def leaf(x, y, z, long, colour, turn):
    profile = [(0.0005, 0), (0.2, 0.1), (0.34, 0.3), (0.36, 0.5), (0.26, 0.75), (0.1, 0.95), (0.0005, 1.04)]
    a = radians(turn)
    where = (x - 0.4 * long * sin(a), y, z - 0.4 * long * cos(a))
    lathe(where, [(r * long, up * long) for r, up in profile], colour, 20, (14, turn, 0), (1, 0.42, 1))


# ---------------------------------------------------------------- what attackers leave on a card slot
def bramble():
    """Fills an upright slot of 5 to 7."""
    draw = random.Random(8)
    for rim in (0, 1, 2):  # dark leaves outside and behind, bright ones in front
        for k in range((34, 62, 54)[rim]):
            if rim == 0:
                a = k * 2 * pi / 34
                x, z, y = (
                    1.12 * max(-1, min(1, 1.25 * cos(a))),
                    1.85 + 1.5 * max(-1, min(1, 1.25 * sin(a))),
                    0.0,
                )
            else:
                x, z = draw.uniform(-1.05, 1.05) * (1.08 - 0.12 * rim), 1.85 + draw.uniform(-1.45, 1.45) * (
                    1.08 - 0.12 * rim
                )
                y = -0.22 * rim
            colour = (("7d1440", "941a44"), ("b3224a", "c92c4e"), ("e23c55", "f4595c", "d8324f"))[rim]
            out = 57.3 * atan2(x * 1.3, z - 1.7) + draw.uniform(-30, 30)
            leaf(x, y, z, draw.uniform(0.62, 0.8), draw.choice(colour), out)
    box((0, 0.2, 0.5), (2.0, 0.3, 2.7), "6a1038", 0.14)
    vines = (
        [(-1.36, 0.0, 0.22), (-0.85, -0.72, 0.95), (0.0, -0.95, 1.62), (0.9, -0.72, 2.5), (1.3, 0.0, 3.42)],
        [(1.36, 0.0, 0.3), (0.9, -0.72, 1.1), (0.05, -1.12, 1.98), (-0.85, -0.72, 2.72), (-1.26, 0.0, 3.5)],
    )
    for n, points in enumerate(vines):
        tube(points, 0.185, ("8a4a3c", "9c5644")[n], (0.7, 1.05, 1.1, 1.05, 0.7))
        for k, (a, b) in enumerate(zip(points, points[1:])):
            for t in (0.3, 0.8):
                x, y, z = (p + (q - p) * t for p, q in zip(a, b))
                side = 1 if (k + (t > 0.5)) % 2 else -1
                lean = (b[0] - a[0]) / abs(b[0] - a[0])
                cone(
                    (x + side * 0.17 * lean, y - 0.1, z - side * 0.17 - 0.2),
                    0.12,
                    0.46,
                    "ffe3b8",
                    0.005,
                    0,
                    (12, side * lean * 132 if side > 0 else -lean * 48, 0),
                )
    for x, z, r in ((-0.72, 0.8, 0.33), (0.74, 2.9, 0.3)):
        for k in range(6):
            a = k * pi / 3 + x
            where = (x + r * 0.72 * cos(a), -0.98, z + r * 0.72 * sin(a))
            ball(where, r * 0.52, mat("ffb0c4", 0, 0.1), (1, 0.4, 0.7), (0, -a * 57.3, 0))
        ball((x, -1.1, z), r * 0.42, mat("ffe06a", 0, 0.4))
    return 4.1, 1.86


def main():
    span, middle = globals()[ARGUMENTS[1]]()
    shoot(OUT, PIXELS, span, 10, 12, middle, SAMPLES, ground=False)


if __name__ == "__main__":
    main()
