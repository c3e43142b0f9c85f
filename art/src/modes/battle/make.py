"""Renders the pictures of the battle that are not there yet: python3 make.py [NAME ...]

Needs Blender and Pillow, and the project's kit.py beside it. Delete a picture to have it made again.
"""
import os
import subprocess
import sys
import tempfile

from PIL import Image

from grounds import GROUNDS

HERE = os.path.dirname(os.path.abspath(__file__))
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
    command = [
        "nice",
        "-n",
        "19",
        "blender",
        "-b",
        "-t",
        "3",
        "--python",
        os.path.join(HERE, script + ".py"),
        "--",
        raw,
        name,
    ]
    subprocess.run(command, check=True, stdout=subprocess.DEVNULL, env={**os.environ, "PIXELS": str(pixels)})
    picture = Image.open(raw).convert("RGBA")
    if name not in WHOLE:
        picture = picture.crop(picture.getchannel("A").point(lambda value: 255 * (value > 30)).getbbox())
    if picture.width > width or name.startswith("ground"):
        picture = picture.resize((width, round(picture.height * width / picture.width)), Image.LANCZOS)
    picture.save(os.path.join(OUT, name + ".png"), optimize=True)


with tempfile.TemporaryDirectory() as folder:
    for name in sys.argv[1:] or PICTURES:
        if sys.argv[1:] or not os.path.exists(os.path.join(OUT, name + ".png")):
            make(name, folder)
