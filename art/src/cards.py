"""Playing cards in layers of one 360 x 504 card: front by colour, rank, picture, back, and the deck's
overlay.

The rank's middle lies 97 left of the card's middle and 177 above it, the picture's 36 right and 75 below.
"""
from draw import emoji, gradient, href, picture, rect, sprite, svg

WIDTH, HEIGHT = 360, 504
SUITS = {  # card colour: (light, middle, dark, outline in a 100 x 100 field)
    "blue": (
        "6fb2ff",
        "2468e0",
        "153f9c",
        "M50 5C58 22 93 38 93 63c0 15-11 25-23 25-6 0-11-2-15-6 1 7 4 11 9 14H36c5-3 8-7 9-14-4 4-9 6-15 "
        "6C18 88 7 78 7 63 7 38 42 22 50 5z",
    ),
    "purple": (
        "d79bff",
        "8d2fe0",
        "5b169c",
        "M50 5c13 0 23 10 23 23 0 6-2 11-6 15 3-1 5-1 8-1 13 0 22 10 22 22S87 87 75 87c-8 0-15-4-19-10 1 8 4 "
        "15 10 19H34c6-4 9-11 10-19-4 6-11 10-19 10C13 87 3 76 3 64s9-22 22-22c3 0 5 0 8 1-4-4-6-9-6-15C27 "
        "15 37 5 50 5z",
    ),
    "green": (
        "8ff08a",
        "1fa546",
        "0d6b2c",
        "M50 95C42 82 5 62 5 34 5 18 17 7 30 7c9 0 16 5 20 13C54 12 61 7 70 7c13 0 25 11 25 27 0 28-37 48-45 "
        "61z",
    ),
    "orange": (
        "ffc46b",
        "f07a08",
        "a84900",
        "M50 3c3 0 5 2 7 4 10 15 20 26 32 37 4 4 4 8 0 12-12 11-22 22-32 37-4 5-10 5-14 "
        "0-10-15-20-26-32-37-4-4-4-8 0-12 12-11 22-22 32-37 2-2 4-4 7-4z",
    ),
}
RANKS = ["a", "2", "3", "4", "5", "6", "7", "8", "9", "10", "j", "q", "k"]


def suit(colour, number=""):
    light, middle, dark, outline = SUITS[colour]
    defs = (
        gradient("s" + number, light, middle, dark)
        + f'<clipPath id="c{number}"><path d="{outline}"/></clipPath>'
        f'<filter id="b{number}"><feGaussianBlur stdDeviation="3"/></filter>'
    )
    body = (
        f'<path d="{outline}" fill="#{dark}"/><g clip-path="url(#c{number})">'
        f'<path d="{outline}" fill="url(#s{number})"/>'
        f'<path d="{outline}" fill="none" stroke="#fff" stroke-opacity=".55" stroke-width="7" '
        f'filter="url(#b{number})" transform="translate(0 3)"/>'
        f'<path d="{outline}" fill="none" stroke="#{dark}" stroke-opacity=".8" stroke-width="8" '
        f'filter="url(#b{number})" transform="translate(0 -3)"/></g>'
    )
    return defs, body


def face(inner, defs=""):
    return svg(
        WIDTH + 4,
        HEIGHT + 10,
        rect(2, 10, WIDTH, HEIGHT - 6, 40, "#1c1040", 'opacity=".3"')
        + rect(2, 2, WIDTH, HEIGHT - 2, 40, "#4a3b63")
        + rect(9, 9, WIDTH - 14, HEIGHT - 16, 33, "url(#p)")
        + inner,
        gradient("p", "ffffff", "f1eafa") + defs,
    )


def back(field, edge, paper, lines, ring, medal, crown):
    pattern = (
        '<pattern id="d" width="54" height="54" patternUnits="userSpaceOnUse" patternTransform="rotate(45)">'
        '<rect width="26" height="26" rx="6" fill="#fff" opacity=".13"/>'
        '<rect x="27" y="27" width="26" height="26" rx="6" fill="#fff" opacity=".13"/></pattern>'
    )
    return svg(
        WIDTH + 4,
        HEIGHT + 10,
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
        f'<circle cx="182" cy="254" r="73" fill="url(#m)"/>{crown}',
        gradient("p", *field) + gradient("o", *ring) + gradient("m", *medal) + pattern,
    )


def main():
    for colour, (_, middle, dark, _) in SUITS.items():
        defs, body = suit(colour)
        small = f'<g transform="translate(47 138) scale(.76)">{body}</g>'
        line = rect(
            16,
            16,
            WIDTH - 28,
            HEIGHT - 30,
            27,
            "none",
            f'stroke="#{middle}" stroke-opacity=".16" stroke-width="4"',
        )
        sprite("cards/front_" + colour, face(line + small, defs), trim=False)
        shade = '<ellipse cx="126" cy="232" rx="78" ry="12" fill="#4a3b63" opacity=".14"/>'
        sprite(
            "cards/icon_" + colour,
            svg(252, 252, shade + f'<g transform="translate(20 12) scale(2.12)">{body}</g>', defs),
            trim=False,
        )
        for rank in RANKS:
            sprite(f"cards/number_{rank}_{colour}", rank_picture(rank, f"#{middle}", f"#{dark}"), trim=False)
    sprite("cards/front", face(""), trim=False)

    # Dealt while the event bar is on, in place of the suit.
    heart = f'<image x="14" y="2" width="224" height="224" xlink:href="{href(emoji("2764"))}"/>'
    sprite("cards/icon_heart", svg(252, 252, shade + heart), trim=False)

    for rank, code in (
        ("j", "1f482"),
        ("q", "1f478"),
        ("k", "1f934"),
    ):  # a bust in a medallion, the head free above it
        portrait = href(emoji(code))
        for colour, (light, middle, dark, _) in SUITS.items():
            sprite(
                f"cards/face_{rank}_{colour}",
                picture(
                    svg(
                        252,
                        252,
                        f'<circle cx="126" cy="136" r="112" fill="#{middle}"/>'
                        '<circle cx="126" cy="136" r="103" fill="url(#f)"/>'
                        f'<image x="2" y="2" width="248" height="248" xlink:href="{portrait}" '
                        'clip-path="url(#c)"/>'
                        f'<path d="M23 136a103 103 0 0 0 206 0" fill="none" stroke="#{dark}" '
                        'stroke-opacity=".25" stroke-width="6" transform="translate(0 -3)"/>'
                        f'<path d="M18.5 136a107.5 107.5 0 0 0 215 0" fill="none" stroke="#{middle}" '
                        'stroke-width="9"/>',
                        gradient("f", "ffffff", light)
                        + '<clipPath id="c"><path d="M0 0h252v136h-23a103 103 0 0 1-206 0H0z"/></clipPath>',
                    )
                ),
                trim=False,
            )

    crown = f'<image x="120" y="188" width="124" height="124" xlink:href="{href(emoji("1f451"))}"/>'
    sprite(
        "cards/back",
        back(
            ("7a6bff", "3a1fa8"),
            "2b1570",
            "fff",
            ("c9820f", "ffd257"),
            ("ffe68a", "e0931a"),
            ("5a3fe0", "7b5cff"),
            crown,
        ),
        trim=False,
    )
    # While coins are multiplied; the deck of things/deck_gold.
    plain = (
        '<path d="M146 282h72l6-48-23 20-19-32-19 32-23-20z" fill="#fff" stroke="#fff" stroke-width="9" '
        'stroke-linejoin="round"/>'
    )
    sprite(
        "cards/back_gold",
        back(
            ("ffd95a", "f79c12"),
            "7a3a08",
            "fff6d0",
            ("d07808", "fff3b0"),
            ("fffdf0", "ffe09a"),
            ("ff9a1f", "ee6f0a"),
            plain,
        ),
        trim=False,
    )

    # Each line with its size and its height. A mere "HOLD" would mean "no more cards" to players of the game.
    hold = (("HOLD FOR", 42, 51), ("AUTO", 62, 104))
    for name, lines, light, dark, edge in (
        ("hold", hold, "ffe27a", "ff9f1a", "6e3203"),
        ("hold_gold", hold, "cfa8ff", "7c3fe8", "2c0f66"),
        ("auto", (("AUTO", 76, 90),), "b8f26b", "4cb829", "17520f"),
    ):
        style = 'font-family="Lilita One" text-anchor="middle" letter-spacing="3" stroke-linejoin="round"'
        sprite(
            "cards/" + name,
            svg(
                300,
                136,
                rect(4, 10, 292, 122, 34, "#1c1040", 'opacity=".35"')
                + rect(4, 4, 292, 122, 34, "#" + edge)
                + rect(10, 10, 280, 110, 28, "url(#f)")
                + rect(24, 15, 252, 24, 12, "#fff", 'opacity=".35"')
                + "".join(
                    f'<text x="151" y="{y + 3}" {style} font-size="{size}" fill="#{edge}" stroke="#{edge}" '
                    f'stroke-width="13">{text}</text>'
                    f'<text x="151" y="{y}" {style} font-size="{size}" fill="#fff">{text}</text>'
                    for text, size, y in lines
                ),
                gradient("f", light, dark),
            ),
            trim=False,
        )


def rank_picture(rank, colour, shade=None):
    """Wide enough for a 10; the figures of all ranks stand on one line."""
    narrow = (
        'letter-spacing="-8" transform="translate(72 0) scale(.9 1) translate(-67 0)"' if rank == "10" else ""
    )
    text = f'font-family="Lilita One" font-size="128" text-anchor="middle" {narrow}'
    below = (
        f'<text x="72" y="110" {text} fill="{shade}" stroke="{shade}" stroke-width="2">{rank.upper()}</text>'
        if shade
        else ""
    )
    return svg(144, 120, below + f'<text x="72" y="106" {text} fill="{colour}">{rank.upper()}</text>')


main()
