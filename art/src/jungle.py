"""Kingdom 4, Jungle Temple: its four buildings and its island. Level 0 is the ruin, 5 the finished
building."""
from land import *

MOSS, OLD, CREAM, TRIM_BLUE, THATCH = "6cc04a", "cabf94", "efe6c4", "1fa08f", "e2b272"
LIGHT = (2.8, (1, 0.95, 0.7)), (1.1, (0.4, 0.95, 0.85)), (0.55, (0.6, 0.92, 0.88))


def temple(level):
    if not level:
        for k in range(2):
            where = (0, 0, k * 0.42)
            box(where, (2.7 - 0.7 * k, 2.2 - 0.6 * k, 0.44), ("d8cfa6", OLD)[k], 0.05, (0, 0, 5 * k))
        box((0.2, 0.1, 0.8), (0.9, 0.7, 0.4), CREAM, 0.05, (9, 12, 20))
        box((-0.2, -1.3, 0), (0.9, 0.5, 0.25), CREAM)
        for x, y, size in ((-1.2, -0.6, 0.32), (0.9, -0.9, 0.28), (0.2, -0.4, 0.3)):
            ball((x, y, 0.5), size, MOSS, (1.4, 1, 0.7))
        return rubble(("d8cfa6", OLD, TRIM_BLUE, "8a8f76"), 41)
    steps = (1, 2, 3, 4, 5)[level - 1]
    wide = 1.38 + 0.48 * (steps - 1)
    foot = wide * 0.41
    z = 0
    for k in range(steps):
        side = wide - 0.48 * k
        box((0, 0, z), (side, side * 0.82, 0.5), ("d8cfa6", OLD)[k % 2], 0.04)
        box((0, 0, z + 0.42), (side + 0.1, side * 0.82 + 0.1, 0.1), CREAM, 0.03)
        for x in (-0.36, 0.36) if level > 2 else ():
            box((x * side, -side * 0.41 - 0.02, z + 0.12), (0.3, 0.06, 0.2), "1fb6a0", 0.02)
        z += 0.5
    stairs = round(z / 0.18)
    for k in range(stairs):
        where = (0, -foot - 0.33 + k * 0.087 * 0.98, 0)
        box(where, (0.66, 0.16, 0.18 * (k + 1)), (CREAM, "d9cda4")[k % 2], 0.01)
    for side in (-0.44, 0.44) if level > 3 else ():
        for k in range(steps):
            box((side, -foot - 0.2 + k * 0.24, 0), (0.17, 0.26, 0.5 * (k + 1) + 0.08), TRIM_BLUE, 0.03)
    box((0, 0, z), (1.15, 0.85, 0.75), CREAM)
    box((0, -0.42, z), (0.42, 0.08, 0.58), "3a2a5a", 0.02)
    if level == 1:
        return gable((0, 0, z + 0.74), (1.45, 1.2, 0.5), "d9963a")
    box((0, 0, z + 0.75), (1.45, 1.1, 0.14), TRIM_BLUE if level > 2 else OLD, 0.04)
    if level > 2:
        box((0, 0, z + 0.88), (1.1, 0.8, 0.3), "d8cfa6")
        box((0, 0, z + 1.16), (1.2, 0.9, 0.1), GOLD, 0.03)
    if level > 3:
        cone((0, -0.2, z + 1.42), 0.52, 0.14, GOLD, turn=(90, 0, 0))
        cone((0, -0.3, z + 1.44), 0.3, 0.12, mat("ffe27a", 0, 1.6), turn=(90, 0, 0))
    if level == 5:
        for k in range(10):
            turn, up = k * pi / 5, z + 1.49
            ray = cone((0.66 * sin(turn), -0.2, up), 0.1, 0.26, GOLD, 0.01, 0.01, (0, k * 36, 0))
            ray.location.z = up + 0.66 * cos(turn)
        for x in (-1.05, 1.05):
            flame(x, -1.5, 0.5, 0.85)
            flame(x * 0.72, -0.72, 2.0, 0.7)
            cone((x, -1.5, 0), 0.09, 0.52, OLD)
    for k in range(3 * steps):  # moss
        tier = k % steps
        side = (wide - 0.48 * tier) / 2
        place_x = (-1) ** k * side * (0.6 + 0.4 * ((k * 7) % 5) / 5)
        size = random.Random(k).uniform(0.12, 0.22)
        ball((place_x, -side * 0.82, 0.5 * (tier + 1)), size, ("4fb545", MOSS)[k % 2], (1.5, 0.8, 0.7))


def treehouse(level):
    if not level:
        cone((0, 0, 0), 0.45, 0.7, WOOD, 0.36, 0.05, sides=9)
        cone((0, 0, 0.66), 0.3, 0.08, "e2b272", sides=9)
        cone((0.9, -0.6, 0.25), 0.28, 1.3, WOOD, 0.22, turn=(0, 84, 25), sides=9)
        cone((-0.9, -0.6, 0.15), 0.6, 0.5, "ef6a45", 0.05, turn=(100, 10, 0))
        return rubble((WOOD, THATCH, MOSS, "c98d52"), 43)
    high = 0.55 + 0.18 * level  # of the platform
    size = 0.78 + 0.045 * level
    cone((0, 0, 0), 0.42, high + 0.4, WOOD, 0.28, 0.03, sides=9)
    for k in range(5):
        cone((0.42 * cos(k * 1.26), 0.42 * sin(k * 1.26), 0), 0.16, 0.4, "7a4c2c", 0.04)
    cone((0, 0, high), size, 0.12, "c98d52")
    cone((0, 0, high + 0.11), size * 0.7, 0.66, THATCH, size * 0.72, sides=12)
    roof = ("8fb04a",) if level == 1 else ("d9963a",) if level == 2 else ("ffb547", "ef6a45")
    profile = ((1.15, 0), (1.08, 0.1), (0.66, 0.52), (0.3, 0.85), (0.02, 1.1))
    where = (0, 0, high + 0.7)
    lathe(where, [(away * size, up * size) for away, up in profile], roof, stripes=16 if level > 2 else 0)
    box((0, -size * 0.7, high + 0.12), (0.32, 0.1, 0.52), DARK, 0.02)
    for k in range(round(high / 0.19)):
        box((0, -size * 0.98 - 0.05 * k, high - 0.07 - k * 0.19), (0.42, 0.06, 0.05), "c98d52", 0.01)
    if level > 1:
        window(size * 0.45, -size * 0.56, high + 0.34, 0.18, 0.22, 38)
    if level > 2:
        ring((0, 0, high + 0.4), size * 0.98, 0.03, "c98d52")
        for k in range(10):
            where = (size * 0.97 * cos(k * pi / 5), size * 0.97 * sin(k * pi / 5), high + 0.1)
            cone(where, 0.03, 0.32, WOOD, bevel=0)
        ball((size * 0.95, -0.4, high - 0.08), 0.1, mat("ffd977", 0, 2))
    if level > 3:  # a second hut, lower down
        cone((1.35, 0.15, 0), 0.2, 0.75, WOOD, 0.16, sides=9)
        cone((1.35, 0.15, 0.62), 0.58, 0.1, "c98d52")
        cone((1.35, 0.15, 0.7), 0.38, 0.45, THATCH, 0.4, sides=12)
        where = (1.35, 0.15, 1.12)
        lathe(where, ((0.62, 0), (0.58, 0.06), (0.3, 0.4), (0.01, 0.66)), ("ffb547", "ef6a45"), 48, 12)
        box((1.35, -0.25, 0.72), (0.22, 0.1, 0.34), DARK, 0.02)
    if level == 5:
        ball((0, 0, high + 0.74 + 1.1 * size), 0.1, GOLD)
        flag(0, 0, high + 0.74 + 1.1 * size, "1fb6e0", 0.6)
        for k in range(6):
            turn = k * pi / 5 - pi * 1.02
            ball(
                (size * cos(turn), size * sin(turn), high - 0.12),
                0.08,
                mat(("ffd977", "ff9f6a")[k % 2], 0, 2),
            )
        for x, y, leaf in ((-1.25, 0.3, "2f9a48"), (-1.05, -0.5, "3fb256")):
            ball((x, y, 0.28), 0.34, leaf, (1, 1, 0.85))
        for k in range(5):
            ball(
                (-1.3 + 0.13 * k, -0.62 + 0.1 * (k % 2), 0.45 - 0.05 * (k % 3)),
                0.08,
                ("ff5f9a", "ffc53d")[k % 2],
            )


def idol(level):
    if not level:
        box((0, 0, 0), (1.7, 1.4, 0.3), OLD)
        box((0, 0.1, 0.28), (1.0, 0.8, 0.5), "a9b49a", 0.14, (0, 8, 0))
        box((0.85, -0.85, 0.1), (0.85, 0.7, 0.5), "a9b49a", 0.14, (20, 30, 20))
        ball((-0.3, -0.35, 0.75), 0.24, MOSS, (1.4, 1, 0.7))
        return rubble((OLD, "a9b49a", TRIM_BLUE, "8a8f76"), 45)
    head = "a9b49a" if level == 1 else "d9b45a" if level == 2 else GOLD
    base = 0.18 + 0.06 * level
    box((0, 0, 0), (1.2 + 0.1 * level, 1.0 + 0.08 * level, base), OLD)
    if level > 2:
        box((0, 0, base - 0.02), (1.4, 1.1, 0.2), CREAM)
        base += 0.16
    wide, high = 0.75 + 0.07 * level, 0.85 + 0.1 * level
    front = -wide * 0.385
    box((0, 0, base), (wide, wide * 0.77, high), head, 0.15)
    eyes = "5b5a4a" if level < 3 else mat("3fe8ff", 0, 0.6 + 0.35 * level)
    for x in (-0.23, 0.23):
        ball((x * wide, front - 0.01, base + high * 0.64), 0.14 * wide, eyes)
    box((0, front, base + high * 0.38), (0.2 * wide, 0.22, 0.26), head if level < 4 else "ffd257", 0.05)
    box((0, front - 0.01, base + high * 0.15), (0.58 * wide, 0.1, 0.16), "7a3f2a", 0.03)
    top = base + high
    if level == 1:
        return ball((0.1, 0, top), 0.3, MOSS, (1.3, 1, 0.5))
    box((0, 0, top - 0.03), (wide + 0.35, wide * 0.77 + 0.14, 0.24), TRIM_BLUE, 0.06)
    for k in range(-2, 3) if level > 2 else ():
        tone = ("ef4a52", "ffb52e", "1fb6e0")[abs(k)]
        cone((k * 0.28, 0, top + 0.18), 0.13, 0.32 + 0.08 * level - 0.1 * abs(k), tone, 0.03, 0.02)
    if level > 3:
        for side in (-1, 1):
            cone((side * 1.15, -0.45, 0), 0.17, 0.55, OLD, 0.14)
            flame(side * 1.15, -0.45, 0.52, 1.2)
            ball((side * (wide / 2 + 0.06), -0.1, base + high * 0.45), 0.16, GOLD, (0.6, 1, 1.3))
    if level == 5:
        for side in (-1, 1):  # two small guards
            box((side * 1.15, 0.45, 0), (0.5, 0.45, 0.95), "d9c58a", 0.1)
            box((side * 1.15, 0.45, 0.93), (0.64, 0.55, 0.14), TRIM_BLUE, 0.04)
            cone((side * 1.15, 0.45, 1.05), 0.12, 0.4, "ef4a52", 0.03)
            box((side * 1.15, 0.2, 0.55), (0.3, 0.06, 0.09), mat("3fe8ff", 0, 2), 0.02)
        cone((0, front - 0.06, top + 0.02), 0.14, 0.1, mat("ff5f7a", 0, 0.9), turn=(90, 0, 0), sides=6)


def lodge(level):
    if not level:
        for x, y, tall in ((-0.7, -0.4, 0.6), (0.7, -0.4, 0.35), (0.6, 0.4, 0.7)):
            cone((x, y, 0), 0.08, tall, WOOD)
        box((0, 0.1, 0.2), (1.6, 1.0, 0.12), "c98d52", 0.03, (6, 10, 4))
        gable((0.3, 0.2, 0.3), (1.2, 1.1, 0.5), "d9963a")
        return rubble((WOOD, THATCH, "d9963a", "c98d52"), 47)
    wide, floor = 1.0 + 0.12 * level, 0.06 if level == 1 else 0.42
    if level > 1:
        for x in (-wide / 2, wide / 2):
            for y in (-0.45, 0.45):
                cone((x, y, 0), 0.08, 0.5, WOOD)
    box((0, 0, floor), (wide + 0.35, 1.3, 0.12), "c98d52")
    box((0, 0.05, floor + 0.1), (wide, 0.95, 0.75), THATCH)
    top = floor + 0.76
    if level > 3:
        box((0, 0.05, top), (wide + 0.2, 1.12, 0.1), "c98d52", 0.02)
        box((0, 0.05, top + 0.09), (wide - 0.1, 0.85, 0.55), "f0c88a")
        for x in (-0.4, 0, 0.4):
            window(x, -0.38, top + 0.18, 0.17, 0.24)
        top += 0.6
    for k in range(min(level, 3)):
        size = (wide + 0.6 - 0.2 * k, 1.7 - 0.42 * k, 0.95 - 0.18 * k)
        gable((0, 0.05, top + k * 0.2), size, ("d9963a", "eab04c", "f7c865")[k])
    box((-wide * 0.2, -0.45, floor + 0.1), (0.34, 0.08, 0.56), DARK, 0.02)
    window(wide * 0.24, -0.44, floor + 0.33, 0.22, 0.26)
    if level > 1:
        for k in range(3):
            box((-wide * 0.2, -0.72 - 0.13 * k, 0.28 - 0.12 * k), (0.42, 0.16, 0.06), "c98d52", 0.01)
    if level > 2:
        for k in range(3):
            ball(
                (wide / 2 - 0.1 + 0.12 * k, -0.62, floor + 0.2 + 0.06 * (k % 2)),
                0.11,
                ("ff6fb5", "ffc53d", "ff5f9a")[k],
            )
    if level == 5:
        for k, tone in enumerate(("ef4a52", "ffb52e", TRIM_BLUE)):  # a totem
            cone((1.4, -0.35, 0.42 * k), 0.22 - 0.02 * k, 0.4, tone, sides=12)
            box((1.4, -0.58, 0.42 * k + 0.16), (0.26, 0.06, 0.08), "fff6d0", 0.01)
        box((1.4, -0.35, 1.05), (0.95, 0.1, 0.16), GOLD, 0.04)
        ball((1.4, -0.35, 1.36), 0.13, GOLD)
        for x in (-wide / 2 - 0.1, wide / 2 + 0.1):
            ball((x, -0.68, top - 0.12), 0.09, mat("ffd977", 0, 2))
        flag(-wide / 2, 0.05, top + 0.85, "ef4a52", 0.6)


BUILDINGS = {  # size, turn
    "treehouse": (treehouse, 1.28, 0),
    "lodge": (lodge, 1.25, 0),
    "idol": (idol, 1.4, 0),
    "temple": (temple, 1.55, 0),
}


def island():
    terraces(
        ("4fbf4a", "5ccb50", "6ad658"),
        "7a6a44",
        ("8a8f76", "7c8068", "9da486", "6f7a5c"),
        "d9d0a0",
        9,
        roots=("7a6a4e", "66573f", "524632"),
        stairs=("e2dcb8", "cfc79e"),
    )
    disc(3.5, -2.5, 0.02, 0.06, 2.2, 1.5, mat("1fb3d8"), bevel=0.02)
    disc(3.5, -2.5, 0.0, 0.05, 2.45, 1.7, "efe6c4", bevel=0.02)  # the lagoon has the fifth plot
    falls(2.35, -1.0, STEP - 0.15, 0.05, 1.0)
    falls(3.6, -4.62, -0.12, -2.6, 0.9, foot=False)
    falls(-1.75, 2.55, 2 * STEP - 0.15, STEP, 0.75)
    for k, (r, a) in enumerate(((2.4, -3.2), (4.6, -2.9), (3.4, -3.5), (4.9, -2.0))):
        disc(r, a, 0.08, 0.03, 0.26, 0.2, "62c653", bevel=0.01)
        ball(at(r, a, 0.15), 0.09, "ff8ad8")
    for r, a, l, s in (
        (-6.2, -0.6, 0, 2.0),
        (-5.4, 3.3, 1, 2.0),
        (5.3, 3.2, 1, 2.1),
        (-3.6, 6.3, 2, 1.9),
        (3.5, 6.4, 2, 2.1),
        (6.3, -0.5, 0, 1.8),
    ):
        x, y, z = at(r, a, l * STEP)
        cone((x, y, z), 0.13 * s, 0.9 * s, "7a4c2c", 0.07 * s)
        for k, (dx, dy, up, w) in enumerate(
            ((0, 0, 1.0, 0.62), (0.32, -0.1, 0.78, 0.42), (-0.34, -0.05, 0.8, 0.4))
        ):
            ball((x + dx * s, y + dy * s, z + up * s), w * s, ("2f9a48", "3fb256", "37a44e")[k], (1, 1, 0.5))
            for n in range(5):  # blossom
                b = n * 1.3 + k
                where = (
                    x + (dx + w * 0.7 * sin(b)) * s,
                    y + (dy - w * 0.62) * s,
                    z + (up + w * 0.22 * cos(b * 2)) * s,
                )
                ball(where, 0.06 * s, ("ff5f9a", "ffc53d", "ff8a4a")[(n + k) % 3])
    for spot in (
        (-1.7, -3.9, 0, 1.1),
        (1.4, 0.9, 1, 0.9),
        (-3.0, 3.9, 2, 1.0, "3fae4c", -12),
        (3.1, 4.0, 2, 1.0),
        (-5.9, -2.4, 0, 1.2, "3fae4c", -14),
    ):
        palm(*spot)
    draw = random.Random(6)
    for away, level, wide, deep in TERRACES:
        for k in range(-13, 14):
            if abs(k) > 1:
                r, a = edge(k * 0.1 + draw.uniform(-0.02, 0.02), away, wide, deep, 0.94)
                tone = ("ff5f9a", "ffc53d", "ff7a3d", "c06bff")[k % 4]
                for n in range(3):
                    ball(
                        at(r + 0.09 * sin(n * 2.1), a + 0.09 * cos(n * 2.1), level * STEP + 0.13), 0.085, tone
                    )
    for away, level, wide, deep in TERRACES:  # creepers with flowers
        for k in (-12, -10, -7, -5, 5, 8, 10, 12):
            r, a = edge(k * 0.115, away, wide, deep, 0.985)
            for n in range(3 + k % 3):
                where = at(r, a, level * STEP - 0.6 - 0.27 * n)
                ball(where, 0.16 - 0.015 * n, ("3fae4e", "2f9a48")[n % 2], (1, 1, 1.2))
            ball(at(r, a - 0.14, level * STEP - 0.75), 0.09, ("ff6fb5", "ffd257")[k % 2])
