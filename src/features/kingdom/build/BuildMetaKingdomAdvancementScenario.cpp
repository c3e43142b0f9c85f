#include "features/kingdom/build/BuildMetaKingdomAdvancementScenario.hpp"

#include "engine/tasks/Pace.hpp"
#include "foundation/tasks/Tolerate.hpp"

namespace Features::Kingdom {

using namespace engine;

Task<> BuildMetaKingdomAdvancementScenario::Play(Progression::KingdomAdvancementCardData card) {
    const CancellationToken token = _gameModesService->BuildMeta()->CancellationToken();
    auto& panel =
        _panelService->GetPanelPresenter<BuildMetaGamePanelPresenter>(Global::PanelName::BuildMetaGamePanel);
    co_await panel.PanelDownAnimation(token);
    co_await Pause(0.7, token); // the new building stands in the light
    _flyingEffectsService->LevelEffect().ReleaseAllObjects();
    co_await Foundation::Tolerate<Log::BuildMeta>(
        "A card is not shown",
        _advancementService->CardReceived(std::move(card), _runtimeService->LastCrown));
    co_await panel.PanelUpAnimation(token);
}

}
