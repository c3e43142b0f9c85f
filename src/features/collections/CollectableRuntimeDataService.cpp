#include "features/collections/CollectableRuntimeDataService.hpp"

#include "features/collections/CollectableTables.hpp"

namespace Features::Collections {

void CollectableRuntimeDataService::ReadSave(const CollectableStorageData* data) {
    Album = data ? data->CollectableSaveData : CollectableSaveData();
    for (int indexSet = 0; indexSet < TotalSets(); ++indexSet) {
        AddMissingCards(indexSet);
        Album.CompleteSetsRewards.try_emplace(indexSet, false);
    }
}

void CollectableRuntimeDataService::AddMissingCards(int indexSet) {
    const auto rows = Balance::TableOf<CollectionsSetContainer>(*_globalBalanceService).Get(indexSet);
    auto& cards = Album.CardsModels[indexSet];
    for (std::size_t card = cards.size(); card < Sets()[std::size_t(indexSet)].Cards.size(); ++card)
        cards.push_back({.IndexCard = int(card),
                         .IndexSet = indexSet,
                         .CountStars = rows.at(card).CardStarsCount,
                         .IsGolden = rows.at(card).CardIsGolden});
}

const CollectableCardData& CollectableRuntimeDataService::CardData(const CollectableCardModel& card) const {
    return Sets().at(std::size_t(card.IndexSet)).Cards.at(std::size_t(card.IndexCard));
}

std::vector<CollectableCardModel*> CollectableRuntimeDataService::Cards() {
    std::vector<CollectableCardModel*> cards;
    for (int indexSet = 0; indexSet < TotalSets(); ++indexSet)
        std::ranges::copy(CardsOf(indexSet), std::back_inserter(cards));
    return cards;
}

std::vector<CollectableCardModel*> CollectableRuntimeDataService::CardsOf(int indexSet) {
    std::vector<CollectableCardModel*> cards;
    for (std::size_t card = 0; card < Sets().at(std::size_t(indexSet)).Cards.size(); ++card)
        cards.push_back(&Album.CardsModels.at(indexSet).at(card));
    return cards;
}

}
