"""The pictures of raids, battle, bonus games, hunt, competitions and offers.

Each folder of modes/ has its own scripts, which render what is missing into $RENDERS/modes; the sprites keep
their names.
"""
import glob
import os
import subprocess
import sys

from PIL import Image, ImageChops, ImageFilter

from draw import sprite
from rendering import at_width, render, trimmed
from scenes import deck

RENDERS = os.path.join(os.environ["RENDERS"], "modes")


def render_list(mode):
    """Renders what a list names and is not there yet, each cut at its edge."""
    with open(f"modes/{mode}/{mode}.txt") as file:
        for line in file:
            name, *arguments = line.split()
            out = f"{RENDERS}/{mode}/{name}.png"
            if name != "#" and not os.path.exists(out):
                trimmed(render(f"modes/{mode}/{mode}.py", out, *arguments), 12).save(out)


def red_deck():
    """The table's violet deck in red: another game, the same hand."""
    picture = deck()
    hue, depth, light = picture.convert("RGB").convert("HSV").split()
    violet = hue.point(lambda value: 255 * (152 < value < 213))
    violet = ImageChops.darker(violet, depth.point(lambda value: 255 * (value > 30)))
    hue = Image.composite(hue.point(lambda value: (value + 73) % 256), hue, violet)
    red = Image.merge("HSV", (hue, depth, light)).convert("RGB")
    red.putalpha(picture.getchannel("A"))
    sprite("battle/deck", red, trim=False)


def balls():
    """The ball of the ball board as what is won and paid with: one, and a heap."""
    ball = trimmed(Image.open(f"{RENDERS}/bonus/ball.png").convert("RGBA"), 12)
    sprite("icons/ball", ball)
    heap = Image.new("RGBA", (350, 320))
    for x, y, size in ((0, 118, 190), (160, 118, 190), (75, 0, 206)):
        heap.alpha_composite(at_width(ball, size), (x, y))
    sprite("rewards/balls", heap)


def distant_glade():
    """The first level out of focus, behind the battle's rewards: so small that stretching it blurs it."""
    ground = Image.open(f"{RENDERS}/battle/ground.png").convert("RGBA")
    sky = Image.new("RGBA", ground.size, "#6f6ae0")
    small = Image.alpha_composite(sky, ground).convert("RGB").resize((135, 240), Image.LANCZOS)
    sprite("battle/glade_distant", small.filter(ImageFilter.GaussianBlur(4)), trim=False)


def make(mode):
    os.makedirs(f"{RENDERS}/{mode}", exist_ok=True)
    if os.path.exists(f"modes/{mode}/make.py"):
        subprocess.run([sys.executable, f"modes/{mode}/make.py"], check=True)
    else:
        render_list(mode)
    for path in sorted(glob.glob(f"{RENDERS}/{mode}/*.png")):
        address = f"{mode}/{os.path.basename(path)[:-4]}"
        sprite(address, Image.open(path).convert("RGBA"), trim=False, quality=84)


def main():
    modes = sorted(path.split("/")[1] for path in glob.glob("modes/*/"))
    for mode in modes:
        if sys.argv[1:] and mode not in sys.argv[1:]:
            continue
        make(mode)
        if mode == "battle":
            red_deck()
            distant_glade()
        if mode == "bonus":
            balls()


if __name__ == "__main__":
    main()
