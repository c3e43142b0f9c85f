#pragma once

#include "features/raids/attack/EnemyKingdom.hpp"
#include "features/raids/raid/RaidState.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Raids {

class BiomeAttackCleanupState final : public RaidState {
public:
    engine::Task<> Enter(engine::CancellationToken) override {
        for (const auto panel :
             {Global::PanelName::BiomeAttackRevengePanel, Global::PanelName::BiomeAttackGamePanel})
            _panelService->HidePanelForce(panel);
        _kingdom->CleanUp();
        _sceneService->GameSceneComponentsProvider().DisableScene();
        return {};
    }

private:
    engine::Inject<Boot::ISceneService<BiomeAttackGameSceneComponentsProvider>> _sceneService;
    engine::Inject<EnemyKingdom> _kingdom;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
