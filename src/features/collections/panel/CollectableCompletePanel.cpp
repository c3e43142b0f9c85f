#include "features/collections/panel/CollectableCompletePanel.hpp"

#include "features/collections/panel/RewardsText.hpp"

namespace Features::Collections {

void CollectableCompletePanel::ShowRewards(const Rewards::RewardsList& rewards) {
    _rewards->SetText(RewardsText(rewards));
}

void CollectableCompleteSetPanel::ShowSet(const CollectableSetConfigData& set) {
    _name->SetText(set.Name);
    _completeSet->SetSprite(set.Cover);
    for (std::size_t card = 0; card < std::min(_cards.size(), set.Cards.size()); ++card)
        _cards[card]->SetSprite(set.Cards[card].CardImage);
}

}
