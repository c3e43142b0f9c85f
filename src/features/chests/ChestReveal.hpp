#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/chests/ChestGiverPanel.hpp"
#include "features/collections/ICollectableRuntimeDataService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "rewards/items/GameRewardItemViewsFactory.hpp"
#include "rewards/reveal/RewardsHaste.hpp"

namespace Features::Collections {

using ChestCards = std::vector<std::shared_ptr<Rewards::CardReward>>;

// Shows how one chest opens: first what it holds in currencies, then its cards. A tap hurries it.
class ChestReveal final : public engine::Object {
public:
    // The album is there for a chest with cards.
    ChestReveal(engine::Ref<ChestGiverPanel> panel, std::shared_ptr<const Rewards::ChestReward> chest,
                ChestCards cards, engine::Ref<ICollectableRuntimeDataService> album);
    // The last chest's cards stay until the player taps.
    engine::Task<> Play(bool isLast);

private:
    engine::Task<> ShowChest();
    engine::Task<> DeliverCurrencies();
    engine::Task<> DeliverCards(bool isLast);
    std::vector<engine::Ref<engine::Transform>> CreateCards();
    engine::Task<> WaitForTap();
    engine::Task<> LetVanish(const std::vector<engine::Ref<engine::Transform>>& items);
    engine::Task<> HideChest();
    void PlaySound(Presentation::AudioClipName clip);

    const engine::Ref<ChestGiverPanel> _panel;
    const engine::CancellationToken _token; // cancelled with the panel
    const std::shared_ptr<const Rewards::ChestReward> _chest;
    const ChestCards _cards;
    const engine::Ref<ICollectableRuntimeDataService> _album;
    engine::Ref<engine::SceneObject> _chestActor;
    std::shared_ptr<void> _haste;
    engine::Inject<engine::Scope> _container;
    const engine::Share<Rewards::GameRewardItemViewsFactory> _itemViewsFactory;
    engine::Inject<Rewards::RewardsHaste> _rewardsHaste;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
