"""A player who finds his way home from wherever he is, and knows what he has there."""
import datetime
import re
import shutil
import subprocess
from typing import NamedTuple

from driven import PROGRAM, DrivenGame, Ended, short

PURSE = "money energy crown shields fold_currency plinko_balls plinko_tickets".split()
POINTS = {
    "kingdom": ("PlayerSaveData Player", r'CurrentBiomeNumber":(\d+)'),
    "magic points": ("Event MagicNumber", r'CurrentCountPoints":(\d+)'),
    "stars": ("TournamentSaveData TournamentEvent", r'Score":(\d+),"IsPlayer":true'),
    "folded hands": ("FoldEventSaveData FoldEvent", r'GoalOpenFoldEvent":(\d+)'),
    "event bar": ("Event EventBar", r'EventCounter":(\d+)'),
    "album cards": ("Event Collectable", r'"IsOpened":true|"CountDuplicates":(\d+)'),
}
SHOWN = {"MoneyText": "money", "CrownText": "crown", "EnergyText": "energy"}

WAYS_BACK = (
    "CancelButton CloseButton CollectButton ClaimButton ContinueButton OkButton NextButton Next HomeButton "
    "ReturnButton TakeWinButton ExitButton"
).split()
MARKS = {"Target", "Gate", "Duck", "Tap", "Front"}
TABLE = {"CommonPanel", "BlackjackGamePanel", "BlackJackGameScene"}

# Not tapped on the way home.
SPENDS = re.compile(r"(Buy\w*|Money|Crowns|Menu|Product\w*|Shop|Revenge|Take|TargetElement)(Button|Card)?$")

# Differs from hand to hand.
CHANGING = re.compile("/(Column|Fold|Badge|Mark|Hand|BelowHand|EventBar|NextSteal)(/|$)")


class State(NamedTuple):
    purse: dict
    things: set  # what is on the screen
    locked: set  # buttons
    wrong: list  # complaints about his table and the log
    owed: dict = None  # the purse with all that the next start still brings


class HomingGame(DrivenGame):
    def __init__(self, folder, has_lessons, said):
        super().__init__(PROGRAM, folder)
        self.folder, self.has_lessons = folder, has_lessons
        self.said = said  # all that leads here, to play it again

    def say(self, command):
        refused = self.ask(command)[1]
        if not refused or not command.startswith("tap"):
            self.said.append(command)
        return refused

    def play(self, commands):
        for command in filter(None, commands.split("; ")):
            if command == "home":
                self.home()
            elif refused := self.say(command):
                raise Ended(f'"{command}" answers {refused}')

    def tap(self, path):
        return self.say("tap " + short(path))

    def home(self):
        """Whether he comes there as a player would: close, collect, next, home; else whatever lies on top."""
        calm = 0
        for turn in range(60):
            seen = self.look()
            calm = calm + 1 if self.is_at_table(seen) else 0
            if calm == 3:
                return True
            if not calm:
                self.step_home(seen, turn)
            self.say("run 1.5")
        return False

    def step_home(self, seen, turn):
        for path in self.ways_home(seen, turn):
            if not self.tap(path):
                break

    def is_at_table(self, seen):
        return panels(seen) == TABLE and self.ask("mode")[0] == ["LoadBlackJackState"]

    def ways_home(self, seen, turn):
        """What he would tap, in an order that differs from turn to turn: so he gets stuck nowhere."""
        buttons = [thing.path for thing in reversed(seen) if thing.button]
        back = [path for name in WAYS_BACK for path in buttons if path.endswith("/" + name)]
        # On the ball board such a tap costs a ball.
        marks = [thing.path for thing in seen if thing.name in MARKS and "Plinko" not in thing.path]
        top = [thing.path for thing in seen if thing.path.endswith("Panel")][-1:]
        others = [path for path in buttons if self.is_harmless(path)] + marks + top
        if turn % 2:
            others = others[turn // 2 % max(1, len(others)) :] + others
        return back + others if turn % 3 else back + marks + others

    def is_harmless(self, path):
        is_asked_for = self.has_lessons and path.endswith(("MenuButton", "TargetElement"))
        return is_asked_for or not SPENDS.search(path)

    def state(self):
        """What he has at home, what he sees, what he can't tap, and what is wrong with his table."""
        at_home = self.home()
        self.say("run 3")
        at_home = at_home and self.home()
        seen, purse = self.look(), self.purse(PURSE, POINTS)
        paths = [thing.path for thing in seen if thing.path.count("/") > 2]
        things = {re.sub(r"\d+", "", path) for path in paths if not CHANGING.search(path)}
        locked = {thing.name for thing in seen if thing.locked}
        if at_home:
            wrong = [*wrong_numbers(seen, purse), *self.wrong_hand(purse)]
        else:
            wrong = ["no way home from " + ", ".join(sorted(panels(seen)))]
        errors = [line for line in self.ask("log")[0] if "[Error]" in line or "GoneError" in line]
        wrong += [re.sub(r"\d+", "N", line)[:160] for line in errors]
        return State(purse, things, locked, wrong)

    def wrong_hand(self, purse):
        refused = self.say("tap DeckView")
        self.say("run 8")
        if refused or self.purse(["energy"], {})["energy"] == purse["energy"]:
            yield f"the next hand does not play: {refused}"

    def owed(self, purse):
        """This purse with all that the next start still brings."""
        self.home()
        before = self.purse(PURSE, POINTS)
        self.begin_again()
        self.home()
        self.say("run 5")
        self.home()
        return {key: value + purse[key] - before[key] for key, value in self.purse(PURSE, POINTS).items()}

    def begin_again(self, how="restart"):
        if not self.has_lessons:
            self.say("tutorial off")
        self.say(how)
        self.say("run 12")

    def pass_time(self, **time):
        self.say(f"clock {self.clock() + datetime.timedelta(**time):%Y-%m-%d %H:%M:%S}")

    def end(self, keep=False):
        try:
            self.process.communicate(timeout=30)
        except (OSError, subprocess.TimeoutExpired):
            self.process.kill()
        if not keep:
            shutil.rmtree(self.folder, ignore_errors=True)


def panels(seen):
    windows = re.compile(r".*(Panel|Scene)$|World/UIRoot/PopUp/[^/]+$")
    return {thing.name for thing in seen if windows.match(thing.path)}


def wrong_numbers(seen, purse):
    for name, currency in SHOWN.items():
        shown = [thing.text.split("/")[0] for thing in seen if thing.path.endswith(name)]
        if shown and re.sub(r"\D", "", shown[0]) != str(purse[currency]):
            yield f"{name} shows {shown[0]}, the purse has {purse[currency]}"
