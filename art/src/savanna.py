"""Kingdom 8, Sunny Savanna: its buildings and its island. Level 0 is the ruin, 5 the finished building."""
from math import atan2, degrees

from land import *

STRAW, GRASS, EARTH, CLAY, CREAM, RED, TEAL = (
    "ffc858",
    "ffc93c",
    "b4472c",
    "e08a4c",
    "fff0d2",
    "e8443a",
    "17a79b",
)
LIGHT = (2.9, (1, 0.87, 0.62)), (1.2, (1, 0.5, 0.42)), (0.58, (0.95, 0.78, 0.78))


def petal(y, z, turn, near, long, wide, tone):
    """A shard that points away from the middle of a face, `turn` degrees from upright."""
    a, out = radians(turn), near + long / 2
    made = cone((0, 0, 0), wide, long, tone, wide * 0.16, 0.05, (0, turn, 0), 6, (1, 0.5, 1))
    made.location = out * sin(a), y, z + out * cos(a)


def crag(x, y, high, wide, tone, turn=0):
    """A block of red rock with grass on top."""
    cone((x, y, 0), wide, high, tone, wide * 0.78, 0.07, (0, 0, turn), 7)
    cone((x, y, high - 0.05), wide * 0.82, 0.13, GRASS, wide * 0.72, 0.05, (0, 0, turn), 7)


def crown(x, y, z, size):
    """Points that stand close together, so that its outline reads from afar."""
    cone((x, y, z), size * 0.82, size * 0.5, GOLD, size * 0.98, 0.02)
    ring((x, y, z + 0.04), size * 0.85, size * 0.11, GOLD)
    dome(x, y, size * 0.78, "c22a3a", 1.1, z + size * 0.3)
    for k in range(7):
        a = k * pi / 3.5
        right, front, turn = x + size * 0.9 * sin(a), y - size * 0.9 * cos(a), (0, 0, degrees(a))
        cone(
            (right, front, z + size * 0.36), size * 0.43, size * 0.85, GOLD, 0.02, 0.01, turn, 24, (1, 0.4, 1)
        )
        ball((right, front, z + size * 1.24), size * 0.13, GOLD)
        ball(
            (x + size * 0.96 * sin(a), y - size * 0.96 * cos(a), z + size * 0.36),
            size * 0.15,
            (RED, TEAL)[k % 2],
        )


def lion(level):
    if not level:
        crag(-0.9, 0.3, 0.9, 0.7, "c9603a")
        crag(0.7, 0.4, 0.6, 0.75, EARTH, 20)
        ball((0, -0.4, 0.62), 0.56, CLAY)
        ball((0.06, -1.02, 0.72), 0.13, "6a2a20")  # the face has slipped off
        for side in (-1, 1):
            ball((0.41 * side - 0.07, -0.25, 1.07 + 0.07 * side), 0.2, CLAY)
            ball((0.15 * side + 0.1, -0.86, 0.58 + 0.04 * side), 0.19, CLAY)
            ball((0.24 * side + 0.04, -0.8, 0.92 + 0.06 * side), 0.09, "8a3a2a")
        return rubble((CLAY, "c9603a", EARTH, GRASS), 81)
    size = 0.55 + 0.08 * level
    z = 0.9 + 0.26 * level
    stone, pale = ("c9704a", "d98a4e", "eda24c", "f9b24a", "ffb94a")[level - 1], "ffe0a8"
    for x, y, high, wide, tone in (  # the rock that it is carved out of
        (0, 0.45, 1.6, 1.05, EARTH),
        (-1.0, 0.4, 1.35, 0.72, "c9603a"),
        (1.05, 0.4, 1.5, 0.72, "b9533a"),
        (-1.6, 0.0, 0.8, 0.5, EARTH),
        (1.65, -0.05, 0.95, 0.48, "c9603a"),
    )[: 2 + level]:
        crag(x, y, high * (0.7 + 0.08 * level), wide, tone, 90 * x)
    for k in range(-3, 4):  # its chest is a cliff
        high, tone = z * (0.92 - 0.1 * abs(k)) * (1 - 0.08 * (k % 2)), ("c9552f", "a63a26", "dc7040")[k % 3]
        where = (k * 0.42 * size, -0.5 + 0.06 * k * k, 0)
        cone(where, 0.36 * size, high, tone, 0.27 * size, 0.04, (0, 0, 25 * k), 6)
    if level > 3:
        crag(-1.02, -0.42, 0.95, 0.34, "c9603a", 20)
        crag(1.05, -0.4, 1.2, 0.36, "c9603a", 10)
    lion_mane(z, size, level)
    lion_face(z, size, stone, pale, level)
    for side in (-1, 1) if level > 2 else ():
        lion_paw(side, stone)
    if level > 3:
        doorway(0, -1.22, 0.6, 0.72, GOLD, WINDOW)
        for side in (-1, 1):
            cone((side * 1.42, -1.0, 0), 0.16, 0.4, CREAM, 0.12)
            flame(side * 1.42, -1.0, 0.38, 1.1)
    if level == 5:
        crown(0, -0.1, z + size * 1.04, size * 0.68)


def lion_mane(z, size, level):
    mane = (
        (1.3, 0.12, ("8f2c1c", "a63a24")),
        (0.98, -0.06, ("c2502a", "d9622c")),
        (0.62, -0.2, ("ee7c2e", "f58c38")),
    )
    for row, (long, y, tones) in enumerate(mane[:level]):
        for k in range(15):
            turn = (k + 0.5 * row) * 24
            far = size * long * (0.92 - 0.26 * cos(radians(turn)))  # longer towards the chest
            petal(y, z, turn, size * 0.72, far, size * 0.48, tones[k % 2])


def lion_face(z, size, stone, pale, level):
    ball((0, -0.2, z), size, stone, (1, 0.8, 0.96))
    front = -0.2 - size * 0.8
    ball((0, front + 0.1, z + size * 0.12), size * 0.24, stone, (1, 1, 2))  # the bridge of the nose
    for side in (-1, 1):
        ball((side * size * 0.76, -0.25, z + size * 0.78), size * 0.32, stone, (1, 0.6, 1))
        ball((side * size * 0.76, -0.25 - size * 0.14, z + size * 0.76), size * 0.2, "9c3420", (1, 0.5, 1))
        where = (side * size * 0.24, front, z - size * 0.36)
        ball(where, size * 0.32, pale if level > 2 else stone, (1.1, 1, 0.9))
        x, y, up = side * size * 0.42, front + size * 0.15, z + size * 0.18
        ball((x, y, up), size * 0.19, "fff6e0" if level > 2 else "8a3a2a", (1, 0.8, 1))
        if level > 2:
            ball((x - side * 0.02, y - size * 0.1, up), size * 0.13, "3a1a14", (1, 0.6, 1))
            ball((x + 0.03, y - size * 0.17, up + size * 0.06), size * 0.04, mat("ffffff", 0, 0.6))
        ball((x, y + 0.02, up + size * 0.27), size * 0.22, "9c3420", (1, 0.5, 0.3), (0, -side * 2.5, 0))
    ball((0, front + size * 0.04, z - size * 0.62), size * 0.22, pale if level > 2 else stone)
    ball((0, front - size * 0.22, z - size * 0.12), size * 0.2, "5b2018", (1.3, 0.7, 0.75))


def lion_paw(side, stone):
    cone((side * 0.66, -0.9, -0.17), 0.29, 0.95, stone, turn=(90, 0, 0))
    ball((side * 0.66, -1.35, 0.26), 0.35, stone, (1.1, 1, 0.85))
    for k in (-1, 0, 1):
        ball((side * 0.66 + k * 0.22, -1.6, 0.16), 0.17, "ffcf7e")


def rondavel(x, y, size, wall, layers=2, band=False, knob=GOLD):
    """A round hut under layers of straw."""
    cone((x, y, 0), 0.76 * size, 0.9 * size, wall, 0.72 * size)
    for k in range(14) if band else ():
        a = k * pi / 7
        where = x + 0.75 * size * sin(a), y - 0.75 * size * cos(a), 0.4 * size
        shape = (-0.15 * size, 0), (0.15 * size, 0), (0, 0.22 * size)
        outline(where, shape, 0.05, (RED, TEAL)[k % 2], 0, (0, 0, degrees(a)))
    arch(x, y - 0.77 * size, 0.42 * size, 0.66 * size, "7a3324")
    for k in range(layers):
        low, high = (1.04 - 0.86 * k / layers) * size, (1.04 - 0.86 * (k + 1) / layers) * size
        up = (0.8 + 0.9 * k / layers) * size
        profile = ((low * 0.9, -0.03), (low, 0), (low * 0.97, 0.07 * size), (high * 0.8, 1.1 * size / layers))
        lathe((x, y, up), profile, (STRAW, "f0a43c"), 48, 24)
    ball((x, y, 1.76 * size), 0.12 * size, knob)
    cone((x, y, 1.7 * size), 0.05 * size, 0.32 * size, knob, 0.01, 0)


def hut(level):
    if not level:
        cone((0, 0, 0), 0.85, 0.4, CLAY, 0.82)
        roof = lathe((0.15, 0.05, 0.4), ((0.95, 0), (0.93, 0.08), (0.3, 0.45)), (STRAW, "f0a43c"), 48, 24)
        roof.rotation_euler = 0.2, 0.25, 0
        return rubble((CLAY, STRAW, CREAM, WOOD), 83)
    wall, knob = (CLAY, WOOD) if level < 3 else (CREAM, GOLD)
    rondavel(0, 0, 0.86 + 0.07 * level, wall, min(level, 3), level > 2, knob)
    if level > 1:
        jar(1.05, -0.75)
        jar(1.32, -0.5, EARTH, 0.8)
    fence = [
        (-1.42 * sin(0.42 + 0.21 * k), -1.42 * cos(0.42 + 0.21 * k)) for k in range(5 if level > 2 else 0)
    ]
    for number, post in enumerate(fence):
        cone((*post, 0), 0.045, 0.36 + 0.06 * (number % 2), WOOD, bevel=0.01)
    for post, following in zip(fence, fence[1:]):
        beam((*post, 0.24), (*following, 0.24), 0.03, STRAW)
    if level > 3:
        rondavel(1.3, 0.45, 0.62, "f0a860", 2, True)
    if level == 5:
        rondavel(-1.32, 0.4, 0.66, "f0a860", 2, True)
        flag(0, 0, 2.2, RED, 0.62)
        for side in (-1, 1):
            cone((side * 0.62, -1.15, 0), 0.05, 0.6, WOOD, bevel=0)
            flame(side * 0.62, -1.15, 0.55, 0.7)


def drum(x, y, size, body, cords=True, z=0.0):
    """A goblet drum with its cords in a zigzag."""
    profile = (0.66, 0), (0.56, 0.12), (0.46, 0.6), (0.5, 0.8), (0.9, 1.02), (1, 1.16), (1, 1.86)
    lathe((x, y, z), [(size * away, size * up) for away, up in profile], body)
    trim = GOLD if cords else WOOD
    for up, radius in ((0.03, 0.66), (0.78, 0.52), (1.8, 1.02)):
        ring((x, y, z + size * up), size * radius, size * 0.06, trim)
    dome(x, y, size, CREAM, 0.1, z + size * 1.84)
    for k in range(20 if cords else 0):
        a, lean = (k + 0.5) * pi / 10, 0.24 * (-1) ** k
        made = box((0, 0, 0), (0.07 * size, 0.05, 0.62 * size), CREAM, 0)
        made.location = x + 0.995 * size * sin(a), y - 0.995 * size * cos(a), z + 1.47 * size
        made.rotation_euler = -0.04, lean, a


def drums(level):
    if not level:
        drum(-0.3, 0.2, 0.55, "a8623a", False, -0.5)
        cone((0.85, -0.6, 0.2), 0.45, 0.5, RED, 0.4, turn=(80, 0, 40))
        return rubble((RED, CREAM, WOOD, TEAL), 85)
    size = 0.76 + 0.07 * level
    drum(0, 0, size, ("a8623a", "c2502f", RED, RED, RED)[level - 1], level > 1)
    doorway(0, -size * 0.64, 0.46, 0.7, GOLD if level > 2 else WOOD, "5b2018")
    for x, y, small, tone in (
        (1.15, -0.45, 0.36, TEAL),
        (-1.15, -0.4, 0.42, "f08a2c"),
        (1.35, 0.35, 0.6, TEAL),
        (-1.3, 0.4, 0.55, "8a4bf0"),
    )[: level - 1]:
        drum(x, y, small, tone)
    if level == 5:
        for side in (-1, 1):  # the sticks
            cone((side * 0.42, -0.1, size * 1.92), 0.07, 0.8, WOOD, bevel=0.01, turn=(0, side * 42, 0))
            ball((side * 0.74, -0.1, size * 1.92 + 0.75), 0.17, CREAM)


def lookout(level):
    if not level:
        for x, y, tall in ((-0.6, -0.4, 0.9), (0.6, -0.4, 0.5), (-0.6, 0.5, 0.6), (0.6, 0.5, 1.1)):
            cone((x, y, 0), 0.08, tall, WOOD)
        box((0.1, 0.1, 0.15), (1.3, 1.0, 0.1), "c98d52", 0.03, (8, 14, 6))
        return rubble((WOOD, STRAW, RED, "c98d52"), 87)
    high, wide = 0.45 + 0.24 * level, 0.92 + 0.05 * level
    for x in (-1, 1):
        for y in (-1, 1):  # the stilts lean inwards
            made = cone((0, 0, 0), 0.09, high + 0.1, WOOD, 0.075)
            made.location = x * wide * 0.52, y * wide * 0.42, high / 2
            made.rotation_euler = y * 0.12, -x * 0.12, 0
    for lean in (-1, 1) if level > 1 else ():
        long = (high**2 + wide**2) ** 0.5 * 0.86
        made = box((0, 0, 0), (0.07, 0.06, long), "c98d52", 0.01)
        made.location, made.rotation_euler = (0, -wide * 0.5, high * 0.48), (0, lean * atan2(wide, high), 0)
    box((0, 0, high), (wide + 0.3, wide + 0.1, 0.12), "c98d52", 0.03)
    top = high + 0.11
    if level > 1:
        box((0, 0.05, top), (wide * 0.78, wide * 0.66, 0.62), CLAY if level < 3 else CREAM)
        box((0, -wide * 0.3, top), (0.28, 0.08, 0.46), "5b2018", 0.02)
    else:
        cone((-0.4, 0.1, top), 0.05, 0.62, WOOD)
        cone((0.4, 0.1, top), 0.05, 0.62, WOOD)
    for k in range(min(level, 3)):
        roof = wide * (1.32 - 0.3 * k), wide * (1.2 - 0.3 * k), 0.62
        hip(
            (0, 0.03, top + 0.58 + 0.26 * k),
            roof,
            ((STRAW, "f0a43c") if level < 3 else ("12948c", "1fb3a6"))[k % 2],
        )
    tip = top + 1.18 + 0.26 * (min(level, 3) - 1)
    for k in range(round(high / 0.17)):  # the ladder
        box((wide * 0.28, -wide * 0.57 - 0.03 * k, high - 0.1 - k * 0.17), (0.34, 0.06, 0.05), STRAW, 0.01)
    for side in (-0.17, 0.17):
        where = (wide * 0.28 + side, -wide * 0.57 - 0.09 * high, 0)
        box(where, (0.05, 0.05, high + 0.1), "c98d52", 0.01, (-10, 0, 0))
    if level > 2:
        for k in range(9):
            cone((-wide * 0.6 + wide * 0.15 * k, -wide * 0.52, top), 0.03, 0.26, WOOD, bevel=0)
        box((0, -wide * 0.52, top + 0.24), (wide * 1.28, 0.06, 0.06), RED, 0.01)
    if level > 3:
        cone((-1.35, -0.2, 0), 0.06, 1.0, WOOD)
        cone((-1.05, -0.2, 0), 0.05, 1.0, WOOD)
        box((-1.2, -0.2, 0.98), (0.5, 0.1, 0.08), RED, 0.02)
        cone((-1.2, -0.24, 0.55), 0.26, 0.06, GOLD, turn=(90, 0, 0))  # the gong
    if level == 5:
        flag(0, 0.03, tip - 0.06, RED, 0.62)
        for side in (-1, 1):
            ball((side * wide * 0.62, -wide * 0.54, top + 0.42), 0.1, mat("ffb03a", 0, 1))
        for k in range(3):  # shields
            ball(((k - 1) * 0.42, -wide * 0.58, top + 0.05), 0.17, (RED, STRAW, RED)[k], (0.8, 0.3, 1.25))


def baobab(level):
    bark = "cf9472"
    if not level:
        cone((0, 0, 0), 0.9, 0.8, bark, 0.74, 0.06, sides=11)
        cone((0, 0, 0.76), 0.62, 0.08, "f0c090", sides=11)
        cone((0.9, -0.8, 0.1), 0.3, 1.2, bark, 0.22, 0.05, (0, 80, 20), 9)
        return rubble((bark, "7fae3c", WOOD, CREAM), 89)
    size, high = 0.66 + 0.05 * level, 1.1 + 0.22 * level
    profile = ((1.32, 0), (1.08, 0.08), (0.98, 0.25), (1.0, 0.45), (0.86, 0.68), (0.62, 0.9), (0.4, 1.04))
    lathe((0, 0, 0), [(size * away, high * up) for away, up in profile], bark, 24)
    for k in range(7):
        a = k * 0.9
        ball((size * 1.1 * cos(a), size * 1.1 * sin(a), 0.08), 0.24, bark, (1.2, 1, 0.8))
    for k in range(3 + level):  # short thick branches, each with a tuft of leaves
        a, lean = k * 2.4 + 0.5, (12, 62, 40)[k % 3]
        long = 0.62 + 0.075 * level
        out, up, start = sin(radians(lean)) * long, cos(radians(lean)) * long, size * 0.5 * sin(radians(lean))
        made = cone((0, 0, 0), 0.24, long, bark, 0.1, 0.02)
        made.location = (start + out / 2) * cos(a), (start + out / 2) * sin(a), high * 0.92 + up / 2
        made.rotation_euler = 0, radians(lean), a
        for n in range(3):
            x, y = (start + out) * cos(a) + 0.17 * cos(n * 2.1), (start + out) * sin(a) + 0.17 * sin(n * 2.1)
            ball(
                (x, y, high * 0.94 + up), 0.2 + 0.012 * level, ("5f9e2e", "78b436", "8cc444")[n], (1, 1, 0.7)
            )
    doorway(0, -size * 1.06, 0.5, 0.74, GOLD if level > 2 else WOOD, "5b2018")
    for side in (-1, 1) if level > 1 else ():
        window(side * size * 0.55, -size * 0.86, high * 0.45, 0.2, 0.26, side * 34)
    if level > 2:
        floor, rail = high * 0.58, size * 1.16
        cone((0, 0, floor), size * 1.2, 0.1, "c98d52")
        ring((0, 0, floor + 0.3), rail, 0.035, RED)
        for k in range(14):
            cone((rail * cos(k * pi / 7), rail * sin(k * pi / 7), floor + 0.08), 0.028, 0.24, WOOD, bevel=0)
    if level > 3:
        rondavel(1.4, 0.1, 0.6, CREAM, 2, True)
        window(0, -size * 0.86, high * 0.68, 0.2, 0.26)
    if level == 5:
        for k in range(7):
            a = radians(-60 + 20 * k)
            lamp = mat(("ffc04a", "ff7a4a")[k % 2], 0, 0.9)
            ball((size * 1.22 * sin(a), -size * 1.22 * cos(a), high * 0.54), 0.09, lamp)
        flag(0, 0, high + 1.05, RED, 0.6)
        jar(0.72, -1.2)
        jar(0.98, -1.0, TEAL, 0.8)


BUILDINGS = {  # size, turn
    "hut": (hut, 1.35, 0),
    "drums": (drums, 1.18, 0),
    "lookout": (lookout, 1.22, 0),
    "baobab": (baobab, 1.4, 0),
    "lion": (lion, 1.55, 20),
}


def acacia(right, away, level, size, lean):
    """Two flat crowns on a forked trunk."""
    x, y, z = at(right, away, level * STEP)
    for dx, up, wide, turn, tone in ((-0.3, 1.0, 0.62, -20, "5c9a2a"), (0.34, 1.3, 0.85, 17, "72b032")):
        dx *= lean * size
        trunk = cone(
            (0, 0, 0), 0.1 * size, up * size * 1.08, "8a4a2c", 0.05 * size, 0.01, (0, turn * lean, 0)
        )
        trunk.location = x + dx * 0.55, y, z + up * size * 0.5
        wide *= size
        profile = (0.02, -0.02), (0.8, 0), (1, 0.08), (0.9, 0.2), (0.55, 0.32), (0.01, 0.38)
        bough = [(away * wide, high * wide) for away, high in profile]
        lathe((x + dx * 1.1, y, z + up * size), bough, mat(tone, dull=True))
        for k in range(7):
            a = k * 0.9
            spot = x + dx * 1.1 + wide * 0.72 * cos(a), y + wide * 0.72 * sin(a), z + (up + 0.13) * size
            ball(spot, wide * 0.34, mat(("68a62e", "80bc38")[k % 2], dull=True), (1, 1, 0.42))


def tuft(right, away, level, size=1.0):
    for k in range(4):
        x, y, z = at(right + (k - 1.5) * 0.1 * size, away, level * STEP)
        high, tone = ((0.44, "ffe98a"), (0.6, "ee9a2a"))[k % 2]
        cone((x, y, z), 0.085 * size, high * size, tone, 0.005, 0, (0, (k - 1.5) * 14, 0), 8)


def giraffe():
    tone, spot = "ffbe4a", "a8522a"
    for x in (-0.22, 0.22):
        for y in (-0.1, 0.1):
            cone((x, y, 0), 0.05, 0.64, tone, 0.065)
    ball((0, 0, 0.74), 0.27, tone, (1.3, 0.8, 0.85))
    cone((0.36, 0, 0.72), 0.15, 1.0, tone, 0.085, turn=(0, 14, 0))
    ball((0.56, 0, 1.74), 0.14, tone, (1.3, 0.9, 0.9), (0, 20, 0))
    ball((0.72, 0, 1.68), 0.095, "ffe6b8")
    for y in (-1, 1):
        cone((0.5, y * 0.06, 1.82), 0.02, 0.16, spot, bevel=0)
        ball((0.5, y * 0.06, 1.99), 0.04, spot)
        ball((0.44, y * 0.15, 1.8), 0.06, tone, (1, 1.5, 0.6))
        ball((0.62, y * 0.115, 1.78), 0.03, "2a1410")
        for x, z in ((-0.2, 0.78), (0, 0.68), (0, 0.88), (0.18, 0.76)):
            ball((x, y * 0.18, z), 0.075, spot, (1, 0.6, 1))
        for k in range(4):  # up the neck
            ball((0.3 + 0.053 * k, y * (0.1 - 0.01 * k), 1.0 + 0.19 * k), 0.06 - 0.006 * k, spot, (1, 0.6, 1))


def elephant():
    """It bathes and blows water into the air."""
    grey, pale = "98a0c8", "b8bede"
    for x in (-0.24, 0.22):
        for y in (-0.16, 0.16):
            cone((x, y, 0), 0.12, 0.4, grey, 0.13)
    ball((0, 0, 0.56), 0.38, grey, (1.2, 0.9, 0.9))
    ball((0.46, 0, 0.76), 0.28, grey)
    for y in (-1, 1):
        ball((0.34, y * 0.28, 0.78), 0.26, pale, (0.8, 0.25, 1.1), (0, 0, y * 28))
        cone((0.66, y * 0.13, 0.48), 0.04, 0.22, "fff6e0", 0.01, turn=(0, 125, 0))
        ball((0.66, y * 0.16, 0.85), 0.035, "2a1430")
    for k in range(8):
        a = k * 0.33
        ball((0.7 + 0.3 * sin(a), 0, 0.88 - 0.26 * cos(a) + 0.03 * k), 0.105 - 0.006 * k, grey)
    for k in range(9):
        drop = 0.86 + 0.055 * k, 0.07 * sin(k * 2.4), 1.42 + 0.5 * sin(k * 0.38) - 0.02 * k
        ball(drop, 0.04 + 0.012 * (k % 3), mat("8fdcfa", 0, 0.3))


def island():
    terraces(
        ("ffc23a", "ffca45", "ffd352"),
        "e08a2c",
        ("c2502f", "ad4129", "d4643a", "98361f"),
        "f0a060",
        17,
        roots=("a8432a", "8a3420", "6e2818"),
        stairs=("ffe6bc", "f0c48c"),
        rock_sides=8,
    )
    disc(0.25, -3.65, 0, 0.06, 2.1, 1.2, "b4623a", bevel=0.02)  # the water hole
    disc(0.25, -3.65, 0, 0.08, 1.85, 1.0, mat("2fb8dc"), bevel=0.02)
    for r, a, l, s, lean in (
        (-5.9, -0.7, 0, 1.45, 1),
        (5.9, -0.6, 0, 1.5, -1),
        (-5.1, 3.3, 1, 1.45, -1),
        (5.1, 3.3, 1, 1.5, 1),
        (-3.5, 5.6, 2, 1.4, -1),
        (3.5, 5.6, 2, 1.45, 1),
    ):
        acacia(r, a, l, s, lean)
    draw = random.Random(3)
    for away, level, wide, deep in TERRACES:
        for k in range(-13, 14):
            r, a = edge(k * 0.1 + draw.uniform(-0.03, 0.03), away, wide, deep, 0.93)
            if abs(r) > 0.9:
                tuft(r, a, level, draw.uniform(0.6, 1.0))
    place(elephant, at(0.95, -3.5, -0.12), 1.35, AZIMUTH + 202)
    place(giraffe, at(1.42, 0.3, STEP), 1.4, AZIMUTH + 200)
