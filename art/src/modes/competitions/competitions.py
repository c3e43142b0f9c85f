"""Renders cups, medals, badges, the league's emblem and its stall.

blender -b -t 3 --python competitions.py -- OUT.png NAME [ARGUMENTS]
competitions.txt lists them all. Belongs under kit.py's folder.
"""
import os
import sys

HERE = os.path.dirname(os.path.abspath(__file__))
sys.path[:0] = HERE, os.path.join(HERE, "..", "..")
from kit import *

FONT = os.path.join(HERE, "../../../../content/fonts/LilitaOne.ttf")
SAMPLES = int(os.environ.get("SAMPLES", 110))

# rim, field, light, dark
METALS = {
    "gold": ("ffb51e", "ff9c10", "ffd54f", "8a3f08"),
    "silver": ("cfd9ee", "9fb0d6", "f6faff", "3b4a7a"),
    "bronze": ("f0935a", "d06a34", "ffc9a0", "6b2410"),
    "violet": ("ffb51e", "7a45f0", "ffd54f", "35127a"),
}


def polished(colour, metal=0.0, glow=0.0):
    """A material with a clear, bright gloss."""
    made = mat(colour, metal, glow)
    inputs = made.node_tree.nodes["Principled BSDF"].inputs
    inputs["Roughness"].default_value, inputs["Clearcoat"].default_value = 0.26, 0.6
    inputs["Clearcoat Roughness"].default_value = 0.12
    return made


def scaled(points, size, down=0.0):
    return [(x * size, z * size + down) for x, z in points]


def lathe(at, profile, material, sides=96):
    """Turns a line of (radius, height) round the upright axis."""
    corners, faces = [], []
    for radius, height in profile:
        corners += [
            (radius * cos(2 * pi * k / sides), radius * sin(2 * pi * k / sides), height) for k in range(sides)
        ]
    for row in range(len(profile) - 1):
        for k in range(sides):
            n = (k + 1) % sides
            faces.append((row * sides + k, row * sides + n, (row + 1) * sides + n, (row + 1) * sides + k))
    mesh = bpy.data.meshes.new("lathe")
    mesh.from_pydata(corners, [], faces)
    mesh.materials.append(mat(material) if isinstance(material, str) else material)
    for polygon in mesh.polygons:
        polygon.use_smooth = True
    mesh.use_auto_smooth, mesh.auto_smooth_angle = True, radians(45)
    made = bpy.data.objects.new("lathe", mesh)
    SCENE.collection.objects.link(made)
    made.location = at
    return made


def tube(points, thickness, material):
    """A round bar through the points."""
    curve = bpy.data.curves.new("tube", "CURVE")
    curve.dimensions, curve.bevel_depth, curve.bevel_resolution, curve.resolution_u = "3D", thickness, 8, 24
    spline = curve.splines.new("BEZIER")
    spline.bezier_points.add(len(points) - 1)
    for point, where in zip(spline.bezier_points, points):
        point.co, point.handle_left_type, point.handle_right_type = where, "AUTO", "AUTO"
    curve.materials.append(mat(material) if isinstance(material, str) else material)
    made = bpy.data.objects.new("tube", curve)
    SCENE.collection.objects.link(made)
    return made


def letters(text, size, at, depth, material, bevel=0.04):
    OPS.object.text_add(location=at, rotation=(pi / 2, 0, 0))
    data = bpy.context.object.data
    data.font = bpy.data.fonts.load(FONT)
    data.body, data.size, data.extrude, data.bevel_depth, data.bevel_resolution = text, size, depth, bevel, 4
    data.align_x = data.align_y = "CENTER"
    data.materials.append(material)


def star(points=5, inner=0.56, soft=0.16):
    """A star with rounded tips."""
    made = []
    for k in range(points * 2):
        radius, angle = (1, inner)[k % 2], pi / 2 + k * pi / points
        if k % 2:
            made.append((radius * cos(angle), radius * sin(angle)))
        else:
            for turn in (-1, -0.5, 0, 0.5, 1):
                middle = 1 - soft * 0.9
                made.append(
                    (
                        middle * cos(angle) + soft * cos(angle + turn * 1.15),
                        middle * sin(angle) + soft * sin(angle + turn * 1.15),
                    )
                )
    return made


def scallop(waves, depth, count=224):
    return [
        ((1 + depth * abs(cos(waves * a / 2))) * sin(a), (1 + depth * abs(cos(waves * a / 2))) * cos(a))
        for a in (2 * pi * k / count for k in range(count))
    ]


def leaf(at, size, angle, material):
    half = [(0.31 * sin(pi * t**0.85), 1.06 * t) for t in (k / 14 for k in range(1, 14))]
    shape = [(0, 0)] + half + [(0, 1.06)] + [(-x, z) for x, z in half[::-1]]
    outline(at, scaled(shape, size), 0.17 * size, material, 0.07 * size, (0, angle, 0))


def wreath(metal):
    """Two twigs of laurel that meet below."""
    rim, _, light, _ = METALS[metal]
    leaves, radius = 10, 1.95
    for side in (-1, 1):
        for k in range(leaves):
            angle = 174 - k * 15.6
            x, z = side * radius * sin(radians(angle)), radius * cos(radians(angle))
            size = 0.98 * (1 - 0.03 * k)
            leaf((x, 0.01 * k, z), size, side * (angle - 90 + 44), polished(rim, 0.3, 0.05))
            leaf((x, -0.16 + 0.01 * k, z), size * 0.86, side * (angle - 90 - 34), polished(light, 0.2, 0.06))
        tip = 174 - leaves * 15.6
        x, z = side * radius * sin(radians(tip)), radius * cos(radians(tip))
        leaf((x, 0, z), 0.7, side * (tip - 90), polished(light, 0.2, 0.06))
    shoot(OUT, 900, 5.9, 0, 3, 0.05, SAMPLES, ground=False)


def cup(metal):
    rim, _, light, _ = METALS[metal]
    body, shine = polished(rim, 0.3, 0.04), polished(light, 0.2, 0.06)
    wood = mat("6a37e0", 0.05, 0.04)
    cone((0, 0, 0), 1.12, 0.62, wood, 0.98, 0.07, sides=96)
    cone((0, 0, -0.02), 1.2, 0.16, body, bevel=0.05, sides=96)
    cone((0, 0, 0.56), 1.02, 0.14, body, 0.96, 0.05, sides=96)
    lathe((0, 0, 0.66), [(0.86, 0), (0.8, 0.1), (0.5, 0.24), (0.3, 0.42), (0.24, 0.62), (0.26, 0.74)], body)
    ball((0, 0, 1.46), 0.36, shine, (1, 1, 0.62))
    bowl = [(0.2, 0), (0.5, 0.08), (0.86, 0.3), (1.12, 0.66), (1.27, 1.1), (1.36, 1.6), (1.42, 2.0)]
    lathe((0, 0, 1.62), bowl + [(1.3, 2.0), (1.2, 1.5), (0.9, 0.8), (0.01, 0.6)], body)
    ring((0, 0, 3.62), 1.38, 0.11, shine)
    ring((0, 0, 1.98), 0.93, 0.05, shine)
    for side in (-1, 1):
        points = [
            (side * 1.3, 0, 3.3),
            (side * 1.82, 0, 3.44),
            (side * 2.02, 0, 2.98),
            (side * 1.72, 0, 2.42),
            (side * 0.86, 0, 2.26),
        ]
        tube(points, 0.13, shine)
    cone((0, -1.36, 2.54), 0.74, 0.4, mat("6a37e0", 0.05, 0.1), bevel=0.05, turn=(82, 0, 0), sides=96)
    ring((0, -1.58, 2.72), 0.73, 0.1, shine, (82, 0, 0))
    outline((0, -1.62, 2.7), scaled(CROWN, 0.84), 0.16, mat("ffe07a", 0.1, 0.25), 0.035, (-8, 0, 0))
    shoot(OUT, 900, 4.5, 0, 10, 1.86, SAMPLES, ground=False)


def medal(metal, number, ribbon=""):
    """A badge with a wavy edge; with a ribbon it is a medal. The number - leaves the face free for a text."""
    rim, field, light, dark = METALS[metal]
    up = 0.34 if ribbon else 0.0
    if ribbon:
        tail = [(-0.5, 0), (0.5, 0), (0.5, -2.3), (0, -1.86), (-0.5, -2.3)]
        for side in (-1, 1):
            outline((side * 0.72, 0.2, up - 0.6), scaled(tail, 0.98), 0.14, ribbon, 0.03, (0, side * -17, 0))
            stripe = [(-0.13, 0), (0.13, 0), (0.13, -2.05), (0, -1.95), (-0.13, -2.05)]
            where = (side * 0.72, 0.13, up - 0.6)
            outline(where, scaled(stripe, 0.98), 0.12, mat("fff3dc"), 0.02, (0, side * -17, 0))
    outline((0, 0, up), scaled(scallop(16, 0.09), 1.7), 0.42, polished(rim, 0.3, 0.04), 0.1)
    ring((0, -0.24, up), 1.34, 0.13, polished(light, 0.2, 0.06), (90, 0, 0))
    face = mat(field, 0.05 if metal == "violet" else 0.2, 0.06)
    cone((0, -0.16, up - 0.14), 1.3, 0.28, face, 1.2, 0.05, (90, 0, 0), 96)
    if number != "-":
        letters(number, 2.0, (0.02, -0.4, up - 0.02), 0.12, mat(light, 0.05, 0.35), 0.05)
        letters(number, 2.0, (0.02, -0.33, up - 0.06), 0.09, mat(dark), 0.13)
    span, middle = (5.1, -0.22) if ribbon else (3.8, 0)
    shoot(OUT, 640, span, -9, 5, middle, SAMPLES, ground=False)


def point():
    """The tournament's point: a turquoise star in gold."""
    outline((0, 0, 0), scaled(star(soft=0.2), 1.0), 0.46, polished("ffb51e", 0.3, 0.06), 0.1)
    outline((0, -0.2, 0), scaled(star(soft=0.2), 0.72), 0.34, polished("12c4c9", 0.05, 0.16), 0.11)
    outline((0, -0.33, 0.02), scaled(star(soft=0.2), 0.36), 0.2, mat("a8fff4", 0, 0.35), 0.06)
    shoot(OUT, 420, 2.25, -12, 8, -0.05, SAMPLES, ground=False)


def token():
    """The league's point: a green coin with a duck."""
    white, bill = mat("fffaf0", 0, 0.22), mat("ffa81c", 0.05, 0.2)
    cone((0, 0, -0.15), 1.0, 0.3, polished("ffb51e", 0.3, 0.04), bevel=0.05, turn=(90, 0, 0), sides=96)
    ring((0, -0.15, 0), 0.88, 0.11, polished("ffd54f", 0.2, 0.06), (90, 0, 0))
    cone((0, -0.1, -0.12), 0.8, 0.24, mat("1fa548", 0.05, 0.12), bevel=0.03, turn=(90, 0, 0), sides=96)
    ball((0.08, -0.26, -0.24), 0.46, white, (1, 0.5, 0.62))
    ball((0.46, -0.26, -0.06), 0.2, white, (1, 0.5, 0.72), (0, -38, 0))
    ball((-0.2, -0.28, 0.06), 0.19, white, (0.9, 0.6, 1.3))
    ball((-0.22, -0.32, 0.28), 0.29, white, (1, 0.6, 0.96))
    ball((-0.53, -0.36, 0.22), 0.17, bill, (1.2, 0.7, 0.56))
    ball((-0.29, -0.5, 0.34), 0.055, mat("241338"))
    ball((0.16, -0.42, -0.2), 0.25, mat("dfe6f5", 0, 0.18), (1.1, 0.4, 0.6), (0, -14, 0))
    shoot(OUT, 420, 2.3, -10, 6, 0, SAMPLES, ground=False)


def arrow(angle, feathers):
    """An arrow through the middle, its head up."""
    a = radians(angle)

    def along(d, y=0.35):
        return d * sin(a), y, d * cos(a)

    x, y, z = along(0)
    cone((x, y, z - 2.3), 0.09, 4.6, mat("b9773a"), bevel=0, turn=(0, angle, 0))
    x, y, z = along(2.36)
    head = [(-0.34, -0.2), (0, -0.06), (0.34, -0.2), (0, 0.62)]
    outline((x, y, z), head, 0.2, mat("e9eefc", 0.4, 0.08), 0.05, (0, angle, 0))
    for side in (-1, 1):
        for k in range(3):
            x, y, z = along(-1.72 - k * 0.27)
            feather = [(0, 0), (side * 0.36, -0.24), (side * 0.36, -0.46), (0, -0.25)]
            outline((x, y, z), feather, 0.09, feathers, 0.03, (0, angle, 0))


SHIELD = [(-1.55, 1.5), (-0.8, 1.62), (0, 1.84), (0.8, 1.62), (1.55, 1.5)] + [
    (1.55 * cos(t) ** 0.8, -1.95 * sin(t) + 0.1) for t in (k * pi / 2 / 14 for k in range(0, 14))
]
SHIELD += [(0, -1.86)] + [(-x, z) for x, z in SHIELD[:4:-1]]


def emblem():
    """The league's sign: a crowned drake before a violet shield and two arrows."""
    arrow(50, mat("ff4d5f"))
    arrow(-50, mat("ff4d5f"))
    outline((0, 0, 0), scaled(SHIELD, 1.1), 0.44, polished("ffb51e", 0.3, 0.04), 0.12)
    outline((0, -0.18, 0.0), scaled(SHIELD, 0.96), 0.3, mat("6a37e0", 0.05, 0.1), 0.08)
    outline((0, -0.32, 0.02), scaled(SHIELD, 0.8), 0.1, mat("8455ff", 0.02, 0.16), 0.04)
    head, white, bill = polished("12a552", 0.05, 0.07), mat("ffffff", 0, 0.12), polished("ffb51c", 0.05, 0.12)
    ball((0, -0.5, -1.3), 1.04, mat("a5562b", 0, 0.06), (1.04, 0.6, 0.6))
    ring((0, -0.66, -0.86), 0.6, 0.17, white, (8, 0, 0))
    ball((0, -0.8, 0.06), 1.08, head, (1.02, 0.9, 0.96))
    for side in (-1, 1):
        ball((side * 0.4, -1.66, 0.28), 0.29, white, (0.86, 0.5, 1.14))
        ball((side * 0.36, -1.79, 0.25), 0.175, mat("1b1030"), (0.86, 0.4, 1.1))
        ball((side * 0.36 - 0.06, -1.87, 0.35), 0.06, mat("ffffff", 0, 0.8))
    ball((0, -1.84, -0.18), 0.6, bill, (1.0, 0.86, 0.3), (4, 0, 0))
    ball((0, -1.74, -0.33), 0.46, mat("b3213a", 0, 0.05), (0.96, 0.8, 0.34))
    ball((0, -1.74, -0.5), 0.42, mat("f08a12", 0.05, 0.08), (1.0, 0.86, 0.3), (20, 0, 0))
    crown = polished("ffc531", 0.3, 0.08)
    cone((0, -0.8, 0.92), 0.68, 0.24, crown, 0.74, 0.05, sides=64)
    for k in range(5):
        a = 2 * pi * k / 5 - pi / 2
        x, y = 0.7 * cos(a), 0.7 * sin(a)
        cone((x, y - 0.8, 1.08), 0.29, 0.56, crown, 0.04, 0.03, sides=24)
        ball((x * 1.04, y * 1.04 - 0.8, 1.68), 0.12, mat("ff3f6f", 0.05, 0.2))
    cone((0, -0.8, 1.0), 0.6, 0.44, mat("e23a55", 0, 0.08), 0.5, 0.12, sides=64)
    shoot(OUT, 1000, 5.3, 0, 5, 0.02, SAMPLES, ground=False)


def awning(light, dark, stripes):
    """The striped roof of the league's stall."""
    count, wide = int(stripes), 0.82
    for k in range(count):
        x, colour = (k - (count - 1) / 2) * wide, mat((dark, light)[k % 2], 0, 0.06)
        flap = [(-wide / 2, 0.34), (wide / 2, 0.34), (wide / 2, 0.1)]
        flap += [(wide / 2 * cos(t), 0.1 - wide / 2 * sin(t)) for t in (pi * j / 16 for j in range(1, 16))]
        flap += [(-wide / 2, 0.1)]
        outline((x, -0.72, 0), flap, 0.1, colour, 0.04)
        slope = [(-wide / 2, -0.5), (wide / 2, -0.5), (wide / 2, 0.5), (-wide / 2, 0.5)]
        outline((x, -0.3, 0.64), slope, 0.1, colour, 0.03, (-48, 0, 0))
    gold = polished("ffb51e", 0.3, 0.05)
    length = count * wide + 0.2
    cone((0, 0.1, 1.0 - length / 2), 0.11, length, gold, bevel=0.03, turn=(0, 90, 0))
    for side in (-1, 1):
        ball((side * (count * wide / 2 + 0.12), 0.1, 1.0), 0.19, gold)
    shoot(OUT, 1200, count * wide + 0.8, 0, 14, 0.35, SAMPLES, ground=False, height=320)


def plinko():
    """The board of the balls' game, small."""
    frame = [(-1.9, -2.1), (1.9, -2.1)] + [
        (1.9 * cos(t), 1.0 + 1.1 * sin(t)) for t in (pi * k / 24 for k in range(25))
    ]
    outline((0, 0.1, 0), frame, 0.6, polished("ffb51e", 0.3, 0.05), 0.14)
    outline((0, -0.16, 0.02), [(x * 0.88, z * 0.9) for x, z in frame], 0.4, mat("5a2fd6", 0.02, 0.1), 0.05)
    for row in range(5):
        for k in range(5 if row % 2 else 4):
            x, z = (k - (2 if row % 2 else 1.5)) * 0.68, 1.32 - row * 0.52
            ball((x, -0.46, z), 0.125, mat("ffd04a", 0.3, 0.08))
    for k, colour in enumerate(("ff4d5f", "ff9f1a", "39c24b", "ff9f1a", "ff4d5f")):
        x = (k - 2) * 0.64
        bucket = [(-0.23, -0.32), (0.23, -0.32), (0.28, 0.22), (-0.28, 0.22)]
        outline((x, -0.5, -1.46), bucket, 0.36, mat(colour, 0.02, 0.1), 0.05)
        box((x, -0.5, -1.25), (0.58, 0.42, 0.1), mat("fff0d0", 0, 0.12), 0.03)
    for x, z, colour in ((0.02, 1.36, "ff3b5c"), (-0.66, 0.32, "2fa8ff"), (1.02, -0.2, "39d65a")):
        ball((x, -0.56, z), 0.235, polished(colour, 0.05, 0.12))
    shoot(OUT, 900, 4.75, -9, 7, 0.02, SAMPLES, ground=False)


def main():
    _, name, *arguments = ARGUMENTS
    globals()[name](*arguments)


if __name__ == "__main__":
    main()
