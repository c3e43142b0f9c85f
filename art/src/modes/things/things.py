"""Renders piles, gifts and the parts of offers: blender -b -t 3 --python things.py -- OUT.png NAME
[ARGUMENTS]

things.txt lists them all.
"""
import os
import sys

HERE = os.path.dirname(os.path.abspath(__file__))
sys.path[:0] = HERE, os.path.join(HERE, "..", "..")
from kit import *


def lying(x, y, z, n=0, r=0.62):
    """A coin that lies on a pile, slightly turned."""
    rim, field = mat("ffc02e", 0.35), mat("ffad14", 0.3)
    t = (6 * sin(n * 3.7), 6 * cos(n * 2.3), 1)
    cone((x, y, z), r, 0.17, field, bevel=0.03, turn=t)
    ring((x, y, z + 0.085 + 0.075), r * 0.88, 0.055, rim, t)


def stand(x, y, z, turn=20, r=0.78, lean=0):
    """A coin with its crown, standing."""
    rim, field = mat("ffc02e", 0.35), mat("ffad14", 0.3)
    a = radians(turn)
    cone((x, y, z + r - 0.13 * r), r, 0.26 * r, field, bevel=0.03, turn=(90 - lean, 0, turn))
    side = 1
    where = (x + side * 0.13 * r * sin(a), y - side * 0.13 * r * cos(a), z + r)
    ring(where, 0.88 * r, 0.1 * r, rim, (90 - lean, 0, turn))
    where = (x + side * 0.14 * r * sin(a), y - side * 0.14 * r * cos(a), z + r)
    outline(
        where, [(p * r, q * r) for p, q in CROWN], 0.1 * r, mat("ffe07a", 0, 0.12), 0.02, (-lean, 0, turn)
    )


def stack(x, y, n, seed=0, r=0.62):
    for k in range(n):
        lying(x + 0.05 * sin(seed + k * 2.1), y + 0.05 * cos(seed + k * 1.7), k * 0.19, seed + k, r)


def heap(cx, cy, radius, high, count, seed=1):
    for k in range(count):
        a, d = k * 2.39996 + seed, radius * ((k + 0.5) / count) ** 0.5
        z = high * max(0, 1 - (d / radius) ** 1.5)
        rim, field = mat("ffc02e", 0.35), mat("ffad14", 0.3)
        t = (28 * sin(k * 3.7 + seed) + 18 * sin(a), 28 * cos(k * 2.3) + 18 * cos(a), 1)
        where = (cx + d * cos(a), cy + d * sin(a), z + 0.05)
        cone(where, 0.5, 0.14, field if k % 3 else rim, bevel=0.03, turn=t)


def coins(kind):
    kind = int(kind)
    if kind == 1:
        stack(-0.35, 0.2, 4, 1)
        stand(0.45, -0.5, 0, 30, 0.82)
        shoot(OUT, 420, 3.0, 28, 24, 0.75, 96, ground=False)
    if kind == 2:
        stack(-0.95, 0.3, 4, 1)
        stack(0.35, 0.75, 7, 2)
        stack(1.35, -0.1, 3, 5)
        stand(-0.1, -0.75, 0, 30, 0.9)
        shoot(OUT, 420, 4.1, 28, 24, 0.85, 96, ground=False)
    if kind == 3:
        stack(-1.25, 0.5, 6, 1)
        stack(0.1, 1.1, 10, 2)
        stack(1.45, 0.5, 7, 5)
        stack(-0.4, -0.1, 4, 3)
        stack(0.95, -0.55, 3, 9)
        stand(-0.35, -1.2, 0, 30, 1.0)
        shoot(OUT, 420, 4.9, 28, 24, 1.05, 96, ground=False)
    if kind == 4:
        heap(0, 0, 2.1, 1.5, 130)
        stand(-0.2, -1.5, 0.5, 30, 1.0, 14)
        stand(1.3, -0.4, 0.8, 44, 0.7, 14)
        stand(-1.3, -0.5, 0.7, 6, 0.7, 14)
        shoot(OUT, 460, 5.2, 28, 24, 0.95, 96, ground=False)


def trove(body, trim):
    """An open chest full of gold that spills in front of it."""
    metal, y, z = mat(trim, 0.65), 1.1, 2
    box((0, 0, 0), (3, 1.9, 1.35), body, 0.12)
    box((0, 0, 1.2), (3.1, 2, 0.2), metal)
    cone((0, y, z - 1.48), 0.95, 2.96, body, bevel=0.1, turn=(0, 90, 0))
    for x in (-1.2, 0, 1.2):
        box((x, 0, -0.02), (0.34, 2.02, 1.4), metal)
        cone((x, y, z - 0.17), 1, 0.34, metal, turn=(0, 90, 0))
    heap(0, -0.05, 1.45, 0.62, 70, 3)
    for o in list(SCENE.collection.objects)[-70:]:
        o.location.z += 1.28
        o.location.y *= 0.62
    heap(0.2, -1.5, 2.2, 0.42, 60, 5)
    stand(-0.5, -0.35, 1.75, 12, 0.62, 16)
    stand(0.62, -0.3, 1.7, 34, 0.55, 16)
    stand(-1.5, -1.9, 0.15, 8, 0.66, 12)
    stand(1.75, -1.8, 0.1, 40, 0.6, 12)
    for x, y2, z2, c, r in (
        (0.45, -2.9, 0.55, "ff3f6f", 0.42),
        (-0.55, -3.05, 0.45, "3fa8ff", 0.36),
        (1.35, -0.45, 2.5, "5fe36a", 0.36),
        (-0.05, -0.75, 2.55, "ff3f6f", 0.34),
    ):
        cone((x, y2, z2 - r * 0.4), r, r * 0.5, mat(c, 0.1, 0.15), r * 0.62, 0.02, (10, 8, 20), 8)
        cone((x, y2, z2 - r * 1.1), r * 0.05, r * 0.75, mat(c, 0.1, 0.15), r, 0.02, (10, 8, 20), 8)
    shoot(OUT, 800, 6.6, 24, 20, 1.2, 110, ground=False)


def gift(body, band):
    """A wrapped box with a bow."""
    silk = mat(band, 0.1)
    box((0, 0, 0), (2, 2, 1.45), body, 0.14)
    box((0, 0, 1.42), (2.3, 2.3, 0.5), body, 0.14)
    for size, low in (((0.46, 2.08, 1.47), -0.02), ((2.08, 0.46, 1.47), -0.015)):
        box((0, 0, low), size, silk, 0.05)
    for size, low in (((0.48, 2.38, 0.54), 1.41), ((2.38, 0.48, 0.545), 1.4)):
        box((0, 0, low), size, silk, 0.05)
    for side in (-1, 1):
        ring((side * 0.52, -0.1, 2.3), 0.36, 0.17, silk, (78, side * 28, side * 18))
    ball((0, -0.12, 2.12), 0.27, silk, (1, 0.9, 0.85))
    shoot(OUT, 320, 3.7, 28, 20, 1.25, 80, ground=False)


def bolts(kind):
    shape = [(0.18, 1.0), (-0.62, -0.12), (-0.1, -0.12), (-0.3, -1.0), (0.62, 0.22), (0.08, 0.22), (0.5, 1.0)]

    def bolt(x, y, z, s, lean, turn, c="ffb01f"):
        points = [(p * s, q * s) for p, q in shape]
        outline((x, y, z), points, 0.42 * s, mat(c, 0.05, 0.25), 0.1 * s, (0, lean, turn))

    kind = int(kind)
    if kind == 1:
        bolt(0, 0, 1, 1, 8, 24)
        shoot(OUT, 420, 2.6, 28, 14, 1.0, 96, ground=False)
    if kind == 2:
        bolt(-0.55, 0.3, 0.95, 0.85, -10, 24, "ff9a1c")
        bolt(0.5, -0.3, 1.0, 1.0, 12, 24)
        shoot(OUT, 420, 3.0, 28, 14, 1.0, 96, ground=False)
    if kind == 3:
        bolt(-0.8, -0.05, 0.9, 0.8, -16, 24, "ff9a1c")
        bolt(0.75, 0.7, 0.95, 0.8, 22, 24, "ff9a1c")
        bolt(0, -0.4, 1.15, 1.15, 6, 24)
        shoot(OUT, 420, 3.7, 28, 14, 1.05, 96, ground=False)


def rounded(w, h, r, n=8):
    p = []
    for cx, cy, a in (
        (w / 2 - r, h / 2 - r, 0),
        (-w / 2 + r, h / 2 - r, 90),
        (-w / 2 + r, -h / 2 + r, 180),
        (w / 2 - r, -h / 2 + r, 270),
    ):
        for k in range(n + 1):
            t = radians(a + 90 * k / n)
            p.append((cx + r * cos(t), cy + r * sin(t)))
    return p


def letters(text, size, at, depth, material, turn=(90, 0, 0), bevel=0.04):
    OPS.object.text_add(location=at, rotation=[radians(a) for a in turn])
    made = bpy.context.object
    d = made.data
    d.font = bpy.data.fonts.load(os.path.join(HERE, "../../../../content/fonts/LilitaOne.ttf"))
    d.body, d.size, d.extrude, d.bevel_depth, d.bevel_resolution = text, size, depth, bevel, 4
    d.align_x = d.align_y = "CENTER"
    d.materials.append(material)
    return made


def medal(number):
    """The magic number on a gem of violet and gold."""
    gold, soft = mat("ffc02e", 0.45), mat("ffe07a", 0.1, 0.2)
    cone((0, 0, -0.22), 1.9, 0.44, gold, bevel=0.06, turn=(90, 0, 0), sides=96)
    ring((0, -0.24, 0), 1.72, 0.17, gold, (90, 0, 0))
    cone((0, -0.12, -0.2), 1.58, 0.4, mat("6a37e0", 0.1, 0.12), 1.3, 0.04, (90, 0, 0), 96)
    for k in range(12):
        a = k * pi / 6 + pi / 12
        ball((1.72 * sin(a), -0.4, 1.72 * cos(a)), 0.1, mat("fff3c0", 0, 0.6))
    letters(number, 2.15, (0, -0.42, -0.02), 0.14, soft, bevel=0.05)
    letters(number, 2.15, (0, -0.32, -0.02), 0.1, mat("7a3a08"), bevel=0.13)
    shoot(OUT, 720, 4.15, -10, 6, 0, 90, ground=False)


def deck():
    """The golden deck."""
    edge, face, deep = mat("fff0b0", 0.1, 0.1), mat("ffb21f", 0.3), mat("ffd95a", 0.25, 0.05)

    def card(x, y, z, lean, back=True):
        outline((x, y, z), rounded(2.5, 3.6, 0.3), 0.05, edge, 0.015, (0, lean, 0))
        if back:
            outline((x, y - 0.035, z), rounded(2.2, 3.3, 0.2), 0.03, face, 0.01, (0, lean, 0))
            outline((x, y - 0.05, z), rounded(1.98, 3.08, 0.14), 0.03, deep, 0.008, (0, lean, 0))
            outline((x, y - 0.06, z), rounded(1.9, 3.0, 0.12), 0.03, face, 0.008, (0, lean, 0))

    card(-0.95, 0.75, 0.05, -20)
    card(0.95, 0.68, 0.05, 20)
    card(-0.5, 0.6, 0.16, -10)
    card(0.5, 0.52, 0.16, 10)
    for k in range(9):
        card(0, 0.42 - k * 0.055, 0.2, 0, k == 8)
    y = 0.42 - 8 * 0.055 - 0.09
    for i in range(-2, 3):
        for j in range(-4, 5):
            if (i + j) % 2 == 0 and (i * 0.36) ** 2 + (j * 0.34) ** 2 > 0.75:
                where = (i * 0.36, y + 0.02, 0.2 + j * 0.34)
                outline(where, [(-0.15, 0), (0, -0.15), (0.15, 0), (0, 0.15)], 0.02, deep, 0.005)
    cone((0, y, 0.2 - 0.06), 0.78, 0.12, mat("e8860c", 0.2), bevel=0.02, turn=(90, 0, 0), sides=96)
    ring((0, y - 0.07, 0.2), 0.76, 0.08, edge, (90, 0, 0))
    outline(
        (0, y - 0.1, 0.17), [(p * 0.86, q * 0.86) for p, q in CROWN], 0.14, mat("fff3c0", 0.05, 0.25), 0.03
    )
    shoot(OUT, 820, 5.7, -14, 8, 0.2, 90, ground=False)


def drum(body, trim, kind="floor", brick="a585ff,7c4cf5"):
    """One floor of a round tower."""
    rim, stone = mat(trim, 0.4 if trim == "ffc53d" else 0.05), mat(body, 0.0, 0.06)
    if kind == "floor":
        cone((0, 0, 0), 3, 2.5, stone, bevel=0.05, sides=128)
        cone((0, 0, 0), 3.14, 0.24, rim, bevel=0.08, sides=128)
        cone((0, 0, 2.26), 3.14, 0.26, rim, bevel=0.08, sides=128)
        light, dark = brick.split(",")
        for row in range(4):
            for k in range(-9, 10):
                a = radians(k * 17 + (8.5 if row % 2 else 0))
                if (
                    abs(a) < radians(88)
                    and abs(a) > radians(47 + 9 * ((row * 5 + k * 3) % 3))
                    and (k * 7 + row * 3) % 5
                ):
                    tint = mat(light if (k + row) % 3 else dark, 0, 0.05)
                    where = (2.99 * sin(a), -2.99 * cos(a), 0.36 + row * 0.47)
                    box(where, (0.74, 0.1, 0.37), tint, 0.05, (0, 0, k * 17 + (8.5 if row % 2 else 0)))
        shoot(OUT, 900, 6.6, 0, 7, 1.25, 72, ground=False, height=500)
    if kind == "roof":
        cone((0, 0, 0), 3.5, 0.24, rim, bevel=0.08, sides=128)
        cone((0, 0, 0.2), 3.4, 2.6, stone, 0.04, 0.05, sides=128)
        ball((0, 0, 2.9), 0.24, GOLD)
        shoot(OUT, 900, 7.4, 0, 9, 1.5, 80, ground=False, height=500)


def starter(body, trim):
    """An open chest with energy, a crown and gold in it."""
    metal, y, z = mat(trim, 0.65), 1.1, 2
    box((0, 0, 0), (3, 1.9, 1.35), body, 0.12)
    box((0, 0, 1.2), (3.1, 2, 0.2), metal)
    cone((0, y, z - 1.48), 0.95, 2.96, body, bevel=0.1, turn=(0, 90, 0))
    for x in (-1.2, 0, 1.2):
        box((x, 0, -0.02), (0.34, 2.02, 1.4), metal)
        cone((x, y, z - 0.17), 1, 0.34, metal, turn=(0, 90, 0))
    heap(0, -0.05, 1.45, 0.5, 60, 3)
    for o in list(SCENE.collection.objects)[-60:]:
        o.location.z += 1.24
        o.location.y *= 0.62
    shape = [(0.18, 1.0), (-0.62, -0.12), (-0.1, -0.12), (-0.3, -1.0), (0.62, 0.22), (0.08, 0.22), (0.5, 1.0)]
    for x, yy, zz, s, lean, c in (
        (-0.95, 0.25, 2.6, 0.95, -18, "ff8a1c"),
        (1.0, 0.25, 2.6, 0.95, 18, "ff8a1c"),
        (0.05, -0.35, 2.75, 1.3, 4, "ffa51c"),
    ):
        outline(
            (x, yy, zz), [(p * s, q * s) for p, q in shape], 0.42 * s, mat(c, 0.05, 0.3), 0.08, (0, lean, 20)
        )
    stand(-1.7, -1.55, 0, 8, 0.72, 10)
    stand(1.75, -1.5, 0, 40, 0.66, 10)
    stack(-0.55, -1.7, 3, 4, 0.6)
    stack(0.75, -1.75, 2, 6, 0.6)
    lying(0.1, -2.2, 0.02, 3)
    shoot(OUT, 800, 6.2, 24, 18, 1.75, 90, ground=False)


def main():
    _, name, *arguments = ARGUMENTS
    globals()[name](*arguments)


if __name__ == "__main__":
    main()
