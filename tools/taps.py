#!/usr/bin/env python3
"""Taps one button and a moment later another, while the screen looks free but is still busy: after a raid, a
robbery or a hunt, as a hand ends, as auto-play stops, while a house is built. The last tap is what should
happen, and it alone. Then it taps each button of the table and of its windows twice, as quickly as many
people do: that should lead where one tap leads, or two slow ones. At last it taps in a rhythm, quickly and
slowly, whatever players tap again and again: nobody should wait for more than his own next tap, nor choose,
pay or close what he can't have seen. And who has looked at a thing and then taps it is always heard.
    tools/taps.py [MOMENT ... | twice | rhythm] [--jobs=8]
exits with 1 when another thing happened, or a single tap was lost."""
import argparse
import concurrent.futures
import contextlib
import re
import shutil
import sys
import tempfile
from typing import NamedTuple

from driven import PROGRAM, DrivenGame, Ended, short
from looking import judge_looks
from rhythm import judge_rhythms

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
    "jacks; tap DeckView; until Targets/Target 30; run 3; tap Targets/Target"
    "; until Result/Next 30; soon tap Result/Next" + BACK
)
ROBBERY = (
    "queens; tap DeckView; until Gate1 30"
    "; run 3; tap Gate1/Front; run 3; tap Gate2/Front; run 3; tap Gate3/Front; run 3; tap Gate4/Front"
    "; until Result/Next 30; soon tap Result/Next" + BACK
)
HUNT = (
    "kings; tap DeckView; until Duck 30; run 3; tap Duck; run 3; tap Duck; run 3; tap Duck; run 3; tap Duck"
    "; until Result/NextButton 30; soon tap Result/NextButton" + BACK
)
BUILDING = (
    "tap Buttons/BuildButton; until HomeButton 20; gone LoadingScreen 20; run 3; tap Targets/TargetElement#1"
)


class Moment(NamedTuple):
    way: str  # the commands that lead there
    buttons: dict
    times: list  # when the two taps come, in seconds after that


MOMENTS = {
    "raid": Moment("event end MagicNumber; run 2; home; " + RAID, TABLE, [(0.4, 0.8), (1.3, 1.7)]),
    "raid with a magic number": Moment(RAID, TABLE, [(0.4, 0.8), (1.3, 1.7)]),
    "robbery": Moment(ROBBERY, TABLE, [(0.4, 0.8)]),
    "hunt": Moment(HUNT, TABLE, [(0.4, 0.8)]),
    "end of a hand": Moment("pair Nines; tap DeckView", TABLE, [(2.2, 2.6)]),
    "auto-play stopped": Moment("press DeckView; run 2; release; run 6; tap DeckView", TABLE, [(1.4, 1.9)]),
    "house": Moment(BUILDING, SITE, [(0.1, 0.3)]),
}
RIGHTLY_DEAF = {
    ("end of a hand", "deck"),  # a tap on its own cards is no wish for the next hand
    ("house", None),  # the house that is being built takes no tap
}


class Game(DrivenGame):
    def __init__(self, folder):
        super().__init__(PROGRAM, folder)

    def do(self, commands):
        for command in commands.split("; "):
            if command == "home":
                self.home()
            elif refused := self.try_soon(command):
                raise Ended(f'"{command}" answers {refused}')

    def try_soon(self, command):
        """A command that begins with "soon" has twelve seconds until it must be followed."""
        tries = 60 if command.startswith("soon ") else 1
        while refused := self.ask(command.removeprefix("soon "))[1]:
            tries -= 1
            if not tries:
                break
            self.ask("run 0.2")
        return refused

    def home(self):
        calm = 0
        for _ in range(40):
            above = self.what_lies_above()
            calm = 0 if above else calm + 1
            if calm == 3:
                return  # the next rewards come within two seconds
            for name in ("CloseButton", "CollectButton", "ClaimButton", "ChestGiverPanel", "RewardsPanel"):
                if above and not self.ask("tap " + name)[1]:
                    break
            self.ask("run 1")

    def what_lies_above(self):
        panels = {thing.name for thing in self.look() if thing.name.endswith(("Panel", "LoadingScreen"))}
        return panels - {"CommonPanel", "BlackjackGamePanel"}

    def end(self):
        self.process.kill()
        self.process.wait()

    def wallet(self, currency):
        return self.ask("server wallet " + currency)[0]

    def state(self):
        """What changes when a tap is followed, by the button's name."""
        things, mode = self.look(), str(self.ask("mode")[0])
        return {
            "deck": self.wallet("energy"),
            "build": "BuildMeta" in mode,
            "home": "BlackJack" in mode,
            "balls": "Plinko" in mode,
            "menu": any(thing.path.endswith("/MenuPanel") for thing in things),
            "bet": [thing.text for thing in things if thing.path.endswith("BetButton/BetText")],
            "house": self.wallet("crown"),
        }


def make_player():
    """In the sixth kingdom, with all his features open and coins to build."""
    folder = tempfile.mkdtemp(prefix="taps")
    game = Game(folder)
    game.do(
        "seed 1; clock 2027-03-10 12:00:00; tutorial off; until DeckView 60; run 3; home"
        "; setting debug_enabled 1; restart; until DeckView 60; run 2"
    )
    game.do(game.way_to_kingdom(6))
    game.do(
        "run 5; setting debug_enabled 0; server wallet crown 120; server wallet plinko_balls 100; server wallet fold_currency 300"
        "; server wallet energy 400; server wallet money 90000000"
        "; tutorial off; restart; until DeckView 60; run 3; home; restart; until DeckView 60; run 3; home"
    )
    game.process.stdin.close()
    game.process.wait()
    return folder


@contextlib.contextmanager
def afternoon(player):
    """At the table, with a progress that nobody else plays on."""
    folder = tempfile.mkdtemp(prefix="taps")
    shutil.copytree(player, folder, dirs_exist_ok=True)
    game = Game(folder)
    try:
        game.do(
            "seed 1; clock 2027-03-10 13:00:00; tutorial off; until DeckView 60; run 2; home"
            "; event start Plinko Plinko_Weekend; run 3; home"
        )
        yield game
    finally:
        game.end()
        shutil.rmtree(folder, ignore_errors=True)


def what_happens(game, buttons, taps):
    """(what happened until six seconds after the last tap, in its order; the last that took its tap)"""
    before, now, seen, last = game.state(), 0, [], None
    for when, button in [*taps, (taps[-1][0] + 6, None)]:
        while now < when - 0.001:
            step = min(0.15, when - now)
            game.ask(f"run {step:.3f}")
            now += step
            for what, value in game.state().items():
                if what in buttons and what not in seen and value not in (before[what], []):
                    seen.append(what)
        if button and seen:
            return [last], last  # the first tap was followed at once
        if button and not game.ask("tap " + buttons[button])[1]:
            last = button
    return seen, last


def judge(player, name, taps):
    """What went otherwise than it should."""
    moment = MOMENTS[name]
    try:
        with afternoon(player) as game:
            game.do(moment.way)
            seen, last = what_happens(game, moment.buttons, taps)
    except Ended as error:
        seen, last = [str(error)], None
    if seen == [last] or not seen and (name, last) in RIGHTLY_DEAF:
        return None
    said = ", then ".join(f"{button} at {when} s" for when, button in taps)
    happened = " and ".join(seen) or "nothing happened"
    return f'{name}: {said}: {happened}, {last or "nothing"} took the last tap'


def pairs_of_taps(moment):
    """Each button alone, then each after each other."""
    for first, second in moment.times:
        yield from ([(first, button)] for button in moment.buttons)
        for button in moment.buttons:
            yield from ([(first, button), (second, other)] for other in moment.buttons if other != button)


def buttons_behind(player, way):
    """What can be tapped after these taps."""
    with afternoon(player) as game:
        for button in way:
            game.ask("tap " + button)
            game.ask("run 2.5")
        return sorted({short(thing.path) for thing in game.look() if thing.button and not thing.locked})


def where_it_leads(player, way, button, *then):
    """(windows, mode, purse) after a tap on the button and these commands"""
    with afternoon(player) as game:
        for step in way:
            game.do(f"tap {step}; run 2.5")
        game.do("tap " + button)
        for command in then:
            game.ask(command)
        game.ask("run 6")
        windows = {re.search(r"\w+Panel", thing.path)[0] for thing in game.look() if "Panel" in thing.path}
        purse = [game.wallet(currency) for currency in ("energy", "crown", "money")]
        return sorted(windows), game.ask("mode")[0], purse


def judge_twice(player, way, button):
    """Whether two quick taps lead elsewhere than one, or two slow ones."""
    try:
        once = where_it_leads(player, way, button)
        slowly = where_it_leads(player, way, button, "run 2.5", "tap " + button)
    except Ended as error:
        return None if "covered" in str(error) else f"twice: {button}: {error}"
    quickly = [
        where_it_leads(player, way, button, f"run {pause}", "again")
        for pause in (0.07, 0.12, 0.17)  # a tap itself lasts 0.08 s
    ]
    wrong = [end for end in quickly if end not in (once, slowly)]
    return f'twice: {" ".join([*way, button])} leads to {wrong[0]}, one tap to {once}' if wrong else None


def ways_to_buttons(player, pool):
    """All buttons of the table, and those that come with its windows: (taps that lead there, button)"""
    table = buttons_behind(player, [])
    behind = pool.map(lambda button: buttons_behind(player, [button]), table)
    yield from (([], button) for button in table)
    for opener, found in zip(table, behind):
        yield from (([opener], button) for button in found if button not in table)


def main():
    parser = argparse.ArgumentParser(description=__doc__, formatter_class=argparse.RawTextHelpFormatter)
    parser.add_argument("moments", nargs="*", metavar="MOMENT", default=[*MOMENTS, "twice", "rhythm"])
    parser.add_argument("--jobs", type=int, default=8)
    wanted = parser.parse_intermixed_args()
    player = make_player()
    with concurrent.futures.ThreadPoolExecutor(wanted.jobs) as pool:
        cases = []
        for name in wanted.moments:
            if name in MOMENTS:
                cases += [pool.submit(judge, player, name, taps) for taps in pairs_of_taps(MOMENTS[name])]
        if "twice" in wanted.moments:
            cases += [pool.submit(judge_twice, player, *way) for way in ways_to_buttons(player, pool)]
        wrong = [line for case in cases if (line := case.result())]
        if cases:
            print(*wrong, f"{len(wrong)} of {len(cases)} went otherwise", sep="\n")
        if "rhythm" in wanted.moments:
            faults = [
                *judge_rhythms(lambda: afternoon(player), pool),
                *judge_looks(lambda: afternoon(player), pool),
            ]
            print(*faults, f"{len(faults)} faults in rhythms", sep="\n")
            wrong += faults
    shutil.rmtree(player)
    sys.exit(bool(wrong))


if __name__ == "__main__":
    main()
