"""Kingdom 5, Cloud Castle: its buildings and its island. Level 0 is the ruin, 5 the finished building."""
from land import *

PEARL, ROSE, PLUM, LILAC, NIGHT, SKY = "fff4fb", "ff6fae", "8a4bf0", "e6d8fa", "5b2abb", "6f8cff"
LIGHT = (2.2, (1, 0.86, 0.84)), (1.4, (0.75, 0.5, 1)), (0.62, (0.82, 0.7, 1))


def castle(level):
    if not level:
        cone((0, 0, 0), 1.7, 0.25, LILAC, 1.62)
        box((-0.2, 0, 0.2), (1.5, 1.1, 0.55), PEARL)
        cone((-1.1, -0.4, 0.2), 0.34, 0.9, PEARL, 0.33)
        cone((0.9, 0.2, 0.2), 0.34, 0.5, PEARL, 0.33)
        cone((1.15, -0.95, 0.2), 0.42, 0.9, ROSE, 0.02, turn=(100, 20, 40))
        return rubble((PEARL, LILAC, ROSE, "b9a8dc"), 51)
    cone((0, 0, 0), 1.35 + 0.08 * level, 0.25, LILAC, 1.28 + 0.08 * level)
    if level > 2:
        ring((0, 0, 0.25), 1.28 + 0.08 * level, 0.05, GOLD)
    wide, high = 1.3 + 0.16 * level, 0.75 + 0.07 * level
    box((0, -0.1, 0.2), (wide, 1.3, high), PEARL)
    box((0, -0.1, 0.18 + high), (wide + 0.14, 1.44, 0.12), GOLD if level > 2 else LILAC, 0.03)
    arch(0, -0.8, 0.72, high + 0.08, GOLD if level > 2 else LILAC)
    arch(0, -0.84, 0.52, high - 0.06, NIGHT)
    for x in (-0.66, 0.66) if level > 1 else ():
        window(x, -0.77, 0.55, 0.2, 0.34)
    roof = high + 0.1
    tall = (0.55, 1.1, 1.6, 2.1, 2.5)[level - 1]
    spire(0, 0.1, roof, tall, 0.5, PEARL, ROSE, 2.2 + 0.16 * level, GOLD if level > 2 else LILAC)
    window(0.22, -0.37, roof + tall * 0.66, 0.13, 0.28, 24)
    towers = (
        (-1.25, -0.55, 0.2, 1.75, 0.33, ROSE),
        (1.25, -0.55, 0.2, 1.75, 0.33, ROSE),
        (-0.72, 0.35, 0.2, 2.9, 0.32, PLUM),
        (0.78, 0.35, 0.2, 2.6, 0.32, PLUM),
    )
    for x, y, base, up, radius, tone in towers[: (0, 1, 2, 4, 4)[level - 1]]:
        up *= 0.7 + 0.06 * level
        spire(x, y, base, up, radius, PEARL, tone, 3.0, GOLD if level > 2 else LILAC)
        window(x + radius * 0.45, y - radius * 0.93, base + up * 0.72, 0.12, 0.28, 24)
    if level == 5:
        spire(-0.48, -0.42, 1.3, 0.75, 0.2, PEARL, PLUM, 2.8, GOLD)
        spire(0.48, -0.42, 1.3, 0.75, 0.2, PEARL, PLUM, 2.8, GOLD)
        star(0, 0.1, roof + tall + 0.21 + 1.5 + 0.36, 0.38)
        for x in (-1.25, 1.25):
            flag(x, -0.55, 3.05, "ffc53d", 0.5)


def observatory(level):
    if not level:
        cone((0, 0, 0), 0.95, 0.2, LILAC)
        cone((0, 0, 0.18), 0.78, 0.55, PEARL)
        ball((0.9, -0.85, 0.15), 0.5, SKY, (1, 1, 0.7), (30, 40, 0))
        cone((-0.9, -0.8, 0.15), 0.13, 0.9, GOLD, 0.18, turn=(95, 0, 60))
        return rubble((PEARL, LILAC, SKY, "b9a8dc"), 53)
    size = 0.62 + 0.045 * level
    high = 0.5 + 0.1 * level
    cone((0, 0, 0), size * 1.24, 0.2, LILAC)
    cone((0, 0, 0.18), size, high, PEARL)
    top = 0.18 + high
    if level > 1:
        ring((0, 0, top), size * 1.02, 0.06, GOLD)
    ball((0, 0, top), size, "a9a4d8" if level == 1 else SKY)
    arch(0, -size, 0.4, min(0.72, high), NIGHT)
    box((0, -size * 0.62, top + size * 0.28), (0.3, 0.62, 0.5), "2b2f9e", 0.04, (-30, 0, 0))
    if level > 1:
        long = 0.55 + 0.13 * level
        cone((0.1, -size * 1.06, top + size * 0.46), 0.14, long, GOLD, 0.2, turn=(60, 0, 0))
    if level > 2:
        ball((0, 0, top + size * 1.05), 0.09, GOLD)
        window(size * 0.62, -size * 0.78, 0.45, 0.16, 0.26, 38)
    if level > 3:
        cone((-1.12, 0.1, 0), 0.36, 0.9, PEARL, 0.33)
        ring((-1.12, 0.1, 0.9), 0.35, 0.04, GOLD)
        ball((-1.12, 0.1, 0.9), 0.34, ROSE)
        ball((-1.12, 0.1, 1.27), 0.07, GOLD)
        arch(-1.12, -0.24, 0.22, 0.46, NIGHT)
    if level == 5:
        ring((0, 0, top + size * 0.6), size * 1.55, 0.035, GOLD, (16, 10, 0))
        for k, tone in enumerate(("ffd977", "5fe3ff", "ff8ad8", "b48cff")):
            turn = k * 1.57 + 0.5
            x, y = size * 1.55 * cos(turn), size * 1.55 * sin(turn)
            ball((x, y, top + size * 0.6 + 0.28 * y - 0.17 * x), 0.13, mat(tone, 0, 0.7))
        star(0, 0, top + size * 1.05 + 0.38, 0.26)


def belfry(level):
    if not level:
        cone((0, 0, 0), 0.8, 0.2, LILAC)
        cone((0, 0, 0.18), 0.54, 0.7, PEARL, 0.5)
        lathe((0.95, -0.7, 0.3), ((0.4, 0), (0.3, 0.16), (0.24, 0.42), (0, 0.55)), GOLD).rotation_euler = (
            1.2,
            0.5,
            0,
        )
        return rubble((PEARL, LILAC, ROSE, "b9a8dc"), 55)
    high, radius = 0.35 + 0.22 * level, 0.46 + 0.025 * level
    metal = GOLD if level > 2 else LILAC
    cone((0, 0, 0), radius * 1.4, 0.2, LILAC)
    cone((0, 0, 0.18), radius, high, PEARL, radius * 0.9)
    arch(0, -radius * 1.02, 0.32, min(0.62, high), NIGHT)
    top = 0.18 + high
    cone((0, 0, top), radius * 1.2, 0.12, metal)
    for k in range(6):
        where = (radius * 0.9 * cos(k * pi / 3), radius * 0.9 * sin(k * pi / 3), top + 0.1)
        cone(where, 0.06, 0.62, PEARL, bevel=0.01)
    lathe((0, 0, top + 0.2), ((0.3, 0), (0.22, 0.12), (0.18, 0.32), (0, 0.42)), GOLD)
    cone((0, 0, top + 0.7), radius * 1.25, 0.1, metal)
    roof = 0.5 + 0.15 * level
    cone((0, 0, top + 0.8), radius * 1.22, roof, "c9a0d8" if level == 1 else ROSE, 0.02)
    ball((0, 0, top + 0.83 + roof), 0.09, GOLD)
    if level > 2:
        window(radius * 0.42, -radius * 0.88, high * 0.7, 0.13, 0.28, 24)
    for x in (-1.0, 1.0)[: level - 3] if level > 3 else ():  # the smaller bells
        cone((x, 0, 0), 0.34, 0.85, PEARL, 0.3)
        cone((x, 0, 0.85), 0.4, 0.08, GOLD)
        for k in range(4):
            where = (x + 0.26 * cos(k * pi / 2 + 0.8), 0.26 * sin(k * pi / 2 + 0.8), 0.92)
            cone(where, 0.04, 0.36, PEARL, bevel=0.01)
        lathe((x, 0, 0.97), ((0.17, 0), (0.12, 0.08), (0.1, 0.2), (0, 0.26)), GOLD)
        cone((x, 0, 1.27), 0.42, 0.62, PLUM, 0.02)
        ball((x, 0, 1.92), 0.07, GOLD)
    if level == 5:
        flag(0, 0, top + 0.85 + roof, "ffc53d", 0.55)
        for k in range(7):
            ball(
                (-0.75 + 0.25 * k, -0.62 - 0.12 * sin(pi * k / 6), 0.12),
                0.11,
                ("ff9fd0", "ffffff", "ffd257")[k % 3],
            )


def well(level):
    if not level:
        cone((0, 0, 0), 1.05, 0.26, PEARL, 1.0)
        cone((0, 0, 0.22), 0.85, 0.06, "a9b8d8")
        for x, turn in ((-0.3, 70), (0.35, 110)):
            cone((x, -0.3, 0.3), 0.14, 0.7, "b9a0dc", 0.18, 0.01, (turn, 20, 0), 6)
        return rubble((PEARL, LILAC, "c9b0f0", "b9a8dc"), 57)
    size = 0.78 + 0.08 * level
    cone((0, 0, 0), size, 0.28, PEARL, size * 0.95)
    cone((0, 0, 0.24), size * 0.85, 0.06, mat("7fe0ff", 0, 0.3))
    if level > 1:
        ring((0, 0, 0.28), size * 0.95, 0.06, GOLD)
    crystals = (
        (0, 0, 1.9, "b48cff"),
        (0.34, -0.12, 1.2, "ff9fd8"),
        (-0.36, -0.08, 1.35, "8fd8ff"),
        (0.05, -0.4, 0.8, "ffd0f0"),
        (-0.62, 0.12, 0.9, "ff9fd8"),
        (0.62, 0.14, 1.0, "8fd8ff"),
    )
    for x, y, high, tone in crystals[: level + 1 if level > 1 else 1]:
        high *= 0.5 + 0.13 * level
        cone((x, y, 0.25), 0.2, high * 0.72, mat(tone, 0.1, 0.45), 0.26, 0.01, sides=6)
        cone((x, y, 0.25 + high * 0.72), 0.26, high * 0.28, mat(tone, 0.1, 0.6), 0.01, 0.01, sides=6)
    if level > 3:
        for k in range(4):
            turn = k * pi / 2 + 0.75
            x, y = size * 1.08 * cos(turn), size * 1.08 * sin(turn)
            cone((x, y, 0), 0.12, 1.0, PEARL, 0.1)
            ball((x, y, 1.1), 0.15, mat("ffe27a", 0, 1.2) if level == 5 else GOLD)
    if level == 5:
        ring((0, 0, 1.55), 0.75, 0.05, GOLD, (12, 8, 0))
        star(0, 0, 2.75, 0.3)


def gate(level):
    if not level:
        cone((-0.8, 0, 0), 0.3, 1.0, PEARL, 0.27)
        cone((0.8, 0, 0), 0.3, 0.5, PEARL, 0.28)
        box((0, 0, 0), (1.1, 0.5, 0.3), LILAC)
        ring((0.3, -0.75, 0.16), 0.55, 0.1, "c9a86a", (12, 8, 0))
        return rubble((PEARL, LILAC, SKY, "b9a8dc"), 59)
    size, high = 0.5 + 0.065 * level, 0.75 + 0.15 * level
    metal = LILAC if level == 1 else GOLD
    for x in (-size, size):
        cone((x, 0, 0), 0.28, high, PEARL, 0.24)
        cone((x, 0, high), 0.34, 0.12, metal)
        ball((x, 0, high + 0.28), 0.2, SKY if level < 4 else mat("7fb8ff", 0, 0.5))
    middle = size + 0.42
    ring((0, 0, middle), size, 0.11, metal, (90, 0, 0))
    cone((0, 0.02, middle - 0.05), size * 0.93, 0.1, mat("9a5bff", 0, 0.15 + 0.17 * level), turn=(90, 0, 0))
    box((0, 0, 0), (size * 1.4, 0.5, 0.42), LILAC)
    for k in range(min(level, 3)):
        box(
            (0, -0.32 - 0.2 * k, 0),
            (size * 1.3 + 0.12 * k, 0.24, 0.3 - 0.1 * k),
            (PEARL, "ffd98a")[k % 2] if level > 2 else PEARL,
            0.02,
        )
    if level > 2:
        star(0, -0.12, middle, 0.3, 0)
    if level > 3:
        for side in (-1, 1):
            spire(side * 1.28, 0.1, 0, 0.85, 0.22, PEARL, ROSE, 2.6, GOLD)
    if level == 5:
        ring((0, 0.05, middle), size * 1.3, 0.05, GOLD, (90, 0, 0))
        for k in range(7):
            turn = (k - 3) * 0.42
            ball(
                (size * 1.3 * sin(turn), 0.0, middle + size * 1.3 * cos(turn)),
                0.1,
                mat(("ffe27a", "ff8ad8", "5fe3ff")[k % 3], 0, 0.8),
            )


BUILDINGS = {  # size, turn
    "observatory": (observatory, 1.45, 0),
    "well": (well, 1.4, 0),
    "gate": (gate, 1.42, 0),
    "belfry": (belfry, 1.4, 0),
    "castle": (castle, 1.52, 0),
}


def island():
    for (away, level, wide, deep), top in zip(TERRACES, ("f4e6fb", "f9edfd", "fff4fd")):
        up, cliff = level * STEP, 1.4 if not level else FULL
        disc(0, away, up - 0.34, 0.34, wide * 0.97, deep * 0.97, top, bevel=0.1)
        disc(0, away, up - 0.42, 0.26, wide * 1.0, deep * 1.0, GOLD, bevel=0.08)
        disc(0, away, up - cliff, cliff - 0.45, wide * 0.86, deep * 0.86, "d9c6f6", 0.95)
        draw = random.Random(level)
        for k in range(-15, 16):
            for row in range(2 if level else 3):
                r, a = edge(
                    k * 0.107 + 0.05 * row,
                    away,
                    wide,
                    deep,
                    0.93 - 0.03 * row - (0.07 * row if not level else 0),
                )
                ball(
                    at(r, a, up - 1.12 - row * (0.72 if level else 0.6) + draw.uniform(-0.1, 0.1)),
                    draw.uniform(0.5, 0.74),
                    mat(("ffffff", "fbeeff", "f3dcff")[row], dull=True),
                )
    for below, radius in ((2.2, 0.62), (3.0, 0.42), (3.6, 0.24)):
        for k in range(-7, 8):
            r, a = edge(k * 0.22, 0, 7.1, 5.2, radius)
            ball(
                at(r, a, -below),
                0.95 - 0.12 * below,
                mat(("f0d8ff", "e2c4fb", "d2b0f6")[int(below) - 2 if below > 2.5 else 0], dull=True),
            )
    for right, away, level in PLOTS:
        wide, deep = (2.7, 2.0) if level == 2 else (1.75, 1.3)
        disc(right, away, level * STEP, 0.06, wide, deep, "e2d0f8", bevel=0.02)
        disc(right, away, level * STEP, 0.04, wide * 1.06, deep * 1.06, GOLD, bevel=0.01)
    for front, level in ((-1.2, 0), (2.5, 1)):
        for k in range(9):
            high = (STEP - 0.2) * (k + 1) / 9
            x, y, _ = at(0, front - (9 - k) * 0.13 + 0.3)
            box(
                (x, y, 0), (1.25, 0.3, high), ("ffffff", "ffd98a")[k % 2], 0.02, (0, 0, AZIMUTH)
            ).location.z = (level * STEP + high / 2)
    for spot in (
        (-6.0, -0.7, 0, 1.6),
        (6.0, -0.7, 0, 1.7),
        (-5.2, 3.2, 1, 1.5),
        (5.2, 3.2, 1, 1.5),
        (-3.4, 4.9, 2, 1.3),
        (3.4, 4.9, 2, 1.3),
        (-1.6, -3.8, 0, 0.9),
        (1.7, -3.7, 0, 1.0),
        (-1.7, 1.0, 1, 0.9),
        (1.8, 1.0, 1, 0.9),
    ):
        roundtree(*spot, leaf=("ff9fd0", "ffc0e2"), wood="c9a0e8")
    for r, a, up, s in (
        (-6.9, 1.4, 1.0, 0.85),
        (7.0, 1.8, 2.4, 0.8),
        (-5.6, 4.2, 6.0, 0.9),
        (5.6, 4.0, 5.6, 0.8),
        (-2.2, -5.6, -1.2, 0.9),
        (3.4, -5.5, -1.0, 1.0),
    ):
        cloudy(r, a, up, s, int(s * 10))
