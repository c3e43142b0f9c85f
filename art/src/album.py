"""The album's pictures: one light, one ground and one frame for every set in album.txt."""
import random

from draw import emoji, gradient, href, picture, rect, sprite, svg, trimmed

GOLD = ('fffbe0', 'ffd04a', 'f07a1c')
DEFS = (
    '<radialGradient id="air" cx=".3" cy="0" r="1.15"><stop stop-color="#{}"/><stop offset=".46" stop-color="#{}"/>'
    '<stop offset="1" stop-color="#{}"/></radialGradient>'
    + gradient('ground', '{}', '{}', '{}')
    + gradient('ray', 'ffffff/.5', 'ffffff/0')
    + '<filter id="far" x="-.2" y="-.2" width="1.4" height="1.4"><feGaussianBlur stdDeviation="2"/></filter>'
    '<filter id="soft" x="-.5" y="-.5" width="2" height="2"><feGaussianBlur stdDeviation="6"/></filter>'
    '<filter id="hero" x="-.2" y="-.2" width="1.4" height="1.4"><feGaussianBlur in="SourceAlpha" stdDeviation="5"/>'
    '<feColorMatrix values="0 0 0 0 1 0 0 0 0 1 0 0 0 0 1 0 0 0 .9 0" result="halo"/>'
    '<feGaussianBlur in="SourceAlpha" stdDeviation="5"/><feOffset dy="9"/>'
    '<feColorMatrix values="0 0 0 0 .05 0 0 0 0 .07 0 0 0 0 .3 0 0 0 .4 0" result="shade"/>'
    '<feMerge><feMergeNode in="halo"/><feMergeNode in="shade"/><feMergeNode in="SourceGraphic"/></feMerge></filter>'
)


def thing(code, x, foot, size, more):
    """A picture that stands on `foot`, its longer side `size`."""
    image = trimmed(emoji(code))[0]
    wide, high = (side * size / max(image.size) for side in image.size)
    return (
        f'<image x="{x - wide / 2:.1f}" y="{foot - high:.1f}" width="{wide:.1f}" height="{high:.1f}" '
        f'xlink:href="{href(image)}" {more}/>'
    )


def card(ground, air, scenery, code, seed, golden):
    chance = random.Random(seed)
    body = '<rect width="272" height="262" fill="url(#air)"/>'
    for x, wide in ((20, 34), (84, 18), (140, 44), (216, 22)):  # the light, from the upper left
        body += f'<path d="M{x} -20h{wide}l130 290h-{wide}z" fill="url(#ray)" filter="url(#far)"/>'
    for angle in range(0, 360, 24) if golden else ():
        body += (
            f'<path d="M0 0L-22 -260H22z" transform="translate(136 130) rotate({angle})" '
            'fill="#fff" opacity=".4" filter="url(#far)"/>'
        )
    body += '<ellipse cx="136" cy="272" rx="190" ry="66" fill="url(#ground)"/>'
    far = 'filter="url(#far)" opacity=".85"'
    body += thing(scenery[0], 232, 216, chance.randint(104, 138), far)
    body += thing(scenery[1], 38, 224, chance.randint(62, 96), far)
    for _ in range(12):  # bubbles, snow, dust
        x = chance.choice((chance.uniform(8, 66), chance.uniform(206, 264)))
        body += (
            f'<circle cx="{x:.0f}" cy="{chance.uniform(10, 190):.0f}" r="{chance.choice((2, 3, 4, 7))}" '
            'fill="#fff" fill-opacity=".35" stroke="#fff" stroke-opacity=".8"/>'
        )
    body += '<ellipse cx="136" cy="232" rx="74" ry="13" fill="#0c1450" opacity=".4" filter="url(#soft)"/>'
    body += thing(code, 136, 234, 204, 'filter="url(#hero)"')
    body += (
        '<rect x="-6" y="-6" width="284" height="274" rx="26" fill="none" stroke="#0a145a" stroke-opacity=".5" '
        'stroke-width="18" filter="url(#soft)"/>'
    )
    return svg(272, 262, body, DEFS.format(*air, *ground, ground[1]))


def frames():
    """What lies round a picture, 300 x 392: the calm white card, the golden one, and the hole that waits for either."""
    for name, edge, top, low, plate, line in (
        ('card', 'b9a8e6', 'ffffff', 'efe8ff', 'e4daff', 'ffffff'),
        ('card_gold', 'a8560c', 'fff6c0', 'ffb52e', 'fff0b0', 'fffbe6'),
    ):
        body = (
            rect(2, 8, 296, 382, 34, '#1c1040', 'opacity=".3"')
            + rect(2, 2, 296, 382, 34, '#' + edge)
            + rect(6, 6, 288, 372, 30, 'url(#f)')
            + rect(8, 8, 284, 368, 28, 'none', f'stroke="#{line}" stroke-width="4" opacity=".9"')
            + rect(16, 282, 268, 58, 22, '#' + plate)
        )
        sprite('album/' + name, svg(300, 392, body, gradient('f', top, low)), trim=False)
    hole = (
        rect(2, 2, 296, 388, 34, '#fff', 'opacity=".16"')
        + rect(4, 2, 292, 384, 33, '#1a1050', 'opacity=".62"')
        + rect(14, 14, 272, 262, 24, '#0c0630', 'opacity=".5"')
        + '<text x="150" y="196" font-family="Lilita One" font-size="150" text-anchor="middle" fill="#fff" opacity=".2">?</text>'
    )
    sprite('album/card_empty', svg(300, 392, hole), trim=False)
    back = (
        rect(2, 8, 296, 382, 34, '#1c1040', 'opacity=".3"')
        + rect(2, 2, 296, 382, 34, '#3a1a98')
        + rect(7, 7, 286, 370, 30, 'url(#f)')
        + rect(18, 18, 264, 348, 22, 'none', 'stroke="#ffd04a" stroke-width="6"')
        + f'<image x="75" y="117" width="150" height="150" xlink:href="{href(emoji("2b50"))}"/>'
    )
    sprite('album/card_back', svg(300, 392, back, gradient('f', '9a63ff', '5a2bd0')), trim=False)


def cover(name, ground, air, scenery, heroes):
    """A set's cover: its golden card's picture between two others, 360 x 300."""
    body = '<g clip-path="url(#c)"><rect width="360" height="300" fill="url(#air)"/>'
    for angle in range(0, 360, 24):
        body += (
            f'<path d="M0 0L-30 -360H30z" transform="translate(180 150) rotate({angle})" fill="#fff" opacity=".16"/>'
        )
    body += '<ellipse cx="180" cy="310" rx="250" ry="74" fill="url(#ground)"/>'
    far = 'filter="url(#far)" opacity=".85"'
    body += thing(scenery[0], 318, 246, 130, far) + thing(scenery[1], 40, 250, 96, far)
    body += thing(heroes[1], 88, 262, 130, 'filter="url(#hero)"') + thing(
        heroes[2], 272, 262, 130, 'filter="url(#hero)"'
    )
    body += thing(heroes[0], 180, 274, 200, 'filter="url(#hero)"') + '</g>'
    frame = rect(5, 5, 350, 290, 36, 'none', 'stroke="#a8560c" stroke-width="10"') + rect(
        5, 5, 350, 290, 36, 'none', 'stroke="#ffd04a" stroke-width="6"'
    )
    defs = (
        DEFS.format(*air, *ground, ground[1])
        + '<clipPath id="c"><rect x="5" y="5" width="350" height="290" rx="36"/></clipPath>'
    )
    sprite(f'album/{name}', picture(svg(360, 300, body + frame, defs)), trim=False)


if __name__ == '__main__':
    frames()
    for line in open('album.txt'):
        if line.startswith('#'):
            continue
        name, *words = line.split()
        ground, air, other, scenery, things = words[:2], words[2:5], words[5:8], words[8:10], words[10:]
        for number, word in enumerate(things, 1):
            light = {'*': other, '!': GOLD}.get(word[-1], air)
            drawing = card(ground, light, scenery, word.rstrip('*!'), number, word[-1] == '!')
            sprite(f'album/{name}_{number}', picture(drawing), trim=False)
        golden = next(word for word in things if word[-1] == '!')
        others = [word for word in things if word != golden]
        cover(name, ground, air, scenery, [word.rstrip('*!') for word in (golden, others[0], others[1])])
