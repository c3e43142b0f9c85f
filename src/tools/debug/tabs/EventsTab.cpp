#include "tools/debug/tabs/EventsTab.hpp"

#include "features/competitions/ITournamentService.hpp"
#include "features/competitions/tournament/TournamentRuntimeDataService.hpp"
#include "features/eventbar/BlackJackEventRewardsScenario.hpp"
#include "features/eventbar/IEventPointsBar.hpp"
#include "features/kingdom/boom/KingdomBoomService.hpp"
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
        .Inputs = {{.Label = "Stars", .Step = 10'000}},
        .Actions = {{"Add stars", [this](const DebugValues& values) { return AddStars(ToCount(values[0])); }},
                    {"Finish it", [this](const DebugValues&) { return FinishTournament(); }}}};
}

Task<> EventsTab::AddStars(int count) {
    if (const auto run = Live(ContentType::Tournament)) {
        run->Container().Get<Competitions::ITournamentService>().IncreasePlayerScore(count);
        PlayWaitingScenarios(run->Container());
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
    co_await run->Container().Get<EventBar::IEventBarService>().AddHeartPoints(count);
    run->Container().Get<EventBar::IEventBarRuntimeService>().SetHasHearts(true);
    const auto rewards = run->Container().Create<EventBar::BlackJackEventRewardsScenario>();
    co_await rewards->Apply(run->ContentAliveToken());
}

Task<> EventsTab::ResetHearts() {
    const auto run = Live(ContentType::Bar);
    if (!run)
        co_return;
    co_await run->Container().Get<EventBar::IEventBarService>().ResetHearthPoints();
    co_await run->Container().Get<EventBar::IEventBarRewardsService>().ResetIndex();
    const auto screen = _panelService->GetPanel(Global::PanelName::BlackjackGamePanel);
    if (auto* bar = screen ? screen->GetInChildren<EventBar::IEventPointsBar>() : nullptr)
        bar->Initialize();
}

DebugSection EventsTab::Prizes() {
    const auto addMagicPoints = [this](std::int64_t count) {
        return AddMagicPoints(Live(ContentType::MagicNumber), count);
    };
    return {
        .Title = "Magic Number and Kingdom Boom",
        .Inputs = {{.Label = "Magic points"}},
        .Actions = {
            {"Add points", [addMagicPoints](const DebugValues& values) { return addMagicPoints(values[0]); }},
            {"Win the number", [addMagicPoints](const DebugValues&) { return addMagicPoints(INT32_MAX); }},
            {"Win the boom", [this](const DebugValues&) { return WinKingdomBoom(); }},
        }};
}

Task<> EventsTab::WinKingdomBoom() {
    if (const auto run = Live(ContentType::KingdomBoom)) {
        run->Container().Get<Kingdom::KingdomBoomService>().PretendToWin();
        PlayWaitingScenarios(run->Container());
    }
    return {};
}

}
