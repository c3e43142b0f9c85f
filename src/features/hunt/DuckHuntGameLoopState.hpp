#pragma once

#include "features/hunt/DuckHuntActorsInteractorService.hpp"
#include "features/hunt/DuckHuntGamePanelPresenter.hpp"
#include "features/hunt/DuckHuntPartySpawner.hpp"
#include "features/player/IPlayerStatisticManipulateDataService.hpp"
#include "features/progression/IQuestService.hpp"
#include "foundation/states/StateMachine.hpp"
#include "tools/api/IGameSimulator.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Hunt {

// Five ducks, four shots. A shot counts with the tap; what it shows runs on by itself.
class DuckHuntGameLoopState : public Foundation::State {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

protected:
    virtual void OnDuckClick(DuckActor& duck);
    // After the last shot.
    virtual engine::Task<> Complete(engine::CancellationToken token);

    DuckHuntGamePanelPresenter& PanelPresenter() const;

    engine::Inject<DuckHuntPartySpawner> _spawner;
    engine::Inject<DuckHuntRuntimeService> _runtimeService;

private:
    void CountShot();
    void ShootByItself();

    engine::Subscriptions _clicks;
    const engine::CompletionSource<> _lastShot;
    engine::Inject<DuckHuntActorsInteractorService> _interactor;
    engine::Inject<Presentation::ISoundsService> _soundsService;
    engine::Inject<Player::IPlayerStatisticManipulateDataService> _statistic;
    engine::Inject<Progression::IQuestService> _questService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Tools::IGameSimulator> _gameSimulator;
};

}
