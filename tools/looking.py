"""People who look at what has come before they tap it, wherever they have tapped a moment ago."""
import collections
import math
import random
import re
from typing import NamedTuple

from driven import Ended, short
from rhythm import HABITS, TAP

SEEN = 0.6  # seconds after which somebody knows what a thing is
READ = 1  # seconds for one that pays, chooses or ends something for good
STEP = 0.1  # seconds from one look to the next
SWIFT = 60  # canvas units by which a thing moves at most meanwhile
PATIENCE = 15  # seconds without anything to tap
TAPS = 150  # on each way
OFTEN = 20  # taps on one thing until it bores him
MISS = 12  # canvas units beside an edge

WAYS = {
    "table": "run 1",
    "building site": "tap Buttons/BuildButton; until HomeButton 20; gone LoadingScreen 20",
    "menu": "tap MenuButton",
    "shop": "tap ShopButton",
    "album": "tap CollectableButton",
    "raid": "jacks; tap DeckView; until Targets/Target 30",
    "gates": "queens; tap DeckView; until Gate1/Front 30",
    "hunt": "kings; tap DeckView; until Duck 30",
    "battle": HABITS["turns of the battle"].way,
    "slot machine": HABITS["spins"].way,
    "ball board": HABITS["balls"].way,
    "achievements": HABITS["achievements"].way,
    "rewards": HABITS["rewards of chests"].way,
    "trail": HABITS["step of a trail"].way,
    "tower": HABITS["floor of a tower"].way,
}


class Thing(NamedTuple):
    """What would take a tap, and where it lies in canvas units."""

    path: str
    left: int
    bottom: int
    right: int
    top: int
    must_be_read: bool
    since: float

    def is_same(self, other):
        way = abs(self.left - other.left) + abs(self.bottom - other.bottom)
        return self.path == other.path and way < SWIFT

    def nearest(self, finger, inside):
        """The place to which the finger has the shortest way, so far from all edges."""
        x, y = finger
        return (
            min(max(x, self.left + inside), self.right - inside),
            min(max(y, self.bottom + inside), self.top - inside),
        )

    def aim(self, finger):
        return self.nearest(finger, min(self.right - self.left, self.top - self.bottom) // 4)


class Looker:
    def __init__(self, game, name):
        self.game = game
        self.chance = random.Random(name)
        self.now = 0
        self.finger = 0, 0
        self.things = []
        self.tapped = collections.Counter()
        self.ignored = []  # things, with their age

    def play(self):
        manners = (self.tap, self.miss_and_tap, self.tap_twice)
        while self.tapped.total() < TAPS and (thing := self.find_something()):
            self.chance.choice(manners)(thing)
            self.wait(SEEN + self.chance.choice((0, 0.2, 0.5)))

    def find_something(self):
        """The nearest of all that he has seen, and rather one that he doesn't know."""
        for _ in range(int(PATIENCE / STEP)):
            if known := [each for each in self.things if self.knows(each) and self.tapped[each.path] < OFTEN]:
                return min(
                    known,
                    key=lambda thing: (
                        self.tapped[thing.path],
                        math.dist(self.finger, thing.aim(self.finger)),
                    ),
                )
            self.wait(STEP)
        return None

    def knows(self, thing):
        return self.now - thing.since > (READ if thing.must_be_read else SEEN)

    def tap(self, thing):
        age = self.now - thing.since
        self.tapped[thing.path] += 1
        taker = self.touch(thing.aim(self.finger))
        under = " ".join(self.game.ask("under")[0])
        if not taker and under.split(" ")[0] == thing.path:
            self.ignored.append((thing, age))

    def miss_and_tap(self, thing):
        self.touch(thing.nearest(self.finger, -MISS))
        self.wait(SEEN)
        for each in self.things:
            if each.is_same(thing) and self.knows(each):
                self.tap(each)
                break

    def tap_twice(self, thing):
        self.tap(thing)
        self.touch(self.finger)

    def touch(self, place):
        """What took the tap."""
        x, y = place[0] - self.finger[0], place[1] - self.finger[1]
        taker = self.game.ask(f"again {x} {y}")[0]
        self.finger = place
        self.now += TAP
        self.look()
        return taker

    def wait(self, seconds):
        for _ in range(round(seconds / STEP)):
            self.game.ask(f"run {STEP}")
            self.now += STEP
            self.look()

    def look(self):
        before, self.things = self.things, []
        for line in self.game.ask("around")[0]:
            *ways, path, state = re.match(r"(\S+) (\S+) (\S+) (\S+) (\S+)(.*)", line).groups()
            if "disabled" in state:
                continue
            place = (int(way) + self.finger[side % 2] for side, way in enumerate(ways))
            thing = Thing(path, *place, "to be read" in state, self.now)
            known = next((each for each in before if each.is_same(thing)), thing)
            self.things.append(thing._replace(since=known.since))


def look_and_tap(begin, name):
    """(how many taps, on how many things, what he would complain of)"""
    try:
        with begin() as game:
            game.do(WAYS[name])
            looker = Looker(game, name)
            looker.play()
    except Ended as error:
        return 0, 0, [f"{name}: {error}"]
    wrong = [
        f"{name}: {short(thing.path)} took no tap {age:.1f} s after it had come"
        for thing, age in looker.ignored
    ]
    return looker.tapped.total(), len(looker.tapped), wrong


def judge_looks(begin, pool):
    """Prints what was tapped on each way, and returns the taps that were ignored."""
    runs = {name: pool.submit(look_and_tap, begin, name) for name in WAYS}
    faults = []
    for name, run in runs.items():
        taps, things, wrong = run.result()
        print(f"{name:22}{taps:4} taps on {things} things that were seen before")
        faults += wrong
    return faults
