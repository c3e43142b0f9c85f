#pragma once

#include "engine/random/Random.hpp"
#include "engine/storage/Files.hpp"
#include "game/DrivenServer.hpp"
#include "tools/year/Stranger.hpp"
#include "tools/year/Witness.hpp"

#include <deque>

namespace Tools {

struct YearSettings {
    std::uint64_t Seed = 1;
    int Days = 365;
    int TapsADay = 200;
};

// Something was lost, doubled or wrong, or the game stood still.
class YearError : public std::runtime_error {
public:
    using std::runtime_error::runtime_error;
};

// A stranger taps around in the whole game, day after day by the calendar, while it is closed and killed, the
// line to the server breaks, and he stays away for hours or weeks. In the end he has to have all that he was
// promised.
class YearOfPlay {
public:
    explicit YearOfPlay(YearSettings settings);
    ~YearOfPlay();

    // Raises YearError, with what he did last.
    void Play();
    const Witness& GetWitness() const { return _witness; }

private:
    void PlayDay();
    void Tap();
    void MakeTrouble();
    void CutLine();
    void Restart(bool isKilled);
    void StayAway();
    void Start(const std::function<void()>& start);
    void FollowGame();
    // When it has begun anew by itself.
    void FollowNewGame();
    void GetWhatIsLeft();
    void Note(std::string deed);
    [[noreturn]] void Fail(const std::string& what);

    const YearSettings _settings;
    engine::Random _chance{_settings.Seed};
    const engine::SharedRandomOverride _sameChance{_chance};
    Cardkeep::DrivenServer _server{{}, engine::ContentFolder() / "calendar"};
    BackEnd::ServerLine& _line = _server.Line();
    Witness _witness{_line};
    Stranger _stranger{_chance};
    std::optional<Cardkeep::Game> _game;
    engine::CancellationToken _followed; // the life of the game that the witness knows
    std::deque<std::string> _latestDeeds;
};

}
