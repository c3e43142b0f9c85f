"""What the islands have in common: terraces with building plots, plants, water.

`right` and `away` are counted as the camera sees them, from the middle of the lowest terrace.
"""
import math

from plots import PLOTS, STEP
from solids import *

AZIMUTH = 28
TERRACES = ((0, 0, 7.1, 5.2), (3.1, 1, 5.9, 4.3), (5.9, 2, 4.3, 3.4))  # away, level, wide, deep
FULL = STEP + 0.1


def at(right, away, up=0):
    a = radians(AZIMUTH)
    return right * cos(a) - away * sin(a), right * sin(a) + away * cos(a), up


def disc(right, away, up, high, wide, deep, colour, top=1.0, bevel=0.1, dull=True):
    material = mat(colour, dull=dull) if isinstance(colour, str) else colour
    return cone(at(right, away, up), 1, high, material, top, bevel, (0, 0, AZIMUTH), 96, (wide, deep, 1))


def edge(angle, away, wide, deep, inner=1.0):
    return wide * inner * sin(angle), away - deep * inner * cos(angle)


def border(right, away, angle, terrace):
    """How far a terrace's edge lies from a spot in the direction `angle`, or none if it doesn't."""
    middle, _, wide, deep = TERRACES[terrace]
    x, y, across, up = right / wide, (away - middle) / deep, sin(angle) / wide, cos(angle) / deep
    square, half, rest = across**2 + up**2, x * across + y * up, x**2 + y**2 - 1
    inside = half**2 - square * rest
    if inside < 0:
        return None
    near, far = ((-half + side * inside**0.5) / square for side in (-1, 1))
    return near if near > 0 else far if far > 0 else None


def shadows(right, away, terrace):
    """Ground round a building at the origin that shows nothing but its shadow and ends where the land or a
    cliff is."""
    corners = []
    for k in range(180):
        angle = k * pi / 90
        edges = [border(right, away, angle, level) for level in range(terrace, min(terrace + 2, 3))]
        reach = min([4.4 if terrace == 2 else 3.3] + [distance for distance in edges if distance])
        corners.append(at(reach * sin(angle), reach * cos(angle)))
    shape(corners, [range(len(corners) - 1, -1, -1)]).is_shadow_catcher = True


def terraces(
    tops,
    lip,
    rocks,
    plot,
    seed=1,
    shard=False,
    drips=True,
    roots=("b0804f", "9c6c40", "875a34"),
    stairs=("e8e2f2", "d4cce6"),
    rock_sides=7,
):
    draw = random.Random(seed)
    for (away, level, wide, deep), top in zip(TERRACES, tops):
        up, cliff = level * STEP, 1.6 if not level else FULL
        disc(0, away, up - 0.42, 0.42, wide, deep, top, bevel=0.16)
        disc(0, away, up - 0.74, 0.36, wide * 0.955, deep * 0.955, lip, 0.99, 0.05)
        disc(0, away, up - cliff, cliff - 0.7, wide * 0.9, deep * 0.9, rocks[1], 0.95, 0.05)
        for k in range(-17, 18):
            angle = k * 0.094 + draw.uniform(-0.02, 0.02)
            r, a = edge(angle, away, wide, deep, 0.905)
            tall, fat = cliff * draw.uniform(0.42, 0.82), draw.uniform(0.3, 0.52)
            cone(
                at(r, a, up - cliff - 0.02 * k),
                fat,
                tall,
                draw.choice(rocks),
                fat * (0.12 if shard else 0.68),
                0.03 if shard else 0.1,
                sides=5 if shard else rock_sides,
            )
            if drips:  # what grows or lies on top hangs over the edge
                r, a = edge(angle, away, wide, deep, 0.958)
                ball(
                    at(r, a, up - 0.4),
                    draw.uniform(0.2, 0.31),
                    mat(top, dull=True),
                    (1.35, 1.35, draw.uniform(0.8, 1.9)),
                )
    disc(0, 0, -2.1, 0.7, 7.1 * 0.72, 5.2 * 0.72, roots[0], 1.16, 0.1)
    for k in range(34):  # rocks hang below, the longest in the middle
        out = ((k + 0.5) / 34) ** 0.5
        high = 3.4 * (1 - out) ** 0.8 + draw.uniform(0.5, 1.0)
        right, away = 7.1 * 0.8 * out * sin(k * 2.4), 5.2 * 0.8 * out * cos(k * 2.4)
        cone(at(right, away, -1.35 - high), 0.08, high, roots[k % 3], 0.62 + 0.5 * (1 - out), 0.06, sides=7)
    for right, away, level in PLOTS:
        wide, deep = (2.7, 2.0) if level == 2 else (1.95, 1.45)
        disc(right, away, level * STEP, 0.05, wide, deep, plot, bevel=0.02)
    for front, level in ((-1.2, 0), (2.5, 1)):
        for k in range(9):
            high = (STEP - 0.2) * (k + 1) / 9
            x, y, _ = at(0, front - (9 - k) * 0.13 + 0.3)
            box((x, y, level * STEP), (1.25, 0.3, high), stairs[k % 2], 0.02, (0, 0, AZIMUTH)).location.z = (
                level * STEP + high / 2
            )
    for k in range(2):
        right, away = 0.2 * sin(k * 1.8), -2.95 + k * 0.5
        disc(right, away, 0, 0.05, 0.36, 0.22, stairs[1], bevel=0.02)


def pine(right, away, level, size=1.0, green="2a8f86"):
    x, y, z = at(right, away, level * STEP)
    cone((x, y, z), 0.09 * size, 0.3 * size, WOOD)
    for k, (r, up, high) in enumerate(((0.52, 0.22, 0.75), (0.42, 0.62, 0.68), (0.3, 1.0, 0.62))):
        cone((x, y, z + up * size), r * size, high * size, green, 0.02, 0.03)
        cone((x, y, z + (up + high * 0.36) * size), r * 0.68 * size, high * 0.66 * size, "ffffff", 0.02, 0.03)


def palm(right, away, level, size=1.0, green="3fae4c", lean=12):
    x, y, z = at(right, away, level * STEP)
    bend = sin(radians(lean))
    for k in range(6):
        cone(
            (x + bend * 0.05 * k * k * size, y, z + k * 0.24 * size),
            (0.12 - 0.008 * k) * size,
            0.28 * size,
            ("a8713f", "946034")[k % 2],
            (0.1 - 0.008 * k) * size,
            0.02,
        )
    hx, hz = x + bend * 1.55 * size, z + 1.48 * size
    for k in range(8):
        a = k * pi / 4 + 0.3
        where = (hx + 0.38 * size * cos(a), y + 0.38 * size * sin(a), hz - 0.03 * size)
        ball(where, 0.5 * size, (green, "52c45c")[k % 2], (1, 0.27, 0.11), (0, 22, a * 180 / pi))
    for k in range(3):
        ball(
            (hx + 0.1 * size * cos(k * 2.1), y + 0.1 * size * sin(k * 2.1), hz - 0.1 * size),
            0.09 * size,
            "c9783a",
        )


def roundtree(right, away, level, size=1.0, leaf=("4fb545", "62c653"), wood="8a5a35"):
    x, y, z = at(right, away, level * STEP)
    cone((x, y, z), 0.09 * size, 0.45 * size, wood)
    ball((x, y, z + 0.68 * size), 0.38 * size, leaf[0])
    ball((x + 0.24 * size, y - 0.06 * size, z + 0.5 * size), 0.25 * size, leaf[1])
    ball((x - 0.2 * size, y - 0.12 * size, z + 0.54 * size), 0.22 * size, leaf[1])


def falls(right, front, top, bottom, wide, deep=0.22, foot=True):
    """Falling water with foam at its foot."""
    x, y, _ = at(right, front)
    box(
        (x, y, bottom), (wide, deep, top - bottom), mat("6fe0f6", 0, 0.18), 0.08, (0, 0, AZIMUTH)
    ).location.z = (top + bottom) / 2
    x, y, _ = at(right, front + 0.12)
    cone((x, y, top - wide / 2 - 0.06), 0.15, wide, mat("8fecfb", 0, 0.2), turn=(0, 90, AZIMUTH), bevel=0.03)
    for k in range(4):
        x, y, _ = at(right - wide * 0.36 + wide * 0.24 * k, front - deep * 0.52)
        tall = (top - bottom) * (0.55 + 0.3 * sin(k * 2.2) ** 2)
        box(
            (x, y, 0), (wide * 0.09, 0.05, tall), mat("ffffff", 0, 0.25), 0.03, (0, 0, AZIMUTH)
        ).location.z = (bottom + tall * 0.5 + 0.25 * (k % 2))
    for k in range(7 if foot else 0):
        where = at(right - wide * 0.6 + wide * 0.2 * k, front - 0.25 - 0.12 * (k % 2), bottom + 0.05)
        ball(where, 0.2 + 0.05 * (k % 3), mat("ffffff", 0, 0.25), (1, 1, 0.75))


def cloudy(right, away, up, size, seed=1, tone="ffffff"):
    draw = random.Random(seed)
    for k in range(7):
        where = at(
            right + (k - 3) * 0.42 * size,
            away - draw.uniform(0, 0.4) * size,
            up + draw.uniform(-0.12, 0.2) * size,
        )
        ball(where, size * (0.62 - 0.1 * abs(k - 3) + draw.uniform(0, 0.1)), mat(tone, dull=True))
