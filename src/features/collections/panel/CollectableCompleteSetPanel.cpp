#include "features/collections/panel/CollectableCompleteSetPanel.hpp"

namespace Features::Collections {

void CollectableCompleteSetPanel::ShowSet(const CollectableSetConfigData& set) {
    _name->SetText(set.Name);
    _completeSet->SetSprite(set.Cover);
    for (std::size_t card = 0; card < std::min(_cards.size(), set.Cards.size()); ++card)
        _cards[card]->SetSprite(set.Cards[card].CardImage);
}

}
