#!/usr/bin/env python3
"""Lives some weeks with the game as a person does, and tells on which day each feature was first met and how
often in each week after. What is built but not in this table doesn't exist for a player. Run it in the
project's folder, with the game built; 28 days take some minutes.
    weeks.py [KIND ...] [--days=28] [--seed=1] [--start=2027-01-04] [--data=FOLDER]
KIND: brief (three visits of 6 minutes a day), daily (one of 15 minutes), rare (10 minutes every second day),
train (some visits of 20 seconds to 3 minutes, on a line that fails, with a phone that sleeps and a system that
kills the game: tells what he lacks of all that his neighbour at home has for the same hands, see commuting.py).
All four when none is named. Everything that the others saw first is in FOLDER/KIND as a picture."""
import argparse
import calendar
import collections
import concurrent.futures
import datetime
import os
import random
import re
import shutil
import tempfile

from commuting import commute, report_losses
from driven import PROGRAM, DrivenGame, short

VISITS = {  # kind: (every how many days, (hour, minutes) of each visit)
    "brief": (1, [(8, 6), (13, 6), (20, 6)]),
    "daily": (1, [(19, 15)]),
    "rare": (2, [(18, 10)]),
}

# A feature, and what tells of it: an opened window, an entered mode, a booster, or a change of the purse on
# the server.
FEATURES = {
    "hand": "purse DrawCard",
    "nines: energy": 'purse "energy":[1-9].*DrawCard',
    "tens: shields": 'purse "shields":1.*DrawCard',
    "island raid": "mode BiomeAttack",
    "gate robbery": "mode GatesRobbery",
    "royal hunt": "mode DuckHunt",
    "new island": "window CongratulationsPanel",
    "advancement card": "window KingdomAdvancementCardReward",
    "shield lost to a rival": "purse BotsAttack",
    "coins lost to a rival": "purse BotsSteal",
    "rivals' news": "window BotsNewsPanel",
    "daily reward": "purse DailyRewardsCalendar_Daily",
    "monthly reward": "purse DailyRewardsCalendar_M",
    "achievement": "purse Achievement_Quest",
    "achievements' bar": "purse Achievement_Progress",
    "album: set finished": "window CollectableCompleteSet",
    "album: book finished": "window CollectableCompleteBook",
    "tournament": "window TournamentPanel",
    "tournament's end": "window TournamentEndPanel",
    "magic number": "purse money.*Magic Number",
    "kingdom boom": "window KingdomBoom",
    "event bar": r"window \bEventPanel$",
    "ball board": "mode Plinko",
    "slot machine": "mode MiniSlot",
    "slot machine: spin": "purse Spin Activate",
    "slot machine: prize": "purse Mini Slot",
    "card battle": "mode AutoBattle",
    "GoldenMadness": "booster GoldenMadness",
    "BigDeal": "booster BigDeal",
    "BuildersRush": "booster BuildersRush",
    "StampsFestival": "booster StampsFestival",
    "wood chest": "purse money.*Chest:Wood_chest",
    "green chest": "purse money.*Chest:Green_chest",
    "blue chest": "purse money.*Chest:Blue_chest",
    "red chest": "purse money.*Chest:Red_chest",
    "royal chest": "purse money.*Chest:Royal_chest",
    "champion chest": "purse money.*Chest:Champion_chest",
    "offer: pack": "window OfferPackPanel",
    "offer: trail": "window OfferSnakePanel",
    "offer: tower": "window OfferPillarPanel",
    "offer: pick one": "window OfferPickOnePanel",
    "offer: 1 + 2": "window OfferOnePlusTwo",
    "offer: starter pack": "window OfferStarterPackPanel",
    "rating": "window RateUsPanel",
    "energy runs out": "dry",
    "coins run short": "short",
}

LEVERS = {"AutoBattle": "Board/Deck", "MiniSlot": "SpinButton"}  # what starts a turn, and is no button

YES = re.compile(r"Claim|Collect(?!able)|Next|Take|Free|Ok$|Continue|Receive|Gift", re.I)
NO = re.compile(
    r"Buy|TakeButton|Shop|Price|Product|Save|Support|Privacy|Toggle|Offer.*Button|Input|Music|Sound|Money$"
    r"|Crowns$|Delete|Reset|Info|Rules|Revenge",
    re.I,
)
OUT = re.compile("Close|Exit|Home|Back")


def number(text):
    found = re.match(r"([\d.]+)([KMBT]?)$", re.sub(r"<[^>]*>|\s", "", text or ""))
    return float(found[1]) * {"": 1, "K": 1e3, "M": 1e6, "B": 1e9, "T": 1e12}[found[2]] if found else None


def last(path):
    return path.split("/")[-1]


def first_text(seen, ending):
    """What the first thing with this end of its path says."""
    return next((thing.text for thing in seen if thing.path.endswith(ending) and thing.text), "")


class Visit:
    """What a person keeps in mind while he plays."""

    def __init__(self, begin, minutes):
        self.begin, self.end = begin, begin + minutes * 60
        self.tapped = set()  # buttons of the table that he has tried
        self.hands, self.hands_at_island = 0, -4
        self.price = None  # of the building for which he saves coins
        self.mode, self.mode_begin = "", 0
        self.windows = collections.Counter()  # window: how often he has tapped in it
        self.hands_without_energy = 0


class Person(DrivenGame):
    def __init__(self, kind, seed, start, folder):
        self.chance = random.Random(f"{kind} {seed}")
        self.start, self.folder = start, folder
        self.every, self.visits = VISITS[kind]
        self.day, self.time = 0, 0
        self.shown, self.boosters, self.mode = set(), set(), ""
        self.opened = []  # windows of this visit
        self.waits_since = None  # begin of this visit, until its first hand
        self.met = collections.defaultdict(list)  # feature: days
        self.ways = collections.defaultdict(list)  # weekday: (seconds to the first hand, windows)
        self.errors = []
        shutil.rmtree(folder, ignore_errors=True)
        os.makedirs(folder)
        super().__init__(PROGRAM, folder + "/data", "--size", "720x1280")

    def live(self, days):
        for self.day in range(0, days, self.every):
            for hour, minutes in self.visits:
                late = self.chance.randint(0, 50)
                arrival = self.start + datetime.timedelta(self.day, hours=hour, minutes=late)
                self.ask(f"clock {arrival:%Y-%m-%d %H:%M:%S}")
                self.ask("restart")
                self.ask("run 5")
                self.play(minutes)
        self.process.stdin.close()
        self.process.wait()
        return self

    def wait(self, seconds):
        seconds *= self.chance.uniform(0.85, 1.2)
        self.ask(f"run {seconds:.2f}")
        self.time += seconds

    # What he sees

    def look(self):
        seen = super().look()
        self.note_windows(seen)
        mode = " ".join(self.ask("mode")[0])
        if mode != self.mode:
            self.mode = mode
            self.note("mode " + mode)
        for call in self.ask("server calls")[0]:
            if "update_wallet" in call[:40]:  # also as the first one of a batch
                self.note("purse " + call)
            if "DrawCard" in call and self.waits_since not in (None, self.time):
                self.note_first_hand()
        return seen

    def note(self, what):
        for feature, sign in FEATURES.items():
            kind, _, detail = sign.partition(" ")
            if what.startswith(kind) and re.search(detail, what):
                self.met[feature].append(self.day)

    def note_windows(self, seen):
        paths = [thing.path.split("/") for thing in seen if thing.path.startswith("World/UIRoot/")]
        shown = {path[3] for path in paths if len(path) > 3}
        for window in shown - self.shown:
            self.note("window " + window)
            if not window.endswith("Panel"):
                continue
            if not re.search("Game|Common|Black", window):
                self.opened.append(window.removesuffix("Panel"))
            picture = f"{self.folder}/{window}.png"
            if not os.path.exists(picture):
                self.ask("shot " + picture)
        if shown != self.shown:
            running = {line.split()[0] for line in self.ask("booster")[0]}
            for booster in running - self.boosters:
                self.note("booster " + booster)
            self.boosters = running
        self.shown = shown

    def note_first_hand(self):
        if self.day:
            weekday = (self.start + datetime.timedelta(self.day)).weekday()
            self.ways[weekday].append((self.time - self.waits_since, list(self.opened)))
        self.waits_since = None

    # What he does

    def play(self, minutes):
        visit = Visit(self.time, minutes)
        self.opened, self.waits_since = [], self.time
        while self.time < visit.end and visit.hands_without_energy < 4:
            self.act(visit, self.look())
        if visit.hands_without_energy:
            self.note("dry")
        errors = [line[:200] for line in self.ask("log")[0] if "Error" in line]
        self.errors += [f"day {self.day + 1}: {error}" for error in errors]

    def act(self, visit, seen):
        buttons = [thing.path for thing in seen if thing.button]
        in_windows = [path for path in buttons if re.match("World/UIRoot/(?!Default/|Technical/)", path)]
        if in_windows:
            window = "/".join(in_windows[-1].split("/")[:4])
            visit.windows[window] += 1
            own = [path for path in in_windows if path.startswith(window)]
            self.answer_window(own, visit.windows[window])
        elif any("BuildMetaGamePanel" in thing.path for thing in seen):
            self.build(visit, seen)
        elif any(thing.path.endswith("/DeckView") for thing in seen):
            self.sit_at_table(visit, seen, buttons)
        else:
            if visit.mode != self.mode:
                visit.mode, visit.mode_begin = self.mode, self.time
            self.play_mode(buttons, self.time - visit.mode_begin)

    def tap(self, path):
        """What lies over the button gets a tap instead."""
        refusal = self.ask("tap " + short(path))[1]
        if cover := re.search(r"covered by (\S+)", refusal):
            self.ask("tap " + short(cover[1]))

    def answer_window(self, buttons, count):
        """Takes what is given, and closes what is for sale."""
        good = [path for path in buttons if YES.search(last(path)) and not NO.search(last(path))]
        close = [path for path in buttons if OUT.search(last(path))]
        other = [path for path in buttons if path not in close and not NO.search(path)]
        if close and "ForProduct" in buttons[0]:
            choice = close
        elif good and count % 12 < 9:
            choice = good
        elif close and count % 12 > 1:
            choice = close
        else:
            choice = other or close or buttons
        self.tap(self.chance.choice(choice))
        self.wait(1.6)

    def build(self, visit, seen):
        """Goes home when he can pay for none, and keeps the lowest price in mind."""
        prices = []  # none for a building that is finished
        for thing in seen:
            if thing.path.endswith("Targets/TargetElement"):
                prices.append(None)
            elif thing.path.endswith("Targets/TargetElement/Price/Text"):
                prices[-1] = number(thing.text)
        money = coins(seen)
        payable = [place for place, price in enumerate(prices, 1) if price and price <= money]
        if any("TutorialShade" in thing.path for thing in seen):
            self.ask("tap TargetElement")
        elif payable:
            self.ask(f"tap Targets/TargetElement#{self.chance.choice(payable)}")
        else:
            self.ask("tap HomeButton")
            if any(prices):
                visit.price = min(filter(None, prices))
                self.note("short")
        self.wait(3)

    def sit_at_table(self, visit, seen, buttons):
        new = [path for path in buttons if path not in visit.tapped and is_curious_about(path)]
        visit.hands += 1
        is_rich = visit.price is None or coins(seen) >= visit.price
        if visit.hands > visit.hands_at_island + 7 and is_rich:
            visit.hands_at_island = visit.hands
            self.ask("tap BuildButton")
            self.wait(2.5)
        elif new and visit.hands % 4 == 3:
            visit.tapped.add(new[0])
            self.tap(new[0])
            self.wait(2)
        elif self.deal(seen, visit.end - self.time):
            visit.hands_without_energy += 1

    def deal(self, seen, seconds_left):
        """Whether he had no energy for it."""
        energy = number(first_text(seen, "EnergyText").split("/")[0])
        bet = number(re.sub(r"\D", "", first_text(seen, "BetText"))) or 1
        if energy:
            highest_bet = (1, 2, 3, 5, 10)[sum(energy >= limit for limit in (30, 75, 150, 400))]
            has_more_energy_than_time = energy > seconds_left / 3.2 * bet * 1.15
            if has_more_energy_than_time and bet < highest_bet:
                self.ask("tap BetButton")
                self.wait(1)
        self.ask("tap DeckView")
        self.wait(2.1)
        return energy == 0

    def play_mode(self, buttons, seconds):
        lever = next((lever for mode, lever in LEVERS.items() if mode in self.mode), None)
        has_swords = not any(path.endswith("SwordsBubble") for path in buttons)
        if lever and has_swords and seconds < 75 and not self.ask("tap " + lever)[1]:
            self.wait(2)
            return
        ways_out = [path for path in buttons if OUT.search(last(path))]
        others = [path for path in buttons if path not in ways_out and not NO.search(last(path))]
        choice = [path for path in others if "Menu" not in last(path)]
        if ways_out and seconds > (80 if choice else 12):
            choice = ways_out
        if choice:
            self.tap(self.chance.choice(choice))
        self.wait(1.6)


def coins(seen):
    return number(first_text(seen, "CommonPanel/Money/MoneyText")) or 0


def is_curious_about(path):
    is_known = re.search("MenuButton|BuildButton|BetButton|NextSteal", path)
    return "Default/Black" in path and not is_known and not NO.search(last(path))


def report(people, days):
    """`people` by their kind."""
    weeks = range((days + 6) // 7)
    kinds = "".join(f"{kind:{8 + 5 * len(weeks)}}" for kind in people)
    print(f'{"first day, times in each week":30}{kinds}')
    for feature in FEATURES:
        print(f"{feature:30}" + "".join(counts(person.met[feature], weeks) for person in people.values()))
    print("\nthe longest way to a first hand, in seconds, and its windows")
    for weekday, name in enumerate(calendar.day_name):
        for kind, person in people.items():
            if person.ways[weekday]:
                seconds, windows = max(person.ways[weekday])
                print(f'{name:10} {kind:6} {seconds:3.0f}  {", ".join(windows)}')
    for kind, person in people.items():
        for error in person.errors:
            print(kind, error)


def counts(days, weeks):
    first = f"day {days[0] + 1}" if days else "never"
    return f"{first:7} " + "".join(f"{sum(day // 7 == week for day in days):4} " for week in weeks)


def main():
    parser = argparse.ArgumentParser(description=__doc__, formatter_class=argparse.RawTextHelpFormatter)
    parser.add_argument("kinds", nargs="*", metavar="KIND", default=[*VISITS, "train"])
    parser.add_argument("--days", type=int, default=28)
    parser.add_argument("--seed", default="1")
    parser.add_argument("--start", type=datetime.datetime.fromisoformat, default="2027-01-04")
    parser.add_argument("--data", metavar="FOLDER")
    wanted = parser.parse_intermixed_args()
    folder = wanted.data or tempfile.mkdtemp()

    kinds = [kind for kind in wanted.kinds if kind != "train"]

    def live(kind):
        return Person(kind, wanted.seed, wanted.start, f"{folder}/{kind}").live(wanted.days)

    with concurrent.futures.ThreadPoolExecutor() as pool:
        if "train" in wanted.kinds:
            journey = pool.submit(commute, wanted.seed, wanted.start, wanted.days, folder + "/train")
        people = dict(zip(kinds, pool.map(live, kinds)))
    if people:
        report(people, wanted.days)
        print("pictures in", folder)
    if "train" in wanted.kinds:
        report_losses(*journey.result())


if __name__ == "__main__":
    main()
