#pragma once

#include "engine/random/Random.hpp"
#include "engine/storage/Files.hpp"
#include "game/DrivenServer.hpp"
#include "tools/simulator/run/BookkeepingTransport.hpp"

namespace Tools {

struct SimulatedPlaySettings {
    // The run ends when it is gone; a hand costs one.
    int StartEnergy = 100'000;
    std::uint64_t Seed = 1;
    // Each has its share of the energy, goes on with what the last one left, and brings the events of its
    // date; the player also visits the modes that they open. Without any the game is played in one go, and
    // nothing is planned.
    int Days = 0;
    // Outages, lost answers and refusals on the line to the server.
    bool HasTroubles = true;
};

// The pace of the game: what a day has brought, and what the player had in its evening.
struct SimulatedDay {
    int Hands = 0;
    std::int64_t CoinsWon = 0, CoinsSpent = 0, EnergyWon = 0;
    std::int64_t Coins = 0, Crowns = 0;
    int Kingdom = 0;
};

// Something did not go on, or did not add up.
class SimulationError : public std::runtime_error {
public:
    using std::runtime_error::runtime_error;
};

// Lets a new player's game play by itself, with its server in memory and in virtual time. Its data folder
// must be empty; the simulator's log is found there.
class SimulatedPlay {
public:
    explicit SimulatedPlay(SimulatedPlaySettings settings);
    ~SimulatedPlay();

    // Until the energy is gone. Raises SimulationError.
    void Run();

    int Hands() const { return _hands; }
    int Troubles() const { return _troubles; }
    const PurseBook& Purse() const { return _purse; }
    const std::vector<SimulatedDay>& Days() const { return _days; }

private:
    template <class Service>
    Service& Get() {
        return _game->Running().GetScope().Get<Service>();
    }
    void PlayDay();
    void NoteDay(const PurseBook& morning);
    void ComeToTheTable();
    // Such as gifts, which greet the player before the game plays by itself.
    // True when there was one.
    bool CloseWindows();
    void PlayUntil(const engine::Task<>& simulation);
    void RunFrame();
    // For a player who puts the game away after each hand, so that his day passes with the energy.
    double SecondsAway();
    void TroubleTheLine();
    void TapReconnectButton();
    [[noreturn]] void ReportStandstill();

    void CheckPurse();
    void CheckHands();
    void CheckRewards();
    std::int64_t CoinsInLog() const;

    static constexpr int FramesOfPeace = 2000;

    const SimulatedPlaySettings _settings;
    engine::Random _chance;
    const engine::SharedRandomOverride _sameHands{_chance};
    Cardkeep::DrivenServer _server{
        {}, _settings.Days > 0 ? engine::ContentFolder() / "calendar" : std::filesystem::path()};
    BackEnd::ServerLine& _line = _server.Line();
    PurseBook _purse;
    std::optional<Cardkeep::Game> _game;
    engine::Subscription _handListener;
    const int _energy = _settings.StartEnergy / std::max(_settings.Days, 1); // at each start
    std::vector<SimulatedDay> _days;
    int _hands = 0;
    int _handsToday = 0;
    int _handsSeen = 0;
    int _troubles = 0;
    int _framesUntilTrouble = FramesOfPeace;
};

}
