#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "features/collections/CollectableBookConfiguration.hpp"
#include "features/collections/CollectableSaveData.hpp"
#include "features/collections/ICollectableRuntimeDataService.hpp"

#include <algorithm>

namespace Features::Collections {

// Holds the player's album while the event runs.
class CollectableRuntimeDataService final : public engine::Object,
                                            public ICollectableRuntimeDataService,
                                            public SaveSystem::ISaveReader<CollectableStorageData>,
                                            public SaveSystem::ISaveWriter<CollectableStorageData> {
public:
    std::map<int, std::vector<CollectableCardModel>>& CardsModels() override { return Album.CardsModels; }
    int CountNewCards() override { return int(std::ranges::count_if(Cards(), &CollectableCardModel::IsNew)); }
    engine::Event<>& UpdateCounters() override { return _updateCounters; }

    const std::vector<CollectableSetConfigData>& Sets() const { return _book->CollectableSets; }
    int TotalSets() const { return int(Sets().size()); }
    const CollectableCardData& CardData(const CollectableCardModel& card) const;
    // All that the book has.
    std::vector<CollectableCardModel*> Cards();
    std::vector<CollectableCardModel*> CardsOf(int indexSet);

    engine::Task<> Save() { return _saveLoadService->Save(); }
    void ReadSave(const CollectableStorageData* data) override {
        Album = data ? data->CollectableSaveData : CollectableSaveData();
    }
    // Gives the album all cards that the book has today, and each its stars and gold of today. What the
    // player has collected stays, also where the book has lost it.
    void LayOverBook();
    void WriteSave(CollectableStorageData& data) override { data.CollectableSaveData = Album; }

    CollectableSaveData Album;

private:
    void LayOverSet(int indexSet);

    engine::Event<> _updateCounters;
    engine::Config<CollectableBookConfiguration> _book;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<CollectableNakamaSaveLoadService> _saveLoadService;
};

}
