"""Turns SVG texts and pictures into the game's sprites.

Every script here calls `sprite` for each picture. Nine-slice borders are given in the drawing's own
units and land, corrected for the trimming, in content/art/sprites.json.
"""
import functools
import io
import json
import os
import subprocess
import tempfile

from PIL import Image

ROOT = os.path.dirname(os.path.dirname(os.path.dirname(os.path.abspath(__file__))))
CONTENT = os.path.join(ROOT, "content", "art")
PACKAGES = os.environ.get("ART_PACKAGES", os.path.join(tempfile.gettempdir(), "art-packages"))
EMOJI = os.path.join(PACKAGES, "fluent-emoji-3d", "package", "assets")

SHADE = "#1c1040"
COLOURS = {  # of buttons: light, middle, dark, edge
    "green": ("b8f26b", "55c22e", "2f8f1c", "17520f"),
    "blue": ("8be0ff", "2e9bf0", "1a66c2", "0d336e"),
    "orange": ("ffe27a", "ff9f1a", "d0700c", "6e3203"),
    "red": ("ff9f8f", "f0433a", "b8222b", "5e0c17"),
    "violet": ("cfa8ff", "8a4bf0", "5b2abb", "2c0f66"),
    "grey": ("e6e8f4", "a9aec6", "7a7f9c", "3d4058"),
}


def svg(width, height, body, defs=""):
    return (
        f'<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="{width}" '
        f'height="{height}" viewBox="0 0 {width} {height}"><defs>{defs}</defs>{body}</svg>'
    )


def gradient(name, *colours, across=False):
    """Stops are spread evenly; a colour may be 'rrggbb', or 'rrggbb/opacity'."""
    stops = ""
    for number, colour in enumerate(colours):
        tone, _, opacity = colour.partition("/")
        stops += (
            f'<stop offset="{number / (len(colours) - 1):.3f}" stop-color="#{tone}" '
            f'stop-opacity="{opacity or 1}"/>'
        )
    return f'<linearGradient id="{name}" x2="{int(across)}" y2="{int(not across)}">{stops}</linearGradient>'


def rect(x, y, width, height, radius, fill, more=""):
    return f'<rect x="{x}" y="{y}" width="{width}" height="{height}" rx="{radius}" fill="{fill}" {more}/>'


def square_button(colour):
    """The square button that signs stand on, 120 x 126."""
    light, middle, dark, edge = COLOURS[colour]
    return svg(
        120,
        126,
        rect(3, 9, 114, 114, 32, SHADE, 'opacity=".28"')
        + rect(3, 3, 114, 114, 32, "#" + edge)
        + rect(9, 9, 102, 102, 27, "#" + dark)
        + rect(9, 9, 102, 94, 27, "url(#f)")
        + rect(18, 14, 84, 26, 13, "#fff", 'opacity=".33"'),
        gradient("f", light, middle),
    )


def picture(text, scale=1):
    """Renders an SVG text."""
    with tempfile.NamedTemporaryFile(
        "w", suffix=".svg", dir=PACKAGES
    ) as file:  # beside the pictures it may name
        file.write(text)
        file.flush()
        result = subprocess.run(
            ["rsvg-convert", "--unlimited", "-z", str(scale), file.name], check=True, capture_output=True
        )
    return Image.open(io.BytesIO(result.stdout)).convert("RGBA")


def emoji(code):
    """The 3D picture of a code point, e.g. '1fa99'."""
    path = os.path.join(EMOJI, code + ".webp")
    return Image.open(path if os.path.exists(path) else os.path.join(EMOJI, code + "-fe0f.webp")).convert(
        "RGBA"
    )


@functools.cache
def drawings():
    with open(os.path.join(PACKAGES, "fluent-emoji", "package", "icons.json")) as file:
        return json.load(file)["icons"]


def drawing(name):
    """A thing as flat SVG shapes, 32 x 32: sharp at any size."""
    return drawings()[name]["body"]


def coins_bag():
    """The bag that carries the crown of the coins; its own sign goes under the cloth of both sides."""
    bag = emoji("1f4b0")
    left, top, right, bottom = 98, 102, 158, 222
    size = (right - left, bottom - top)
    cloth = [bag.crop((x, top, x + 1, bottom)).resize(size) for x in (right, left - 1)]
    bag.paste(Image.composite(*cloth, Image.linear_gradient("L").rotate(90).resize(size)), (left, top))
    crown = (
        'd="M90 194H166L172 142L149 163L128 130L107 163L84 142z" stroke-width="11" stroke-linejoin="round"'
    )
    sign = (
        f'<path {crown} transform="translate(0 3)" fill="#ffe88a" stroke="#ffe88a" opacity=".4"/>'
        f'<path {crown} fill="#85494f" stroke="#85494f"/>'
    )
    bag.alpha_composite(picture(svg(*bag.size, sign)))
    return bag


def href(image):
    """The image as a link for <image xlink:href=...>."""
    import base64

    data = io.BytesIO()
    image.save(data, "PNG")
    return "data:image/png;base64," + base64.b64encode(data.getvalue()).decode()


def trimmed(image, edge=1):
    """Cuts what is empty away and leaves `edge` transparent pixels; also tells what was cut on the left and
    top."""
    box = image.getchannel("A").point(lambda alpha: 255 if alpha > 3 else 0).getbbox()
    result = Image.new("RGBA", (box[2] - box[0] + 2 * edge, box[3] - box[1] + 2 * edge))
    result.paste(image.crop(box), (edge, edge))
    return result, box[0] - edge, box[1] - edge


def remember(address, **fields):
    path = os.path.join(CONTENT, "sprites.json")
    known = {}
    if os.path.exists(path):
        with open(path) as file:
            known = json.load(file)
    known[address] = {**known.get(address, {}), **fields}
    with open(path, "w") as file:
        rows = [f"  {json.dumps(name)}: {json.dumps(known[name])}" for name in sorted(known)]
        file.write("{\n" + ",\n".join(rows) + "\n}\n")


def sprite(address, source, border=None, pivot=None, trim=True, size=None, quality=88, soft=False):
    """Saves a picture or an SVG text under its address. `size` bounds its longer side; a soft picture is kept
    at half its size, which nobody sees, and takes a quarter of the memory."""
    image = picture(source) if isinstance(source, str) else source
    left = top = 0
    width, height = image.size
    if trim:
        image, left, top = trimmed(image)
    if size and max(image.size) > size:
        image.thumbnail((size, size), Image.LANCZOS)
    if soft:
        image = image.resize((image.width // 2, image.height // 2), Image.LANCZOS)
        remember(address, Scale=2)
    if border:
        right, bottom = width - left - image.width, height - top - image.height
        remember(address, Border=[border[0] - left, border[1] - top, border[2] - right, border[3] - bottom])
    if pivot:
        remember(address, Pivot=pivot)
    path = os.path.join(CONTENT, address + ".webp")
    os.makedirs(os.path.dirname(path), exist_ok=True)
    image.save(path, "WEBP", quality=quality, method=6)
    if isinstance(source, str):  # flat drawings are often as small without loss
        exact = io.BytesIO()
        image.save(exact, "WEBP", lossless=True, quality=50, method=4)
        if len(exact.getvalue()) < 1.4 * os.path.getsize(path):
            with open(path, "wb") as file:
                file.write(exact.getvalue())
