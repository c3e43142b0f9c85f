#include "features/collections/CollectableRuntimeDataService.hpp"

#include "features/collections/CollectableTables.hpp"

namespace Features::Collections {

void CollectableRuntimeDataService::LayOverBook() {
    for (int indexSet = 0; indexSet < TotalSets(); ++indexSet) {
        LayOverSet(indexSet);
        Album.CompleteSetsRewards.try_emplace(indexSet, false);
    }
}

void CollectableRuntimeDataService::LayOverSet(int indexSet) {
    auto rows = Balance::TableOf<CollectionsSetContainer>(*_globalBalanceService).Get(indexSet);
    if (rows.empty())
        rows.push_back({.CardStarsCount = 1});
    const std::size_t count = Sets()[std::size_t(indexSet)].Cards.size();
    auto& cards = Album.CardsModels[indexSet];
    cards.resize(std::max(cards.size(), count));
    for (std::size_t index = 0; index < count; ++index) {
        const CollectionsSetData& row = rows[std::min(index, rows.size() - 1)];
        CollectableCardModel& card = cards[index];
        Album.CountStars += card.CountDuplicates * (row.CardStarsCount - card.CountStars); // of his spares
        card.IndexCard = int(index);
        card.IndexSet = indexSet;
        card.CountStars = row.CardStarsCount;
        card.IsGolden = row.CardIsGolden;
    }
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
