#!/usr/bin/env python3
"""Taps, holds and drags whatever can be tapped while the world changes: events start and end, the clock
jumps, midnight passes in the middle of something, the server goes, the window takes another shape, the game
is closed and killed. The player has crowns, so that his features are open. The seed chooses the kingdom, and
every third plays with its lessons on. Fails when the game ends, hangs, loses its interface, leaves nothing to
tap or logs an error.
    seq 100 | xargs -P 8 -I{} tools/chaos.py {} 900
    ./drive --data $(mktemp -d) < build/chaos-7.txt         plays again what seed 7 has done"""
import argparse
import datetime
import os
import random
import re
import signal
import sys
import tempfile

from driven import DrivenGame, Ended

PROGRAMS = ["build/test/src/game/cardkeep", "build/play/src/game/cardkeep"]

EVENTS = [
    "Plinko Plinko_Weekend",
    "MiniSlot Slot_Crown",
    "Battler Battle_Mountain",
    "Tournament Tournament_Weekend",
    "MagicNumber Magic_20",
    "KingdomBoom Boom_Weekend",
    "Bar Hearts eventbar/Hearts",
    "RewardPack Pack_Money",
    "OfferPack Royal",
    "OfferSnake Trail",
    "OfferPillar Tower",
    "OfferPickOne Treasures",
    "OfferOnePlusTwo Gifts",
    "HunterLeague Hunters",
    "Collectable Album",
]
BOOSTERS = ["GoldenMadness", "BigDeal", "StampsFestival", "BuildersRush"]
GIFTS = ["Money=500", "Energy=5", "FoldCurrency=5", "Red_chest", "Money=1 Red_chest Red_chest"]
NEXT_HANDS = ["jacks", "queens", "kings", "jacks shield", "kings miss"]
MODES = ["BuildMeta", "BiomeAttack", "GatesRobbery"]
SIZES = ["270x480", "270x600", "480x360"]


class Game(DrivenGame):
    """Records what it is told, and ends the program when it can't go on."""

    def __init__(self, program, seed, folder, complaints):
        super().__init__(program, folder, "--size", "270x480", complaints=complaints)
        self.seed, self.folder, self.complaints = seed, folder, complaints
        self.record = open(f"build/chaos-{seed}.txt", "w", buffering=1)
        self.said = []
        self.errors = {}  # a line of the log: the commands before it
        signal.signal(signal.SIGALRM, self.hangs)

    def hangs(self, *_):
        self.process.kill()
        self.fail("the game hangs")

    def fail(self, what):
        self.complaints.seek(0)
        print(f'seed {self.seed}: {what} after {"; ".join(self.said[-16:])}')
        print(self.complaints.read()[:2500])
        sys.exit(1)

    def ask(self, question):
        signal.alarm(600)  # a game that answers no more is dead, too
        try:
            lines, refused = super().ask(question)
        except Ended:
            self.fail("the game ended")
        if refused and question == "tree":
            self.fail("the interface is gone: " + refused)
        return lines, refused

    def say(self, *commands):
        """What the first of them answers, if it is refused."""
        answers = []
        for command in commands:
            self.said.append(command)
            self.record.write(command + "\n")
            answers.append(self.ask(command)[1])
        return answers[0]

    def listen(self):
        """Only what was drawn can tell that its picture is missing."""
        self.ask(f"shot {self.folder}/seen.png")
        for line in self.ask("log")[0]:
            is_error = re.search(r"\[Error\]|GoneError|A task that nobody waited for failed", line)
            is_outage = re.search("Cant (send Request|connect to Nakama)", line)
            if is_error and not is_outage:
                self.errors.setdefault(re.sub(r"\d+", "N", line)[:150], "; ".join(self.said[-6:]))

    def end(self):
        self.process.stdin.close()
        if self.process.wait(600):
            self.fail(f"exit status {self.process.returncode}")


class World:
    """What happens to a player without his doing."""

    def __init__(self, game, chance):
        self.game, self.say = game, game.say
        self.chance, self.pick = chance, chance.choice
        self.changes = {
            self.midnight: 8,
            self.start_event: 4,
            self.end_event: 3,
            self.start_booster: 3,
            self.choose_next_hand: 3,
            self.send_rival: 2,
            self.move_clock: 2,
            self.give: 2,
            self.cut_short: 2,
            self.pull_window: 2,
            self.begin_again: 1,
            self.outage: 1,
            self.lose_requests: 1,
            self.pass_time: 1,
        }

    def change(self):
        self.chance.choices(list(self.changes), list(self.changes.values()))[0]()

    def midnight(self):
        """Something of the next seconds falls into another day, and now and then into another month."""
        day = self.game.clock()
        if self.chance.random() < 0.3:
            next_month = (day.replace(day=28) + datetime.timedelta(days=5)).replace(day=1)
            day = next_month - datetime.timedelta(days=1)
        self.say(f"clock {day:%Y-%m-%d} 23:59:{self.chance.randint(52, 59)}")
        if self.chance.random() < 0.5:
            self.begin_something()

    def begin_something(self):
        """A gift, a hand, or a mode and its loading."""
        self.pick([self.give, self.deal, self.enter_mode])()

    def deal(self):
        self.say("tap DeckView")

    def enter_mode(self):
        self.say("mode " + self.pick(MODES))

    def give(self):
        if not self.is_shown("RewardsPanel"):
            self.say("give Chest " + self.pick(GIFTS))

    def is_shown(self, panel):
        return any(panel in thing.path for thing in self.game.look())

    def start_event(self):
        if not self.is_shown("GameLoadingPanel"):  # a game that was open for long begins anew
            self.say("event start " + self.pick(EVENTS))

    def end_event(self):
        self.say("event end " + self.pick(EVENTS).split()[0])

    def start_booster(self):
        self.say(f"booster {self.pick(BOOSTERS)} Short")

    def choose_next_hand(self):
        self.say(self.pick(NEXT_HANDS))

    def send_rival(self):
        self.say("bots " + self.pick(["Robbery", "Attack"]))

    def move_clock(self):
        now = self.game.clock()
        later = now + datetime.timedelta(minutes=self.pick([1, 14, 15, 60, 600, 1500, 9000]))
        self.say(f"clock {later:%Y-%m-%d %H:%M:%S}")

    def cut_short(self):
        self.begin_something()
        self.say(f"run {self.chance.uniform(0, 4):.2f}")
        self.begin_again()

    def pull_window(self):
        self.say("size " + self.pick(SIZES))

    def begin_again(self):
        self.say(self.pick(["restart", "restart kill"]), "run 2")

    def outage(self):
        self.say("server down", "run 3", "server up")

    def lose_requests(self):
        self.say("server lose 2")

    def pass_time(self):
        self.say(f"run {self.pick([60, 300])}")


class Finger:
    """Touches what it has touched least."""

    def __init__(self, game, world, chance):
        self.game, self.world, self.say = game, world, game.say
        self.chance, self.pick = chance, chance.choice
        self.touches = {self.tap: 80, self.hold: 8, self.drag: 8, self.tap_twice: 4}
        self.used = {}  # path: how often
        self.cover = ""  # what lay over the last target

    def tap(self, name):
        return self.say("tap " + name)

    def hold(self, name):
        refused = self.say("press " + name, f"run {self.pick([0.5, 1, 4])}")
        if self.chance.random() < 0.2:
            self.world.change()
        self.say("release")
        return refused

    def drag(self, name):
        across, down = self.chance.randint(-500, 500), self.chance.randint(-500, 500)
        return self.say(f"drag {name} {across} {down} {self.pick([0.1, 0.5])}")

    def tap_twice(self, name):
        return self.say("tap " + name, "run 0.1", "again")

    def targets(self):
        """What a finger would try: what covers the last target, the deck, or any button."""
        seen = self.game.look()
        buttons = [thing.path for thing in seen if thing.button]
        if self.cover:
            above = [thing for thing in seen if thing.path.startswith(self.cover + "/")]
            return (
                [thing.path for thing in above if thing.button] or [thing.path for thing in above] or buttons
            )
        decks = [thing.path for thing in seen if thing.name == "DeckView"]
        return decks if decks and self.chance.random() < 0.5 else buttons

    def touch_something(self):
        """False when there is nothing."""
        paths = self.targets()
        if not paths:
            self.cover = ""
            return False
        least = min(self.used.get(path, 0) for path in paths)
        target = self.pick([path for path in paths if self.used.get(path, 0) <= least + 2])
        self.used[target] = self.used.get(target, 0) + 1
        touch = self.chance.choices(list(self.touches), list(self.touches.values()))[0]
        covered = re.search(r"covered by (\S+)", touch("/".join(target.split("/")[-2:])))
        self.cover = "/".join(covered[1].split("/")[:3]) if covered else ""
        return True


def prepare(game, seed, chance):
    """The player comes to his kingdom with crowns, and with more or less in his purse."""
    has_lessons = seed % 3 == 0

    def start():
        if has_lessons:
            game.say("restart", "run 9", "run 2")
        else:
            game.say("tutorial off", "restart", "until DeckView 60", "run 2")

    month, day, hour = chance.randint(1, 12), chance.randint(1, 28), chance.randint(0, 23)
    game.say(f"clock 2027-{month:02}-{day:02} {hour:02}:30:00", f"seed {seed}", "setting debug_enabled 1")
    start()
    game.say(game.way_to_kingdom(seed % 10 + 1), "run 5", "setting debug_enabled 0")
    purse = {
        "crown": chance.choice([20, 60, 120]),
        "money": chance.choice([3000, 5000000, 900000000]),
        "energy": chance.choice([3, 50, 900]),
        "fold_currency": 300,
        "plinko_balls": 300,
    }
    for currency, amount in purse.items():
        game.say(f"server wallet {currency} {amount}")
    start()
    start()


def play(game, steps, chance):
    world = World(game, chance)
    finger = Finger(game, world, chance)
    quiet = 0  # steps without anything to tap
    for _ in range(steps):
        if chance.random() < 0.12:
            world.change()
        if finger.touch_something():
            quiet = 0
            game.say(f"run {chance.choice([0.05, 0.2, 0.5, 1, 2, 4])}")
            game.listen()
        else:
            quiet += 1
            game.say("run 5")  # what was in the way may have gone
            if quiet > 24:
                game.fail("nothing can be tapped any more")


def main():
    parser = argparse.ArgumentParser(description=__doc__, formatter_class=argparse.RawTextHelpFormatter)
    parser.add_argument("seed", type=int, nargs="?", default=1)
    parser.add_argument("steps", type=int, nargs="?", default=900)
    parser.add_argument("program", nargs="?", help="else the game with sanitizers, if that is built")
    wanted = parser.parse_args()
    program = wanted.program or next(path for path in PROGRAMS if os.path.exists(path))
    chance = random.Random(wanted.seed)
    with (
        tempfile.TemporaryDirectory(ignore_cleanup_errors=True) as folder,
        tempfile.TemporaryFile("w+") as complaints,
    ):
        game = Game(program, wanted.seed, folder, complaints)
        prepare(game, wanted.seed, chance)
        play(game, wanted.steps, chance)
        game.end()
    print(f"seed {wanted.seed}: {wanted.steps} steps")
    for line, commands in game.errors.items():
        print(f"  {line}   after {commands}")
    sys.exit(bool(game.errors))


if __name__ == "__main__":
    main()
