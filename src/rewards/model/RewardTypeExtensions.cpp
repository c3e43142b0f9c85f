#include "rewards/model/RewardTypeExtensions.hpp"

#include "features/boosters/IGlobalBoosterService.hpp"
#include "features/collections/IChestDataService.hpp"
#include "features/shop/IBundleRewardsService.hpp"
#include "foundation/tables/ParseExtension.hpp"
#include "logging/Log.hpp"
#include "rewards/model/IEqualityService.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Rewards {

using Features::Boosters::BoosterType;
using Foundation::ParseExtension;

SharedReward RewardTypeExtensions::CreateReward(MainRewardType rewardType, std::string_view val) const {
    try {
        return Make(rewardType, val);
    } catch (const std::exception& error) {
        Log::Rewards::Error("No reward is made of {} \"{}\", it is left out: {}", int(rewardType), val,
                            error.what());
        return nullptr;
    }
}

SharedReward RewardTypeExtensions::Make(MainRewardType rewardType, std::string_view val) const {
    if (IsChest(rewardType))
        return _chestDataService->GetChestReward(rewardType);
    switch (rewardType) {
    case MainRewardType::None:
        return nullptr;
    case MainRewardType::Money:
        return std::make_shared<MoneyReward>(ParseExtension::TryParseToLong(val));
    case MainRewardType::Energy:
        return std::make_shared<EnergyReward>(ParseExtension::TryParseToLong(val));
    case MainRewardType::EventCurrency:
        return CreateEventReward(ParseExtension::TryParseToLong(val));
    case MainRewardType::Card:
        Log::Gameplay::Error("Cant create reward of type Card");
        return nullptr;
    case MainRewardType::HunterLeaguePoint:
        return std::make_shared<HunterLeagueReward>(ParseExtension::TryParseToLong(val));
    case MainRewardType::RewardBundle:
        return _bundleRewardsService->CreateReward(std::string(val));
    case MainRewardType::FoldCurrency:
        return std::make_shared<FoldReward>(ParseExtension::TryParseToLong(val));
    case MainRewardType::Booster_StampsFestival:
        return CreateBoosterReward(BoosterType::StampsFestival, std::string(val));
    case MainRewardType::Booster_GoldenMadness:
        return CreateBoosterReward(BoosterType::GoldenMadness, std::string(val));
    case MainRewardType::Booster_BuildersRush:
        return CreateBoosterReward(BoosterType::BuildersRush, std::string(val));
    case MainRewardType::Booster_BigDeal:
        return CreateBoosterReward(BoosterType::BigDeal, std::string(val));
    default:
        throw std::out_of_range("nobody knows this kind");
    }
}

SharedReward RewardTypeExtensions::CreateEventReward(std::int64_t count) const {
    auto reward = std::make_shared<EventReward>(count);
    return _wallet->EventAccount() ? reward : _equalityService->SwapInTable(*reward);
}

std::shared_ptr<BoosterReward> RewardTypeExtensions::CreateBoosterReward(BoosterType boosterType,
                                                                         const std::string& id) const {
    auto* boosters = _globalBoosterService.Find();
    if (!boosters) {
        Log::Gameplay::Warn("No boosters run in this game, the reward {} is left out", id);
        return nullptr;
    }
    auto reward = std::make_shared<BoosterReward>();
    reward->BoosterId = id;
    reward->BoosterType = boosterType;
    reward->Time = boosters->GetTimeFor(boosterType, id);
    reward->BoosterTypeName = boosters->GetTypeFor(boosterType, id);
    return reward;
}

bool RewardTypeExtensions::Refresh(SharedReward& stored) const {
    if (!stored)
        stored = DefaultExceptionReward();
    const auto* booster = dynamic_cast<const BoosterReward*>(stored.get());
    if (!booster || booster->Time != engine::TimeSpan::zero())
        return true;
    try {
        if (auto fresh = CreateBoosterReward(booster->BoosterType, booster->BoosterId))
            stored = std::move(fresh);
        return true;
    } catch (const std::exception& error) {
        Log::Rewards::Error("Nobody knows how long the booster {} {} lasts: {}",
                            engine::NameOf(booster->BoosterType), booster->BoosterId, error.what());
        return false;
    }
}

SharedReward RewardTypeExtensions::DefaultExceptionReward() const {
    Log::Gameplay::Error("Something goes wron, create Default Reward ");
    return CreateReward(MainRewardType::Energy, "77");
}

}
