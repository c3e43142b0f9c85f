#pragma once

#include "boot/IGameStateMachine.hpp"
#include "boot/modes/SceneService.hpp"
#include "engine/config/Config.hpp"
#include "features/hunt/DuckHuntConfig.hpp"
#include "features/hunt/DuckHuntPartyGameSceneComponentsProvider.hpp"
#include "foundation/states/StateMachine.hpp"
#include "presentation/sounds/ISoundsStorage.hpp"
#include "ui/panels/IPanelStorage.hpp"

namespace Features::Hunt {

// Loads what the hunt needs, while the player is still at the table.
class DuckHuntLazyInitializationState final : public Foundation::State {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    void PreparePictures();

    engine::Config<DuckHuntConfig> _config;
    engine::Subscriptions _loaded;
    engine::Inject<engine::Scope> _container;
    engine::Inject<Boot::ISceneService<DuckHuntPartyGameSceneComponentsProvider>> _sceneService;
    engine::Inject<Boot::IGameStateMachine> _gameStateMachine;
    engine::Inject<Ui::IPanelStorage> _panelStorage;
    engine::Inject<Presentation::ISoundsStorage> _soundsStorage;
};

}
