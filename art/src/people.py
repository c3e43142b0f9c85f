"""Those who talk to the player, large enough to stand beside their words."""
from draw import drawing, sprite, svg

PEOPLE = {"king": "prince", "queen": "princess", "guard": "guard"}


def main():
    for name, source in PEOPLE.items():
        sprite(f"people/{name}", svg(512, 512, f'<g transform="scale(16)">{drawing(source)}</g>'))


if __name__ == "__main__":
    main()
