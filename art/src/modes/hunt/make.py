"""Renders the pictures of the hunt and the dig that are not there yet: python3 make.py [NAME ...]

Needs Blender, rsvg-convert and Pillow, and kit.py beside it. Delete a picture to have it made again. The
three poses of the duck are cut alike, with the water at 80 % of their height; so are the three lamps and the
cells of earth. A stone's picture is as wide and high as the cells that it covers, at 200 a cell.
"""
import os
import subprocess
import sys
import tempfile

from PIL import Image, ImageFilter, ImageOps

HERE = os.path.dirname(os.path.abspath(__file__))
sys.path.append(os.path.join(HERE, "..", ".."))
from rendering import at_width, render, trimmed, wanted

OUT = os.path.join(os.environ["RENDERS"], "modes", "hunt")
DUCK, LAMP, WHOLE = (48, 30, 712, 690), (33, 0, 367, 389), None
PICTURES = {  # name: what to render, greatest width, its cut ('tight' cuts at the picture's edge)
    "duck_calm": ("hunt duck calm", 640, DUCK),
    "duck_hit": ("hunt duck hit", 640, DUCK),
    "duck_dive": ("hunt duck dive", 640, DUCK),
    "duck_head": ("hunt duck_head", 300, (100, 40, 330, 340)),
    "lamp_off": ("hunt lamp off", 334, LAMP),
    "lamp_on": ("hunt lamp on", 334, LAMP),
    "lamp_broken": ("hunt lamp broken", 334, LAMP),
    "arrow": ("hunt arrow", 300, "tight"),
    "awning": ("hunt awning", 1240, "tight"),
    "hills": ("hunt hills", 1300, "tight"),
    "bank": ("hunt bank", 1300, "tight"),
    "wave_1": ("hunt wave 5ab9f4 c9f0ff 8 0", 1260, "tight"),
    "wave_2": ("hunt wave 3fa4f2 b4eaff 7 0.3", 1260, "tight"),
    "wave_3": ("hunt wave 2a86e0 9fe0ff 6 0.5", 1260, "tight"),
    "wave_4": ("hunt wave 1b68c8 7fd0ff 5 0.15", 1260, "tight"),
    "reeds": ("hunt reeds", 480, "tight"),
    "lily": ("hunt lily", 300, "tight"),
    "floor": ("dig floor", 200, WHOLE),
    "crumb": ("dig crumb", 96, "tight"),
    "statue": ("dig statue", 1100, WHOLE),
    "temple": ("dig temple", 1120, "tight"),
    "leaves": ("dig leaves", 480, "tight"),
    **{f"earth_{k}": (f"dig earth {k}", 200, WHOLE) for k in range(8)},
    "ruby": ("dig stone ruby", 400, WHOLE),
    "emerald": ("dig stone emerald", 200, (100, 0, 300, 400)),
    "sapphire": ("dig stone sapphire", 400, (0, 100, 400, 300)),
    "topaz": ("dig stone topaz", 200, (6, 6, 206, 206)),
    "amethyst": ("dig stone amethyst", 600, (0, 200, 600, 400)),
    **{
        "eye_" + n: (f"dig stone {n} small", 120, "tight")
        for n in ("ruby", "emerald", "sapphire", "topaz", "amethyst")
    },
}


def make(name, folder):
    what, width, cut = PICTURES[name]
    script, *arguments = what.split()
    picture = render(os.path.join(HERE, script + ".py"), os.path.join(folder, name + ".png"), *arguments)
    if cut == "tight":
        picture = trimmed(picture, 12)
    elif cut:
        picture = picture.crop(cut)
    if picture.width > width:
        picture = at_width(picture, width)
    picture.save(os.path.join(OUT, name + ".png"), optimize=True)


def duck_head_off():
    """The head in a lamp that is off or broken."""
    head = Image.open(os.path.join(OUT, "duck_head.png"))
    grey = ImageOps.colorize(ImageOps.grayscale(head.convert("RGB")), "#17103a", "#b7abe6", mid="#5a4b96")
    grey.putalpha(head.getchannel("A"))
    grey.save(os.path.join(OUT, "duck_head_off.png"), optimize=True)


def pond_blurred():
    """The pond as the result lets it shine through."""
    pond = Image.new("RGB", (1080, 1920), "#2d69d0")
    for name, bottom in (
        ("sky", 800),
        ("hills", 690),
        ("bank", 740),
        *((f"wave_{k}", 860 + 260 * k) for k in range(1, 5)),
    ):
        layer = Image.open(os.path.join(OUT, name + ".png")).convert("RGBA")
        pond.paste(layer, ((1080 - layer.width) // 2, bottom - layer.height), layer)
    pond = pond.filter(ImageFilter.GaussianBlur(28)).resize((270, 480), Image.LANCZOS)
    pond.save(os.path.join(OUT, "pond_blurred.png"), optimize=True)


def main():
    with tempfile.TemporaryDirectory() as folder:
        for name in wanted(PICTURES, OUT):
            make(name, folder)
    duck_head_off()
    drawing = os.path.join(HERE, "sky.svg")
    subprocess.run(["rsvg-convert", drawing, "-o", os.path.join(OUT, "sky.png")], check=True)
    pond_blurred()


if __name__ == "__main__":
    main()
