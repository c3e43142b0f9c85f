"""Those who talk to the player, large enough to stand beside their words."""
import json
import os

from draw import PACKAGES, sprite, svg

PEOPLE = {"king": "prince", "queen": "princess", "guard": "guard"}


def main():
    with open(os.path.join(PACKAGES, "fluent-emoji", "package", "icons.json")) as file:
        icons = json.load(file)["icons"]
    for name, icon in PEOPLE.items():
        sprite(f"people/{name}", svg(512, 512, f'<g transform="scale(16)">{icons[icon]["body"]}</g>'))


main()
