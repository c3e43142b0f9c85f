#include "features/kingdom/build/BuildMetaKingdomAdvancementScenario.hpp"

#include "engine/tasks/Pace.hpp"
#include "foundation/tasks/Tolerate.hpp"

namespace Features::Kingdom {

using namespace engine;

Task<> BuildMetaKingdomAdvancementScenario::Play() {
    auto& panel =
        _panelService->GetPanelPresenter<BuildMetaGamePanelPresenter>(Global::PanelName::BuildMetaGamePanel);
    const CancellationToken visit = panel.Panel()->DestroyToken();
    co_await panel.PanelDownAnimation(visit);
    co_await Pause(0.7, visit); // the new building stands in the light
    _flyingEffectsService->LevelEffect().ReleaseAllObjects();
    while (!_advancementService->UnseenCards().empty()) {
        co_await _windows->WaitForLast(visit);
        co_await Foundation::Tolerate<Log::BuildMeta>(
            "A card is not shown",
            _advancementService->CardReceived(_advancementService->UnseenCards().front(),
                                              _runtimeService->LastCrown));
        visit.ThrowIfCancelled(); // he may have left through the menu meanwhile
    }
    if (!_scenarioPool->HasForcedTask(ForcedTaskType::EndBiome)) // nothing is left to build
        co_await panel.PanelUpAnimation(visit);
}

}
