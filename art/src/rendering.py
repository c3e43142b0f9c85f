"""What the scripts share that render pictures by Blender and cut them."""
import os
import subprocess
import sys

from PIL import Image


def render(script, out, *arguments, **settings):
    """Kind to whatever else runs; the settings go into the script's environment."""
    command = ["nice", "-n", "19", "blender", "-b", "-t", "3", "--python", script, "--", out, *arguments]
    subprocess.run(command, check=True, stdout=subprocess.DEVNULL, env={**os.environ, **settings})
    return Image.open(out).convert("RGBA")


def trimmed(picture, faintest):
    """Without its edges that are no more opaque than `faintest`."""
    return picture.crop(picture.getchannel("A").point(lambda value: 255 * (value > faintest)).getbbox())


def at_width(picture, width):
    return picture.resize((width, round(picture.height * width / picture.width)), Image.LANCZOS)


def wanted(pictures, folder):
    """The names among the program's arguments; without any, the pictures that are not there yet."""
    missing = [name for name in pictures if not os.path.exists(os.path.join(folder, name + ".png"))]
    return sys.argv[1:] or missing
