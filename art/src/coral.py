"""Kingdom 6, Coral Bay: its buildings and its island. Level 0 is the ruin, 5 the finished building."""
from land import *

SHELL, CORAL, ROSE, SAND, AQUA, DEEP, CRAB = (
    "fdeee4",
    "ff7f78",
    "ffb3ae",
    "ffeed2",
    "5fe6dc",
    "12708a",
    "fa6446",
)
LIGHT = (2.4, (1, 0.9, 0.8)), (1.3, (0.45, 0.9, 1)), (0.62, (0.8, 0.92, 1))


def pearly(*tones, glow=0):
    """Mother-of-pearl: its colour changes with the slope to the eye."""
    made = mat(tones[0], 0, glow).copy()
    nodes, links = made.node_tree.nodes, made.node_tree.links
    slope, ramp = nodes.new("ShaderNodeLayerWeight"), nodes.new("ShaderNodeValToRGB")
    for k, tone in enumerate(tones):
        stop = ramp.color_ramp.elements[k] if k < 2 else ramp.color_ramp.elements.new(1)
        stop.position = 0.8 * k / (len(tones) - 1)
        stop.color = [(int(tone[n : n + 2], 16) / 255) ** 2.2 for n in (0, 2, 4)] + [1]
    nodes["Principled BSDF"].inputs["Roughness"].default_value = 0.2
    links.new(slope.outputs["Facing"], ramp.inputs[0])
    links.new(ramp.outputs[0], nodes["Principled BSDF"].inputs["Base Color"])
    return made


NACRE = pearly("ffd6e6", "f7a6d8", "b0aeff", "86eee4", glow=0.1)
PEARL = pearly("f7ecf0", "f6dbe8", "d8c9f4", "a4e6ec")


def curved(point, across, along, materials, kind=lambda u, v: 0):
    """A surface through point(u, v), both from 0 to 1; `kind` picks the material of a spot."""

    def spot(side, row):
        return kind((side + 0.5) / across, (row + 0.5) / along)

    rows = [[point(u / across, v / along) for u in range(across + 1)] for v in range(along + 1)]
    return skin(rows, materials, spot, closed=False, sharp=180)


def nautilus(size, tones=("ffefe4", "ff8a72", "f7a08c"), start=65):
    """A coiled shell round the origin that opens above, on the right. Gives back where its skin lies."""

    def point(u, v, out=1.0):
        turns = 2.5 * v + 0.025 * (1 - v) * cos(2 * pi * u)
        grown, turn = size * 2.5**-turns, radians(start) - 2 * pi * turns
        lip = out * (1 + 0.4 * max(0, 1 - v * 17) ** 2)
        away = grown * (0.68 + 0.32 * cos(2 * pi * u) * lip)
        return away * cos(turn), -0.5 * grown * sin(2 * pi * u) * lip, away * sin(turn)

    curved(point, 50, 250, (tones[0], tones[2]), lambda u, v: int(0.38 < u < 0.62))
    for k in range(20):  # flames, broad on the back and gone before the next coil
        spread = 0.75 * (1 - 0.02 * k)

        def flame(u, v):
            return point(0.6 * (u - 0.5), (k + 0.5 + spread * (v - 0.5) * sin(pi * u) ** 0.7) / 20, 1.015)

        curved(flame, 28, 4, tones[1:2])
    curved(lambda u, v: point(u, v * 0.16, 0.93), 48, 20, [NACRE])
    return point


def palace(level):
    if not level:
        cone((0, 0.1, 0), 1.25, 0.16, "dcb8ae")
        cone((0, 0.2, 0.1), 1.02, 0.5, "efd3c8", 1.08)
        cone((0, 0.2, 0.56), 0.92, 0.06, "b98a84")
        place(nautilus, (0.1, -0.45, 0.85), 1, 30, 1.5, ("f3dfd6", "d98f82", "c9857e"), -15)
        cone((-1.3, -0.4, 0.15), 0.3, 0.85, "efd3c8")
        cone((-1.3, -0.4, 0.98), 0.2, 0.05, "a98a88")
        cone((1.2, -1.15, 0.1), 0.36, 0.95, "d9a0c4", 0.02, turn=(100, 20, 40))
        return rubble(("efd3c8", "e0b0a6", "d98f82", "b99a98"), 69)
    size = (1.3, 1.6, 1.9, 2.15, 2.35)[level - 1]
    wide, high = 1.0 + 0.08 * level, 0.55 + 0.15 * level
    metal = GOLD if level > 2 else ROSE
    cone((0, 0, 0), wide * 1.12, 0.2, SHELL)
    ring((0, 0, 0.2), wide * 1.1, 0.05, metal)

    def hall(u, v):  # fluted
        away = wide * (1 - 0.22 * v) * (1 + 0.022 * abs(sin(14 * pi * u)))
        return away * cos(2 * pi * u), away * sin(2 * pi * u), 0.18 + high * v

    curved(hall, 280, 12, ["ffe9de", "ffc9bd"], lambda u, v: int(u * 28) % 2)
    cone((0, 0, high + 0.1), wide * 0.88, 0.12, "ffd6cb")
    ring((0, 0, high + 0.2), wide * 0.88, 0.07, metal)

    def front():
        doorway(0, -wide - 0.03, 0.7, 0.94, metal, DEEP, 0.15)
        for k in range(2):
            box((0, -wide - 0.2 - 0.16 * k, 0), (0.9, 0.2, 0.3 - 0.12 * k), ("ffffff", ROSE)[k], 0.02)

    def coil():
        point = nautilus(size)
        porthole(0, -0.24, 0, 0, 0, 0.135 * size, rim=metal)
        for k in range(5) if level > 2 else ():
            turn, grown = radians(65 - 360 * (0.28 + 0.12 * k)), size * 2.5 ** -(0.28 + 0.12 * k)
            porthole(grown * 0.68 * cos(turn), -0.5 * grown, grown * 0.68 * sin(turn), 0, 0, 0.1 * grown)
        for k in range(28) if level > 3 else ():
            ball(point(k / 28, 0, 1.03), 0.08, GOLD)
        if level == 5:
            x, y, z = [(point(0, 0)[n] + point(0.5, 0)[n]) / 2 for n in range(3)]
            ball((x - 0.5, y, z + 0.36), 0.68, PEARL)

    place(front, (0, 0, 0), 1, 16)
    place(coil, (0, 0, high + 0.1 + 0.66 * size), 1, 16)
    for turn in (-22, 70):
        window(wide * sin(radians(turn)), -wide * cos(radians(turn)), 0.42, 0.2, 0.32, turn)
    for x, y, tall, radius in ((-1.7, -0.2, 1.6, 0.27), (1.68, 0.1, 1.6, 0.27))[: level - 1]:
        tall *= 0.6 + 0.08 * level
        spire(x, y, 0.1, tall, radius, SHELL, NACRE, 2.8, metal)
        window(x + radius * 0.45, y - radius * 0.93, tall * 0.75, 0.12, 0.28, 24)
    if level == 5:
        flag(-1.7, -0.2, 2.6, "ffc53d", 0.5)


def claw(x, y, z, size, turn=0, lean=0):
    """A crab's claw, open above."""
    points = [(0, 0.1)] + [(cos(k * 0.262 + 2.0), 1.1 * sin(k * 0.262 + 2.0)) for k in range(21)]
    outline(
        (x, y, z), [(a * size, b * size) for a, b in points], size * 0.9, CRAB, size * 0.2, (0, lean, turn)
    )


def tavern(level):
    if not level:
        cone((0, 0, 0), 0.95, 0.5, "efd3c8", 0.9)
        cone((0, 0, 0.46), 0.78, 0.06, "b98a84")
        box((-0.35, 0.35, 0.4), (0.6, 0.3, 0.5), "efd3c8", 0.05, (0, 0, 40))
        dome(0.95, -0.75, 0.62, "d96a5c", 0.6)
        claw(-1.0, -0.9, 0.25, 0.32, 20, 80)
        return rubble(("efd3c8", "d96a5c", WOOD, "e0b0a6"), 61)
    wide, high = 0.78 + 0.06 * level, 0.7 + 0.1 * level
    cone((0, 0, 0), wide * 1.12, 0.16, ROSE)
    cone((0, 0, 0.14), wide, high, SHELL, wide * 0.96)
    doorway(0, -wide - 0.02, 0.46, 0.74, WOOD)
    for turn in (-42, 42, 76)[:level]:
        window(wide * 0.99 * sin(radians(turn)), -wide * 0.99 * cos(radians(turn)), 0.46, 0.2, 0.26, turn)
    top = 0.12 + high
    ball((0, 0, top), wide * 1.27, "ffd2b4", (1.14, 1, 0.14))  # the crab that is its roof
    ball((0, 0, top + 0.08), wide * 1.25, CRAB, (1.14, 1, 0.56))
    for x, y, size in ((-0.55, -0.35, 0.15), (0.5, -0.1, 0.19), (-0.1, 0.1, 0.16), (0.15, -0.6, 0.1)):
        ball((x, y, top + 0.1 + wide * 0.7 * (1 - 0.5 * (x * x + y * y))), size, "ff8a6a", (1, 1, 0.4))
    for side in (-1, 1):
        x, y, up = side * 0.3, -wide * 0.95, top + wide * 0.95
        beam((x, y + 0.1, top + 0.3), (x, y, up), 0.07, CRAB)
        ball((x, y, up + 0.1), 0.2, "ffffff")
        ball((x + 0.03, y - 0.13, up + 0.1), 0.115, "2a2140")
        for k in range(3 if level > 1 else 0):  # legs
            start = side * wide * 1.15, -0.45 + 0.42 * k, top + 0.1
            knee = side * (wide * 1.15 + 0.42), -0.6 + 0.55 * k, top + 0.02
            beam(start, knee, 0.1, CRAB)
            ball(knee, 0.1, CRAB)
            beam(knee, (knee[0] + side * 0.1, knee[1], 0), 0.09, CRAB, 0.03)
        if level > 2:
            size = 0.26 + 0.03 * level
            elbow = side * (wide * 1.3 + 0.3), -0.75, top + 0.3
            beam((side * wide, -0.6, top + 0.2), elbow, 0.13, CRAB)
            ball(elbow, 0.14, CRAB)
            claw(elbow[0] + side * 0.06, -0.8, top + 0.42 + size, size, 20, side * 14)
    if level > 3:
        for x, y, up in ((-1.35, -0.95, 0), (-1.0, -1.2, 0), (-1.18, -1.06, 0.42)):
            cone((x, y, up), 0.17, 0.4, "b97c46", 0.17)
            ring((x, y, up + 0.12), 0.175, 0.02, GOLD)
            ring((x, y, up + 0.3), 0.175, 0.02, GOLD)
    if level == 5:
        cone((1.15, -1.15, 0), 0.06, 0.5, WOOD)
        cone((1.15, -1.15, 0.46), 0.4, 0.07, "d9a56c")
        cone((1.08, -1.2, 0.52), 0.09, 0.2, "ffc53d", 0.1)
        ball((1.08, -1.2, 0.74), 0.11, "ffffff", (1, 1, 0.7))
        cone((0, 0, top + wide * 0.78), 0.3, 0.1, GOLD)
        flag(0, 0, top + wide * 0.8, "ffc53d", 0.8)


def scallop(x, y, z, size, turn, material):
    """One half of a ribbed shell, its hinge at the spot; lies open side down."""

    def point(u, v):
        angle, rib = (u - 0.5) * 2.5, cos(18 * pi * u)
        away = size * v * (1 + 0.05 * rib * v)
        up = 0.42 * sin(pi * (0.12 + 0.86 * v)) * cos(angle * 0.8) + 0.035 * rib * v
        return away * sin(angle), -away * cos(angle), size * up

    made = curved(point, 90, 16, [material])
    thick = made.modifiers.new("thick", "SOLIDIFY")
    thick.thickness, made.location, made.rotation_euler = (
        0.05 * size,
        (x, y, z),
        [radians(angle) for angle in turn],
    )


def hut(level):
    if not level:
        for x, y in ((-0.7, -0.4), (0.7, -0.4), (-0.7, 0.6), (0.7, 0.6)):
            cone((x, y, 0), 0.08, 0.5 + 0.3 * y, WOOD)
        box((0.1, 0.2, 0.32), (1.6, 1.0, 0.08), "c9a06a", 0.02, (6, 9, 5))
        scallop(-0.2, -0.3, 0.1, 0.9, (0, 0, 30), ROSE)
        return rubble(("d9a56c", WOOD, ROSE, SHELL), 63)
    wide, up = 1.15 + 0.1 * level, 0.42
    for x in (-0.5, 0.5):
        for y in (-0.8, 0.55):
            cone((x * wide, y, 0), 0.08, up, WOOD)
    box((0, -0.12, up), (wide + 0.3, 1.7, 0.1), "d9a56c", 0.03)
    high = 0.72 + 0.06 * level
    box((0, 0.15, up + 0.1), (wide, 1.0, high), "ffe3b0")
    for k in range(5):
        cone((-wide / 2 + wide * k / 4, -0.36, up + 0.1), 0.05, high, "c98d52", bevel=0)
    arch(-0.02, -0.4, 0.4, 0.66, DEEP, up + 0.1)
    for x in (-0.4, 0.4) if level > 1 else ():
        window(x * wide * 0.8, -0.38, up + 0.4, 0.18, 0.22)
    top = up + 0.1 + high

    def roof(u, v):
        rib = cos(28 * pi * u)
        away = (wide * 0.78 + 0.2) * v * (1 + 0.05 * rib * v)
        up = (0.75 + 0.07 * level) * (1 - v**0.8) + 0.04 * rib * v
        return away * cos(2 * pi * u), 0.1 + away * 0.92 * sin(2 * pi * u), top - 0.06 + up

    curved(roof, 168, 12, [ROSE if level == 1 else NACRE])
    ball((0, 0.1, top + 0.7 + 0.07 * level), 0.1, GOLD)
    for k in range(3):
        box((0, -1.02 - 0.16 * k, 0), (0.5, 0.15, up - 0.1 * k), "c98d52", 0.02)
    if level > 2:  # what the diver found
        scallop(1.05, -0.72, 0.22, 0.62, (180, 0, 205), "ffc4d2")
        scallop(1.05, -0.68, 0.25, 0.66, (-62, 0, 25), "ffc4d2")
        ball((0.98, -0.95, 0.36), 0.2, PEARL)
    if level > 3:
        for x in (-1.0, -1.35):
            cone((x, -0.85, 0), 0.16, 0.24, "c98d52", 0.2)
            for k in range(4):
                ball((x + 0.09 * sin(k * 1.6), -0.85 + 0.09 * cos(k * 1.6), 0.27), 0.085, PEARL)
    if level == 5:
        cone((-1.15, -0.2, 0), 0.07, 0.45, WOOD)  # his helmet
        ball((-1.15, -0.2, 0.85), 0.3, GOLD)
        cone((-1.15, -0.2, 0.42), 0.34, 0.2, GOLD, 0.28)
        cone((-1.05, -0.48, 0.74), 0.16, 0.08, DEEP, turn=(90, 0, 20))
        ring((-1.05, -0.5, 0.78), 0.17, 0.035, "ffe9a0", (90, 0, 20))


def ferry(level):
    green, limb = "2fae86", "9be06a"
    size = 0.8 + 0.05 * level
    if not level:
        dome(0.1, 0.1, 0.95, "7fa08a", 0.5)
        cone((0.1, 0.1, 0), 1.02, 0.14, "b9c9a0")
        box((-0.7, -0.9, 0.1), (1.2, 0.4, 0.07), WOOD, 0.02, (10, 8, 24))
        cone((1.2, -0.6, 0), 0.07, 0.8, WOOD, turn=(0, 14, 0))
        return rubble(("d9a56c", WOOD, "7fa08a", SHELL), 65)
    disc(0, -0.1, 0.0, 0.05, 1.75, 1.3, mat("2fd3d8"), bevel=0.01)
    cone((0, 0, 0.14), size * 1.12, 0.2, "ffe3a0", size * 1.16, 0.08, size=(1.12, 0.95, 1))  # the turtle
    ball((0, 0, 0.32), size, green, (1.22, 1.02, 0.62))
    for k in range(6):
        turn = k * pi / 3 + 0.26
        where = (size * 0.78 * cos(turn), size * 0.66 * sin(turn), 0.32 + size * 0.42)
        ball(where, size * 0.3, "56cf9a", (1, 1, 0.45))
    for x, y, turn in ((0.95, -0.85, -50), (-0.85, -0.9, 50), (0.95, 0.75, 40), (-0.9, 0.75, -40)):
        ball((x * size, y * size, 0.16), 0.5 * size, limb, (0.5, 1, 0.2), (0, 0, -turn))
    head = size * 1.5
    beam((head * 0.55, -0.25, 0.3), (head, -0.42, 0.62), 0.2, limb, 0.17)
    ball((head + 0.05, -0.46, 0.78), 0.31, limb, (1.1, 1, 0.95))
    for y in (-0.74, -0.3):
        ball((head + 0.17, y, 0.88), 0.085, "2a2140")
    top = 0.3 + size * 0.62
    box((0, 0, top - 0.12), (1.25, 1.05, 0.14), "d9a56c", 0.04)
    if level == 1:
        return box((0, 0.1, top), (0.8, 0.3, 0.25), WOOD)
    for x in (-0.54, 0.54):
        for y in (-0.44, 0.44):
            cone((x, y, top), 0.05, 0.85 if level > 2 else 0.32, SHELL, bevel=0)
    for y in (-0.44, 0.44):
        box((0, y, top + 0.24), (1.16, 0.06, 0.07), GOLD if level > 3 else WOOD, 0.01)
    box((0, 0.15, top), (0.7, 0.26, 0.2), CORAL)
    if level > 2:
        for k in range(5):
            box((-0.6 + 0.3 * k, 0, top + 0.84), (0.295, 1.25, 0.09), (CORAL, "ffffff")[k % 2], 0.03)
    if level > 3:
        hip((0, 0, top + 0.92), (1.55, 1.4, 0.75), NACRE)
        ball((0, 0, top + 1.68), 0.09, GOLD)
        for x in (-0.5, 0.5):
            ball((x, -0.55, top + 0.68), 0.1, mat("ffd977", 0, 1.6))
    if level == 5:
        flag(0, 0, top + 1.68, "ffc53d", 0.5)
        ball((-1.45, -0.95, 0.14), 0.26, green, (1.2, 1, 0.7))
        ball((-1.12, -1.05, 0.2), 0.13, limb)


def organ(level):
    if not level:
        box((0, 0.1, 0), (1.7, 0.9, 0.4), "efd3c8")
        for x, high in ((-0.5, 0.8), (0, 0.5), (0.45, 0.95)):
            cone((x, 0.2, 0.3), 0.17, high, ROSE, 0.19)
        cone((0.9, -0.9, 0.1), 0.17, 1.2, ROSE, 0.19, turn=(0, 86, 20))
        return rubble(("efd3c8", "e0b0a6", "c9a86a", "d98f82"), 67)
    count = 2 * level + 1
    step = 0.27 if level > 3 else 0.31
    wide = count * step + 0.25
    box((0, 0.1, 0), (wide + 0.2, 1.05, 0.18), ROSE)
    box((0, 0.12, 0.16), (wide, 0.85, 0.55), SHELL)
    for k in range(count):  # the longest pipe stands in the middle
        out = abs(k - level)
        high = 0.75 + 0.24 * level - 0.2 * out + 0.02 * out * out
        x, y, tone = (k - level) * step, 0.25 - 0.02 * out, (CORAL, "ffe3da", "ff9d92")[out % 3]
        cone((x, y, 0.68), 0.115, high, tone, 0.125, 0.01)
        cone((x, y, 0.68 + high - 0.03), 0.13, 0.16, GOLD if level > 2 else tone, 0.2, 0.02)
        cone((x, y, 0.8 + high), 0.14, 0.02, DEEP, 0.15, 0)
        box((x, y - 0.12, 0.86), (0.1, 0.04, 0.12), DEEP, 0.01)
    box((0, 0.12, 0.68), (wide + 0.12, 0.95, 0.1), GOLD if level > 2 else ROSE, 0.03)
    box((0, -0.45, 0.36), (min(wide, 1.5), 0.36, 0.1), CORAL, 0.03)
    for k in range(7):
        box((-0.54 + 0.18 * k, -0.48, 0.45), (0.15, 0.3, 0.05), "ffffff", 0.02)
    if level > 1:
        cone((0, -1.0, 0), 0.2, 0.3, CORAL, 0.24)
        ball((0, -1.0, 0.32), 0.24, "ffffff", (1, 1, 0.3))
    for side in (-1, 1) if level > 3 else ():
        horn = 0.66, ("ffd8cc", "ff9d8c", "f7a08c")
        place(nautilus, (side * (wide / 2 + 0.2), -0.2, 0.42), 1, 90 - 90 * side, *horn)
    if level == 5:
        for k, (x, z) in enumerate(((-0.75, 2.35), (0.1, 3.2), (0.72, 2.6), (-0.35, 2.9))):
            ball((x, 0.2, z), 0.13 + 0.03 * (k % 3), mat(("9cf5ea", "ffd2ea")[k % 2], 0, 0.35))


def reef(right, away, level, size, tone, seed):
    """A coral that branches like a fan before the eye."""
    draw, ends = random.Random(seed), [(Vector(at(right, away, level * STEP)), 0.0, 0.42 * size, 0.17 * size)]
    for forks in ((-0.75, 0, 0.75), (-0.4, 0.42), (-0.4, 0.42), (-0.4, 0.42), ()):
        grown = []
        for foot, lean, long, thick in ends:
            tip = foot + long * Vector(at(sin(lean), draw.uniform(-0.35, 0.35) if lean else 0, cos(lean)))
            beam(foot, tip, thick, tone, thick * 0.85)
            ball(tip, thick * (0.86 if forks else 1.25), tone if forks else "ffdcd2")
            for fork in forks:
                turn = lean * 0.9 + fork * draw.uniform(0.8, 1.2)
                grown.append((tip, turn, long * draw.uniform(0.72, 0.9), thick * 0.8))
        ends = grown if len(grown) < 12 else grown[::2] + grown[1::4]


def sponge(right, away, level, size, tone="b48cff"):
    """Tubes that are open above."""
    for k in range(3):
        x, y, z = at(right + 0.3 * size * sin(k * 2.2), away + 0.22 * size * cos(k * 2.2), level * STEP)
        high = size * (0.95 - 0.2 * k)
        cone((x, y, z), 0.12 * size, high, tone, 0.2 * size)
        cone((x, y, z + high - 0.03), 0.13 * size, 0.05, "6a4fb0")


BUILDINGS = {  # size, turn
    "tavern": (tavern, 1.2, 0),
    "hut": (hut, 1.35, 0),
    "ferry": (ferry, 1.36, 0),
    "organ": (organ, 1.28, 0),
    "palace": (palace, 1.58, 0),
}


def cascade(angle, half, terrace, bottom):
    """Water that runs over a terrace's round edge, from angle - half to angle + half, with foam at its
    foot."""
    away, level, wide, deep = TERRACES[terrace]
    drop = level * STEP - bottom

    def point(u, v):
        bent = min(1, v * 4)
        r, a = edge(
            angle + half * (2 * u - 1), away, wide + 0.42 * bent, deep + 0.42 * bent, 0.84 + 0.15 * bent
        )
        return at(
            r,
            a,
            level * STEP + 0.03 + 0.16 * sin(pi * bent) - (drop + 0.03) * max(0, (v - 0.22) / 0.78) ** 1.15,
        )

    def kind(u, v):  # paler strands, none as long as the next
        strand = int(u * 13)
        return int(strand % 3 == 1 and 0.12 + 0.11 * (strand * 7 % 4) < v < 0.97 - 0.1 * (strand * 5 % 4))

    curved(point, 52, 40, [mat(AQUA, 0, 0.12), mat("c2f7fc", 0, 0.25)], kind)
    for k in range(9):
        r, a = edge(angle + half * (k - 4) / 3.8, away, wide + 0.42, deep + 0.42, 1.0 + 0.02 * (k % 2))
        ball(at(r, a, bottom + 0.06), 0.2 + 0.05 * (k % 3), mat("ffffff", 0, 0.25), (1, 1, 0.7))


def island():
    terraces(
        ("ff9a90", "ffa59b", "ffb0a6"),
        "ff8a84",
        ("ffdcd2", "ffd0c5", "ffc2b8", "fbb0a8"),
        SAND,
        12,
        drips=False,
        roots=("f08a8c", "d96f80", "bd5a78"),
        stairs=("ffffff", "ffd9cd"),
        rock_sides=24,
    )
    for away, level, wide, deep in TERRACES:  # a lagoon on every terrace, pale where it is shallow
        for k, (part, tone) in enumerate(((0.92, "d2fff4"), (0.885, "7cf0e6"), (0.84, "2fd3d8"))):
            disc(0, away, level * STEP, 0.012 + 0.006 * k, wide * part, deep * part, tone, bevel=0)
    for k, (right, away, level) in enumerate(PLOTS):
        wide, deep = (2.7, 2.0) if level == 2 else (1.95, 1.45)
        disc(right, away, level * STEP, 0.032 + 0.001 * k, wide * 1.08, deep * 1.12, "9cf5ea", bevel=0)
    water = (-0.36, 0.12, 2, STEP), (0.27, 0.1, 1, 0), (-0.16, 0.1, 0, -2.6)  # angle, half, terrace, bottom
    for fall in water:
        cascade(*fall)
    draw = random.Random(6)
    for number, (away, level, wide, deep) in enumerate(TERRACES):  # knobbly corals on the rims
        for k in range(-62, 63):
            angle = k * 0.0265 + draw.uniform(-0.01, 0.01)
            if any(number == fall[2] and abs(angle - fall[0]) < fall[1] + 0.03 for fall in water):
                continue
            r, a = edge(angle, away, wide, deep, draw.uniform(0.95, 0.99))
            up, size = level * STEP - draw.uniform(-0.02, 0.5), draw.uniform(0.15, 0.33)
            tone = draw.choice((CORAL, "ff8d85", "ff9a90", "ffa89d"))
            ball(at(r, a, up), size, tone, (1.15, 1.15, 0.8))
            if k % 7 == 3:
                x, y, z = at(r, a, level * STEP)
                tone = ("ffffff", "ffd257", "ff5f8a", "b48cff")[k // 7 % 4]
                for n in range(3):
                    ball((x + 0.15 * sin(n * 2.1 + k), y + 0.15 * cos(n * 2.1 + k), z + 0.2), 0.13, tone)
    for spot in (
        (-5.9, -0.5, 0, 1.5, CORAL, 1),
        (5.8, -0.6, 0, 1.5, "ff5f8a", 2),
        (-5.2, 3.2, 1, 1.4, "ff5f8a", 3),
        (5.2, 3.3, 1, 1.4, CORAL, 4),
        (-3.5, 5.6, 2, 1.4, CORAL, 5),
        (3.5, 5.8, 2, 1.5, "ff5f8a", 6),
    ):
        reef(*spot)
    for spot in (
        (-5.9, -2.2, 0, 1.0),
        (1.5, 1.0, 1, 0.8),
        (5.9, -2.3, 0, 0.9, "ffd257"),
        (-1.6, 1.0, 1, 0.7, "ffd257"),
    ):
        sponge(*spot)
