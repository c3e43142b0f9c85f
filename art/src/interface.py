"""The interface's family of panels, buttons, bars and marks, all for nine-slicing."""
from math import atan2, hypot, pi

from PIL import Image, ImageFilter

from draw import COLOURS, SHADE, gradient, picture, rect, sprite, square_button, svg

WOOD = (
    '<filter id="g" x="0" y="0" width="1" height="1">'
    '<feTurbulence type="fractalNoise" baseFrequency=".008 .15" numOctaves="3" seed="4"/>'
    '<feColorMatrix values="0 0 0 0 .3  0 0 0 0 .12  0 0 0 0 0  0 0 0 2.2 -.95"/>'
    '<feComposite in2="SourceGraphic" operator="in"/></filter>'
)


def buttons():
    for name, colours in COLOURS.items():
        button(name, *colours)
        round_button(name, *colours)
        if name != "grey":  # of what can't be pressed now
            pressed_button(name, *colours)
            sprite("ui/square_" + name, square_button(name), border=(42, 46, 42, 50), trim=False)
    close_button(*COLOURS["red"])


def button(name, light, middle, dark, edge):
    body = (
        rect(3, 9, 154, 134, 46, SHADE, 'opacity=".3"')
        + rect(3, 3, 154, 134, 46, "#" + edge)
        + rect(9, 9, 142, 122, 40, "#" + dark)
        + rect(9, 9, 142, 107, 40, "url(#f)")
        + rect(22, 15, 116, 31, 15.5, "#fff", 'opacity=".36"')
        + rect(10.5, 10.5, 139, 104, 38.5, "none", 'stroke="#fff" stroke-opacity=".28" stroke-width="3"')
    )
    defs = gradient("f", light, middle)
    sprite("ui/button_" + name, svg(160, 144, body, defs), border=(54, 60, 54, 66), trim=False)


def pressed_button(name, light, middle, dark, edge):
    body = (
        rect(3, 13, 154, 126, 46, "#" + edge)
        + rect(9, 19, 142, 114, 40, "#" + dark)
        + rect(9, 24, 142, 109, 40, "url(#f)", 'opacity=".82"')
        + rect(22, 30, 116, 28, 14, "#fff", 'opacity=".2"')
    )
    drawing = svg(160, 144, body, gradient("f", light, middle))
    sprite(f"ui/button_{name}_pressed", drawing, border=(54, 60, 54, 66), trim=False)


def round_button(name, light, middle, dark, edge):
    body = (
        '<circle cx="60" cy="65" r="57" fill="#1c1040" opacity=".28"/>'
        f'<circle cx="60" cy="60" r="57" fill="#{edge}"/>'
        f'<circle cx="60" cy="60" r="51" fill="#{dark}"/>'
        '<ellipse cx="60" cy="56" rx="51" ry="47" fill="url(#f)"/>'
        '<ellipse cx="60" cy="31" rx="33" ry="15" fill="#fff" opacity=".36"/>'
    )
    sprite("ui/round_" + name, svg(120, 126, body, gradient("f", light, middle)), trim=False)


def close_button(light, middle, dark, edge):
    body = (
        '<circle cx="54" cy="59" r="51" fill="#1c1040" opacity=".28"/>'
        '<circle cx="54" cy="54" r="51" fill="#fff"/>'
        f'<circle cx="54" cy="54" r="45" fill="#{dark}"/>'
        '<ellipse cx="54" cy="51" rx="45" ry="42" fill="url(#f)"/>'
        '<ellipse cx="54" cy="28" rx="28" ry="12" fill="#fff" opacity=".36"/>'
        f'<path d="M38 42l32 32M70 42L38 74" stroke="#{edge}" stroke-opacity=".5" stroke-width="13" '
        'stroke-linecap="round"/>'
        '<path d="M38 38l32 32M70 38L38 70" stroke="#fff" stroke-width="13" stroke-linecap="round"/>'
    )
    sprite("ui/close_button", svg(108, 114, body, gradient("f", light, middle)), trim=False)


def panels():
    body = (
        rect(4, 12, 312, 306, 62, SHADE, 'opacity=".32"')
        + rect(4, 4, 312, 306, 62, "#5a2c12")
        + rect(11, 11, 298, 292, 55, "url(#w)")
        + rect(11, 11, 298, 292, 55, "#fff", 'filter="url(#g)" opacity=".5"')
        + rect(16, 15, 288, 284, 51, "none", 'stroke="#ffdca6" stroke-width="5" opacity=".6"')
        + rect(36, 36, 248, 240, 36, "#6f3a18")
        + rect(41, 43, 238, 230, 32, "url(#p)")
        + rect(43, 45, 234, 18, 9, "#7a4a20", 'opacity=".13"')
    )
    defs = gradient("w", "e39a55", "9c5424") + gradient("p", "fff6df", "ffecc4") + WOOD
    sprite("ui/panel", svg(320, 320, body, defs), border=(92, 92, 92, 96), trim=False, quality=92)

    for name, line, back, shadow in (
        ("violet", "#1f0d5c", ("5238c9", "33208f"), rect(40, 41, 240, 20, 10, "#0d0438", 'opacity=".25"')),
        ("light", "#3d1f9e", ("ffffff", "ece4ff"), ""),
    ):
        body = (
            rect(4, 12, 312, 306, 62, SHADE, 'opacity=".35"')
            + rect(4, 4, 312, 306, 62, "#1f0d5c")
            + rect(11, 11, 298, 292, 55, "url(#f)")
            + rect(16, 15, 288, 284, 51, "none", 'stroke="#e2d2ff" stroke-width="5" opacity=".55"')
            + rect(32, 32, 256, 248, 40, line)
            + rect(37, 38, 246, 238, 36, "url(#b)")
            + shadow
        )
        defs = gradient("f", "a97bff", "5a2fd6") + gradient("b", *back)
        sprite("ui/panel_" + name, svg(320, 320, body, defs), border=(88, 88, 88, 92), trim=False, quality=92)


def rows():
    for name, light, dark, edge in (
        ("row", "fffaf0", "ffe3ad", "d39a5b"),
        ("row_violet", "7a5cf0", "5b3dd6", "2a1478"),
        ("row_light", "ffffff", "efe6ff", "b9a3ea"),
        ("row_gold", "fff0a8", "ffcf4d", "b87410"),
    ):
        body = (
            rect(2, 6, 116, 112, 30, SHADE, 'opacity=".18"')
            + rect(2, 2, 116, 112, 30, "#" + edge)
            + rect(6, 6, 108, 102, 26, "url(#f)")
        )
        defs = gradient("f", light, dark)
        sprite("ui/" + name, svg(120, 120, body, defs), border=(36, 36, 36, 42), trim=False)


def tooltip():
    body = (
        rect(3, 8, 114, 110, 34, SHADE, 'opacity=".3"')
        + rect(3, 3, 114, 110, 34, "#3a2a78")
        + rect(8, 8, 104, 100, 29, "url(#f)")
    )
    defs = gradient("f", "ffffff", "efe8ff")
    sprite("ui/tooltip", svg(120, 120, body, defs), border=(40, 40, 40, 46), trim=False)

    body = (
        '<path d="M4 0h56L36 36q-4 5-8 0z" fill="#3a2a78"/>'
        '<path d="M11 0h42L34 28q-2 3-4 0z" fill="#efe8ff"/>'
    )
    sprite("ui/tooltip_arrow", svg(64, 44, body), trim=False)


def table():
    """What hangs and floats around the table: countdowns, the next victim and the event's sign."""
    body = (
        rect(0, 0, 72, 44, 22, "#0f0730")
        + rect(3, 3, 66, 37, 18.5, "url(#f)")
        + rect(14, 5, 44, 9, 4.5, "#fff", 'opacity=".1"')
    )
    defs = gradient("f", "37246f", "1d0f4c")
    sprite("ui/countdown", svg(72, 44, body, defs), border=(23, 21, 23, 22), trim=False)

    body = (
        rect(2, 8, 116, 112, 26, SHADE, 'opacity=".35"')
        + rect(2, 2, 116, 112, 26, "#1f0d5c")
        + rect(7, 7, 106, 102, 21, "url(#e)")
        + rect(11, 11, 98, 94, 17, "url(#f)")
    )
    defs = gradient("e", "b79bff", "7a54ee") + gradient("f", "7150ea", "4a2bc4")
    sprite("ui/card_violet", svg(120, 120, body, defs), border=(34, 34, 34, 40), trim=False)


def tray():
    """The lower part of a screen, in the table's wood: it reaches from edge to edge and down to the floor."""
    body = (
        rect(-8, 8, 416, 420, 112, "#4a200c")
        + rect(-2, 14, 404, 414, 106, "url(#w)")
        + rect(-2, 14, 404, 414, 106, "#fff", 'filter="url(#g)" opacity=".5"')
        + rect(3, 18, 394, 410, 102, "none", 'stroke="#ffdca6" stroke-width="5" opacity=".7"')
        + rect(9, 46, 382, 400, 92, "#4a200c")
        + rect(13, 50, 374, 400, 88, "#ffc661")
        + rect(17, 54, 366, 400, 84, "#1f0d5c")
        + rect(20, 58, 360, 400, 81, "url(#b)")
    )
    defs = gradient("w", "eda763", "b4682f", "8f4a1e") + gradient("b", "5433cf", "3b1fa3", "2a1480") + WOOD
    sprite("ui/tray", svg(400, 320, body, defs), border=(130, 150, 130, 20), trim=False, quality=92)


def ribbons():
    for name, light, dark, tail, edge, line in (
        ("", "ff8474", "d92a4b", "b01f3e", "6b0f26", "ffd36b"),
        ("_violet", "b184ff", "6a34dc", "4f22b4", "240a66", "ffd36b"),
        ("_blue", "84dcff", "2486e0", "1763b4", "0b2f6b", "fff0b0"),
        ("_green", "b0ee6a", "45ad2a", "2f861d", "154a0c", "fff0b0"),
        ("_gold", "ffe98a", "ff9d1c", "d0700c", "6e3203", "fff8d8"),
    ):
        tails = (
            f'<path d="M9 58h120v100H9l30-50zM511 58H391v100h120l-30-50z" fill="#{tail}" stroke="#{edge}" '
            'stroke-width="8" stroke-linejoin="round"/>'
            f'<path d="M78 132l50 26v-26zM442 132l-50 26v-26z" fill="#{edge}"/>'
        )
        front = (
            rect(74, 22, 372, 122, 20, SHADE, 'opacity=".25"')
            + rect(74, 12, 372, 122, 20, "url(#r)", f'stroke="#{edge}" stroke-width="8"')
            + rect(84, 20, 352, 30, 12, "#fff", 'opacity=".2"')
            + f'<path d="M92 29h336M92 117h336" stroke="#{line}" stroke-width="6" stroke-linecap="round"/>'
        )
        body = tails + front
        defs = gradient("r", light, dark)
        sprite("ui/ribbon" + name, svg(520, 168, body, defs), border=(150, 60, 150, 70), trim=False)


def bars():
    body = (
        rect(2, 5, 116, 62, 31, "#fff", 'opacity=".16"')
        + rect(2, 2, 116, 62, 31, "#140a38")
        + rect(7, 7, 106, 52, 26, "#2a1d5e")
        + rect(7, 7, 106, 26, 13, "#0d0630", 'opacity=".55"')
    )
    sprite("ui/bar", svg(120, 68, body), border=(36, 33, 36, 34), trim=False)

    body = (
        rect(2, 5, 116, 62, 31, "#fff", 'opacity=".14"')
        + rect(2, 2, 116, 62, 31, "#3f1b08")
        + rect(8, 8, 104, 50, 25, "#0b2f28")
        + rect(8, 8, 104, 24, 12, "#041a16", 'opacity=".5"')
    )
    sprite("ui/bar_table", svg(120, 68, body), border=(36, 33, 36, 34), trim=False)

    for name, light, dark, edge in (
        ("gold", "ffe27a", "ff9f1a", "d0700c"),
        ("green", "c4f578", "4fbd2a", "2f8f1c"),
        ("blue", "93e4ff", "2590ea", "1a66c2"),
        ("red", "ffa294", "ee3f38", "b8222b"),
    ):
        body = (
            rect(0, 0, 72, 48, 24, "#" + edge)
            + rect(0, 0, 72, 44, 22, "url(#f)")
            + rect(14, 6, 44, 12, 6, "#fff", 'opacity=".48"')
        )
        defs = gradient("f", light, dark)
        sprite("ui/fill_" + name, svg(72, 48, body, defs), border=(26, 22, 26, 24), trim=False)

    body = (
        rect(2, 2, 156, 78, 39, SHADE, 'opacity=".78"')
        + rect(3.5, 3.5, 153, 75, 37.5, "none", 'stroke="#fff" stroke-opacity=".38" stroke-width="3.5"')
        + rect(12, 9, 136, 22, 11, "#fff", 'opacity=".08"')
    )
    sprite("ui/pill", svg(160, 84, body), border=(44, 41, 44, 41), trim=False)


def toggles():
    for state, light, dark, edge in (
        ("on", "b8f26b", "4cb829", "17520f"),
        ("off", "6b6f8c", "8f94b3", "33364f"),
    ):
        body = (
            rect(2, 2, 146, 76, 38, "#" + edge)
            + rect(8, 8, 134, 64, 32, "url(#f)")
            + rect(10, 10, 130, 24, 12, "#000", 'opacity=".14"')
        )
        defs = gradient("f", dark, light)
        sprite("ui/toggle_" + state, svg(150, 80, body, defs), border=(42, 39, 42, 39), trim=False)

    body = (
        rect(3, 7, 74, 74, 22, SHADE, 'opacity=".25"')
        + rect(3, 3, 74, 74, 22, "#17520f")
        + rect(9, 9, 62, 62, 17, "url(#f)")
        + '<path d="M22 41l13 14 24-28" fill="none" stroke="#fff" stroke-width="11" '
        'stroke-linecap="round" stroke-linejoin="round"/>'
    )
    sprite("ui/check_on", svg(80, 84, body, gradient("f", "b8f26b", "4cb829")), trim=False)

    body = (
        '<circle cx="40" cy="46" r="36" fill="#1c1040" opacity=".35"/>'
        '<circle cx="40" cy="40" r="37" fill="#4a4d68"/>'
        '<circle cx="40" cy="40" r="32" fill="url(#f)"/>'
        '<ellipse cx="40" cy="24" rx="20" ry="9" fill="#fff"/>'
    )
    sprite("ui/toggle_knob", svg(80, 86, body, gradient("f", "ffffff", "c9cde2")), trim=False)


def marks():
    body = (
        rect(2, 6, 60, 60, 30, SHADE, 'opacity=".3"')
        + rect(2, 2, 60, 60, 30, "#fff")
        + rect(7, 7, 50, 50, 25, "#b31426")
        + rect(7, 7, 50, 46, 23, "url(#f)")
        + rect(17, 11, 30, 11, 5.5, "#fff", 'opacity=".45"')
    )
    defs = gradient("f", "ff8578", "ef2d38")
    sprite("ui/badge", svg(64, 68, body, defs), border=(31, 31, 31, 35), trim=False)

    for name, top, bottom, edge, light, dark in (
        ("", "ffe27a", "e08a14", "6e3203", "7a5cf0", "4527b8"),
        ("_blue", "a8e8ff", "2e8ae0", "0d336e", "3f9df0", "1c5cc0"),
        ("_grey", "f0f1f8", "9499b6", "3d4058", "8d92b0", "666b8a"),
    ):
        body = (
            rect(3, 7, 154, 154, 38, SHADE, 'opacity=".3"')
            + rect(3, 3, 154, 154, 38, "#" + edge)
            + rect(8, 8, 144, 144, 33, "url(#o)")
            + rect(18, 18, 124, 124, 25, "#" + edge)
            + rect(22, 22, 116, 116, 21, "url(#f)")
            + rect(26, 26, 108, 34, 17, "#fff", 'opacity=".12"')
        )
        defs = gradient("o", top, bottom) + gradient("f", light, dark)
        sprite("ui/frame" + name, svg(160, 164, body, defs), border=(52, 62, 52, 54), trim=False)

    for state, light, dark, edge, height in (
        ("on", "fff6df", "ffecc4", "6f3a18", 0),
        ("off", "c98446", "96531f", "5a2c12", 12),
    ):
        body = (
            f'<path d="M4 110V{44 + height}q0-{40} 40-40h52q40 0 40 40V110z" fill="#{edge}"/>'
            f'<path d="M10 110V{44 + height}q0-34 34-34h52q34 0 34 34V110z" fill="url(#f)"/>'
        )
        defs = gradient("f", light, dark)
        sprite("ui/tab_" + state, svg(140, 110, body, defs), border=(50, 60, 50, 10), trim=False)

    body = (
        rect(2, 2, 116, 96, 28, "#6f3a18")
        + rect(7, 8, 106, 86, 23, "#fffdf6")
        + rect(7, 8, 106, 12, 6, "#7a4a20", 'opacity=".16"')
    )
    sprite("ui/input", svg(120, 100, body), border=(36, 36, 36, 36), trim=False)

    body = rect(0, 2, 200, 6, 3, "url(#f)")
    defs = gradient("f", "ffffff/0", "ffffff/.9", "ffffff/0", across=True)
    sprite("ui/divider", svg(200, 10, body, defs), trim=False)


def plain():
    """White shapes to be tinted."""
    sprite("ui/white", Image.new("RGBA", (8, 8), "white"), border=(2, 2, 2, 2), trim=False)
    sprite("ui/blank", Image.new("RGBA", (8, 8)), trim=False)
    sprite("ui/circle", svg(128, 128, '<circle cx="64" cy="64" r="62" fill="#fff"/>'), trim=False)

    body = '<circle cx="80" cy="80" r="70" fill="none" stroke="#fff" stroke-width="16"/>'
    sprite("ui/ring", svg(160, 160, body), trim=False)
    sprite("ui/rounded", svg(96, 96, rect(1, 1, 94, 94, 32, "#fff")), border=(36, 36, 36, 36), trim=False)

    body = '<path d="M1 64V27q0-26 26-26h42q26 0 26 26v37z" fill="#fff"/>'
    sprite("ui/rounded_top", svg(96, 64, body), border=(32, 32, 32, 4), trim=False)  # the head of a card

    body = rect(5, 5, 86, 86, 28, "none", 'stroke="#fff" stroke-width="8"')
    sprite("ui/rounded_line", svg(96, 96, body), border=(36, 36, 36, 36), trim=False)

    body = rect(0, 0, 8, 128, 0, "url(#f)")
    sprite("ui/gradient_down", svg(8, 128, body, gradient("f", "ffffff", "ffffff/0")), trim=False)

    sprite("ui/gradient_up", svg(8, 128, body, gradient("f", "ffffff/0", "ffffff")), trim=False)


def soft():
    """Light and shade."""
    shadow = Image.new("L", (128, 128))
    shadow.paste(150, (34, 34, 94, 94))
    shadow = shadow.filter(ImageFilter.GaussianBlur(13))
    sprite("ui/shadow", tinted(shadow, "#0d0630"), border=(58, 58, 58, 58), trim=False)
    sprite("ui/glow", tinted(radial(192, lambda r: max(0, 1 - r) ** 2.1), "white"), trim=False)


def spinner():
    """A ring that grows brighter along its way, with a round head."""
    ring = Image.new("L", (160, 160))
    for y in range(160):
        for x in range(160):
            distance, angle = hypot(x - 79.5, y - 79.5), atan2(y - 79.5, x - 79.5)
            share = angle / (2 * pi) % 1 if distance else 0
            ring.putpixel((x, y), int(255 * min(1, max(0, 10 - abs(distance - 66))) * share))
    whole = tinted(ring, "white")
    head = picture(svg(160, 160, '<circle cx="145.5" cy="79.5" r="9.5" fill="#fff"/>'))
    whole.alpha_composite(head)
    sprite("ui/spinner", whole, trim=False)


def radial(size, level):
    """A picture whose brightness is level(distance), with 0 in the middle and 1 at the edge."""
    middle = (size - 1) / 2
    distances = (hypot(x - middle, y - middle) / middle for y in range(size) for x in range(size))
    image = Image.new("L", (size, size))
    image.putdata([round(255 * min(1, level(distance))) for distance in distances])
    return image


def tinted(mask, colour):
    image = Image.new("RGBA", mask.size, colour)
    image.putalpha(mask)
    return image


def main():
    buttons()
    panels()
    rows()
    tooltip()
    table()
    tray()
    ribbons()
    bars()
    toggles()
    marks()
    plain()
    soft()
    spinner()


if __name__ == "__main__":
    main()
