"""Kingdom 9, Whisper Woods: its buildings and its island. Level 0 is the ruin, 5 the finished building."""
from land import *

BARK, PITH, TEAL, COPPER, CREAM, PLUM = "a0603c", "d99a5e", "1f9aa0", "e8682c", "fbe8c8", "7a4bc0"
LEAVES = ("e2582a", "ee7434"), ("f0862e", "ffa445"), ("f6a636", "ffc35a"), ("cf4630", "e5643c")
GLOW, LAMP, HOLLOW = mat("22c2b4", 0, 0.4), mat("ffd977", 0, 1.6), mat("4a2c24", dull=True)
LIGHT = (2.9, (1, 0.82, 0.6)), (1.3, (0.4, 0.85, 0.95)), (0.62, (0.64, 0.8, 0.9))


def trunk(radius, high):
    """Hollow, wide at the foot and where its branches begin."""
    profile = (
        (1.5, 0),
        (1.22, 0.12),
        (1.02, 0.3),
        (0.92, 0.55),
        (0.94, 0.8),
        (1.12, 1),
        (0.9, 1.06),
        (0.01, 1.08),
    )
    made = lathe((0, 0, 0), [(away * radius, up * high) for away, up in profile], BARK, 96)
    for corner in made.data.vertices:
        fold = 1 + 0.06 * sin(9 * math.atan2(corner.co.y, corner.co.x) + 1.5 * corner.co.z)
        corner.co.x, corner.co.y = corner.co.x * fold, corner.co.y * fold


def leaves(x, y, z, size, tone=0, side=1):
    """A cloud of copper leaves, brighter above."""
    for dx, dy, up, wide, light in (
        (0, 0, 0.08, 0.8, 0),
        (-0.6, 0, -0.14, 0.52, 0),
        (0.62, 0, -0.18, 0.46, 0),
        (0.1, -0.4, -0.2, 0.5, 0),
        (0.32, -0.1, 0.34, 0.54, 1),
        (-0.34, -0.04, 0.36, 0.44, 1),
        (-0.56, -0.36, 0.02, 0.34, 1),
    ):
        where = x + side * dx * size, y + dy * size, z + up * size
        ball(where, wide * size, mat(LEAVES[tone % 4][light], dull=True), (1, 1, 0.88))


def lit(away, turn, z, wide=0.18, high=0.3, x=0, y=0):
    """A window with a round top in a round wall, whose middle is x, y."""
    right, front = sin(radians(turn)), -cos(radians(turn))
    for more, out, tone in ((0.05, away, DARK), (0, away + 0.045, WINDOW)):
        spot = x + out * right, y + out * front
        box((*spot, z - more), (wide + 2 * more, 0.1, high + more), tone, 0.01, (0, 0, turn))
        cone((*spot, z + high - 0.047), wide / 2 + more - 0.002, 0.094, tone, turn=(90, 0, turn), bevel=0.01)


def cap(x, y, z, radius, high, colour, spots=CREAM, seed=0):
    """A mushroom's cap."""
    profile = [(radius * 0.3, 0.04 * high), (radius * 0.94, -0.03 * high), (radius, 0.06 * high)]
    profile += [(radius * cos(k * pi / 20), high * (0.06 + 0.94 * sin(k * pi / 20))) for k in range(1, 11)]
    lathe((x, y, z), profile, colour)
    for k in range(11) if spots else ():
        up, turn = (0.32, 0.62, 1.0)[k % 3], k * 2.4 + seed
        out, size = radius * cos(up) * 0.97, radius * (0.15, 0.12, 0.17)[k % 3]
        ball((x + out * cos(turn), y + out * sin(turn), z + high * (0.04 + 0.92 * sin(up))), size, spots)


def toadstool(x, y, z=0, size=1.0):
    """A small one that glows."""
    cone((x, y, z), 0.07 * size, 0.3 * size, "e6fff4", 0.05 * size, 0.02)
    cap(x, y, z + 0.26 * size, 0.2 * size, 0.2 * size, GLOW, None)


def lantern(x, y, high=0.6, z=0):
    """It stands, or hangs from what is above it."""
    cone((x, y, z + min(high, 0)), 0.035, abs(high), WOOD, bevel=0.01)
    up = z + high + (0.1 if high > 0 else -0.1)
    ball((x, y, up), 0.13, LAMP, (1, 1, 1.15))
    cone((x, y, up + 0.1), 0.15, 0.12, TEAL, 0.02, 0.01)


def oak(level):
    if not level:
        trunk(0.95, 1)
        cone((0, 0, 0.98), 0.86, 0.12, PITH)
        cone((0, 0, 1), 0.56, 0.13, HOLLOW)
        for k, up in enumerate((0.7, 0.35, 0.9, 0.45)):
            cone(
                (0.84 * cos(k * 1.5 + 1), 0.84 * sin(k * 1.5 + 1), 0.85), 0.24, up, BARK, 0.03, 0.03, sides=7
            )
        bough(((0.6, -1.3, 0.3, 0.3), (1.3, -1.0, 0.3, 0.26), (1.9, -0.4, 0.5, 0.12)), BARK)
        leaves(-1.35, -0.6, 0.2, 0.42)
        arch(0.1, -1.36, 0.5, 0.7)
        return rubble((BARK, PITH, TEAL, "6a6378"), 91)
    radius, high, grown = 0.5 + 0.075 * level, 0.95 + 0.28 * level, 0.5 + 0.1 * level
    trunk(radius, high)
    for turn in (-52, -14, 22, 90, 158, 194, 232):  # roots
        x, y = radius * cos(radians(turn)), radius * sin(radians(turn))
        bough(
            ((x * 0.7, y * 0.7, 0.8, 0.2), (x * 1.4, y * 1.4, 0.22, 0.19), (x * 2.2, y * 2.2, 0, 0.04)), BARK
        )
    for k, turn in enumerate((0, 36, -36, 68, -68)[: (1, 3, 3, 5, 5)[level - 1]]):  # the crown: five points
        x, up = sin(radians(turn)) * grown, cos(radians(turn)) * grown
        size = (0.92, 0.82, 0.82, 0.66, 0.66)[k] * (grown if level > 1 else 1)
        root = (x * 0.25, 0.2, high - 0.3, 0.3) if level > 1 else (0, 0, high - 0.3, 0.6)
        top = x * 1.7, 0.3, high + 0.35 + up * 1.95
        bough((root, (x * 1.1, 0.25, high + 0.35 + up * 0.55, 0.2), (*top, 0.12)), BARK)
        leaves(*top, size, (0, 1, 1, 3, 3)[k], (-1) ** k)
        if level > 3:
            tip = top[0] + 0.75 * size * sin(radians(turn)), 0.25, top[2] + size * (1.34 if k else 1.42)
            bough(((*top, 0.42 * size), (*tip, 0.03)), GOLD)
            ball(tip, 0.1, mat("ffc84a", 0, 0.7) if level > 4 else GOLD)
    front = -radius * 1.3
    cone((0, front + 0.3, 0.3), 0.42, 0.5, PITH, turn=(90, 0, 0))
    box((0, front + 0.3, 0), (0.83, 0.5, 0.56), PITH)
    doorway(0, front, 0.6, 0.86, DARK, TEAL if level > 1 else WOOD)
    ball((0.14, front - 0.09, 0.36), 0.04, GOLD)
    for k in range(2):
        cone((0, front - 0.02 - 0.06 * k, 0), 0.5 - 0.1 * k, 0.06 + 0.06 * k, (CREAM, PITH)[k])
    for turn in (42, -42, 0)[: level + 1]:
        lit(radius * 0.97, turn, high * 0.58, 0.15 + 0.01 * level, 0.2 + 0.03 * level)
    if level > 1:  # the palace between the branches
        wide, tall = 0.26 + 0.03 * level, 0.3 + 0.1 * level
        cone((0, 0, high * 1.04), radius * 0.92, 0.12, PITH)
        spire(0, -0.3, high, tall, wide, CREAM, TEAL, 2.5, GOLD if level > 2 else PITH)
        lit(wide, 0, high + tall * 0.4, 0.15, 0.2, 0, -0.3)
    if level > 2:
        ring((0, 0, high - 0.02), radius * 1.12, 0.1, GOLD)
        for side in (-1, 1)[: level - 2]:
            x, up = side * radius * 1.14, high * 0.52
            cone((x, -0.3, up - 0.4), 0.04, 0.42, PITH, 0.28)
            spire(x, -0.3, up, 0.55, 0.27, CREAM, TEAL, 2.5, GOLD)
            lit(0.27, side * 12, up + 0.14, 0.11, 0.17, x, -0.3)
    if level == 5:
        for k in range(7):  # jewels
            turn = radians((k - 3) * 27)
            ball((radius * 1.2 * sin(turn), -radius * 1.2 * cos(turn), high), 0.08, (LAMP, GLOW)[k % 2])
        lantern(-0.72, front - 0.25)
        lantern(0.72, front - 0.25)


def mushroom(level):
    if not level:
        cone((0, 0, 0), 0.62, 0.6, CREAM, 0.55)
        cone((0, 0, 0.58), 0.4, 0.06, HOLLOW)
        cap(0.85, -0.75, 0.3, 0.75, 0.5, COPPER)
        return rubble((CREAM, COPPER, PITH, "8d87b5"), 93)
    size, high = 0.5 + 0.05 * level, 0.62 + 0.12 * level
    stem = ((1.12, 0), (1.16, 0.2), (1, 0.6), (0.86, 1), (0.8, 1.2))
    lathe((0, 0, 0), [(away * size, up * high) for away, up in stem], CREAM)
    cone((0, 0, high - 0.08), size * 1.5, 0.1, "f0c998", size * 1.8)
    front, roof = -size * 1.14, high + size * 0.56
    doorway(0, front, 0.46, min(0.74, high), DARK, TEAL)
    lit(size * 1.05, 42, high * 0.42, 0.18, 0.12)
    if level == 1:
        return cap(0, 0, high, size * 2.05, size * 1.62, "c98a5a", None)
    cap(0, 0, high, size * 2.05, size * 1.62, COPPER, CREAM, 0.4)
    lit(size * 1.05, -44, high * 0.42, 0.18, 0.12)
    toadstool(-1.05, -0.5, 0, 1.3)
    if level > 2:  # a window in the roof and a chimney
        box((0.1, -size * 1.55, roof), (0.46, 0.6, 0.42), CREAM, 0.03)
        gable((0.1, -size * 1.55, roof + 0.4), (0.62, 0.74, 0.26), TEAL)
        window(0.1, -size * 1.55 - 0.3, roof + 0.06, 0.2, 0.22)
        cone((-0.5, 0.2, high + size), 0.12, 0.75, STONE, 0.14)
        cone((-0.5, 0.2, high + size + 0.74), 0.2, 0.1, TEAL)
    if level > 3:
        cone((1.2, 0.05, 0), 0.34, 0.62, CREAM, 0.28)
        cap(1.2, 0.05, 0.58, 0.62, 0.5, TEAL, CREAM, 1)
        arch(1.2, -0.32, 0.24, 0.44)
    if level == 5:
        for x, y, s in ((-1.3, -0.2, 1.0), (-0.85, -0.85, 0.9), (1.0, -0.85, 1.1), (1.3, -0.7, 0.8)):
            toadstool(x, y, 0, s)
        top = high + size * 1.5  # a lookout
        cone((0, 0, top), 0.24, 0.46, CREAM, 0.21)
        cap(0, 0, top + 0.42, 0.46, 0.4, TEAL, CREAM, 2)
        lit(0.22, 0, top + 0.2, 0.12, 0.1)
        flag(0, 0, top + 0.8, "ffc53d", 0.5)
        lantern(-0.95, -1.12, -0.3, high + 0.04)


def post(level):
    """A post office that is an owl."""
    feather, wing = "c47a45", "8f5233"
    if not level:
        cone((0, 0, 0), 0.75, 0.7, feather, 0.7)
        cone((0, 0, 0.68), 0.6, 0.06, HOLLOW)
        cone((0.8, -0.8, 0.3), 0.3, 0.1, GOLD, turn=(60, 20, 0))
        cone((-0.9, -0.6, 0.1), 0.42, 0.16, TEAL, turn=(30, 20, 0))
        return rubble((feather, CREAM, wing, "ffffff"), 95)
    size, high = 0.66 + 0.05 * level, 1.25 + 0.15 * level
    body = (
        (0.92, 0),
        (1.06, 0.16),
        (1.08, 0.38),
        (0.98, 0.62),
        (0.9, 0.8),
        (0.7, 0.95),
        (0.3, 1.04),
        (0.01, 1.05),
    )
    lathe((0, 0, 0), [(away * size, up * high) for away, up in body], feather)
    ball((0, -size * 0.38, high * 0.34), size * 0.76, CREAM, (1, 1, high * 0.55 / size))
    doorway(0, -size * 1.13, 0.44, 0.62, DARK, TEAL)
    cone((0, -size * 1.02, high * 0.5), 0.02, 0.28, GOLD, 0.13, 0.02, (-14, 0, 0))
    for side in (-1, 1):
        x, y, z = side * size * 0.42, -size * 0.78, high * 0.74 - 0.1
        for k, (wide, tone) in enumerate(
            ((0.44, CREAM if level > 1 else wing), (0.3, WINDOW), (0.13, "3a2030"))
        ):
            cone((x, y - 0.06 * k, z), size * wide, 0.2, tone, turn=(90, 0, side * 18))
        if level > 1:
            where = (side * size * 0.6, -0.1, high * 0.86)
            cone(where, size * 0.24, size * 0.75, wing, 0.02, 0.02, (0, side * 24, 0))
        if level > 2:
            ball(
                (side * size * 1.04, 0, high * 0.4), size * 0.62, wing, (0.36, 0.85, 1.15), (0, side * -12, 0)
            )
    if level > 2:  # the postman's cap
        cone((0, -0.05, high), size * 0.52, 0.26, mat(TEAL, dull=True), size * 0.66)
        cone((0, -size * 0.42, high), size * 0.5, 0.06, "14606e")
        cone((0, -size * 0.64, high + 0.08), 0.1, 0.08, GOLD, turn=(80, 0, 0))
    if level > 3:
        cone((1.2, -0.45, 0), 0.06, 0.5, WOOD)
        box((1.2, -0.45, 0.48), (0.36, 0.44, 0.3), "ef4a52")
        cone((1.2, -0.45, 0.58), 0.18, 0.44, "ef4a52", turn=(90, 0, 0))
        box((1.2, -0.69, 0.64), (0.22, 0.03, 0.05), DARK, 0.01)
        for k in range(3):
            box((-1.15, -0.45, 0.12 * k), (0.55, 0.4, 0.11), ("ffffff", CREAM)[k % 2], 0.02, (0, 0, 14 * k))
    if level == 5:
        for x, z, turn in ((1.2, 1.75, 20), (-1.3, 1.95, -18)):  # letters in flight
            box((x, 0, z), (0.46, 0.05, 0.32), "ffffff", 0.02, (0, turn, 0))
            ball((x, -0.05, z + 0.17), 0.06, "ef4a52")
        lantern(-0.62, -1.05)
        lantern(0.62, -1.05)
        place(post, (-1.2, -0.45, 0.34), 0.42, 0, 3)


def tavern(level):
    """A tavern that is a fox: ears, face and tail."""
    fur, white = "f07a2e", "fff6e6"
    if not level:
        box((0, 0.1, 0), (1.7, 1.1, 0.45), CREAM)
        box((-0.55, 0.2, 0.42), (0.5, 0.8, 0.5), CREAM, 0.05, (0, 6, 0))
        box((0.5, 0.2, 0.45), (1.1, 0.9, 0.1), fur, 0.02, (10, -22, 5))
        cone((1.0, -0.85, 0), 0.24, 0.5, "b97c46", turn=(90, 0, 30))
        return rubble((CREAM, WOOD, fur, "6a6378"), 97)
    wide, top, front = 1.15 + 0.11 * level, 0.72 if level < 3 else 1.28, -0.575
    box((0, 0, 0), (wide + 0.1, 1.25, 0.16), STONE)
    box((0, 0, 0.12), (wide, 1.15, top), CREAM)
    for x in (-wide / 2, wide / 2):
        box((x, front, 0.12), (0.1, 0.1, top), WOOD, 0.02)
    for x in (-0.44, 0.44)[: min(level, 2)]:
        window(x, front - 0.02, 0.3, 0.2, 0.22)
        if level > 2:
            window(x, front - 0.02, 0.94, 0.2, 0.24)
    doorway(0, front - 0.04, 0.46, 0.66, DARK, TEAL)
    half, up, base, face = wide / 2 + 0.24, 0.85 + 0.06 * level, top + 0.1, front - 0.28
    outline((0, -0.06, base), [(-half, 0), (half, 0), (0, up)], 1.55, fur)
    if level == 1:
        return
    ball((0, face - 0.06, base + 0.07), 0.11, "3a2030")
    for side in (-1, 1):
        for y, depth, tone, shape in (
            (0.12, 0.2, fur, ((0.2, 0.62), (0.72, 0.2), (0.66, 1.15))),
            (0.02, 0.06, DARK, ((0.34, 0.62), (0.62, 0.36), (0.6, 0.94))),
            (0, 0.07, white, ((0.92, 0.02), (0.02, 0.02), (0.34, 0.42))),
        ):
            outline((0, face + y, base), [(side * half * x, up * z) for x, z in shape], depth, tone, 0.01)
        eye = mat("ffd977", 0, 1.2) if level > 3 else "3a2030"
        ball((side * half * 0.3, face - 0.02, base + up * 0.5), 0.085, eye, (1, 0.6, 1))
    if level > 2:
        box((0, front, 0.76), (wide + 0.12, 0.1, 0.1), WOOD, 0.02)
        box((0.36, 0.3, base + 0.2), (0.24, 0.24, 0.95), STONE)
        box((0.36, 0.3, base + 1.14), (0.32, 0.32, 0.09), TEAL)
    if level > 3:  # the tail
        x = wide / 2 + 0.8
        bough(
            ((x - 1, 0.4, 0.2, 0.12), (x, 0.4, 0, 0.3), (x + 0.1, 0.33, 0.5, 0.38), (x + 0.02, 0.3, 1, 0.34)),
            fur,
        )
        bough(((x + 0.02, 0.3, 0.97, 0.36), (x - 0.04, 0.28, 1.4, 0.33), (x - 0.44, 0.22, 1.7, 0.01)), white)
        cone((-0.72, -0.95, 0), 0.18, 0.44, "b97c46")
        ring((-0.72, -0.95, 0.22), 0.18, 0.025, DARK)
    if level == 5:
        cone((0.75, -1.0, 0), 0.05, 0.3, WOOD)
        cone((0.75, -1.0, 0.28), 0.3, 0.06, "c98d52")
        for x in (0.66, 0.86):
            cone((x, -1.0, 0.34), 0.06, 0.13, GOLD)
            ball((x, -1.0, 0.49), 0.065, "ffffff")
        for x in (-wide / 2 - 0.14, wide / 2 + 0.14):
            ball((x, front - 0.26, base - 0.1), 0.1, LAMP, (1, 1, 1.2))
        place(tavern, (-wide / 2 - 0.5, 0, 0), 0.52, 0, 2)
        flag(0, 0, base + up, TEAL, 0.55)


def witch(level):
    """A witch's tower; its roof is her hat."""
    stone, iron, brew = "a79ac4", "3a3550", mat("7dff9a", 0, 0.8)
    if not level:
        cone((0, 0, 0), 0.66, 0.8, stone, 0.6)
        cone((0, 0, 0.78), 0.48, 0.06, HOLLOW)
        bough(((0.7, -0.9, 0.25, 0.42), (1.2, -0.6, 0.3, 0.22), (1.7, -0.6, 0.2, 0.02)), PLUM)
        return rubble((stone, "8d87b5", PLUM, "6a6378"), 99)
    size, high, tall = 0.48 + 0.035 * level, 0.65 + 0.3 * level, 0.85 + 0.18 * level
    brim, bend = size * 1.95, 0.5 + 0.1 * level
    cone((0, 0, 0), size * 1.4, 0.2, "8d87b5", size * 1.25, sides=10)
    doorway(0, -size * 1.08, 0.42, 0.66, DARK, TEAL)
    bough(
        ((0, 0, 0.1, size * 1.1), (-0.06 * level, 0, high / 2, size * 0.8), (0, 0, high + 0.15, size * 1.12)),
        stone,
    )
    edges = (size * 0.8, 0.06), (brim * 0.97, -0.06), (brim, 0), (brim * 0.94, 0.07), (size * 1.2, 0.2)
    lathe((0, 0, high), edges, PLUM)
    hat = (
        (0, 0.08, 1.28),
        (0, tall * 0.5, 0.86),
        (0.08, tall, 0.5),
        (0.5, tall * 1.35, 0.26),
        (0.95, tall * 1.12, 0.03),
    )
    bough([(x * bend, -0.1 * x, high + z, size * r) for x, z, r in hat], PLUM)
    if level > 1:
        cone((0, 0, high + 0.14), size * 1.3, 0.2, COPPER, size * 1.2)
        lit(size * 0.86, 24, high * 0.62, 0.15, 0.2)
    if level > 2:  # buckle and cauldron
        box((0, -size * 1.26, high + 0.13), (0.3, 0.08, 0.24), GOLD, 0.02)
        box((0, -size * 1.26 - 0.03, high + 0.19), (0.15, 0.08, 0.12), DARK, 0.01)
        ball((-0.95, -0.5, 0.26), 0.27, iron, (1, 1, 0.85))
        ring((-0.95, -0.5, 0.43), 0.24, 0.04, iron)
        cone((-0.95, -0.5, 0.4), 0.24, 0.07, brew)
    if level > 3:  # a bay with a hat of its own
        x, up = size * 1.25, high * 0.5
        cone((x, -0.1, up - 0.34), 0.03, 0.36, "8d87b5", 0.26)
        cone((x, -0.1, up), 0.26, 0.42, stone)
        cone((x, -0.1, up + 0.42), 0.4, 0.06, PLUM)
        lit(0.25, 18, up + 0.1, 0.12, 0.14, x, -0.1)
        bough(((x, -0.1, up + 0.44, 0.28), (x, -0.1, up + 0.8, 0.16), (x + 0.3, -0.1, up + 1.05, 0.02)), PLUM)
        for k in range(4):
            ball((-0.95 + 0.13 * sin(k * 2), -0.5, 0.62 + 0.2 * k), 0.09 - 0.012 * k, brew)
    if level == 5:
        star(1.01, -0.1, high + tall * 1.12 - 0.2, 0.2)
        lantern(0.55, -1.0)
        ball((-0.42, -0.72, high + 0.2), 0.13, iron, (1, 0.8, 1.3))
        ball((-0.42, -0.8, high + 0.42), 0.1, iron)
        for x in (-0.48, -0.36):  # the cat's ears and eyes
            cone((x, -0.8, high + 0.46), 0.04, 0.1, iron, 0.005, 0)
            ball((x, -0.89, high + 0.43), 0.02, LAMP)


BUILDINGS = {  # size, turn
    "mushroom": (mushroom, 1.2, 12),
    "post": (post, 1.3, 16),
    "tavern": (tavern, 1.3, 14),
    "witch": (witch, 1.24, 12),
    "oak": (oak, 1.44, 24),
}


def tree(right, away, level, size, tone):
    x, y, z = at(right, away, level * STEP)
    stem = (
        (x, y, z - 0.1, 0.17 * size),
        (x + 0.1 * size, y, z + 0.5 * size, 0.1 * size),
        (x, y, z + size, 0.09 * size),
    )
    bough(stem, "8a5540")
    place(leaves, (x, y, z + 1.12 * size), 0.62 * size, AZIMUTH, 0, 0, 0, 1, tone)
    if size > 1.4:
        lantern(*at(right + 0.36 * size, away - 0.28 * size)[:2], -0.34 * size, z + 0.98 * size)


def island():
    terraces(
        ("4fae9f", "5cbaaa", "6cc6b4"),
        "8a5844",
        ("c4826a", "a96c5c", "d89a78", "98625c"),
        "e6c598",
        29,
        roots=("96604c", "7c4c44", "643c3c"),
        stairs=("f2dcb4", "dcbe90"),
    )
    for n, (r, a, l, s) in enumerate(
        (
            (6.2, -0.7, 0, 1.9),
            (5.25, 3.2, 1, 1.8),
            (3.7, 6.0, 2, 1.65),
            (1.6, -1.8, 0, 0.9),
            (1.6, 1.1, 1, 0.9),
            (6.0, -2.2, 0, 1.1),
        )
    ):
        tree(-r, a, l, s, (0, 3, 1, 2, 2, 3)[n])
        tree(r, a, l, s * 1.03, (2, 3, 0, 0, 1, 1)[n])
    water, sand = mat("4fd6ee", 0, 0.2), "f0d8ae"  # a pond that falls down into the sky
    disc(0, -3.75, 0, 0.1, 1.15, 0.68, water, bevel=0.02)
    disc(0, -3.75, 0, 0.08, 1.32, 0.82, sand, bevel=0.02)
    disc(0, -4.65, 0, 0.095, 0.4, 0.62, water, bevel=0.02)
    disc(0, -4.6, 0, 0.075, 0.54, 0.62, sand, bevel=0.02)
    falls(0, -5.28, 0.03, -2.4, 0.78, foot=False)
    for r, a, tone in ((-0.5, -3.6, 0), (0.3, -3.95, 1), (0.62, -3.5, 2)):
        disc(r, a, 0.08, 0.04, 0.17, 0.1, LEAVES[tone][1], bevel=0.01)
    draw = random.Random(4)
    for away, level, wide, deep in TERRACES:
        for k in range(-15, 16):
            r, a = edge(k * 0.085 + draw.uniform(-0.02, 0.02), away, wide, deep, draw.uniform(0.9, 0.96))
            taken = [((r - u) / 2.2) ** 2 + ((a - v) / 1.6) ** 2 < 1 for u, v, _ in PLOTS[:4]]
            x, y, z = at(r, a, level * STEP)
            if any(taken) or abs(k) < 2:
                continue
            if k % 5 == 2:
                toadstool(x, y, z, draw.uniform(1.0, 1.5))
            for n in range(3 if k % 5 != 2 else 0):  # fallen leaves
                spot = x + 0.13 * sin(n * 2.1 + k), y + 0.13 * cos(n * 2.1 + k), z + 0.05
                ball(spot, draw.uniform(0.09, 0.14), LEAVES[(k + n) % 4][n % 2], (1.2, 1, 0.6))
        for k in range(8):  # mushrooms on the rock
            r, a = edge((-0.74, -0.42, 0.42, 0.74)[k // 2], away, wide, deep, 0.955)
            up = level * STEP - 1.08 - 0.24 * (k % 2)
            cap(*at(r + 0.24 * (k % 2), a, up), 0.3 - 0.07 * (k % 2), 0.2, GLOW, None)
