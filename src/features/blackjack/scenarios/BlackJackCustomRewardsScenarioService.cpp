#include "features/blackjack/scenarios/BlackJackCustomRewardsScenarioService.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "engine/base/AtEnd.hpp"
#include "engine/reflection/Reflection.hpp"
#include "engine/tasks/Together.hpp"
#include "features/blackjack/states/BlackJackResolveScenarioState.hpp"
#include "logging/Log.hpp"
#include "ui/hud/CommonPanel.hpp"

#include <algorithm>

namespace Features::BlackJack {

using namespace engine;
using GlobalEvents::ContentType;

namespace {

// What the player is to see first. The kinds that features have named themselves come last.
constexpr ContentType scenariosOrder[]{
    ContentType::BuildMeta,
    ContentType::Restore,
    ContentType::RewardCalendar,
    ContentType::RewardCalendarTutorial,
    ContentType::OfferStarterPack,
    ContentType::OfferPack,
    ContentType::OfferOnePlusTwo,
    ContentType::OfferPickOne,
    ContentType::OfferSnake,
    ContentType::OfferPillar,
    ContentType::BotsNews,
    ContentType::TournamentRewards,
    ContentType::Tournament,
    ContentType::Rateus,
    ContentType::TimeOffer,
    ContentType::DuckHunt,
    ContentType::GoldenMadness,
    ContentType::StampsFestival,
    ContentType::BigDeal,
    ContentType::BuildersRush,
    ContentType::RewardPack,
    ContentType::Achievements,
    ContentType::Plinko,
    ContentType::MiniSlot,
    ContentType::Bar,
    ContentType::Battler,
    ContentType::KingdomBoom,
    ContentType::Collectable,
    ContentType::KingdomAdvancement,
    ContentType::HunterLeague,
    ContentType::MagicNumber,
};

// The robbery shows all that it brings in its own mode.
constexpr ContentType withoutScenario = ContentType::GateRobbery;

// One that can't even tell is played, which removes it.
bool WantsToPlay(IBlackJackCustomRewardsScenario& scenario) {
    try {
        return scenario.CanBePlayed();
    } catch (const std::exception&) {
        return true;
    }
}

}

bool BlackJackCustomRewardsScenarioService::CanBeAdded(ContentType contentType) {
    if (_scenarios.Contains(contentType))
        Log::Gameplay::Error("Attempt to add exist {} scenario", NameOf(contentType));
    else if (contentType == withoutScenario)
        Log::Gameplay::Error("No exist scenario in sorting order");
    else {
        Log::Gameplay::Debug("Scenario for {} has been added", NameOf(contentType));
        _leftForLater.erase(contentType); // that was another one
        return true;
    }
    return false;
}

Subscription BlackJackCustomRewardsScenarioService::Add(ContentType contentType,
                                                        Share<IBlackJackCustomRewardsScenario> scenario) {
    return CanBeAdded(contentType) ? _scenarios.Add(contentType, std::move(scenario)) : Subscription();
}

void BlackJackCustomRewardsScenarioService::Keep(ContentType contentType,
                                                 Share<IBlackJackCustomRewardsScenario> scenario) {
    if (!CanBeAdded(contentType))
        return;
    _scenarios.Keep(contentType, std::move(scenario));
    _kept.insert(contentType);
}

void BlackJackCustomRewardsScenarioService::Remove(ContentType contentType) {
    _scenarios.Remove(contentType);
    _kept.erase(contentType);
}

bool BlackJackCustomRewardsScenarioService::IsQueued(ContentType contentType,
                                                     const IBlackJackCustomRewardsScenario& scenario) const {
    const Share<IBlackJackCustomRewardsScenario>* queued = _scenarios.Find(contentType);
    return queued && queued->Get() == &scenario;
}

void BlackJackCustomRewardsScenarioService::LeaveForLater(ContentType contentType) {
    constexpr double patience = 60; // seconds
    Log::Gameplay::Error("The scenario for {} did nothing, it is left for later", NameOf(contentType));
    _leftForLater[contentType] = FrameLoop::Current().Time() + patience;
}

void BlackJackCustomRewardsScenarioService::ForgetPlayed(ContentType contentType,
                                                         IBlackJackCustomRewardsScenario& scenario) {
    if (IsQueued(contentType, scenario) && _kept.contains(contentType) && !WantsToPlay(scenario))
        Remove(contentType);
}

bool BlackJackCustomRewardsScenarioService::IsDue(ContentType contentType,
                                                  IBlackJackCustomRewardsScenario& scenario) const {
    const auto later = _leftForLater.find(contentType);
    return (later == _leftForLater.end() || FrameLoop::Current().Time() >= later->second) &&
           WantsToPlay(scenario);
}

bool BlackJackCustomRewardsScenarioService::AnyCanBePlayed() const {
    return std::ranges::any_of(_scenarios.All(),
                               [this](const auto& entry) { return IsDue(entry.first, *entry.second); });
}

Task<> BlackJackCustomRewardsScenarioService::PlaySoon() {
    return _globalEventsRewardsService->ApplyGiveoutLogic([this] {
        if (!AnyCanBePlayed())
            return Task<>();
        // Whoever waits for a quiet table, such as the next day's calendar, comes after it.
        _inputToUIService->LockInput();
        return _gameModesService->BlackJack()->EnterState<BlackJackResolveScenarioState>();
    });
}

std::vector<ContentType> BlackJackCustomRewardsScenarioService::InOrder() const {
    std::vector<ContentType> order(std::begin(scenariosOrder), std::end(scenariosOrder));
    for (const auto& [contentType, scenario] : _scenarios.All())
        if (std::ranges::find(scenariosOrder, contentType) == std::end(scenariosOrder))
            order.push_back(contentType);
    return order;
}

Task<> BlackJackCustomRewardsScenarioService::ApplyScenarios(CancellationToken token) {
    for (const ContentType contentType : InOrder()) {
        const Share<IBlackJackCustomRewardsScenario>* queued = _scenarios.Find(contentType);
        if (!queued || !IsDue(contentType, **queued))
            continue;
        if ((*queued)->NeedsQuietTable())
            co_await WaitForTable(token);
        co_await Apply(contentType, token);
    }
}

Task<> BlackJackCustomRewardsScenarioService::WaitForTable(CancellationToken token) {
    if (auto* coins = _rewardsCreator.Find())
        co_await Ended(coins->BringCoinsHome());
    auto* windows = _singlePanelScenarioService.Find();
    auto* flights = _flyingEffectsService.Find();
    while (windows && flights) {
        co_await windows->WaitForLast(token);
        const Task<> count = WaitForCounters(token);
        const bool wasOver = count.IsFinished();
        co_await count; // while another window may open
        if (wasOver)
            co_return;
    }
}

// A window would cover them.
Task<> BlackJackCustomRewardsScenarioService::WaitForCounters(CancellationToken token) {
    co_await _flyingEffectsService->WaitForLast(token);
    if (const auto counters = _panelService->GetOpenedPanel<Ui::CommonPanel>())
        co_await Ended(counters->WalletView->WaitForCount()).Under(token); // a chest's coins don't fly
}

Task<> BlackJackCustomRewardsScenarioService::Apply(ContentType contentType, CancellationToken token) {
    const Share<IBlackJackCustomRewardsScenario>* queued = _scenarios.Find(contentType);
    if (!queued)
        co_return;
    const Share<IBlackJackCustomRewardsScenario> scenario = *queued;
    try {
        if (!scenario->CanBePlayed())
            co_return;
        const AtEnd played([&] { ForgetPlayed(contentType, *scenario); });
        const Task<> visit = scenario->Apply(token);
        const bool tookNoTime = visit.IsFinished();
        co_await visit;
        if (tookNoTime && IsQueued(contentType, *scenario) && WantsToPlay(*scenario))
            LeaveForLater(contentType);
    } catch (const Cancelled&) {
        token.ThrowIfCancelled(); // otherwise the scenario's own window was closed
        Remove(contentType);
    } catch (const std::exception& error) {
        Log::Gameplay::Error("The scenario for {} failed and is removed: {}", NameOf(contentType),
                             error.what());
        Remove(contentType);
    }
}

}
