"""Kingdom 7, Sweet Street: its buildings and its island. Level 0 is the ruin, 5 the finished building."""
from land import *

ICING, CREAM, COCOA, SPONGE, BISCUIT = "ff7fb0", "fff4e4", "7a4128", "f3c48c", "d08a48"
CHERRY, MINT, LEMON, SODA, PLUM = "f0284f", "6fdcc4", "ffd24a", "62bdf2", "a878f5"
SWEETS = (CHERRY, LEMON, MINT, "ffffff", SODA, PLUM)
ROCKS = (COCOA, "683420", "8f5232")
GLAZE = (-0.5, 1, 0.5), (0.6, 1, 0), (1, 1, 0.9), (1, 0, 0), (0.8, 0, 0.7), (0.2, 0, 1.1), (-1, 0, 1.25)
KISS = (1, 0), (1.08, 0.22), (0.86, 0.5), (0.84, 0.62), (0.62, 0.92), (0.5, 0.98), (0.22, 1.3), (0.01, 1.75)
LIGHT = (2.7, (1, 0.9, 0.76)), (1.2, (1, 0.56, 0.7)), (0.6, (1, 0.8, 0.84))


def set_down(made, where, turn):
    made.location, made.rotation_euler[2] = where, radians(turn)


def icing(where, wide, deep, colour, long=0.3, thick=0.07, seed=1, turn=0):
    """Glaze on something round whose upper edge is at `where`; it runs down in drops.

    GLAZE is its section: how far out, whether it falls with the drop, how far up.
    """
    draw = random.Random(seed)
    drops = [
        draw.choice((0.3, 0.5, 0.75, 1)) for _ in range(round((wide + deep) * pi / (0.72 * long + 2 * thick)))
    ]
    rows = []
    for out, low, up in GLAZE:
        rows.append([])
        for k in range(16 * len(drops)):
            angle, wave = k * pi / 8 / len(drops), 0.5 - 0.5 * cos(k * pi / 8)
            for _ in range(2):
                wave *= wave * (3 - 2 * wave)
            fall = 1.6 * thick + long * drops[k // 16] * wave * (0.78 + 0.22 * sin(k % 16 * pi / 16))
            away = out * thick * (0.7 + 0.3 * wave if low else 1)
            rows[-1].append(((wide + away) * cos(angle), (deep + away) * sin(angle), up * thick - low * fall))
    set_down(skin(rows, [colour], lid=True), where, turn)


def stick(where, path, thick, colours=(CHERRY, "ffffff"), turn=0):
    """Candy along a path of x and z; its colours wind round it."""
    rows = []
    for k, (x, z) in enumerate(path):
        (a, b), (c, d) = path[max(k - 1, 0)], path[min(k + 1, len(path) - 1)]
        dx, dz = (
            (end - start) * thick / ((c - a) ** 2 + (d - b) ** 2) ** 0.5 for start, end in ((a, c), (b, d))
        )
        turns = [(s + 1.5 * k) * pi / 12 for s in range(24)]
        rows.append([(x + cos(t) * dz, thick * sin(t), z - cos(t) * dx) for t in turns])
    set_down(skin(rows, colours, lambda side, row: side // 6 % len(colours), lid=True), where, turn)


def rod(x, y, z, high, thick=0.07, colours=(CHERRY, "ffffff")):
    steps = max(2, round(high / thick / 0.6))
    stick((x, y, z), [(0, high * k / steps) for k in range(steps + 1)], thick, colours)


def cane(where, size=1.0, colours=(CHERRY, "ffffff"), turn=0):
    path = [(0, 0.05 * k) for k in range(17)]
    path += [(0.2 - 0.2 * cos(k * pi / 12), 0.85 + 0.2 * sin(k * pi / 12)) for k in range(14)]
    stick(where, [(x * size, z * size) for x, z in path], 0.075 * size, colours, turn)


def lollipop(where, size=1.0, colour=ICING, turn=AZIMUTH, high=0.75):
    x, y, z = where
    cone(where, 0.05 * size, (high + 0.1) * size, "ffffff")
    top, a = z + (high + 0.4) * size, radians(turn)
    cone((x, y, top - 0.08 * size), 0.44 * size, 0.16 * size, colour, bevel=0.06 * size, turn=(90, 0, turn))
    path = [
        (size * (0.02 + 0.0105 * k) * cos(k / 3), size * (0.02 + 0.0105 * k) * sin(k / 3)) for k in range(37)
    ]
    stick((x + 0.07 * size * sin(a), y - 0.07 * size * cos(a), top), path, 0.05 * size, ["ffffff"], turn)


def candyfloss(where, size):
    x, y, z = where
    cone(where, 0.05 * size, 0.5 * size, "ffffff", 0.1 * size)
    for k in range(16):
        up, turn = 0.94 - 0.125 * k, k * 2.4
        away = 0.25 * (1 - up * up) ** 0.5
        spot = x + away * size * cos(turn), y + away * size * sin(turn), z + (0.82 + up * 0.27) * size
        ball(spot, (0.2 + 0.05 * (k % 3)) * size, ("8fe6d6", "a5ecdf", "b9f3e9")[k % 3])


def waffle(where, radius, high, up=True):
    """A wafer cone, pointing up like a roof or down below ice cream."""
    cone(where, radius if up else 0.02, high, "eeb160", 0.02 if up else radius, 0.01)
    for way in (-1, 1):
        for k in range(8):
            spots = [(k * pi / 4 + way * n * pi / 16, 0.03 + 0.95 * n / 16) for n in range(17)]
            wire = [(radius * (1 - t if up else t) * 1.005, high * t, a) for a, t in spots]
            bough([(r * cos(a), r * sin(a), z, 0.022) for r, z, a in wire], "c9803a", "POLY").location = where


def cream(where, size, colour="ffffff", high=1.1):
    """Whipped cream out of a star-shaped nozzle."""
    rows = []
    for t in [k / 24 for k in range(25)]:
        radius = size * (1 - t) ** 0.62 * (1 + 0.07 * cos(t * 6 * pi)) + 0.004
        star = [(a, radius * (1 + 0.13 * cos(6 * a + 7 * t))) for a in [k * pi / 30 for k in range(60)]]
        rows.append([(r * cos(a), r * sin(a), t * high * size) for a, r in star])
    skin(rows, [colour]).location = where


def cherry(x, y, z, size):
    ball((x, y, z + size * 0.92), size, mat(CHERRY, 0, 0.06), (1.04, 1, 0.95))
    path = [(0.55 * size * (k / 12) ** 2, size * (1.75 + 1.15 * k / 12)) for k in range(13)]
    stick((x, y, z), path, 0.1 * size, ["5f9a35"], 20)


def candle(x, y, z, high=0.5, colour=MINT):
    rod(x, y, z, high, 0.07, (colour, "ffffff"))
    flare = ((0.02, 0), (0.085, 0.08), (0.075, 0.17), (0.005, 0.34))
    lathe((x, y, z + high + 0.03), flare, mat("ffc23a", 0, 1.1), 16)


def pearls(x, y, z, radius, size, colours=("ffffff",), count=None):
    count = count or round(3 * radius / size)
    for k in range(count):
        a = k * 2 * pi / count
        ball((x + radius * sin(a), y - radius * cos(a), z), size, colours[k % len(colours)])


def pane(radius, z, turn, wide=0.2, high=0.32, x=0):
    window(x + radius * sin(radians(turn)), -radius * cos(radians(turn)), z, wide, high, turn)


def drum(x, y, z, radius, high, colours):
    """An upright wall in stripes."""
    lathe((x, y, z), ((radius, 0), (radius, high)), colours, 64, 16)


def cake(level):
    if not level:
        cone((0, 0, 0), 1.7, 0.12, CREAM)
        cone((-0.2, 0.1, 0.1), 1.15, 0.55, SPONGE)
        icing((-0.2, 0.1, 0.65), 1.15, 1.15, ICING)
        cherry(1.15, -0.95, 0.1, 0.3)
        cone((0, 0.2, 0.66), 0.6, 0.42, SPONGE, 0.58, turn=(10, 14, 0))
        return rubble((SPONGE, CREAM, ICING, COCOA), 71)
    grown = (0.8, 0.9, 0.97, 1, 1)[level - 1]
    tiers = ((1.5, 1.1), (1.16, 1.0), (0.84, 0.95), (0.54, 0.85))[: (1, 2, 3, 3, 4)[level - 1]]
    cone((0, 0, 0), 1.78 * grown, 0.12, GOLD if level > 2 else "ffffff")
    z = 0.1
    for k, (radius, high) in enumerate(tiers):
        radius, high = radius * grown, high * grown
        cone((0, 0, z), radius, high, (CREAM, "ff9cc4")[k % 2], bevel=0.03)
        pearls(0, 0, z + 0.05, radius + 0.03, 0.08, (("ff9cc4", "ffffff")[k % 2],))
        icing((0, 0, z + high), radius, radius, (COCOA, "ffffff")[k % 2], 0.36, seed=k + 3)
        for turn in ((-26, 26), (0,), (18,), (0,))[k] if level > 1 else ():
            pane(radius, z + 0.3, turn, 0.2 - 0.02 * k)
        z += high
        if k + 1 < len(tiers) and level > 2:
            ledge, count = (radius + tiers[k + 1][0] * grown) / 2 + 0.02, (9, 7, 6)[k]
            for n in range(count):
                turn = (n + 0.5 * (k % 2)) * 2 * pi / count + 0.35
                candle(ledge * sin(turn), -ledge * cos(turn), z + 0.06, 0.42, (SODA, LEMON, MINT)[n % 3])
    doorway(0, -1.5 * grown, 0.6, 0.74 * grown, "ffffff", COCOA)
    box((0, -1.56 * grown, 0.1), (0.66, 0.24, 0.1), "ffffff", 0.03)
    cream((0, 0, z + 0.06), 0.46, "ffd3e2")
    cherry(0, 0, z + 0.28, 0.3 + 0.02 * level)
    for x in (-1.42, 1.42) if level > 3 else ():
        rod(x, -0.72, 0, 1.75, 0.27, (ICING, "ffffff"))
        cone((x, -0.72, 1.72), 0.36, 0.12, CREAM)
        waffle((x, -0.72, 1.82), 0.4, 0.95)
        ball((x, -0.72, 2.8), 0.1, CHERRY)
        if level == 5:
            flag(x, -0.72, 2.85, LEMON, 0.5)


def cottage(level):
    if not level:
        box((0, 0.1, 0), (1.7, 1.1, 0.4), BISCUIT)
        box((0.6, 0.2, 0.35), (0.4, 0.9, 0.5), BISCUIT, 0.05, (0, -7, 0))
        cone((0.4, -1.05, 0.05), 0.42, 0.14, SPONGE, turn=(70, 0, 30))
        box((-0.5, 0.2, 0.4), (1.1, 0.8, 0.1), COCOA, 0.04, (10, 24, 5))
        return rubble((BISCUIT, SPONGE, "ffffff", COCOA), 73)
    wide, high = 1.2 + 0.1 * level, 0.78 + 0.05 * level
    box((0, 0, 0), (wide + 0.2, 1.24, 0.14), "ffffff", 0.06)
    box((0, 0, 0.1), (wide, 1.04, high), BISCUIT)
    doorway(-0.1 * wide, -0.53, 0.46, 0.72, "ffffff", COCOA, 0.08)
    window(0.3 * wide, -0.53, 0.42, 0.22, 0.26)
    for k in range(7):  # chocolate chips
        where = ((k * 0.37 % 1 - 0.5) * wide * 0.86, -0.52, 0.2 + k * 0.23 % 1 * high * 0.85)
        ball(where, 0.05, COCOA, (1, 0.5, 1))
        where = (wide / 2, (k * 0.37 % 1 - 0.5) * 0.86, 0.2 + k * 0.23 % 1 * high * 0.85)
        ball(where, 0.05, COCOA, (0.5, 1, 1))
    for x in (-wide / 2, wide / 2) if level > 1 else ():
        rod(x, -0.53, 0.08, high, 0.085)
    top, rise = 0.1 + high, 0.95 + 0.03 * level
    gable((0, -0.02, top), (wide + 0.4, 1.56, rise), SPONGE if level == 1 else COCOA)
    for row in range(3) if level > 1 else ():  # sweets on the roof
        for k in range(5 - row % 2):
            x, t = (k - 2 + 0.5 * (row % 2)) * (wide + 0.1) / 4.6, 0.22 + 0.25 * row
            ball((x, -0.02 - 0.78 * (1 - t), top + rise * t), 0.1, SWEETS[(k + 2 * row) % 6], (1, 0.9, 0.9))
    for k in range(9) if level > 1 else ():  # icing along the eaves and the ridge
        x = (k - 4) * (wide + 0.3) / 8
        ball((x, -0.78, top + 0.03), 0.13, "ffffff", (1.15, 0.8, (1, 1.7, 1.2)[k % 3]))
        ball((x, -0.02, top + rise), 0.1, "ffffff", (1.3, 1, 0.9))
    if level > 2:
        rod(0.3 * wide, 0.3, top + 0.2, 0.95, 0.13, (MINT, "ffffff"))
        for k in range(3):
            ball((0.3 * wide + 0.1 * k, 0.3, top + 1.22 + 0.17 * k), 0.13 + 0.035 * k, "fff0f6")
    if level > 3:  # a round tower under a wafer
        x = wide / 2 + 0.3
        cone((x, 0, 0), 0.42, 1.2, "fff0d8")
        icing((x, 0, 1.25), 0.43, 0.43, ICING, 0.25)
        waffle((x, 0, 1.3), 0.55, 1.0)
        ball((x, 0, 2.36), 0.11, CHERRY)
        pane(0.42, 0.5, 10, 0.16, 0.26, x)
    if level == 5:
        lollipop((-wide / 2 - 0.5, -0.1, 0), 1.05, CHERRY, 12, 0.6)
        lollipop((-wide / 2 - 0.2, -0.75, 0), 0.7, SODA, 12, 0.4)
        pearls(wide / 2 + 0.3, 0, 0.08, 0.5, 0.1, SWEETS)


def kiosk(level):
    if not level:
        drum(0, 0, 0, 0.75, 0.45, (MINT, "ffffff"))
        cone((0, 0, 0.42), 0.85, 0.1, BISCUIT, turn=(6, 8, 0))
        waffle((0.95, -0.8, 0), 0.34, 0.7)
        ball((-0.8, -0.95, 0.1), 0.36, "ff9cc4", (1.2, 1.1, 0.6))
        return rubble((MINT, "ffffff", BISCUIT, SPONGE), 75)
    size, stripes = 0.68 + 0.05 * level, (MINT, "ffffff") if level > 1 else (SPONGE, CREAM)
    cone((0, 0, 0), size * 1.2, 0.12, CREAM)
    drum(0, 0, 0.1, size, 0.42, stripes)
    cone((0, 0, 0.5), size * 1.12, 0.09, "ffffff")
    cone((0, 0, 0.56), size * 0.78, 0.66, WINDOW)
    for k in range(6):
        a = k * pi / 3 + 0.5
        cone((size * 0.95 * sin(a), -size * 0.95 * cos(a), 0.56), 0.05, 0.66, "ffffff", bevel=0.01)
    profile = ((1.16, -0.12), (1.18, 0), (1.06, 0.1), (0.75, 0.21), (0.3, 0.28), (0.01, 0.3))
    lathe((0, 0, 1.24), [(away * size, up) for away, up in profile], stripes, 48, 16)
    cup, wide = 0.36 + 0.05 * level, 0.3 + 0.036 * level
    cone((0, 0, 1.48), 0.2, 0.12, "ffffff")
    waffle((0, 0, 1.5), wide, cup, False)
    ring((0, 0, 1.5 + cup), wide * 0.98, 0.05, "eeb160")
    scoops = (-0.5, 0, 0.8, ICING), (0.5, 0, 0.8, COCOA), (0, 0.95, 0.82, "fff0c9")
    for x, up, scoop, tone in scoops[: min(level - 1, 3)] if level > 2 else ((0, 0, 1, ICING),):
        x, z, scoop = x * wide, 1.5 + cup + (0.35 + up) * wide, scoop * wide
        ball((x, 0, z), scoop, tone)
        pearls(x, 0, z - 0.35 * scoop, scoop * 0.86, scoop * 0.24, (tone,), 12)
    if level > 1:
        pearls(0, 0, 0.66, size * 0.98, 0.09, SWEETS, 9)
    if level > 2:
        pearls(0, 0, 1.12, size * 1.18, 0.06, (mat("ffe9a0", 0, 0.9),), 18)
    if level > 3:  # a table under a parasol
        cone((1.42, -0.3, 0), 0.04, 1.0, "ffffff")
        cone((1.42, -0.3, 0.36), 0.32, 0.07, CREAM)
        where = (1.42, -0.3, 0.92)
        lathe(where, ((0.56, 0), (0.5, 0.08), (0.25, 0.24), (0.01, 0.32)), (CHERRY, "ffffff"), 48, 12)
        ball((1.42, -0.3, 1.26), 0.06, GOLD)
    if level == 5:
        cherry(0, 0, z + 0.8 * scoop, 0.15)
        box((0.3, 0.05, z - 0.1), (0.1, 0.1, 0.6), BISCUIT, 0.03, (0, 24, 0))
        for k, tone in enumerate((MINT, ICING, LEMON)):
            waffle((-1.3, -0.6 + 0.32 * k, 0.02), 0.14, 0.34, False)
            ball((-1.3, -0.6 + 0.32 * k, 0.42), 0.17, tone)


def machine(x, y, high, radius, fill, tone=CHERRY):
    """A glass on a foot, full of gum balls."""
    foot = ((0.98, 0), (0.98, 0.14), (0.8, 0.24), (0.62, high * 0.6), (0.78, high))
    lathe((x, y, 0), [(away * radius, up) for away, up in foot], tone)
    cone((x, y, high - 0.03), radius * 0.86, 0.13, GOLD)
    size, z = 0.145, high + radius * 0.96
    away, count = radius - size - 0.03, round(4.2 * (radius / size - 1.2) ** 2)
    ball((x, y, z), radius, glass("f2faff", 0.1))
    ball((x, y, z - 0.2 * (1 - fill)), away * 0.95, "ffd3e4", (1, 1, fill))
    for k in range(count):
        up = 1 - 2 * (k + 0.5) / count
        if up < 2 * fill - 1:
            flat = (1 - up * up) ** 0.5 * away
            ball(
                (x + flat * cos(k * 2.4), y + flat * sin(k * 2.4), z + up * away), size, SWEETS[k * 5 % 7 % 6]
            )
    top = high + radius * 1.72
    lid = ((0.74, 0), (0.76, 0.1), (0.5, 0.3), (0.2, 0.38), (0.01, 0.4))
    lathe((x, y, top), [(r * radius, up * radius * 1.3) for r, up in lid], tone)
    ball((x, y, top + 0.6 * radius), 0.12 * radius + 0.03, GOLD)


def gumball(level):
    if not level:
        lathe((0, 0, 0), ((0.85, 0), (0.85, 0.14), (0.7, 0.24), (0.55, 0.6)), CHERRY)
        dome(1.0, -0.7, 0.42, CHERRY)
        cone((0, 0, 0.55), 0.6, 0.1, "c9a86a", turn=(6, 8, 0))
        for k in range(9):
            ball((1.25 * cos(k * 2.4), -0.3 - 0.9 * sin(k * 0.7), 0.12), 0.14, SWEETS[k % 6])
        return rubble((CHERRY, "dfe9f5", "c9a86a", "ffffff"), 77)
    high, radius = 0.42 + 0.1 * level, 0.54 + 0.055 * level
    machine(0, 0, high, radius, (0.45, 0.6, 0.75, 0.9, 1)[level - 1], CHERRY if level > 1 else "d9808f")
    front = -radius * 0.84
    doorway(0, front, 0.4, min(0.62, high * 0.8), "ffffff", COCOA)
    if level > 2:
        pearls(0, 0, 0.17, radius * 0.96, 0.07)
        pane(radius * 0.7, high * 0.5, 44, 0.13, 0.2)
    for x, tone in ((1.2, SODA), (-1.2, LEMON))[: max(0, level - 3)]:
        machine(x, 0.1, 0.5, 0.4, 1, tone)
    if level == 5:
        for k in range(6):
            ball((-0.75 + 0.3 * k, -1.0 - 0.06 * (k % 2), 0.11), 0.12, SWEETS[k])


def pony(coat):
    """Hangs on a golden pole."""
    ball((0, 0, 0), 0.24, coat, (1.35, 0.75, 0.85))
    ball((0.31, 0, 0.24), 0.12, coat, (0.9, 0.8, 1.7), (0, 28, 0))
    ball((0.45, 0, 0.4), 0.125, coat, (1.45, 0.8, 0.85), (0, 28, 0))
    ball((-0.36, 0, 0.02), 0.12, "ffffff", (0.8, 0.7, 1.8), (0, 24, 0))
    for k in range(4):
        ball((0.19 + 0.05 * k, 0, 0.24 + 0.1 * k), 0.095, "ffffff")
        spot = (-0.2, 0.21)[k % 2], (-0.1, 0.1)[k // 2], -0.4
        cone(spot, 0.055, 0.3, coat, 0.07, 0.01, (0, (14, -22)[k % 2], 0))
    box((0, 0, 0.12), (0.22, 0.34, 0.12), CHERRY, 0.03)
    cone((0, 0, -0.45), 0.03, 1.5, GOLD, bevel=0)


def carousel(level):
    if not level:
        cone((0, 0, 0), 1.25, 0.16, CREAM)
        rod(0, 0, 0.1, 0.8, 0.16)
        roof = lathe((0.75, -0.75, 0.35), ((0.6, 0), (0.5, 0.12), (0.01, 0.4)), (PLUM, "ffffff"), 48, 12)
        roof.rotation_euler = 0.9, 0.5, 0
        place(pony, (-0.65, -0.85, 0.32), 1, 160, "ff9cc4")
        return rubble((CREAM, PLUM, ICING, "c9a86a"), 79)
    size, stripes = 0.95 + 0.07 * level, (PLUM, "ffffff") if level > 1 else (SPONGE, CREAM)
    cone((0, 0, 0), size * 1.08, 0.1, COCOA)
    drum(0, 0, 0.08, size, 0.18, stripes)
    cone((0, 0, 0.22), size, 0.08, CREAM)
    rod(0, 0, 0.25, 1.7, 0.18 + 0.02 * level)
    count, top = (2, 3, 4, 5, 5)[level - 1], 1.8
    for k in range(count):
        a = k * 2 * pi / count + 0.45
        spot = size * 0.7 * sin(a), -size * 0.7 * cos(a), 0.72 + 0.1 * (k % 2)
        place(pony, spot, 1, a * 180 / pi, ("ff9cc4", MINT, LEMON, SODA, "ffb37a")[k])
    roofs = ((0, 1.07, 0.75),) if level < 4 else ((0, 1.07, 0.56), (0.54, 0.52, 0.6))
    for up, wide, high in roofs:
        z, r = top + up, wide * size
        canopy = (0.98, -0.2), (1, 0), (0.6, 0.32), (0.28, 0.64), (0.01, 1)
        lathe((0, 0, z), [(r * away, high * rise) for away, rise in canopy], stripes, 64, 16)
        if level > 2:
            icing((0, 0, z + 0.06), r * 0.97, r * 0.97, ICING, 0.2, 0.05, 4)
    z += high
    ball((0, 0, z + 0.04), 0.1, GOLD)
    if level > 2:
        pearls(0, 0, top - 0.16, size * 1.02, 0.06, (mat("ffe48a", 0, 0.9),), 18)
    if level == 5:
        star(0, 0, z + 0.32, 0.26, 10)
        for k in range(10):
            a = k * pi / 5
            ball((0.76 * size * sin(a), -0.76 * size * cos(a), top + 0.2), 0.1, SWEETS[k % 6])


BUILDINGS = {  # size, turn
    "cottage": (cottage, 1.3, 0),
    "kiosk": (kiosk, 1.1, 0),
    "gumball": (gumball, 1.2, 0),
    "carousel": (carousel, 1.25, 0),
    "cake": (cake, 1.52, 0),
}


def island():
    draw = random.Random(4)
    terraces_of_cake(draw)
    icing(at(0, 0, -1.5), 7.1 * 0.87, 5.2 * 0.87, COCOA, 0.7, 0.14, 2, AZIMUTH)
    disc(0, 0, -2.15, 0.75, 7.1 * 0.74, 5.2 * 0.74, COCOA, 1.14, 0.1)
    doughnut_pool()
    hanging_chocolate(draw)
    cookies()
    street()
    steps()
    sweet_trees()


def terraces_of_cake(draw):
    layers = (0.5, "9a5a35", 0.91), (0.17, "fff0da", 0.9), (0.5, "b8703f", 0.915), (0.17, "ffc1d6", 0.9)
    for (away, level, wide, deep), top in zip(TERRACES, ("ff94bf", "ffa3c8", "ffb3d2")):
        up, cliff = level * STEP, FULL if level else 1.6
        icing(at(0, away, up - 0.25), wide * 0.965, deep * 0.965, top, 0.66, 0.2, level + 3, AZIMUTH)
        z, k = up - 0.4, 0
        while z > up - cliff:
            high, tone, out = layers[k % 4]
            z, k = z - high, k + 1
            disc(0, away, z, high, wide * out, deep * out, tone, bevel=high / 6)
        for k in range(-16, 17):  # chocolate rock at the foot, sprinkles on the edge
            if level and abs(k) > 1 and k % 4:
                fat = draw.uniform(0.25, 0.5)
                spot = at(*edge(k * 0.094, away, wide, deep, 0.94), up - FULL)
                cone(
                    spot, fat, draw.uniform(0.3, 1.0), draw.choice(ROCKS), fat * 0.7, 0.08, (0, 0, 40 * k), 6
                )
            for n in range(2):
                r, a = edge(k * 0.094 + draw.uniform(-0.04, 0.04), away, wide, deep, draw.uniform(0.84, 0.96))
                turn = 0, 0, draw.uniform(0, 180)
                ball(at(r, a, up + 0.03), 0.12, SWEETS[(k + 3 * n) % 6], (1, 0.42, 0.42), turn)
        for k in range(-15, 16, 2):  # meringue where nothing will be built
            r, a = edge(k * 0.1, away, wide, deep, 0.93)
            if abs(k) > 3 and all(((r - x) / 2.4) ** 2 + ((a - y) / 2.1) ** 2 > 1 for x, y, _ in PLOTS):
                lathe(at(r, a, up - 0.01), [(0.24 * radius, 0.24 * z) for radius, z in KISS], "fffaf2")


def doughnut_pool():
    for up, thick, tone in ((0.08, 0.2, "e0a052"), (0.15, 0.17, "fff4f8")):
        ring(at(0, -3.72, up), 0.95, thick, tone, (0, 0, AZIMUTH)).scale = 1, 0.62, 1
    disc(0, -3.72, 0, 0.14, 0.9, 0.54, mat("3fc4f0"), bevel=0.02)
    for k in range(14):
        r, a = edge(k * 0.45, -3.72, 0.95, 0.59, 0.94 + 0.12 * (k % 2))
        ball(at(r, a, 0.31), 0.07, SWEETS[k % 3], (1, 0.45, 0.45), (0, 0, 50 * k))


def hanging_chocolate(draw):
    """Below the island, the longest in the middle."""
    for k in range(34):
        out = ((k + 0.5) / 34) ** 0.5
        high = 3.4 * (1 - out) ** 0.8 + draw.uniform(0.5, 1.0)
        spot = at(7.1 * 0.8 * out * sin(k * 2.4), 5.2 * 0.8 * out * cos(k * 2.4), -1.35 - high)
        cone(spot, 0.08, high, ROCKS[k % 3], 0.62 + 0.5 * (1 - out), 0.06, sides=7)


def cookies():
    """To build on."""
    for right, away, level in PLOTS:
        wide, deep = (2.7, 2.0) if level == 2 else (1.95, 1.45)
        disc(right, away, level * STEP - 0.03, 0.11, wide, deep, "eab676", bevel=0.05)
        for k in range(24):
            r, a = edge(k * 2.4, away, wide, deep, 0.93 * ((k + 0.5) / 24) ** 0.5)
            ball(at(right + r, a, level * STEP + 0.06), 0.1, COCOA, (1.2, 1, 0.6))


def street():
    """Paved with sweets."""
    for away, level in ((-2.75, 0), (0.75, 1)):
        for k in range(-3, 4):
            tone = ("fff0a8", "c2f3e8", "ffffff", "cfe4ff")[k % 4]
            disc(0.44 * k, away - 0.12 * (k % 2), level * STEP, 0.07, 0.21, 0.17, tone, bevel=0.03)


def steps():
    """Of white chocolate and wafer."""
    for front, level in ((-1.2, 0), (2.5, 1)):
        for k in range(9):
            spot = at(0, front - (9 - k) * 0.13 + 0.3, level * STEP)
            size = (1.25, 0.3, (STEP - 0.2) * (k + 1) / 9)
            box(spot, size, ("fff4e4", "ffd08f")[k % 2], 0.02, (0, 0, AZIMUTH))
        for side in (-1, 1):
            cane(at(side * 0.95, front - 1.1, level * STEP), 1.15, turn=AZIMUTH + 90 + side * 90)


def sweet_trees():
    for right, away, level, size in (
        (-6.2, -0.5, 0, 1.8),
        (6.2, -0.4, 0, 1.9),
        (-5.3, 3.3, 1, 1.8),
        (5.3, 3.3, 1, 1.8),
        (-3.1, 7.5, 2, 1.8),
        (3.1, 7.5, 2, 1.8),
    ):
        candyfloss(at(right, away, level * STEP), size)
    for n, (right, away, level, size) in enumerate(
        ((-5.7, -1.9, 0, 1.4), (5.7, -1.8, 0, 1.4), (-3.7, 5.0, 2, 1.3), (3.7, 5.0, 2, 1.3))
    ):
        tone = (SODA, LEMON, MINT, PLUM)[n]
        lollipop(at(right, away, level * STEP), size, tone, high=0.75 + 0.2 * level)
