"""Where the buildings of the kingdoms stand: what Blender's scripts and renders.py both need to know."""
from math import cos, radians, sin

UNIT = 70.4  # pixels of the screen to a unit of the islands
ELEVATION = 22  # degrees that the camera looks down
STEP = 2.7  # between the terraces
ISLAND_MIDDLE = 2.6  # in units above the lowest terrace: what the camera looks at
PLOTS = ((-3.7, 1.4, 1), (-3.4, -2.5, 0), (3.4, -2.5, 0), (3.7, 1.4, 1), (0, 5.5, 2))  # right, away, terrace
KINGDOMS = {  # land and buildings, cheapest first, each on the plot of its place here
    1: ("meadow", ("windmill", "market", "inn", "tower", "castle")),
    2: ("frost", ("longhall", "fishery", "igloo", "church", "lighthouse")),
    3: ("desert", ("tent", "bazaar", "house", "pyramid", "palace")),
    4: ("jungle", ("treehouse", "lodge", None, "idol", "temple")),  # a lagoon takes the third plot
    5: ("cloud", ("observatory", "well", "gate", "belfry", "castle")),
    6: ("coral", ("tavern", "hut", "ferry", "organ", "palace")),
    7: ("sweet", ("cottage", "kiosk", "gumball", "carousel", "cake")),
    8: ("savanna", ("hut", "drums", "lookout", "baobab", "lion")),
    9: ("woods", ("mushroom", "post", "tavern", "witch", "oak")),
    10: ("star", ("habitat", "radar", "greenhouse", "observatory", "rocket")),
}


def seen(right, away, up):
    """Right and up on the screen, in pixels from the middle of the lowest terrace."""
    angle = radians(ELEVATION)
    return right * UNIT, (away * sin(angle) + up * cos(angle)) * UNIT


def plot(kingdom, name):
    """Where a building stands, seen as above."""
    right, away, terrace = PLOTS[KINGDOMS[kingdom][1].index(name)]
    return seen(right, away, terrace * STEP)


def frame(name):
    """Width and height of a building's render, and how far above its ground the middle of the picture
    lies."""
    width, height = (
        (640, 760) if name in [buildings[-1] for _, buildings in KINGDOMS.values()] else (500, 540)
    )
    return width, height, (height / 2 - 110) / UNIT / cos(radians(ELEVATION))


def foot(address):
    """Where a building touches the ground in its render, e.g. of kingdom_2/lighthouse_3."""
    width, height, _ = frame(address.split("/")[1].rpartition("_")[0])
    return width / 2, height - 110
