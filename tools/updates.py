#!/usr/bin/env python3
"""Updates the content under a player who stands in the middle of much, one thing at a time: each table
emptied, gone, without its first, middle or last row, or misspelt there or in the name of a column; each field
of each of his records missing, null or unknown. He starts the game, plays three hands, and opens the windows
and modes. What the tables no longer have may be gone too, when the log says so; but he is never kept out, no
window stays shut, and his purse is not short without a word. Run it in the project's folder, with the game
built.
    updates.py [Shop Upgrade ...] [--jobs=8]     only tables and records with these words in their name
    updates.py check                             what the log has against the tables and the coming 60 days
Both exit with 1 when something is wrong."""
import collections
import concurrent.futures
import contextlib
import csv
import datetime
import glob
import json
import os
import re
import shutil
import sqlite3
import sys
import tempfile
from driven import DrivenGame, Ended

PROGRAM = "build/play/src/game/cardkeep"
NOON = "2027-03-10 12:00:00"
CALENDARS = {
    "EventsCalendar.MainVersion": "Plinko Tournament Collectable MagicNumber KingdomBoom Bar RewardPack",
    "OfferCalendar.MainVersion": "OfferPack OfferPickOne OfferOnePlusTwo OfferSnake OfferPillar",
}
WINDOWS = (
    "ShopPanel KingdomAdvancementPanel RewardCalendarPanel BotsNewsPanel BlackjackRulesPanel "
    "PlayerProfileChangerPanel AchievementPanel "
    "CollectablePanel TournamentPanel MagicNumberEventPanel KingdomBoomPanel EventPanel OfferPackPanel "
    "OfferPickOnePanel OfferOnePlusTwo "
    "OfferSnakePanel OfferPillarPanel PlinkoShopPanel"
).split()
# mode: (what is seen there, the event to which it belongs)
MODES = {
    "BuildMeta": ("TargetElement", ""),
    "ObserveMeta": ("ReturnButton", ""),
    "Plinko": ("ExitButton", "Plinko "),
    "MiniSlot": ("ExitButton", "MiniSlot "),
    "AutoBattle": ("Deck", "Battler "),
}
CLOSING = "CloseButton CollectButton ClaimButton ContinueButton ChestGiverPanel RewardsPanel".split()
PURSE = "money energy crown fold_currency plinko_balls".split()
POINTS = {
    "kingdom": ("PlayerSaveData Player", r'CurrentBiomeNumber":(\d+)'),
    "building levels": ("PlayerSaveData Upgrade", r'"Level":(\d+)'),
    "album cards": ("Event Collectable", r'"IsOpened":true|"CountDuplicates":(\d+)'),
}
POINTS_FOR_PRIZES = "CurrentCountPoints", "EventCounter"  # many win much, and end the event
Life = collections.namedtuple("Life", "shut buttons purse words")
work = tempfile.TemporaryDirectory(prefix="updates", ignore_cleanup_errors=True)


class Game(DrivenGame):
    def __init__(self, player, *commands):
        self.folder, self.words, self.windows = tempfile.mkdtemp(dir=work.name), set(), set()
        if player:
            shutil.copytree(player, self.folder, dirs_exist_ok=True)
        super().__init__(PROGRAM, self.folder, "--size", "270x480")
        self.do("seed 7", "clock " + NOON, "tutorial off", *commands)

    def do(self, *commands):
        for command in commands:
            if refused := self.ask(command)[1]:
                raise Ended(f'"{command}" answers {refused}')

    def listen(self):
        lines = self.ask("log")[0]
        self.words |= {
            line for line in lines if re.match(r"\[(Warn|Error)\] \[(?!Network|Tutorial|Gameplay)", line)
        }
        self.windows |= set(re.findall(r"Add (\w+) to storage", " ".join(lines)))

    def home(self):
        calm = 0
        while (calm := calm + 1) < 4:
            if not all(self.ask("tap " + name)[1] for name in CLOSING):
                calm = 0
            self.ask("run 1")

    def start(self, how="restart"):
        self.do(how, "until DeckView 60", "run 3")
        self.home()

    def end(self):
        self.process.kill()
        self.process.wait()
        shutil.rmtree(self.folder, ignore_errors=True)


def calendars(swords):
    """All that can be on at once; the two games for swords take the same place."""
    with open("content/config/tools/DebugEvents.json") as file:
        known = re.findall(
            r'Type": "(\w+)", "GameContentID": "([^"]*)"(?:, "Context": "([^"]*)")?', file.read()
        )
    for table, kinds in CALENDARS.items():
        path = f"{work.name}/{swords}-{table}.csv"
        with open(path, "w") as file:
            print("GameContentType,GameContentID,DateStart,DateEnd,Context", file=file)
            for kind in kinds.split() + [swords] * table.startswith("Event"):
                name, context = next(rest for each, *rest in known if each == kind)
                print(kind, name, "2027-03-09 00:00:00", "2027-03-14 23:59:59", context, sep=",", file=file)
        yield f"table {table} {path}"


def player(*commands):
    """In the sixth kingdom with all his features open, some cards in his album, and two buildings begun."""
    game = Game(None, *commands, "setting debug_enabled 1", "until DeckView 60", "run 2")
    jump = next(
        line.split()[0] for line in game.ask("tester")[0] if re.match(r"Map/Movetoakingdom/6\D", line)
    )
    game.do(
        "tester " + jump,
        "run 5",
        "setting debug_enabled 0",
        "server wallet crown 120",
        "server wallet energy 400",
        "server wallet money 90000000",
    )
    for _ in range(2):
        game.start()
    game.do(
        "server wallet fold_currency 300",
        "server wallet plinko_balls 300",
        "give Chest Red_chest Red_chest",
        "run 3",
    )
    game.home()
    game.do(
        "mode BuildMeta",
        "run 5",
        "tap TargetElement",
        "run 6",
        "tap TargetElement",
        "run 6",
        "mode BlackJack",
        "run 4",
    )
    game.home()
    game.process.stdin.close()
    game.process.wait()
    return game.folder


def live(player, *commands):
    """What he meets from his start to the last window."""
    game = Game(player, *commands)
    try:
        if game.ask("until DeckView 60")[1]:
            raise Ended("he is kept out")
        game.ask("run 3")
        for hand in range(3):
            game.home()
            game.do(f"seed {hand}", "tap DeckView", "run 7")  # the same three for everybody
        game.home()
        game.listen()
        buttons, shut = {thing.path.split("/")[-1] for thing in game.look() if thing.button}, set()
        purse = {key: int(game.ask("server wallet " + key)[0][0]) for key in PURSE}
        for key, (record, pattern) in POINTS.items():
            purse[key] = sum(
                int(number or 1)
                for number in re.findall(pattern, "".join(game.ask("server get " + record)[0]))
            )
        for window in game.windows.intersection(WINDOWS):  # an event that is gone took its own along
            game.ask("panel " + window)
            game.ask("run 1")
            if not any(f"/{window}/" in thing.path for thing in game.look()):
                shut.add(window)
            game.home()
        events = "\n".join(game.ask("event")[0])
        for mode, (sign, event) in MODES.items():
            if event not in events:
                continue
            game.ask("mode " + mode)
            game.ask("run 6")
            if not any(thing.path.endswith("/" + sign) for thing in game.look()):
                shut.add(mode)
            game.ask("mode BlackJack")
            game.ask("run 3")
            game.home()
        game.listen()
        return Life(shut, buttons, purse, {re.sub(r"\d+", "N", line) for line in game.words})
    finally:
        game.end()


def judge(case):
    """What is wrong with the life after this change."""
    name, usual, *life = case
    try:
        now = live(*life)
    except Ended as error:
        return f"{name}: {error}"
    wrong = sorted(now.shut - usual.shut)
    if not now.words - usual.words:
        wrong += ["no " + gone for gone in sorted(usual.buttons - now.buttons)]
        lost = [
            key
            for key, (record, _) in POINTS.items()
            if key != "kingdom" and record.split()[1] == name.split()[0]
        ]  # with that record; two tell the kingdom
        least = usual.purse | {"energy": usual.purse["energy"] - 3}  # the lowest bet may be gone
        wrong += [
            f"{key} {now.purse[key]}, not {value}"
            for key, value in least.items()
            if now.purse[key] < value and key not in lost
        ]
    return f"{name}: " + ", ".join(wrong) if wrong else None


def spoilt_tables(name):
    """(what happened to it, the command that does it)"""
    with open(f"content/tables/{name}.csv", newline="") as file:
        columns, *rows = csv.reader(file)
    cases = {"emptied": [columns]}
    for place, index in {"first": 0, "middle": len(rows) // 2, "last": len(rows) - 1}.items() if rows else ():
        cases[f"without its {place} row"] = [columns, *rows[:index], *rows[index + 1 :]]
        cases[f"misspelt in its {place} row"] = [
            columns,
            *rows[:index],
            [re.sub(r"^([A-Za-z])(?=\w*$)", r"\1x", cell) for cell in rows[index]],
            *rows[index + 1 :],
        ]
    for index in range(len(columns)) if rows else ():
        cases[f"with {columns[index]} misspelt"] = [
            [*columns[:index], columns[index] + "x", *columns[index + 1 :]],
            *rows,
        ]
    for what, spoilt in cases.items():
        path = f'{work.name}/{name}-{what.replace(" ", "-")}.csv'
        with open(path, "w", newline="") as file:
            csv.writer(file).writerows(spoilt)
        yield what, f"table {name} {path}"
    path = f"{work.name}/{name}-gone.csv"
    with open(path, "w") as file:
        file.write(f"VersionNumber,{name}\n0,Nowhere\n1,Nowhere\n")
    yield "gone", "table Versions.Versions2 " + path


def fields(value, path=()):
    """The ways to all that a record holds, to the first of each list."""
    for key in (
        value if isinstance(value, dict) else range(min(1, len(value))) if isinstance(value, list) else ()
    ):
        yield (*path, key)
        yield from fields(value[key], (*path, key))


def spoilt_records(player):
    """(which field, how, the command that does it)"""
    with contextlib.closing(sqlite3.connect(f"{player}/gameserver.db")) as data:
        records = data.execute("SELECT collection, key, value FROM objects").fetchall()
    for collection, key, text in records:
        for path in fields(json.loads(text)):
            for what in "missing", "null", "unknown":
                record = json.loads(text)
                holder = record
                for step in path[:-1]:
                    holder = holder[step]
                if what == "missing":
                    del holder[path[-1]]
                elif what == "null":
                    holder[path[-1]] = None
                elif (
                    isinstance(holder[path[-1]], (dict, list, bool, type(None)))
                    or path[-1] in POINTS_FOR_PRIZES
                ):
                    continue
                elif re.match(r"\d{4}-\d\d-\d\dT", str(holder[path[-1]])):
                    continue
                else:
                    holder[path[-1]] = "Unknown" if isinstance(holder[path[-1]], str) else 9999
                yield f'{key} {".".join(map(str, path))}', what, (
                    f"server set {collection} {key} " f"{json.dumps(record)}"
                )


def check(player, first):
    """Each eighth day, so that eight do the whole time."""
    game = Game(player)
    try:
        for day in range(first, 60, 8):
            game.do(f"clock {datetime.date.today() + datetime.timedelta(day)} 12:00:00")
            game.start()
            game.listen()
        return game.words
    finally:
        game.end()


if __name__ == "__main__":
    words = [word for word in sys.argv[1:] if not word.startswith("--")]
    jobs = int(next((word[7:] for word in sys.argv if word.startswith("--jobs=")), 8))
    with concurrent.futures.ThreadPoolExecutor(jobs) as many:
        if words == ["check"]:
            him = player()
            told = sorted(set().union(*many.map(lambda first: check(him, first), range(8))))
            print(*told, f"{len(told)} complaints", sep="\n")
            sys.exit(bool(told))
        cases, usual = [], {}
        for swords in "MiniSlot", "Battler":
            days = list(calendars(swords))
            him = player(*days)
            usual[swords] = him, days, live(him, *days)
        is_wanted = lambda name: not words or any(word.lower() in name.lower() for word in words)
        for file in sorted(glob.glob("content/tables/*.csv")):
            name = os.path.basename(file)[:-4]
            him, days, life = usual["Battler" if name.startswith("Battler") else "MiniSlot"]
            if is_wanted(name) and name not in (*CALENDARS, "Versions.Versions2"):
                cases += [(f"{name} {what}", life, him, *days, how) for what, how in spoilt_tables(name)]
        him, days, life = usual["MiniSlot"]
        cases += [
            (f"{name} {what}", life, him, *days, how)
            for name, what, how in spoilt_records(him)
            if is_wanted(name)
        ]
        wrong = 0
        for line in filter(None, many.map(judge, cases)):
            wrong += 1
            print(line, flush=True)
    print(f"{wrong} of {len(cases)} went wrong")
    sys.exit(bool(wrong))
