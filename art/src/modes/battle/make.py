"""Renders the pictures of the battle that are not there yet: python3 make.py [NAME ...]

Needs Blender and Pillow, and the project's kit.py beside it. Delete a picture to have it made again.
"""
import os
import sys
import tempfile

from grounds import GROUNDS

HERE = os.path.dirname(os.path.abspath(__file__))
sys.path.append(os.path.join(HERE, "..", ".."))
from rendering import at_width, render, trimmed, wanted

OUT = os.path.join(os.environ["RENDERS"], "modes", "battle")
PICTURES = {  # name: script, greatest width, pixels rendered
    "brute": ("monsters", 520, 760),
    "flap": ("monsters", 560, 760),
    "shaman": ("monsters", 420, 760),
    "wisp": ("monsters", 460, 760),
    "golem": ("monsters", 560, 760),
    "stump": ("monsters", 420, 760),
    "crab": ("monsters", 520, 760),
    "mimic": ("monsters", 460, 760),
    "piggy": ("monsters", 460, 760),
    "goose": ("monsters", 460, 760),
    "bramble": ("monsters", 440, 760),
    "sword": ("props", 360, 760),
    "swords": ("props", 400, 760),
    "wheel": ("props", 1050, 1050),
    "wheel_rim": ("props", 1050, 1050),
}


def each_level(kind):
    return [kind] + [f"{kind}_{name}" for name in GROUNDS if name != "glade"]


PICTURES |= dict.fromkeys(each_level("ground"), ("ground", 1080, 0))
PICTURES |= dict.fromkeys(each_level("plant"), ("ground", 360, 420))
PICTURES |= dict.fromkeys(each_level("slot"), ("props", 480, 760))
WHOLE = ["wheel", "wheel_rim", *each_level("ground")]  # not cut: wheel and rim share one frame


def make(name, folder):
    script, width, pixels = PICTURES[name]
    raw = os.path.join(folder, name + ".png")
    picture = render(os.path.join(HERE, script + ".py"), raw, name, PIXELS=str(pixels))
    if name not in WHOLE:
        picture = trimmed(picture, 30)
    if picture.width > width or name.startswith("ground"):
        picture = at_width(picture, width)
    picture.save(os.path.join(OUT, name + ".png"), optimize=True)


def main():
    with tempfile.TemporaryDirectory() as folder:
        for name in wanted(PICTURES, OUT):
            make(name, folder)


if __name__ == "__main__":
    main()
