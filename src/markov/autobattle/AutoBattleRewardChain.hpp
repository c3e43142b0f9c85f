#pragma once

#include "markov/engine/MarkovProcess.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Markov {

enum class AutoBattleRewardType : std::int32_t { Money, Energy, Chest };
BOOST_DESCRIBE_ENUM(AutoBattleRewardType, Money, Energy, Chest)

struct AutoBattleRewardProcessData {
    Markov::AutoBattleRewardType AutoBattleRewardType = Markov::AutoBattleRewardType::Money;
    // None when nothing was drawn.
    Rewards::SharedReward Reward;
};

// Decides what hides behind an obstacle of the battle.
class AutoBattleRewardChain final : public engine::Object {
public:
    void Initialize() { _process.Initialize(); }
    void Process();

private:
    MarkovProcess _process{"AutoBattle"};
    engine::Inject<AutoBattleRewardProcessData> _autoBattleRewardProcessData;
};

void InstallAutoBattleRewardChain(engine::Scope& scope);

}
