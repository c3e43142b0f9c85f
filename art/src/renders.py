"""Makes sprites of Blender's pictures in the folder RENDERS: clears the haze round the shadows, cuts and
shrinks them.

The frames of a coin and the levels of a building keep one common cut, so that one can take another's place.
What stands on the ground has its foot as pivot. Arguments name the addresses to make, e.g. kingdom_2/;
without them it is all.
"""
import glob
import json
import os
import re
import sys
from typing import NamedTuple, Optional

from PIL import Image, ImageChops

import plots
from draw import ROOT, remember, sprite


class Kind(NamedTuple):
    """How a group of renders becomes sprites."""

    pattern: str
    scale: float
    foot: Optional[tuple] = None  # where the thing's middle touches the ground in its render
    shadow: bool = False


KINDS = [
    Kind(r"fx/coin", 0.34),
    Kind(
        r"chests/chest_\d+_open", 0.84, (240, 369)
    ),  # the camera stands further back: the scale makes up for it
    Kind(r"chests/chest_\d+", 0.78, (240, 353)),
    Kind(r"boxes/chest", 0.9, (440, 717)),
    Kind(r"boxes/gift", 0.85, (400, 560)),
    Kind(r"map/balloon", 1),
    Kind(r"raids/airship", 0.75),
    Kind(r"kingdom_\d+/island", 1),
    Kind(r"kingdom_\d+/\w+", 1, shadow=True),
]
PLOTS = os.path.join(ROOT, "art", "plots.json")
ICONS = {
    "fx/coin_0": ("icons/coin", 200),
    "chests/chest_4": ("icons/chest", 230),
    "raids/airship": ("icons/airship", 220),
}


def clear(image):
    """Alpha below 16 % goes: the shadow catcher leaves a haze everywhere. Shadows fade before the edge."""
    alpha = image.getchannel("A").point(lambda value: max(0, round((value - 41) / 214 * 255)))
    fade = Image.new("L", image.size, 255)
    for x in range(64):
        fade.paste(round(x / 64 * 255), (image.width - 1 - x, 0, image.width - x, image.height))
    image.putalpha(ImageChops.multiply(alpha, fade))
    return image


def extent(image):
    return image.getchannel("A").point(lambda value: 255 if value > 8 else 0).getbbox()


def save(images, kind):
    """Saves pictures that share one cut."""
    extents = [extent(image) for image in images.values()]
    left, top = (min(box[side] for box in extents) for side in (0, 1))
    right, bottom = (max(box[side] for box in extents) for side in (2, 3))
    size = round((right - left) * kind.scale), round((bottom - top) * kind.scale)
    for address, image in images.items():
        framed = Image.new("RGBA", (size[0] + 2, size[1] + 2))
        framed.paste(image.crop((left, top, right, bottom)).resize(size, Image.LANCZOS), (1, 1))
        sprite(address, framed, trim=False)
        foot = kind.foot or (kind.shadow and plots.foot(address))
        if foot:
            x, y = (foot[0] - left) * kind.scale + 1, (foot[1] - top) * kind.scale + 1
            remember(address, Pivot=[round(x / framed.width, 4), round(1 - y / framed.height, 4)])
        if address in ICONS:
            icon, longest = ICONS[address]
            sprite(icon, image, size=longest)


def remember_plots(address, island):
    """Writes where a kingdom's buildings stand, right and up from the middle of its island's sprite."""
    number = int(re.search(r"\d+", address)[0])
    left, top, right, bottom = extent(island)
    across = (left + right - island.width) / 2
    up = (island.height - top - bottom) / 2 + plots.seen(0, 0, plots.ISLAND_MIDDLE)[1]
    known = {}
    if os.path.exists(PLOTS):
        with open(PLOTS) as file:
            known = json.load(file)
    places = [plots.plot(number, name) for name in plots.KINGDOMS[number][1] if name]
    known[str(number)] = [[round(x - across), round(y - up)] for x, y in places]
    with open(PLOTS, "w") as file:
        rows = [f'  "{key}": {json.dumps(known[key])}' for key in sorted(known, key=int)]
        file.write("{\n" + ",\n".join(rows) + "\n}\n")


def common_cut(address, kind):
    """The pictures with the same answer are cut alike."""
    if address.startswith("boxes"):  # open or closed, of any kind: one takes another's place
        return kind.pattern
    return address if address.startswith("chests") else re.sub(r"_\d$", "", address)


def main():
    groups = {}
    for path in sorted(glob.glob(os.path.join(os.environ["RENDERS"], "*+*.png"))):
        address = os.path.basename(path)[:-4].replace("+", "/")
        kind = next((kind for kind in KINDS if re.match(kind.pattern, address)), None)
        if not kind or not re.match("|".join(sys.argv[1:]), address):
            continue  # the loading screen takes its castle from the folder itself
        image = Image.open(path).convert("RGBA")
        if address.endswith("/island"):
            remember_plots(address, image)
        group = groups.setdefault((common_cut(address, kind), kind), {})
        group[address] = clear(image) if kind.shadow else image
    for (_, kind), images in groups.items():
        save(images, kind)


if __name__ == "__main__":
    main()
