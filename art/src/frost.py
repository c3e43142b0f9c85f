"""Kingdom 2, Frost Harbour: its buildings and its island. Level 0 is the ruin, 5 the finished building."""
from land import *

RED, SNOW, ICE, SLATE, LOG, SHINGLE = "ef4a52", "ffffff", "9fdcf8", "8d9fd0", "9c6440", "4a5f9a"
LIGHT = (2.3, (1, 0.86, 0.8)), (1.3, (0.45, 0.6, 1)), (0.62, (0.55, 0.72, 1))


def snow_gable(where, size, under=SHINGLE):
    gable(where, size, under)
    gable((where[0], where[1], where[2] + 0.1), (size[0] * 0.985, size[1] * 0.9, size[2] * 1.02), SNOW)


def lighthouse(level):
    if not level:
        cone((0, 0, 0), 1.12, 0.28, SLATE, 1.02, sides=10)
        cone((0, 0, 0.26), 0.82, 0.7, SNOW, 0.74, 0.02)
        cone((0.06, 0, 0.9), 0.72, 0.5, RED, 0.6, 0.02, (14, 10, 0))
        cone((1.15, -0.9, 0.1), 0.55, 0.6, "2f6cf0", 0.02, turn=(105, 20, 30))
        return rubble((SNOW, RED, SLATE, "6a6378"), 13)
    radius = 0.42 + 0.085 * level
    cone((0, 0, 0), radius * 1.36, 0.28, SLATE, radius * 1.24, sides=10)
    if level > 2:
        wide = 1.3 if level == 3 else 1.5
        box((0.95, -0.05, 0.05), (wide, 1.0, 0.85), PALE)
        snow_gable((0.95, -0.05, 0.9), (wide + 0.2, 1.35, 0.7))
        window(1.25, -0.57, 0.4)
        box((0.72, -0.57, 0.05), (0.34, 0.1, 0.6), WOOD, 0.02)
    else:
        box((0, -radius * 1.02, 0.24), (0.32, 0.12, 0.5), WOOD, 0.02)
    z = 0.26
    for k in range(level):
        cone((0, 0, z), radius, 0.72, (SNOW, RED)[k % 2], radius - 0.085, 0.02)
        z, radius = z + 0.71, radius - 0.085
    if level > 1:
        window(0.22, -0.64 - 0.06 * (level - 2), 1.2, 0.16, 0.28, 18)
    if level > 3:
        window(0.17, -0.52 - 0.08 * (level - 4), 2.6, 0.16, 0.28, 18)
    if level == 1:
        cone((0, 0, z), 0.4, 0.16, SLATE, 0.56)
        return flame(0, 0, z + 0.1, 2)
    cone((0, 0, z), radius * 1.2, 0.14, PALE, radius * 1.75)
    if level > 3:
        rail, metal = radius * 1.62, GOLD
        ring((0, 0, z + 0.42), rail, 0.035, metal)
        for k in range(12):
            cone((rail * cos(k * pi / 6), rail * sin(k * pi / 6), z + 0.12), 0.025, 0.3, metal, bevel=0)
    cone((0, 0, z + 0.13), radius * 0.95, 0.72, mat("ffe27a", 0, 1 + 0.32 * level), bevel=0.02)
    for k in range(6):
        where = (radius * cos(k * pi / 3 + 0.4), radius * sin(k * pi / 3 + 0.4), z + 0.13)
        cone(where, 0.035, 0.74, "3a3f70", bevel=0)
    cone((0, 0, z + 0.85), radius * 1.45, 0.72, SHINGLE if level < 4 else "2f6cf0", 0.02)
    cone((0, 0, z + 1.1), radius * 0.85, 0.5, SNOW, 0.02)
    ball((0, 0, z + 1.66), 0.1, GOLD)
    if level == 5:
        flag(1.75, -0.05, 1.45, "ffc53d", 0.6)
        for x in (-0.95, -0.62):
            flame(x, -0.95, 0.3, 0.9)
            cone((x, -0.95, 0), 0.05, 0.32, "3a3f70", bevel=0)


def longhall(level):
    if not level:
        box((-0.3, 0.2, 0), (1.5, 0.9, 0.42), LOG)
        box((0.75, 0.2, 0), (0.4, 0.9, 0.7), LOG, 0.05, (0, 9, 0))
        box((-0.2, 0.1, 0.5), (1.2, 0.8, 0.1), SNOW, 0.03, (12, 20, 8))
        return rubble((LOG, SLATE, SNOW, SHINGLE), 21)
    wide, deep, high = 0.95 + 0.27 * level, 0.95 + 0.06 * level, 0.5 + 0.04 * level
    box((0, 0, 0), (wide, deep, high), LOG)
    box((0, 0, 0), (wide + 0.1, deep + 0.1, 0.2), SLATE)
    snow_gable(
        (0, 0, high - 0.03), (wide + 0.3, deep + 0.45, 0.75 + 0.12 * level), WOOD if level == 1 else SHINGLE
    )
    front = -deep / 2
    box((0, front - 0.03, 0.02), (0.3 + 0.04 * level, 0.1, 0.6), DARK if level < 3 else RED, 0.03)
    for x in ((), (0.44,), (-0.52, 0.52), (-0.66, 0.66), (-0.8, 0.8))[level - 1]:
        window(x, front - 0.01, 0.22, 0.24, 0.26)
    if level > 2:
        box((0.45, 0.25, high + 0.5), (0.26, 0.26, 0.95), SLATE, 0.03)
    if level > 3:
        for side in (-1, 1):
            box((side * (wide / 2 + 0.16), 0, high + 1.16), (0.1, 0.1, 0.6), GOLD, 0.02, (0, 18 * side, 0))
    if level == 5:
        for x in (-0.42, 0.42):
            cone((x, front - 0.42, 0), 0.06, 0.9, WOOD, bevel=0)
            flame(x * 2.5, front - 0.42, 0.25, 0.9)
        snow_gable((0, front - 0.25, 0.85), (0.0001 + 1.15, 0.75, 0.45), RED)
        for k in range(3):
            cone((-0.3 + 0.3 * k, front - 0.7, 0.98), 0.13, 0.06, (GOLD, "2f6cf0", GOLD)[k], turn=(90, 0, 0))
        flag(0, 0, high + 1.35, RED, 0.65)


def fishery(level):
    if not level:
        box((0, 0.1, 0), (1.4, 1.0, 0.4), RED)
        box((-0.5, 0.2, 0.35), (0.35, 0.9, 0.6), RED, 0.05, (0, -8, 0))
        box((0.35, 0.1, 0.45), (1.0, 0.8, 0.09), SNOW, 0.02, (8, 18, 10))
        return rubble((RED, SNOW, WOOD, SHINGLE), 23)
    wide, high = 0.9 + 0.14 * level, 0.6 + 0.09 * level
    wall = "b0643e" if level == 1 else RED
    box((0, 0, 0), (wide, 1.1, high), wall)
    snow_gable((0, 0, high), (wide + 0.3, 1.5, 0.65 + 0.05 * level))
    for x in (-wide / 2 + 0.01, wide / 2 - 0.01) if level > 1 else ():
        box((x, -0.53, 0), (0.1, 0.1, high + 0.03), SNOW, 0.01)
    box((-wide * 0.2, -0.56, 0), (0.36, 0.08, 0.56), SNOW if level > 1 else DARK, 0.02)
    window(wide * 0.23, -0.55, 0.3, 0.2 + 0.01 * level, 0.26)
    if level > 1:  # the day's catch hangs to dry
        for x in (wide / 2 + 0.25, wide / 2 + 0.95):
            cone((x, -0.3, 0), 0.04, 0.8, WOOD, bevel=0)
        box((wide / 2 + 0.6, -0.3, 0.76), (0.85, 0.05, 0.05), WOOD, 0.01)
        for k in range(min(level, 4) - 1):
            ball((wide / 2 + 0.38 + 0.22 * k, -0.3, 0.56), 0.1, "6fc8f0", (0.55, 0.4, 1.5))
    if level > 2:
        box((0.4, 0.2, high + 0.35), (0.26, 0.26, 0.8), SLATE)
        cone((-wide / 2 - 0.25, -0.5, 0), 0.17, 0.42, "b97c46", 0.17)
    if level > 3:
        box((-wide / 2 - 0.32, 0.2, 0), (0.75, 0.85, 1.35), "2f6cf0")
        snow_gable((-wide / 2 - 0.32, 0.2, 1.35), (0.95, 1.15, 0.6))
        window(-wide / 2 - 0.32, -0.24, 0.85, 0.22, 0.26)
    if level == 5:
        points = ((-0.3, 0), (0, 0.17), (0.24, 0.03), (0.4, 0.16), (0.4, -0.16), (0.24, -0.03), (0, -0.17))
        outline((0, -0.72, high + 0.42), points, 0.1, GOLD, 0.02)
        box((0, -1.0, 0.02), (wide + 0.3, 0.75, 0.1), "c98d52", 0.02)
        for x in (-wide / 2, wide / 2):
            cone((x, -1.3, 0), 0.06, 0.7, WOOD, bevel=0)
            ball((x, -1.3, 0.78), 0.1, mat("ffd977", 0, 2))
        flag(-wide / 2 - 0.32, 0.2, 1.9, "ffc53d", 0.55)


def hut(x, y, size):
    dome(x, y, size, "bfe3fb", 0.92)
    for up in (0.3, 0.58, 0.8):
        ring((x, y, up * size), (1 - (up / 0.92) ** 2) ** 0.5 * size, 0.03 * size, "7cb8e8")


def igloo(level):
    if not level:
        lathe((0, 0.1, 0), ((0.95, 0), (0.93, 0.2), (0.84, 0.42), (0.7, 0.42), (0.76, 0)), "bfe3fb")
        box((-0.5, 0.3, 0.35), (0.5, 0.3, 0.3), "e2f2ff", 0.06, (0, 8, 30))
        box((0.4, 0.5, 0.35), (0.4, 0.3, 0.22), "9fd0f0", 0.06)
        return rubble(("bfe3fb", "e2f2ff", "9fd0f0", SLATE), 25)
    size = 0.62 + 0.08 * level
    hut(0, 0, size)
    cone((0, -size * 0.85, 0.02), size * 0.45, 0.5 + size * 0.45, "e2f2ff", turn=(90, 0, 0), bevel=0.04)
    glow = mat("ffcf6a", 0, 0.5 + 0.15 * level)
    cone((0, -size * 0.85 - 0.25 - size * 0.2, 0.06), size * 0.33, 0.14, glow, turn=(90, 0, 0)).location.z = (
        size * 0.4
    )
    if level > 1:
        flag(0, 0, size * 0.88, RED, 0.6 + 0.03 * level)
    if level > 2:
        hut(-1.12, 0.1, 0.5)
    if level > 3:
        hut(1.15, 0.2, 0.58)
        box((1.15, -0.36, 0), (0.26, 0.16, 0.38), glow, 0.08)
        flag(1.15, 0.2, 0.5, "ffc53d", 0.5)
    if level == 5:
        ring((0, 0, 0.3), size * 0.99, 0.05, GOLD)
        for x, y, tall in ((-1.45, -0.55, 0.95), (-1.22, -0.75, 0.6), (1.5, -0.6, 0.8), (1.3, -0.8, 0.5)):
            cone((x, y, 0), 0.15, tall, mat("7fdcff", 0, 0.5), 0.02, 0.02, sides=6)
        for x in (-0.62, 0.62):
            cone((x, -1.2, 0), 0.05, 0.4, "3a3f70", bevel=0)
            flame(x, -1.2, 0.36, 0.9)


def church(level):
    if not level:
        box((0, 0.1, 0), (1.6, 1.2, 0.42), "a5663c")
        hip((0.3, 0.1, 0.38), (1.2, 1.1, 0.5), SHINGLE)
        hip((1.1, -0.8, 0.1), (0.7, 0.7, 0.9), RED).rotation_euler = (1.4, 0.3, 0.6)
        return rubble(("a5663c", SHINGLE, SNOW, RED), 27)
    wide = 1.2 + 0.1 * level
    box((0, 0, 0), (wide, wide * 0.77, 0.75), "a5663c")
    hip((0, 0, 0.72), (wide * 1.3, wide * 1.06, 0.75), "3d5590")
    hip((0, 0, 0.84), (wide * 1.18, wide * 0.95, 0.7), SNOW)
    front = -wide * 0.385
    box((0, front - 0.03, 0), (0.4, 0.08, 0.58), DARK, 0.02)
    for x in (-0.5, 0.5) if level > 1 else ():
        window(x, front - 0.01, 0.24, 0.18, 0.26)
    if level == 1:
        return ball((0, 0, 1.56), 0.07, GOLD)
    box((0, 0, 1.0), (0.95, 0.8, 0.7), "b87646")
    hip((0, 0, 1.68), (1.4, 1.2, 0.7), "3d5590")
    hip((0, 0, 1.79), (1.26, 1.07, 0.66), SNOW)
    window(0, -0.42, 1.2, 0.2, 0.22)
    if level == 2:
        return ball((0, 0, 2.48), 0.08, GOLD)
    box((0, 0, 1.95), (0.45, 0.42, 0.6), "b87646")
    hip((0, 0, 2.53), (0.75, 0.7, 0.8 if level == 3 else 1.15), SHINGLE if level == 3 else RED, 0.02)
    ball((0, 0, 3.36 if level == 3 else 3.72), 0.08, GOLD)
    if level > 3:  # a porch under its own roof
        box((0, front - 0.3, 0), (0.7, 0.5, 0.62), "b87646")
        snow_gable((0, front - 0.3, 0.6), (0.9, 0.8, 0.5), RED)
        box((0, front - 0.57, 0), (0.36, 0.06, 0.5), mat("ffd977", 0, 0.9), 0.02)
    if level == 5:
        for side in (-1, 1):
            box((side * 0.95, 0.1, 0), (0.42, 0.42, 1.5), "b87646")
            hip((side * 0.95, 0.1, 1.48), (0.68, 0.68, 0.95), RED, 0.02)
            ball((side * 0.95, 0.1, 2.46), 0.07, GOLD)
            window(side * 0.95, -0.13, 0.95, 0.14, 0.24)
            box((side * 0.66, 0, 2.3), (0.09, 0.09, 0.45), GOLD, 0.02, (0, 40 * side, 0))


def ship():
    hull = (
        (-1.5, 0.85),
        (-1.2, 0.3),
        (-0.8, 0),
        (0.8, 0),
        (1.2, 0.3),
        (1.55, 0.95),
        (1.2, 0.62),
        (-1.1, 0.6),
    )
    outline((0, 0, 0), hull, 0.85, "9c5a34", 0.12)
    box((0, 0, 0.5), (2.3, 0.92, 0.09), GOLD, 0.03)
    cone((0, 0, 0.5), 0.05, 2.2, WOOD, bevel=0)
    for k in range(5):
        box((-0.8 + 0.4 * k, -0.12, 1.05), (0.39, 0.08, 1.15), (RED, SNOW)[k % 2], 0.03)
    flag(0, 0, 2.5, "ffc53d", 0.5)


BUILDINGS = {  # size, turn
    "longhall": (longhall, 1.38, 8),
    "fishery": (fishery, 1.35, 0),
    "igloo": (igloo, 1.35, 12),
    "church": (church, 1.35, -4),
    "lighthouse": (lighthouse, 1.5, 0),
}


def island():
    terraces(
        ("f3faff", "f8fcff", "ffffff"),
        ICE,
        ("6d86c4", "5e76b4", "86a0d8", "a5dcf6"),
        "cfe3f7",
        4,
        True,
        roots=("6d86c4", "5a70ae", "485c98"),
        stairs=("b9cdf0", "9fb6e2"),
    )
    for away, level, wide, deep in TERRACES:  # icicles
        for k in range(-13, 14):
            r, a = edge(k * 0.115 + 0.03, away, wide, deep, 0.985)
            high = 0.35 + 0.4 * sin(k * 2.7) ** 2
            cone(at(r, a, level * STEP - 0.38 - high), 0.01, high, mat("c8f0ff", 0, 0.15), 0.09, 0)
    disc(0, -3.35, 0.0, 0.06, 2.1, 1.35, mat("2c9fe6"), bevel=0.02)
    disc(0, -3.35, 0.0, 0.04, 2.3, 1.5, "bfe9fb", bevel=0.02)
    place(ship, at(0.05, -3.5, 0.02), 0.92, 22)
    for spot in (
        (-6.1, -0.6, 0, 1.5),
        (-5.6, -1.9, 0, 1.0),
        (6.2, -0.6, 0, 1.6),
        (5.9, -2.0, 0, 1.05),
        (-5.2, 3.1, 1, 1.5),
        (5.1, 3.2, 1, 1.6),
        (-1.9, 1.3, 1, 1.0),
        (1.9, 1.0, 1, 0.9),
        (-3.2, 5.4, 2, 1.5),
        (3.1, 6.0, 2, 1.8),
        (-2.6, 4.2, 2, 0.9),
        (2.8, 4.4, 2, 1.1),
    ):
        pine(*spot)
    for r, a, l, s in ((-2.2, 3.6, 2, 0.8), (6.6, -1.4, 0, 0.9), (-6.6, -1.3, 0, 0.8), (2.2, 3.5, 2, 0.7)):
        for k in range(3):
            cone(
                at(r + 0.22 * k, a + 0.1 * k, l * STEP),
                0.16 * s,
                (0.9 - 0.25 * k) * s,
                mat("8fe4ff", 0, 0.35),
                0.02,
                0.02,
                (8 - 12 * k, 10 * k - 8, 0),
                5,
            )
