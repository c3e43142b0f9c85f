"""The game as ./drive plays it, for tools that tap as people do."""
import collections
import os
import re
import subprocess

# What is visible; a locked button is none now.
Thing = collections.namedtuple("Thing", "path button locked text")


class Ended(Exception):
    pass


# The games of a tool keep the memory of their pictures, in place of asking the system for each anew: a third
# less work.
MEMORY = (
    "glibc.malloc.mmap_threshold=4294967296:"
    "glibc.malloc.trim_threshold=4294967296:"
    "glibc.malloc.top_pad=268435456"
)


class DrivenGame:
    def __init__(self, program, data, *options, complaints=subprocess.DEVNULL):
        quiet = {
            **os.environ,
            "SDL_AUDIODRIVER": "dummy",
            "SDL_VIDEODRIVER": "offscreen",
            "ASAN_OPTIONS": "detect_leaks=0",
            "GLIBC_TUNABLES": MEMORY,
        }
        self.process = subprocess.Popen(
            [program, "--drive", "--data", data, *options],
            stdin=subprocess.PIPE,
            stdout=subprocess.PIPE,
            stderr=complaints,
            text=True,
            bufsize=1,
            env=quiet,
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
            if line == "ok" or line.startswith("error"):
                return lines, "" if line == "ok" else line
            lines.append(line)
        raise Ended(f'the game ended at "{question}"')

    def look(self):
        path, seen = [], []
        for line in self.ask("tree")[0]:
            if not re.match(r'^( +\w+|World)( ["\[].*)?$', line):
                continue  # the next line of a text
            depth = (len(line) - len(line.lstrip())) // 2
            path[depth:] = [re.split(r' [\["]', line.strip())[0]]
            text = re.search(r'"(.*)"', line)
            seen.append(
                Thing(
                    "/".join(path), "[button]" in line, "[button, disabled]" in line, text[1] if text else ""
                )
            )
        return seen
