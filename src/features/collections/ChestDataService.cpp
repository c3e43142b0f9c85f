#include "features/collections/ChestDataService.hpp"

#include "balance/BalanceTables.hpp"
#include "balance/ChestContainers.hpp"
#include "features/boosters/IBoosterService.hpp"
#include "features/collections/ICollectableGameContentEntity.hpp"

#include <algorithm>

namespace Features::Collections {

using namespace Rewards;

bool ChestDataService::HasCards(MainRewardType chestType) const {
    const auto* events = _globalEventsGameContentService.Find();
    return events && events->GetEntity<ICollectableGameContentEntity>() &&
           Balance::TableOf<CardsChestContainer>(*_globalBalanceService).HasCards(chestType);
}

std::vector<CardsChestData> ChestDataService::GetCardsChestData(MainRewardType chestType) const {
    return Balance::TableOf<CardsChestContainer>(*_globalBalanceService).Get(chestType);
}

std::vector<float> ChestDataService::GetCardsProbabilities(MainRewardType chestType) const {
    const auto classes = GetCardsChestData(chestType);
    return classes.empty() ? std::vector<float>() : ProbabilitiesOf(classes.front());
}

float ChestDataService::GetCardProbability(const CardsChestData& cardsChestData, int number) const {
    const auto& probabilities = ProbabilitiesOf(cardsChestData);
    return std::size_t(number) < probabilities.size() ? probabilities[std::size_t(number)] : 0;
}

const std::vector<float>& ChestDataService::ProbabilitiesOf(const CardsChestData& cardsChestData) const {
    const auto* boosters = _globalBoosterService.Find();
    const bool isFestival = boosters && boosters->GetService(Boosters::BoosterType::StampsFestival);
    return isFestival ? cardsChestData.ProbabilitiesFestival : cardsChestData.Probabilities;
}

std::shared_ptr<ChestReward> ChestDataService::GetChestReward(MainRewardType chestType,
                                                              std::optional<int> kingdom) {
    auto chest = std::make_shared<ChestReward>();
    chest->ChestType = chestType;
    chest->Kingdom = kingdom ? *kingdom : _biomeMultiplierService->CurrentKingdom();
    if (chestType == MainRewardType::None)
        return chest;
    _chestRewardChain->Initialize();
    _chestRewardChain->Process(chestType, kingdom);
    auto& amounts = _chestRewardProcessData->Rewards;
    if (const std::int64_t energy = amounts[MainRewardType::Energy]; energy >= 1)
        chest->rewards.push_back(std::make_shared<EnergyReward>(energy));
    if (const std::int64_t money = amounts[MainRewardType::Money]; money >= 1)
        chest->rewards.push_back(std::make_shared<MoneyReward>(money));
    return chest;
}

std::pair<std::int64_t, std::int64_t>
ChestDataService::GetChestMinMaxValues(MainRewardType chestType, MainRewardType rewardType,
                                       std::optional<int> kingdom) const {
    const auto* row = FindValues(chestType, rewardType);
    if (!row || row->Values.empty())
        throw std::out_of_range("The chest " + engine::NameOf(chestType) + " holds no " +
                                engine::NameOf(rewardType));
    auto [lowest, highest] = std::ranges::minmax(row->Values);
    _biomeMultiplierService->MultiplyChestRewards(rewardType, lowest, kingdom);
    _biomeMultiplierService->MultiplyChestRewards(rewardType, highest, kingdom);
    return {lowest, highest};
}

bool ChestDataService::ChestHasReward(MainRewardType chestType, MainRewardType rewardType) const {
    const auto* row = FindValues(chestType, rewardType);
    return row && std::ranges::any_of(row->Values, [](std::int64_t amount) { return amount > 0; });
}

const Balance::ChestRewardsSimplifiedData* ChestDataService::FindValues(MainRewardType chestType,
                                                                        MainRewardType rewardType) const {
    return Balance::TableOf<Balance::ChestRewardsSimplifiedContainer>(*_globalBalanceService)
        .GetChestRewardData(chestType, rewardType);
}

void InstallChests(engine::Scope& scope) {
    Markov::InstallChestRewardChain(scope);
    Balance::BalanceTables::Add<CardsChestContainer>();
    scope.Bind<ChestDataService, IChestDataService>();
}

}
