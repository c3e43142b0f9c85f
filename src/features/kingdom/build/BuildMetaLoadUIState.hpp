#pragma once

#include "features/kingdom/build/BuildMetaGameSceneComponentsProvider.hpp"
#include "foundation/states/StateMachine.hpp"
#include "ui/covers/ILoadingScreen.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Kingdom {

// Opens the tray while the island rises.
class BuildMetaLoadUIState final : public Foundation::State {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<Boot::ISceneService<BuildMetaGameSceneComponentsProvider>> _sceneService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Ui::ILoadingScreen> _loadingScreen;
};

}
