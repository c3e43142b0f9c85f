/*
 * Fills a chest with up to two currencies. Process() replaces the shared ChestRewardProcessData
 * and runs the graph. The drawing node picks an outcome index by the weights of the chest and its
 * first currency, looks up the amount at that index for both currencies, and leaves them in
 * Rewards for the caller to read.
 */
#include "markov/chains/ChestRewardChain.hpp"

#include "balance/BalanceTables.hpp"
#include "balance/ChestContainers.hpp"
#include "balance/IGlobalBalanceService.hpp"
#include "engine/random/Random.hpp"
#include "logging/Log.hpp"
#include "markov/chains/EmptyConditionNode.hpp"
#include "markov/engine/MarkovTypes.hpp"
#include "rewards/lucky/ILuckyService.hpp"
#include "rewards/model/IBiomeMultiplierService.hpp"

namespace Markov {

using engine::Inject;
using Rewards::MainRewardType;

namespace {

struct ChestRewardChainConfig {
    MainRewardType FirstRewardType = MainRewardType::None;
    MainRewardType SecondRewardType = MainRewardType::None;
};
BOOST_DESCRIBE_STRUCT(ChestRewardChainConfig, (), (FirstRewardType, SecondRewardType))

// Draws one outcome of the chest by the first currency's weights; the second currency follows it.
class CalculateChestCoinAndEnergyIndexNode final : public MarkovNode {
public:
    using Settings = ChestRewardChainConfig;

    explicit CalculateChestCoinAndEnergyIndexNode(Settings settings) : _chestRewardChainConfig(settings) {}
    void Execute() override;

private:
    // None when the weights don't reach the draw.
    std::optional<std::size_t> DrawOutcome() const;
    void Put(MainRewardType rewardType, std::size_t outcome);
    bool HasReward(MainRewardType rewardType) const { return ValuesOf(rewardType) != nullptr; }
    const Balance::ChestRewardsSimplifiedData* ValuesOf(MainRewardType rewardType) const;

    const ChestRewardChainConfig _chestRewardChainConfig;
    Inject<ChestRewardProcessData> _data;
    Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    Inject<Rewards::IBiomeMultiplierService> _biomeMultiplierService;
    Inject<Rewards::ILuckyService> _luckyService;
};

void CalculateChestCoinAndEnergyIndexNode::Execute() {
    const auto [first, second] = _chestRewardChainConfig;
    Log::Balance::Debug("{0} | {1} | {2}", engine::NameOf(_data->ChestType), engine::NameOf(first),
                        engine::NameOf(second));
    // Each run of the node starts from an empty chest, so a second one in the same graph replaces
    // the amounts instead of adding to them.
    _data->Rewards.clear();
    const auto outcome = HasReward(first) ? DrawOutcome() : std::nullopt;
    if (outcome)
        Put(first, *outcome);
    // Without an outcome the second currency takes its first amount, whether the first currency
    // has no values or the weights fell short of the draw.
    if (HasReward(second))
        Put(second, outcome.value_or(0));
}

std::optional<std::size_t> CalculateChestCoinAndEnergyIndexNode::DrawOutcome() const {
    const auto* row = Balance::TableOf<Balance::ProbabilitiesChestsContainer>(*_globalBalanceService)
                          .Get(_data->ChestType, _chestRewardChainConfig.FirstRewardType);
    if (!row) {
        Log::Balance::Error("The chest {} has no row in {}, its first outcome counts",
                            engine::NameOf(_data->ChestType),
                            Balance::ProbabilitiesChestsContainer::TableName);
        return 0;
    }
    const auto& weights = _luckyService->HasLucky() ? row->ProbabilitiesLucky : row->ProbabilitiesNoLucky;
    const int drawn = engine::Random::Shared().Integer(0, 100);
    float sum = 0;
    // Adds up the weights until they reach the draw. With 50, 30 and 20 a draw of 65 passes 50 and
    // stops at 80, outcome 1; a draw of exactly 50 still gives outcome 0.
    for (std::size_t outcome = 0; outcome < weights.size(); ++outcome)
        if ((sum += weights[outcome]) >= float(drawn))
            return outcome;
    return std::nullopt;
}

// Call it only after HasReward(), because it takes the row for granted.
void CalculateChestCoinAndEnergyIndexNode::Put(MainRewardType rewardType, std::size_t outcome) {
    const auto& values = ValuesOf(rewardType)->Values;
    if (values.empty())
        return;
    // With three values, outcome 4 falls back to index 2. The empty list had to be ruled out
    // first, since size() - 1 would wrap around.
    std::int64_t amount = values[std::min(outcome, values.size() - 1)]; // a table may lack the last ones
    _biomeMultiplierService->MultiplyChestRewards(rewardType, amount, _data->Kingdom);
    _data->Rewards[rewardType] = amount;
}

// A null result means that the chest has no such currency; HasReward() rests on that.
const Balance::ChestRewardsSimplifiedData*
CalculateChestCoinAndEnergyIndexNode::ValuesOf(MainRewardType rewardType) const {
    return Balance::TableOf<Balance::ChestRewardsSimplifiedContainer>(*_globalBalanceService)
        .GetChestRewardData(_data->ChestType, rewardType);
}

}

// Everything about the previous chest is overwritten before the run, so read Rewards before the
// next call.
void ChestRewardChain::Process(MainRewardType chestType, std::optional<int> kingdom) {
    *_chestRewardProcessData = {.ChestType = chestType, .Kingdom = kingdom, .Rewards = {}};
    _process.Run();
}

void InstallChestRewardChain(engine::Scope& scope) {
    Balance::BalanceTables::Add<Balance::ChestRewardsSimplifiedContainer>();
    Balance::BalanceTables::Add<Balance::ProbabilitiesChestsContainer>();
    MarkovTypes::AddNodes<CalculateChestCoinAndEnergyIndexNode, EmptyConditionNode>();
    scope.Bind<ChestRewardProcessData>();
    scope.Bind<ChestRewardChain>();
}

}
