#include "features/collections/CardSelectorRuntimeDataService.hpp"

#include <algorithm>

namespace Features::Collections {

void CardSelectorRuntimeDataService::Initialize(int price) {
    _maxCountStarsSelect = price;
    _cards = _runtimeData->Cards();
    std::erase_if(_cards, [](const CollectableCardModel* card) { return card->CountDuplicates == 0; });
    std::ranges::stable_sort(_cards, {}, &CollectableCardModel::CountStars);
    AllSelect(true);
}

void CardSelectorRuntimeDataService::AllSelect(bool isActive) {
    for (CollectableCardModel* card : _cards)
        card->SelectedDuplicates = 0;
    _currentCountStarsSelect = Credit();
    if (isActive)
        for (CollectableCardModel* card : _cards)
            while (CanSelect(*card))
                Select(*card);
}

bool CardSelectorRuntimeDataService::CanSelect(const CollectableCardModel& card) const {
    return !IsEnough() && card.SelectedDuplicates < card.CountDuplicates;
}

void CardSelectorRuntimeDataService::Change(CollectableCardModel& card, int copies) {
    card.SelectedDuplicates += copies;
    _currentCountStarsSelect += copies * card.CountStars;
}

int CardSelectorRuntimeDataService::Credit() const {
    int credit = _runtimeData->Album.CountStars;
    for (const CollectableCardModel* card : _cards)
        credit -= card->CountStars * card->CountDuplicates;
    return credit;
}

}
