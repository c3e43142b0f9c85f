#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/chests/CardsFan.hpp"
#include "features/chests/ChestGiverPanel.hpp"
#include "features/collections/CollectableCardModel.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "rewards/items/GameRewardItemViewsFactory.hpp"
#include "ui/components/Haste.hpp"

namespace Features::Collections {

using ChestCards = std::vector<CollectableCardModel>;

// Shows how one chest opens: first what it holds in currencies, then its cards. A tap hurries it.
class ChestReveal final : public engine::Object {
public:
    ChestReveal(engine::Ref<ChestGiverPanel> panel, std::shared_ptr<const Rewards::ChestReward> chest,
                ChestCards cards);
    // The last chest's cards stay until the player taps.
    engine::Task<> Play(bool isLast);

private:
    bool IsFestival() const { return _panel->StampsFestival->IsActiveItself(); }
    void ShowFestivalSheet();
    engine::Task<> ShowChest();
    engine::Task<> DeliverCurrencies();
    engine::Task<> DeliverCards(bool isLast);
    using Items = std::vector<engine::Ref<engine::Transform>>;
    Items CreateCards();
    engine::Task<> WaitForTap();
    // One after the other.
    engine::Task<> LetVanish(Items items, double secondsBetween);
    engine::Task<> HideChest();
    void PlaySound(Presentation::AudioClipName clip);

    const engine::Ref<ChestGiverPanel> _panel;
    const engine::CancellationToken _token; // cancelled with the panel
    const std::shared_ptr<const Rewards::ChestReward> _chest;
    const ChestCards _cards;
    const std::vector<CardPlace> _cardPlaces;
    engine::Ref<engine::SceneObject> _chestActor;
    std::shared_ptr<void> _haste;
    engine::Inject<engine::Scope> _container;
    const engine::Share<Rewards::GameRewardItemViewsFactory> _itemViewsFactory;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Ui::Haste> _rewardsHaste;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
