#pragma once

#include "engine/scopes/Scope.hpp"
#include "features/boosters/IGlobalBoosterService.hpp"
#include "features/chests/ChestReveal.hpp"
#include "features/chests/IChestGiver.hpp"
#include "features/collections/IChestDataService.hpp"
#include "features/collections/ICollectableGameContentEntity.hpp"
#include "features/progression/IQuestService.hpp"
#include "ui/panels/IPanelService.hpp"

#include <deque>

namespace Features::Collections {

// Opens the chests of a give-out in their order. A chest's cards are drawn and saved before it is seen, so
// what goes wrong on the screen costs the player nothing.
class ChestGiver final : public engine::Object, public IChestGiver {
public:
    engine::Task<> OpenChests(Rewards::RewardsGroup chests) override;

private:
    engine::Task<> WaitForAlbum();
    engine::Task<> ShowChests();
    // Puts the chest's cards into the album. Empty when no collection runs.
    ChestCards TakeCards(const Rewards::StorageRewardData& entry);
    bool IsFestival() const;
    // None when it can't be opened now.
    engine::Ref<ICollectableGameContentEntity> Collection() const;

    std::deque<Rewards::StorageRewardData> _chestRewards;
    engine::Inject<engine::Scope> _container;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Boosters::IGlobalBoosterService> _globalBoosterService;
    engine::Inject<Progression::IQuestService> _questService;
    engine::Inject<Collections::IChestDataService> _chestDataService;
    engine::Inject<GlobalEvents::IGlobalEventsGameContentService> _globalEventsGameContentService;
};

void InstallChestGiver(engine::Scope& scope);
// Makes the panel and its parts known.
void AddChestGiver();

}
