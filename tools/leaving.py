"""Leaves a moment of the game by all of its doors, and compares with the player who let it pass first."""
import concurrent.futures
import functools
import threading
from typing import NamedTuple

from driven import Ended, short
from homing import POINTS, PURSE, HomingGame


def end_events(game):
    for line in game.ask("event")[0]:
        game.say("event end " + line.split()[0])


def stay_away(game):
    game.say("run 0.5")
    game.pass_time(days=21)
    # Or a rival would rob him of as much as he has.
    game.say('server set Game Bots {"LastAttackTime":"2027-03-20T00:00:00","BotsNewsData":[]}')
    game.begin_again("restart kill")


def by_menu(game, name):
    if refused := game.say("tap MenuButton"):
        return refused
    game.say("run 0.6")
    game.say("tap Drawer/Buttons/" + name)


# Besides these, each button that can be tapped is a door.
TIMED = {
    "its events end": end_events,
    "its boosters end": lambda game: game.pass_time(minutes=16),
    "a night passes": lambda game: game.pass_time(hours=20),
    "three weeks away": stay_away,
}
DOORS = {
    **TIMED,
    "a restart": HomingGame.begin_again,
    "a kill": lambda game: game.begin_again("restart kill"),
    "menu, map": lambda game: by_menu(game, "MapButton"),
    "menu, build": lambda game: by_menu(game, "BuildButton"),
    "menu, album": lambda game: by_menu(game, "CollectableButton"),
}


def leave_by(game, door):
    """What went wrong when the player wanted to leave by this door."""
    return DOORS[door](game) if door in DOORS else game.tap(door)


class Case(NamedTuple):
    """Something that went otherwise than for the player who left calmly."""

    what: str
    door: str
    seconds: float  # how long the moment lasted until then
    way: list  # the commands from his table through the door
    said: list  # all commands, to play them again


class Departure:
    """A player who has left a moment by a door."""

    def __init__(self, game, door):
        self.game, self.door, self.is_timed = game, door, door in TIMED
        self.state = game.state()

    @functools.cached_property
    def owed(self):
        return self.game.owed(self.state.purse)

    def differences(self, calm):
        """From the state of one who left calmly."""
        left = self.state.things - calm.things
        gone = {path for path in calm.things - self.state.things if "Tutorial" not in path}
        found = []
        if wrong := "; ".join(self.wrong_amounts(calm)):
            found.append(wrong)
        if left:
            found.append("left over: " + highest(left))
        if gone:
            found.append("gone: " + highest(gone))
        return found + ["locked: " + name for name in sorted(self.state.locked - calm.locked)]

    def wrong_amounts(self, calm):
        purse, calm_purse = self.state.purse, calm.purse
        keys = self.compared_amounts()
        if self.is_timed and any(purse[key] < calm_purse[key] for key in keys):
            # New events may bring more, and some of it at the next start.
            purse, calm_purse = self.owed, calm.owed
        for key in keys:
            if purse[key] < calm_purse[key] or not self.is_timed and purse[key] > calm_purse[key]:
                yield f"{key} {purse[key]}, left calmly {calm_purse[key]}"

    def compared_amounts(self):
        """Points go with their event, packs with their day."""
        if not self.is_timed or self.door == "its boosters end":
            return [*PURSE, *POINTS]
        return [] if self.game.has_lessons else [*PURSE, "kingdom"]


def highest(paths):
    """The first five of those that lie in no other, without "World/UIRoot/"."""
    return ", ".join(sorted(path[13:] for path in paths if path.rpartition("/")[0] not in paths)[:5])


class Moments:
    """Leaves them, and remembers how the player fared who left calmly."""

    def __init__(self, scenarios, players):
        self.scenarios, self.players = scenarios, players
        self.calm_states = {}  # (scenario, door, whether he went home first): future state
        self.lock = threading.Lock()

    def reach(self, name, seconds):
        """(the game at this moment, how many commands had led to his table)"""
        player, commands, _ = self.scenarios[name]
        game = self.players.begin(player)
        try:
            if player != "new":
                game.home()
            begin = len(game.said)
            game.play(commands)
            game.ask("log")
            game.say(f"run {seconds:.2f}")
        except Ended:
            game.end()
            raise
        return game, begin

    def calm_state(self, *key):
        with self.lock:
            is_first = key not in self.calm_states
            future = self.calm_states.setdefault(key, concurrent.futures.Future())
        if is_first:
            try:
                future.set_result(self.live_calmly(*key))
            except Exception as error:
                future.set_exception(error)
        return future.result()

    def live_calmly(self, name, door, goes_home):
        """The state of the player who let the moment pass and only then used the door, where he was or from
        his table; none when there was no such door."""
        game, _ = self.reach(name, self.scenarios[name][2] + 3)
        try:
            if goes_home:
                game.home()
            if door and leave_by(game, door):
                return None
            state = game.state()
            return state._replace(owed=game.owed(state.purse))
        finally:
            game.end()

    def leave(self, name, seconds):
        """All cases of one moment."""
        cases, doors = [], None
        while doors is None or doors:
            try:
                game, begin = self.reach(name, seconds)
            except Ended as error:
                return [Case(str(error), "nothing", seconds, [], [])]
            door, left = "nothing", None
            try:
                doors = all_doors(game) if doors is None else doors
                while leave_by(game, door := doors.pop()):
                    if not doors:
                        return cases
                left = len(game.said)
                found = self.compare(name, Departure(game, door))
            except Ended as error:
                doors, found = doors or [], [str(error)]
            finally:
                game.end()
            cases += [Case(what, door, seconds, game.said[begin:left], game.said) for what in found]
        return cases

    def compare(self, name, departure):
        """What is wrong with the player, and what differs from everybody who left calmly."""
        wrong = departure.state.wrong
        if "no way home" in str(wrong):
            return wrong
        differ = departure.differences(self.calm_state(name, None, False))
        for goes_home in [True] if departure.is_timed else [False, True]:
            if differ and (calm := self.calm_state(name, departure.door, goes_home)):
                differ = min(differ, departure.differences(calm), key=len)
        return wrong + differ


def all_doors(game):
    return list(DOORS) + sorted({short(thing.path) for thing in game.look() if thing.button})
