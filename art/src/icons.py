"""Icons: soft 3D pictures by the list in icons.txt, white signs for buttons, and ready-made sign buttons."""
import os
import re
from math import cos, pi, sin

from PIL import Image, ImageOps

from draw import (
    COLOURS,
    CONTENT,
    PACKAGES,
    coins_bag,
    emoji,
    gradient,
    href,
    picture,
    rect,
    sprite,
    square_button,
    svg,
)

HERE = os.path.dirname(os.path.abspath(__file__))

SIGNS = {  # address: (drawing, weight); bold drawings get a stroke, so that they stay strong on a phone
    "menu": ("list", "bold"),
    "close": ("x", "bold"),
    "plus": ("plus", "bold"),
    "minus": ("minus", "bold"),
    "check": ("check", "bold"),
    "arrow_left": ("caret-left", "bold"),
    "arrow_right": ("caret-right", "bold"),
    "arrow_up": ("caret-up", "bold"),
    "arrow_down": ("caret-down", "bold"),
    "question": ("question-mark", "bold"),
    "wifi_off": ("wifi-slash", "bold"),
    "back": ("arrow-left", "bold"),
    "info": ("info", "fill"),
    "sound": ("speaker-high", "fill"),
    "music": ("music-notes", "fill"),
    "home": ("house", "fill"),
    "star": ("star", "fill"),
    "user": ("user", "fill"),
    "copy": ("copy", "fill"),
    "support": ("chat-circle-dots", "fill"),
    "document": ("file-text", "fill"),
    "bell": ("bell", "fill"),
    "vibrate": ("vibrate", "fill"),
}
BUTTONS = {  # address: (sign, colours of face and edge)
    "info": ("info", "blue"),
    "question": ("question", "violet"),
}
BOOSTERS = {  # what its window shows, small before a disc of its colour
    "stamps_festival": ("icons/album_card", "blue"),
    "golden_madness": ("things/deck_gold", "violet"),
    "builders_rush": ("kingdom_1/castle_5", "orange"),
    "big_deal": ("things/trove", "green"),
}


def hero(address):
    """A finished picture, as large as the disc has room for, in the middle of a square."""
    image = Image.open(os.path.join(CONTENT, address + ".webp")).convert("RGBA")
    image = image.crop(image.getbbox())
    image.thumbnail((176, 176), Image.LANCZOS)
    square = Image.new("RGBA", (176, 176))
    square.alpha_composite(image, ((176 - image.width) // 2, (176 - image.height) // 2))
    return square


def booster(address, colour):
    """A thing on a shining disc, with an hourglass, since it runs for a time."""
    light, middle, dark, edge = COLOURS[colour]
    beams = ""
    for number in range(12):
        left, right = number * pi / 6, number * pi / 6 + 0.26
        beams += (
            f'<path d="M112 112L{112 + 150 * cos(left):.0f} {112 + 150 * sin(left):.0f}'
            f'L{112 + 150 * cos(right):.0f} {112 + 150 * sin(right):.0f}z"/>'
        )
    body = (
        f'<circle cx="112" cy="112" r="106" fill="#{edge}"/>'
        '<circle cx="112" cy="112" r="97" fill="url(#f)"/>'
        f'<g clip-path="url(#c)" fill="#fff" opacity=".22">{beams}</g>'
        '<circle cx="112" cy="112" r="93" fill="none" stroke="#fff" stroke-opacity=".4" '
        'stroke-width="6"/>'
        f'<image x="24" y="20" width="176" height="176" xlink:href="{href(hero(address))}"/>'
        f'<image x="146" y="142" width="84" height="84" xlink:href="{href(hero("icons/time"))}"/>'
    )
    defs = gradient("f", light, middle) + '<clipPath id="c"><circle cx="112" cy="112" r="90"/></clipPath>'
    return picture(svg(232, 232, body, defs))


def album_card():
    body = (
        rect(4, 10, 168, 220, 26, "#1c1040", 'opacity=".3"')
        + rect(4, 3, 168, 220, 26, "#6e3203")
        + rect(10, 9, 156, 208, 21, "url(#o)")
        + rect(24, 23, 128, 180, 12, "#2c0f66")
        + rect(28, 27, 120, 172, 9, "url(#f)")
        + f'<image x="33" y="58" width="110" height="110" xlink:href="{href(emoji("2b50"))}"/>'
    )
    return picture(svg(176, 232, body, gradient("o", "ffe98a", "e8951c") + gradient("f", "a97bff", "5a2fd6")))


def sign(name):
    drawing, weight = SIGNS[name]
    with open(os.path.join(PACKAGES, "core/package/assets", weight, f"{drawing}-{weight}.svg")) as file:
        text = file.read().replace("currentColor", "#fff")
    if weight == "bold":
        text = re.sub("<path ", '<path stroke="#fff" stroke-width="12" stroke-linejoin="round" ', text)
    return text


def sign_picture(name, size):
    return picture(sign(name).replace("<svg ", '<svg width="256" height="256" ', 1), size / 256)


def listed_icons():
    with open(os.path.join(HERE, "icons.txt")) as file:
        for line in file:
            if not line.startswith("#") and line.strip():
                address, code = line.split()
                sprite(address, emoji(code), quality=86)


def empty_shield():
    shield = emoji("1f6e1")
    empty = ImageOps.colorize(ImageOps.grayscale(shield.convert("RGB")), "#1c1040", "#8f7fd0").convert("RGBA")
    empty.putalpha(shield.getchannel("A").point(lambda alpha: int(alpha * 0.62)))
    return empty


def sign_button(name, colour):
    face = picture(square_button(colour))
    mark = sign_picture(name, 70)
    shade = Image.new("RGBA", mark.size, "#" + COLOURS[colour][3])
    shade.putalpha(mark.getchannel("A").point(lambda alpha: int(alpha * 0.55)))
    face.alpha_composite(shade, (25, 25))
    face.alpha_composite(mark, (25, 21))
    return face


def main():
    listed_icons()
    sprite("icons/coins_bag", coins_bag(), quality=86)
    sprite("icons/shield_empty", empty_shield())
    for name, thing in BOOSTERS.items():
        sprite("icons/booster_" + name, booster(*thing))
    sprite("icons/album_card", album_card())
    for name in SIGNS:
        sprite("icons/sign_" + name, sign_picture(name, 112))
    for name, button in BUTTONS.items():
        sprite("icons/" + name, sign_button(*button))


if __name__ == "__main__":
    main()
