#pragma once

#include "features/collections/CollectableService.hpp"
#include "features/collections/IChestCardsRoll.hpp"
#include "features/collections/IChestDataService.hpp"

namespace Features::Collections {

class ChestCardsRoll final : public engine::Object, public IChestCardsRoll {
public:
    Cards Open(Rewards::MainRewardType chestType, const std::string& chestId) override;
    bool IsOpened(const std::string& chestId) const override;
    // The same for a chest without a name. The caller saves the album.
    Cards Open(Rewards::MainRewardType chestType);

private:
    using Pool = std::vector<CollectableCardModel*>;

    void Remember(const std::string& chestId);
    const CardsChestData* RollClass(const std::vector<CardsChestData>& classes, int number) const;
    // None when nothing is left.
    static CollectableCardModel* TakeOne(Pool& pool, const CardsChestData* cardClass);

    engine::Inject<IChestDataService> _chestDataService;
    engine::Inject<CollectableRuntimeDataService> _runtimeData;
    engine::Inject<CollectableService> _collectableService;
};

}
