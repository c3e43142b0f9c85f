#include "features/autobattle/event/FoldEventButtons.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"

#include <fmt/format.h>

namespace Features::AutoBattle {

using namespace engine;

void FoldEventButtonAnimationMonoComponent::ForcePlay() {
    _pump.Kill(Killing::Complete);
    _pump = PunchScale(*_pumped, Vector3::All(0.16f), 0.3, 4, 0.5f);
}

void OpenFoldEventButtonProgress::OnStarted() {
    _root->SetActive(!_foldEventProgressService->IsFoldEventOpen());
    ShowProgress(0);
    _progress =
        _foldEventProgressService->OnUpdateProgress().Subscribe([this](float) { ShowProgress(0.15f); });
}

Task<> OpenFoldEventButtonProgress::ShowProgress(float seconds) {
    if (!_root->IsActiveItself())
        co_return;
    co_await _view->SetProgress(_foldEventProgressService->CurrentProgress(), seconds);
    if (!_foldEventProgressService->IsFoldEventOpen() || !_root->IsActiveItself())
        co_return;
    _root->SetActive(false);
    const auto effect = _effectsService->GetEffect(Presentation::EffectName::EventButtonCompleteCircleEffect);
    if (!effect)
        co_return;
    effect->GetTransform().SetPosition(GetTransform().Position());
    effect->PlayWithoutRelease();
    co_await WasCancelled(Pause(3, Holder().DestroyToken()));
    if (effect)
        effect->Release();
}

void ToolTipAutoBattle::OnStarted() {
    _bar = Ui::FillBarHorizontal(_fill);
    _bar.Initialize();
}

void ToolTipAutoBattle::Show() {
    const IFoldEventProgressService& progress = *_foldEventProgressService;
    _bar.SetBarSizeFromNormalized(std::clamp(progress.CurrentProgress(), 0.f, 1.f), 0);
    _counterText->SetText(
        fmt::format("{}/{}", progress.GoalOpenFoldEvent(), progress.ReachToFinishProgress()));
    _bubble->Show();
}

}
