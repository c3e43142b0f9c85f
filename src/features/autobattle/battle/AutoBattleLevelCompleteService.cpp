#include "features/autobattle/battle/AutoBattleLevelCompleteService.hpp"

#include "foundation/collections/CollectionExtensions.hpp"

namespace Features::AutoBattle {

using namespace Rewards;

AutoBattleLevelCompleteType AutoBattleLevelCompleteService::Kind() const {
    using enum AutoBattleLevelCompleteType;
    const auto& location = _levelService->Location();
    const auto rows = location.LevelComplete->GetByLevel(location.Data, _levelService->LevelNumber());
    const bool isKnown = !rows.empty() && (rows.front().LevelCompleteType == ChooseReward ||
                                           rows.front().LevelCompleteType == FortuneWheel);
    return isKnown ? rows.front().LevelCompleteType : Default;
}

RewardsList AutoBattleLevelCompleteService::CreateRewards() const {
    const auto& location = _levelService->Location();
    RewardsList rewards;
    for (const auto& row : location.LevelComplete->GetByLevel(location.Data, _levelService->LevelNumber()))
        if (auto reward = _rewardTypeExtensions->CreateReward(row.RewardType, row.RewardAmount))
            rewards.push_back(std::move(reward));
    if (rewards.empty())
        rewards.push_back(_rewardTypeExtensions->DefaultExceptionReward());
    return rewards;
}

RewardsList AutoBattleLevelCompleteService::LevelRewards() const {
    RewardsList rewards = CreateRewards();
    _biomeMultiplierService->MultiplyGameRewards(rewards);
    return rewards;
}

AutoBattleWheelResult AutoBattleLevelCompleteService::SpinWheel() const {
    AutoBattleWheelResult result;
    result.Multiplier = Foundation::CollectionExtensions::GetRandom(_wheel->Multipliers, result.Slot);
    result.Reward = LevelRewards().front();
    result.LevelSum = result.Reward->Value();
    if (auto* money = dynamic_cast<MoneyReward*>(result.Reward.get()))
        money->MoneyRewardAmount *= result.Multiplier;
    else if (auto* energy = dynamic_cast<EnergyReward*>(result.Reward.get()))
        energy->Count *= result.Multiplier;
    return result;
}

void AutoBattleLevelCompleteService::CompleteUnseen() {
    const AutoBattleLevelCompleteType kind = Kind();
    if (kind == AutoBattleLevelCompleteType::FortuneWheel)
        Complete({SpinWheel().Reward});
    else if (kind == AutoBattleLevelCompleteType::ChooseReward)
        Complete({LevelRewards().front()});
    else
        Complete(LevelRewards());
}

void AutoBattleLevelCompleteService::Complete(const RewardsList& won) {
    AutoBattleSaveData& battle = _saveLoadService->Battle();
    battle.BagRewards.insert(battle.BagRewards.end(), won.begin(), won.end());
    battle.IsLevelWon = false;
    battle.IsFinish = _levelService->IsLastLevel();
    if (!battle.IsFinish) {
        ++battle.LevelIndex;
        _levelService->BuildLevel();
    }
    _saveLoadService->Save();
}

}
