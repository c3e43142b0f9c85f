#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/collections/CollectableService.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Collections {

class CollectableCompletePanel;

// Celebrates between two hands what the player has completed: each set, and then the book. What it gives is
// settled before anything is shown.
class BlackJackResolveCollectableScenario final : public engine::Object,
                                                  public BlackJack::IBlackJackCustomRewardsScenario {
public:
    bool CanBePlayed() override {
        return _collectableService->HasCompleteAnySet() || _collectableService->HasCompleteBook();
    }
    engine::Task<> Apply(engine::CancellationToken token) override;

private:
    void StopAutoRoll();
    engine::Task<> CompleteSet(int indexSet, engine::CancellationToken token);
    engine::Task<> CompleteBook(engine::CancellationToken token);
    // Until the player has taken the rewards.
    engine::Task<> GiveOut(Global::PanelName panelName, engine::Ref<CollectableCompletePanel> panel,
                           Rewards::RewardsList rewards, engine::CancellationToken token);

    engine::Inject<CollectableRuntimeDataService> _runtimeData;
    engine::Inject<CollectableService> _collectableService;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
