#include "features/blackjack/states/SimulatedDetours.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Tools;

std::int64_t SimulatedDetours::BalanceFor(ContentType mode) const {
    if (mode == ContentType::BuildMeta)
        return _wallet->Money.Balance.Value();
    if (mode == ContentType::MiniSlot || mode == ContentType::Battler)
        return _wallet->FoldCurrency.Balance.Value();
    const Rewards::Account* balls = _wallet->EventAccount();
    return balls ? balls->Balance.Value() : 0;
}

bool SimulatedDetours::HasSomethingNew(ContentType mode) const {
    const auto last = _balancesAfterVisits.find(mode);
    return last == _balancesAfterVisits.end() || last->second != BalanceFor(mode);
}

void SimulatedDetours::RememberVisit() {
    if (const auto mode = std::exchange(_visit, std::nullopt))
        _balancesAfterVisits[*mode] = BalanceFor(*mode);
}

bool SimulatedDetours::TryOpen(ContentType mode) {
    if (!HasSomethingNew(mode) || !_screen->TryOpenGameMode(mode))
        return false;
    _visit = mode;
    return true;
}

bool SimulatedDetours::TryBuild() {
    if (!HasSomethingNew(ContentType::BuildMeta))
        return false;
    _visit = ContentType::BuildMeta;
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
