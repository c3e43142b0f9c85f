"""What the server has noted for a player: his claims, and all that his records count."""
import glob
import json
import re
import shutil
import sqlite3
import tempfile

# Claims that follow from chance, from time alone, or from where he was when the game ended.
BY_CHANCE = re.compile(
    "(energy|gate|BiomeAttack|DuckHunt|slot|battle|plinko|album|luck of|(cards of )?exchange)[ -]"
)
# Nobody misses these quests who leaves a raid before its end, and what a chest holds is chance.
UNCERTAIN_QUESTS = re.compile("Attack|Open|Hit|Collect")
# Nobody talks yet, so whoever is killed as he finishes a kingdom misses no word.
WORDLESS_LESSON = "BuildMetaCompleteBiome"
# Claims also name when he has met a tournament, how many days he has played, and the day of a monthly gift.
PERSONAL = re.compile(
    r"(?<=tournament )(\S+ \S+ \S+) \S+ [\d:]+|(?<=Daily )(\S+) \S+ \d+|(?<=Mothly) \S+ \S+ \d+()"
)


def belongings(folder):
    """Numbers that only grow, by their names."""
    claims, records = read_server(folder)
    noted = {claim: 1 for claim in [*claims, *given_rewards(records)]}
    noted.update([*lessons(records), *quests(records), *points(records)])
    return {
        PERSONAL.sub(r"\1\2\3", name): count for name, count in noted.items() if not BY_CHANCE.match(name)
    }


def read_server(folder):
    """(claims that it has paid, records by their names), while the game waits for its next command"""
    with tempfile.TemporaryDirectory() as copy:
        for part in glob.glob(folder + "/gameserver.db*"):
            shutil.copy(part, copy)
        database = sqlite3.connect(copy + "/gameserver.db")
        claims = [claim for claim, in database.execute("SELECT claim FROM claims")]
        rows = database.execute("SELECT collection, key, value FROM objects")
        records = {f"{collection} {key}": json.loads(value) for collection, key, value in rows}
        database.close()
    return claims, records


def given_rewards(records):
    """Claims of boosters and cards, which lie in no purse."""
    yield from records.get("Game Boosters", {}).get("GivenIds", [])
    album = records.get("Event Collectable", {}).get("CollectableSaveData", {})
    yield from ("cards of " + chest for chest in album.get("OpenedChests", []))


def lessons(records):
    with open("content/config/presentation/TutorialConfig.json") as file:
        names = re.findall(r'^ {4}"(\w+)"', file.read(), re.M)
    stages = records.get("PlayerSaveData Player", {}).get("TutorialStages") or []
    for name, stage in zip(names, stages):
        if name != WORDLESS_LESSON:
            yield "lesson " + name, int(stage["IsCompleted"])


def quests(records):
    week = records.get("Event Achievements", {}).get("AchievementsSaveData", {})
    for day, quests_of_day in week.get("AchievementsDataByDay", {}).items():
        for quest in quests_of_day:
            if not UNCERTAIN_QUESTS.match(quest["Description"]):
                name = f'{week["ID"]}, day {day}: {quest["Description"]}'
                yield name, min(quest["CurrentProgress"], quest["Goal"])


def points(records):
    """Of events, each in its run."""
    if number := records.get("Event MagicNumber", {}).get("MagicNumberSaveData"):
        yield "points of " + number["MagicNumberSaveID"], number["CurrentCountPoints"]
    if bar := records.get("Event EventBar"):
        yield "steps of the bar " + bar["Id"], bar["EventBarSaveData"]["ClaimsCount"]
    runs = records.get("TournamentSaveData TournamentEvent", {}).get("TournamentSaveData", {})
    for run, tournament in runs.items():
        yield "stars of " + run, tournament["AllProgressScoreCount"]
