#pragma once

#include "boot/modes/SceneService.hpp"
#include "features/raids/gates/GatesRobberyGameSceneComponentsProvider.hpp"
#include "features/raids/raid/RaidState.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Raids {

class GatesRobberyCleanUpState final : public RaidState {
public:
    engine::Task<> Enter(engine::CancellationToken) override {
        _panelService->HidePanelForce(Global::PanelName::GatesRobberyGamePanel);
        _sceneService->GameSceneComponentsProvider().DisableScene();
        return {};
    }

private:
    engine::Inject<Boot::ISceneService<GatesRobberyGameSceneComponentsProvider>> _sceneService;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
