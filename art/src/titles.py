"""Words that are pictures: the titles of whole screens."""
import os
from math import cos, pi, sin

from PIL import ImageFont

from draw import ROOT, gradient, sprite, svg

FONT = os.path.join(ROOT, "content", "fonts", "LilitaOne.ttf")
EDGE = 40


def letters(text, size, radius, spacing):
    """Each letter with its place on an arc that rises in the middle; a radius of 0 is a straight line."""
    font = ImageFont.truetype(FONT, size)
    widths = [font.getlength(letter) + spacing for letter in text]
    along = -sum(widths) / 2
    for letter, width in zip(text, widths):
        angle = (along + width / 2) / radius if radius else 0
        x = radius * sin(angle) if radius else along + width / 2
        yield letter, x, radius * (1 - cos(angle)), angle * 180 / pi
        along += width


def title(address, text, size, colours, outlines, radius=0, spacing=2):
    """Outlines are (width, colour), the widest first; the first one casts the shadow."""
    places = list(letters(text, size, radius, spacing))
    width = int(2 * max(abs(x) for _, x, _, _ in places) + size * 1.2 + 2 * EDGE)
    height = int(max(y for _, _, y, _ in places) + size * 1.1 + 2 * EDGE)

    def layer(style, down=0):
        return "".join(
            f'<text transform="translate({width / 2 + x:.1f} {EDGE + size * 0.9 + y + down:.1f}) '
            f'rotate({angle:.2f})" '
            f'text-anchor="middle" font-family="Lilita One" font-size="{size}" {style}>{letter}</text>'
            for letter, x, y, angle in places
        )

    def outline(thickness, colour, more=""):
        return (
            f'fill="#{colour}" stroke="#{colour}" stroke-width="{thickness}" stroke-linejoin="round" {more}'
        )

    body = layer(outline(*outlines[0], 'opacity=".45"'), size * 0.09)
    for number, (thickness, colour) in enumerate(outlines):
        body += layer(outline(thickness, colour), size * 0.035 * (len(outlines) - number))
        body += layer(outline(thickness, colour))
    sprite(address, svg(width, height, body + layer('fill="url(#f)"'), gradient("f", *colours)))


def main():
    gold = ("fff0a0", "ffe27a", "ffc22e", "ffa91f")
    dark = ((62, "2a1170"), (26, "7d3a08"))
    title("titles/rewards", "REWARDS", 168, gold, dark, radius=1500, spacing=4)
    pink = ("ffe3ee", "ff9cc0", "ff5d93", "f53f7c")
    title(
        "titles/heart_hunt", "HEART HUNT", 150, pink, ((58, "2a1170"), (24, "8a0f45")), radius=1500, spacing=4
    )
    title("titles/plinko", "Plinko", 100, ("ffffff", "ffffff"), ((24, "2c1a4d"),))

    title("titles/battle", "Battle won!", 150, gold, dark, radius=1500, spacing=4)


if __name__ == "__main__":
    main()
