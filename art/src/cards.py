"""Playing cards in layers of one 360 x 504 card: front by colour, rank, picture, back, the deck's overlay.

The rank's middle lies 97 left of the card's middle and 177 above it, the picture's 36 right and 75 below.
"""
from typing import NamedTuple

from draw import emoji, gradient, href, picture, rect, sprite, svg

WIDTH, HEIGHT = 360, 504


class Suit(NamedTuple):
    light: str
    middle: str
    dark: str
    outline: str  # in a 100 x 100 field


SUITS = {  # by the colour of its cards
    "blue": Suit(
        "6fb2ff",
        "2468e0",
        "153f9c",
        "M50 5C58 22 93 38 93 63c0 15-11 25-23 25-6 0-11-2-15-6 1 7 4 11 9 14H36c5-3 8-7 9-14-4 4-9 6-15 "
        "6C18 88 7 78 7 63 7 38 42 22 50 5z",
    ),
    "purple": Suit(
        "d79bff",
        "8d2fe0",
        "5b169c",
        "M50 5c13 0 23 10 23 23 0 6-2 11-6 15 3-1 5-1 8-1 13 0 22 10 22 22S87 87 75 87c-8 0-15-4-19-10 1 8 4 "
        "15 10 19H34c6-4 9-11 10-19-4 6-11 10-19 10C13 87 3 76 3 64s9-22 22-22c3 0 5 0 8 1-4-4-6-9-6-15C27 "
        "15 37 5 50 5z",
    ),
    "green": Suit(
        "8ff08a",
        "1fa546",
        "0d6b2c",
        "M50 95C42 82 5 62 5 34 5 18 17 7 30 7c9 0 16 5 20 13C54 12 61 7 70 7c13 0 25 11 25 27 0 28-37 48-45 "
        "61z",
    ),
    "orange": Suit(
        "ffc46b",
        "f07a08",
        "a84900",
        "M50 3c3 0 5 2 7 4 10 15 20 26 32 37 4 4 4 8 0 12-12 11-22 22-32 37-4 5-10 5-14 "
        "0-10-15-20-26-32-37-4-4-4-8 0-12 12-11 22-22 32-37 2-2 4-4 7-4z",
    ),
}
RANKS = ["a", "2", "3", "4", "5", "6", "7", "8", "9", "10", "j", "q", "k"]


PICTURES = {"j": "1f482", "q": "1f478", "k": "1f934"}
SHADE = '<ellipse cx="126" cy="232" rx="78" ry="12" fill="#4a3b63" opacity=".14"/>'


def suit_sign(suit):
    """(definitions, drawing)"""
    line = f'<path d="{suit.outline}" fill="none" filter="url(#b)" '
    defs = (
        gradient("s", suit.light, suit.middle, suit.dark)
        + f'<clipPath id="c"><path d="{suit.outline}"/></clipPath>'
        '<filter id="b"><feGaussianBlur stdDeviation="3"/></filter>'
    )
    body = (
        f'<path d="{suit.outline}" fill="#{suit.dark}"/><g clip-path="url(#c)">'
        f'<path d="{suit.outline}" fill="url(#s)"/>'
        f'{line}stroke="#fff" stroke-opacity=".55" stroke-width="7" transform="translate(0 3)"/>'
        f'{line}stroke="#{suit.dark}" stroke-opacity=".8" stroke-width="8" transform="translate(0 -3)"/></g>'
    )
    return defs, body


def front(inner, defs=""):
    body = (
        rect(2, 10, WIDTH, HEIGHT - 6, 40, "#1c1040", 'opacity=".3"')
        + rect(2, 2, WIDTH, HEIGHT - 2, 40, "#4a3b63")
        + rect(9, 9, WIDTH - 14, HEIGHT - 16, 33, "url(#p)")
        + inner
    )
    return svg(WIDTH + 4, HEIGHT + 10, body, gradient("p", "ffffff", "f1eafa") + defs)


def rank_picture(rank, suit):
    """Wide enough for a 10; the figures of all ranks stand on one line."""
    text = 'font-family="Lilita One" font-size="128" text-anchor="middle" '
    if rank == "10":
        text += 'letter-spacing="-8" transform="translate(72 0) scale(.9 1) translate(-67 0)"'
    shade = f'fill="#{suit.dark}" stroke="#{suit.dark}" stroke-width="2"'
    body = (
        f'<text x="72" y="110" {text} {shade}>{rank.upper()}</text>'
        f'<text x="72" y="106" {text} fill="#{suit.middle}">{rank.upper()}</text>'
    )
    return svg(144, 120, body)


def portrait(code, suit):
    """A bust in a medallion, the head free above it."""
    body = (
        f'<circle cx="126" cy="136" r="112" fill="#{suit.middle}"/>'
        '<circle cx="126" cy="136" r="103" fill="url(#f)"/>'
        f'<image x="2" y="2" width="248" height="248" xlink:href="{href(emoji(code))}" clip-path="url(#c)"/>'
        f'<path d="M23 136a103 103 0 0 0 206 0" fill="none" stroke="#{suit.dark}" stroke-opacity=".25" '
        'stroke-width="6" transform="translate(0 -3)"/>'
        f'<path d="M18.5 136a107.5 107.5 0 0 0 215 0" fill="none" stroke="#{suit.middle}" stroke-width="9"/>'
    )
    defs = (
        gradient("f", "ffffff", suit.light)
        + '<clipPath id="c"><path d="M0 0h252v136h-23a103 103 0 0 1-206 0H0z"/></clipPath>'
    )
    return picture(svg(252, 252, body, defs))


def cards_of_suit(colour, suit):
    defs, sign = suit_sign(suit)
    border = f'stroke="#{suit.middle}" stroke-opacity=".16" stroke-width="4"'
    inner = rect(16, 16, WIDTH - 28, HEIGHT - 30, 27, "none", border)
    inner += f'<g transform="translate(47 138) scale(.76)">{sign}</g>'
    sprite(f"cards/front_{colour}", front(inner, defs), trim=False)
    body = SHADE + f'<g transform="translate(20 12) scale(2.12)">{sign}</g>'
    sprite(f"cards/icon_{colour}", svg(252, 252, body, defs), trim=False)
    for rank in RANKS:
        sprite(f"cards/number_{rank}_{colour}", rank_picture(rank, suit), trim=False)
    for rank, code in PICTURES.items():
        sprite(f"cards/face_{rank}_{colour}", portrait(code, suit), trim=False)


def back(field, edge, paper, lines, ring, medal, crown):
    pattern = (
        '<pattern id="d" width="54" height="54" patternUnits="userSpaceOnUse" patternTransform="rotate(45)">'
        '<rect width="26" height="26" rx="6" fill="#fff" opacity=".13"/>'
        '<rect x="27" y="27" width="26" height="26" rx="6" fill="#fff" opacity=".13"/></pattern>'
    )
    body = (
        rect(2, 10, WIDTH, HEIGHT - 6, 40, "#1c1040", 'opacity=".3"')
        + rect(2, 2, WIDTH, HEIGHT - 2, 40, "#" + edge)
        + rect(9, 9, WIDTH - 14, HEIGHT - 16, 33, "#" + paper)
        + rect(24, 24, 316, 458, 22, "url(#p)")
        + rect(24, 24, 316, 458, 22, "url(#d)")
        + rect(
            39, 39, 286, 428, 14, "none", f'stroke="#{lines[0]}" stroke-width="6" transform="translate(0 2)"'
        )
        + rect(39, 39, 286, 428, 14, "none", f'stroke="#{lines[1]}" stroke-width="6"')
        + f'<circle cx="182" cy="258" r="100" fill="#{edge}"/>'
        '<circle cx="182" cy="253" r="89" fill="url(#o)"/>'
        f'<circle cx="182" cy="253" r="76" fill="#{edge}"/>'
        f'<circle cx="182" cy="254" r="73" fill="url(#m)"/>{crown}'
    )
    defs = gradient("p", *field) + gradient("o", *ring) + gradient("m", *medal) + pattern
    return svg(WIDTH + 4, HEIGHT + 10, body, defs)


def backs():
    """The usual one, and that of things/deck_gold while coins are multiplied."""
    crown = f'<image x="120" y="188" width="124" height="124" xlink:href="{href(emoji("1f451"))}"/>'
    violet = back(
        field=("7a6bff", "3a1fa8"),
        edge="2b1570",
        paper="fff",
        lines=("c9820f", "ffd257"),
        ring=("ffe68a", "e0931a"),
        medal=("5a3fe0", "7b5cff"),
        crown=crown,
    )
    sprite("cards/back", violet, trim=False)
    plain_crown = (
        '<path d="M146 282h72l6-48-23 20-19-32-19 32-23-20z" fill="#fff" stroke="#fff" stroke-width="9" '
        'stroke-linejoin="round"/>'
    )
    gold = back(
        field=("ffd95a", "f79c12"),
        edge="7a3a08",
        paper="fff6d0",
        lines=("d07808", "fff3b0"),
        ring=("fffdf0", "ffe09a"),
        medal=("ff9a1f", "ee6f0a"),
        crown=plain_crown,
    )
    sprite("cards/back_gold", gold, trim=False)


def signs():
    """What lies on the deck. A mere "HOLD" would mean "no more cards" to players of the game."""
    hold = (("HOLD FOR", 42, 51), ("AUTO", 62, 104))
    sign("hold", hold, "ffe27a", "ff9f1a", "6e3203")
    sign("hold_gold", hold, "cfa8ff", "7c3fe8", "2c0f66")
    sign("auto", (("AUTO", 76, 90),), "b8f26b", "4cb829", "17520f")


def sign(name, lines, light, dark, edge):
    """Each line with its size and its height."""
    style = 'font-family="Lilita One" text-anchor="middle" letter-spacing="3" stroke-linejoin="round"'
    body = (
        rect(4, 10, 292, 122, 34, "#1c1040", 'opacity=".35"')
        + rect(4, 4, 292, 122, 34, "#" + edge)
        + rect(10, 10, 280, 110, 28, "url(#f)")
        + rect(24, 15, 252, 24, 12, "#fff", 'opacity=".35"')
    )
    for text, size, y in lines:
        outline = f'fill="#{edge}" stroke="#{edge}" stroke-width="13"'
        body += (
            f'<text x="151" y="{y + 3}" {style} font-size="{size}" {outline}>{text}</text>'
            f'<text x="151" y="{y}" {style} font-size="{size}" fill="#fff">{text}</text>'
        )
    sprite(f"cards/{name}", svg(300, 136, body, gradient("f", light, dark)), trim=False)


def main():
    sprite("cards/front", front(""), trim=False)
    for colour, suit in SUITS.items():
        cards_of_suit(colour, suit)
    # Dealt while the event bar is on, in place of the suit.
    heart = f'<image x="14" y="2" width="224" height="224" xlink:href="{href(emoji("2764"))}"/>'
    sprite("cards/icon_heart", svg(252, 252, SHADE + heart), trim=False)
    backs()
    signs()


if __name__ == "__main__":
    main()
