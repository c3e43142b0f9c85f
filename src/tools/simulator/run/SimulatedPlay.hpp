#pragma once

#include "engine/random/Random.hpp"
#include "engine/storage/Files.hpp"
#include "game/DrivenServer.hpp"
#include "tools/simulator/run/BookkeepingTransport.hpp"
#include "tools/simulator/run/SimulatedDay.hpp"
#include "tools/simulator/run/SimulatedPlaySettings.hpp"

namespace Tools {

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

    // Until the energy is gone, or the days have passed. Raises SimulationError.
    void Run();
    // Whether everything adds up. Raises SimulationError.
    void CheckBooks();

    int Hands() const { return _hands; }
    int Troubles() const { return _troubles; }
    const PurseBook& Purse() const { return _purse; }
    const std::vector<SimulatedDay>& Days() const { return _days; }

private:
    template <class Service>
    Service& Get() {
        return _game->Running().GetScope().Get<Service>();
    }
    void PlayDays();
    void PlayVisit();
    // The game is closed meanwhile.
    void ComeBackAfter(double hours);
    void NoteDay(const PurseBook& yesterday, int hands);
    void ComeToTheTable();
    // Such as gifts, which greet the player.
    // True when there was one.
    bool CloseWindows();
    void PlayUntil(const engine::Task<>& simulation);
    void RunFrame();
    // Nobody plays as fast as the machine: clocks, boosters and raids get the time of each hand.
    double SecondsOfNewHands();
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
    std::vector<SimulatedDay> _days;
    int _hands = 0;
    int _handsThisVisit = 0;
    int _handsSeen = 0;
    int _troubles = 0;
    int _framesUntilTrouble = FramesOfPeace;
};

}
