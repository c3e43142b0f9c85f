#include "features/autobattle/board/AutoBattleEnemyRageFillerAnimationMonoComponent.hpp"

#include "engine/animation/Motions.hpp"

namespace Features::AutoBattle {

using namespace engine;

void AutoBattleEnemyRageFillerAnimationMonoComponent::OnCreated() {
    _bar = Ui::FillBarVertical(_fill);
    _bar.Initialize();
    _light = Ui::ProgressBarLightEffect(_lightFill);
    _light.Initialize(0.9f);
}

void AutoBattleEnemyRageFillerAnimationMonoComponent::UpdateRageFiller(double rage) {
    constexpr float smallest = 0.2f; // the bar's rounded ends
    _bar.SetBarSizeFromNormalized(smallest + (1 - smallest) * float(rage), 0.25f, 0);
    if (std::exchange(_rage, rage) < rage)
        _light.PlayEffect(0.2f);
    const bool burns = rage >= 1;
    ScaleTo(*_flame, burns ? 1.25f : 0.8f + 0.2f * float(rage), 0.2).SetEase(Ease::OutBack);
    if (std::exchange(_isBurning, burns) == burns)
        return;
    ScaleTo(*_scaleTransform, burns ? 1.15f : 1.f, 0.15).SetEase(Ease::OutSine);
    burns ? _rageActivateParticle->Play() : _rageActivateParticle->Stop();
    if (burns)
        _soundsService->PlayAudio(Presentation::SoundsGroupName::AutoBattle,
                                  Presentation::AudioClipName::AutoBattleFire,
                                  Presentation::SoundType::Sound);
}

}
