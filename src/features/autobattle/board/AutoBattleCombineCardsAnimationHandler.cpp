#include "features/autobattle/board/AutoBattleCombineCardsAnimationHandler.hpp"

#include "engine/tasks/Pace.hpp"
#include "engine/ui/Fades.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleCombineCardsAnimationHandler::PlayCombineAnimation(CombinationAttackCardsType type,
                                                                    CancellationToken token) {
    const AutoBattleCombinationEffect& effect = EffectOf(type);
    Transform& picture = _picture->GetTransform();
    _picture->SetSprite(effect.Picture);
    _picture->SetAlpha(1);
    _picture->Holder().SetActive(true);
    FadeTo(*_darkScreen, 0.75f, 0.1);
    RotateLocalTo(picture, {0, 0, 0}, 0.3).SetFrom({0, 0, effect.Turn}).SetEase(Ease::OutBack);
    co_await ScaleTo(picture, 1.35f, 0.3).SetFrom(Vector3::All(0.3f)).SetEase(Ease::OutBack).Wait(token);
    co_await Pause(0.12, token);
}

Task<> AutoBattleCombineCardsAnimationHandler::Hide() {
    FadeTo(*_darkScreen, 0, 0.2);
    ScaleTo(_picture->GetTransform(), 0.7f, 0.12).SetEase(Ease::InCubic);
    co_await FadeTo(*_picture, 0, 0.2);
    _picture->Holder().SetActive(false);
}

void AutoBattleCombineCardsAnimationHandler::ForceHide() {
    Tweens::KillOf(*_darkScreen);
    _darkScreen->SetAlpha(0);
    _picture->Holder().SetActive(false);
}

}
