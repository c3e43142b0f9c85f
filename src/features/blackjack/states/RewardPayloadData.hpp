#pragma once

#include "foundation/states/State.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Features::BlackJack {

// What a hand has won, for the step that shows and pays it.
struct RewardPayloadData final : Foundation::IPayloadStateData {
    explicit RewardPayloadData(Rewards::SharedReward reward, Rewards::SharedReward additionalReward = nullptr)
        : Reward(std::move(reward)),
          AdditionalReward(std::move(additionalReward)) {}

    Rewards::SharedReward Reward;
    Rewards::SharedReward AdditionalReward;
};

}
