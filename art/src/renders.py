"""Makes sprites of Blender's pictures in the folder RENDERS: clears the haze round the shadows, cuts and shrinks them.

The frames of a coin and the levels of a building keep one common cut, so that one can take another's place.
"""
import glob
import os
import re

from PIL import Image, ImageChops

from draw import remember, sprite

SIZES = {'fx/coin': 128, 'kingdom_1': 400, 'chests': 300, 'icons/airship': 256}  # longer side of what is cut


SCALE = 0.8  # all buildings in one measure
FOOT = 320, 504  # where a building's middle stands on the ground in its 640 x 640 render


def clear(image):
    """Alpha below 16 % goes: the shadow catcher leaves a haze over the whole picture. Shadows fade before the edge."""
    alpha = image.getchannel('A').point(lambda value: max(0, round((value - 41) / 214 * 255)))
    fade = Image.new('L', image.size, 255)
    for x in range(64):
        fade.paste(round(x / 64 * 255), (image.width - 1 - x, 0, image.width - x, image.height))
    image.putalpha(ImageChops.multiply(alpha, fade))
    return image


def main():
    groups = {}
    for path in sorted(glob.glob(os.path.join(os.environ['RENDERS'], '*+*.png'))):
        address = os.path.basename(path)[:-4].replace('+', '/')
        if not address.startswith('loading/'):
            groups.setdefault(
                re.sub(r'_\d+$', '', address) if not address.startswith('chests') else address, []
            ).append((address, path))
    for group, members in groups.items():
        building = group.startswith('kingdom') and not group.endswith('island')
        images = [
            (address, clear(Image.open(path).convert('RGBA')) if building else Image.open(path).convert('RGBA'))
            for address, path in members
        ]
        boxes = [image.getchannel('A').point(lambda value: 255 if value > 8 else 0).getbbox() for _, image in images]
        box = (min(b[0] for b in boxes), min(b[1] for b in boxes), max(b[2] for b in boxes), max(b[3] for b in boxes))
        size = next(size for start, size in SIZES.items() if group.startswith(start)) - 2
        scale = size / max(box[2] - box[0], box[3] - box[1])
        if group.startswith('kingdom'):
            scale = SCALE if building else 1
        for address, image in images:
            cut = image.crop(box).resize(
                (round((box[2] - box[0]) * scale), round((box[3] - box[1]) * scale)), Image.LANCZOS
            )
            framed = Image.new('RGBA', (cut.width + 2, cut.height + 2))
            framed.paste(cut, (1, 1))
            sprite(address, framed, trim=False, quality=88)
            if building:
                remember(
                    address,
                    Pivot=[
                        round(((FOOT[0] - box[0]) * scale + 1) / framed.width, 4),
                        round(1 - ((FOOT[1] - box[1]) * scale + 1) / framed.height, 4),
                    ],
                )
            if address == 'fx/coin_0':
                sprite('icons/coin', image, size=200, quality=90)
            if address == 'chests/chest_4':
                sprite('icons/chest', image, size=230, quality=88)


main()
