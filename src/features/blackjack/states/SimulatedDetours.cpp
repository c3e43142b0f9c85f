/*
 * Decides when a simulated game leaves the table, and for which mode. Each attempt first records
 * the balance that the last visit left behind, then tries the modes in a fixed order until one
 * opens. A mode whose balance hasn't changed since its last visit is passed over, which keeps the
 * simulation from returning to it without end.
 */
#include "features/blackjack/states/SimulatedDetours.hpp"

#include "boot/modes/GameModes.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Tools;
using Boot::GlobalState;
using GlobalEvents::ContentType;

// A mode without a currency of its own uses the event account, and a missing account counts as 0.
std::int64_t SimulatedDetours::BalanceIn(GlobalState mode) const {
    const auto currency = Boot::GameModes::Of(mode).Currency;
    const Rewards::Account* account = currency ? &currency(*_wallet) : _wallet->EventAccount();
    return account ? account->Balance.Value() : 0;
}

// A mode not visited yet counts as new, even with a balance of 0. After a visit that left 40, it
// is skipped until the balance is something other than 40.
bool SimulatedDetours::HasSomethingNew(GlobalState mode) const {
    const auto last = _balancesAfterVisits.find(mode);
    return last == _balancesAfterVisits.end() || last->second != BalanceIn(mode);
}

// Runs on the first attempt after the return, when the balance shows what the visit has left. The
// exchange clears _visit, so a later change isn't recorded as part of the same visit.
void SimulatedDetours::RememberVisit() {
    if (const auto mode = std::exchange(_visit, std::nullopt))
        _balancesAfterVisits[*mode] = BalanceIn(*mode);
}

bool SimulatedDetours::TryOpen(GlobalEvents::ContentType event) {
    const GlobalState mode = Boot::GameModes::Find(event)->LoadState;
    if (!HasSomethingNew(mode) || !_screen->TryOpenGameMode(event))
        return false;
    // Noted only once the mode has really opened; a refused attempt leaves no balance to remember.
    _visit = mode;
    return true;
}

bool SimulatedDetours::TryBuild() {
    if (!HasSomethingNew(GlobalState::LoadBuildMetaState))
        return false;
    _visit = GlobalState::LoadBuildMetaState;
    _screen->MoveToBuildMeta();
    return true;
}

bool SimulatedDetours::TryModes(PlinkoStrategyType plinko, MiniSlotStrategyType miniSlot,
                                BuildMetaStrategyType buildMeta) {
    RememberVisit();
    if (_gameSimulator->NeedToGoPlinko(plinko) && TryOpen(ContentType::Plinko))
        return true;
    // Folds pay for whichever of the two is on.
    if (_gameSimulator->NeedToGoMiniSlot(miniSlot) &&
        (TryOpen(ContentType::MiniSlot) || TryOpen(ContentType::Battler)))
        return true;
    return _gameSimulator->NeedToGoBuildMeta(buildMeta) && TryBuild();
}

bool SimulatedDetours::TryBeforeHand() {
    if (TryModes(PlinkoStrategyType::PlayWhenPointsExist, MiniSlotStrategyType::PlayWhenPointsExist,
                 BuildMetaStrategyType::PlayWhenPointsExist))
        return true;
    if (_gameSimulator->NeedToClaimAchievements(AchievementsStrategyType::PlayWhenPointsExist))
        _gameSimulator->ClaimAchievements();
    return false;
}

bool SimulatedDetours::TryAtEnergyEnd() {
    return TryModes(PlinkoStrategyType::PlayWhenEnergyEnd, MiniSlotStrategyType::PlayWhenEnergyEnd,
                    BuildMetaStrategyType::PlayOnEnergyEnd);
}

Task<> SimulatedDetours::ClaimAtEnergyEnd() {
    if (_gameSimulator->NeedToClaimAchievements(AchievementsStrategyType::PlayOnEnergyEnd))
        return _gameSimulator->ClaimAchievements();
    return {};
}

}
