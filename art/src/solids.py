"""More solids for the kingdoms: turned shapes and what their buildings have in common."""
from mathutils import Vector

from buildings import *
from kit import *

ONION = (
    (0.74, 0),
    (0.93, 0.14),
    (1.04, 0.36),
    (1.03, 0.58),
    (0.9, 0.84),
    (0.66, 1.08),
    (0.4, 1.28),
    (0.2, 1.46),
    (0.09, 1.66),
    (0.01, 1.9),
)


def skin(rows, materials, kind=lambda side, row: 0, closed=True, lid=False, sharp=50):
    """A smooth surface over rows of points, from the bottom up.

    `kind` tells which of the materials a face has, `sharp` from how many degrees on a fold is an edge.
    """
    sides, reach = len(rows[0]), len(rows[0]) - (not closed)
    spots = [(side, row) for row in range(len(rows) - 1) for side in range(reach)]
    faces = [[row * sides + side, row * sides + (side + 1) % sides] for side, row in spots]
    faces = [(left, right, right + sides, left + sides) for left, right in faces]
    if lid:
        faces.append(range((len(rows) - 1) * sides, len(rows) * sides))
    made = shape([point for row in rows for point in row], faces)
    for material in materials:
        made.data.materials.append(mat(material) if isinstance(material, str) else material)
    for polygon, spot in zip(made.data.polygons, spots + [(0, 0)]):
        polygon.material_index, polygon.use_smooth = kind(*spot), True
    made.data.use_auto_smooth, made.data.auto_smooth_angle = True, radians(sharp)
    return made


def lathe(where, profile, materials, sides=48, stripes=0):
    """Turns a line of (radius, height) round the upright axis; two materials make stripes."""
    if not isinstance(materials, (list, tuple)):
        materials = [materials]
    turns = [2 * pi * k / sides for k in range(sides)]
    rows = [[(radius * cos(turn), radius * sin(turn), z) for turn in turns] for radius, z in profile]
    made = skin(rows, materials, lambda side, row: side * stripes // sides % 2 if stripes else 0)
    made.location = where
    return made


def bough(points, material, kind="NURBS"):
    """A branch, a root or a wire through points of (x, y, z, radius); one of the kind 'POLY' has corners."""
    data = bpy.data.curves.new("bough", "CURVE")
    data.dimensions, data.bevel_depth, data.bevel_resolution, data.use_fill_caps = "3D", 1, 7, True
    line = data.splines.new(kind)
    line.points.add(len(points) - 1)
    for spot, (x, y, z, radius) in zip(line.points, points):
        spot.co, spot.radius = (x, y, z, 1), radius
    line.use_endpoint_u, line.order_u, line.resolution_u = True, 3, 10
    data.materials.append(mat(material) if isinstance(material, str) else material)
    made = bpy.data.objects.new("bough", data)
    SCENE.collection.objects.link(made)
    return made


def beam(start, end, thick, material, top=None):
    """A round bar from one point to another."""
    start, end = Vector(start), Vector(end)
    made = cone((0, 0, 0), thick, (end - start).length, material, top, 0, sides=20)
    made.location, made.rotation_euler = (start + end) / 2, (end - start).to_track_quat("Z", "Y").to_euler()


def onion(x, y, z, radius, colour, stripes=None):
    """A dome with a golden knob."""
    profile = [(away * radius, up * radius) for away, up in ONION]
    lathe((x, y, z), profile, [colour, stripes] if stripes else colour, stripes=16 if stripes else 0)
    ball((x, y, z + 1.92 * radius), 0.07 + 0.06 * radius, GOLD)
    cone((x, y, z + 1.9 * radius), 0.03 + 0.02 * radius, 0.3 + 0.25 * radius, GOLD, 0.005, 0)


def spire(x, y, base, high, radius, wall, roof, tall=2.3, trim=PALE):
    """A round tower with a pointed roof, `tall` times as high as the tower is thick."""
    top = base + high + 0.13 + 0.1 * radius
    cone((x, y, base), radius * 1.06, high, wall, radius)
    cone((x, y, base + high), radius * 1.22, 0.14 + 0.1 * radius, trim)
    cone((x, y, top), radius * 1.3, radius * tall, roof, 0.02)
    ball((x, y, top + 0.03 + radius * tall), 0.08, GOLD)


def arch(x, y, wide, high, colour=DARK, up=0):
    """A doorway with a round top."""
    box((x, y, up), (wide, 0.08, high - wide / 2), colour, 0.01)
    cone((x, y, up + high - wide / 2 - 0.035), wide / 2 - 0.002, 0.07, colour, bevel=0.01, turn=(90, 0, 0))


def doorway(x, front, wide, high, frame, door=DARK, up=0):
    """An arched door in its frame."""
    arch(x, front, wide, high, frame, up)
    arch(x, front - 0.045, wide - 0.13, high - 0.1, door, up)


def porthole(x, y, z, away, turn, size, light=WINDOW, rim=GOLD, lean=0):
    """A round window in a round wall, `away` from the wall's middle."""
    for wide, out, tone in ((1.32, 0, rim), (1, 0.05, light)):
        reach, a = away + out, radians(turn)
        where = (x + reach * sin(a), y - reach * cos(a), z - 0.06)
        cone(where, size * wide, 0.12, tone, turn=(90 - lean, 0, turn))


def flame(x, y, z, size=1.0):
    """A fire in a golden bowl."""
    tongue = ((0.1, 0), (0.17, 0.1), (0.16, 0.2), (0.08, 0.36), (0.01, 0.52))
    cone((x, y, z), 0.12 * size, 0.12 * size, GOLD, 0.2 * size)
    for wide, high, front, colour, glow in ((1, 1, 0, "ff7a1f", 0.55), (0.6, 0.62, 0.09, "ffd84a", 0.9)):
        profile = [(away * size * wide, up * size * high) for away, up in tongue]
        lathe((x + front * 0.5 * size, y - front * size, z + 0.1 * size), profile, mat(colour, 0, glow), 24)


def dome(x, y, size, material, high=1.0, up=0):
    """The upper half of a ball."""
    profile = [(size * cos(k * pi / 24), size * high * sin(k * pi / 24)) for k in range(13)]
    lathe((x, y, up), profile, material)


def star(x, y, z, size, turn=20):
    points = [
        ((1, 0.45)[k % 2] * size * sin(k * pi / 5), (1, 0.45)[k % 2] * size * cos(k * pi / 5))
        for k in range(10)
    ]
    outline((x, y, z), points, size / 3, mat("ffe27a", 0.1, 1.4), 0.02, (0, 0, turn))


def jar(x, y, colour="c9603a", size=1.0):
    profile = ((0.08, 0), (0.2, 0.14), (0.2, 0.28), (0.08, 0.42), (0.12, 0.48))
    lathe((x, y, 0), [(radius * size, up * size) for radius, up in profile], colour)


def place(build, where, size=1.0, turn=0, *arguments):
    """Builds a thing round the origin and sets it down elsewhere."""
    known = set(bpy.data.objects)
    build(*arguments)
    holder = bpy.data.objects.new("holder", None)
    SCENE.collection.objects.link(holder)
    for made in set(bpy.data.objects) - known:
        if made is not holder and made.parent is None:
            made.parent = holder
    holder.location, holder.scale, holder.rotation_euler[2] = where, (size,) * 3, radians(turn)
