"""One place tapped again and again in a steady rhythm, as a finger does whose owner looks elsewhere."""
import re
from typing import NamedTuple

from driven import Ended, short

PACES = (0.35, 0.5, 1, 1.5, 2, 2.5)  # seconds from one tap to the next
TAP = 5 / 60  # seconds that the driver's tap lasts
LOOK = 0.1  # seconds from one look at the place to the next
SEEN = 1  # seconds until a player can have seen what has come to lie under his finger
PATIENCE = 6  # seconds without a deed after which he looks up
LONGEST = 150  # seconds for all deeds

# The game remembers a tap that comes a little early. So each deed takes the time that it takes the quickest, or
# one beat, whichever is longer. Who has every second tap forgotten needs two beats: far more than this share.
SHARE = 1.25

WAYS_ON = (
    "Targets/Target Gate1/Front Gate2/Front Gate3/Front Gate4/Front Duck Next NextButton TakeWinButton"
    " CollectButton ClaimButton CloseButton"
).split()
TARGETS = re.compile("/(Target|Front|Duck)$")


class Habit(NamedTuple):
    way: str  # the commands that lead there
    place: str  # where the finger taps
    deeds: int  # how often it should be followed
    sign: str  # what each deed writes into the calls to the server; without one, what the button says changes


HABITS = {
    "hands": Habit("run 1", "DeckView", 20, "DrawCard"),
    "bets": Habit("run 1", "BetButton", 12, ""),
    "levels of a house": Habit(
        "tap Buttons/BuildButton; until HomeButton 20; gone LoadingScreen 20; run 3",
        "Targets/TargetElement#2",
        5,
        '"Upgrade"',
    ),
    "spins of the slot machine": Habit(
        "event end Battler; run 2; event start MiniSlot Slot_Crown; run 3; home; tap MiniSlotFoldButton; run 6",
        "SpinButton",
        12,
        "update_wallet",
    ),
    "balls": Habit("tap PlinkoButton; run 6", "Target#2", 10, "plinko ball"),
    "achievements": Habit(
        "quest BlackJackCard 50; quest Attack 20; quest UpgradeBuilding 60; quest OpenDoor 100"
        "; tap AchievementsButton; run 2",
        "ClaimButton#1",
        5,
        '"Achievements"',
    ),
}


class Evening(NamedTuple):
    """What came of one habit at one pace."""

    taps: int
    deeds: int
    seconds: float  # until the last deed
    hasty: dict  # what was tapped before it was seen: how many seconds it had lain there


class Finger:
    def __init__(self, game, habit, pace):
        self.game, self.habit, self.pace = game, habit, pace
        self.now = self.last_deed = 0
        self.taps = self.deeds = 0
        self.under, self.since = "", 0  # what lies there, and since when
        self.meant = set()  # what he has tapped after he had looked for it
        self.hasty = {}

    def tap_on(self):
        self.game.ask("server calls")
        self.look_up()
        while self.deeds < self.habit.deeds and self.now < LONGEST:
            self.wait(self.pace - TAP)
            if self.now - self.last_deed > PATIENCE:
                self.look_up()
            else:
                self.tap()
        return Evening(self.taps, self.deeds, self.last_deed, self.hasty)

    def look_up(self):
        """Taps what leads on, wherever that lies."""
        for name in (self.habit.place, *WAYS_ON):
            if not self.game.ask("tap " + name)[1]:
                break
        self.look()
        self.meant.add(self.under)
        self.end_tap()
        self.last_deed = self.now

    def tap(self):
        taker = self.game.ask("again")[0]
        name, age = plain(taker), self.now - self.since
        is_followed = "[button]" in "".join(taker) or TARGETS.search(name.split(" ")[0])
        if is_followed and name not in self.meant and age < SEEN:
            self.hasty.setdefault(name, age)
        self.end_tap()

    def end_tap(self):
        self.now += TAP
        self.taps += 1
        self.count_deeds()

    def wait(self, seconds):
        end = self.now + seconds
        while self.now < end - 0.01:
            step = min(LOOK, end - self.now)
            self.game.ask(f"run {step:.3f}")
            self.now += step
            self.look()
            self.count_deeds()

    def look(self):
        under = plain(self.game.ask("under")[0])
        if under != self.under:
            self.under, self.since = under, self.now

    def count_deeds(self):
        if self.habit.sign:
            deeds = sum(self.habit.sign in call[:150] for call in self.game.ask("server calls")[0])
        else:
            said, self.said = self.said, self.game.ask("text " + self.habit.place)[0]
            deeds = said != self.said
        if deeds:
            self.deeds += deeds
            self.last_deed = self.now

    said = None


def plain(taker):
    """Without its state, and without numbers, which change on what stays the same."""
    return re.sub(r"\d[\d., ]*[KMB]?", "N", " ".join(taker).split(" [")[0])


def tap_on(begin, habit, pace):
    """An evening, or why there was none; `begin` opens a game at the table."""
    try:
        with begin() as game:
            game.do(habit.way)
            return Finger(game, habit, pace).tap_on()
    except Ended as error:
        return str(error)


def faults(name, evenings):
    """What a player would complain of, a line for each."""
    quickest = min(evening.seconds for evening in evenings.values() if evening.deeds)
    for pace, evening in evenings.items():
        who = f"{name}, tapped every {pace} s: "
        wanted = HABITS[name].deeds
        if evening.deeds < wanted:
            yield f"{who}only {evening.deeds} of {wanted} in {LONGEST} s"
        elif evening.seconds > SHARE * max(quickest, wanted * pace):
            yield f"{who}{wanted} took {evening.seconds:.0f} s, and {quickest:.0f} s at the best pace"
        for thing, age in evening.hasty.items():
            yield f"{who}{age:.1f} s after it had come, the finger also tapped {thing}"


def judge_rhythms(begin, pool):
    """Prints how each habit went at each pace, and returns the faults."""
    runs = {
        name: {pace: pool.submit(tap_on, begin, habit, pace) for pace in PACES} for name, habit in HABITS.items()
    }
    print(f'{"taps followed, seconds":26}' + "".join(f"{f'every {pace} s':>16}" for pace in PACES))
    wrong = []
    for name, at_paces in runs.items():
        evenings = {pace: run.result() for pace, run in at_paces.items()}
        broken = [f"{name}, tapped every {pace} s: {run}" for pace, run in evenings.items() if isinstance(run, str)]
        wrong += broken or faults(name, evenings)
        if not broken:
            cells = (f"{run.deeds}/{run.taps} {run.seconds:5.1f}" for run in evenings.values())
            print(f"{name:26}" + "".join(f"{cell:>16}" for cell in cells), flush=True)
    return wrong
