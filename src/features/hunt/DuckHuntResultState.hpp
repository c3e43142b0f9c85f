#pragma once

#include "boot/IGameStateMachine.hpp"
#include "features/hunt/DuckHuntActorsInteractorService.hpp"
#include "features/hunt/DuckHuntGamePanelPresenter.hpp"
#include "features/hunt/DuckHuntPartySpawner.hpp"
#include "foundation/states/StateMachine.hpp"
#include "ui/components/Haste.hpp"
#include "ui/covers/ILoadingScreen.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Hunt {

// Pays the hunt, shows what it has brought and leads back to the table.
class DuckHuntResultState final : public Foundation::State {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Task<> ShowDucks();
    engine::Task<> ShowResult(DuckHuntCoins coins, engine::CancellationToken token);
    // The lamp of the last miss flickers until the player goes on.
    engine::Task<> BrokenDuckUIFxPlay(engine::CancellationToken token);
    engine::Task<> ExitGameMode();
    void Play(Presentation::SoundsGroupName group, Presentation::AudioClipName sound);
    DuckHuntGamePanelPresenter& PanelPresenter() const;

    engine::Inject<DuckHuntPayment> _payment;
    engine::Inject<DuckHuntPartySpawner> _spawner;
    engine::Inject<DuckHuntActorsInteractorService> _interactor;
    engine::Inject<DuckHuntRuntimeService> _runtimeService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Ui::ILoadingScreen> _loadingScreen;
    engine::Inject<Ui::Haste> _haste;
    engine::Inject<Presentation::ISoundsService> _soundsService;
    engine::Inject<Boot::IGameStateMachine> _gameStateMachine;
};

}
