#include "features/collections/panel/CollectionCardViewBase.hpp"

namespace Features::Collections {

void CollectionCardViewBase::Initialize(const CollectableCardModel& card) {
    const CollectableSetConfigData& set = SetOf(card);
    _name->SetText(set.Cards.at(std::size_t(card.IndexCard)).Name);
    SetOutlineColor(set.CardColorNameOutline);
    for (std::size_t star = 0; star < _placeHolderStars.size(); ++star)
        _placeHolderStars[star]->SetActive(int(star) < card.CountStars);
}

void CollectionCardViewBase::SetOutlineColor(const engine::Color& color) {
    _name->SetOutlineColor(color);
    _name->SetShadowColor(color);
}

}
