"""The game as ./drive plays it, for tools that tap as people do."""
import datetime
import os
import re
import subprocess
from typing import NamedTuple

PROGRAM = "build/play/src/game/cardkeep"

# The games of a tool keep the memory of their pictures, in place of asking the system for each anew: a third
# less work.
MEMORY = (
    "glibc.malloc.mmap_threshold=4294967296:"
    "glibc.malloc.trim_threshold=4294967296:"
    "glibc.malloc.top_pad=268435456"
)
QUIET = {
    "SDL_AUDIODRIVER": "dummy",
    "SDL_VIDEODRIVER": "offscreen",
    "ASAN_OPTIONS": "detect_leaks=0",
    "GLIBC_TUNABLES": MEMORY,
}


class Thing(NamedTuple):
    """Something visible on the screen."""

    path: str
    button: bool  # one that can be tapped now
    locked: bool
    text: str

    @property
    def name(self):
        return self.path.split("/")[-1]


class Ended(Exception):
    """The game has ended, or can't go on as the tool wants."""


class DrivenGame:
    def __init__(self, program, data, *options, complaints=subprocess.DEVNULL):
        self.process = subprocess.Popen(
            [program, "--drive", "--data", data, *options],
            stdin=subprocess.PIPE,
            stdout=subprocess.PIPE,
            stderr=complaints,
            text=True,
            bufsize=1,
            env={**os.environ, **QUIET},
        )

    def ask(self, question):
        """(lines of the answer, what went wrong)"""
        lines = []
        try:
            self.process.stdin.write(question + "\n")
        except BrokenPipeError:
            pass  # reading tells
        for line in self.process.stdout:
            line = line.rstrip("\n")
            if line == "ok":
                return lines, ""
            if line.startswith("error"):
                return lines, line
            lines.append(line)
        raise Ended(f'the game ended at "{question}"')

    def look(self):
        """The things on the screen, the lowest first."""
        path, seen = [], []
        for line in self.ask("tree")[0]:
            if not re.match(r'^( +\w+|World)( ["\[].*)?$', line):
                continue  # the next line of a text
            depth = (len(line) - len(line.lstrip())) // 2
            path[depth:] = [re.split(r' [\["]', line.strip())[0]]
            text = re.search(r'"(.*)"', line)
            is_button, is_locked = "[button]" in line, "[button, disabled]" in line
            seen.append(Thing("/".join(path), is_button, is_locked, text[1] if text else ""))
        return seen

    def clock(self):
        return datetime.datetime.fromisoformat(self.ask("clock")[0][0].strip())

    def way_to_kingdom(self, number):
        """The tester's command that leads there."""
        ways = (line.split()[0] for line in self.ask("tester")[0])
        return "tester " + next(way for way in ways if re.match(rf"Map/Movetoakingdom/{number}\D", way))

    def purse(self, currencies, points):
        """What the server has of each currency, and the numbers that a pattern finds in each record."""
        purse = {}
        for currency in currencies:
            digits = re.sub(r"\D", "", "".join(self.ask("server wallet " + currency)[0]))
            purse[currency] = int(digits or 0)
        for name, (record, pattern) in points.items():
            found = re.findall(pattern, "".join(self.ask("server get " + record)[0]))
            purse[name] = sum(int(number or 1) for number in found)
        return purse


def short(path):
    """As much of a path as a tap needs."""
    return "/".join(path.split("/")[-3:])
