#include "features/kingdom/build/BuildMetaCleanupState.hpp"

#include "presentation/effects/EffectPlayer.hpp"
#include "ui/hud/CrownsCounterMonoComponent.hpp"

namespace Features::Kingdom {

using namespace engine;
using Global::PanelName;

Task<> BuildMetaCleanupState::Enter(CancellationToken) {
    _sceneService->GameSceneComponentsProvider().DisableScene();
    _runtimeService->ElementModels.clear();
    _runtimeService->LastCrown = std::nullopt;
    _destroyEffect->Cleanup();
    DestroyIsland();
    _panelService->HidePanelForce(PanelName::BuildMetaGamePanel);
    if (const auto counters = _panelService->GetPanel(PanelName::CommonPanel))
        if (auto* crowns = counters->GetInChildren<Ui::CrownsCounterMonoComponent>())
            crowns->UpdateView();
    return {};
}

void BuildMetaCleanupState::DestroyIsland() {
    const auto island = std::exchange(_runtimeService->ActiveBiomeActor, nullptr);
    if (!island)
        return;
    for (auto* effect : island->Holder().GetAllInChildren<Presentation::EffectPlayer>())
        effect->Release(); // to its pool, which lives on
    island->Holder().Destroy();
}

}
