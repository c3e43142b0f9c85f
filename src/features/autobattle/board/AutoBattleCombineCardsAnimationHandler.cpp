#include "features/autobattle/board/AutoBattleCombineCardsAnimationHandler.hpp"

#include "engine/ui/Fades.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleCombineCardsAnimationHandler::PlayCombineAnimation(CombinationAttackCardsType type,
                                                                    CancellationToken token) {
    constexpr double darkening = 0.1, arrival = 0.3; // seconds
    const AutoBattleCombinationEffect& effect = EffectOf(type);
    Transform& picture = _picture->GetTransform();
    _picture->SetSprite(effect.Picture);
    _picture->SetAlpha(1);
    _picture->Holder().SetActive(true);
    FadeTo(*_darkScreen, effect.Darkness, darkening);
    RotateLocalTo(picture, {0, 0, 0}, arrival).SetFrom({0, 0, effect.Turn}).SetEase(Ease::OutBack);
    co_await ScaleTo(picture, 1.35f, arrival).SetFrom(Vector3::All(0.3f)).SetEase(Ease::OutBack).Wait(token);
    co_await ScaleTo(picture, 1.5f, darkening + effect.DarkSeconds - arrival)
        .SetEase(Ease::InSine)
        .Wait(token);
}

Task<> AutoBattleCombineCardsAnimationHandler::Hide(CombinationAttackCardsType type) {
    FadeTo(*_darkScreen, 0, EffectOf(type).FadeSeconds);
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
