#include "features/autobattle/mode/AutoBattleBetButton.hpp"

#include "engine/ui/Button.hpp"

namespace Features::AutoBattle {

void AutoBattleBetButton::Listen() {
    auto& button = *_sceneService->GameSceneComponentsProvider().MultiplierSpins;
    _taps = button.ResolveMonoComponent<engine::Button>()->Clicked.Subscribe([this] { OnTap(); });
}

void AutoBattleBetButton::OnTap() {
    _effects->PlaySound(Presentation::AudioClipName::AutoBattleStack);
    _multiplySpinService->IncrementValue();
    _betNotice->Show(_multiplySpinService->Text(), _multiplySpinService->IsMaxLevel(),
                     _sceneService->GameSceneComponentsProvider().MultiplierSpinsNotifyTarget);
}

}
