#!/usr/bin/env python3
"""Lives some weeks with the game as a person does, and tells on which day each feature was first met and how
often in each week after. What is built but not in this table doesn't exist for a player. Run it in the
project's folder, with the game built; 28 days take some minutes.
    weeks.py [KIND ...] [--days=28] [--seed=1] [--start=2027-01-04] [--data=FOLDER]
KIND: brief (three visits of 6 minutes a day), daily (one of 15 minutes), rare (10 minutes every second day).
All three when none is named. Everything that a player saw first is in FOLDER/KIND as a picture."""
import calendar
import collections
import concurrent.futures
import datetime
import os
import random
import re
import shutil
import sys
import tempfile
from driven import DrivenGame

PROGRAM = "build/play/src/game/cardkeep"
VISITS = {
    "brief": (1, [(8, 6), (13, 6), (20, 6)]),
    "daily": (1, [(19, 15)]),
    "rare": (2, [(18, 10)]),
}  # every how many days, (hour, minutes)

# A feature, and what tells of it: an opened window, an entered mode, a booster, or a change of the purse on
# the server.
FEATURES = [
    ("hand", "purse DrawCard"),
    ("nines: energy", 'purse "energy":[1-9].*DrawCard'),
    ("tens: shields", 'purse "shields":1.*DrawCard'),
    ("island raid", "mode BiomeAttack"),
    ("gate robbery", "mode GatesRobbery"),
    ("royal hunt", "mode DuckHunt"),
    ("new island", "window CongratulationsPanel"),
    ("advancement card", "window KingdomAdvancementCardReward"),
    ("shield lost to a rival", 'purse "BotsAttack"'),
    ("coins lost to a rival", "purse BotsSteal"),
    ("rivals' news", "window BotsNewsPanel"),
    ("daily reward", "purse DailyRewardsCalendar_Daily"),
    ("monthly reward", "purse DailyRewardsCalendar_M"),
    ("achievement", "purse Achievement_Quest"),
    ("achievements' bar", "purse Achievement_Progress"),
    ("album: set finished", "window CollectableCompleteSet"),
    ("album: book finished", "window CollectableCompleteBook"),
    ("tournament", "window TournamentPanel"),
    ("tournament's end", "window TournamentEndPanel"),
    ("magic number", "purse money.*Magic Number"),
    ("kingdom boom", "window KingdomBoom"),
    ("event bar", r"window \bEventPanel$"),
    ("ball board", "mode Plinko"),
    ("slot machine", "mode MiniSlot"),
    ("card battle", "mode AutoBattle"),
    ("GoldenMadness", "booster GoldenMadness"),
    ("BigDeal", "booster BigDeal"),
    ("BuildersRush", "booster BuildersRush"),
    ("StampsFestival", "booster StampsFestival"),
    *(
        (f"{kind.lower()} chest", f"purse money.*Chest:{kind}_chest")
        for kind in ("Wood", "Green", "Blue", "Red", "Royal", "Champion")
    ),
    *(
        (f"offer: {name}", f"window {panel}")
        for name, panel in (
            ("pack", "OfferPackPanel"),
            ("trail", "OfferSnakePanel"),
            ("tower", "OfferPillarPanel"),
            ("pick one", "OfferPickOnePanel"),
            ("1 + 2", "OfferOnePlusTwo"),
            ("starter pack", "OfferStarterPackPanel"),
        )
    ),
    ("rating", "window RateUsPanel"),
    ("energy runs out", "dry"),
    ("coins run short", "short"),
]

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


class Person(DrivenGame):
    def __init__(self, kind, seed, start, folder):
        self.chance, self.start, self.folder = random.Random(f"{kind} {seed}"), start, folder
        self.every, self.visits = VISITS[kind]
        self.met = collections.defaultdict(list)  # feature: days
        self.time, self.day, self.shown, self.boosters, self.mode, self.errors = 0, 0, set(), set(), "", []
        self.opened, self.ways = [], collections.defaultdict(
            list
        )  # windows of this visit; weekday: (seconds to the first hand, windows)
        shutil.rmtree(folder, ignore_errors=True)
        os.makedirs(folder)
        super().__init__(PROGRAM, folder + "/data", "--size", "720x1280")

    def wait(self, seconds):
        seconds *= self.chance.uniform(0.85, 1.2)
        self.ask(f"run {seconds:.2f}")
        self.time += seconds

    def note(self, what):
        for feature, sign in FEATURES:
            kind, _, detail = sign.partition(" ")
            if what.startswith(kind) and re.search(detail, what):
                self.met[feature].append(self.day)

    def look(self):
        seen = super().look()
        shown = {
            path.split("/")[3]
            for path, *_ in seen
            if path.startswith("World/UIRoot/") and path.count("/") >= 3
        }
        for window in shown - self.shown:
            self.note("window " + window)
            if window.endswith("Panel") and not re.search("Game|Common|Black", window):
                self.opened.append(window.removesuffix("Panel"))
            picture = f"{self.folder}/{window}.png"
            if window.endswith("Panel") and not os.path.exists(picture):
                self.ask("shot " + picture)
        if shown != self.shown:
            running = {line.split()[0] for line in self.ask("booster")[0]}
            for booster in running - self.boosters:
                self.note("booster " + booster)
            self.boosters = running
        self.shown = shown
        mode = " ".join(self.ask("mode")[0])
        if mode != self.mode:
            self.mode = mode
            self.note("mode " + mode)
        for call in self.ask("server calls")[0]:
            if "update_wallet" in call[:30]:
                self.note("purse " + call)
            if "DrawCard" in call and self.begin not in (None, self.time):
                weekday = (self.start + datetime.timedelta(self.day)).weekday()
                if self.day:
                    self.ways[weekday].append((self.time - self.begin, list(self.opened)))
                self.begin = None
        return seen

    def tap(self, path):
        refusal = self.ask("tap " + "/".join(path.split("/")[-3:]))[1]
        cover = re.search(r"covered by (\S+)", refusal)
        if cover:
            self.ask("tap " + "/".join(cover[1].split("/")[-3:]))
        return refusal

    def answer_window(self, buttons, count):
        """Takes what is given, and closes what is for sale."""
        good = [path for path in buttons if YES.search(last(path)) and not NO.search(last(path))]
        close = [path for path in buttons if OUT.search(last(path))]
        other = [path for path in buttons if path not in close and not NO.search(path)]
        if close and "ForProduct" in buttons[0]:
            choice = close
        elif good and count % 12 < 9:
            choice = good
        else:
            choice = close if close and count % 12 > 1 else other or close or buttons
        self.tap(self.chance.choice(choice))
        self.wait(1.6)

    def build(self, seen, money):
        """The price of the cheapest building that he can't pay yet, when he has gone home; else none."""
        prices = []  # none for a building that is finished
        for path, *_, text in seen:
            if path.endswith("Targets/TargetElement"):
                prices.append(None)
            elif path.endswith("Targets/TargetElement/Price/Text"):
                prices[-1] = number(text)
        payable = [index for index, price in enumerate(prices) if price and price <= money]
        if any("TutorialShade" in path for path, *_ in seen):
            self.ask("tap TargetElement")
        elif payable:
            self.ask(f"tap Targets/TargetElement#{self.chance.choice(payable) + 1}")
        else:
            self.ask("tap HomeButton")
            self.wait(3)
            return min(filter(None, prices), default=0)
        self.wait(3)

    def play_mode(self, buttons, since):
        play = [
            path
            for path in buttons
            if not NO.search(last(path)) and not re.search(OUT.pattern + "|Menu", last(path))
        ]
        out = [path for path in buttons if OUT.search(last(path))]
        if "AutoBattle" in self.mode and since < 75 and not self.ask("tap Board/Deck")[1]:
            return self.wait(2)
        if out and since > (12 if not play else 80):
            play = out
        if play:
            self.tap(self.chance.choice(play))
        self.wait(1.6)

    def deal(self, seen, left):
        energy = next(
            (number(text.split("/")[0]) for path, *_, text in seen if path.endswith("EnergyText") and text),
            None,
        )
        bet = (
            next(
                (
                    number(re.sub(r"\D", "", text))
                    for path, *_, text in seen
                    if path.endswith("BetText") and text
                ),
                1,
            )
            or 1
        )
        if (
            energy
            and energy > left / 3.2 * bet * 1.15
            and bet < (1, 2, 3, 5, 10)[sum(energy >= limit for limit in (30, 75, 150, 400))]
        ):
            self.ask("tap BetButton")  # more energy than time
            self.wait(1)
        self.ask("tap DeckView")
        self.wait(2.1)
        return energy == 0

    def visit(self, minutes):
        begin, curious, hands, at_island, goal, mode, since = self.time, set(), 0, -4, None, "", 0
        windows, dry = collections.Counter(), 0
        self.opened, self.begin = [], self.time
        while (left := begin + minutes * 60 - self.time) > 0 and dry < 4:
            seen = self.look()
            buttons = [thing.path for thing in seen if thing.button]
            money = (
                next(
                    (number(text) for path, *_, text in seen if path.endswith("CommonPanel/Money/MoneyText")),
                    0,
                )
                or 0
            )
            pop_ups = [
                path
                for path in buttons
                if path.startswith("World/UIRoot/") and path.split("/")[2] not in ("Default", "Technical")
            ]
            if pop_ups:
                root = "/".join(pop_ups[-1].split("/")[:4])
                windows[root] += 1
                self.answer_window([path for path in pop_ups if path.startswith(root)], windows[root])
            elif any("BuildMetaGamePanel" in path for path, *_ in seen):
                price = self.build(seen, money)
                if price:
                    goal = price
                    self.note("short")
            elif any(path.endswith("/DeckView") for path, *_ in seen):
                new = [
                    path
                    for path in buttons
                    if path not in curious
                    and "Default/Black" in path
                    and not NO.search(last(path))
                    and not re.search("MenuButton|BuildButton|BetButton|NextSteal", path)
                ]
                hands += 1
                if hands > at_island + 7 and (goal is None or money >= goal):
                    at_island = hands
                    self.ask("tap BuildButton")
                    self.wait(2.5)
                elif new and hands % 4 == 3:
                    curious.add(new[0])
                    self.tap(new[0])
                    self.wait(2)
                elif self.deal(seen, left):
                    dry += 1
            else:
                if mode != self.mode:
                    mode, since = self.mode, self.time
                self.play_mode(buttons, self.time - since)
        if dry:
            self.note("dry")
        self.errors += [f"day {self.day + 1}: {line[:200]}" for line in self.ask("log")[0] if "Error" in line]

    def live(self, days):
        for self.day in range(0, days, self.every):
            for hour, minutes in self.visits:
                late = self.chance.randint(0, 50)
                arrival = self.start + datetime.timedelta(self.day, hours=hour, minutes=late)
                self.ask(f"clock {arrival:%Y-%m-%d %H:%M:%S}")
                self.ask("restart")
                self.ask("run 5")
                self.visit(minutes)
        self.process.stdin.close()
        self.process.wait()
        return self


if __name__ == "__main__":
    options = dict(word[2:].split("=") for word in sys.argv[1:] if word.startswith("--"))
    kinds = [word for word in sys.argv[1:] if not word.startswith("--")] or list(VISITS)
    days, folder = int(options.get("days", 28)), options.get("data") or tempfile.mkdtemp()
    start = datetime.datetime.fromisoformat(options.get("start", "2027-01-04"))
    with concurrent.futures.ThreadPoolExecutor() as pool:
        people = list(
            pool.map(
                lambda kind: Person(kind, options.get("seed", 1), start, f"{folder}/{kind}").live(days), kinds
            )
        )
    weeks = range((days + 6) // 7)
    print(f'{"first day, times in each week":30}' + "".join(f"{kind:{8 + 5 * len(weeks)}}" for kind in kinds))
    for feature, _ in FEATURES:
        cells = []
        for person in people:
            met = person.met.get(feature)
            counts = [sum(day // 7 == week for day in met or []) for week in weeks]
            cells.append(
                f'{"day " + str(met[0] + 1) if met else "never":7} '
                + "".join(f"{count:4} " for count in counts)
            )
        print(f"{feature:30}" + "".join(cells))
    print("\nthe longest way to a first hand, in seconds, and its windows")
    for weekday, name in enumerate(calendar.day_name):
        for kind, person in zip(kinds, people):
            if person.ways[weekday]:
                seconds, windows = max(person.ways[weekday])
                print(f'{name:10} {kind:6} {seconds:3.0f}  {", ".join(windows)}')
    for kind, person in zip(kinds, people):
        for error in person.errors:
            print(kind, error)
    print("pictures in", folder)
