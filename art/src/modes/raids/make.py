"""Renders the pictures of the two raids that are not there yet: python3 make.py [NAME ...]

Needs Blender and Pillow. Delete a picture to have it made again. All parts of a gate, and both airships, are
cut alike, so they fit on top of each other. """
import os
import subprocess
import sys
import tempfile

from PIL import Image

HERE = os.path.dirname(os.path.abspath(__file__))
OUT = os.path.join(os.environ["RENDERS"], "modes", "raids")
PICTURES = {  # name: what to render, greatest width, whose cut it takes
    "target": ("target", 256, "target"),
    "bomb": ("bomb", 360, "bomb"),
    "airship_open": ("airship open", 1100, "airship"),
    "airship_closed": ("airship closed", 1100, "airship"),
    "radio": ("radio", 360, "radio"),
    "gate_front": ("gate_front", 622, "gate_front"),
    "gate_back": ("gate_back", 622, "gate_front"),
    "gate_leaf": ("gate_leaf", 622, "gate_front"),
    "dragon_eye": ("dragon_eye", 640, "dragon_eye"),
    "hoard": ("hoard", 1000, "hoard"),
    "wall": ("wall", 1080, "wall"),
}
CUTS = {"gate_front": (29, 8, 651, 667), "airship": (129, 74, 1194, 870)}


def make(name, folder):
    what, width, model = PICTURES[name]
    raw = os.path.join(folder, name + ".png")
    script = os.path.join(HERE, "raids.py")
    subprocess.run(
        ["nice", "-n", "19", "blender", "-b", "-t", "3", "--python", script, "--", raw, *what.split()],
        check=True,
        stdout=subprocess.DEVNULL,
    )
    picture = Image.open(raw).convert("RGBA")
    picture = picture.crop(
        CUTS.get(model) or picture.getchannel("A").point(lambda value: 255 * (value > 30)).getbbox()
    )
    if picture.width > width:
        picture = picture.resize((width, round(picture.height * width / picture.width)), Image.LANCZOS)
    picture.save(os.path.join(OUT, name + ".png"), optimize=True)


with tempfile.TemporaryDirectory() as folder:
    for name in sys.argv[1:] or PICTURES:
        if sys.argv[1:] or not os.path.exists(os.path.join(OUT, name + ".png")):
            make(name, folder)
