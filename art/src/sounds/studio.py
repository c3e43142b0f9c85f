"""The tools behind every sound: raw material, layering, and the mastering that makes all of them equally
loud.

A sound is a numpy array of samples between -1 and 1; times are in seconds, pitches in hertz.
"""

import os
import subprocess
import tempfile
from pathlib import Path

import numpy

RATE = 44100
SOUNDFONT = Path("/usr/share/sounds/sf3/MuseScore_General_Lite.sf3")
RECORDINGS = Path(os.environ.get("RECORDINGS", "/usr/share/sonic-pi/samples"))

# The balance between sounds belongs to the volumes in content/config/sounds, so every file is equally loud.
EFFECT_LOUDNESS = -22.0
MUSIC_LOUDNESS = -21.0
HIGHEST_PEAK = 0.84
LONGEST_EFFECT = 1.5


# Raw material


def times(length):
    return numpy.arange(int(length * RATE)) / RATE


def tone(pitch, length, end_pitch=None, overtones=(1.0,)):
    """A struck note that dies away, sliding to `end_pitch` if there is one."""
    time = times(length)
    slide = numpy.geomspace(pitch, end_pitch or pitch, len(time))
    phase = 2 * numpy.pi * numpy.cumsum(slide) / RATE
    wave = sum(level * numpy.sin(phase * (number + 1)) for number, level in enumerate(overtones))
    return wave * numpy.exp(-5 * time / length)


def metal(pitch, length, partials=((1, 1.0), (1.51, 0.6), (2.42, 0.35), (3.18, 0.2))):
    """A struck piece of metal: its partials are out of tune with each other, and the high ones die first."""
    time = times(length)
    return sum(
        level * numpy.sin(2 * numpy.pi * pitch * ratio * time) * numpy.exp(-6 * ratio**0.5 * time / length)
        for ratio, level in partials
    )


def noise(length, low, high, seed=1):
    """A burst of noise between two pitches that dies away."""
    time = times(length)
    return band(numpy.random.default_rng(seed).normal(0, 0.5, len(time)), low, high) * numpy.exp(
        -5 * time / length
    )


def whoosh(length, *pitches, loudest=0.5, width=0.5, seed=1):
    """Air rushing past: noise whose colour moves through `pitches`, loudest at that share of the length."""
    frame, step = 1024, 256
    count = int(length * RATE) // step + 4
    source = numpy.random.default_rng(seed).normal(0, 1, count * step + frame)
    frequencies = numpy.fft.rfftfreq(frame, 1 / RATE)[1:]
    result = numpy.zeros_like(source)
    for number in range(count):
        place = number / count * (len(pitches) - 1)
        middle = numpy.exp(numpy.interp(place, range(len(pitches)), numpy.log(pitches)))
        spectrum = numpy.fft.rfft(source[number * step : number * step + frame] * numpy.hanning(frame))
        spectrum[0] = 0
        spectrum[1:] *= (
            numpy.exp(-(numpy.log(frequencies / middle) ** 2) / (2 * width**2)) / middle**0.5 * 30
        )
        result[number * step : number * step + frame] += numpy.fft.irfft(spectrum, frame) * numpy.hanning(
            frame
        )
    place = numpy.linspace(0, 1, len(result))
    swell = numpy.interp(place, (0, loudest, 1), (0, 1, 0)) ** 2
    return result * swell


def voice(length, pitch, end_pitch, formants, rough=0.0, seed=1):
    """An animal's call: a buzz shaped by the resonances of a throat, `rough` between 0 and 1."""
    time = times(length)
    wobble = 1 + rough * 0.3 * band(numpy.random.default_rng(seed).normal(0, 4, len(time)), 5, 60)
    phase = numpy.cumsum(numpy.geomspace(pitch, end_pitch, len(time)) * wobble) / RATE
    buzz = 2 * (phase % 1) - 1
    call = sum(band(buzz, formant * 0.8, formant * 1.25) for formant in formants)
    return call * numpy.sin(numpy.pi * numpy.linspace(0, 1, len(time)) ** 0.6)


def recording(name, start=0.0, length=None, speed=1.0):
    """A recorded sound out of the samples package."""
    command = ["sox", RECORDINGS / f"{name}.flac", "-t", "f32", "-r", str(RATE), "-c", "1", "-"]
    command += ["speed", str(speed), "trim", str(start), *([str(length)] if length else [])]
    return numpy.frombuffer(subprocess.run(command, check=True, capture_output=True).stdout, "<f4").astype(
        float
    )


def play(abc, room=0.3):
    """Plays a tune written in abc: one row of samples for the left ear, one for the right."""
    with tempfile.TemporaryDirectory() as folder:
        source, score, result = (Path(folder) / name for name in ("tune.abc", "tune.mid", "tune.raw"))
        source.write_text(abc)
        subprocess.run(["abc2midi", source, "-o", score], check=True, capture_output=True)
        subprocess.run(
            ["fluidsynth", "-ni", "-g", "0.4", "-r", str(RATE), "-T", "raw", "-O", "float", "-F", result]
            + ["-o", f"synth.reverb.room-size={room}", "-o", f"synth.reverb.level={room}", SOUNDFONT, score],
            check=True,
            capture_output=True,
        )
        return numpy.fromfile(result, "<f4").astype(float).reshape(-1, 2).T


def notes(instrument, tune, tempo=150):
    """A few notes of one General MIDI instrument, in sixteenths."""
    return play(f"X:1\nM:none\nL:1/16\nQ:1/4={tempo}\nK:C\n%%MIDI program {instrument}\n{tune}\n").mean(
        axis=0
    )


# Layering


def band(sound, low, high):
    """Keeps what lies between two pitches."""
    frequencies = numpy.fft.rfftfreq(len(sound), 1 / RATE)[1:]
    spectrum = numpy.fft.rfft(sound)
    spectrum[0] = 0
    spectrum[1:] /= numpy.sqrt((1 + (low / frequencies) ** 6) * (1 + (frequencies / high) ** 6))
    return numpy.fft.irfft(spectrum, len(sound))


def mix(*layers):
    """Lays sounds over each other. Each layer is (start, volume, sound); at the same volume they are equally
    loud."""
    result = numpy.zeros(max(int(start * RATE) + len(sound) for start, _, sound in layers))
    for start, volume, sound in layers:
        first = int(start * RATE)
        result[first : first + len(sound)] += volume * sound / 10 ** (loudness(sound, 0.2) / 20)
    return result


def cut(sound, length):
    """Ends a sound early, fading its last third."""
    sound = sound[: int(length * RATE)]
    place = numpy.linspace(0, 1, len(sound))
    return sound * numpy.clip(3 * (1 - place), 0, 1)


# Mastering


def loudness(sound, window=None):
    """How loud people hear a sound, in LUFS (ITU-R BS.1770): on the whole, or in its loudest `window`
    seconds."""
    power = numpy.atleast_2d(heard(sound) ** 2).sum(axis=0)
    if window:
        size = int(window * RATE)
        sums = numpy.cumsum(numpy.concatenate((numpy.zeros(size), power, numpy.zeros(size))))
        mean = (sums[size:] - sums[:-size]).max() / size
    else:
        mean = power.mean()
    return -0.691 + 10 * numpy.log10(max(mean, 1e-12))


def heard(sound):
    """Weighs each pitch as BS.1770 has it: treble counts for more, the lowest bass for nothing."""
    z = numpy.exp(-2j * numpy.pi * numpy.fft.rfftfreq(numpy.shape(sound)[-1], 1 / RATE) / RATE)
    k, q, high = numpy.tan(numpy.pi * 1681.97 / RATE), 0.70718, 10 ** (4 / 20)
    middle = high**0.49967
    shelf = (
        (high + middle * k / q + k * k) + 2 * (k * k - high) * z + (high - middle * k / q + k * k) * z**2
    )
    shelf /= (1 + k / q + k * k) + 2 * (k * k - 1) * z + (1 - k / q + k * k) * z**2
    k, q = numpy.tan(numpy.pi * 38.135 / RATE), 0.50033
    bass = (1 - z) ** 2 / ((1 + k / q + k * k) + 2 * (k * k - 1) * z + (1 - k / q + k * k) * z**2)
    return numpy.fft.irfft(numpy.fft.rfft(sound) * shelf * bass, numpy.shape(sound)[-1])


def master_effect(sound):
    """Trims the silence around an effect, rounds off its ends and sets its loudness."""
    audible = numpy.nonzero(numpy.abs(sound) > numpy.abs(sound).max() * 0.01)[0]
    sound = sound[audible[0] : audible[-1] + 1]
    sound = cut(sound, LONGEST_EFFECT) if len(sound) > LONGEST_EFFECT * RATE else sound.copy()
    rise, fall = int(0.002 * RATE), min(int(0.05 * RATE), len(sound) // 3)
    sound[:rise] *= numpy.linspace(0, 1, rise)
    sound[-fall:] *= numpy.linspace(1, 0, fall) ** 2
    return amplify(sound, EFFECT_LOUDNESS - loudness(sound, 0.2))


def master_music(twice, length):
    """Cuts a loop of `length` seconds out of a tune that was played twice.

    The second pass begins with the echo of the first, so its end runs into its own beginning without a gap.
    The instruments never repeat themselves exactly; the last moments therefore fade into those before the
    second pass."""
    size, seam = round(length * RATE), int(0.03 * RATE)
    loop = twice[:, size : 2 * size].copy()
    blend = numpy.linspace(0, 1, seam)
    loop[:, -seam:] = loop[:, -seam:] * (1 - blend) + twice[:, size - seam : size] * blend
    return amplify(loop, MUSIC_LOUDNESS - loudness(loop))


def amplify(sound, decibels):
    """Changes the loudness; what would be cut off at the top is bent instead."""
    sound = sound * 10 ** (decibels / 20)
    knee = 0.6 * HIGHEST_PEAK
    room = HIGHEST_PEAK - knee
    over = numpy.abs(sound) > knee
    sound[over] = numpy.sign(sound[over]) * (knee + room * numpy.tanh((numpy.abs(sound[over]) - knee) / room))
    return sound


def save(sound, path, quality):
    channels = numpy.atleast_2d(sound)
    path.parent.mkdir(parents=True, exist_ok=True)
    command = [
        "sox",
        "-R",
        "-t",
        "f32",
        "-r",
        str(RATE),
        "-c",
        str(len(channels)),
        "-",
        "-C",
        str(quality),
        path,
    ]
    subprocess.run(command, input=channels.T.astype("<f4").tobytes(), check=True)
