"""Renders the pictures of the ball board and of the one-reel machine: python3 make.py [NAME ...]

Needs Blender, rsvg-convert and Pillow, and the project's kit.py beside it. Delete a picture to have it made
again. A picture's middle is the middle of the thing; the sizes are those on a screen 1080 units wide.
"""
import os
import subprocess
import sys
import tempfile

from PIL import Image, ImageFilter
from shapes import BOARD

HERE = os.path.dirname(os.path.abspath(__file__))
sys.path.append(os.path.join(HERE, "..", ".."))
from rendering import at_width, render, wanted

OUT = os.path.join(os.environ["RENDERS"], "modes", "bonus")
GREEN, ORANGE = "3ecb30 1b7f1d", "ff9d1a a34a06"
PICTURES = {  # name: what to render, width, soft shadow (right, down, blur, strength)
    "board_front": ("board", 1080, (8, 18, 10, 0.55)),
    "pin": ("pin", 108, None),
    "ball": ("plinko_ball", 264, None),
    "elevator": ("elevator", 310, None),
    "boost": ("bumper", 236, None),
    "drop_button": ("target", 236, None),
    "drop_button_off": ("target 8f86c8 4a4287", 236, None),
    "sign": ("sign", 206, None),
    "sign_on": ("sign ff5a2a", 206, None),
    "stick_big": ("stick 1.4", 110, None),
    "stick_medium": ("stick 0.9", 110, None),
    "stick_small": ("stick 0.5", 110, None),
    "stick_angle": ("stick 1 40", 232, None),
    "triangle_top": ("triangle", 180, None),
    "triangle_bottom": ("triangle bottom", 180, None),
    "bucket_blue": ("bucket 1c74f0 123f96", 232, None),
    "bucket_violet": ("bucket a932e6 5c1a8a", 232, None),
    "bucket_gold": ("bucket ffa012 a4540c", 232, None),
    "machine": ("machine", 1080, (12, 24, 16, 0.55)),
    "machine_bonus": ("machine 6f2be6 280d5e ff3560", 1080, (12, 24, 16, 0.55)),
    "reel": ("reel", 600, (8, 16, 11, 0.6)),
    "pointer": ("pointer", 196, None),
    "spin": ("spin " + GREEN, 516, None),
    "spin_pressed": ("spin " + GREEN + " down", 516, None),
    "spin_bonus": ("spin " + ORANGE, 516, None),
    "spin_bonus_pressed": ("spin " + ORANGE + " down", 516, None),
    "symbol_coin": ("coin", 330, None),
    "symbol_energy": ("energy", 330, None),
    "symbol_joker": ("joker", 330, None),
    "symbol_gold_joker": ("joker gold", 330, None),
}


def without_haze(picture):
    """Soft shadows end in a noise that shows as a square."""
    picture.putalpha(picture.getchannel("A").point(lambda value: max(0, round((value - 14) * 255 / 241))))
    return picture


def with_shadow(picture, right, down, blur, strength):
    shape = Image.new("L", picture.size)
    shape.paste(picture.getchannel("A"), (right, down))
    shadow = Image.new("RGBA", picture.size, (24, 8, 56, 0))
    shadow.putalpha(shape.filter(ImageFilter.GaussianBlur(blur)).point(lambda value: round(value * strength)))
    return Image.alpha_composite(shadow, picture)


def make(name, folder):
    what, width, shadow = PICTURES[name]
    raw = os.path.join(folder, name + ".png")
    picture = at_width(without_haze(render(os.path.join(HERE, "bonus.py"), raw, *what.split())), width)
    if shadow:
        picture = with_shadow(picture, *shadow)
    if name.startswith("symbol_"):
        picture = symbol(picture)
        blurred(picture).save(os.path.join(OUT, name + "_blur.png"), optimize=True)
    picture.save(os.path.join(OUT, name + ".png"), optimize=True)


def symbol(picture):
    """High enough for its blurred twin."""
    tall = Image.new("RGBA", (picture.width, 420))
    tall.paste(picture, (0, (420 - picture.height) // 2))
    return tall


def blurred(picture):
    """As it is seen while the reel turns."""
    low = picture.convert("RGBa").resize((picture.width, picture.height // 12), Image.BOX)
    return low.filter(ImageFilter.GaussianBlur(2)).resize(picture.size, Image.BICUBIC).convert("RGBA")


def board_back():
    """The face of the board, below everything else."""
    line = "M" + "L".join(f"{540 + 100 * x:.1f} {670 - 100 * y:.1f}" for x, y in BOARD) + "Z"
    tile = '<rect x="{0}" y="{0}" width="46" height="46" fill="#fff" opacity=".035"/>'
    drawing = (
        '<svg xmlns="http://www.w3.org/2000/svg" width="1080" height="1360"><defs>'
        '<pattern id="tiles" width="92" height="92" patternUnits="userSpaceOnUse" '
        f'patternTransform="rotate(45 540 670)">{tile.format(0)}{tile.format(46)}</pattern>'
        '<radialGradient id="light" gradientUnits="userSpaceOnUse" cx="540" cy="590" r="760">'
        '<stop stop-color="#7a5cff"/><stop offset=".5" stop-color="#4a2bcc"/>'
        '<stop offset="1" stop-color="#28116f"/></radialGradient></defs>'
        f'<path d="{line}" fill="url(#light)"/><path d="{line}" fill="url(#tiles)"/></svg>'
    )
    out = os.path.join(OUT, "board_back.png")
    subprocess.run(["rsvg-convert", "-o", out], input=drawing.encode(), check=True)


def main():
    names = wanted(PICTURES, OUT)
    if "board_back" in names or not sys.argv[1:]:
        board_back()
    with tempfile.TemporaryDirectory() as folder:
        for name in names:
            if name != "board_back":
                make(name, folder)


if __name__ == "__main__":
    main()
