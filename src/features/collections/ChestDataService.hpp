#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "features/boosters/IGlobalBoosterService.hpp"
#include "features/collections/IChestDataService.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "markov/chains/ChestRewardChain.hpp"
#include "rewards/model/IBiomeMultiplierService.hpp"

namespace Balance {
struct ChestRewardsSimplifiedData;
}

namespace Features::Collections {

class ChestDataService final : public engine::Object, public IChestDataService {
public:
    bool HasCards(Rewards::MainRewardType chestType) const override;
    std::vector<CardsChestData> GetCardsChestData(Rewards::MainRewardType chestType) const override;
    std::vector<float> GetCardsProbabilities(Rewards::MainRewardType chestType) const override;
    float GetCardProbability(const CardsChestData& cardsChestData, int number) const override;
    std::shared_ptr<Rewards::ChestReward> GetChestReward(Rewards::MainRewardType chestType,
                                                         std::optional<int> kingdom) override;
    std::pair<std::int64_t, std::int64_t> GetChestMinMaxValues(Rewards::MainRewardType chestType,
                                                               Rewards::MainRewardType rewardType,
                                                               std::optional<int> kingdom) const override;
    bool ChestHasReward(Rewards::MainRewardType chestType, Rewards::MainRewardType rewardType) const override;

private:
    const Balance::ChestRewardsSimplifiedData* FindValues(Rewards::MainRewardType chestType,
                                                          Rewards::MainRewardType rewardType) const;
    const std::vector<float>& ProbabilitiesOf(const CardsChestData& cardsChestData) const;

    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<GlobalEvents::IGlobalEventsGameContentService> _globalEventsGameContentService;
    engine::Inject<Boosters::IGlobalBoosterService> _globalBoosterService;
    engine::Inject<Rewards::IBiomeMultiplierService> _biomeMultiplierService;
    engine::Inject<Markov::ChestRewardChain> _chestRewardChain;
    engine::Inject<Markov::ChestRewardProcessData> _chestRewardProcessData;
};

// Binds the chests and what fills them.
void InstallChests(engine::Scope& scope);

}
