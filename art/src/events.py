"""The pictures on the buttons of events and offers, seen at 112 units. Only what stays has a plate."""
import os
from math import cos, pi, sin

from PIL import Image

from draw import COLOURS, CONTENT, SHADE, coins_bag, emoji, gradient, href, picture, rect, sprite, svg

SIZE = 220


def image(source, x, y, size):
    return f'<image x="{x}" y="{y}" width="{size}" height="{size}" xlink:href="{href(source)}"/>'


def chest(number):
    return Image.open(os.path.join(CONTENT, f"chests/chest_{number}.webp")).convert("RGBA")


def magic_number():
    """The medallion of the event's panel."""
    bulbs = ""
    for number in range(12):
        x, y = 110 + 86 * cos(number * pi / 6), 108 + 86 * sin(number * pi / 6)
        bulbs += f'<circle cx="{x:.1f}" cy="{y:.1f}" r="7.5" fill="#fffbe0"/>'
    body = (
        '<circle cx="110" cy="114" r="105" fill="#1c1040" opacity=".3"/>'
        '<circle cx="110" cy="108" r="105" fill="#8a4a08"/>'
        f'<circle cx="110" cy="108" r="99" fill="url(#o)"/>{bulbs}'
        '<circle cx="110" cy="108" r="72" fill="#8a4a08"/>'
        '<circle cx="110" cy="108" r="67" fill="url(#f)"/>'
        '<ellipse cx="110" cy="74" rx="44" ry="24" fill="#fff" opacity=".18"/>'
        '<text x="110" y="146" font-family="Lilita One" font-size="112" text-anchor="middle" fill="url(#n)" '
        'stroke="#5c2a0a" stroke-width="14" paint-order="stroke" stroke-linejoin="round">?</text>'
    )
    defs = (
        gradient("o", "ffe98a", "e8951c")
        + gradient("f", "8f5cff", "4a22c0")
        + gradient("n", "fff7a8", "ffc83a")
    )
    return svg(SIZE, SIZE, body, defs)


def hunter_league():
    """The coin that the league pays with."""
    body = (
        '<circle cx="110" cy="114" r="105" fill="#1c1040" opacity=".3"/>'
        '<circle cx="110" cy="108" r="105" fill="#17520f"/>'
        '<circle cx="110" cy="108" r="98" fill="url(#o)"/><circle cx="110" cy="108" r="80" fill="#2f8f1c"/>'
        '<circle cx="110" cy="111" r="77" fill="url(#f)"/>' + image(emoji("1f986"), 36, 30, 148)
    )
    return svg(SIZE, SIZE, body, gradient("o", "d6ff9a", "5cc22e") + gradient("f", "3da52a", "7fdb4c"))


def kingdom_boom():
    return svg(SIZE, SIZE, image(emoji("1f4a5"), 0, 0, 220) + image(emoji("1f3f0"), 36, 38, 148))


def plinko():
    pins = "".join(
        f'<circle cx="{x}" cy="{y + 3}" r="9" fill="#1f0d5c"/>'
        f'<circle cx="{x}" cy="{y}" r="9" fill="#f4ecff"/>'
        for x, y in ((62, 70), (110, 70), (158, 70), (86, 112), (134, 112), (62, 154), (110, 154), (158, 154))
    )
    body = (
        rect(8, 14, 204, 200, 48, SHADE, 'opacity=".3"')
        + rect(8, 8, 204, 200, 48, "#6e3203")
        + rect(14, 14, 192, 188, 43, "url(#o)")
        + rect(27, 27, 166, 162, 33, "#1f0d5c")
        + rect(31, 32, 158, 153, 30, "url(#f)")
        + pins
        + image(emoji("1f7e0"), 108, 74, 84)
    )
    return svg(SIZE, SIZE, body, gradient("o", "ffe98a", "e8951c") + gradient("f", "8f5cff", "5028c4"))


def one_plus_two():
    """One thing is paid, the others come with it."""
    light, middle, dark, edge = COLOURS["green"]
    body = (
        image(coins_bag(), 6, 0, 176) + f'<circle cx="162" cy="162" r="54" fill="#{edge}"/>'
        '<circle cx="162" cy="162" r="46" fill="url(#f)"/>'
        '<text x="160" y="186" font-family="Lilita One" font-size="68" text-anchor="middle" fill="#fff" '
        'stroke="#17520f" stroke-width="10" paint-order="stroke" stroke-linejoin="round">+2</text>'
    )
    return svg(SIZE, SIZE, body, gradient("f", light, middle))


def pick_one():
    chests = image(chest(3), -6, 10, 130) + image(chest(5), 96, 10, 130) + image(chest(4), 32, 62, 156)
    return svg(SIZE, SIZE, chests)


def pillar():
    """The tower: its roof and the floor to take."""
    body = (
        rect(48, 96, 124, 116, 14, "#2c0f66")
        + rect(54, 98, 112, 58, 6, "url(#v)")
        + rect(54, 154, 112, 52, 10, "url(#o)")
        + rect(44, 148, 132, 15, 7, "#e2d2ff")
        + '<path d="M94 206v-22q0-16 16-16t16 16v22z" fill="#6e3203"/>'
        '<path d="M110 14L200 100q4 12-14 14H34q-18-2-14-14z" fill="#0d336e" stroke="#0d336e" '
        'stroke-width="6" stroke-linejoin="round"/>'
        '<path d="M110 20L193 100q-30 9-83 9t-83-9z" fill="url(#b)"/>'
        '<path d="M110 20L70 107q-28-2-43-7z" fill="#fff" opacity=".28"/>'
        '<path d="M24 100q34 12 86 12t86-12" fill="none" stroke="#ffc53d" stroke-width="10" '
        'stroke-linecap="round"/>'
        '<circle cx="110" cy="18" r="15" fill="#8a4a08"/><circle cx="110" cy="17" r="11" fill="#ffc53d"/>'
    )
    defs = (
        gradient("b", "7cc4ff", "2a6ff0")
        + gradient("v", "a98bff", "6a48e0")
        + gradient("o", "ffe98a", "f0a52a")
    )
    return svg(SIZE, SIZE, body, defs)


PICTURES = {
    "event_magic_number": magic_number,
    "event_hunter_league": hunter_league,
    "event_kingdom_boom": kingdom_boom,
    "event_plinko": plinko,
    "offer_one_plus_two": one_plus_two,
    "offer_pick_one": pick_one,
    "offer_pillar": pillar,
}


def main():
    for address, draw in PICTURES.items():
        sprite("icons/" + address, picture(draw()), quality=88)


if __name__ == "__main__":
    main()
