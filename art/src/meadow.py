"""Kingdom 1, Windmill Isle: its island. buildings.py has what stands on it."""
from land import *

LIGHT = (2.7, (1, 0.93, 0.8)), (1.3, (0.72, 0.62, 1)), (0.6, (0.66, 0.74, 1))
BUILDINGS = {  # size, turn
    "windmill": (windmill, 1.3, 0),
    "market": (market, 1.3, 0),
    "inn": (inn, 1.3, 0),
    "tower": (stars_tower, 1.3, 0),
    "castle": (castle, 1.75, 0),
}


def island():
    terraces(("6ac944", "74d24c", "80da56"), "a8703c", ("c99a66", "b58352", "d9ae7c", "bf8c5a"), "efdcae", 2)
    draw = random.Random(5)
    # a brook falls from the castle's hill down into the sky
    falls(1.12, 2.66, 2 * STEP - 0.12, STEP + 0.05, 0.6)
    disc(1.2, 2.17, STEP, 0.09, 0.56, 0.38, mat("3fc4f0"), bevel=0.02)
    disc(1.2, 2.17, STEP, 0.07, 0.66, 0.47, "e9dcb6", bevel=0.02)
    disc(0.0, -3.7, 0.0, 0.1, 0.98, 0.6, mat("3fc4f0"), bevel=0.02)
    disc(0.0, -3.7, 0.0, 0.08, 1.14, 0.74, "e9dcb6", bevel=0.02)
    falls(0.0, -5.28, 0.03, -2.5, 0.78, foot=False)
    disc(0, -4.65, 0.0, 0.095, 0.4, 0.62, mat("3fc4f0"), bevel=0.02)
    disc(0, -4.6, 0.0, 0.075, 0.54, 0.62, "e9dcb6", bevel=0.02)
    green = (("4fb545", "62c653"), ("3fa94a", "55bd55"), ("7cc63e", "95d654"))
    for n, (r, a, l, s) in enumerate(
        (
            (-6.2, -0.6, 0, 1.65),
            (-5.7, -1.8, 0, 1.1),
            (6.2, -0.5, 0, 1.7),
            (5.9, -1.8, 0, 1.15),
            (6.5, -1.2, 0, 0.9),
            (-5.2, 3.2, 1, 1.7),
            (-4.5, 3.7, 1, 1.2),
            (5.2, 3.1, 1, 1.7),
            (5.5, 2.2, 1, 1.0),
            (-1.6, 1.2, 1, 0.95),
            (-3.6, 6.2, 2, 1.7),
            (3.6, 6.2, 2, 1.7),
            (-3.5, 4.9, 2, 1.1),
            (3.5, 4.9, 2, 1.15),
            (-1.5, -1.7, 0, 0.95),
            (1.5, -1.8, 0, 0.9),
        )
    ):
        roundtree(r, a, l, s, green[n % 3])
        if n % 4 == 1:
            for k in range(6):
                ball(
                    at(r + 0.32 * s * sin(k * 1.9), a - 0.36 * s, l * STEP + (0.5 + 0.3 * cos(k * 1.3)) * s),
                    0.065 * s,
                    "ff4f4a",
                )
    for away, level, wide, deep in TERRACES:
        for k in range(-16, 17):
            if abs(k) > 1 or level:
                r, a = edge(
                    k * 0.078 + draw.uniform(-0.02, 0.02), away, wide, deep, 0.955 - draw.uniform(0, 0.06)
                )
                ball(
                    at(r, a, level * STEP + 0.08),
                    draw.uniform(0.07, 0.11),
                    ("ff8ad8", "ffe06a", "ffffff", "ff7a6a")[k % 4],
                )
        for k in range(9):
            r, a = edge(draw.uniform(-1.3, 1.3), away, wide, deep, draw.uniform(0.84, 0.93))
            where = at(r, a, level * STEP + 0.05)
            ball(where, draw.uniform(0.14, 0.24), ("57b84a", "8bdc5e")[k % 2], (1.3, 1, 0.7))
