#include "features/blackjack/states/SimulatedDetours.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Tools;

bool SimulatedDetours::HasSomethingNew(ContentType mode, std::int64_t balance) {
    const auto last = _balancesAtVisits.find(mode);
    return last == _balancesAtVisits.end() || last->second != balance;
}

bool SimulatedDetours::TryOpen(ContentType mode, std::int64_t balance) {
    if (!HasSomethingNew(mode, balance) || !_screen->TryOpenGameMode(mode))
        return false;
    _balancesAtVisits[mode] = balance;
    return true;
}

bool SimulatedDetours::TryBuild() {
    const std::int64_t money = _wallet->Money.Balance.Value();
    if (!HasSomethingNew(ContentType::BuildMeta, money))
        return false;
    _balancesAtVisits[ContentType::BuildMeta] = money;
    _screen->MoveToBuildMeta();
    return true;
}

bool SimulatedDetours::TryModes(PlinkoStrategyType plinko, MiniSlotStrategyType miniSlot,
                                BuildMetaStrategyType buildMeta) {
    if (_gameSimulator->NeedToGoPlinko(plinko) &&
        TryOpen(ContentType::Plinko, _wallet->EventAccount()->Balance.Value()))
        return true;
    if (_gameSimulator->NeedToGoMiniSlot(miniSlot) &&
        TryOpen(ContentType::MiniSlot, _wallet->FoldCurrency.Balance.Value()))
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
