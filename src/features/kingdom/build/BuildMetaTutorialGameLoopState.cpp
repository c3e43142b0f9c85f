#include "features/kingdom/build/BuildMetaTutorialGameLoopState.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/layout/LayoutGroup.hpp"
#include "engine/ui/Fades.hpp"
#include "features/kingdom/build/BuildMetaTargetElementViewMonoComponent.hpp"
#include "foundation/scene/Lifted.hpp"
#include "presentation/tutorial/HandAnimationMonoComponent.hpp"
#include "presentation/tutorial/HandTransformResolverMonoComponent.hpp"
#include "ui/hud/CommonPanelPresenter.hpp"

namespace Features::Kingdom {

using namespace engine;
using namespace Presentation;

namespace {

constexpr int firstBuilding = 3;

}

Task<> BuildMetaTutorialGameLoopState::Enter(CancellationToken token) {
    co_await BuildMetaGameLoopState::Enter(token);
    Guide(token);
}

Task<> BuildMetaTutorialGameLoopState::Exit(CancellationToken token) {
    HideHand();
    SetCountersShown(true);
    return BuildMetaGameLoopState::Exit(std::move(token));
}

Task<> BuildMetaTutorialGameLoopState::Guide(CancellationToken token) {
    if (CanPayFor(_upgradeStorage->Data().Building(firstBuilding))) {
        SetCountersShown(false);
        co_await Say(StageId::BuildMetaStartGame, token);
        co_await ShowBuilding(_runtimeService->ElementModels.at(firstBuilding).TargetElement, token);
    }
    co_await _tutorialService->CompleteTutorial(StageId::BuildMeta);
    co_await Seconds(1, token); // for the building, which grows
    co_await Say(StageId::BuildMeta, token);
    co_await ShowWayHome(token);
}

Task<> BuildMetaTutorialGameLoopState::Say(StageId stageId, CancellationToken token) {
    if (auto* dialogue = _dialogueService.Find())
        co_await dialogue->PlayTutorialDialogue(stageId).Under(token);
}

Task<> BuildMetaTutorialGameLoopState::ShowBuilding(Ref<TargetElement> target, CancellationToken token) {
    BuildMetaGamePanel& panel = *PanelPresenter().Panel();
    panel.HomeButton->Holder().SetActive(false);
    co_await PanelPresenter().Opening().Under(token);
    // The button leaves its row and stands above the shade; the others keep their places.
    auto* row = panel.Targets->Get<LayoutGroup>();
    row->SetEnabled(false);
    panel.TutorialShade->SetActive(true);
    CanvasGroup& shade = *panel.TutorialShade->Get<CanvasGroup>();
    FadeTo(shade, 1, 0.2).SetFrom(0);
    const Foundation::Lifted lifted(target->Holder(), panel.Holder());
    constexpr Vector2 abovePrice{28, 112};
    PointAt(target->ResolveMonoComponent<BuildMetaTargetElementViewMonoComponent>()->IconTransform(),
            abovePrice);
    co_await target->Button->WaitForClick(token);
    HideHand();
    shade.BlocksRaycasts = false;
    FadeTo(shade, 0, 0.2);
    row->SetEnabled(true);
}

Task<> BuildMetaTutorialGameLoopState::ShowWayHome(CancellationToken token) {
    Button& home = *PanelPresenter().Panel()->HomeButton;
    home.Holder().SetActive(true);
    const float place = home.GetRect().AnchoredPosition().x;
    co_await MoveAnchoredXTo(home.GetRect(), place, 0.25).SetFrom(-10 - home.GetRect().Size().x).Wait(token);
    PointAt(home.GetTransform());
}

void BuildMetaTutorialGameLoopState::SetCountersShown(bool areShown) const {
    auto& counters =
        _panelService->GetPanelPresenter<Ui::CommonPanelPresenter>(Global::PanelName::CommonPanel);
    if (!counters.Panel())
        return;
    counters.Panel()->MenuButton->Holder().SetActive(areShown);
    counters.Panel()->ShieldsView->Holder().SetActive(areShown);
    counters.SetInput(areShown);
}

void BuildMetaTutorialGameLoopState::PointAt(const Transform& place, Vector2 distance) {
    _hand = _tutorialFactory->SpawnHand(PanelPresenter().Panel()->Holder());
    const auto hand = _hand->ResolveMonoComponent<HandTransformResolverMonoComponent>();
    hand->SetPositionWorld(place);
    hand->KeepOff(distance);
    _hand->ResolveMonoComponent<HandAnimationMonoComponent>()->Play();
}

void BuildMetaTutorialGameLoopState::HideHand() {
    if (_hand)
        _hand->Holder().Destroy();
    _hand = nullptr;
}

}
