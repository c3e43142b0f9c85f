"""A passenger who plays in a train, and his neighbour, who does at home what the other gets done. On his way the
line fails, the phone sleeps and the system kills the game; but for the hands that this costs him, he is to have
all that his neighbour has."""
import concurrent.futures
import datetime
import json
import os
import random
import shutil
from typing import NamedTuple

from belongings import belongings
from doors import CERTAIN, make_certain
from homing import PURSE, HomingGame

HOURS = (7, 8, 12, 13, 17, 18, 21)
# Nor does it matter here which bet somebody has chosen unknowingly.
TABLES = {**CERTAIN, "BlackJack.NextDeckMultipliers": (r"(?m)^(\d+),\d+,\d+", r"\1,1,1")}

HANDS = {  # how they end: how often
    **dict.fromkeys("Sixteen Seventeen Eighteen Nineteen Twenty TwentyOne OverDraw".split(), 4),
    **dict.fromkeys("Nines Tens Jacks Queens Kings".split(), 1),
}
# What the server hears of a deed.
HEARD = {"hand": "DrawCard", "build": "BuildMeta Upgrade"}
# A kill takes back what was still on its way to the server: for so many seconds, a deed counts as not done.
ON_ITS_WAY = 10


class Deed(NamedTuple):
    name: str
    time: datetime.datetime


class Stay(NamedTuple):
    """A time in which the phone didn't sleep."""

    begin: datetime.datetime
    purse: dict
    deeds: list


class Player(HomingGame):
    """Knows since when he has what."""

    def __init__(self, folder, seed, start):
        os.makedirs(folder)
        super().__init__(folder, True, [])
        self.time = start
        self.tables = [make_certain(table, *change, folder) for table, change in TABLES.items()]
        self.owned = {}  # name: [(time, count)], each time that he had more
        for command in [f"clock {start}", f"seed {seed}", *self.tables, "restart"]:
            self.say(command)

    def clock(self):
        """Also while the game begins, and doesn't know the date yet."""
        self.time = max(self.time, super().clock())
        return self.time

    def sleep_until(self, time):
        self.time = max(time, self.clock())
        self.say(f"clock {self.time:%Y-%m-%d %H:%M:%S}")

    def do(self, deed):
        """What refuses it; each hand brings its own chance along."""
        self.ask("server calls")
        kind, *details = deed.split()
        if kind == "hand":
            self.say("seed " + details.pop())
            return self.say("hand " + " ".join(details)) or self.say("tap DeckView")
        place = next(self.payable_buildings(), 1)
        return self.say("tap BuildButton") or self.say("run 3") or self.tap(f"Targets/TargetElement#{place}")

    def is_heard(self, deed):
        sign = HEARD[deed.split()[0]]
        return any(sign in call for call in self.ask("server calls")[0])

    def payable_buildings(self):
        money = self.purse(["money"], {})["money"]
        site = json.loads(self.ask("server get PlayerSaveData Upgrade")[0][0])["Data"]
        for building in site["ElementUpgradeData"]:
            prices = building["Prices"][building["Level"] + 1 :]
            if prices and prices[0] <= money:
                yield building["Index"] + 1

    def count(self, time):
        """What he has since the stay that began then."""
        for name, count in belongings(self.folder).items():
            known = self.owned.setdefault(name, [(time, 0)])
            if count > known[-1][1]:
                known.append((time, count))

    def settle(self):
        """Comes back when all that has begun is over, and takes what he is still owed."""
        self.sleep_until(self.clock() + datetime.timedelta(days=12))
        for _ in range(2):
            self.begin_again()
            self.home()
        self.count(self.time)


class Passenger(Player):
    """Whatever he waits for, something may come between."""

    def __init__(self, folder, seed, start):
        self.arrival = None  # only until then something happens to him
        super().__init__(folder, seed, start)
        self.chance = random.Random(seed)
        self.records = {start: folder + "-begin"}  # by the time at which each begins
        self.record = folder + "-begin"
        self.stays = []
        self.deed = ""  # of which the server has not heard yet
        self.troubles = {  # seconds between two
            self.change_line: 20,
            self.enter_tunnel: 120,
            self.lose_answers: 120,
            self.fall_asleep: 150,
            self.be_killed: 200,
        }

    def say(self, command):
        if command.startswith("run ") and self.arrival:
            seconds = float(command[4:])
            for trouble, pause in self.troubles.items():
                if self.chance.random() < seconds / pause:
                    super().say(f"run {self.chance.uniform(0, seconds):.2f}")
                    trouble()
        return super().say(command)

    def change_line(self):
        super().say(f"server delay {self.chance.uniform(0, 3):.1f}")

    def enter_tunnel(self):
        super().say("server down")
        super().say(f"run {self.chance.uniform(2, 25):.1f}")
        super().say("server up")

    def lose_answers(self):
        super().say(f"server lose {self.chance.randint(1, 3)}")

    def fall_asleep(self):
        pause = datetime.timedelta(minutes=self.chance.choice([3, 20, 60, 240]))
        self.note_deed()
        self.count(self.stays[-1].begin)  # an event may end meanwhile
        self.arrival += pause
        self.sleep_until(self.clock() + pause)
        self.begin_stay()

    def be_killed(self):
        self.note_deed()
        deeds = self.stays[-1].deeds if self.stays else []
        while deeds and (self.clock() - deeds[-1].time).total_seconds() < ON_ITS_WAY:
            deeds.pop()
        super().say("restart kill")

    def begin_stay(self):
        self.stays.append(Stay(self.clock(), self.purse(PURSE, {}), []))

    def note_deed(self):
        if self.deed and self.is_heard(self.deed):
            self.stays[-1].deeds.append(Deed(self.deed, self.clock()))
            self.deed = ""

    def ride(self, begin):
        """What he has done on his way."""
        self.sleep_until(begin)
        self.arrival = begin + datetime.timedelta(seconds=self.chance.uniform(20, 180))
        self.stays = []
        self.begin_stay()
        turn = 0
        while self.clock() < self.arrival:
            self.note_deed()
            seen = self.look()
            if self.is_at_table(seen):
                deed = self.choose()
                self.deed = self.deed if self.do(deed) else deed
            else:
                self.step_home(seen, turn)
                turn += 1
            self.say("run 1.5")
        self.arrival = None
        self.note_deed()
        self.count(begin)
        with open(self.record + ".txt", "w") as file:
            file.write("\n".join(self.said) + "\n")
        if self.chance.random() < 0.7:
            self.be_killed()
            self.begin_record()
        return self.stays

    def settle(self):
        for command in ["up", "delay 0", "lose 0"]:
            self.say("server " + command)
        super().settle()

    def begin_record(self):
        """What he does from now on can be played again alone."""
        self.record = f"{self.folder}-{self.time:%m-%d-%H-%M}"
        self.records[self.time] = self.record
        shutil.copytree(self.folder, self.record)
        self.said = [f"clock {self.time:%Y-%m-%d %H:%M:%S}", *self.tables, "restart"]
        self.say(f"seed {self.chance.randint(1, 9999)}")

    def choose(self):
        if self.chance.random() < 0.3 and any(self.payable_buildings()):
            return "build"
        result = self.chance.choices(list(HANDS), list(HANDS.values()))[0]
        return f"hand {result} {self.chance.choice([0, 0, 1, 2])} {self.chance.randint(1, 9999)}"


class Neighbour(Player):
    def repeat(self, stays):
        for stay in stays:
            self.sleep_until(stay.begin)
            if stay.purse["energy"]:  # else he is new
                for currency, amount in stay.purse.items():
                    self.say(f"server wallet {currency} {amount}")
            self.begin_again()
            self.home()
            for deed in stay.deeds:
                self.complete(deed.name)
            self.count(stay.begin)

    def complete(self, deed):
        """Once more when something came in between."""
        for _ in range(3):
            refused = self.do(deed)
            self.say("run 2")
            is_heard = not refused and self.is_heard(deed)
            self.home()
            if is_heard:
                return


def commute(seed, start, days, folder):
    """Both, after these days."""
    chance = random.Random(seed)
    shutil.rmtree(folder, ignore_errors=True)
    passenger = Passenger(folder + "/passenger", seed, start)
    neighbour = Neighbour(folder + "/neighbour", seed, start)
    with concurrent.futures.ThreadPoolExecutor(1) as home:
        lives = []
        for day in range(days):
            for hour in HOURS:
                begin = start + datetime.timedelta(day, hours=hour, minutes=chance.randint(0, 50))
                if chance.random() < 0.7 and begin > passenger.clock():
                    lives.append(home.submit(neighbour.repeat, passenger.ride(begin)))
        lives.append(home.submit(neighbour.settle))
        passenger.settle()
        for life in lives:
            life.result()
    return passenger, neighbour


def report_losses(passenger, neighbour):
    """What the passenger lacks, and how to play again the way on which he missed it."""
    lost = {}  # (since when, record): names
    for name, steps in neighbour.owned.items():
        most = passenger.owned.get(name, [(None, 0)])[-1][1]
        missed = next((time for time, count in steps if count > most), None)
        if missed:
            begin = max(time for time in passenger.records if time <= missed)
            lost.setdefault((missed, passenger.records[begin]), []).append(
                f"{name}: {most} of {steps[-1][1]}"
            )
    for (time, record), names in sorted(lost.items()):
        print(f"since {time} the train's player lacks", *names, sep="\n    ")
        print(f"    cp -r {record} /tmp/again; ./drive --data /tmp/again < {record}.txt")
    print(f"{sum(map(len, lost.values()))} losses in the train")
