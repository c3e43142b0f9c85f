"""Every sound effect, by its path below content/sounds.

Their notes stay within C, D, E, G and A, which fit each tune of the game at any moment.
"""

import numpy

from studio import cut, metal, mix, noise, notes, recording, times, tone, voice, whoosh

# General MIDI instruments
CELESTA, GLOCKENSPIEL, MARIMBA, XYLOPHONE, HARP = 8, 9, 12, 13, 46
TRUMPET, BRASS, BASSOON, KALIMBA = 56, 61, 70, 108

# The partials of a sword, each with its level
BLADE = ((1, 1), (1.47, 0.8), (2.09, 0.6), (2.56, 0.5))


def coin(number=0):
    return metal((2637, 3136, 2349, 3520, 2794)[number % 5], 0.28)


def coins(count, length, rising=False):
    """Coins that clink one after the other, a little unevenly."""
    random = numpy.random.default_rng(count)
    return mix(
        *(
            (
                length * (number + random.uniform(0, 0.6)) / count,
                random.uniform(0.5, 1),
                metal(2093 * 2 ** (number / count), 0.22) if rising else coin(number * 3),
            )
            for number in range(count)
        )
    )


def flicks(count, length):
    """Card edges that snap past a thumb, faster and faster."""
    return mix(
        *(
            (length * (number / count) ** 0.7, 0.5 + 0.5 * number / count, noise(0.035, 1500, 6000, number))
            for number in range(count)
        )
    )


def explosion(length=1.4):
    return mix(
        (0, 1.0, tone(110, 0.5, 32, (1, 0.4))),
        (0, 1.6, noise(length, 40, 900)),
        (0, 0.5, noise(0.25, 800, 5000, 2)),
        (0.12, 0.5, noise(length * 0.8, 100, 400, 3)),
    )


def whistle(length=0.45):
    """A bomb that comes nearer: its pitch falls while it swells."""
    swelling = numpy.exp(numpy.linspace(0, 7.5, len(times(length))))
    return tone(2100, length, 800, (1, 0.15)) * swelling


def propeller():
    air = whoosh(1.4, 280, 800, 450, loudest=0.35)
    return air * (1 + 0.7 * numpy.sin(numpy.linspace(0, 2 * numpy.pi * 26, len(air))))


def blade(pitch=1900):
    return mix(
        (0, 0.8, whoosh(0.22, 900, 5000, loudest=0.7)),
        (0.13, 0.35, metal(pitch, 0.5, BLADE)),
        (0.13, 0.5, noise(0.08, 1500, 7000)),
    )


def thud(pitch=150, length=0.16):
    return mix((0, 1, tone(pitch, length, pitch / 2)), (0, 0.5, noise(0.04, 200, 2500)))


def quack(pitch=310):
    return voice(0.16, pitch, pitch * 0.72, (950, 1700, 2800), rough=0.3)


def creak(length):
    """Old hinges: wood and iron that stick and slip."""
    return voice(length, 70, 130, (700, 1500, 2600), rough=0.7)


def leaves(length, seed=1):
    return mix(
        *(
            (length * n / 9, 0.4 + 0.6 * ((n * 7) % 5) / 5, noise(0.09, 2200, 7500, seed + n))
            for n in range(9)
        )
    )


EFFECTS = {
    # Buttons and panels
    "ui/tap": lambda: mix((0, 1, tone(720, 0.07, 430)), (0, 0.15, noise(0.01, 2000, 7000))),
    "ui/button": lambda: mix(
        (0, 1, tone(880, 0.1, 440, (1, 0.5))), (0, 0.5, tone(440, 0.1, 220)), (0, 0.35, tone(1760, 0.04))
    ),
    "ui/step": lambda: notes(MARIMBA, "gc'", 220),
    "ui/open": lambda: mix(
        (0, 0.8, whoosh(0.24, 700, 2800, loudest=0.3)), (0.02, 0.6, notes(KALIMBA, "eg", 320))
    ),
    "ui/close": lambda: mix(
        (0, 0.8, whoosh(0.26, 2400, 350, loudest=0.3)), (0.02, 0.5, tone(520, 0.12, 260))
    ),
    "ui/swap": lambda: whoosh(0.24, 900, 3000, 1500, loudest=0.5),
    "ui/hint": lambda: notes(KALIMBA, "ea", 240),
    "ui/unlock": lambda: mix(
        (0, 1, metal(1400, 0.12)),
        (0.08, 0.8, thud(300, 0.08)),
        (0.14, 0.6, notes(GLOCKENSPIEL, "gc'e'", 240)),
    ),
    "ui/clouds": lambda: mix(
        (0, 1, whoosh(1.3, 300, 900, 450, loudest=0.4)), (0.3, 0.4, whoosh(0.9, 1200, 2600, 900))
    ),
    "ui/announce": lambda: mix(
        (0, 0.5, whoosh(0.35, 500, 4000, loudest=0.9)),
        (0.25, 1, cut(notes(BRASS, "[Gc]z/[Gc]/[ceg]6", 170), 0.95)),
    ),
    # Cards
    "cards/deal": lambda: whoosh(0.17, 1400, 4200, 2600, loudest=0.35, width=0.6),
    "cards/land": lambda: mix((0, 1, thud(190, 0.08)), (0, 0.8, noise(0.05, 900, 5000))),
    "cards/shuffle": lambda: mix((0, 1, flicks(22, 0.6)), (0.62, 1.2, thud(170, 0.1))),
    "cards/fold": lambda: mix(
        (0, 0.8, flicks(6, 0.2)), (0.1, 0.8, whoosh(0.3, 2600, 700)), (0.3, 0.8, thud(160, 0.1))
    ),
    "cards/bust": lambda: mix(
        (0, 1, tone(392, 0.42, 262, (0.6, 1, 0.6, 0.3)) * numpy.linspace(0.3, 2, len(times(0.42)))),
        (0, 0.3, voice(0.4, 392, 262, (600, 1000, 2400))),
    ),
    "cards/pair": lambda: mix(
        (0, 0.6, whoosh(0.25, 800, 3500)),
        (0.12, 0.7, notes(HARP, "CEGceg", 260)),
        (0.12, 1.1, notes(CELESTA, "cegc'e'g'", 260)),
    ),
    # Coins
    "coins/one": coin,
    "coins/few": lambda: coins(4, 0.25),
    "coins/many": lambda: coins(12, 0.65),
    "coins/rain": lambda: coins(26, 1.1),
    "coins/count": lambda: coins(9, 0.6, rising=True),
    # Energy, shields and crowns
    "energy/gain": lambda: mix(
        (0, 0.5, tone(500, 0.2, 1900, (1, 0.3))), (0.1, 0.7, notes(CELESTA, "e'a'", 300))
    ),
    "energy/pair": lambda: mix(
        (0, 0.5, tone(330, 0.45, 2000, (1, 0.4, 0.2))), (0.1, 0.9, notes(CELESTA, "gc'e'g'[c'c'']2", 260))
    ),
    "energy/jump": lambda: mix(
        (0, 0.8, tone(260, 0.3, 1100, (1, 0.4))), (0.2, 0.8, notes(CELESTA, "c'e'g'", 320))
    ),
    "shield/gain": lambda: mix((0, 0.7, thud(220)), (0, 0.6, metal(880, 0.45))),
    "shield/pair": lambda: mix(
        (0, 0.7, thud(200)), (0, 0.6, metal(784, 0.4)), (0.2, 0.8, thud(220)), (0.2, 0.7, metal(1047, 0.7))
    ),
    "shield/merge": lambda: mix(
        (0, 0.6, whoosh(0.4, 400, 3000, loudest=0.9)),
        (0.34, 1, thud(170, 0.25)),
        (0.34, 0.8, metal(1175, 0.9)),
    ),
    "crown/fly": lambda: notes(GLOCKENSPIEL, "gac'd'e'g'", 320),
    # Wins and losses
    "win/small": lambda: notes(XYLOPHONE, "[ce][eg][gc']2", 200),
    "win/big": lambda: mix(
        (0, 0.9, cut(notes(BRASS, "[EG][Gc][ce]z[egc']6", 190), 1.3)), (0.3, 0.35, coins(16, 0.8))
    ),
    "win/twentyone": lambda: mix(
        (0, 0.9, notes(GLOCKENSPIEL, "c'e'g'c''z[g'c'']3", 250)),
        (0, 0.8, cut(notes(TRUMPET, "ceg[ec']z[egc']5", 250), 1.2)),
        (0.35, 0.25, coins(14, 0.7)),
    ),
    "win/complete": lambda: mix(
        (0, 1, cut(notes(BRASS, "[Gc]2[Gc][Gc][Ad]2[ce]2[eg]8", 260), 1.6)),
        (0.6, 0.5, notes(HARP, "cegc'e'g'c''", 360)),
    ),
    "win/prize": lambda: mix(
        (0, 0.8, notes(HARP, "Gceg", 300)), (0.18, 0.8, notes(GLOCKENSPIEL, "c'[e'g']3", 260))
    ),
    "win/missed": lambda: cut(notes(BASSOON, "G2E2C4", 260), 0.8),
    # Bars, chests and the shop
    "progress/fill": lambda: mix(
        (0, 0.7, notes(MARIMBA, "CDEGAcde", 420)), (0, 0.8, notes(XYLOPHONE, "cdegac'd'e'", 420))
    ),
    "chest/open": lambda: mix(
        (0, 0.5, thud(130, 0.2)),
        (0, 0.5, metal(1400, 0.12)),
        (0.02, 0.7, notes(HARP, "CEGAcegac'e'", 380)),
        (0.02, 1, notes(CELESTA, "cegac'e'g'a'c''e''", 380)),
    ),
    "chest/card": lambda: mix(
        (0, 0.7, whoosh(0.18, 1200, 4000)), (0.1, 0.7, notes(GLOCKENSPIEL, "e'g'", 300))
    ),
    "chest/bag": lambda: mix((0, 1, leaves(0.2, 40)), (0.15, 0.5, coins(6, 0.3))),
    "shop/purchase": lambda: cut(recording("perc_till"), 1.3),
    # Building
    "build/hammer": lambda: mix(
        *((start, 1, mix((0, 0.8, thud(240, 0.1)), (0, 0.7, metal(1250, 0.12)))) for start in (0, 0.17, 0.34))
    ),
    "build/rise": lambda: mix(
        (0, 0.7, tone(180, 0.35, 560, (1, 0.3))),
        (0.28, 1, thud(140, 0.2)),
        (0.3, 0.6, notes(MARIMBA, "ceg", 320)),
        (0.3, 0.9, notes(XYLOPHONE, "c'e'g'", 320)),
    ),
    "build/travel": lambda: whoosh(0.8, 300, 1800, 500, loudest=0.45),
    # The raid from the air
    "raid/radio": lambda: mix(
        (0, 0.25, noise(0.3, 900, 3000)),
        (0.08, 0.5, tone(1175, 0.09)),
        (0.2, 0.5, tone(1568, 0.16)),
        (0.36, 0.2, noise(0.2, 900, 3000)),
    ),
    "raid/airship": propeller,
    "raid/drop": whistle,
    "raid/explosion": explosion,
    "raid/shielded": lambda: mix(
        (0, 0.7, explosion(0.6)), (0, 0.8, metal(784, 0.9)), (0.02, 0.4, metal(1175, 0.6))
    ),
    "raid/armageddon": lambda: mix(
        (0, 0.8, explosion(0.9)), (0.28, 0.8, explosion(0.8)), (0.55, 1.1, explosion(1.2))
    ),
    # Gates and their dragon
    "gate/open": lambda: mix(
        (0, 1, thud(110, 0.2)), (0.05, 0.6, creak(0.8)), (0.4, 0.6, notes(HARP, "Ace", 300))
    ),
    "gate/roar": lambda: mix(
        (0, 1, voice(1.1, 105, 62, (320, 720, 1500), rough=0.9)),
        (0, 0.3, whoosh(1.1, 500, 900, 300, loudest=0.3)),
    ),
    # The duck hunt
    "hunt/shot": lambda: mix((0, 1, tone(480, 0.09, 110)), (0, 1, noise(0.12, 500, 5000))),
    "hunt/quack": lambda: mix((0, 1, quack()), (0.17, 0.8, quack(280))),
    "hunt/catch": lambda: mix((0, 0.8, quack(360)), (0.1, 0.9, notes(GLOCKENSPIEL, "c'e'g'", 300))),
    "hunt/dive": lambda: mix((0, 0.7, tone(620, 0.22, 190)), (0.16, 0.6, noise(0.2, 500, 2600))),
    "hunt/lamp": lambda: mix(
        *((0.03 * n, 0.8 - 0.1 * n, metal(2500 + 570 * ((n * 3) % 5), 0.2)) for n in range(6))
    ),
    # Reels
    "slot/spin": lambda: mix(
        (0, 0.8, thud(260, 0.1)), (0.06, 0.7, whoosh(0.7, 400, 2200, 1600, loudest=0.4))
    ),
    "slot/tick": lambda: mix((0, 1, tone(1320, 0.035, 1100)), (0, 0.5, noise(0.02, 1500, 6000))),
    "slot/stop": lambda: mix(
        (0, 0.8, thud(260, 0.1)), (0, 0.7, tone(1040, 0.1, 520)), (0, 0.6, metal(1568, 0.2))
    ),
    # The ball board
    "plinko/ping": lambda: metal(1319, 0.2, ((1, 1), (2.76, 0.25))),
    "plinko/bonus": lambda: notes(CELESTA, "g'c''", 300),
    "plinko/bucket": lambda: mix((0, 0.8, tone(330, 0.14, 200)), (0.06, 0.7, notes(XYLOPHONE, "ceg", 300))),
    # Battles
    "battle/slash": blade,
    "battle/slashes": lambda: mix((0, 1, blade(1700)), (0.2, 1, blade(2150)), (0.36, 0.8, thud(120, 0.25))),
    "battle/clink": lambda: metal(1760, 0.3, BLADE),
    "battle/hit": lambda: mix(
        (0, 0.4, whoosh(0.14, 700, 2200, loudest=0.8)),
        (0.1, 1, thud(130, 0.2)),
        (0.1, 0.7, noise(0.1, 300, 2500)),
    ),
    "battle/fire": lambda: mix(
        (0, 1, whoosh(0.8, 250, 1400, 500, loudest=0.25, width=0.8)), (0.1, 0.3, leaves(0.5, 60))
    ),
    "battle/leaves": lambda: leaves(0.22),
    "battle/dig": lambda: mix(
        (0, 0.8, thud(120, 0.14)), (0.02, 1, noise(0.2, 400, 2800)), (0.14, 0.7, leaves(0.25, 20))
    ),
    "battle/defeat": lambda: mix((0, 0.7, tone(740, 0.4, 150, (1, 0.4))), (0.3, 0.5, noise(0.25, 500, 3000))),
}
