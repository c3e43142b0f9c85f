#include "tools/year/PromisedRewards.hpp"

#include "tools/year/Belongings.hpp"

#include <fmt/format.h>

namespace Tools {

using namespace Rewards;

namespace {

// What the player gets for the balls that he has bought when their event is over by then.
RewardsList InCoins(RewardsList rewards) {
    for (SharedReward& reward : rewards)
        if (const auto* balls = dynamic_cast<const EventReward*>(reward.get()); balls && balls->PaidCoins > 0)
            reward = std::make_shared<MoneyReward>(balls->PaidCoins);
    return rewards;
}

}

void PromisedRewards::AddReward(const RewardsList& rewards, const Foundation::MetaData& reason) {
    Foundation::MetaData named = reason;
    if (named.CallId.empty())
        named.CallId = fmt::format("{} on page {}", reason.Source, _book.CountPages());
    _book.Promise(named.CallId, WorthOf(InCoins(rewards)));
    _book.Promise(named.CallId, WorthOf(rewards));
    _giveout.AddReward(rewards, named);
}

}
