#!/usr/bin/env python3
"""Taps one button and a moment later another, while the screen looks free but is still busy: after a raid, a
robbery or a hunt, as a hand ends, as auto-play stops, while a house is built. The last tap is what should
happen, and it alone. Then it taps each button of the table and of its windows twice, as quickly as many
people do: that should lead where one tap leads, or two slow ones.
    tools/taps.py [MOMENT ... | twice] [--jobs=8]
exits with 1 when another thing happened, or a single tap was lost."""
import concurrent.futures
import contextlib
import re
import shutil
import sys
import tempfile
from driven import DrivenGame, Ended

PROGRAM = "build/play/src/game/cardkeep"
TABLE = {
    "deck": "DeckView",
    "build": "Buttons/BuildButton",
    "menu": "MenuButton",
    "balls": "PlinkoButton",
    "bet": "BetButton",
}
SITE = {
    "home": "HomeButton",
    "menu": "MenuButton",
    "the same house": "Targets/TargetElement#1",
    "house": "Targets/TargetElement#2",
}
BACK = "; until DeckView 20; gone LoadingScreen 20"
RAID = (
    "jacks; tap DeckView; until Targets/Target 30; run 3; tap Targets/Target; until Result/Next 30; soon tap "
    "Result/Next" + BACK
)
MOMENTS = {  # how it is reached, its buttons, and when the two taps come, in seconds after that
    "raid": ("event end MagicNumber; run 2; home; " + RAID, TABLE, (0.4, 0.8), (1.3, 1.7)),
    "raid with a magic number": (RAID, TABLE, (0.4, 0.8), (1.3, 1.7)),
    "robbery": (
        "queens; tap DeckView; until Gate1 30"
        + "".join(f"; run 3; tap Gate{n}/Front" for n in (1, 2, 3, 4))
        + "; until Result/Next 30; soon tap Result/Next"
        + BACK,
        TABLE,
        (0.4, 0.8),
    ),
    "hunt": (
        "kings; tap DeckView; until Duck 30"
        + "; run 3; tap Duck" * 4
        + "; until Result/NextButton 30; soon tap Result/NextButton"
        + BACK,
        TABLE,
        (0.4, 0.8),
    ),
    "end of a hand": ("pair Nines; tap DeckView", TABLE, (2.2, 2.6)),
    "auto-play stopped": ("press DeckView; run 2; release; run 6; tap DeckView", TABLE, (1.4, 1.9)),
    "house": (
        "tap Buttons/BuildButton; until HomeButton 20; gone LoadingScreen 20; run 3; tap "
        "Targets/TargetElement#1",
        SITE,
        (0.1, 0.3),
    ),
}

RIGHTLY_DEAF = {
    ("end of a hand", "deck"),  # a tap on its own cards is no wish for the next hand
    ("house", None),
}  # the house that is being built takes no tap


class Game(DrivenGame):
    def __init__(self, folder):
        super().__init__(PROGRAM, folder)

    def do(self, commands):
        for command in commands.split("; "):
            if command == "home":
                self.home()
                continue
            tries = 60 if command.startswith("soon ") else 1
            while tries:
                refused = self.ask(command.removeprefix("soon "))[1]
                tries = tries - 1 if refused else 0
                if refused and tries:
                    self.ask("run 0.2")
            if refused:
                raise Ended(f'"{command}" answers {refused}')

    def home(self):
        calm = 0
        for _ in range(40):
            things = self.look()
            above = {
                thing.path.split("/")[-1]
                for thing in things
                if re.search("(Panel|LoadingScreen)$", thing.path)
            } - {"CommonPanel", "BlackjackGamePanel"}
            calm = calm + 1 if not above else 0
            if calm == 3:
                return  # the next rewards come within two seconds
            for name in ("CloseButton", "CollectButton", "ClaimButton", "ChestGiverPanel", "RewardsPanel"):
                if above and not self.ask("tap " + name)[1]:
                    break
            self.ask("run 1")

    def end(self):
        self.process.kill()
        self.process.wait()

    def state(self):
        """What changes when a tap is followed, by the button's name."""
        things, mode = self.look(), str(self.ask("mode")[0])
        bets = [thing.text for thing in things if thing.path.endswith("BetButton/BetText")]
        return {
            "deck": self.ask("server wallet energy")[0],
            "build": "BuildMeta" in mode,
            "home": "BlackJack" in mode,
            "balls": "Plinko" in mode,
            "menu": any(thing.path.endswith("/MenuPanel") for thing in things),
            "bet": bets,
            "house": self.ask("server wallet crown")[0],
        }


def player():
    """In the sixth kingdom, with all his features open and coins to build."""
    folder = tempfile.mkdtemp(prefix="taps")
    game = Game(folder)
    game.do(
        "seed 1; clock 2027-03-10 12:00:00; tutorial off; until DeckView 60; run 3; home; setting "
        "debug_enabled 1; restart; until DeckView 60; run 2"
    )
    jump = next(
        line.split()[0] for line in game.ask("tester")[0] if re.match(r"Map/Movetoakingdom/6\D", line)
    )
    game.do(
        f"tester {jump}; run 5; setting debug_enabled 0; server wallet crown 120; server wallet plinko_balls "
        "100; server wallet energy 400; server wallet money 90000000"
        "; tutorial off; restart; until DeckView 60; run 3; home; restart; until DeckView 60; run 3; home"
    )
    game.process.stdin.close()
    game.process.wait()
    return folder


@contextlib.contextmanager
def afternoon(folder):
    """At the table, with a progress that nobody else plays on."""
    mine = tempfile.mkdtemp(prefix="taps")
    shutil.copytree(folder, mine, dirs_exist_ok=True)
    game = Game(mine)
    try:
        game.do(
            "seed 1; clock 2027-03-10 13:00:00; tutorial off; until DeckView 60; run 2; home; event start "
            "Plinko Plinko_Weekend; run 3; home"
        )
        yield game
    finally:
        game.end()
        shutil.rmtree(mine, ignore_errors=True)


def happened(folder, moment, taps):
    """(what happened until six seconds after the last tap, in its order; the last button that took its
    tap)"""
    commands, buttons, *_ = MOMENTS[moment]
    try:
        with afternoon(folder) as game:
            game.do(commands)
            before, now, seen, last = game.state(), 0, [], None
            for when, button in [*taps, (taps[-1][0] + 6, None)]:
                while now < when - 0.001:
                    step = min(0.15, when - now)
                    game.ask(f"run {step:.3f}")
                    now += step
                    state = game.state()
                    seen += [
                        what
                        for what in state
                        if what in buttons and state[what] not in (before[what], []) and what not in seen
                    ]
                if button and seen:
                    return [last], last  # the first tap was followed at once
                if button and not game.ask("tap " + buttons[button])[1]:
                    last = button
            return seen, last
    except Ended as error:
        return [str(error)], None


def judge(job):
    folder, moment, taps = job
    seen, last = happened(folder, moment, taps)
    if seen == [last] or not seen and (moment, last) in RIGHTLY_DEAF:
        return None
    said = ", then ".join(f"{button} at {when} s" for when, button in taps)
    return (
        f"{moment}: {said}: "
        + (" and ".join(seen) or "nothing happened")
        + f', {last or "nothing"} took the last tap'
    )


def buttons_behind(folder, way):
    """What can be tapped after these taps."""
    with afternoon(folder) as game:
        for button in way:
            game.ask("tap " + button)
            game.ask("run 2.5")
        return sorted(
            {
                "/".join(thing.path.split("/")[-3:])
                for thing in game.look()
                if thing.button and not thing.locked
            }
        )


def judge_twice(job):
    folder, way, button = job

    def led_to(*again):
        with afternoon(folder) as game:
            game.do("".join(f"tap {step}; run 2.5; " for step in way) + "tap " + button)
            for command in again:
                game.ask(command)
            game.ask("run 6")
            windows = {
                re.search(r"\w+Panel", thing.path)[0] for thing in game.look() if "Panel" in thing.path
            }
            return (
                sorted(windows),
                game.ask("mode")[0],
                [game.ask("server wallet " + purse)[0] for purse in ("energy", "crown", "money")],
            )

    try:
        wanted = [led_to(), led_to("run 2.5", "tap " + button)]
    except Ended as error:
        return None if "covered" in str(error) else f"twice: {button}: {error}"
    wrong = [led_to(f"run {pause}", "again") for pause in (0.07, 0.12, 0.17)]  # a tap itself lasts 0.08 s
    wrong = [end for end in wrong if end not in wanted]
    return f'twice: {" ".join([*way, button])} leads to {wrong[0]}, one tap to {wanted[0]}' if wrong else None


def twice(folder, many):
    """All buttons of the table, and those that come with its windows."""
    table = buttons_behind(folder, [])
    behind = many.map(lambda button: buttons_behind(folder, [button]), table)
    return [(folder, [], button) for button in table] + [
        (folder, [way], button)
        for way, found in zip(table, behind)
        for button in found
        if button not in table
    ]


if __name__ == "__main__":
    chosen = [word for word in sys.argv[1:] if not word.startswith("--")] or [*MOMENTS, "twice"]
    jobs = int(next((word[7:] for word in sys.argv if word.startswith("--jobs=")), 8))
    folder = player()
    cases = [
        (folder, moment, taps)
        for moment in chosen
        if moment != "twice"
        for first, second in MOMENTS[moment][2:]
        for buttons in [MOMENTS[moment][1]]
        for taps in [[(first, one)] for one in buttons]
        + [[(first, one), (second, other)] for one in buttons for other in buttons if one != other]
    ]
    with concurrent.futures.ThreadPoolExecutor(jobs) as many:
        double = twice(folder, many) if "twice" in chosen else []
        wrong = [line for line in [*many.map(judge, cases), *many.map(judge_twice, double)] if line]
    shutil.rmtree(folder)
    print(*wrong, f"{len(wrong)} of {len(cases) + len(double)} went otherwise", sep="\n")
    sys.exit(bool(wrong))
