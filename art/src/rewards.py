"""Rewards at the size of the give-out. The icons' package has them only small, so these come from its
drawings."""
import math
import os

from PIL import Image, ImageDraw

from draw import CONTENT, drawing, picture, sprite, svg


def drawn(address):
    return Image.open(os.path.join(CONTENT, address + ".webp")).convert("RGBA")


def swords():
    """Pictures and their middles, sticking out of a gift."""
    sword = drawn("battle/sword")
    leaning = 38  # to the right, as it is drawn
    for foot, angle in ((-70, -34), (80, 30), (-20, -10), (40, 12)):
        way = math.radians(angle)
        turned = sword.rotate(leaning - angle, Image.BICUBIC, expand=True)
        yield turned, 350 + foot + 130 * math.sin(way), 400 - 130 * math.cos(way)


def balls():
    """The same, heaped up."""
    ball = drawn("bonus/ball").resize((190, 190), Image.LANCZOS)
    for x, y in ((350, 330), (265, 375), (440, 385), (350, 425), (240, 470), (470, 470)):
        yield ball, x, y


def full_gift(name, colour, things):
    """The largest pack of something: a gift full of it."""
    box = drawn(f"boxes/gift_{colour}_open")
    whole = Image.new("RGBA", (box.width + 200, box.height + 260))
    whole.alpha_composite(box, (100, 260))
    for thing, x, y in things:
        whole.alpha_composite(thing, (int(x - thing.width / 2), int(y - thing.height / 2)))
    # What lies behind the front walls is hidden by them again.
    front = Image.new("L", box.size)
    rim = [(10, 206), (58, 207), (372, 247), (458, 104), (502, 90)]
    ImageDraw.Draw(front).polygon(rim + [(box.width, box.height), (0, box.height)], 255)
    below = Image.new("L", whole.size)
    below.paste(front, (100, 260))
    walls = Image.new("RGBA", whole.size)
    walls.alpha_composite(box, (100, 260))
    clean = Image.new("RGBA", whole.size)
    outside = Image.new("L", whole.size, 255)
    outside.paste(0, (0, 260 + 206, whole.width, whole.height))
    outside.paste(255, (100, 260, 100 + box.width, 260 + box.height))
    clean.paste(whole, (0, 0), outside)
    clean.paste(walls, (0, 0), below)
    sprite(f"rewards/{name}", clean, size=350)


def main():
    sprite("rewards/crown", picture(svg(32, 32, drawing("crown")), 12), size=350)
    full_gift("swords_box", "red", swords())
    full_gift("balls_box", "blue", balls())


if __name__ == "__main__":
    main()
