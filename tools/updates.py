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
import argparse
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
from typing import NamedTuple

from driven import PROGRAM, DrivenGame, Ended

NOON = "2027-03-10 12:00:00"
CALENDARS = {
    "EventsCalendar.MainVersion": "Plinko Tournament Collectable MagicNumber KingdomBoom Bar RewardPack",
    "OfferCalendar.MainVersion": "OfferPack OfferPickOne OfferOnePlusTwo OfferSnake OfferPillar",
}
VERSIONS = "Versions.Versions2"  # names the version of each table
WINDOWS = (
    "ShopPanel KingdomAdvancementPanel RewardCalendarPanel BotsNewsPanel BlackjackRulesPanel "
    "PlayerProfileChangerPanel AchievementPanel CollectablePanel TournamentPanel MagicNumberEventPanel "
    "KingdomBoomPanel EventPanel OfferPackPanel OfferPickOnePanel OfferOnePlusTwo OfferSnakePanel "
    "OfferPillarPanel PlinkoShopPanel"
).split()
MODES = {  # mode: (what is seen there, the event to which it belongs)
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
# Many of them win much, and end the event.
POINTS_FOR_PRIZES = "CurrentCountPoints", "UnseenPoints", "EventCounter", "PromisedScore"


class Life(NamedTuple):
    """What a player met from his start to the last window."""

    shut: set  # windows and modes that did not open
    buttons: set
    purse: dict
    words: set  # complaints of the log


class Player(NamedTuple):
    folder: str
    calendars: list  # the commands that give him his events and offers
    life: Life  # as it is when nothing is wrong


class Game(DrivenGame):
    def __init__(self, player, *commands):
        self.folder, self.words, self.windows = tempfile.mkdtemp(), set(), set()
        if player:
            shutil.copytree(player, self.folder, dirs_exist_ok=True)
        super().__init__(PROGRAM, self.folder, "--size", "270x480")
        self.do("seed 7", "clock " + NOON, "tutorial off", *commands)

    def do(self, *commands):
        for command in commands:
            if refused := self.ask(command)[1]:
                raise Ended(f'"{command}" answers {refused}')

    def listen(self):
        for line in (lines := self.ask("log")[0]):
            if re.match(r"\[(Warn|Error)\] \[(?!Network|Tutorial|Gameplay)", line):
                self.words.add(line)
        self.windows |= set(re.findall(r"Add (\w+) to storage", " ".join(lines)))

    def home(self):
        calm = 0
        while (calm := calm + 1) < 4:
            if not all(self.ask("tap " + name)[1] for name in CLOSING):
                calm = 0
            self.ask("run 1")

    def start(self):
        self.do("restart", "until DeckView 60", "run 3")
        self.home()

    def play_hands(self):
        for hand in range(3):
            self.home()
            self.do(f"seed {hand}", "tap DeckView", "run 7")  # the same three for everybody
        self.home()

    def shut_windows(self):
        """Those that don't open, though the log has them; an event that is gone took its own along."""
        for window in self.windows.intersection(WINDOWS):
            self.ask("panel " + window)
            self.ask("run 1")
            if not any(f"/{window}/" in thing.path for thing in self.look()):
                yield window
            self.home()

    def shut_modes(self):
        events = "\n".join(self.ask("event")[0])
        for mode, (sign, event) in MODES.items():
            if event not in events:
                continue
            self.ask("mode " + mode)
            self.ask("run 6")
            if not any(thing.path.endswith("/" + sign) for thing in self.look()):
                yield mode
            self.ask("mode BlackJack")
            self.ask("run 3")
            self.home()

    def end(self):
        self.process.kill()
        self.process.wait()
        shutil.rmtree(self.folder, ignore_errors=True)


def full_calendars(swords):
    """All that can be on at once; the two games for swords take the same place."""
    with open("content/config/tools/DebugEvents.json") as file:
        event = r'Type": "(\w+)", "GameContentID": "([^"]*)"(?:, "Context": "([^"]*)")?'
        known = re.findall(event, file.read())
    for table, kinds in CALENDARS.items():
        path = f"{tempfile.gettempdir()}/{swords}-{table}.csv"
        with open(path, "w") as file:
            print("GameContentType,GameContentID,DateStart,DateEnd,Context", file=file)
            for kind in kinds.split() + [swords] * table.startswith("Event"):
                name, context = next(rest for each, *rest in known if each == kind)
                print(kind, name, "2027-03-09 00:00:00,2027-03-14 23:59:59", context, sep=",", file=file)
        yield f"table {table} {path}"


def make_progress(*calendars):
    """In the sixth kingdom with all his features open, some cards in his album, and two buildings begun."""
    game = Game(None, *calendars, "setting debug_enabled 1", "until DeckView 60", "run 2")
    game.do(game.way_to_kingdom(6), "run 5", "setting debug_enabled 0")
    game.do("server wallet crown 120", "server wallet energy 400", "server wallet money 90000000")
    game.start()
    game.start()
    game.do("server wallet fold_currency 300", "server wallet plinko_balls 300")
    game.do("give Chest Red_chest Red_chest", "run 3")
    game.home()
    game.do("mode BuildMeta", "run 5", "tap TargetElement", "run 6", "tap TargetElement", "run 6")
    game.do("mode BlackJack", "run 4")
    game.home()
    game.process.stdin.close()
    game.process.wait()
    return game.folder


def live(folder, *commands):
    """One life with this progress, after these commands."""
    game = Game(folder, *commands)
    try:
        if game.ask("until DeckView 60")[1]:
            raise Ended("he is kept out")
        game.ask("run 3")
        game.play_hands()
        game.listen()
        buttons = {thing.name for thing in game.look() if thing.button}
        purse = game.purse(PURSE, POINTS)
        shut = {*game.shut_windows(), *game.shut_modes()}
        game.listen()
        return Life(shut, buttons, purse, {re.sub(r"\d+", "N", line) for line in game.words})
    finally:
        game.end()


def make_player(swords):
    calendars = list(full_calendars(swords))
    folder = make_progress(*calendars)
    return Player(folder, calendars, live(folder, *calendars))


def judge(name, player, change):
    """What is wrong with the player's life after this change."""
    try:
        now = live(player.folder, *player.calendars, change)
    except Ended as error:
        return f"{name}: {error}"
    usual = player.life
    wrong = sorted(now.shut - usual.shut)
    if not now.words - usual.words:
        wrong += ["no " + gone for gone in sorted(usual.buttons - now.buttons)]
        wrong += losses(now.purse, usual.purse, name.split()[0])
    return f"{name}: " + ", ".join(wrong) if wrong else None


def losses(purse, usual, changed):
    """What is short, but for the points that went with a changed record."""
    for key, value in usual.items():
        least = value - 3 if key == "energy" else value  # the lowest bet may be gone
        # The kingdom stands in two records, so it outlives the loss of one.
        went_along = key in POINTS and key != "kingdom" and POINTS[key][0].split()[1] == changed
        if purse[key] < least and not went_along:
            yield f"{key} {purse[key]}, not {least}"


def spoilt_tables(name):
    """(what happened to it, the command that does it)"""
    for what, rows in spoilt_rows(name):
        path = f'{tempfile.gettempdir()}/{name}-{what.replace(" ", "-")}.csv'
        with open(path, "w", newline="") as file:
            csv.writer(file).writerows(rows)
        yield what, f"table {name} {path}"
    path = f"{tempfile.gettempdir()}/{name}-gone.csv"
    with open(path, "w") as file:
        file.write(f"VersionNumber,{name}\n0,Nowhere\n1,Nowhere\n")
    yield "gone", f"table {VERSIONS} {path}"


def spoilt_rows(name):
    with open(f"content/tables/{name}.csv", newline="") as file:
        columns, *rows = csv.reader(file)
    yield "emptied", [columns]
    if not rows:
        return
    for place, index in {"first": 0, "middle": len(rows) // 2, "last": len(rows) - 1}.items():
        before, after = rows[:index], rows[index + 1 :]
        misspelt = [re.sub(r"^([A-Za-z])(?=\w*$)", r"\1x", cell) for cell in rows[index]]
        yield f"without its {place} row", [columns, *before, *after]
        yield f"misspelt in its {place} row", [columns, *before, misspelt, *after]
    for index, column in enumerate(columns):
        yield f"with {column} misspelt", [[*columns[:index], column + "x", *columns[index + 1 :]], *rows]


def spoilt_records(player):
    """(record and field, how it is spoilt, the command that does it)"""
    with contextlib.closing(sqlite3.connect(f"{player}/gameserver.db")) as data:
        records = data.execute("SELECT collection, key, value FROM objects").fetchall()
    for collection, key, text in records:
        for path in fields(json.loads(text)):
            for how in "missing", "null", "unknown":
                record = json.loads(text)
                if spoil(record, path, how):
                    name = f'{key} {".".join(map(str, path))}'
                    yield name, how, f"server set {collection} {key} {json.dumps(record)}"


def fields(value, path=()):
    """The ways to all that a record holds, to the first of each list."""
    keys = ()
    if isinstance(value, dict):
        keys = value
    elif isinstance(value, list):
        keys = range(min(1, len(value)))
    for key in keys:
        yield (*path, key)
        yield from fields(value[key], (*path, key))


def spoil(record, path, how):
    """False for a field that has no unknown value."""
    *way, key = path
    for step in way:
        record = record[step]
    value = record[key]
    if how == "missing":
        del record[key]
    elif how == "null":
        record[key] = None
    elif isinstance(value, (dict, list, bool, type(None))) or key in POINTS_FOR_PRIZES:
        return False
    elif re.match(r"\d{4}-\d\d-\d\dT", str(value)):
        return False
    else:
        record[key] = "Unknown" if isinstance(value, str) else 9999
    return True


def all_changes(is_wanted):
    """(name, player, command)"""
    slot_player, battle_player = make_player("MiniSlot"), make_player("Battler")
    for file in sorted(glob.glob("content/tables/*.csv")):
        name = os.path.basename(file)[:-4]
        if is_wanted(name) and name not in (*CALENDARS, VERSIONS):
            player = battle_player if name.startswith("Battler") else slot_player
            for what, command in spoilt_tables(name):
                yield f"{name} {what}", player, command
    for name, how, command in spoilt_records(slot_player.folder):
        if is_wanted(name):
            yield f"{name} {how}", slot_player, command


def try_changes(words, pool):
    """How many went wrong."""

    def is_wanted(name):
        return not words or any(word.lower() in name.lower() for word in words)

    cases = [pool.submit(judge, *change) for change in all_changes(is_wanted)]
    wrong = 0
    for case in cases:
        if line := case.result():
            wrong += 1
            print(line, flush=True)
    print(f"{wrong} of {len(cases)} went wrong")
    return wrong


def check(pool):
    """How many complaints the log has on one of the coming 60 days."""
    player = make_progress()
    told = set().union(*pool.map(lambda first: complaints(player, range(first, 60, 8)), range(8)))
    print(*sorted(told), f"{len(told)} complaints", sep="\n")
    return len(told)


def complaints(player, days):
    game = Game(player)
    try:
        for day in days:
            game.do(f"clock {datetime.date.today() + datetime.timedelta(day)} 12:00:00")
            game.start()
            game.listen()
        return game.words
    finally:
        game.end()


def main():
    parser = argparse.ArgumentParser(description=__doc__, formatter_class=argparse.RawTextHelpFormatter)
    parser.add_argument("words", nargs="*", metavar="WORD")
    parser.add_argument("--jobs", type=int, default=8)
    wanted = parser.parse_intermixed_args()
    with (
        tempfile.TemporaryDirectory(prefix="updates", ignore_cleanup_errors=True) as folder,
        concurrent.futures.ThreadPoolExecutor(wanted.jobs) as pool,
    ):
        tempfile.tempdir = folder  # goes with all that is made below
        wrong = check(pool) if wanted.words == ["check"] else try_changes(wanted.words, pool)
    sys.exit(bool(wrong))


if __name__ == "__main__":
    main()
