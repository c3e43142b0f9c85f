"""Rewards at the size of the give-out. The icons' package has them only small, so these come from its drawings."""
import json
import os

from draw import PACKAGES, emoji, href, picture, sprite, svg, trimmed

REWARDS = {
    'shield': 'shield',
    'crown': 'crown',
    'medal': 'sports-medal',
    'gem': 'gem-stone',
    'ticket': 'admission-tickets',
    'star': 'star',
    'key': 'key',
    'pick': 'pick',
    'swords': 'crossed-swords',
    'card': 'joker',
}


def balls():
    """Three balls of an event, the nearest in front."""
    places = (('1f7e1', 0, 36, 168), ('1f535', 180, 0, 156), ('1f534', 94, 102, 200))
    return svg(
        350,
        310,
        ''.join(
            f'<image x="{x}" y="{y}" width="{size}" height="{size}" xlink:href="{href(trimmed(emoji(code))[0])}"/>'
            for code, x, y, size in places
        ),
    )


def main():
    with open(os.path.join(PACKAGES, 'fluent-emoji', 'package', 'icons.json')) as file:
        drawings = json.load(file)['icons']
    for name, drawing in REWARDS.items():
        body = drawings[drawing]['body']
        text = f'<svg xmlns="http://www.w3.org/2000/svg" width="32" height="32" viewBox="0 0 32 32">{body}</svg>'
        sprite(f'rewards/{name}', picture(text, 12), size=350)
    sprite('rewards/balls', balls())


main()
