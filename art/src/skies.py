"""What only one kingdom's sky shows: kingdoms.py puts it behind the rays of light, before them or among the
clouds."""
import random
from math import cos, pi, sin

from draw import gradient, rect

MIDDLE = 540
RAINBOW = ("ff6f7f", "ffb04a", "ffe66a", "7fe08a", "6fc0ff", "b48cff")


def aurora():
    out = ""
    for number, (tone, base, high, shift) in enumerate(
        (("5cf5c0", 700, 420, 0), ("7fe0ff", 570, 360, 1.7), ("b48cff", 470, 300, 3.1))
    ):
        upper = lower = ""
        for x in range(-240, 1380, 45):
            k = (x + 240) / 45
            y = base + 90 * sin(k * 0.33 + shift) + 34 * sin(k * 0.8 + shift * 2)
            lower += f"L{x} {y:.0f}"
            upper = f"L{x} {y - high * (0.7 + 0.3 * sin(k * 1.3)):.0f}" + upper
        out += gradient(f"aurora{number}", tone + "/0", tone + "/.6", tone + "/.7", tone + "/0")
        out += (
            f'<path d="M{lower[1:]}{upper}z" fill="url(#aurora{number})" opacity=".55" filter="url(#blur)"/>'
        )
    return out


def moon():
    return (
        '<path d="M880 290a92 92 0 1 0 66 150 78 78 0 1 1-66-150z" fill="#fff3c4"/>'
        '<circle cx="870" cy="382" r="190" fill="url(#sun)" opacity=".25"/>'
    )


def setting_sun():
    return f'<circle cx="{MIDDLE}" cy="750" r="300" fill="#ffe9a0"/>'


def low_sun():
    """So large that it touches the clouds."""
    return (
        gradient("low", "fff6c4", "ffe88a", "ffc040")
        + f'<circle cx="{MIDDLE}" cy="1050" r="500" fill="#fff2b0" opacity=".35"/>'
        + f'<circle cx="{MIDDLE}" cy="1050" r="452" fill="url(#low)"/>'
    )


def rainbow(x, y, outer, band):
    out = ""
    for number, tone in enumerate(RAINBOW):
        radius = outer - band * number
        path = f"M{x - radius} {y + 130}V{y}a{radius} {radius} 0 0 1 {2 * radius} 0v130"
        out += f'<path d="{path}" fill="none" stroke="#{tone}" stroke-width="{band + 1}"/>'
    return out


def castle_rainbow():
    """Stands behind the castle and fades beside its terrace."""
    return (
        gradient("down", "fff", "fff", "000")
        + f'<mask id="fade">{rect(MIDDLE - 400, 520, 800, 520, 0, "url(#down)")}</mask>'
        + f'<g opacity=".88" mask="url(#fade)">{rainbow(MIDDLE, 920, 376, 21)}</g>'
    )


def rain_has_passed():
    return f'<g opacity=".5" filter="url(#blur)">{rainbow(1010, 1560, 1180, 40)}</g>'


def planets():
    """A milky way, a ringed planet on the right, two moons on the left."""
    out = ""
    for x, y, wide, high, tone, opacity in (
        (560, 560, 900, 130, "5a4fe0", 0.4),
        (420, 660, 620, 60, "3fc8f0", 0.34),
        (800, 400, 420, 44, "e88ae8", 0.26),
    ):
        shape = f'cx="{x}" cy="{y}" rx="{wide}" ry="{high}" transform="rotate(-32 {x} {y})"'
        out += f'<ellipse {shape} fill="#{tone}" opacity="{opacity}" filter="url(#blur)"/>'
    for name, light, middle, dark in (
        ("orange", "ffd28a", "ff8f3a", "a83a3a"),
        ("cyan", "b8f6ff", "3fb4e6", "1c4aa0"),
    ):
        out += (
            f'<radialGradient id="{name}" cx=".34" cy=".28" r=".8"><stop stop-color="#{light}"/>'
            f'<stop offset=".45" stop-color="#{middle}"/><stop offset="1" stop-color="#{dark}"/>'
            "</radialGradient>"
        )
    ring = "M-172 0a172 46 0 0 {0} 344 0h-40a132 28 0 0 {1} -264 0z"
    out += (
        '<clipPath id="globe"><circle r="92"/></clipPath><g transform="translate(902 500) rotate(-20)">'
        f'<path d="{ring.format(1, 0)}" fill="#4f9ad8"/><circle r="92" fill="url(#orange)"/>'
        '<g clip-path="url(#globe)" fill="#fff0c0" opacity=".3">'
        '<path d="M-100-52q100 26 200 0v18q-100 26-200 0zM-100 34q100 26 200 0v26q-100 26-200 0z"/></g>'
        f'<path d="{ring.format(0, 1)}" fill="#9feaff"/></g>'
        '<circle cx="150" cy="478" r="58" fill="url(#cyan)"/><g fill="#1c4aa0" opacity=".35">'
        '<circle cx="132" cy="462" r="13"/><circle cx="172" cy="494" r="17"/>'
        '<circle cx="138" cy="508" r="8"/></g>'
        '<circle cx="262" cy="372" r="21" fill="url(#orange)"/>'
    )
    return out


BEHIND_RAYS = {2: aurora, 5: moon}
BEFORE_RAYS = {3: setting_sun, 5: castle_rainbow, 6: rain_has_passed, 8: low_sun, 10: planets}


def swirl(x, y, count, length, opacity):
    """Rays that wind like a lollipop's."""
    path = ""
    outwards = range(0, length, 60)
    for number in range(count):
        corners = []
        for side, radii in ((0, outwards), (1, outwards[::-1])):
            for radius in radii:
                angle = (2 * number + side) * pi / count + radius / 900
                corners.append(f"{x + radius * sin(angle):.0f} {y - radius * cos(angle):.0f}")
        path += f'M{"L".join(corners)}z'
    return f'<path d="{path}" fill="url(#ray)" opacity="{opacity}"/>'


def far_islands(mood):
    return (
        f'<g opacity=".75">{far_land(mood, 105, 1190, 0.9)}{far_land(mood, 985, 1320, 0.72)}'
        f"{far_land(mood, 960, 790, 0.42)}</g>"
    )


def far_land(mood, x, y, size):
    below, above = mood.land
    return (
        f'<g transform="translate({x} {y}) scale({size})">'
        f'<path d="M-110 0h220c-8 40-60 56-84 110-10 24-34 24-44 0C-40 54-100 44-110 0z" fill="#{below}"/>'
        f'<ellipse rx="112" ry="20" fill="#{above}"/><path d="{mood.far}" fill="#{above}" opacity=".8"/></g>'
    )


def forest(mood):
    """Tall firs in the mist, higher towards the edges, and fireflies."""
    draw, out = random.Random(9), ""
    for tone, opacity, base, high, step in (
        (mood.land[1], 0.6, 1640, 860, 62),
        (mood.land[0], 0.75, 1700, 700, 88),
    ):
        trees = ""
        for x in range(-30, 1140, step):
            x += draw.randint(-16, 16)
            tall = high * (0.25 + 0.75 * abs(x - MIDDLE) / MIDDLE) * draw.uniform(0.8, 1.16)
            trees += fir(x, base, tall)
        style = f'fill="#{tone}" opacity="{opacity}" stroke="#{tone}" stroke-width="8"'
        out += f'<g {style} stroke-linejoin="round">{trees}</g>'
        out += (
            f'<ellipse cx="{MIDDLE}" cy="{base - 150}" rx="900" ry="90" fill="#{mood.cloud[1]}" '
            'opacity=".5" filter="url(#blur)"/>'
        )
    for _ in range(46):
        x, y, r = draw.randint(0, 1080), draw.randint(700, 1560), draw.uniform(2.5, 6)
        out += (
            f'<circle cx="{x}" cy="{y}" r="{r * 3:.1f}" fill="#ffe08a" opacity=".25"/>'
            f'<circle cx="{x}" cy="{y}" r="{r:.1f}" fill="#fff3b0"/>'
        )
    return out


def fir(x, foot, tall):
    out = ""
    for branch in range(5):
        top, low = foot - tall * (1 - 0.14 * branch), foot - tall * (0.74 - 0.16 * branch)
        wide = tall * (0.062 + 0.026 * branch)
        corner, middle = f"{x + wide:.0f} {low:.0f}", f"{x} {low + 0.3 * wide:.0f}"
        out += f'<path d="M{x} {top:.0f}L{corner}Q{middle} {x - wide:.0f} {low:.0f}z"/>'
    return out
