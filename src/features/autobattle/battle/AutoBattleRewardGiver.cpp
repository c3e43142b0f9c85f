#include "features/autobattle/battle/AutoBattleRewardGiver.hpp"

#include "logging/Log.hpp"

#include <fmt/format.h>

namespace Features::AutoBattle {

using namespace Rewards;

SharedReward AutoBattleRewardGiver::GiveFromChain() {
    _autoBattleRewardChain->Process();
    const SharedReward& drawn = _autoBattleRewardProcessData->Reward;
    if (!drawn) {
        Log::Balance::Debug("REWARD IS NULL");
        return nullptr;
    }
    const SharedReward reward = drawn->Copy();
    _biomeMultiplierService->MultiplyGameRewards(reward);
    _saveLoadService->Battle().BagRewards.push_back(reward);
    return reward->Copy(); // coins are still added to the one in the bag
}

void AutoBattleRewardGiver::AddCoins(std::int64_t coins) {
    if (coins < 1)
        return;
    RewardsList& bag = _saveLoadService->Battle().BagRewards;
    const auto money = std::ranges::find_if(
        bag, [](const SharedReward& reward) { return &reward->Class() == &engine::TypeOf<MoneyReward>(); });
    if (money == bag.end())
        bag.push_back(std::make_shared<MoneyReward>(coins));
    else
        static_cast<MoneyReward&>(**money).MoneyRewardAmount += coins;
}

void AutoBattleRewardGiver::GiveOutBag() {
    AutoBattleSaveData& battle = _saveLoadService->Battle();
    if (!battle.BagRewards.empty()) {
        battle.GivenOut = _merger->AddUp(std::exchange(battle.BagRewards, {}));
        ++battle.Bags;
    }
    _saveLoadService->Save(); // for an empty bag too, since the last turn may have been paid for meanwhile
    FinishGiveOut();
}

void AutoBattleRewardGiver::FinishGiveOut() {
    AutoBattleSaveData& battle = _saveLoadService->Battle();
    if (battle.GivenOut.empty())
        return;
    auto reason = Foundation::MetaDataCreator::Create("Auto Battle", "Bag");
    reason.CallId = fmt::format("battle {} bag {}", battle.AutoBattleID, battle.Bags);
    _giveoutRewardsService->AddReward(std::exchange(battle.GivenOut, {}), reason);
    _saveLoadService->Save();
}

}
