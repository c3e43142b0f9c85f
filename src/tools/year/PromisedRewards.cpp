#include "tools/year/PromisedRewards.hpp"

#include "tools/year/Belongings.hpp"

#include <fmt/format.h>

namespace Tools {

void PromisedRewards::AddReward(const Rewards::RewardsList& rewards, const Foundation::MetaData& reason) {
    Foundation::MetaData named = reason;
    if (named.CallId.empty())
        named.CallId = fmt::format("{} on page {}", reason.Source, _book.CountPages());
    _book.Promise(named.CallId, WorthOf(rewards));
    _giveout.AddReward(rewards, named);
}

}
