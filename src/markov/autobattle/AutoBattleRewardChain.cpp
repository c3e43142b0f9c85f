#include "markov/autobattle/AutoBattleRewardChain.hpp"

#include "foundation/math/MathExtensions.hpp"
#include "foundation/math/RandomExtensions.hpp"
#include "logging/Log.hpp"
#include "markov/engine/MarkovTypes.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"

namespace Markov {

using engine::Inject;
using Foundation::RandomExtensions;

namespace {

struct PlaceHolderRollRewardTypeChainData {
    AutoBattleRewardType RewardType{};
    float Chance = 0; // percent
};
BOOST_DESCRIBE_STRUCT(PlaceHolderRollRewardTypeChainData, (), (RewardType, Chance))

struct AutoBattleRollRewardTypeChainConfig {
    std::vector<PlaceHolderRollRewardTypeChainData> Data;
};
BOOST_DESCRIBE_STRUCT(AutoBattleRollRewardTypeChainConfig, (), (Data))

class CalculateAutoBattleRollRewardTypeNode final : public MarkovNode {
public:
    using Settings = AutoBattleRollRewardTypeChainConfig;

    explicit CalculateAutoBattleRollRewardTypeNode(Settings settings) : _config(std::move(settings)) {}
    void Execute() override {
        const auto drawn = RandomExtensions::PercentRoll(_config.Data);
        _data->AutoBattleRewardType = drawn ? drawn->RewardType : AutoBattleRewardType::Money;
        Log::Balance::Debug("{0}", engine::NameOf(_data->AutoBattleRewardType));
    }

private:
    const AutoBattleRollRewardTypeChainConfig _config;
    Inject<AutoBattleRewardProcessData> _data;
};

struct AutoBattleRewardChainData {
    Rewards::MainRewardType RewardType{};
    std::int64_t MinCount = 0;
    std::int64_t MaxCount = 0;
    float Chance = 0; // percent
};
BOOST_DESCRIBE_STRUCT(AutoBattleRewardChainData, (), (RewardType, MinCount, MaxCount, Chance))

struct AutoBattleRewardChainConfig {
    std::vector<AutoBattleRewardChainData> Data;
};
BOOST_DESCRIBE_STRUCT(AutoBattleRewardChainConfig, (), (Data))

std::int64_t DrawCount(const AutoBattleRewardChainData& reward) {
    if (reward.MinCount == reward.MaxCount)
        return reward.MinCount;
    constexpr std::int64_t step = 10'000;
    const auto count =
        std::int64_t(RandomExtensions::GetRandom(float(reward.MinCount), float(reward.MaxCount)));
    const auto rounded =
        std::int64_t(Foundation::MathExtensions::RoundToEven(double(count) / double(step))) * step;
    return rounded ? rounded : count; // small amounts, such as energy, have no round sum but 0
}

class CalculateAutoBattleRewardNode final : public MarkovNode {
public:
    using Settings = AutoBattleRewardChainConfig;

    explicit CalculateAutoBattleRewardNode(Settings settings) : _config(std::move(settings)) {}
    void Execute() override {
        const auto drawn = RandomExtensions::PercentRoll(_config.Data);
        _data->Reward =
            drawn ? _rewards->CreateReward(drawn->RewardType, std::to_string(DrawCount(*drawn.Winner)))
                  : nullptr;
    }

private:
    const AutoBattleRewardChainConfig _config;
    Inject<AutoBattleRewardProcessData> _data;
    Inject<Rewards::RewardTypeExtensions> _rewards;
};

struct AutoBattleRewardTypeSettings {
    AutoBattleRewardType RewardType{};
};
BOOST_DESCRIBE_STRUCT(AutoBattleRewardTypeSettings, (), (RewardType))

class AutoBattleRewardTypeMarkovCondition final : public MarkovCondition {
public:
    using Settings = AutoBattleRewardTypeSettings;

    explicit AutoBattleRewardTypeMarkovCondition(Settings settings) : _rewardType(settings.RewardType) {}

private:
    bool IsTrue() const override { return _data->AutoBattleRewardType == _rewardType; }

    const AutoBattleRewardType _rewardType;
    Inject<AutoBattleRewardProcessData> _data;
};

}

void AutoBattleRewardChain::Process() {
    _autoBattleRewardProcessData->Reward = nullptr;
    _process.Run();
}

void InstallAutoBattleRewardChain(engine::Scope& scope) {
    MarkovTypes::AddNodes<CalculateAutoBattleRollRewardTypeNode, CalculateAutoBattleRewardNode>();
    MarkovTypes::AddConditions<AutoBattleRewardTypeMarkovCondition>();
    scope.Bind<AutoBattleRewardProcessData>();
    scope.Bind<AutoBattleRewardChain>();
}

}
