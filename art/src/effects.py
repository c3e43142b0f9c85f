"""Particle pictures, most of them white for tinting."""
import random
from math import atan2, cos, exp, hypot, pi, sin

from PIL import Image, ImageFilter

from draw import emoji, gradient, picture, rect, sprite, svg
from interface import radial, tinted


def shape(size, level, tall=None):
    """A white picture whose opacity is level(x, y); x and y go from -1 to 1."""
    tall = tall or size
    places = ((2 * (x + 0.5) / size - 1, 2 * (y + 0.5) / tall - 1) for y in range(tall) for x in range(size))
    image = Image.new("L", (size, tall))
    image.putdata([round(255 * max(0, min(1, level(x, y)))) for x, y in places])
    return tinted(image, "white")


def sparkle(x, y):
    ray = exp(-abs(x) * 26) * max(0, 1 - abs(y)) ** 1.6 + exp(-abs(y) * 26) * max(0, 1 - abs(x)) ** 1.6
    return 1.5 * ray + 0.9 * exp(-hypot(x, y) ** 2 * 42)


def card_halo(x, y):
    """Around a card of 360 x 504 with round corners, 56 wide."""
    across, up = abs(x) * 236 - 159, abs(y) * 308 - 231
    distance = hypot(max(across, 0), max(up, 0)) - 21
    return exp(-((max(distance, 0) / 26) ** 2)) * min(1, (56 - distance) / 12)


def burst(x, y):
    r, angle = hypot(x, y), atan2(y, x)
    beam = 0.5 + 0.5 * cos(angle * 12) + 0.35 * cos(angle * 7 + 1)
    return max(0, beam) * max(0, 1 - r) ** 1.3 * min(1, r * 5) + 0.8 * exp(-r * r * 14)


def beam(x, y):
    """Light out of a box: narrow at its foot, wide and soft above."""
    up = (1 - y) / 2
    across = abs(x) / (0.3 + 0.7 * up)
    return exp(-((across * 1.75) ** 2)) * (1 - up) ** 0.9 * min(1, up * 16) * min(1, (1 - abs(x)) * 6)


def puff(seed, light="fff", middle="f3efff", dark="c9bdf0"):
    draw = random.Random(seed)
    body = "".join(
        f'<circle cx="{72 + 26 * cos(k * 1.05) + draw.uniform(-5, 5):.0f}" '
        f'cy="{72 + 24 * sin(k * 1.05) + draw.uniform(-5, 5):.0f}" r="{draw.uniform(22, 33):.0f}"/>'
        for k in range(6)
    )
    body = f'<g fill="url(#f)"><circle cx="72" cy="72" r="34"/>{body}</g>'
    defs = (
        '<linearGradient id="f" gradientUnits="userSpaceOnUse" x1="0" y1="10" x2="0" y2="134">'
        f'<stop stop-color="#{light}"/><stop offset=".5" stop-color="#{middle}"/>'
        f'<stop offset="1" stop-color="#{dark}"/></linearGradient>'
    )
    return picture(svg(144, 144, body, defs))


def ring(distance):
    """A bright rim, and what shines through from it to the middle."""
    inside = 0.28 * (distance / 0.84) ** 5 if distance < 0.84 else 0
    return exp(-(((distance - 0.84) / 0.055) ** 2)) + inside


def streak(x, y):
    return exp(-((y * 3) ** 2) * (1 + 8 * max(0, -x))) * ((x + 1) / 2) ** 1.8 * min(1, (1 - x) * 9)


def shine(x, y):
    return exp(-(((x + 0.35 * y) * 3.4) ** 2))


def lights():
    sprite("fx/dot", tinted(radial(64, lambda r: max(0, 1 - r) ** 1.5), "white"), trim=False)
    sprite("fx/glow", tinted(radial(192, lambda r: max(0, 1 - r) ** 2.3), "white"), trim=False)
    sprite("fx/ring", tinted(radial(256, ring), "white"), trim=False)
    sprite("fx/sparkle", shape(144, sparkle), trim=False)
    sprite("fx/rays", shape(384, burst), trim=False)
    sprite("fx/beam", shape(256, beam, 320), trim=False)
    sprite("fx/card_halo", shape(236, card_halo, 308), trim=False)
    sprite("fx/streak", shape(192, streak, 32), trim=False)
    sprite("fx/shine", shape(96, shine, 192), trim=False)


def star():
    corners = []
    for k, radius in enumerate((46, 23) * 5):
        corners.append(f"{50 + radius * sin(k * pi / 5):.1f} {52 - radius * cos(k * pi / 5):.1f}")
    body = (
        f'<path transform="translate(2 3)" d="M{"L".join(corners)}z" fill="#fff" stroke="#fff" '
        'stroke-width="7" stroke-linejoin="round"/>'
    )
    sprite("fx/star", svg(104, 104, body))


def smoke():
    for number in range(2):
        sprite(f"fx/smoke_{number}", puff(number + 3))
    for number in range(3):  # what flies where a building grows
        sprite(f"fx/dust_{number}", puff(number + 11, "fdeed2", "f1d6ae", "cda36c"))
    sprite("fx/smoke_soft", tinted(puff(8).getchannel("A").filter(ImageFilter.GaussianBlur(7)), "#f1ecff"))


def splinters():
    plank = (
        rect(2, 2, 88, 30, 7, "#5b2f14")
        + rect(5, 4, 82, 22, 5, "url(#f)")
        + rect(10, 8, 60, 4, 2, "#fff", 'opacity=".3"')
        + '<path d="M14 19h30M52 16h26" stroke="#8a4b1e" stroke-width="2.5" stroke-linecap="round" '
        'opacity=".6"/>'
    )
    sprite("fx/plank", svg(92, 34, plank, gradient("f", "f0b878", "b87038")))
    for name, light, middle, dark in (
        ("chip_wood", "e8b47c", "b87a45", "8a5529"),
        ("chip", "c4bfe0", "8d87b5", "6f6896"),
    ):
        chip = (
            f'<path d="M8 12L26 3l15 14-6 18-22 3L3 26z" fill="#{middle}"/>'
            f'<path d="M8 12L26 3l15 14-18 4z" fill="#{light}"/><path d="M23 21l18-4-6 18z" fill="#{dark}"/>'
        )
        sprite(f"fx/{name}", svg(44, 40, chip))
    ember = '<path d="M20 2c3 14 18 22 18 35a18 17 0 0 1-36 0C2 24 17 16 20 2z" fill="url(#f)"/>'
    sprite("fx/ember", svg(40, 56, ember, gradient("f", "fff3b0", "ffb52e", "ff5a2e")))


def confetti():
    strip = (
        '<rect x="2" y="2" width="32" height="20" rx="4" fill="#fff"/>'
        '<rect x="2" y="13" width="32" height="9" rx="4" fill="#000" opacity=".12"/>'
    )
    disc = (
        '<circle cx="15" cy="15" r="13" fill="#fff"/>'
        '<path d="M4 20a13 13 0 0 0 22 0z" fill="#000" opacity=".12"/>'
    )
    curl = (
        '<path d="M6 20C18 2 26 4 36 15s20 12 34-4" fill="none" stroke="#fff" stroke-width="9" '
        'stroke-linecap="round"/>'
    )
    triangle = '<path d="M17 4l13 23H4z" fill="#fff" stroke="#fff" stroke-width="4" stroke-linejoin="round"/>'
    sprite("fx/confetti_0", svg(36, 24, strip))
    sprite("fx/confetti_1", svg(30, 30, disc))
    sprite("fx/confetti_2", svg(76, 30, curl))
    sprite("fx/confetti_3", svg(34, 32, triangle))


def lightning():
    draw, points = random.Random(6), [(48, 4)]
    while points[-1][1] < 330:
        points.append((48 + draw.uniform(-30, 30), points[-1][1] + draw.uniform(24, 46)))
    line = "M" + "L".join(f"{x:.0f} {y:.0f}" for x, y in points)
    fork = f"M{points[4][0]:.0f} {points[4][1]:.0f}l26 30-6 26 16 30"

    def stroke(path, colour, width, more=""):
        style = f'fill="none" stroke="#{colour}" stroke-width="{width}" stroke-linejoin="round"'
        return f'<path d="{path}" {style} {more}/>'

    light = picture(svg(112, 380, stroke(line + fork, "fff", 18))).getchannel("A")
    glow = tinted(light.filter(ImageFilter.GaussianBlur(8)), "#6fd3ff")
    edge = stroke(line, "dff6ff", 9, 'stroke-linecap="round"')
    glow.alpha_composite(picture(svg(112, 380, edge + stroke(line, "fff", 5) + stroke(fork, "fff", 4))))
    sprite("fx/lightning", glow)


def main():
    lights()
    star()
    smoke()
    splinters()
    confetti()
    lightning()
    for address, code, size in (("feather", "1fab6", 96), ("energy", "26a1", 96), ("hit", "1f4a5", 256)):
        sprite("fx/" + address, emoji(code), size=size)


if __name__ == "__main__":
    main()
