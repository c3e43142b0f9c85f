#include "features/autobattle/event/OpenFoldEventButtonProgress.hpp"

#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"

namespace Features::AutoBattle {

using namespace engine;

void OpenFoldEventButtonProgress::OnStarted() {
    _bar = Ui::FillBarHorizontal(_fill);
    _bar.Initialize();
    _root->SetActive(!_foldEventProgressService->IsFoldEventOpen());
    _bar.SetBarSizeFromNormalized(std::clamp(_foldEventProgressService->CurrentProgress(), 0.f, 1.f), 0);
    _progress = _foldEventProgressService->OnUpdateProgress().Subscribe(
        [this](float progress) { ShowProgress(progress); });
}

Task<> OpenFoldEventButtonProgress::ShowProgress(float progress) {
    if (!_root->IsActiveItself())
        co_return;
    co_await _bar.SetBarSizeFromNormalized(std::clamp(progress, 0.f, 1.f), 0.15f);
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

}
