#!/usr/bin/env python3
"""Taps, holds and drags whatever can be tapped while the world changes: events start and end, the clock
jumps, midnight passes in the middle of something, the server goes, the window takes another shape, the game
is closed and killed. The player has crowns, so that his features are open. The seed chooses the kingdom, and
every third plays with its lessons on. Fails when the game ends, hangs, loses its interface, leaves nothing to
tap or logs an error.
    seq 100 | xargs -P 8 -I{} tools/chaos.py {} 900
    ./drive --data $(mktemp -d) < build/chaos-7.txt         plays again what seed 7 has done"""
import datetime
import os
import random
import re
import signal
import sys
import tempfile
from driven import DrivenGame, Ended

seed = int(sys.argv[1]) if len(sys.argv) > 1 else 1
steps = int(sys.argv[2]) if len(sys.argv) > 2 else 900
built = [
    path for path in ("build/test/src/game/cardkeep", "build/play/src/game/cardkeep") if os.path.exists(path)
]
program = sys.argv[3] if len(sys.argv) > 3 else built[0]
chance = random.Random(seed)
pick = chance.choice
data = tempfile.TemporaryDirectory(ignore_cleanup_errors=True)
complaints = tempfile.NamedTemporaryFile("w+", suffix=".txt")
record = open(f"build/chaos-{seed}.txt", "w", buffering=1)
said, errors = [], {}


def fail(what):
    complaints.seek(0)
    print(f'seed {seed}: {what} after {"; ".join(said[-16:])}\n' + complaints.read()[:2500])
    sys.exit(1)


class Game(DrivenGame):
    def ask(self, question):
        signal.alarm(600)  # a game that answers no more is dead, too
        try:
            lines, refused = super().ask(question)
        except Ended:
            fail("the game ended")
        if refused and question == "tree":
            fail("the interface is gone: " + refused)
        return lines, refused


game = Game(program, data.name, "--size", "270x480", complaints=complaints)
ask, look = game.ask, game.look


def say(command):
    said.append(command)
    record.write(command + "\n")
    return ask(command)[1]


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


def hangs(*_):
    game.process.kill()
    fail("the game hangs")


signal.signal(signal.SIGALRM, hangs)


def midnight():
    """Something of the next seconds falls into another day, and now and then into another month."""
    now = datetime.datetime.fromisoformat(ask("clock")[0][0].strip())
    day = (
        (now.replace(day=28) + datetime.timedelta(days=5)).replace(day=1) - datetime.timedelta(days=1)
        if chance.random() < 0.3
        else now
    )
    say(f"clock {day:%Y-%m-%d} 23:59:{chance.randint(52, 59)}")
    if chance.random() < 0.5:
        pick([give, lambda: say("tap DeckView"), lambda: say("mode " + pick(MODES))])()


def move_clock():
    now = datetime.datetime.fromisoformat(ask("clock")[0][0].strip())
    say(f"clock {now + datetime.timedelta(minutes=pick([1, 14, 15, 60, 600, 1500, 9000])):%Y-%m-%d %H:%M:%S}")


def is_shown(panel):
    return any(panel in path for path, *_ in look())


def start_event():
    if not is_shown("GameLoadingPanel"):
        say("event start " + pick(EVENTS))  # a game that was open for long begins anew


def give():
    if not is_shown("RewardsPanel"):
        say("give Chest " + pick(GIFTS))


def outage():
    say("server down")
    say("run 3")
    say("server up")


def pull_window():
    say("size " + pick(["270x480", "270x600", "480x360"]))


def again():
    say(pick(["restart", "restart kill"]))
    say("run 2")


def cut_short():
    """In the middle of a gift, a hand, or a mode and its loading."""
    pick([give, lambda: say("tap DeckView"), lambda: say("mode " + pick(MODES))])()
    say(f"run {chance.uniform(0, 4):.2f}")
    again()


CHANGES = [
    (8, midnight),
    (4, start_event),
    (3, lambda: say("event end " + pick(EVENTS).split()[0])),
    (3, lambda: say(f"booster {pick(BOOSTERS)} Short")),
    (3, lambda: say(pick(NEXT_HANDS))),
    (2, lambda: say("bots " + pick(["Robbery", "Attack"]))),
    (2, move_clock),
    (2, give),
    (2, cut_short),
    (2, pull_window),
    (1, again),
    (1, outage),
    (1, lambda: say("server lose 2")),
    (1, lambda: say(f"run {pick([60, 300])}")),
]


def change_world():
    chance.choices([change for _, change in CHANGES], [weight for weight, _ in CHANGES])[0]()


def hold(name):
    refused = say("press " + name)
    say(f"run {pick([0.5, 1, 4])}")
    if chance.random() < 0.2:
        change_world()
    say("release")
    return refused


def drag(name):
    return say(f"drag {name} {chance.randint(-500, 500)} {chance.randint(-500, 500)} {pick([0.1, 0.5])}")


def tap_twice(name):
    refused = say("tap " + name)
    say("run 0.1")
    say("again")
    return refused


FINGERS = [(80, lambda name: say("tap " + name)), (8, hold), (8, drag), (4, tap_twice)]


def touch(name):
    return chance.choices([finger for _, finger in FINGERS], [weight for weight, _ in FINGERS])[0](name)


def targets(cover):
    """What a finger would try: what covers the last target, the deck, or any button."""
    seen = look()
    buttons = [thing.path for thing in seen if thing.button]
    if cover:
        above = [thing for thing in seen if thing.path.startswith(cover + "/")]
        return [thing.path for thing in above if thing.button] or [thing.path for thing in above] or buttons
    decks = [path for path, *_ in seen if path.endswith("/DeckView")]
    return decks if decks and chance.random() < 0.5 else buttons


def listen():
    """Only what was drawn can tell that its picture is missing."""
    ask(f"shot {data.name}/seen.png")
    for line in ask("log")[0]:
        is_error = re.search(r"\[Error\]|GoneError|A task that nobody waited for failed", line)
        if is_error and not re.search("Cant (send Request|connect to Nakama)", line):  # as an outage says
            errors.setdefault(re.sub(r"\d+", "N", line)[:150], "; ".join(said[-6:]))


say(f"clock 2027-{chance.randint(1, 12):02}-{chance.randint(1, 28):02} {chance.randint(0, 23):02}:30:00")
kingdom, lessons = seed % 10 + 1, seed % 3 == 0


def start():
    if not lessons:
        say("tutorial off")
    say("restart")
    say("run 9" if lessons else "until DeckView 60")
    say("run 2")


say(f"seed {seed}")
say("setting debug_enabled 1")
start()
name = next(
    line.split()[0] for line in ask("tester")[0] if re.match(rf"Map/Movetoakingdom/{kingdom}\D", line)
)
say("tester " + name)
say("run 5")
say("setting debug_enabled 0")
for key, value in (
    ("crown", pick([20, 60, 120])),
    ("money", pick([3000, 5000000, 900000000])),
    ("energy", pick([3, 50, 900])),
    ("fold_currency", 300),
    ("plinko_balls", 300),
):
    say(f"server wallet {key} {value}")
start()
start()
quiet, cover, used = 0, "", {}
for step in range(steps):
    if chance.random() < 0.12:
        change_world()
    paths = targets(cover)
    if not paths:
        quiet += 1
        cover = ""
        say("run 5")  # which may have gone
        if quiet > 24:
            fail("nothing can be tapped any more")
        continue
    quiet, least = 0, min(used.get(path, 0) for path in paths)
    target = pick([path for path in paths if used.get(path, 0) <= least + 2])
    used[target] = used.get(target, 0) + 1
    covered = re.search(r"covered by (\S+)", touch("/".join(target.split("/")[-2:])))
    cover = "/".join(covered[1].split("/")[:3]) if covered else ""
    say(f"run {pick([0.05, 0.2, 0.5, 1, 2, 4])}")
    listen()
game.process.stdin.close()
if game.process.wait(600):
    fail(f"exit status {game.process.returncode}")
print(
    f"seed {seed}: {steps} steps"
    + "".join(f"\n  {line}   after {commands}" for line, commands in errors.items())
)
sys.exit(bool(errors))
