#pragma once

#include "engine/config/Config.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/decks/IDeckDataService.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Features::BlackJack {

// What two cards pay together. The first group for the first card decides.
struct ComboGroup {
    CardValueType ComboCard{};
    CardValueType ComboCard2{};
    Rewards::SharedReward Reward;
};
BOOST_DESCRIBE_STRUCT(ComboGroup, (), (ComboCard, ComboCard2, Reward))

struct ComboRewardConfig {
    static constexpr const char* FileName = "blackjack/ComboRewards";

    std::vector<ComboGroup> ComboGroups;
};
BOOST_DESCRIBE_STRUCT(ComboRewardConfig, (), (ComboGroups))

class ComboRewards final : public engine::Object {
public:
    // For the first two cards of a hand by their ids. The reward is the caller's own; none when the cards pay
    // nothing together.
    Rewards::SharedReward GetCombo(int id, int id2);

private:
    engine::Config<ComboRewardConfig> _config;
    engine::Inject<IDeckDataService> _deckDataService;
    Deck _deck;
};

}
