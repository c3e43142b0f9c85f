#include "features/autobattle/panels/AutoBattleChooseBox.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/ui/Fades.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleChooseBox::Open(CancellationToken token) {
    CollectButton->Holder().SetActive(false);
    _box->SetSprite(_openBox);
    _stars->Play();
    PunchScale(_box->GetTransform(), {0.25f, 0.35f, 0}, 0.5, 4);
    PunchPosition(Target->GetTransform(), {0, 60, 0}, 0.45, 2);
    co_await ScaleTo(Target->GetTransform(), 1.3f, 0.45).SetEase(Ease::OutBack).Wait(token);
}

void AutoBattleChooseBox::Leave() {
    CollectButton->SetInteractable(false);
    ScaleTo(GetTransform(), 0.8f, 0.3);
    FadeTo(Holder().AddComponent<CanvasGroup>(), 0.25f, 0.3);
}

}
