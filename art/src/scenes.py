"""The table of kingdom 1, the deck's place on it, the loading screen, its clouds, the rules' hands and the
program's icon."""
import os
import random
from math import cos, pi, sin

from PIL import Image, ImageFilter

from cards import SUITS
from draw import CONTENT, gradient, href, picture, rect, sprite, svg


def skyline(y, seed, colour, opacity, low, high):
    """Far towers with pointed roofs."""
    draw, x = random.Random(seed), -40
    shapes = ""
    while x < 1120:
        width, height = draw.randint(50, 110), draw.randint(low, high)
        shapes += f'<path d="M{x} {y}v-{height}h{width}v{height}z"/>'
        if draw.random() < 0.65:
            eaves, top = y - height + 2, y - height - width * 1.25
            shapes += f'<path d="M{x - 12} {eaves}L{x + width / 2} {top:.0f}L{x + width + 12} {eaves}z"/>'
        else:
            for number in range(3):  # battlements
                left = x + number * width / 3 + 3
                shapes += f'<rect x="{left:.0f}" y="{y - height - 16}" width="{width / 5:.0f}" height="20"/>'
        x += width + draw.randint(-6, 46)
    return f'<g fill="#{colour}" opacity="{opacity}">{shapes}</g>'


def stars(count, bottom, seed=3, width=1080):
    draw = random.Random(seed)
    return "".join(
        f'<circle cx="{draw.randint(0, width)}" cy="{draw.randint(0, bottom)}" '
        f'r="{draw.uniform(1.5, 4.5):.1f}" fill="#fff" opacity="{draw.uniform(.25, .85):.2f}"/>'
        for _ in range(count)
    )


def cloud(x, y, size, opacity, colour="fff"):
    puffs = ((0, 0, 60), (58, -26, 74), (132, -8, 62), (190, 8, 44), (-46, 14, 40))
    return (
        f'<g transform="translate({x} {y}) scale({size})" fill="#{colour}" opacity="{opacity}">'
        + "".join(f'<circle cx="{a}" cy="{b}" r="{r}"/>' for a, b, r in puffs)
        + '<rect x="-86" y="10" width="320" height="46" rx="23"/></g>'
    )


FELT_TOP = 496


def table_background(address, air, felt, wood, far):
    """A card table under a kingdom's sky. Three colours of felt and of wood, from light to dark; `far` stands
    behind it."""
    sky = (
        rect(0, 0, 1080, 700, 0, "url(#sky)")
        + stars(70, 420)
        + far
        + cloud(90, 130, 0.9, 0.14)
        + cloud(740, 130, 1.1, 0.12)
        + cloud(420, 60, 0.6, 0.1)
    )
    defs = gradient("sky", *air) + felt_defs(felt) + wood_defs(wood)
    image = picture(svg(1080, 2400, sky + table_rim() + table_felt(), defs)).convert("RGB")
    sprite(address, image, trim=False, quality=95, soft=True)


def felt_defs(colours):
    light, middle, dark = colours
    suits = ""
    for x, y, turn, colour in (
        (44, 40, -14, "blue"),
        (234, 40, 12, "green"),
        (44, 230, 12, "purple"),
        (234, 230, -14, "orange"),
    ):
        place = f"translate({x} {y}) rotate({turn} 50 50)"
        suits += f'<path transform="{place}" d="{SUITS[colour].outline}"/>'
    return (
        '<radialGradient id="felt" gradientUnits="userSpaceOnUse" cx="540" cy="1180" r="1150">'
        f'<stop stop-color="#{light}"/><stop offset=".5" stop-color="#{middle}"/>'
        f'<stop offset="1" stop-color="#{dark}"/></radialGradient>'
        '<pattern id="suits" width="380" height="380" patternUnits="userSpaceOnUse">'
        f'<g fill="#fff" opacity=".045">{suits}</g></pattern>'
        '<filter id="soft"><feGaussianBlur stdDeviation="26"/></filter>'
        f'<clipPath id="inside">{rect(-16, FELT_TOP, 1112, 2300, 224, "#fff")}</clipPath>'
    )


def wood_defs(colours):
    light, middle, dark = colours
    return (
        '<filter id="wood" x="0" y="0" width="1" height="1">'
        '<feTurbulence type="fractalNoise" baseFrequency=".004 .06" numOctaves="3" seed="4"/>'
        '<feColorMatrix values="0 0 0 0 .25  0 0 0 0 .09  0 0 0 0 0  0 0 0 2.2 -.95"/>'
        '<feComposite in2="SourceGraphic" operator="in"/></filter>'
        '<linearGradient id="rim" gradientUnits="userSpaceOnUse" x1="0" y1="428" x2="0" y2="900">'
        f'<stop stop-color="#{light}"/><stop offset=".35" stop-color="#{middle}"/>'
        f'<stop offset="1" stop-color="#{dark}"/></linearGradient>'
    )


def table_rim():
    return (
        rect(-92, 416, 1264, 2400, 292, "#1c0a04", 'opacity=".35" transform="translate(0 -10)"')
        + rect(-92, 416, 1264, 2400, 292, "#3f1b08")
        + rect(-80, 428, 1240, 2400, 280, "url(#rim)")
        + rect(-80, 428, 1240, 2400, 280, "#fff", 'filter="url(#wood)" opacity=".42"')
        + rect(-72, 436, 1224, 2400, 272, "none", 'stroke="#ffdca6" stroke-width="7" opacity=".65"')
        + rect(-34, FELT_TOP - 18, 1148, 2300, 240, "#3f1b08")
        + rect(-26, FELT_TOP - 10, 1132, 2300, 232, "#ffc857")
        + rect(-21, FELT_TOP - 4, 1122, 2300, 228, "#8a4b12")
    )


def table_felt():
    shade = 'stroke="#02241d" stroke-width="70" opacity=".55" filter="url(#soft)"'
    return (
        rect(-16, FELT_TOP, 1112, 2300, 224, "url(#felt)")
        + rect(-16, FELT_TOP, 1112, 2300, 224, "url(#suits)")
        + f'<g clip-path="url(#inside)">{rect(-16, FELT_TOP, 1112, 2300, 224, "none", shade)}</g>'
        '<circle cx="540" cy="1180" r="452" fill="none" stroke="#ffe08a" stroke-width="7" opacity=".32"/>'
        '<circle cx="540" cy="1180" r="430" fill="none" stroke="#ffe08a" stroke-width="3" opacity=".22"/>'
    )


def table():
    far = skyline(480, 5, "6a3fd0", 0.6, 70, 150) + skyline(500, 11, "3a1fa0", 0.75, 50, 110)
    air = ("2c1a86", "4f2fc0", "8a4bdc", "d273d8")
    felt, wood = ("37cf96", "17906a", "07493d"), ("e59a55", "b96c31", "7c3f18")
    table_background("table/background", air, felt, wood, far)


def card_slot():
    dashes = 'stroke-width="6" opacity=".45" stroke-dasharray="34 20" stroke-linecap="round"'
    spade = SUITS["blue"].outline
    body = (
        rect(4, 4, 368, 512, 44, "#04322a", 'opacity=".28"')
        + rect(8, 8, 360, 504, 40, "none", f'stroke="#ffe08a" {dashes}')
        + f'<path d="{spade}" transform="translate(108 178) scale(1.6)" fill="#ffe08a" opacity=".16"/>'
    )
    sprite("table/card_slot", svg(376, 520, body), trim=False)


def deck_place():
    """The plate below the deck, and its shadow."""
    body = (
        rect(4, 12, 432, 570, 62, "#02241d", 'opacity=".4"')
        + rect(4, 4, 432, 570, 62, "#3f1b08")
        + rect(11, 11, 418, 556, 56, "url(#w)")
        + rect(15, 15, 410, 548, 52, "none", 'stroke="#ffdca6" stroke-width="5" opacity=".55"')
        + rect(30, 30, 380, 518, 42, "#3f1b08")
        + rect(35, 37, 370, 508, 38, "#0b4a3c")
    )
    sprite("table/deck_plate", svg(440, 586, body, gradient("w", "e39a55", "8c4a1f")), trim=False)
    shadow = Image.new("L", (236, 308))
    shadow.paste(255, (34, 34, 202, 274))
    shade = Image.new("RGBA", shadow.size, "#04140f")
    shade.putalpha(shadow.filter(ImageFilter.GaussianBlur(13)))
    sprite("table/deck_shadow", shade, trim=False)


def deck():
    """The table's cards as a pile."""
    back = Image.open(CONTENT + "/cards/back.webp").convert("RGBA")
    pile = Image.new("RGBA", (back.width, back.height + 32))
    edge = picture(svg(364, 514, rect(2, 2, 360, 502, 40, "#2b1570") + rect(6, 6, 352, 494, 36, "#f4efff")))
    for number in range(5):  # the cards beneath show as a striped edge
        pile.alpha_composite(edge, (0, 36 - number * 7))
    pile.alpha_composite(back.crop((0, 0, 364, 505)), (0, 1))
    return pile


def lettering(text, size, x, y, light, dark, edge, rim="fff3c4"):
    """(definitions, drawing)"""
    style = f'font-family="Lilita One" font-size="{size}" text-anchor="middle" stroke-linejoin="round"'
    fill = (
        f'<linearGradient id="t" gradientUnits="userSpaceOnUse" x1="0" y1="{y - size * .74}" x2="0" y2="{y}">'
        f'<stop stop-color="#{rim}"/><stop offset=".45" stop-color="#{light}"/>'
        f'<stop offset=".5" stop-color="#{dark}"/><stop offset="1" stop-color="#{light}"/></linearGradient>'
    )
    body = ""
    for down, colour, width, opacity in (
        (0.09, "1c0a3c", 0.2, 0.45),
        (0.045, edge, 0.19, 1),
        (0, "fff", 0.085, 1),
        (0.02, "b85a08", 0.03, 1),
    ):
        outline = f'fill="#{colour}" stroke="#{colour}" stroke-width="{size * width}" opacity="{opacity}"'
        body += f'<text x="{x}" y="{y + size * down}" {style} {outline}>{text}</text>'
    return fill, body + f'<text x="{x}" y="{y}" {style} fill="url(#t)">{text}</text>'


PUFF = gradient("puff", "ffffff", "fdfbff", "ece4ff", "d3c4f7", "c0abf0", "b49ceb", "b49ceb") + gradient(
    "warm", "fff1ea", "ffdfe4", "fbc3dc", "eda3d8", "d98ad8", "c97edb", "c97edb"
)


def puffs(spots, fill="puff"):
    """Round clouds, the far ones first; each spot is x, y, radius."""
    return "".join(
        f'<circle cx="{x:.0f}" cy="{y:.0f}" r="{r:.0f}" fill="url(#{fill})"/>' for x, y, r in spots
    )


def bank(width, y, seed, low, high, fill="puff", rows=3):
    """A bank of cloud across the whole width, with its upper edge at about y."""
    draw, spots = random.Random(seed), []
    for row in range(rows):
        x = -60 - 40 * row
        while x < width + 100:
            radius = draw.uniform(low, high) * (1 + 0.18 * row)
            spots.append((x, y + row * low * 0.85 + draw.uniform(-0.35, 0.35) * low, radius))
            x += radius * draw.uniform(0.8, 1.15)
    return puffs(spots, fill)


def clouds():
    """Three banks that close over the screen: from the left, from the right and from below. Shown at twice
    their size."""
    for name, seed in (("left", 4), ("right", 9)):
        draw, spots = random.Random(seed), []
        for row in range(17):
            reach = 360 + 50 * sin(row * 1.9 + seed) + draw.uniform(-20, 20)
            for column in range(5):
                x = reach - column * 112 - (row % 2) * 30
                y = 90 + row * 74 + draw.uniform(-14, 14)
                radius = draw.uniform(88, 122) + column * 8
                spots.append((x if name == "left" else 560 - x, y, radius))
        spots.sort(key=lambda spot: spot[1] - spot[2] * 0.3)
        sprite("loading/cloud_" + name, picture(svg(560, 1300, puffs(spots), PUFF)), quality=80)
    bottom = svg(620, 520, bank(620, 130, 2, 80, 118, rows=6), PUFF)
    sprite("loading/cloud_bottom", picture(bottom), quality=80)


def rays(x, y, count, length, opacity):
    shapes = ""
    for number in range(count):
        shapes += f"M{x} {y}"
        for angle in (2 * pi * number / count, 2 * pi * (number + 0.5) / count):
            shapes += f"L{x + length * cos(angle):.0f} {y + length * sin(angle):.0f}"
        shapes += "z"
    return f'<path d="{shapes}" fill="url(#ray)" opacity="{opacity}"/>'


def flying_cards():
    cards = ""
    for colour, rank, x, y, turn in (
        ("blue", "k", 62, 880, -17),
        ("orange", "a", 806, 850, 15),
        ("purple", "q", 38, 1500, 13),
        ("green", "10", 832, 1480, -14),
    ):
        card = f'<image width="364" height="514" xlink:href="{href(whole_card(colour, rank))}"/>'
        cards += f'<g transform="translate({x} {y}) rotate({turn}) scale(.6)">{card}</g>'
    return cards


def flying_coins():
    coins, coin = "", href(Image.open(CONTENT + "/icons/coin.webp").convert("RGBA"))
    for x, y, size, turn in (
        (262, 1690, 92, -14),
        (770, 1745, 116, 12),
        (922, 1290, 84, 20),
        (92, 1330, 74, -22),
    ):
        place = f"rotate({turn} {x + size / 2} {y + size / 2})"
        coins += (
            f'<image x="{x}" y="{y}" width="{size}" height="{size}" transform="{place}" xlink:href="{coin}"/>'
        )
    return coins


def far_clouds():
    low = ((80, 760, 46), (140, 735, 62), (215, 760, 48), (900, 700, 44), (960, 672, 60), (1036, 700, 50))
    high = ((150, 250, 40), (210, 226, 56), (280, 250, 44), (820, 330, 36), (872, 310, 48), (930, 332, 36))
    return puffs(low + high)


def loading(castle):
    """The castle on its flying island under the game's name. A phone sees the middle 1080 units, a tablet
    all."""
    width = 1440
    defs = (
        gradient("sky", "2a1a8c", "5a35d0", "a95be0", "ff8fb8", "ffc99a")
        + PUFF
        + '<radialGradient id="ray" gradientUnits="userSpaceOnUse" cx="540" cy="1230" r="1150">'
        '<stop stop-color="#fff3c4"/><stop offset="1" stop-color="#fff3c4" stop-opacity="0"/>'
        "</radialGradient>"
        '<radialGradient id="sun"><stop stop-color="#fffbe6"/>'
        '<stop offset=".35" stop-color="#ffe9a8" stop-opacity=".85"/>'
        '<stop offset="1" stop-color="#ffd37a" stop-opacity="0"/></radialGradient>'
    )
    fill, letters = lettering("Cardkeep", 236, 540, 640, "ffcf3d", "ffa51a", "4a1a9c")
    body = (
        rect(0, 0, width, 2400, 0, "url(#sky)")
        + stars(120, 700, 8, width)
        + '<g transform="translate(180 0)">'
        + rays(540, 1230, 22, 1700, 0.34)
        + '<circle cx="540" cy="1230" r="620" fill="url(#sun)"/>'
        + f'<g opacity=".55">{far_clouds()}</g></g>'
        + f'<g opacity=".75">{bank(width, 1900, 12, 90, 150, "warm", 2)}</g>'
        + '<g transform="translate(180 0)">'
        + flying_cards()
        + f'<image x="60" y="760" width="960" height="960" xlink:href="{href(castle)}"/>'
        + flying_coins()
        + "</g>"
        + bank(width, 2010, 21, 90, 140, "puff", 6)
        + f'<g transform="translate(180 0)">{letters}</g>'
    )
    image = picture(svg(width, 2400, body, defs + fill)).convert("RGB")
    sprite("loading/background", image, trim=False, quality=84)


def whole_card(colour, rank):
    """A card put together from its layers, as the game shows it."""

    def layer(name):
        return Image.open(f"{CONTENT}/cards/{name}.webp").convert("RGBA")

    card = layer("front_" + colour)
    for image, x, y in (
        (layer(f"number_{rank}_{colour}"), 85, 76),
        (layer((f"face_{rank}_" if rank in "jqk" else "icon_") + colour), 218, 328),
    ):
        card.alpha_composite(image, (x - image.width // 2, y - image.height // 2))
    return card


HANDS = (
    (21, ("blue", "k"), ("orange", "7"), ("green", "4")),
    (20, ("green", "q"), ("purple", "10")),
    (19, ("orange", "10"), ("blue", "9")),
    (18, ("purple", "10"), ("green", "8")),
    (17, ("blue", "9"), ("orange", "8")),
    (16, ("green", "9"), ("purple", "7")),
    ("pair_9", ("blue", "9"), ("orange", "9")),
    ("pair_10", ("purple", "10"), ("green", "10")),
    ("pair_j", ("orange", "j"), ("blue", "j")),
    ("pair_q", ("green", "q"), ("purple", "q")),
    ("pair_k", ("blue", "k"), ("orange", "k")),
)


def spread(cards, distance):
    """Cards side by side, the outer ones leaning outwards."""
    leans = [5 - 10 * place / (len(cards) - 1) for place in range(len(cards))]
    turned = [card.rotate(lean, Image.BICUBIC, expand=True) for card, lean in zip(cards, leans)]
    hand = Image.new("RGBA", (distance * (len(cards) - 1) + turned[0].width, turned[0].height))
    for place, (card, lean) in enumerate(zip(turned, leans)):
        hand.alpha_composite(card, (distance * place + (turned[0].width - card.width) // 2, 0 if lean else 4))
    return hand


def small_card(colour, rank):
    card = Image.open(f"{CONTENT}/cards/front.webp").convert("RGBA").resize((340, 440), Image.LANCZOS)
    number = Image.open(f"{CONTENT}/cards/number_{rank}_{colour}.webp").convert("RGBA")
    number = number.resize((number.width * 5 // 2, number.height * 5 // 2), Image.LANCZOS)
    card.alpha_composite(number, ((card.width - number.width) // 2, (card.height - number.height) // 2 - 12))
    return card


def hands():
    """A hand of each value that pays, small enough for a line of the rules."""
    for value, *cards in HANDS:
        hand = spread([small_card(*card) for card in cards], 328 if len(cards) == 2 else 296)
        sprite(f"cards/hand_{value}", hand, size=340)


def whole_hands():
    """The same for an event's window, where the cards are large enough to be those of the table."""
    for value, *cards in HANDS[:6]:
        hand = spread([whole_card(*card) for card in cards], 366 if len(cards) == 2 else 250)
        sprite(f"cards/whole_hand_{value}", hand, size=400)


def main():
    table()
    card_slot()
    deck_place()
    clouds()
    hands()
    whole_hands()
    render = os.path.join(os.environ.get("RENDERS", ""), "loading+castle.png")
    if os.path.exists(render):
        loading(Image.open(render))


if __name__ == "__main__":
    main()
