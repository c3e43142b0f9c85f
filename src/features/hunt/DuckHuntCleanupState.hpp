#pragma once

#include "boot/modes/SceneService.hpp"
#include "features/hunt/DuckHuntPartyGameSceneComponentsProvider.hpp"
#include "foundation/states/StateMachine.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Hunt {

// The scene goes right afterwards, so nothing here waits.
class DuckHuntCleanupState final : public Foundation::State {
public:
    engine::Task<> Enter(engine::CancellationToken) override {
        constexpr auto panelName = Global::PanelName::DuckHuntPartyGamePanel;
        _sceneService->GameSceneComponentsProvider().DisableScene();
        if (const auto panel = _panelService->GetPanel(panelName))
            panel->Holder().OutliveScene(); // it is there until the end of the frame
        return _panelService->HidePanelForce(panelName);
    }

private:
    engine::Inject<Boot::ISceneService<DuckHuntPartyGameSceneComponentsProvider>> _sceneService;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
