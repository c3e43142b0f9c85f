"""Makes every sound of the game again and reports how each measures."""

import sys
from concurrent.futures import ProcessPoolExecutor
from fractions import Fraction
from pathlib import Path

import numpy

import studio
from effects import EFFECTS

HERE = Path(__file__).parent
SOUNDS = HERE.parents[2] / "content" / "sounds"


def make_effect(name):
    sound = studio.master_effect(EFFECTS[name]())
    studio.save(sound, SOUNDS / f"{name}.ogg", quality=3)
    return report(name, sound, studio.loudness(sound, 0.2))


def make_music(path):
    abc = path.read_text()
    loop = studio.master_music(studio.play(abc), loop_length(abc))
    studio.save(loop, SOUNDS / "music" / f"{path.stem}.ogg", quality=2)
    return report(f"music/{path.stem}", loop, studio.loudness(loop)) + f"  seam {seam(loop):.3f}"


def loop_length(abc):
    """Bars of four beats, counted in the first voice between the repeat signs."""
    tempo = int(abc.split("Q:1/4=")[1].split()[0])
    tune = abc.split("|:")[1].split(":|")[0]
    bars = sum(line.count("|") for line in tune.splitlines() if not line.startswith("%")) + 1
    return Fraction(bars * 240, tempo)


def seam(loop):
    """The jump from the last sample to the first, beside the largest jump within the loop: above 1 it
    clicks."""
    return numpy.abs(loop[:, 0] - loop[:, -1]).max() / numpy.abs(numpy.diff(loop)).max()


def report(name, sound, loudness):
    length = numpy.shape(sound)[-1] / studio.RATE
    return f"{name:20} {length:6.2f} s  peak {numpy.abs(sound).max():.2f}  loudness {loudness:6.1f}"


def main():
    wanted = sys.argv[1:]
    chosen = [name for name in EFFECTS if not wanted or name in wanted]
    tunes = [
        path
        for path in sorted((HERE / "music").glob("*.abc"))
        if not wanted or f"music/{path.stem}" in wanted
    ]
    with ProcessPoolExecutor(4) as pool:
        for line in [*pool.map(make_effect, chosen), *pool.map(make_music, tunes)]:
            print(line)


if __name__ == "__main__":
    main()
