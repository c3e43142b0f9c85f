#pragma once

#include "features/collections/CollectableRuntimeDataService.hpp"

namespace Features::Collections {

// Which spare cards the player gives for a chest. Stars that an earlier exchange took beyond its price count
// first.
class CardSelectorRuntimeDataService final : public engine::Object {
public:
    void Initialize(int price);
    // Cards with spare copies, the cheapest first.
    const std::vector<CollectableCardModel*>& Cards() const { return _cards; }

    // Marks the cheapest copies until the price is reached, or none.
    void AllSelect(bool isActive);
    bool CanSelect(const CollectableCardModel& card) const;
    void Select(CollectableCardModel& card) { Change(card, 1); }
    void DeSelect(CollectableCardModel& card) { Change(card, -1); }

    int CurrentCountStarsSelect() const { return _currentCountStarsSelect; }
    int MaxCountStarsSelect() const { return _maxCountStarsSelect; }
    bool IsEnough() const { return _currentCountStarsSelect >= _maxCountStarsSelect; }

private:
    void Change(CollectableCardModel& card, int copies);
    int Credit() const;

    std::vector<CollectableCardModel*> _cards;
    int _currentCountStarsSelect = 0;
    int _maxCountStarsSelect = 0;
    engine::Inject<CollectableRuntimeDataService> _runtimeData;
};

}
