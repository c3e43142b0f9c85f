"""Rewards at the size of the give-out. The icons' package has them only small, so these come from its drawings."""
import json
import os

from draw import PACKAGES, picture, sprite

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


def main():
    with open(os.path.join(PACKAGES, 'fluent-emoji', 'package', 'icons.json')) as file:
        drawings = json.load(file)['icons']
    for name, drawing in REWARDS.items():
        body = drawings[drawing]['body']
        text = f'<svg xmlns="http://www.w3.org/2000/svg" width="32" height="32" viewBox="0 0 32 32">{body}</svg>'
        sprite(f'rewards/{name}', picture(text, 12), size=350)


main()
