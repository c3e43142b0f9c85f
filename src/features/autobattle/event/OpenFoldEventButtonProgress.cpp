#include "features/autobattle/event/OpenFoldEventButtonProgress.hpp"

#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"

namespace Features::AutoBattle {

using namespace engine;

void OpenFoldEventButtonProgress::OnStarted() {
    _root->SetActive(false);
    if (_foldEventProgressService->IsFoldEventOpen())
        return;
    ShowProgress(0);
    _progress =
        _foldEventProgressService->OnUpdateProgress().Subscribe([this](float) { ShowProgress(0.15f); });
}

Task<> OpenFoldEventButtonProgress::ShowProgress(float seconds) {
    const float progress = _foldEventProgressService->CurrentProgress();
    _root->SetActive(progress > 0);
    co_await _view->SetProgress(progress, seconds);
    if (!_foldEventProgressService->IsFoldEventOpen() || !_root->IsActiveItself())
        co_return;
    _progress = {};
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
