#include "rewards/views/CardRewardViewEntity.hpp"

#include "features/collections/ICollectableViewInitializable.hpp"
#include "logging/Log.hpp"

namespace Rewards {

using Features::Collections::ICollectableViewInitializable;

void CardRewardViewEntity::Initialize(SharedReward cardReward) {
    const auto& card = dynamic_cast<const CardReward&>(*cardReward);
    const auto& sets = _collectableRuntime->CardsModels();
    const auto set = sets.find(card.SetIndex);
    auto* view = _gameObject->GetInChildren<ICollectableViewInitializable>();
    if (set == sets.end() || card.cardIndex < 0 || std::size_t(card.cardIndex) >= set->second.size() || !view)
        return Log::Rewards::Error("The album can't show card {} of set {}", card.cardIndex, card.SetIndex);
    view->Initialize(set->second[std::size_t(card.cardIndex)]);
}

}
