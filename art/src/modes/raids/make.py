"""Renders the pictures of the two raids that are not there yet: python3 make.py [NAME ...]

Needs Blender and Pillow. Delete a picture to have it made again. All parts of a gate, and both airships, are
cut alike, so they fit on top of each other.
"""
import os
import sys
import tempfile

HERE = os.path.dirname(os.path.abspath(__file__))
sys.path.append(os.path.join(HERE, "..", ".."))
from rendering import at_width, render, trimmed, wanted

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
    picture = render(os.path.join(HERE, "raids.py"), os.path.join(folder, name + ".png"), *what.split())
    picture = picture.crop(CUTS[model]) if model in CUTS else trimmed(picture, 30)
    if picture.width > width:
        picture = at_width(picture, width)
    picture.save(os.path.join(OUT, name + ".png"), optimize=True)


def main():
    with tempfile.TemporaryDirectory() as folder:
        for name in wanted(PICTURES, OUT):
            make(name, folder)


if __name__ == "__main__":
    main()
