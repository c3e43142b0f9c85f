#pragma once

#include "boot/IAnalyticService.hpp"
#include "features/collections/CardSelectorRuntimeDataService.hpp"
#include "features/collections/CollectableTables.hpp"
#include "features/collections/IChestDataService.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"

#include <optional>

namespace Features::Collections {

// Sells chests for the stars of spare cards, each offer once a day.
class ExchangeCardsService final : public engine::Object {
public:
    explicit ExchangeCardsService(std::string collectableId) : _collectableId(std::move(collectableId)) {}

    std::vector<ExchangeCardsData> GetAllChests() const;
    int GetCrownsBalance() const { return _runtimeData->Album.CountStars; }
    bool CanExchange(int index) const;
    int CountPossibleExchanges() const;
    // When the offer can be used again; none when it can be used now.
    std::optional<engine::DateTime> LockedUntil(int index) const;
    // Takes the selected cards and queues the chest. What the selection has beyond the price stays as credit.
    // False when the selection isn't enough, or the offer can't be used.
    bool Exchange(int index);
    // Queues the chests that are paid. Also after the start, for those before which the game was killed.
    void HandOverChests();

private:
    void Lock(int index);

    const std::string _collectableId;
    engine::Inject<CollectableRuntimeDataService> _runtimeData;
    engine::Inject<CardSelectorRuntimeDataService> _selection;
    engine::Inject<IChestDataService> _chestDataService;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Boot::IAnalyticService> _analyticService;
};

}
