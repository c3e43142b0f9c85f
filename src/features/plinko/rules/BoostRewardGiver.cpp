#include "features/plinko/rules/BoostRewardGiver.hpp"

#include "foundation/collections/CollectionExtensions.hpp"

namespace Features::Plinko {

using Rewards::MainRewardType;
using Rewards::SharedReward;

namespace {

constexpr int bumpers = 2;

SharedReward MakeReward(MainRewardType kind, int amount) {
    switch (kind) {
    case MainRewardType::Money:
        return std::make_shared<Rewards::MoneyReward>(amount);
    case MainRewardType::Energy:
        return std::make_shared<Rewards::EnergyReward>(amount);
    case MainRewardType::EventCurrency:
        return std::make_shared<Rewards::EventReward>(amount);
    default:
        return nullptr; // bumpers give nothing else
    }
}

auto HasBumper(int indexBoost) {
    return [indexBoost](const BoostReward& reward) {
        return reward.IsActive && reward.IndexBoost == indexBoost;
    };
}

}

void BoostRewardGiver::Initialize() {
    auto& rewards = _dataService->SaveData().BoostAllRewards;
    std::erase_if(rewards,
                  [](const BoostReward& reward) { return !reward.Reward || reward.Reward->Value() <= 0; });
    if (std::ssize(rewards) < bumpers)
        DrawAll();
    if (std::ranges::any_of(rewards, HasBumper(0)) && std::ranges::any_of(rewards, HasBumper(1)))
        return;
    for (int index = 0; index < std::ssize(rewards); ++index) {
        rewards[std::size_t(index)].IsActive = index < bumpers;
        rewards[std::size_t(index)].IndexBoost = index < bumpers ? index : 0;
    }
}

void BoostRewardGiver::DrawAll() {
    auto& rewards = _dataService->SaveData().BoostAllRewards;
    rewards.clear();
    for (const auto& row : _dataService->Tables().BoostRewards->Get(_dataService->PlinkoType()))
        if (SharedReward reward = Draw(row.BoostRewardType))
            rewards.push_back({std::move(reward)});
    if (rewards.empty()) // the table has none that a bumper can give
        rewards.push_back({MakeReward(MainRewardType::EventCurrency, 1)});
    if (rewards.size() == 1)
        rewards.push_back({rewards.front().Reward->Copy()});
}

const BoostReward& BoostRewardGiver::GetBoostReward(int indexBoost) const {
    const auto& rewards = _dataService->SaveData().BoostAllRewards;
    const auto reward = std::ranges::find_if(rewards, HasBumper(indexBoost));
    if (reward == rewards.end())
        throw std::out_of_range("No reward for the bumper " + std::to_string(indexBoost));
    return *reward;
}

void BoostRewardGiver::ChangeReward(int indexBoost) {
    auto& rewards = _dataService->SaveData().BoostAllRewards;
    const auto next = std::ranges::find(rewards, false, &BoostReward::IsActive);
    const auto last = std::ranges::find_if(rewards, HasBumper(indexBoost));
    if (next == rewards.end() || last == rewards.end())
        return;
    last->IsActive = false;
    next->IsActive = true;
    next->IndexBoost = indexBoost;
    for (const MainRewardType kind : {MainRewardType::Money, MainRewardType::Energy})
        if (SharedReward fresh = Draw(kind); &fresh->Class() == &next->Reward->Class())
            next->Reward = std::move(fresh);
}

SharedReward BoostRewardGiver::Draw(MainRewardType kind) const {
    const auto rows = _dataService->Tables().BoostRewards->Get(_dataService->PlinkoType());
    const auto row = std::ranges::find(rows, kind, &PlinkoBoostRewardData::BoostRewardType);
    SharedReward reward = MakeReward(
        kind, row == rows.end() ? 0 : Foundation::CollectionExtensions::GetRandom(row->RewardsAmount));
    _biomeMultiplierService->MultiplyGameRewards(reward);
    return reward;
}

}
