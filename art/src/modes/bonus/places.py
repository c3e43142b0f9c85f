"""Where things stand on the ball board: right and up from its middle, 1 is 100 units of the screen.

Tried in a small model of the fall with a ball of 0.72: 600 balls, none got stuck, each drop button reaches
several buckets.
"""
DROP_BUTTONS = [(-3.1, 4.1), (0, 4.1), (3.1, 4.1)]
SIGNS = [(x, 5.52) for x, _ in DROP_BUTTONS]
ELEVATOR = (0, 0.92)  # radius 1.2
BOOSTS = [(-2.45, -1.2), (2.45, -1.2)]  # radius 0.88
TOP_TRIANGLES = [(-1.55, 4.22), (1.55, 4.22)]
MEDIUM_STICKS = [(-2.62, -4.15), (-0.92, -4.15), (0.92, -4.15), (2.62, -4.15)]
BUCKETS = [(-3.46, -4.86), (-1.78, -4.86), (0, -4.72), (1.78, -4.86), (3.46, -4.86)]
PINS = [  # radius 0.18
    (-2.48, 3.05),
    (-1.24, 3.05),
    (0, 3.05),
    (1.24, 3.05),
    (2.48, 3.05),
    (-3.26, 2.1),
    (-1.86, 2.1),
    (1.86, 2.1),
    (3.26, 2.1),
    (-2.5, 1.12),
    (2.5, 1.12),
    (-3.3, 0.3),
    (3.3, 0.3),
    (0, -1.15),
    (-0.75, -2.02),
    (0.75, -2.02),
    (-3.3, -2.84),
    (3.3, -2.84),
    (-1.6, -2.9),
    (0, -2.9),
    (1.6, -2.9),
]
