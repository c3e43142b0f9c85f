#pragma once

#include "features/kingdom/build/BuildMetaGameSceneComponentsProvider.hpp"
#include "features/kingdom/build/BuildMetaRuntimeService.hpp"
#include "features/kingdom/buildings/BiomeAttackBuildDestroyEffect.hpp"
#include "foundation/states/StateMachine.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Kingdom {

class BuildMetaCleanupState final : public Foundation::State {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    void DestroyIsland();

    engine::Inject<Boot::ISceneService<BuildMetaGameSceneComponentsProvider>> _sceneService;
    engine::Inject<BuildMetaRuntimeService> _runtimeService;
    engine::Inject<BiomeAttackBuildDestroyEffect> _destroyEffect;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
