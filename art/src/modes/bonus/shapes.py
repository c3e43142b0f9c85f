"""Outlines that the renders and the flat pictures share; 1 is 100 units of the screen, y goes up."""
from math import cos, hypot, pi, sin, sqrt


def smooth(points, times=2):
    for _ in range(times):
        points = [
            q
            for a, b in zip(points, points[1:] + points[:1])
            for q in (
                (a[0] * 0.75 + b[0] * 0.25, a[1] * 0.75 + b[1] * 0.25),
                (a[0] * 0.25 + b[0] * 0.75, a[1] * 0.25 + b[1] * 0.75),
            )
        ]
    return points


def rounded(wide, high, corner, steps=14):
    """A rectangle, `wide` and `high` from its middle."""
    return [
        (x * (wide - corner) + corner * cos(a), y * (high - corner) + corner * sin(a))
        for x, y, first in ((1, 1, 0), (-1, 1, 1), (-1, -1, 2), (1, -1, 3))
        for a in ((first + k / steps) * pi / 2 for k in range(steps + 1))
    ]


def along(path, distance, inwards=False):
    """The same closed path, moved to one side."""
    area = sum(a[0] * b[1] - b[0] * a[1] for a, b in zip(path, path[1:] + path[:1]))
    side = (1 if area > 0 else -1) * (-distance if inwards else distance)
    moved = []
    for k, (x, y) in enumerate(path):
        a, b = path[k - 1], path[(k + 1) % len(path)]
        dx, dy = b[0] - a[0], b[1] - a[1]
        length = hypot(dx, dy) or 1
        moved.append((x + dy / length * side, y - dx / length * side))
    return moved


def _board():
    """Three bows above, one over each drop button."""
    half, foot, corner, radius, apart = 4.72, -6.0, 0.9, 2.7, 3.1
    top = 5.75 - radius
    bows = [4.4 - 8.8 * k / 20 for k in range(21)]
    path = [(x, top + sqrt(radius**2 - (x - apart * max(-1, min(1, round(x / apart)))) ** 2)) for x in bows]
    path += [(-half, top + 1.5)] + [(-half, y) for y in (3, 1, -1, -3)]
    path += [
        (-half + corner - corner * cos(a), foot + corner - corner * sin(a))
        for a in (k * pi / 24 for k in range(13))
    ]
    path += [
        (half - corner + corner * sin(a), foot + corner - corner * cos(a))
        for a in (k * pi / 24 for k in range(13))
    ]
    path += [(half, y) for y in (-3, -1, 1, 3)] + [(half, top + 1.5)]
    return smooth(path, 4)


def _machine():
    """A wide foot and a bow above."""
    half, foot, corner, shoulder = 5.0, -6.1, 0.9, 4.0
    path = [(half * cos(a), shoulder + 2.1 * sin(a) ** 0.85) for a in (k * pi / 48 for k in range(49))]
    path += [(-half, y) for y in (2, 0, -2, -4)]
    path += [
        (-half + corner - corner * cos(a), foot + corner - corner * sin(a))
        for a in (k * pi / 24 for k in range(13))
    ]
    path += [
        (half - corner + corner * sin(a), foot + corner - corner * cos(a))
        for a in (k * pi / 24 for k in range(13))
    ]
    path += [(half, y) for y in (-4, -2, 0, 2)]
    return smooth(path, 2)


BOARD, MACHINE, REEL = _board(), _machine(), rounded(2.3, 3.8, 0.5)
# middle, half width, half height, corner: coin bar, energy bar, coins won, energy won
WELLS = [
    (-3.78, 0.75, 0.66, 3.55, 0.5),
    (3.78, 0.75, 0.66, 3.55, 0.5),
    (-1.62, -4.55, 2.78, 0.78, 0.45),
    (2.98, -4.55, 1.42, 0.78, 0.45),
]
