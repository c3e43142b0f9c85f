"""The album's pictures: one light, one ground and one frame for every set in album.txt."""
import random

from draw import drawing, emoji, gradient, href, picture, rect, sprite, svg, trimmed

GOLD = ("fffbe0", "ffd04a", "f07a1c")
SHARP = 2  # a card is also looked at enlarged
DEFS = (
    '<radialGradient id="air" cx=".3" cy="0" r="1.15"><stop stop-color="#{}"/>'
    '<stop offset=".46" stop-color="#{}"/>'
    '<stop offset="1" stop-color="#{}"/></radialGradient>'
    + gradient("ground", "{}", "{}", "{}")
    + gradient("ray", "ffffff/.5", "ffffff/0")
    + '<filter id="far" x="-.2" y="-.2" width="1.4" height="1.4"><feGaussianBlur stdDeviation="2"/></filter>'
    '<filter id="soft" x="-.5" y="-.5" width="2" height="2"><feGaussianBlur stdDeviation="6"/></filter>'
    '<clipPath id="window"><rect width="272" height="262" rx="22"/></clipPath>'
    '<filter id="hero" x="-.2" y="-.2" width="1.4" height="1.4">'
    '<feGaussianBlur in="SourceAlpha" stdDeviation="5"/>'
    '<feColorMatrix values="0 0 0 0 1 0 0 0 0 1 0 0 0 0 1 0 0 0 .9 0" result="halo"/>'
    '<feGaussianBlur in="SourceAlpha" stdDeviation="5"/><feOffset dy="9"/>'
    '<feColorMatrix values="0 0 0 0 .05 0 0 0 0 .07 0 0 0 0 .3 0 0 0 .4 0" result="shade"/>'
    '<feMerge><feMergeNode in="halo"/><feMergeNode in="shade"/><feMergeNode in="SourceGraphic"/></feMerge>'
    "</filter>"
)
HERO, FAR = 'filter="url(#hero)"', 'filter="url(#far)" opacity=".85"'
SHADE = '<ellipse cx="136" cy="232" rx="74" ry="13" fill="#0c1450" opacity=".4" filter="url(#soft)"/>'
EDGE = (
    '<rect x="-6" y="-6" width="284" height="274" rx="26" fill="none" stroke="#0a145a" stroke-opacity=".5" '
    'stroke-width="18" filter="url(#soft)"/>'
)


def drawn(name):
    """A thing's own drawing, sharp at any size."""
    return picture(svg(32, 32, drawing(name)), 13)


def thing(image, x, foot, size, more=""):
    """A picture that stands on `foot`, its longer side `size`."""
    image = trimmed(image)[0]
    wide, high = (side * size / max(image.size) for side in image.size)
    return (
        f'<image x="{x - wide / 2:.1f}" y="{foot - high:.1f}" width="{wide:.1f}" height="{high:.1f}" '
        f'xlink:href="{href(image)}" {more}/>'
    )


def rays(x, y, length, opacity, more=""):
    ray = f"M0 0L{-length * 0.085:.0f} {-length}H{length * 0.085:.0f}z"
    body = ""
    for angle in range(0, 360, 24):
        place = f'transform="translate({x} {y}) rotate({angle})"'
        body += f'<path d="{ray}" {place} fill="#fff" opacity="{opacity}" {more}/>'
    return body


def place(golden):
    """The light and the ground on which a card's hero stands."""
    body = '<rect width="272" height="262" fill="url(#air)"/>'
    for x, wide in ((20, 34), (84, 18), (140, 44), (216, 22)):  # the light, from the upper left
        body += f'<path d="M{x} -20h{wide}l130 290h-{wide}z" fill="url(#ray)" filter="url(#far)"/>'
    if golden:
        body += rays(136, 130, 260, 0.4, 'filter="url(#far)"')
    return body + '<ellipse cx="136" cy="272" rx="190" ry="66" fill="url(#ground)"/>'


def scenery(things, chance):
    right = thing(emoji(things[0]), 232, 216, chance.randint(104, 138), FAR)
    return right + thing(emoji(things[1]), 38, 224, chance.randint(62, 96), FAR)


def bubbles(chance):
    body = ""
    for _ in range(12):  # bubbles, snow, dust
        x = chance.choice((chance.uniform(8, 66), chance.uniform(206, 264)))
        body += (
            f'<circle cx="{x:.0f}" cy="{chance.uniform(10, 190):.0f}" r="{chance.choice((2, 3, 4, 7))}" '
            'fill="#fff" fill-opacity=".35" stroke="#fff" stroke-opacity=".8"/>'
        )
    return body


def definitions(ground, air):
    return DEFS.format(*air, *ground, ground[1])


def window(body, ground, air):
    return picture(svg(272, 262, f'<g clip-path="url(#window)">{body}</g>', definitions(ground, air)), SHARP)


def card(address, ground, air, things, hero, seed, golden):
    chance = random.Random(seed)
    body = place(golden) + scenery(things, chance) + bubbles(chance) + SHADE
    body += thing(hero, 136, 234, 204, HERO) + EDGE
    sprite(address, window(body, ground, air), trim=False, quality=82)


def layers(address, ground, air, things, hero, seed):
    """The golden card once more, in pieces that lie one before the other when it is tilted."""
    defs = definitions(ground, air)
    middle = scenery(things, random.Random(seed))
    near = SHADE + thing(hero, 136, 234, 204, HERO)
    sprite(f"{address}_far", window(place(True) + EDGE, ground, air), trim=False, quality=82)
    sprite(f"{address}_middle", picture(svg(272, 262, middle, defs), SHARP), trim=False, quality=82)
    sprite(f"{address}_near", picture(svg(272, 262, near, defs), SHARP), trim=False, quality=82)


def frames():
    """Round a picture, 300 x 392: the white card, the golden one, and the hole that waits for either."""
    for name, edge, line, top, low in (
        ("card", "2c1a66", "5a66d0", "ffffff", "dfe4ff"),
        ("card_gold", "6e3208", "b8620c", "ffe98a", "f79a1e"),
    ):
        body = (
            rect(2, 8, 296, 382, 34, "#1c1040", 'opacity=".3"')
            + rect(2, 2, 296, 382, 34, "#" + edge)
            + rect(7, 7, 286, 372, 29, "url(#f)")
            + rect(9, 9, 282, 368, 27, "none", 'stroke="#fff" stroke-width="3" opacity=".8"')
            + rect(11, 11, 278, 268, 25, "#" + line)
        )
        if name == "card_gold":
            body += rect(20, 329, 260, 44, 20, "#b8560c")
        sprite(f"album/{name}", picture(svg(300, 392, body, gradient("f", top, low)), SHARP), trim=False)
    dashes = 'stroke="#fff" stroke-width="5" stroke-dasharray="24 15" opacity=".42"'
    hole = (
        rect(5, 5, 290, 378, 32, "#0c1460", 'opacity=".5"')
        + rect(5, 5, 290, 378, 32, "none", dashes)
        + rect(93, 68, 114, 146, 20, "#fff", 'opacity=".14"')
        + rect(93, 68, 114, 146, 20, "none", 'stroke="#fff" stroke-width="6" opacity=".4"')
        + '<path d="M150 103l11 24 26 3-19 18 5 26-23-13-23 13 5-26-19-18 26-3z" fill="#fff" opacity=".4" '
        'stroke="#fff" stroke-width="6" stroke-linejoin="round"/>'
    )
    sprite("album/card_empty", picture(svg(300, 392, hole), SHARP), trim=False)
    back = (
        rect(2, 8, 296, 382, 34, "#1c1040", 'opacity=".3"')
        + rect(2, 2, 296, 382, 34, "#3a1a98")
        + rect(7, 7, 286, 370, 30, "url(#f)")
        + rect(18, 18, 264, 348, 22, "none", 'stroke="#ffd04a" stroke-width="6"')
        + thing(drawn("star"), 150, 267, 150)
    )
    defs = gradient("f", "9a63ff", "5a2bd0")
    sprite("album/card_back", picture(svg(300, 392, back, defs), SHARP), trim=False)


def signs():
    """White ones take the colour of their set."""
    plate = (
        rect(1, 3, 118, 62, 22, "#000", 'opacity=".28"')
        + rect(1, 1, 118, 60, 22, "#555")
        + rect(5, 5, 110, 52, 18, "#bbb")
        + rect(5, 5, 110, 46, 18, "url(#f)")
    )
    defs = gradient("f", "fff", "ddd")
    sprite("album/plate", svg(120, 66, plate, defs), border=(26, 26, 26, 30), trim=False)
    for name, edge, top, low in (
        ("new", "7a0c26", "ff7a8c", "e02a4c"),
        ("spare", "2c1266", "a57bff", "6a38dc"),
    ):
        tag = (
            rect(1, 3, 118, 60, 24, "#1c1040", 'opacity=".35"')
            + rect(1, 1, 118, 58, 24, "#" + edge)
            + rect(4, 4, 112, 52, 21, "#fff")
            + rect(8, 8, 104, 44, 17, "url(#f)")
        )
        defs = gradient("f", top, low)
        sprite(f"album/{name}", svg(120, 64, tag, defs), border=(28, 28, 28, 30), trim=False)
    tray = (
        '<rect width="64" height="64" fill="#2a1266"/><rect y="4" width="64" height="4" fill="#b594ff"/>'
        '<rect y="8" width="64" height="56" fill="url(#f)"/>'
    )
    defs = gradient("f", "7a4be6", "4a22b8")
    sprite("album/tray", svg(64, 64, tray, defs), border=(8, 12, 8, 8), trim=False)
    for name, tones in (("ring", ("ffffff", "cfc4f4")), ("ring_gold", ("ffe98a", "f08a16"))):
        edge = "#6e3208" if "gold" in name else "#2c1a66"
        ring = (
            f'<circle cx="100" cy="100" r="90" fill="none" stroke="{edge}" stroke-width="20"/>'
            '<circle cx="100" cy="100" r="90" fill="none" stroke="url(#f)" stroke-width="12"/>'
        )
        sprite(f"album/{name}", svg(200, 200, ring, gradient("f", *tones)), trim=False)


def cover(address, ground, air, things, heroes):
    """A set's golden card between two others, 360 x 300."""
    body = '<g clip-path="url(#c)"><rect width="360" height="300" fill="url(#air)"/>'
    body += rays(180, 150, 360, 0.16) + '<ellipse cx="180" cy="310" rx="250" ry="74" fill="url(#ground)"/>'
    body += thing(emoji(things[0]), 318, 246, 130, FAR) + thing(emoji(things[1]), 40, 250, 96, FAR)
    for hero, x, foot, size in (
        (heroes[1], 88, 262, 130),
        (heroes[2], 272, 262, 130),
        (heroes[0], 180, 274, 200),
    ):
        body += thing(hero, x, foot, size, HERO)
    body += "</g>" + rect(5, 5, 350, 290, 36, "none", 'stroke="#a8560c" stroke-width="10"')
    body += rect(5, 5, 350, 290, 36, "none", 'stroke="#ffd04a" stroke-width="6"')
    clip = '<clipPath id="c"><rect x="5" y="5" width="350" height="290" rx="36"/></clipPath>'
    sprite(address, picture(svg(360, 300, body, definitions(ground, air) + clip)), trim=False)


def seal(address, ground, air, hero):
    """The hero alone, round, for the rings."""
    body = (
        '<g clip-path="url(#c)"><rect width="180" height="180" fill="url(#air)"/>'
        '<ellipse cx="90" cy="182" rx="130" ry="40" fill="url(#ground)"/>'
        + thing(hero, 90, 166, 142, HERO)
        + "</g>"
    )
    clip = '<clipPath id="c"><circle cx="90" cy="90" r="88"/></clipPath>'
    sprite(address, picture(svg(180, 180, body, definitions(ground, air) + clip)), trim=False)


def dark(tone, share):
    return "".join(f"{int(int(tone[k : k + 2], 16) * share):02x}" for k in (0, 2, 4))


def wallpaper(address, air, things, seed):
    """Lies behind a set's cards: bright on the upper left, dark enough below for the white ones to lead."""
    chance = random.Random(seed)
    tones = (air[1], air[2], dark(air[2], 0.62))
    body = '<rect width="540" height="1170" fill="url(#air)"/>'
    for x, wide in ((-160, 90), (-20, 50), (110, 120), (330, 60)):
        body += (
            f'<path d="M{x} -40h{wide}l420 900h-{wide * 2}z" fill="url(#ray)" opacity=".5" '
            'filter="url(#haze)"/>'
        )
    for x, foot, size, item in ((20, 1130, 230, 1), (500, 1120, 280, 0), (250, 1170, 170, 0)):
        body += thing(emoji(things[item]), x, foot, size, 'filter="url(#shadow)" opacity=".3"')
    for _ in range(34):
        x = chance.choice((chance.uniform(4, 36), chance.uniform(504, 536), chance.uniform(0, 540)))
        radius = chance.choice((2, 2, 3, 4, 6, 8))
        body += (
            f'<circle cx="{x:.0f}" cy="{chance.uniform(20, 1100):.0f}" r="{radius}" fill="#fff" '
            'fill-opacity=".12" stroke="#fff" stroke-opacity=".4"/>'
        )
    defs = (
        '<radialGradient id="air" cx=".2" cy="0" r="1" gradientTransform="scale(1 1)">'
        f'<stop stop-color="#{tones[0]}"/>'
        f'<stop offset=".5" stop-color="#{tones[1]}"/><stop offset="1" stop-color="#{tones[2]}"/>'
        "</radialGradient>"
        + gradient("ray", "ffffff/.45", "ffffff/0")
        + '<filter id="haze" x="-.2" y="-.2" width="1.4" height="1.4"><feGaussianBlur stdDeviation="9"/>'
        "</filter>"
        '<filter id="shadow" x="-.2" y="-.2" width="1.4" height="1.4">'
        '<feGaussianBlur in="SourceAlpha" stdDeviation="3"/>'
        f'<feColorMatrix values="{shade(dark(air[2], 0.4))}"/></filter>'
    )
    sprite(address, picture(svg(540, 1170, body, defs)).convert("RGB"), trim=False, quality=84)


def shade(tone):
    """Values that leave a shape only its outline, in this tone."""
    return " ".join(f"0 0 0 0 {int(tone[k : k + 2], 16) / 255:.3f}" for k in (0, 2, 4)) + " 0 0 0 1 0"


def make_set(line):
    name, *words = line.split()
    ground, air, other, things, marked = words[:2], words[2:5], words[5:8], words[8:10], words[10:]
    heroes = {word: drawn(word.rstrip("*!")) for word in marked}
    golden = next(word for word in marked if word[-1] == "!")
    for number, (word, hero) in enumerate(heroes.items(), 1):
        light = {"*": other, "!": GOLD}.get(word[-1], air)
        card(f"album/{name}_{number}", ground, light, things, hero, number, word == golden)
        if word == golden:
            layers(f"album/{name}_gold", ground, GOLD, things, hero, number)
    others = [hero for word, hero in heroes.items() if word != golden]
    cover(f"album/{name}", ground, air, things, [heroes[golden], *others[:2]])
    seal(f"album/{name}_seal", ground, air, heroes[golden])
    wallpaper(f"album/{name}_page", air, things, name)


def main():
    frames()
    signs()
    wallpaper("album/book_page", ("", "a47bff", "6a38dc"), ("2b50", "2728"), "book")
    with open("album.txt") as file:
        for line in file:
            if not line.startswith("#"):
                make_set(line)


if __name__ == "__main__":
    main()
