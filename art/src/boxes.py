"""The large boxes of the give-out, open and closed: chests of every kind and gift boxes."""
from kit import *


def lamp(at, energy, colour, size):
    light = bpy.data.lights.new("lamp", "POINT")
    light.energy, light.color, light.shadow_soft_size = energy, colour, size
    made = bpy.data.objects.new("lamp", light)
    made.location = at
    SCENE.collection.objects.link(made)


def vault(outer, inner=None):
    """Half a ring, or half a disc, that ends at the hinge."""

    def arc(radius):
        return [(radius * cos(k * pi / 28) - 1, radius * sin(k * pi / 28)) for k in range(29)]

    return arc(outer) + (arc(inner)[::-1] if inner else [])


def jewel(at, size, colour, turn):
    facets = mat(colour, 0.05, 0.16)
    whole = bpy.data.objects.new("jewel", None)
    SCENE.collection.objects.link(whole)
    for part in (
        cone((0, 0, 0), size, size * 0.42, facets, size * 0.6, 0, sides=8),
        cone((0, 0, -size * 0.92), 0.01, size * 0.92, facets, size, 0, sides=8),
    ):
        part.data.auto_smooth_angle = radians(12)
        part.parent = whole
    whole.location, whole.rotation_euler = at, [radians(angle) for angle in turn]


def treasure_chest(body, trim, state):
    metal, high, wide, deep, wall = mat(trim, 0.6, 0.07), 1.5, 3.2, 2, 0.16
    opened = 78 if state == "open" else 0
    inside = "".join(f"{int(body[k : k + 2], 16) * 11 // 20:02x}" for k in (0, 2, 4))
    for side in (-1, 1):
        box((0, side * (deep - wall) / 2, 0), (wide, wall, high), body, 0.07)
        box((side * (wide - wall) / 2, 0, 0.002), (wall, deep - 0.05, high - 0.004), body, 0.07)
        box((0, side * (deep / 2 - 0.06), high - 0.13), (wide + 0.14, 0.26, 0.2), metal, 0.06)
        box((side * (wide / 2 - 0.06), 0, high - 0.127), (0.26, deep + 0.12, 0.194), metal, 0.06)
        box((side * (wide / 2 - 0.04), 0, -0.028), (0.2, deep + 0.1, 0.196), metal, 0.06)
        box((side * 1.12, -deep / 2 + 0.02, 0.07), (0.34, 0.16, high - 0.12), metal, 0.05)
        for front in (-1, 1):
            ball((side * wide / 2, front * deep / 2, 0.08), 0.19, metal)
            ball((side * wide / 2, front * deep / 2, high - 0.03), 0.2 if front < 0 else 0.17, metal)
    box((0, 0, 0.03), (wide - 0.1, deep - 0.1, 0.2), body, 0.02)
    box((0, -deep / 2 + 0.04, -0.03), (wide + 0.12, 0.2, 0.2), metal, 0.06)
    box((0, -deep / 2 - 0.03, high - 0.62), (0.72, 0.2, 0.68), metal, 0.09)
    cone((0, -deep / 2 - 0.18, high - 0.3), 0.11, 0.1, "3a2030", bevel=0.01, turn=(90, 0, 0))
    box((0, -deep / 2 - 0.13, high - 0.52), (0.09, 0.08, 0.26), "3a2030", 0.02)

    def lid(x, shape, width, material, bevel):
        outline((x, deep / 2 - 0.02, high + 0.06), shape, width, material, bevel, (0, float(opened), 90))

    lid(0, vault(1, 0.83), wide - 0.02, body, 0.03)
    lid(0, vault(0.84, 0.78), wide - 0.3, mat(inside, 0, 0.25), 0)
    lid(0, vault(1.06, 0.95), 0.36, metal, 0.04)
    lid(0, [(-2.06, -0.06), (-1.8, -0.06), (-1.8, 0.16), (-2.06, 0.16)], wide + 0.1, metal, 0.05)
    for side in (-1, 1):
        lid(side * (wide / 2 - 0.09), vault(0.98), 0.14, body, 0.03)
        lid(side * (wide / 2 - 0.06), vault(1.05, 0.8), 0.26, metal, 0.04)

    if opened:
        treasure()


def treasure():
    ball((0, 0, 0.95), 1, mat("f09a12", 0.2, 0.12), (1.4, 0.8, 0.56))
    for k in range(80):
        x, y = 1.2 * sin(k * 7.3), 0.6 * sin(k * 3.1 + 1)
        up = 1.63 - 0.21 * x * x - 0.43 * y * y + 0.035 * sin(k)
        turn = (30 + 30 * sin(k * 1.7), 34 * cos(k * 2.3), 1)
        cone((x, y, up - 0.05), 0.3, 0.09, mat("f7a416", 0.3), bevel=0.025, turn=turn)
        cone((x, y, up + 0.002), 0.2, 0.1, mat("ffd04a", 0.25, 0.04), bevel=0.015, turn=turn)
    jewel((-0.78, -0.3, 1.71), 0.36, "ff2458", (24, -20, 10))
    jewel((0.66, -0.36, 1.72), 0.34, "1596ff", (26, 18, 4))
    jewel((-0.06, 0.02, 1.82), 0.4, "1fcf55", (16, 4, 22))
    jewel((1.12, 0.1, 1.56), 0.26, "a63bff", (20, 26, 0))
    lamp((0, -0.5, 2.9), 15, (1, 0.86, 0.55), 0.7)
    lamp((0, 0.45, 2.3), 16, (1, 0.66, 0.28), 0.3)


def gift_box(body, ribbon, state):
    wide, high, wall, band, rim = 2.7, 2, 0.14, mat(ribbon, 0.05, 0.04), mat(body, 0, 0.06)
    glow = mat("ffae2a", 0, 0.32)
    for side in (-1, 1):
        box((0, side * (wide - wall) / 2, 0), (wide, wall, high), body, 0.06)
        box((side * (wide - wall) / 2, 0, 0.002), (wall, wide - 0.06, high - 0.004), body, 0.06)
        box((0, side * (wide / 2 - 0.02), high - 0.3), (wide + 0.1, 0.16, 0.3), rim, 0.06)
        box((side * (wide / 2 - 0.02), 0, high - 0.302), (0.16, wide + 0.08, 0.296), rim, 0.06)
        box((0, side * (wide / 2 + 0.01), -0.01), (0.62, 0.1, high - 0.2), band, 0.04)
        box((side * (wide / 2 + 0.01), 0, -0.012), (0.1, 0.62, high - 0.2), band, 0.04)
        box((0, side * (wide / 2 + 0.03), high - 0.33), (0.64, 0.12, 0.35), band, 0.04)
        box((side * (wide / 2 + 0.03), 0, high - 0.332), (0.12, 0.64, 0.354), band, 0.04)
        box((0, side * (wide / 2 - 0.19), 0.9), (wide - 0.4, 0.06, high - 0.96), glow, 0)
        box((side * (wide / 2 - 0.19), 0, 0.9), (0.06, wide - 0.4, high - 0.96), glow, 0)
    box((0, 0, high - 0.75), (wide - 0.5, wide - 0.5, 0.1), mat("ffe08a", 0, 0.9), 0)
    if state == "open":
        lamp((0, 0, high + 0.8), 45, (1, 0.78, 0.4), 0.6)
    else:
        lid = wide + 0.24
        box((0, 0, high - 0.3), (lid, lid, 0.62), rim, 0.1)
        box((0, 0, high - 0.29), (0.66, lid + 0.05, 0.64), band, 0.04)
        box((0, 0, high - 0.292), (lid + 0.05, 0.66, 0.636), band, 0.04)
    dark = "".join(f"{int(ribbon[k : k + 2], 16) * 3 // 4:02x}" for k in (0, 2, 4))
    front = -wide / 2 - 0.16
    tail = [(0, 0.08), (0.3, 0.1), (0.82, -0.62), (0.56, -0.6), (0.42, -0.84)]
    for side in (-1, 1):  # the bow
        ball((side * 0.52, front - 0.06, 1.34), 0.5, band, (1, 0.42, 0.66), (0, side * -24, 0))
        ball(
            (side * 0.56, front - 0.2, 1.35), 0.3, mat(dark, 0.05, 0.02), (1, 0.42, 0.52), (0, side * -24, 0)
        )
        outline((side * 0.1, front - 0.02, 1.2), [(side * x, z) for x, z in tail], 0.13, band, 0.05)
    ball((0, front - 0.16, 1.26), 0.25, band, (1, 0.8, 1))
