"""What the kingdoms differ in besides their renders: sky, table, bars, map tile. One recipe, a mood for
each."""
import json
import os
from math import cos, sin
from typing import NamedTuple

from PIL import Image, ImageEnhance

from draw import CONTENT, ROOT, gradient, picture, rect, sprite, svg, trimmed
from plots import KINGDOMS
from scenes import PUFF, bank, puffs, rays, stars, table_background
from skies import BEFORE_RAYS, BEHIND_RAYS, far_islands, forest, swirl


class Mood(NamedTuple):
    """Colours as 'rrggbb'; those of the sky from top to bottom, all others from light to dark."""

    sky: tuple
    cloud: tuple
    halo: str
    land: tuple  # far islands: below, above
    far: str  # the outline on them
    felt: tuple
    wood: tuple
    fill: tuple  # of the energy bar and the score bar


MOODS = {
    1: Mood(
        ("1f74e8", "3f9bff", "7fccff", "c8efff", "fff0cf"),
        ("ffffff", "f6fbff", "d9edfe", "b6d9fb", "9fcbf8", "92c1f5"),
        "fff6c9",
        ("8fb6e8", "a5dcc4"),
        "M-40-2l26-90 30 62 18-34 30 62z",
        ("37cf96", "17906a", "07493d"),
        ("e59a55", "b96c31", "6d3413"),
        ("ffe27a", "ff9f1a", "d0700c"),
    ),
    2: Mood(
        ("0d1d5e", "1c479c", "2f86c8", "74cfe6", "d6f7fb"),
        ("ffffff", "f2fbff", "d3edfb", "a3cdf0", "7fb0e4", "6f9fda"),
        "d8fff6",
        ("2f64ac", "b8e4f6"),
        "M-70 0L-30-110 0-40 30-150 80 0z",
        ("4fb4f0", "1d6cc0", "0a2c6e"),
        ("c3d2f2", "7f95cc", "3d5090"),
        ("d4faff", "45b8f5", "1a66c2"),
    ),
    3: Mood(
        ("4a2188", "a4307f", "ee5f5a", "ffa04e", "ffd98a"),
        ("fff6e0", "ffe6c4", "ffc99a", "f79a86", "d9708a", "c45f8c"),
        "fff0b0",
        ("b04a70", "f08a5a"),
        "M-70 0l12-60h44l12-50h44l14 110z",
        ("f0786a", "b8324f", "5a1138"),
        ("f7c272", "c97f35", "7a3f18"),
        ("fff0a0", "ffb52e", "c9660c"),
    ),
    4: Mood(
        ("0d5a94", "27a3ae", "86d8a4", "eff09a", "ffe08a"),
        ("ffffff", "fffdea", "f2f6cf", "c4e6c0", "93d0b8", "7cc2b0"),
        "fff3a0",
        ("1f7c70", "49a86c"),
        "M-60 0v-40h18v-34h18v-34h48v34h18v34h18v40z",
        ("35c4b8", "11807f", "063f4c"),
        ("d9cda4", "9a8f68", "554c34"),
        ("e0ff8a", "5fc92e", "2f8f1c"),
    ),
    5: Mood(
        ("1c1570", "4a2bbb", "9a4fdc", "f07fc8", "ffd0c0"),
        ("ffffff", "fff0fa", "fbd3ee", "e6aee8", "c98fe2", "b480da"),
        "ffe6f6",
        ("7a3fc0", "f09fd8"),
        "M-50 0v-60l16-50 16 50v-30l20-80 20 80v40l14-40 14 40v50z",
        ("a878f5", "6a3ac8", "2c1470"),
        ("fbe6ff", "c9a0ec", "7a4fb8"),
        ("ffd6f2", "ff6fc0", "c02f8c"),
    ),
    6: Mood(
        ("33509f", "5a8fdc", "96dcee", "ffe4d2", "fff0dc", "fff6ea"),
        ("ffffff", "fff6f2", "ffe2de", "f3c2d0", "c9b0e0", "a9a8e0"),
        "fffbe6",
        ("6f8fd0", "ffc0c4"),
        "M-50 0C-60-20-48-42-34-40-46-56-36-76-22-74-32-88-24-104-12-102L0-140 12-102C24-104 32-88 22-74 "
        "36-76 46-56 34-40 48-42 60-20 50 0z",
        ("ff9db0", "d84f80", "661644"),
        ("fff2ea", "e8b4b0", "a05c74"),
        ("d6fff4", "2fd3d0", "0f8a9c"),
    ),
    7: Mood(
        ("d9447f", "f9758f", "ffab98", "ffd9ae", "fff0d0"),
        ("ffffff", "fff8f4", "ffe9e6", "ffcbd4", "ffb0c4", "f79ab6"),
        "fff4cf",
        ("a85a48", "ff9fba"),
        "M-62 0v-38h20v-34h20v-34h14a9 9 0 1 1 16 0h14v34h20v34h20v38z",
        ("c2714e", "82402b", "3f1710"),
        ("ffc4da", "ee7ba8", "9c3562"),
        ("ffd3e4", "ff6f9f", "c92f66"),
    ),
    8: Mood(
        ("b8420c", "ea7a12", "ffa928", "ffd05c", "fff0b0"),
        ("fffdf0", "fff4d2", "ffe2a0", "ffc468", "f5a04a", "e88c3c"),
        "fff2b0",
        ("c2601c", "e88a2a"),
        "M-4 0l-4-46-34-16h-34q8-22 50-24 44-2 60 18 8 8-8 10H14L6-46 6 0z"
        "M52 0l-2-26-20-8q6-14 32-14t32 14l-32 8-2 26z",
        ("b2cc40", "6a9422", "284a08"),
        ("f0a06a", "b8522e", "6a2212"),
        ("ffd08a", "ff7a1f", "c2400c"),
    ),
    9: Mood(
        ("0a2c4c", "0f5a70", "1f8f96", "e8b898", "f9ae70", "ee8448", "f7a868", "ffc98c", "ffd9a4"),
        ("fffaf0", "fff0dc", "fbdcbc", "e3b9a0", "a5aeb0", "6f9fa8"),
        "fff0c8",
        ("a9543f", "dd8c60"),
        "M-64 0l22-44h-12l19-40h-9L-20-140 4-84h-9l13 28 14-38 18 42h-8L52 0z",
        ("e8944c", "ad5527", "4a1d10"),
        ("7fd0c4", "2d7f84", "0f3d47"),
        ("ffd08a", "f07a2e", "b04312"),
    ),
    10: Mood(
        ("060826", "0c1650", "16348f", "2a63c8", "58b4ea"),
        ("b4dcff", "8fc0fb", "6494ea", "3f68cc", "2f4dac", "263d94"),
        "8fe6ff",
        ("27459c", "5f9ae0"),
        "M-64 0l8-58 14-22 14 22 6 34 12-104 16-26 16 26 10 88 10-40 12-18 12 18 6 80z",
        ("4a78f0", "2238a4", "0a1250"),
        ("8fe4ff", "2f8fd0", "174078"),
        ("ffd890", "ff8f2a", "c4500c"),
    ),
}


def sky(number, mood):
    """Behind the island, 2400 high for the longest phones; the light stands behind the landmark."""
    x, y = 540, 700 if number == 7 else 840
    defs = (
        gradient("sky", *mood.sky)
        + gradient("puff", *mood.cloud)
        + f'<radialGradient id="ray" gradientUnits="userSpaceOnUse" cx="{x}" cy="{y}" r="1350">'
        f'<stop stop-color="#{mood.halo}"/><stop offset="1" stop-color="#{mood.halo}" stop-opacity="0"/>'
        "</radialGradient>"
        f'<radialGradient id="sun"><stop stop-color="#{mood.halo}"/>'
        f'<stop offset=".35" stop-color="#{mood.halo}" stop-opacity=".62"/>'
        f'<stop offset="1" stop-color="#{mood.halo}" stop-opacity="0"/></radialGradient>'
        '<filter id="blur" filterUnits="userSpaceOnUse" x="-400" y="-400" width="1900" height="2400">'
        '<feGaussianBlur stdDeviation="16"/></filter>'
    )
    is_night = number in (2, 5, 10)
    body = rect(0, 0, 1080, 2400, 0, "url(#sky)")
    if number in (2, 3, 5, 9, 10):
        body += stars(130 if is_night else 40, 950 if is_night else 450, 4)
    if number in BEHIND_RAYS:
        body += BEHIND_RAYS[number]()
    body += swirl(x, y, 12, 1800, 0.32) if number == 7 else rays(x, y, 22, 2300, 0.1 if number == 2 else 0.2)
    body += f'<circle cx="{x}" cy="{y}" r="600" fill="url(#sun)" opacity="{0.6 if is_night else 0.95}"/>'
    if number in BEFORE_RAYS:
        body += BEFORE_RAYS[number]()
    small = ((60, 600, 40), (122, 572, 58), (196, 598, 46), (900, 640, 42), (962, 612, 60), (1040, 640, 48))
    low = ((20, 1440, 60), (90, 1456, 44), (1010, 1530, 50), (1076, 1504, 66))
    body += forest(mood) if number == 9 else far_islands(mood)
    body += f'<g opacity=".85">{puffs(small + low)}</g>'
    body += f'<g opacity=".62">{bank(1080, 1620, 31, 80, 125, rows=2)}</g>'
    body += bank(1080, 1760, 15, 92, 140, rows=7)
    # drawn wider, since what is blurred fades at the drawing's edge
    image = picture(svg(1200, 2400, f'<g transform="translate(60 0)">{body}</g>', defs)).convert("RGB")
    sprite(f"kingdom_{number}/background", image.crop((60, 0, 1140, 2400)), trim=False, quality=95, soft=True)


def table(number, mood):
    """The kingdom's card table; kingdom 1 has table/background."""
    below, above = mood.land
    far = ""
    for tone, opacity, places in (
        (above, 0.35, ((70, 1.5), (270, 1.1), (470, 1.6), (700, 1.2), (880, 1.7), (1060, 1.2))),
        (below, 0.75, ((-10, 1.2), (170, 1.3), (370, 0.9), (590, 1.1), (800, 0.95), (990, 1.3))),
    ):
        for x, size in places:
            place = f'transform="translate({x} 470) scale({size})"'
            far += f'<path d="{mood.far}" {place} fill="#{tone}" opacity="{opacity}"/>'
    table_background(f"kingdom_{number}/table", mood.sky[:4], mood.felt, mood.wood, far)


def bars(number, mood):
    """The frame and the filling of the energy bar and the score bar, to be sliced like ui/bar and
    ui/fill_gold, which the first kingdom has."""
    dark, light = mood.felt[2], mood.wood
    body = (
        rect(2, 5, 116, 62, 31, "#fff", 'opacity=".14"')
        + rect(2, 2, 116, 62, 31, "#" + light[2])
        + rect(4, 4, 112, 57, 28, "none", f'stroke="#{light[0]}" stroke-width="2.5" opacity=".7"')
        + rect(8, 8, 104, 50, 25, "#" + dark)
        + rect(8, 8, 104, 24, 12, "#000", 'opacity=".3"')
    )
    sprite(f"kingdom_{number}/bar", svg(120, 68, body), border=(36, 33, 36, 34), trim=False)
    light, middle, edge = mood.fill
    body = (
        rect(0, 0, 72, 48, 24, "#" + edge)
        + rect(0, 0, 72, 44, 22, "url(#f)")
        + rect(14, 6, 44, 12, 6, "#fff", 'opacity=".48"')
    )
    defs = gradient("f", light, middle)
    sprite(f"kingdom_{number}/bar_fill", svg(72, 48, body, defs), border=(26, 22, 26, 24), trim=False)


def sign(number, mood):
    """What the event bar stands on, as it hangs on the table's rim; that of the first kingdom is
    ui/card_violet."""
    _, middle, dark = mood.felt
    body = (
        rect(2, 8, 116, 112, 26, "#1c1040", 'opacity=".35"')
        + rect(2, 2, 116, 112, 26, "#" + dark)
        + rect(7, 7, 106, 102, 21, "url(#e)")
        + rect(11, 11, 98, 94, 17, "url(#f)")
    )
    defs = gradient("e", mood.wood[0], mood.wood[1]) + gradient("f", middle, dark)
    sprite(f"kingdom_{number}/sign", svg(120, 120, body, defs), border=(34, 34, 34, 40), trim=False)


def finished(number):
    """The island with all its buildings, as their sprites stand on it."""

    def load(address):
        return Image.open(f"{CONTENT}/{address}.webp").convert("RGBA")

    with open(f"{CONTENT}/sprites.json") as file:
        sprites = json.load(file)
    with open(f"{ROOT}/art/plots.json") as file:
        places = json.load(file)[str(number)]
    land = load(f"kingdom_{number}/island")
    whole = Image.new("RGBA", (1200, 1700))
    whole.alpha_composite(land, (600 - land.width // 2, 1050 - land.height // 2))
    names = [name for name in KINGDOMS[number][1] if name]
    for (x, y), name in sorted(zip(places, names), reverse=True, key=lambda place: place[0][1]):
        building = load(f"kingdom_{number}/{name}_5")
        across, up = sprites[f"kingdom_{number}/{name}_5"]["Pivot"]
        left, top = 600 + x - across * building.width, 1050 - y - (1 - up) * building.height
        whole.alpha_composite(building, (round(left), round(top)))
    return trimmed(whole)[0]


def map_tile(number):
    """The finished island on the map, open and closed: then it is pale and blue under a ring of cloud."""
    image = finished(number)
    image = image.resize((640, round(image.height * 640 / image.width)), Image.LANCZOS)
    sprite(f"kingdom_{number}/map", image, trim=False)
    pale = ImageEnhance.Color(image.convert("RGB")).enhance(0.5)
    closed = Image.blend(pale, Image.new("RGB", image.size, "#2a5cb4"), 0.4)
    closed.putalpha(image.getchannel("A"))
    sprite(f"kingdom_{number}/map_closed", closed, trim=False)


def map_sky(step=999):
    """One sky from the first kingdom's day to the last one's night, in pieces of one step of the map each."""
    below = above = 1000
    column = Image.new("RGB", (1080, below + step * (len(KINGDOMS) - 1) + above))
    for number in KINGDOMS:
        with Image.open(os.path.join(CONTENT, f"kingdom_{number}", "background.webp")) as file:
            image = file.convert("RGB").resize((1080, 2400), Image.BICUBIC)
        middle = column.height - below - step * (number - 1)
        mask = Image.new("L", (1, image.height), 255)
        if number > 1:  # it grows out of the one below
            fade = range(image.height // 2 + 300, image.height)
            for y in fade:
                mask.putpixel((0, y), max(0, 255 - 255 * (y - fade[0]) // 400))
        column.paste(image, (0, middle - image.height // 2), mask.resize(image.size))
    pieces = [column.height - below + step // 2 - step * piece for piece in range(len(KINGDOMS) + 1)]
    for piece, lower in enumerate([column.height] + pieces[:-1]):
        upper = pieces[piece] if piece < len(KINGDOMS) else 0
        sprite(f"map/sky_{piece}", column.crop((0, upper, 1080, lower)), trim=False, quality=95, soft=True)


def map_cloud():
    """Lies round the foot of a closed island, 760 wide."""
    spots = [(380 + 310 * sin(k / 6), 60 + 70 * cos(k / 6), 48 + 5 * (k * 7 % 5)) for k in range(-9, 10)]
    spots.sort(key=lambda spot: spot[1])
    sprite("map/cloud", picture(svg(760, 260, puffs(spots), PUFF)))


def map_stone():
    """One step of the road between two islands."""
    stone = (
        '<ellipse cx="34" cy="31" rx="32" ry="21" fill="#5b3a28"/>'
        '<ellipse cx="34" cy="29" rx="30" ry="19" fill="#8a5c42"/>'
        '<ellipse cx="34" cy="23" rx="30" ry="18" fill="url(#f)"/>'
        '<ellipse cx="30" cy="18" rx="19" ry="8" fill="#fff" opacity=".25"/>'
    )
    sprite("map/stone", svg(68, 54, stone, gradient("f", "e0b493", "bd8863")))


def main():
    for number, mood in MOODS.items():
        sky(number, mood)
        if number > 1:
            bars(number, mood)
            table(number, mood)
            sign(number, mood)
        map_tile(number)
    map_sky()
    map_cloud()
    map_stone()


if __name__ == "__main__":
    main()
