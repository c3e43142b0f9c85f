/*
 * Turns the state of the rules into what the panel shows. Statue and ground are drawn from the
 * same list of figures, so one index means the same figure in both.
 */
#include "features/excavation/mode/ExcavationGamePanelPresenter.hpp"

#include "engine/animation/Motions.hpp"

namespace Features::Excavation {

using namespace engine;

Task<> ExcavationGamePanelPresenter::Initialize() {
    Panel()->TreasureItems->Initialize(_config->Stages);
    Panel()->TreasureItems->ShowStage(_runtimeService->CurrentStageIndex(), 0);
    return {};
}

void ExcavationGamePanelPresenter::ShowStage() {
    const StageData& stage = _runtimeService->CurrentStage();
    Panel()->TreasureItems->ShowStage(_runtimeService->CurrentStageIndex(), 0.25);
    Panel()->Statue->Show(stage, _runtimeService->Figures());
    Panel()->Statue->Rise();
    Panel()->Ground->Show(stage, _runtimeService->Grid(), _runtimeService->Figures());
}

Task<> ExcavationGamePanelPresenter::PlayAnimationClaimFor(int figure, CancellationToken token) {
    const Ref<ExcavationGamePanel> panel = Panel();
    // Under the panel's holder the stone is no longer a child of the figure root, so a rebuilt
    // ground does not destroy it in flight.
    const Ref<SceneObject> stone = panel->Ground->TakeFigure(figure, panel->Holder());
    Transform& setting = panel->Statue->Setting(figure);
    constexpr float height = 140; // of the hop
    // Not awaited: the hop lasts 0.5 seconds, just as the shrinking below, and waiting for that
    // covers both.
    JumpTo(stone->GetTransform(), setting.Position(), height, 1, 0.5);
    co_await ScaleTo(stone->GetTransform(), 0.2f, 0.5).SetEase(Ease::InSine).Wait(token);
    stone->Destroy();
    co_await panel->Statue->EnableDiamond(figure, token);
}

}
