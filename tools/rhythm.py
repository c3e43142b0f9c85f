"""One place tapped again and again in a steady rhythm, as a finger does whose owner looks elsewhere."""
import math
import re
from statistics import median
from typing import NamedTuple

from driven import Ended, short

PACES = (0.35, 0.5, 1, 1.5, 2, 2.5)  # seconds from one tap to the next
TAP = 5 / 60  # seconds that the driver's tap lasts
LOOK = 0.1  # seconds from one look at the place to the next
SEEN = 1  # seconds until a player can have seen what has come to lie under his finger
ANSWERED = 0.6  # seconds in which what was tapped shows that it was
PATIENCE = 6  # seconds without a deed after which he looks up
TOO_LATE = 5  # seconds for which he taps on when all is done
LONGEST = 150  # seconds for all deeds

# Before the player can have seen what a deed has brought, his taps only hurry it; the first one after that is
# the next deed, also if it comes a little early. So from one deed to the next it takes as long as for the
# quickest player, or until that beat if it is later; what else he has to tap costs a beat more each time. Who
# has a tap forgotten after that needs a whole beat more, which is far more than this share.
SHARE = 1.25
UNFELT = 0.2  # seconds

WAYS_ON = (
    "Targets/Target Gate1/Front Gate2/Front Gate3/Front Gate4/Front Duck Next NextButton Take CollectButton"
    " ClaimButton CloseButton"
).split()


class Habit(NamedTuple):
    way: str  # the commands that lead there
    place: str  # where the finger taps
    deeds: int  # how often it should be followed
    sign: str  # what a deed writes into the calls to the server; without one, what the button says changes
    seen: float = 0  # seconds until what it has brought can be seen, if nobody hurries it


HABITS = {
    "hands": Habit("run 1", "DeckView", 20, "DrawCard"),
    "hands with a raid": Habit("jacks", "DeckView", 5, "DrawCard"),
    "hands with a robbery": Habit("queens", "DeckView", 5, "DrawCard"),
    "hands with a hunt": Habit("kings", "DeckView", 5, "DrawCard"),
    "bets": Habit("run 1", "BetButton", 12, ""),
    "levels of a house": Habit(
        "tap Buttons/BuildButton; until HomeButton 20; gone LoadingScreen 20; run 3",
        "Targets/TargetElement#2",
        5,
        "batch_update",
    ),
    "turns of the battle": Habit("mode AutoBattle; run 12", "Board/Deck", 12, "AutoBattleSpins", seen=1.2),
    "spins": Habit(
        "event end Battler; run 2; event start MiniSlot Slot_Crown; run 3; home; tap MiniSlotFoldButton; run 6",
        "SpinButton",
        12,
        "update_wallet",
        seen=1.6,
    ),
    "balls": Habit("tap PlinkoButton; run 6", "Target#2", 10, "plinko ball", seen=4),
    "achievements": Habit(
        "quest BlackJackCard 50; quest Attack 20; quest UpgradeBuilding 60; quest OpenDoor 100"
        "; tap AchievementsButton; run 2",
        "ClaimButton#1",
        5,
        '"Achievements"',
    ),
    "rewards of chests": Habit(
        "give Chest Money=500 Red_chest Energy=5 Red_chest; run 1; tap RewardsPanel; until ChestGiverPanel",
        "ChestGiverPanel",
        4,
        "Red_chest",
    ),
    "step of a trail": Habit(
        "event start OfferSnake Trail; run 3; tap OfferSnakeButton; run 2", "Body/BuyButton", 1, "Step_1"
    ),
    "floor of a tower": Habit(
        "event start OfferPillar Tower; run 3; tap OfferPillarButton; run 2", "Body/BuyButton#1", 1, "Floor_1"
    ),
}


class Evening(NamedTuple):
    """What came of one habit at one pace."""

    taps: int
    times: list  # of each deed, in seconds
    others: int  # taps that he needed for something else, such as to close a window
    hasty: dict  # what was tapped before it was seen: how many seconds it had lain there

    @property
    def seconds(self):
        return self.times[-1] if self.times else 0

    @property
    def gaps(self):
        """Seconds until each deed, from the one before it."""
        return [later - time for time, later in zip([0, *self.times], self.times)]

    @property
    def usual(self):
        return median(self.gaps[1:] or [0])


class Finger:
    def __init__(self, game, habit, pace):
        self.game, self.habit, self.pace = game, habit, pace
        self.now = self.last_step = 0
        self.taps = self.others = 0
        self.times = []  # of deeds
        self.said = None  # by the button
        self.under, self.since = "", 0  # what would take a tap there, and since when it lies there
        self.meant = set()  # what he has tapped after he had looked for it
        self.unanswered = None  # (when, what, its age) of a tap on something else
        self.hasty = {}

    def tap_on(self):
        self.game.ask("server calls")
        self.look_up()
        while len(self.times) < self.habit.deeds and self.now < LONGEST:
            self.wait(self.pace - TAP)
            if self.now - self.last_step > PATIENCE:
                self.look_up()
            else:
                self.tap()
        evening = Evening(self.taps, list(self.times), self.others, self.hasty)
        end = self.now + TOO_LATE
        while self.now < end:
            self.wait(self.pace - TAP)
            self.tap()
        return evening

    def look_up(self):
        """Taps what leads on, wherever that lies."""
        for name in (self.habit.place, *WAYS_ON):
            if not self.game.ask("tap " + name)[1]:
                self.meant.add(kind(name.split("#")[0]))
                break
        self.others += name != self.habit.place
        self.end_tap()
        self.last_step = self.now

    def tap(self):
        taker = " ".join(self.game.ask("again")[0])
        if is_choice(taker) and not kind(taker).endswith(tuple(self.meant)):
            self.unanswered = self.now, kind(taker), self.now - self.since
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
        under, before = " ".join(self.game.ask("under")[0]), self.under
        self.under = under
        if kind(under) != kind(before):
            self.since = self.now
        if under != before and self.unanswered:
            when, what, age = self.unanswered
            self.unanswered = None
            if self.now - when < ANSWERED:
                self.others += 1
                if age < SEEN:
                    self.hasty.setdefault(what, age)

    def count_deeds(self):
        if self.habit.sign:
            deeds = sum(self.habit.sign in call[:150] for call in self.game.ask("server calls")[0])
        else:
            said, self.said = self.said, self.game.ask("text " + self.habit.place)[0]
            deeds = said != self.said
        if deeds:
            self.times += [self.now] * deeds
            self.last_step = self.now


def kind(taker):
    """What stays the same while its words and its state change; but a price is no longer what was free."""
    path, _, words = taker.partition(" ")
    return re.sub(r"\d+", "", path) + (" with a price" if "$" in words else "")


def is_choice(taker):
    """Other places only hurry what is shown."""
    return "[button]" in taker or re.search('/(Target|Duck) "', taker)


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
    wanted = HABITS[name].deeds
    done = [evening for evening in evenings.values() if len(evening.times) >= wanted]
    quickest = min(done, key=lambda evening: evening.seconds, default=None)
    usual = min((evening.usual for evening in done), default=0)
    for pace, evening in evenings.items():
        beat = pace * max(1, math.ceil(HABITS[name].seen / pace))  # the first one that is no haste
        who = f"{name}, tapped every {pace} s: "
        if evening not in done:
            yield f"{who}only {len(evening.times)} of {wanted} in {LONGEST} s"
        elif evening.usual > SHARE * max(usual, beat) + UNFELT:
            yield f"{who}one usually takes {evening.usual:.1f} s, and {usual:.1f} s at the best pace"
        elif (
            evening.seconds
            > SHARE * sum(max(gap, beat) for gap in quickest.gaps) + (evening.others + 1) * pace
        ):
            yield f"{who}all take {evening.seconds:.0f} s, and {quickest.seconds:.0f} s at the best pace"
        for what, age in evening.hasty.items():
            yield f"{who}{age:.1f} s after it had come, the finger also tapped {short(what)}"


def judge_rhythms(begin, pool):
    """Prints how each habit went at each pace, and returns the faults."""
    runs = {
        name: {pace: pool.submit(tap_on, begin, habit, pace) for pace in PACES}
        for name, habit in HABITS.items()
    }
    print(f'{"followed/taps, seconds":22}' + "".join(f"{f'every {pace} s':>15}" for pace in PACES))
    wrong = []
    for name, at_paces in runs.items():
        evenings = {pace: run.result() for pace, run in at_paces.items()}
        broken = [
            f"{name}, tapped every {pace} s: {run}" for pace, run in evenings.items() if isinstance(run, str)
        ]
        wrong += broken or faults(name, evenings)
        if not broken:
            cells = (f"{len(run.times)}/{run.taps} {run.seconds:6.1f}" for run in evenings.values())
            print(f"{name:22}" + "".join(f"{cell:>15}" for cell in cells), flush=True)
    return wrong
