#include "tools/debug/tabs/EventsTab.hpp"

#include "features/competitions/ITournamentService.hpp"
#include "features/competitions/tournament/TournamentRuntimeDataService.hpp"
#include "features/eventbar/BlackJackEventRewardsScenario.hpp"
#include "features/handevents/IEventPointsBar.hpp"
#include "features/kingdom/boom/KingdomBoomService.hpp"
#include "features/magicnumber/BlackJackMagicNumberRewardsScenario.hpp"
#include "features/progression/achievements/AchievementsService.hpp"
#include "foundation/values/CurrentTime.hpp"

namespace Tools {

using namespace engine;
using namespace Features;

DebugSection EventsTab::Runs() {
    DebugSection section{.Title = "Events, for an hour"};
    for (const DebugEvent& event : _config->Events)
        section.Actions.push_back(
            {.Label = event.Title,
             .Run = [this, event](const DebugValues&) { return Switch(event); },
             .Panel = DebugPanelAfter::Stays,
             .IsOn = [this, kind = event.GameContentType] { return bool(Live(kind)); }});
    return section;
}

Task<> EventsTab::Switch(DebugEvent event) {
    if (const auto run = Live(event.GameContentType))
        return run->Deactivate();
    const DateTime now = Foundation::CurrentTime::Now();
    return _events->Activate(
        {event.GameContentType, event.GameContentID, now, now + std::chrono::hours(1), event.Context});
}

DebugSection EventsTab::Tournament() {
    return {
        .Title = "Tournament",
        .Inputs = {{.Label = "Stars", .Step = 100}},
        .Actions = {{"Add stars", [this](const DebugValues& values) { return AddStars(ToCount(values[0])); }},
                    {"Finish it", [this](const DebugValues&) { return FinishTournament(); }}}};
}

Task<> EventsTab::AddStars(int count) {
    if (const auto run = Live(ContentType::Tournament)) {
        run->Container().Get<Competitions::ITournamentService>().IncreasePlayerScore(count);
        PlayWaitingScenarios(*_gameModesService);
    }
    return {};
}

// It ends as by the calendar, so it is paid once and in the same way.
Task<> EventsTab::FinishTournament() {
    const auto run = Live(ContentType::Tournament);
    if (!run)
        return {};
    auto& tournament = run->Container().Get<Competitions::TournamentRuntimeDataService>().TournamentData();
    tournament.EndDate = Foundation::CurrentTime::Now();
    return run->Deactivate();
}

DebugSection EventsTab::EventBar() {
    return {.Title = "Event bar",
            .Inputs = {{.Label = "Points", .Step = 10}},
            .Actions = {{"Add", [this](const DebugValues& values) { return AddHearts(ToCount(values[0])); }},
                        {"Reset", [this](const DebugValues&) { return ResetHearts(); }}}};
}

Task<> EventsTab::AddHearts(int count) {
    const auto run = Live(ContentType::Bar);
    if (!run)
        co_return;
    co_await run->Container().Get<HandEvents::IEventBarService>().AddHeartPoints(count);
    run->Container().Get<HandEvents::IEventBarRuntimeService>().SetHasHearts(true);
    const auto rewards = run->Container().Create<EventBar::BlackJackEventRewardsScenario>();
    co_await rewards->Apply(run->ContentAliveToken());
}

Task<> EventsTab::ResetHearts() {
    const auto run = Live(ContentType::Bar);
    if (!run)
        co_return;
    co_await run->Container().Get<HandEvents::IEventBarService>().ResetHearthPoints();
    co_await run->Container().Get<HandEvents::IEventBarRewardsService>().ResetIndex();
    const auto screen = _panelService->GetPanel(Global::PanelName::BlackjackGamePanel);
    if (auto* bar = screen ? screen->GetInChildren<HandEvents::IEventPointsBar>() : nullptr)
        bar->Initialize();
}

DebugSection EventsTab::Prizes() {
    return {.Title = "Magic Number and Kingdom Boom",
            .Inputs = {{.Label = "Magic points"}},
            .Actions = {
                {"Add points", [this](const DebugValues& values) { return AddMagicPoints(values[0]); }},
                {"Win the number", [this](const DebugValues&) { return AddMagicPoints(INT32_MAX); }},
                {"Win the boom", [this](const DebugValues&) { return WinKingdomBoom(); }},
            }};
}

Task<> EventsTab::AddMagicPoints(std::int64_t count) {
    const auto run = Live(ContentType::MagicNumber);
    if (!run)
        co_return;
    auto& data = run->Container().Get<MagicNumber::MagicNumberDataService>();
    data.AddPoints(count);
    if (data.IsFull() && _gameModesService->BlackJack()) {
        const auto completion = run->Container().Create<MagicNumber::BlackJackMagicNumberRewardsScenario>();
        co_await completion->Apply(run->ContentAliveToken());
        co_return;
    }
    const auto button = run->Button() ? run->Button()->Actor() : Ref<Foundation::Actor>();
    if (auto* bar = button ? button->GetInChildren<MagicNumber::MagicNumberProgressBarView>() : nullptr)
        bar->FillProgress();
    co_await run->Container().Get<MagicNumber::MagicNumberSaveLoadService>().Save();
}

Task<> EventsTab::WinKingdomBoom() {
    const auto run = Live(ContentType::KingdomBoom);
    const auto& table = _gameModesService->BlackJack();
    if (run && table) {
        run->Container().Get<Kingdom::KingdomBoomService>().BringPrizeTo(*table);
        PlayWaitingScenarios(*_gameModesService);
    }
    return {};
}

DebugSection EventsTab::Days() {
    return {.Title = "Days",
            .Actions = {
                {"Next quests", [this](const DebugValues&) { return StartNextAchievementDay(); }},
                {"Next gift", [this](const DebugValues&) { return StartNextCalendarDay(); }},
                {"Miss a gift", [this](const DebugValues&) { return SkipCalendarDay(); }},
            }};
}

Task<> EventsTab::StartNextAchievementDay() {
    if (const auto run = Live(ContentType::Achievements))
        run->Container().Get<Progression::AchievementsService>().SetNextDay();
    return {};
}

Task<> EventsTab::StartNextCalendarDay() {
    co_await _rewardCalendarService->IncrementDayForce();
    co_await _rewardCalendarService->Initialize();
    PlayWaitingScenarios(*_gameModesService);
}

Task<> EventsTab::SkipCalendarDay() {
    _rewardCalendarService->SkipDayForce();
    return _rewardCalendarService->Initialize();
}

DebugSection EventsTab::Quests() {
    DebugSection section{.Title = "Finish a quest of the day"};
    const auto run = Live(ContentType::Achievements);
    if (!run)
        return section;
    auto& week = run->Container().Get<Progression::AchievementsRuntimeService>();
    for (const Progression::SharedQuest& quest : week.Data.AchievementsDataByDay[week.CurrentDay])
        section.Actions.push_back({.Label = quest->Description,
                                   .Run = [this, quest](const DebugValues&) { return Finish(quest); },
                                   .IsOn = [quest] { return quest->IsReceived; }});
    return section;
}

Task<> EventsTab::Finish(Progression::SharedQuest quest) {
    const auto run = Live(ContentType::Achievements);
    if (!run || quest->IsReceived)
        return {};
    quest->IsOpened = quest->IsCompleted = true;
    run->Container().Get<Progression::AchievementsService>().Claim(quest);
    PlayWaitingScenarios(*_gameModesService);
    return {};
}

}
