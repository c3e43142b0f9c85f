"""Kingdom 3, Desert Bazaar: its buildings and its island. Level 0 is the ruin, 5 the finished building."""
from land import *

TEAL, CLAY, CREAM, SAND, PLUM, RED = "14b8b0", "f0b06a", "fff0d2", "e2a45e", "8a4bf0", "ef4a52"
LIGHT = (2.9, (1, 0.82, 0.58)), (1.2, (1, 0.5, 0.7)), (0.55, (0.85, 0.66, 0.95))


def minaret(x, y, high, radius=0.2):
    cone((x, y, 0), radius * 1.2, high, CREAM, radius)
    cone((x, y, high * 0.62), radius * 1.5, 0.1, GOLD)
    cone((x, y, high), radius * 1.5, 0.12, GOLD)
    cone((x, y, high + 0.1), radius * 0.85, 0.25, CREAM)
    onion(x, y, high + 0.33, radius * 1.15, TEAL)


def palace(level):
    if not level:
        box((0, 0, 0), (2.7, 1.7, 0.22), SAND)
        box((-0.5, 0.1, 0.2), (1.2, 1.2, 0.7), CREAM)
        box((0.75, 0.1, 0.2), (0.7, 1.2, 0.4), CREAM, 0.05, (0, 8, 0))
        cone((-1.3, -0.6, 0), 0.24, 1.0, CREAM, 0.22)
        ball((0.9, -0.75, 0.25), 0.6, TEAL, (1, 1, 0.75), (30, 40, 0))
        return rubble((CREAM, SAND, TEAL, "c9783a"), 31)
    wide = 1.35 + 0.2 * level
    high = 0.75 + 0.08 * level
    box((0, 0, 0), (wide + 0.35, 1.7, 0.22), SAND)
    box((0, 0, 0.2), (wide, 1.4, high), CREAM)
    box((0, 0, 0.18 + high), (wide + 0.15, 1.55, 0.12), GOLD if level > 2 else SAND, 0.03)
    arch(0, -0.74, 0.74, high - 0.03, GOLD if level > 2 else SAND)
    arch(0, -0.78, 0.54, high - 0.17, "7a3fb8")
    for x in (-0.8, 0.8) if level > 2 else ():
        arch(x, -0.72, 0.34, high - 0.2, "c9783a")
        arch(x, -0.75, 0.24, high - 0.29, WINDOW)
    top, radius = high + 0.27, 0.48 + 0.1 * level
    if level > 1:
        cone((0, 0.05, top), radius * 0.88, 0.42, CREAM)
        ring((0, 0.05, top + 0.42), radius * 0.88, 0.06, GOLD)
        for k in range(8):
            x, y = radius * 0.86 * sin(k * pi / 4), 0.05 - radius * 0.86 * cos(k * pi / 4)
            box((x, y, top + 0.08), (0.16, 0.1, 0.26), WINDOW, 0.02, (0, 0, k * 45))
        top += 0.42
    onion(0, 0.05, top, radius, TEAL if level > 1 else CLAY, "0f9aa0" if level > 3 else None)
    towers = ((-1.42, -0.75, 2.15), (1.42, -0.75, 2.15), (-1.4, 0.75, 2.7), (1.4, 0.75, 2.7))
    for x, y, tall in towers[: (0, 0, 2, 4, 4)[level - 1]]:
        minaret(x, y, tall if level > 3 else 1.8)
    if level == 5:
        for x in (-0.9, 0.9):
            onion(x, -0.35, 1.44, 0.33, "ffb52e")
            flame(x * 0.62, -1.1, 0.1, 1.1)
        box((0, -1.15, 0), (0.6, 0.75, 0.06), "ef4a6a", 0.01)


def pavilion(x, y, size, colour, top=GOLD):
    """A striped tent."""
    cone((x, y, 0), 0.82 * size, 0.62 * size, CREAM, 0.86 * size, sides=12)
    profile = ((1.12, 0), (1.1, 0.1), (0.62, 0.42), (0.3, 0.78), (0.02, 1.25))
    lathe((x, y, 0.56 * size), [(away * size, up * size) for away, up in profile], (colour, "fff6e4"), 48, 12)
    box((x, y - 0.82 * size, 0), (0.5 * size, 0.12, 0.56 * size), "7a3f2a", 0.03)
    ball((x, y, 1.82 * size), 0.09, top)


def fruit(x, y, count=3):
    for k in range(count):
        ball((x + 0.28 * k, y - 0.05 * k, 0.14), 0.17, ("ffb52e", RED, "7ac943")[k % 3], (1, 1, 0.8))


def tent(level):
    if not level:
        cone((0, 0, 0), 0.8, 0.3, CREAM, 0.84, sides=12)
        cone((0.1, 0, 0.25), 0.95, 0.3, RED, 0.5, turn=(10, 8, 0))
        box((0.9, -0.8, 0.1), (0.9, 0.6, 0.05), "fff6e4", 0.02, (12, 10, 30))
        return rubble((WOOD, CREAM, RED, SAND), 33)
    pavilion(0, 0, 0.62 + 0.09 * level, "c9965a" if level == 1 else RED)
    if level > 1:
        fruit(-1.2, -0.85, level)
    if level > 2:
        flag(0, 0, 1.8 * (0.62 + 0.09 * level), GOLD, 0.5)
        jar(1.0, -0.75)
    if level > 3:
        pavilion(1.18, 0.25, 0.55, "ffb52e")
    if level == 5:
        pavilion(-1.22, 0.3, 0.55, TEAL)
        box((0, -1.3, 0), (0.6, 0.8, 0.05), "8a2f6a", 0.01)
        jar(1.25, -0.6, TEAL, 1.2)
        ring((0, 0, 0.66), 1.15, 0.05, GOLD)
        for x in (-0.5, 0.5):
            cone((x, -1.35, 0), 0.05, 0.5, GOLD, bevel=0)
            flame(x, -1.35, 0.46, 0.9)


def bazaar(level):
    if not level:
        box((-0.5, 0.2, 0), (0.8, 0.6, 0.35), WOOD)
        box((0.5, -0.2, 0.15), (1.0, 0.7, 0.06), PLUM, 0.02, (14, 12, 20))
        return rubble((WOOD, CREAM, PLUM, "ff8a1f"), 35)
    if level < 3:
        stall(-0.1, -0.1, ("c9965a", PLUM)[level - 1], 1.0 + 0.25 * level)
        jar(0.85, -0.5)
        if level == 2:
            fruit(-1.2, -0.85)
        return
    pavilion(-0.62, 0.35, 0.85 + 0.05 * (level - 3), PLUM)
    stall(0.75, -0.55, "ff8a1f", 1.2)
    fruit(-1.25, -0.95)
    jar(-0.1, -0.9)
    if level > 3:
        pavilion(0.75, 0.5, 0.82, "ff8a1f")
        jar(1.6, -0.5, TEAL)
    if level == 5:
        for x in (-1.6, 1.6):
            cone((x, -0.6, 0), 0.1, 1.75, CREAM, 0.08)
            ball((x, -0.6, 1.82), 0.13, GOLD)
        for k in range(9):  # a line of pennants
            x, up = -1.42 + k * 0.355, 1.72 - 0.32 * sin(pi * k / 8)
            outline(
                (x, -0.62, up), ((-0.12, 0), (0.12, 0), (0, -0.26)), 0.03, ("ffc53d", TEAL, RED)[k % 3], 0
            )
        flag(-0.62, 0.35, 1.72, GOLD, 0.5)
        flag(0.75, 0.5, 1.5, GOLD, 0.5)


def house(level):
    if not level:
        box((0, 0.1, 0), (1.5, 1.1, 0.42), CLAY)
        box((-0.45, 0.2, 0.4), (0.5, 0.8, 0.55), CLAY, 0.05, (0, -6, 0))
        ball((0.95, -0.7, 0.15), 0.36, "b14fd8", (1, 1, 0.8), (20, 30, 0))
        return rubble((CLAY, "f7c88a", SAND, "b14fd8"), 37)
    wide, high = 1.0 + 0.13 * level, 0.75 + 0.04 * level
    box((0, 0, 0), (wide, 1.2, high), "d99a5a" if level == 1 else CLAY)
    arch(-wide * 0.2, -0.62, 0.36, 0.62, "14807c" if level > 1 else DARK)
    window(wide * 0.25, -0.62, 0.36, 0.2, 0.24)
    if level == 1:
        return [cone((x, -0.63, high - 0.2), 0.04, 0.3, WOOD, turn=(90, 0, 0)) for x in (-0.4, 0, 0.4)]
    box((0, 0, high), (wide + 0.1, 1.3, 0.1), CREAM, 0.03)
    jar(wide / 2 + 0.3, -0.5)
    if level > 2:
        box((-0.25, 0.1, high), (0.95, 0.85, 0.72), "f7c88a")
        box((-0.25, 0.1, high + 0.7), (1.05, 0.95, 0.1), CREAM, 0.03)
        window(-0.25, -0.34, high + 0.24, 0.2, 0.24)
    if level > 3:
        onion(-0.25, 0.1, high + 0.78, 0.4, "b14fd8")
        jar(wide / 2 + 0.42, -0.2, TEAL, 1.1)
        for k in range(5):
            box(
                (0.16 + 0.15 * k, -0.8, 0.8), (0.15, 0.5, 0.05), ("b14fd8", "ffffff")[k % 2], 0.01, (22, 0, 0)
            )
    if level == 5:
        cone((0.72, 0.25, 0), 0.36, 2.1, "f7c88a", 0.32)
        cone((0.72, 0.25, 2.1), 0.44, 0.12, GOLD)
        onion(0.72, 0.25, 2.2, 0.36, TEAL)
        window(0.84, -0.08, 1.5, 0.15, 0.28, 18)
        ring((-0.25, 0.1, high + 0.84), 0.34, 0.05, GOLD)
        for x, y in ((-1.1, -0.45), (-1.0, -0.75)):
            lathe((x, y, 0), ((0.13, 0), (0.15, 0.25), (0.14, 0.55), (0, 0.68)), "3f9f55")
            ball((x, y, 0.7), 0.07, "ff6fb5")


def pyramid(level):
    if not level:
        for k in range(2):
            where = (0, 0.1, k * 0.34)
            box(where, (2.1 - 0.6 * k, 2.0 - 0.6 * k, 0.36), ("f3c46c", "e2a45e")[k], 0.04, (0, 0, 4 * k))
        hip((1.1, -1.0, 0), (0.6, 0.6, 0.5), GOLD).rotation_euler = (0.9, 0.4, 0.6)
        return rubble(("f3c46c", SAND, CREAM, "c9783a"), 39)
    wide = 1.5 + 0.2 * level
    front = 0.1 - wide / 2
    if level < 3:  # still growing: steps of rough stone
        for k in range(level + 1):
            side = wide - 0.42 * k
            box((0, 0.1, 0.36 * k), (side, side, 0.38), ("e2a45e", "f3c46c")[k % 2], 0.04)
    else:
        hip((0, 0.1, 0), (wide, wide, wide * 0.7), "f3c46c", 0.03)
    box((0, front + 0.2, 0), (0.62, 0.5, 0.75), SAND)
    arch(0, front - 0.06, 0.36, 0.62, "5b2f5a")
    if level > 3:
        hip((0, 0.1, wide * 0.488), (wide * 0.32, wide * 0.32, wide * 0.232), GOLD, 0.02)
        for x in (-0.62, 0.62):
            box((x, front + 0.05, 0), (0.16, 0.16, 0.85), CREAM, 0.02)
            hip((x, front + 0.05, 0.85), (0.18, 0.18, 0.16), GOLD, 0.01)
    if level == 5:
        for side in (-1, 1):
            hip((side * 1.35, -0.55, 0), (0.95, 0.95, 0.72), "ffd98a", 0.02)
            hip((side * 1.35, -0.55, 0.5), (0.31, 0.31, 0.24), TEAL, 0.01)
            flame(side * 0.36, front - 0.25, 0.0, 1.1)
        cone((0, front + 0.04, 0.9), 0.22, 0.1, mat("ffe27a", 0.1, 0.9), turn=(90, 0, 0))


BUILDINGS = {  # size, turn
    "tent": (tent, 1.4, 0),
    "bazaar": (bazaar, 1.35, 0),
    "house": (house, 1.42, 0),
    "pyramid": (pyramid, 1.35, 0),
    "palace": (palace, 1.62, 0),
}


def island():
    terraces(
        ("f6cf86", "f9d792", "fcdf9e"),
        "e9a45a",
        ("d97a44", "c9683a", "e8955a", "b9563a"),
        "fbe9c0",
        7,
        drips=False,
        roots=("c9683a", "a9502f", "8a3f2a"),
        stairs=("fff0d2", "f0d2a0"),
        rock_sides=9,
    )
    for away, level, wide, deep in TERRACES:  # layers of coloured sandstone
        cliff = 1.6 if not level else FULL
        for k, tone in enumerate(("f0a860", "b9563a", "f4bb74")):
            up = level * STEP - 0.95 - k * 0.55
            if up > level * STEP - cliff:
                disc(
                    0, away, up, 0.16, wide * (0.95 - 0.008 * k), deep * (0.95 - 0.008 * k), tone, bevel=0.05
                )
    disc(-0.0, -3.4, 0.0, 0.06, 1.5, 0.95, mat("25b8d8"), bevel=0.02)
    disc(0, -3.4, 0.0, 0.04, 1.75, 1.15, "7fcf5a", bevel=0.02)
    for spot in (
        (-6.2, -0.7, 0, 1.5, "3fae4c", -8),
        (6.3, -0.7, 0, 1.6),
        (-1.5, -3.6, 0, 1.15, "3fae4c", -14),
        (1.5, -3.3, 0, 1.3),
        (-5.1, 3.2, 1, 1.5, "3fae4c", -10),
        (5.2, 3.1, 1, 1.4),
        (-3.6, 5.0, 2, 1.4, "3fae4c", -14),
        (3.6, 5.0, 2, 1.4),
    ):
        palm(*spot)
    for r, a, l, s in ((5.6, -2.9, 0, 1), (-1.8, 1.0, 1, 0.9), (1.9, 0.9, 1, 0.8)):
        x, y, z = at(r, a, l * STEP)
        lathe((x, y, z), [(0.15, 0), (0.17, 0.3), (0.17, 0.75), (0.1, 0.92), (0, 0.95)], "3f9f55")
        ball((x + 0.25, y, z + 0.5), 0.11, "3f9f55", (1, 1, 2))
        ball((x - 0.24, y, z + 0.4), 0.1, "3f9f55", (1, 1, 1.8))
        ball((x, y, z + 0.97), 0.07, "ff6fb5")
