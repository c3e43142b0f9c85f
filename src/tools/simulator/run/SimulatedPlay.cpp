/*
 * Drives a whole game against a server in memory and then compares what the game, the server and
 * the book of answers say. Run brings the game to its table and plays either one visit or a row of
 * days, each visit frame by frame until the simulator's task is finished. Between visits the game
 * is closed and the server's clock moved on. Hands are counted by a listener that PlayVisit
 * renews; the pace of time, the standstill check and the final books rest on that count.
 * CheckBooks belongs after Run, when the last calls have been answered.
 */
#include "tools/simulator/run/SimulatedPlay.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "boot/IGameStateMachine.hpp"
#include "engine/reflection/Json.hpp"
#include "features/competitions/panel/TournamentEndPanel.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "features/progression/IQuestService.hpp"
#include "presentation/tutorial/TutorialConfig.hpp"
#include "publisher/LocalPublisherSdk.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "tools/api/IGameSimulator.hpp"
#include "tools/simulator/GameSimulatorConfig.hpp"
#include "tools/simulator/run/PlayerChoices.hpp"
#include "ui/components/CloseButtonProviderMonoComponent.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/reconnection/ReconnectionPanel.hpp"

#include <fmt/core.h>
#include <fstream>

namespace Tools {

using namespace engine;
using Features::Progression::QuestType;

namespace {

constexpr double longestStandstill = 120; // seconds without a hand
// Must stay below the longest standstill, or the run would fail before anybody tried to close the
// window.
constexpr double longestLook = 5;         // seconds at a window that nobody has opened
constexpr double secondsOfAHand = 4;

bool HasOneButton(Global::PanelName window) {
    using enum Global::PanelName;
    return window == ChestGiverPanel || window == CollectableCompleteSetPanel ||
           window == CollectableCompleteBookPanel;
}

}

SimulatedPlay::SimulatedPlay(SimulatedPlaySettings settings) : _settings(settings), _chance(settings.Seed) {
    // The configs are changed before the game is made. A single visit takes over only the energy;
    // the modes and the kept progress are for a play over days.
    Config<GameSimulatorConfig>::Change([this](auto& config) {
        config.StartEnergy = _settings.StartEnergy;
        if (_settings.Days == 0)
            return;
        config.KeepsProgress = true;
        config.MiniSlotStrategyType = MiniSlotStrategyType::PlayWhenPointsExist;
        config.PlinkoStrategyType = PlinkoStrategyType::PlayWhenPointsExist;
        config.AchievementsStrategyType = AchievementsStrategyType::PlayWhenPointsExist;
    });
    // Puts the server's clock at eight in the morning of the first day.
    if (_settings.Days > 0)
        _server.PassTime(_settings.From + std::chrono::hours(8) - _server.Now());
    Config<Publisher::PublisherConfig>::Change(
        [](auto& config) { config.RemoteValues["debug_enabled"] = 1; });
    Config<Presentation::TutorialConfig>::Change([](auto& config) { config.IsSkipTutorial = true; });
    // The transport keeps a reference to the purse, so the purse has to outlive the game. It is
    // declared before the game for that reason too.
    _game.emplace([this, connect = _server.Connect()](Scope& scope) {
        connect(scope);
        scope.Bind<BookkeepingTransport, BackEnd::IHttpTransport>(&_purse);
    });
}

// The listener goes while the game is still there, and the configs are cleared when no game is
// left to read them.
SimulatedPlay::~SimulatedPlay() {
    _handListener = {};
    _game.reset();
    ConfigFile::Clear();
}

void SimulatedPlay::Run() {
    ComeToTheTable();
    if (_settings.Days > 0)
        PlayDays();
    else
        PlayVisit();
}

void SimulatedPlay::CheckBooks() {
    CheckPurse();
    CheckHands();
    CheckRewards();
}

// Each day ends with NoteDay at its last visit, before the night passes, so whatever comes with
// the next return belongs to the next day. With three visits the game is away for 8 hours after
// each, which makes 24 in all.
void SimulatedPlay::PlayDays() {
    PurseBook evening;
    while (_days.size() < std::size_t(_settings.Days)) {
        const int hands = _hands;
        BuyEnergy(_game->Running().GetScope(), _settings.Dollars);
        for (int visit = 0; visit < _settings.Visits; ++visit) {
            ChooseBet(_game->Running().GetScope(), _settings.Bet);
            PlayVisit();
            // The exchange hands over yesterday's book and keeps a copy of today's for tomorrow.
            // The first day is compared with an empty book and so includes what came before its
            // first hand.
            if (visit + 1 == _settings.Visits)
                NoteDay(std::exchange(evening, _purse), _hands - hands);
            ComeBackAfter(24.0 / _settings.Visits);
        }
    }
}

void SimulatedPlay::PlayVisit() {
    // Both are reset together, or SecondsOfNewHands would see a negative number of hands.
    _handsThisVisit = _handsSeen = 0;
    // Subscribed anew for each visit, since the game has been restarted in between. Assigning it
    // lets go of the former subscription.
    _handListener =
        Get<Features::Progression::IQuestService>().QuestUpdate().Subscribe([this](QuestType type, int) {
            _hands += type == QuestType::BlackJackCard;
            _handsThisVisit += type == QuestType::BlackJackCard;
        });
    if (Get<Rewards::Wallet>().Energy.Balance > 0) // unless the server has just refused the refill
        PlayUntil(Get<IGameSimulator>().Simulate());
}

// The server's clock is moved between Close and Restart, so that the game meets the new time as it
// starts.
void SimulatedPlay::ComeBackAfter(double hours) {
    _game->Close();
    _server.PassTime(
        std::chrono::duration_cast<TimeSpan>(std::chrono::duration<double, std::ratio<3600>>(hours)));
    _game->Restart(false);
    ComeToTheTable();
}

void SimulatedPlay::NoteDay(const PurseBook& yesterday, int hands) {
    const auto& wallet = Get<Rewards::Wallet>();
    const auto& buildings = Get<Features::Kingdom::IUpgradeStorage>();
    auto& kingdoms = Get<Features::Kingdom::IBiomeService>();
    _days.push_back({.Hands = hands,
                     .Kingdom = kingdoms.GetCurrentKingdomLevel(),
                     .IsAllBuilt = kingdoms.OnLastBiome() && buildings.AllMaxLevel(),
                     .Crowns = wallet.Crown.Balance.Value(),
                     .Coins = wallet.Money.Balance.Value(),
                     .Energy = wallet.Energy.Balance.Value(),
                     .Changes = _purse.Since(yesterday)});
}

void SimulatedPlay::ComeToTheTable() {
    const bool isThere = _game->Running().Loop().RunUntil([this] {
        return Get<Boot::IGameStateMachine>().CurrentState() == Boot::GlobalState::LoadBlackJackState;
    });
    if (!isThere)
        throw SimulationError("The game did not come to its table");
    constexpr int quietSeconds = 15; // between one window and the next
    // Each closed window puts off the end: without any, the loop stops after 15 seconds; one
    // closed at second 4 moves that to 19.
    for (int second = 0, lastWindow = 0; second < lastWindow + quietSeconds; ++second) {
        if (CloseWindows())
            lastWindow = second;
        _game->Running().Loop().Run(1);
    }
}

// A window with neither a close button nor a known single button is left open and not counted, or
// ComeToTheTable would wait for it without end.
bool SimulatedPlay::CloseWindows() {
    bool isAnyOpen = false;
    for (const Ref<Ui::PanelBase>& panel : Get<Ui::IPanelService>().GetOpenedPanels()) {
        if (!panel)
            continue;
        const auto closing = panel->ResolveMonoComponent<Ui::CloseButtonProviderMonoComponent>();
        if (closing && !closing->CloseButtons().empty())
            closing->CloseButtons().front()->Click();
        else if (HasOneButton(panel->PanelName()))
            panel->Holder().GetInChildren<Button>()->Click();
        else
            continue;
        isAnyOpen = true;
    }
    // The end of a tournament is no panel of the game's.
    if (const auto result = Get<World>().Root().GetInChildren<Features::Competitions::TournamentEndPanel>()) {
        // Checked just before each click, because an earlier click may have hidden the button. The
        // result counts as open even while none of its buttons is active.
        for (Button* button : result->Holder().GetAllInChildren<Button>())
            if (button->Holder().IsActive())
                button->Click();
        isAnyOpen = true;
    }
    return isAnyOpen;
}

void SimulatedPlay::PlayUntil(const Task<>& simulation) {
    const FrameLoop& loop = _game->Running().Loop();
    // On a later visit the hands differ from 0 at once, which merely starts the clock anew in the
    // first frame.
    int lastHands = 0;
    double lastHandTime = loop.Time();
    while (!simulation.IsFinished()) {
        RunFrame();
        if (_settings.Hands > 0 && _handsThisVisit >= _settings.Hands)
            Get<IGameSimulator>().ForceEndSimulation();
        // The longer limit is tested first, since the shorter one would hide it. Past 5 seconds
        // without a hand, windows are closed in each frame until a hand comes or 120 seconds are
        // over.
        if (std::exchange(lastHands, _hands) != _hands)
            lastHandTime = loop.Time();
        else if (loop.Time() - lastHandTime > longestStandstill)
            ReportStandstill();
        else if (loop.Time() - lastHandTime > longestLook)
            CloseWindows();
    }
    simulation.Result();
    _line.IsDown = false;
    // The line is up and no new trouble may begin while the last calls are answered, or the books
    // could differ for a call still under way. The old count is put back, so the next visit goes
    // on with it.
    const int framesUntilTrouble = std::exchange(_framesUntilTrouble, std::numeric_limits<int>::max());
    for (int frame = 0; frame < 1000; ++frame) // what is still on its way
        RunFrame();
    _framesUntilTrouble = framesUntilTrouble;
}

void SimulatedPlay::RunFrame() {
    if (_settings.HasTroubles) {
        // The countdown stands still outside of the simulation, but the reconnect button is tapped
        // in both cases.
        const bool isPlaying = Get<IGameSimulator>().IsSimulation(); // and not still being prepared
        if (isPlaying && --_framesUntilTrouble < 0)
            TroubleTheLine();
        TapReconnectButton();
    }
    _game->Running().Loop().RunFrame(FrameLoop::UsualFrame + SecondsOfNewHands());
    _line.ForgetCalls(); // nobody reads them
}

double SimulatedPlay::SecondsOfNewHands() {
    // Two hands since the last frame make the next one 8 seconds longer. In a single visit no time
    // is added.
    const int hands = _handsThisVisit - std::exchange(_handsSeen, _handsThisVisit);
    return _settings.Days > 0 ? hands * secondsOfAHand : 0;
}

// One thing at a time: no server refuses a call that it has made already.
void SimulatedPlay::TroubleTheLine() {
    constexpr int framesOfOutage = 100;
    _framesUntilTrouble = FramesOfPeace;
    // When the line is down, this call is the end of the outage and brings no new trouble. An open
    // reconnection panel also puts the next one off by the full time of peace.
    if (std::exchange(_line.IsDown, false) ||
        Get<Ui::IPanelService>().IsOpen(Global::PanelName::ReconnectionPanel))
        return;
    ++_troubles;
    switch (_chance.Integer(0, 3)) {
    case 0:
        _line.IsDown = true;
        // The shorter countdown brings the next call here sooner, and that call lifts the outage.
        _framesUntilTrouble = framesOfOutage;
        break;
    case 1:
        _line.LoseAnswers(1);
        break;
    default:
        _line.Refuse("update_wallet", 1);
    }
}

void SimulatedPlay::TapReconnectButton() {
    const auto panel = Get<Ui::IPanelService>().GetOpenedPanel<Ui::ReconnectionPanel>();
    if (panel && panel->ClickButton().Holder().IsActive())
        panel->ClickButton().Click();
}

void SimulatedPlay::ReportStandstill() {
    const auto state = Get<Boot::IGameModesService>().BlackJack()->ActiveState();
    std::string panels;
    for (const Ref<Ui::PanelBase>& panel : Get<Ui::IPanelService>().GetOpenedPanels())
        panels += " " + panel->Holder().Name();
    throw SimulationError(fmt::format("The game stands still after {} hands, in {} of {}, with{}", _hands,
                                      state ? state->name() : "no state",
                                      NameOf(*Get<Boot::IGameStateMachine>().CurrentState()), panels));
}

void SimulatedPlay::CheckPurse() {
    auto& wallet = Get<Rewards::Wallet>();
    for (const Rewards::Account* account : wallet.Accounts()) {
        // A balance below zero counts as nothing on both sides. The sum of the answers is taken as
        // it is, so a negative one fails the check.
        const std::int64_t shown = std::max<std::int64_t>(account->Balance.Value(), 0);
        const std::int64_t stored = std::max<std::int64_t>(_line.Server.Balance(account->Key()), 0);
        const std::int64_t answered = _purse.Sum(account->Key());
        if (shown == stored && shown == answered)
            continue;
        std::string reasons;
        for (const auto& [key, entry] : _purse.Entries)
            if (key.first == account->Key())
                reasons += fmt::format("\n{}: {} in {} calls", key.second, entry.Amount, entry.Count);
        throw SimulationError(fmt::format("{}: the game shows {}, the server has {}, its answers make {}{}",
                                          account->Key(), shown, stored, answered, reasons));
    }
}

void SimulatedPlay::CheckHands() {
    // A hand is paid by one change of energy, so the number of changes is compared and not the
    // amount. A missing entry is created empty, which fits a run without hands.
    const PurseBook::Entry bets = _purse.Entries[{"energy", "BlackJack"}];
    if (bets.Count != _hands)
        throw SimulationError(fmt::format("{} hands were dealt, {} were paid", _hands, bets.Count));
    const PurseBook::Entry coins = _purse.Entries[{"money", "BlackJack"}];
    const bool isCutShort = _settings.Hands > 0; // perhaps before a bonus was noted
    if (!isCutShort && coins.Amount != CoinsInLog())
        throw SimulationError(
            fmt::format("The hands won {} coins, {} were paid", CoinsInLog(), coins.Amount));
}

void SimulatedPlay::CheckRewards() {
    if (Get<Rewards::IGiveoutRewardsService>().RewardsExist())
        throw SimulationError("Rewards wait that nobody gives out");
    // The first run in the list already throws, so the check passes only when the list is empty.
    for (const std::string& run : Get<Features::Competitions::TournamentPayout>().EndedRuns())
        throw SimulationError("Nobody has paid for " + run);
}

std::int64_t SimulatedPlay::CoinsInLog() const {
    std::int64_t coins = 0;
    // Each record is dropped when it is counted: a long run's file doesn't fit into the memory.
    const auto count = [&coins](int depth, Json::parse_event_t event, Json& record) {
        // Depth 1 is a record directly in the outer array; the reward nested in it lies deeper and
        // has to be kept until its record is complete.
        if (depth != 1 || event != Json::parse_event_t::object_end)
            return true;
        if (record["Description"] == "Score Reward")
            coins +=
                record["Reward"]["MoneyRewardAmount"].get<std::int64_t>() * record["Bet"].get<std::int64_t>();
        // Added for each record, with 0 where the member is absent. A score reward of 200 at a bet
        // of 3 has already added 600 above.
        coins += record.value("RewardAmount", std::int64_t{});
        return false;
    };
    for (const auto& file : std::filesystem::directory_iterator(DataFolder() / "FileData")) {
        std::ifstream records(file.path());
        (void)Json::parse(records, count);
    }
    return coins;
}

}
