/*
 * Plays through a calendar of days with random taps, breakdowns and absences, and stops with an
 * error at the first fault. Play alternates PlayDay and StayAway until the server's clock reaches
 * the end, then taps on until no promise is open. Tap is the step at which the witness looks.
 * Games come up through Start, which makes the witness follow them before anything else happens.
 * Choices are drawn from one seeded source, so a draw added or moved changes the rest of the run.
 */
#include "tools/year/YearOfPlay.hpp"

#include "boot/IGameStateMachine.hpp"
#include "engine/config/Config.hpp"
#include "presentation/tutorial/TutorialConfig.hpp"

namespace Tools {

using namespace engine;
using std::chrono::hours;

YearOfPlay::YearOfPlay(YearSettings settings) : _settings(settings) {
    Config<Presentation::TutorialConfig>::Change([](auto& config) { config.IsSkipTutorial = true; });
    // For the few hands that he plays on the days of this event.
    _line.Server.SetTable("MagicNumberEvent.MagicNumberRules", "RulesType,Number,MaxPoints\nUsual,20,3");
    _server.PassTime(DateTime(2027, 1, 1) + hours(8) - _server.Now());
    Start([this] { _game.emplace(_server.Connect()); });
}

YearOfPlay::~YearOfPlay() {
    // Left to the members, the game would go only after this body, when the configuration is
    // already cleared.
    _game.reset();
    ConfigFile::Clear();
}

void YearOfPlay::Play() {
    // The absence is the step of the loop and moves the clock on by hours or weeks, so there are
    // not as many days of play as days in the settings.
    for (const DateTime end = _server.Now() + hours(24 * _settings.Days); _server.Now() < end; StayAway())
        PlayDay();
    GetWhatIsLeft();
}

void YearOfPlay::PlayDay() {
    _line.DelaySeconds = _chance.Real(0, 0.3f);
    for (int tap = 0; tap < _settings.TapsADay; ++tap) {
        Tap();
        // About one tap in a hundred brings trouble in calm times, and about one in ten while
        // requests wait.
        if (_chance.Integer(0, _witness.IsCalm() ? 100 : 10) == 0) // most while something is in the air
            MakeTrouble();
    }
}

void YearOfPlay::FollowNewGame() {
    _game->Running();
    // The token is cancelled when the scope that the witness follows has ended. The successor is
    // already running, so Start gets nothing to do but follow it and wait for the table.
    if (!_followed.IsCancelled())
        return;
    Note("the game began anew after a long sleep");
    _line.IsDown = false;
    Start([] {});
}

void YearOfPlay::Tap() {
    // An absence with the game open may have replaced it. The witness keeps a pointer to the
    // scope, so it must know the new one before it looks.
    FollowNewGame();
    Note(_stranger.Tap(*_game));
    _game->Running().Loop().Run(_chance.Real(0.05f, 3));
    FollowNewGame();     // as soon as the table rested
    _line.ForgetCalls(); // nobody reads them
    _witness.Look();
    if (!_witness.Fault().empty())
        Fail(_witness.Fault());
}

void YearOfPlay::MakeTrouble() {
    switch (_chance.Integer(0, 4)) {
    case 0:
        return CutLine();
    case 1:
        Note("answers get lost");
        return _line.LoseAnswers(_chance.Integer(1, 4));
    default:
        Restart(_chance.Integer(0, 3) > 0);
    }
}

void YearOfPlay::CutLine() {
    Note("the line is cut");
    _line.IsDown = true;
    // The line may be back before the last tap, since a game that begins anew restores it.
    for (int taps = _chance.Integer(1, 6); taps > 0; --taps)
        Tap();
    if (_chance.Integer(0, 3) == 0)
        Restart(true);
    _line.IsDown = false;
}

void YearOfPlay::Restart(bool isKilled) {
    Note(isKilled ? "killed" : "closed");
    // The line has to be up before the start, which waits until the game reaches its table.
    _line.IsDown = false;
    Start([this, isKilled] { _game->Restart(isKilled); });
    // Start doesn't call Look, so the belongings are still compared with those from before the
    // restart.
    _witness.CompareBelongings();
}

void YearOfPlay::StayAway() {
    const bool isLong = _chance.Integer(0, 30) == 0;
    const TimeSpan time = hours(isLong ? _chance.Integer(7 * 24, 21 * 24) : _chance.Integer(8, 30));
    Note("away until " + (_server.Now() + time).Text());
    // The whole absence passes in a single frame, without a close or a restart. The next Tap finds
    // out whether the game began anew.
    if (_chance.Integer(0, 4) == 0) // with the game open on a sleeping phone
        return _game->Running().Loop().RunFrame(FrameLoop::UsualFrame, TotalSeconds(time));
    _game->Close();
    _server.PassTime(time);
    Start([this] { _game->Restart(false); });
}

void YearOfPlay::FollowGame() {
    Scope& game = _game->Running().GetScope();
    _witness.Follow(game);
    _followed = game.Token();
}

void YearOfPlay::Start(const std::function<void()>& start) {
    start();
    FollowGame();
    if (_chance.Integer(0, 8) == 0) {
        Note("killed during the start");
        _game->Running().Loop().Run(_chance.Real(0, 3));
        // The inner Start follows the new game and waits for the table, so this one must not go
        // on. It may be killed again in turn.
        return Start([this] { _game->Restart(true); });
    }
    const auto& flow = _game->Running().GetScope().Get<Boot::IGameStateMachine>();
    const auto isAtTable = [&flow] { return flow.CurrentState() == Boot::GlobalState::LoadBlackJackState; };
    constexpr int patience = 30;
    // Taps only after a wait has run out, and gives up when the wait after the 30th tap fails too.
    for (int taps = 0; !_game->Running().Loop().RunUntil(isAtTable, 5); ++taps) {
        if (taps == patience)
            Fail("The game does not come to its table");
        Note(_stranger.Tap(*_game)); // such as on "Try again"
    }
}

void YearOfPlay::GetWhatIsLeft() {
    constexpr int patience = 5000;
    // Makes no more trouble of its own, so what is still open can arrive. Tap also looks for
    // faults here.
    for (int taps = 0; !_witness.OpenPromises().empty(); ++taps) {
        if (taps == patience)
            Fail("This never came: " + _witness.OpenPromises().front());
        Tap();
    }
}

void YearOfPlay::Note(std::string deed) {
    constexpr std::size_t kept = 20;
    _latestDeeds.push_back(std::move(deed));
    if (_latestDeeds.size() > kept)
        _latestDeeds.pop_front();
}

void YearOfPlay::Fail(const std::string& what) {
    std::string text = _server.Now().Text() + ": " + what + "\nafter";
    for (const std::string& deed : _latestDeeds)
        text += "\n  " + deed;
    throw YearError(text);
}

}
