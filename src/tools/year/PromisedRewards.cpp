#include "tools/year/PromisedRewards.hpp"

#include "tools/year/Belongings.hpp"

#include <fmt/format.h>

namespace Tools {

using namespace Rewards;

namespace {

// What the player gets for the balls and swords that he has bought when their event is over by then.
RewardsList InCoins(RewardsList rewards) {
    for (SharedReward& reward : rewards) {
        const auto* balls = dynamic_cast<const EventReward*>(reward.get());
        const auto* swords = dynamic_cast<const FoldReward*>(reward.get());
        if (const std::int64_t coins = balls ? balls->PaidCoins : swords ? swords->PaidCoins : 0; coins > 0)
            reward = std::make_shared<MoneyReward>(coins);
    }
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
