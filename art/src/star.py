"""Kingdom 10, Star Voyage: its buildings and its island. Level 0 is the ruin, 5 the finished building."""
from land import *

SHELL, STEEL, NAVY, ORANGE, FLAME, CYAN = "f6f8ff", "b4c0ee", "27306f", "ff9a2e", "ff6a26", "35c8f0"
LIGHT = (2.5, (1, 0.91, 0.82)), (1.5, (0.4, 0.72, 1)), (0.56, (0.66, 0.72, 1))
LAMP, ICE = mat("ff9a2e", 0, 0.9), mat("4fe0ff", 0, 0.7)
BLUE, AMBER = ("1f9fe6", "7feaff"), ("ff7a1f", "ffc468")  # crystals: stem and tip
GLASS = glass("a8f2ff", 0.18, 0.12)


def crystal(x, y, z, size=1.0, tones=BLUE, turn=0, count=4):
    """Shining six-sided needles that lean apart."""
    stem, tip = mat(tones[0], 0.1, 0.22), mat(tones[1], 0.1, 0.3)
    for k in range(count):
        a, high, lean = k * 2.2 + turn, (1.5, 1.0, 0.8, 0.62)[k % 4] * size, 16 if k else 0
        turned, away = (lean * -sin(a), lean * cos(a), 0), 0.24 * size if k else 0
        reach = away + 0.5 * high * sin(radians(lean))  # a turned solid turns around its middle
        foot = x + away * cos(a), y + away * sin(a), z - 0.06
        top = x + reach * cos(a), y + reach * sin(a), z - 0.07 + high * 0.69
        cone(foot, 0.13 * size, high * 0.7, stem, 0.19 * size, 0.01, turned, 6)
        cone(top, 0.19 * size, high * 0.34, tip, 0.01, 0.01, turned, 6)


def astronaut(suit=ORANGE):
    """Waves; 0.95 high."""
    for x in (-0.1, 0.1):
        ball((x, -0.02, 0.1), 0.1, SHELL, (0.9, 1.2, 0.9))
        cone((x, 0, 0.1), 0.085, 0.22, suit)
    ball((0, 0, 0.42), 0.2, suit, (1, 0.85, 1.1))
    box((0, 0.18, 0.28), (0.3, 0.16, 0.34), SHELL, 0.05)
    ball((0, 0, 0.74), 0.22, SHELL)
    ball((0, -0.07, 0.74), 0.185, mat("1d4fb0", 0.3, 0.1), (1, 0.95, 0.8))
    beam((-0.16, 0, 0.5), (-0.32, -0.05, 0.32), 0.065, suit)
    beam((0.16, 0, 0.5), (0.36, -0.04, 0.74), 0.065, suit)
    ball((0.37, -0.04, 0.78), 0.08, SHELL)
    ball((-0.33, -0.05, 0.3), 0.08, SHELL)


def gantry(x, y, high, wide=0.62, tone=ORANGE):
    """A launch tower of steel bars."""
    half, floors = wide / 2, max(2, round(high / 0.62))
    corners = [(x + half * i, y + half * k) for i, k in ((-1, -1), (1, -1), (1, 1), (-1, 1))]
    for corner in corners:
        box((*corner, 0), (0.1, 0.1, high), tone, 0.02)
    for floor in range(floors):
        low, up = high * floor / floors, high * (floor + 1) / floors
        box((x, y, up - 0.05), (wide + 0.16, wide + 0.16, 0.09), SHELL if floor % 2 else tone, 0.02)
        for side in range(2):
            first, second = corners[side : side + 2]
            if floor % 2:
                first, second = second, first
            beam((*first, low + 0.04), (*second, up - 0.04), 0.035, tone)


def pilot():
    """Looks out of the rocket's window."""
    for size, front, up, tone in ((0.33, 0.98, -0.02, SHELL), (0.265, 1.08, -0.03, "ffcf9f")):
        ball((0, -front, up), size, tone, (1, 0.45, 1))
    for x in (-0.1, 0.1):
        ball((x, -1.185, 0.02), 0.045, "2a2050", (1, 0.5, 1.4))
    for k in range(9):
        a = (k - 4) * 0.27
        ball((0.11 * sin(a), -1.19, -0.01 - 0.11 * cos(a)), 0.02, "9a3a3a")


HULL = (0.5, 0), (0.72, 0.2), (0.9, 0.55), (1.0, 1.0), (1.02, 1.45), (0.97, 1.95), (0.84, 2.45), (0.7, 2.8)
NOSE = (0.7, 2.8), (0.56, 3.1), (0.38, 3.4), (0.2, 3.62), (0.01, 3.75)
FIN = (0.62, 0.1), (0.8, -0.2), (1.42, -0.62), (1.56, -0.5), (1.5, 0.25), (1.28, 0.72), (0.9, 1.15)


def soft(where, profile, wide, high, tone):
    made = lathe(where, [(r * wide, z * high) for r, z in profile], tone)
    made.modifiers.new("soft", "SUBSURF").render_levels = 2
    return made


def rocket(level):
    turn = 16
    wide, high = (0.62 + 0.07 * level, 0.66 + 0.085 * level) if level else (0.85, 0.8)  # against its profile
    pad, foot = 1.32 + 0.115 * level, 0.62 + 0.05 * level
    x = 0.36 if level > 1 else 0
    cone((0, 0, 0), pad, 0.2, STEEL, pad - 0.08)
    cone((0, 0, 0.18), 0.95, 0.08, NAVY)
    lathe((x, 0, foot - 0.3), ((0.46 * wide, 0), (0.36 * wide, 0.2), (0.44 * wide, 0.34)), NAVY)
    for side in range(0 if level else 2, 4):
        points = [(r * wide, z * high) for r, z in FIN]
        outline((x, 0, foot), points, 0.17, FLAME, 0.05, (0, 0, turn + 90 * side))
    if not level:  # the nose lies beside its broken hull
        soft((0, 0, foot), HULL[:4], wide, high, SHELL)
        cone((0, 0, foot + 0.4), 0.66, 0.1, NAVY)
        for k in range(8):
            a, tall = k * pi / 4, 0.2 + 0.35 * (k * 5 % 8) / 7
            splinter = (-0.31, -0.06), (0.31, -0.06), (0.12, tall), (-0.08, tall * 0.5)
            outline(
                (0.8 * cos(a), 0.8 * sin(a), foot + 0.78), splinter, 0.05, SHELL, 0.01, (0, 0, 45 * k - 90)
            )
        soft((-1.6, -1.2, 0.52), NOSE, 0.8, 0.8, FLAME).rotation_euler = (pi / 2, 0, pi / 2)
        gantry(-1.15, 0.45, 1.3)
        beam((-1.4, -0.8, 0.3), (-0.1, -1.45, 0.3), 0.06, ORANGE)
        return rubble((SHELL, STEEL, FLAME, "6f7cc0"), 91)
    soft((x, 0, foot), HULL, wide, high, SHELL)
    soft((x, 0, foot), NOSE, wide, high, FLAME)
    ring((x, 0, foot + 2.8 * high), 0.71 * wide, 0.05, GOLD)
    cone((x, 0, foot - 0.05), 0.52 * wide, 0.1, STEEL)
    porthole(x, 0, foot + 1.8 * high, 0.97 * wide, turn, 0.38 * wide, "2f8fe0", lean=6)
    place(pilot, (x, 0, foot + 1.8 * high), wide, turn)
    if level > 1:
        tall = (0, 1.9, 2.9, 3.7, 4.3)[level - 1]
        gantry(-1.45, 0.4, tall)
        ball((-1.45, 0.4, tall + 0.12), 0.13, LAMP)
        for up in (1.35, 2.45)[: level - 1]:
            box((-0.85, 0.25, up), (0.9, 0.24, 0.12), SHELL, 0.03, (0, 0, -12))
    if level > 2:
        ring((0, 0, 0.2), pad - 0.08, 0.05, GOLD)
        soft((x, 0, foot), ((0.86, 0.42), (0.95, 0.66), (0.99, 0.82)), wide, high, CYAN)
    if level > 3:
        box((-0.9, 0.4, tall - 0.28), (1.2, 0.16, 0.14), ORANGE, 0.03)
        for a in (radians(-50), radians(58)):  # boosters
            where = x + 1.05 * wide * sin(a), -1.05 * wide * cos(a), 0.4
            lathe(where, ((0.14, 0), (0.22, 0.14), (0.24, 0.5), (0.24, 1.05), (0.22, 1.1)), SHELL)
            lathe(where, ((0.235, 1.08), (0.17, 1.32), (0.01, 1.52)), CYAN)
            cone((*where[:2], 0.22), 0.18, 0.24, NAVY, 0.12)
    if level == 5:
        flag(-1.45, 0.4, tall + 0.2, CYAN, 0.6)
        star(x, 0, foot + 3.75 * high + 0.26, 0.27)
        for k in range(9):
            a = k * 2 * pi / 9
            ball((1.62 * sin(a), -1.62 * cos(a), 0.3), 0.085, (LAMP, ICE)[k % 2])


def habitat(level):
    if not level:
        cone((0, 0, 0), 1.05, 0.16, STEEL)
        cone((-0.1, 0.1, 0.16), 0.72, 0.1, NAVY)
        lathe((-0.1, 0.1, 0.14), ((0.8, 0), (0.77, 0.22), (0.66, 0.45), (0.6, 0.42)), SHELL)
        cone((0.95, -0.7, 0.1), 0.34, 0.5, SHELL, turn=(90, 0, 50))
        ring((0.3, -1.0, 0.12), 0.3, 0.06, ORANGE, (12, 0, 0))
        return rubble((SHELL, STEEL, ORANGE, "6f7cc0"), 93)
    size = 0.74 + 0.05 * level
    cone((0, 0, 0), size * 1.16, 0.18, STEEL)
    dome(0, 0, size, SHELL, 0.98, 0.16)
    ring((0, 0, 0.2), size * 1.02, 0.065, ORANGE if level > 1 else STEEL)
    front = -size * 0.95  # of the door
    box((0, front, 0), (0.56, 0.6, 0.34), SHELL)
    cone((0, front, 0.04), 0.28, 0.6, SHELL, turn=(90, 0, 0))
    cone((0, front - 0.28, 0.3), 0.24, 0.1, ORANGE, turn=(90, 0, 0))
    cone((0, front - 0.32, 0.3), 0.13, 0.1, WINDOW, turn=(90, 0, 0))
    if level > 1:
        for turn in (52, -46):
            porthole(0, 0, 0.16 + size * 0.46, size * 0.85, turn, 0.16, lean=26)
    if level > 2:
        cone((-0.95, 0.45, 0), 0.04, 1.1, STEEL)
        box((-0.95, 0.42, 0.95), (0.8, 0.06, 0.52), GOLD, 0.02, (-38, 0, 10))
        for k in (-1, 0, 1):
            box((-0.95 + 0.24 * k, 0.38 + 0.042 * k, 0.98), (0.22, 0.06, 0.46), "2f6fe8", 0.02, (-38, 0, 10))
        cone((0, 0, size + 0.1), 0.26, 0.14, ORANGE, 0.2)
        cone((0, 0, size + 0.2), 0.025, 0.55, GOLD, bevel=0)
        ball((0, 0, size + 0.78), 0.09, LAMP)
    if level > 3:
        beam((0.6, 0.2, 0.32), (1.3, 0.25, 0.32), 0.2, STEEL)
        cone((1.42, 0.2, 0), 0.54, 0.14, STEEL)
        dome(1.42, 0.2, 0.46, SHELL, 1.05, 0.1)
        ring((1.42, 0.2, 0.14), 0.475, 0.045, CYAN)
        porthole(1.42, 0.2, 0.34, 0.42, 22, 0.13, lean=20)
    if level == 5:
        place(astronaut, (0.92, -0.95, 0), 0.85, 12)
        flag(1.42, 0.2, 0.55, ORANGE, 0.65)
        for x in (-0.42, 0.36):
            cone((x, -1.38, 0), 0.05, 0.22, STEEL)
            ball((x, -1.38, 0.28), 0.08, ICE)


def dish(x, y, z, size, turn=-6, lean=52, rim=ORANGE):
    """A bowl that looks up at the sky, its ear in front."""
    a, b = radians(turn), radians(lean)
    axis, side = Vector((sin(a) * sin(b), -cos(a) * sin(b), cos(b))), Vector((cos(a), sin(a), 0))
    middle, up = Vector((x, y, z)), axis.cross(side)
    bowl = [(max(r, 0.01) * size, 0.36 * r * r * size) for r in (0, 0.2, 0.4, 0.6, 0.8, 1)]
    for shift, tone in ((0, SHELL), (-0.07, STEEL)):
        lathe(middle + axis * shift * size, bowl, tone).rotation_euler = (b, 0, a)
    ring(middle + axis * 0.36 * size, size, 0.05 * size + 0.01, rim, (lean, 0, turn))
    ring(middle + axis * 0.1 * size, 0.52 * size, 0.018 * size, STEEL, (lean, 0, turn))
    tip = middle + axis * size * 0.95
    for k in range(3):
        edge_at = (
            middle
            + axis * 0.34 * size
            + (side * cos(k * 2.09 + 0.5) + up * sin(k * 2.09 + 0.5)) * size * 0.96
        )
        beam(edge_at, tip, 0.025 * size + 0.006, GOLD)
    ball(tip, 0.13 * size, ICE)


def radar(level):
    if not level:
        cone((0, 0, 0), 0.9, 0.2, STEEL)
        cone((0, 0, 0.18), 0.3, 0.5, SHELL, 0.24)
        dish(0.55, -0.75, 0.3, 0.62, 60, 28, STEEL)
        beam((-1.1, -0.6, 0.1), (-0.2, -1.0, 0.3), 0.05, GOLD)
        return rubble((SHELL, STEEL, ORANGE, "6f7cc0"), 95)
    size, high = 0.55 + 0.075 * level, 0.5 + 0.09 * level
    cone((0, 0, 0), 0.7 + 0.06 * level, 0.18, STEEL)
    if level > 2:
        ring((0, 0, 0.18), 0.66 + 0.06 * level, 0.045, GOLD)
        cone((0, 0, 0.16), 0.55, 0.42, SHELL, 0.46)
        porthole(0, 0, 0.38, 0.5, 36, 0.1)
    cone((0, 0, 0.16), 0.26, high, SHELL if level > 1 else STEEL, 0.2)
    cone((0, 0, high), 0.3, 0.16, ORANGE)
    ball((0, 0.02, high + 0.3), 0.24, NAVY)
    dish(0, -0.1, high + 0.42, size, rim=STEEL if level == 1 else ORANGE)
    if level > 1:
        box((0.95, 0.15, 0), (0.55, 0.5, 0.48), SHELL)
        box((0.95, 0.15, 0.46), (0.65, 0.6, 0.09), CYAN, 0.03)
        window(0.95, -0.11, 0.14, 0.22, 0.18)
    if level > 3:
        cone((-1.15, 0.1, 0), 0.12, 0.55, STEEL, 0.08)
        dish(-1.15, 0.05, 0.66, 0.36, -16, 50, CYAN)
    if level == 5:
        beam((1.05, 0.25, 0.5), (1.05, 0.25, 1.5), 0.03, GOLD)
        ball((1.05, 0.25, 1.55), 0.1, LAMP)
        for k in range(3):
            beam(
                (0.85 - 0.08 * k, 0.25, 0.85 + 0.22 * k),
                (1.25 - 0.08 * k, 0.25, 0.85 + 0.22 * k),
                0.022,
                GOLD,
            )
        for k in range(5):
            a = k * 0.55 - 0.85
            ball((0.98 * sin(a), -0.98 * cos(a), 0.2), 0.07, (LAMP, ICE)[k % 2])


def hoop(where, wide, high, thick, material, turn, part=20):
    """A half-round rib, or the first `part` twentieths of it."""
    arc = [(cos(k * pi / 20), sin(k * pi / 20)) for k in range(part + 1)]
    points = [(r * wide, up * high) for r, up in arc]
    points += [(r * (wide - thick), up * (high - thick)) for r, up in reversed(arc)]
    outline(where, points, thick, material, 0.012, turn)


def vault(x, y, z, long, radius, turn=90, ribs=4, tone=SHELL):
    """A half-round house of glass."""
    arc = [(radius * cos(k * pi / 20), radius * 1.12 * sin(k * pi / 20)) for k in range(21)]
    outline((x, y, z), [(r * 0.97, up * 0.97) for r, up in arc], long, GLASS, 0, (0, 0, turn))
    a = radians(turn)
    for k in range(ribs):
        away = long * (k / (ribs - 1) - 0.5)
        hoop((x - away * sin(a), y + away * cos(a), z), radius, radius * 1.12, 0.065, tone, (0, 0, turn))
    for k in (4, 10, 16):
        r, up = arc[k]
        middle, half = (
            Vector((x + r * cos(a), y + r * sin(a), z + up * 0.97)),
            Vector((-sin(a), cos(a), 0)) * long / 2,
        )
        beam(middle - half, middle + half, 0.03, tone)


LEAVES = mat("3fc23c", 0, 0.22), mat("86e84f", 0, 0.22)


def plant(x, y, z, size, kind=0):
    cone((x, y, z), 0.04, 0.4 * size, "4a9a3a")
    for k in range(4):
        a, up = k * 1.57 + kind, (0.3 + 0.09 * k) * size
        ball((x + 0.13 * size * cos(a), y + 0.13 * size * sin(a), z + up), 0.19 * size, LEAVES[k % 2])
    for k in range(3 if kind % 2 else 0):
        a = k * 1.3 - 1.9
        ball(
            (x + 0.26 * size * cos(a), y + 0.26 * size * sin(a), z + (0.34 + 0.1 * k) * size),
            0.085 * size,
            LAMP,
        )


def greenhouse(level):
    if not level:
        box((0, 0, 0), (1.9, 1.2, 0.24), STEEL)
        box((0, 0, 0.2), (1.7, 1.0, 0.08), "6b4a3e")
        for x, part in ((-0.7, 16), (0.1, 11)):
            hoop((x, 0, 0.24), 0.55, 0.62, 0.07, SHELL, (0, 0, 90), part)
        outline((0.6, -0.95, 0.1), ((0, 0), (0.7, 0.1), (0.3, 0.6)), 0.04, "a8f2ff", 0.01, (60, 10, 20))
        plant(0.55, -0.2, 0.2, 0.7)
        return rubble((SHELL, STEEL, "8fe4f4", "6f7cc0"), 97)
    long, radius, m = (
        1.15 + 0.15 * level,
        0.52 + 0.03 * level,
        -0.42 if level > 3 else 0,
    )  # m: the long house's middle
    frame = SHELL if level > 1 else STEEL
    box((m, 0, 0), (long + 0.2, 2 * radius + 0.2, 0.26), frame)
    box((m, 0, 0.22), (long - 0.05, 2 * radius - 0.1, 0.08), "6b4a3e")
    vault(m, 0, 0.26, long, radius, ribs=2 + (level + 1) // 2, tone=frame)
    for k in range(2 + level):
        plant(m + long * ((k + 0.5) / (2 + level) - 0.5), -0.16 + 0.3 * (k % 2), 0.28, 0.46 + 0.06 * level, k)
    if level > 2:  # the porch
        box((m - 0.1, -radius - 0.2, 0), (0.74, 0.6, 0.26), SHELL)
        vault(m - 0.1, -radius - 0.16, 0.26, 0.5, 0.31, 0, 2, ORANGE)
        box((m - 0.1, -radius - 0.44, 0.1), (0.32, 0.06, 0.44), ORANGE, 0.02)
    if level > 3:  # a high glass dome for the tree
        x = m + long / 2 + 0.42
        cone((x, 0.1, 0), 0.72, 0.3, SHELL)
        ring((x, 0.1, 0.3), 0.69, 0.05, ORANGE)
        cone((x, 0.1, 0.26), 0.58, 0.08, "6b4a3e")
        fruit_tree(x, 0.1, 0.3, 1.25)
        dome(x, 0.1, 0.66, GLASS, 2.1, 0.3)
        for k in range(4):
            hoop((x, 0.1, 0.3), 0.68, 1.42, 0.05, SHELL, (0, 0, 45 * k + 10))
    if level == 5:
        ball((x, 0.1, 1.78), 0.1, LAMP)
        flag(m - long / 2, 0, 0.85, ORANGE, 0.6)
        for k in range(6):
            ball(
                (m + 0.45 + 0.15 * k, -radius - 0.3 - 0.06 * (k % 2), 0.09),
                0.1,
                ("4fc94a", FLAME, "ffd257")[k % 3],
            )


def fruit_tree(x, y, z, size):
    cone((x, y, z), 0.07 * size, 0.5 * size, WOOD)
    for dx, dy, up, r in ((0, 0, 0.62, 0.3), (0.14, -0.12, 0.46, 0.2), (-0.16, -0.08, 0.5, 0.19)):
        ball((x + dx * size, y + dy * size, z + up * size), r * size, LEAVES[dx > 0])
    for k in range(4):
        a = k * 0.8 - 2.4
        ball(
            (x + 0.28 * size * cos(a), y + 0.28 * size * sin(a), z + (0.5 + 0.08 * (k % 3)) * size),
            0.07 * size,
            LAMP,
        )


def planet(x, y, z, size, tones=("ff8a30", "ffb765"), band="6fdcff", lean=(-9, 18, 0)):
    """A striped ball with a broad ring."""
    steps, turned = [-pi / 2 + k * pi / 24 for k in range(25)], [radians(angle) for angle in lean]
    for k in range(6):
        belt = [(max(0.001, size * cos(a)), size * sin(a)) for a in steps[4 * k : 4 * k + 5]]
        lathe((x, y, z), belt, tones[k % 2]).rotation_euler = turned
    flat = [
        (r * size, up * size)
        for r, up in ((1.35, 0.02), (1.85, 0.02), (1.85, -0.02), (1.35, -0.02), (1.35, 0.02))
    ]
    lathe((x, y, z), flat, mat(band, 0.1, 0.25), 96).rotation_euler = turned


def observatory(level):
    if not level:
        cone((0, 0, 0), 0.95, 0.2, STEEL)
        cone((0, 0, 0.18), 0.66, 0.6, SHELL, 0.62)
        planet(0.85, -0.9, 0.34, 0.32, lean=(8, -24, 0))
        ring((-0.75, -0.9, 0.1), 0.4, 0.05, GOLD, (10, 8, 0))
        cone((0.1, 0.1, 0.6), 0.13, 0.9, GOLD, 0.18, turn=(50, 0, 60))
        return rubble((SHELL, STEEL, "2f7fe8", "6f7cc0"), 99)
    size, high = 0.55 + 0.03 * level, 0.5 + 0.13 * level
    cone((0, 0, 0), size * 1.36, 0.18, STEEL)
    cone((0, 0, 0.16), size * 1.08, high, SHELL, size)
    top = 0.16 + high
    cone((0, 0, top - 0.06), size * 1.14, 0.12, ORANGE if level > 1 else STEEL)
    dome(0, 0, size, "2f7fe8" if level > 1 else "8492d0", 1.0, top + 0.04)
    arch(0, -size * 1.06, 0.36, 0.56, NAVY)
    a = radians(-20)  # the telescope looks out on the left
    where = (size * 0.62 * sin(a), -size * 0.62 * cos(a), top + size * 0.3)
    box(where, (0.28, 0.6, 0.46), NAVY, 0.04, (-32, 0, -20))
    if level > 1:
        eye = size * 1.1 * sin(a), -size * 1.1 * cos(a), top + size * 0.42
        cone(eye, 0.12, 0.5 + 0.08 * level, GOLD, 0.18, turn=(58, 0, -20))
        porthole(0, 0, high * 0.62, size * 1.03, 46, 0.12)
    if level > 2:
        beam((0, 0, top + size), (0, 0, top + size + 0.4), 0.04, GOLD)
        planet(0, 0, top + size + 0.26 + 0.08 * level, 0.14 + 0.065 * level)
    if level > 3:
        cone((1.05, 0.15, 0), 0.4, 0.7, SHELL, 0.36)
        ring((1.05, 0.15, 0.7), 0.37, 0.05, ORANGE)
        dome(1.05, 0.15, 0.36, CYAN, 1.0, 0.7)
        porthole(1.05, 0.15, 0.42, 0.37, 24, 0.1)
    if level == 5:
        for k in range(8):
            a = k * pi / 4 + 0.3
            ball((size * 1.3 * cos(a), size * 1.3 * sin(a), 0.22), 0.07, (LAMP, ICE)[k % 2])
        ball((-0.62, -0.3, top + size + 1.2), 0.11, ICE)
        star(0.62, 0, top + size + 1.3, 0.17)


BUILDINGS = {  # size, turn
    "habitat": (habitat, 1.38, 0),
    "radar": (radar, 1.38, 0),
    "greenhouse": (greenhouse, 1.32, 0),
    "observatory": (observatory, 1.4, 0),
    "rocket": (rocket, 1.5, 0),
}


def crater(right, away, level, size):
    up = level * STEP
    ring(at(right, away, up + 0.01), size, 0.2 * size, mat("c3cbf2", dull=True)).scale.z = 0.55
    disc(right, away, up, 0.025, size * 0.92, size * 0.92, "5c68ae", bevel=0)


def lamp(right, away, level):
    x, y, z = at(right, away, level * STEP)
    cone((x, y, z), 0.09, 0.08, NAVY)
    cone((x, y, z), 0.035, 0.5, SHELL)
    ball((x, y, z + 0.56), 0.12, LAMP)


def rover():
    for x in (-0.52, 0, 0.52):
        for y in (-0.4, 0.4):
            for size, out, tone in ((0.2, 1, NAVY), (0.11, 1.2, SHELL)):
                cone((x, y * out, 0.12), size, 0.14, tone, turn=(90, 0, 0))
    box((0, 0, 0.26), (1.35, 0.6, 0.2), SHELL)
    box((0.3, 0, 0.44), (0.62, 0.56, 0.1), ORANGE, 0.03)
    box((-0.5, 0, 0.4), (0.3, 0.6, 0.36), CYAN)
    place(astronaut, (0.05, 0, 0.38), 0.95)
    dish(-0.5, 0, 0.95, 0.27)
    cone((-0.5, 0.05, 0.7), 0.035, 0.25, STEEL)
    for y in (-0.18, 0.18):
        ball((0.68, y, 0.38), 0.07, mat("ffe9a0", 0, 1.2))


def island():
    terraces(
        ("8492d2", "909edc", "9daae6"),
        "454f9a",
        ("5560aa", "4a549c", "6773bd", "414a8e"),
        "bfcaf4",
        12,
        drips=False,
        roots=("4f5aa2", "434c90", "373f7c"),
        stairs=("eef2ff", "b9c6f2"),
    )
    for right, away, level in PLOTS:  # a ring of light
        wide, deep = (2.78, 2.07) if level == 2 else (2.02, 1.51)
        disc(right, away, level * STEP, 0.035, wide, deep, ICE, bevel=0.01)
    for away, level, wide, deep in TERRACES:
        draw = random.Random(level + 3)
        for k in range(-18, 19):  # boulders on the rim
            r, a = edge(k * 0.1 + draw.uniform(-0.02, 0.02), away, wide, deep, 0.975)
            tone = mat(("a4b0e4", "7f8ccc", "929fda")[k % 3], dull=True)
            size = draw.uniform(0.16, 0.34) if abs(k) < 14 else 0.17
            ball(at(r, a, level * STEP - 0.1), size, tone, (1.3, 1.1, 0.8))
        for k in (-13, -9, -5, 4, 7, 11) if level else ():  # at the foot of the cliffs
            where = at(*edge(k * 0.11, away, wide, deep), (level - 1) * STEP)
            crystal(*where, 0.85, (BLUE, AMBER)[k % 3 == 1], k, 3)
    for k in range(9):  # crystals hang among the rocks
        right, high = (k - 4) * 1.15, 1.0 + 0.8 * sin(k * 2.3) ** 2
        where = at(right, -3.5 + 0.11 * right**2, -2.0 - high)
        cone(where, 0.01, high, mat(BLUE[k % 2], 0.1, 0.3), 0.24, 0.01, sides=6)
    for right, away, level, size, tones in (
        (-6.0, -0.6, 0, 1.5, BLUE),
        (6.1, -0.7, 0, 1.6, BLUE),
        (-5.2, 3.2, 1, 1.5, BLUE),
        (5.2, 3.2, 1, 1.5, BLUE),
        (-3.4, 5.6, 2, 1.5, BLUE),
        (-5.7, -1.9, 0, 0.8, AMBER),
        (5.9, -2.0, 0, 0.8, AMBER),
        (-1.7, 1.6, 1, 0.75, AMBER),
        (1.8, 1.6, 1, 0.75, BLUE),
        (-2.9, 4.0, 2, 0.7, AMBER),
    ):
        crystal(*at(right, away, level * STEP), size, tones, right)
    for spot in (
        (-1.5, -4.2, 0, 0.4),
        (1.9, -4.2, 0, 0.5),
        (-1.4, -1.5, 0, 0.3),
        (1.5, -1.5, 0, 0.36),
        (5.4, -3.1, 0, 0.3),
        (-5.4, -3.2, 0, 0.34),
        (-1.5, -0.2, 1, 0.42),
        (1.4, -0.5, 1, 0.32),
        (0.4, -0.7, 1, 0.22),
        (2.7, 3.7, 2, 0.3),
        (1.8, 3.0, 2, 0.22),
        (3.6, 4.9, 2, 0.26),
    ):
        crater(*spot)
    for front, level in ((-2.3, 0), (1.4, 1)):
        lamp(-0.95, front, level)
        lamp(0.95, front, level)
    place(rover, at(0, -3.95), 1.05, 20)
    planet(*at(-6.0, 4.6, 7.6), 0.4)
    ball(at(-5.2, 4.6, 9.0), 0.14, "4fb8ee")
    ball(at(6.4, 4.6, 5.9), 0.3, "4fb8ee")
    ball(at(5.75, 4.6, 6.7), 0.13, ORANGE)
