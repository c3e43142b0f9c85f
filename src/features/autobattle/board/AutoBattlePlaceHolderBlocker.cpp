#include "features/autobattle/board/AutoBattlePlaceHolderBlocker.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Together.hpp"
#include "engine/ui/Fades.hpp"

namespace Features::AutoBattle {

using namespace engine;

void AutoBattlePlaceHolderBlocker::Show(bool isBlocked) {
    for (const Object* moved : std::initializer_list<const Object*>{&GetTransform(), &*_holder, &*_blocker})
        Tweens::KillOf(*moved);
    GetTransform().SetLocalScale(Vector3::One());
    _holder->SetAlpha(1);
    _blocker->SetAlpha(1);
    _blocker->GetTransform().SetLocalAngles({});
    _blocker->GetTransform().SetLocalScale(Vector3::One());
    _blocker->Holder().SetActive(isBlocked);
}

void AutoBattlePlaceHolderBlocker::Hide() {
    _holder->SetAlpha(0);
    _blocker->SetAlpha(0);
}

void AutoBattlePlaceHolderBlocker::ShowBlocked() {
    _blocker->Holder().SetActive(true);
    _blocker->SetAlpha(1);
    _blocker->GetTransform().SetLocalAngles({});
    ScaleTo(_blocker->GetTransform(), 1, 0.4).SetFrom({0.2f, 0, 1}).SetEase(Ease::OutBack);
}

void AutoBattlePlaceHolderBlocker::Burst(Presentation::EffectName effectName) const {
    if (const auto effect = _effectsService->GetEffect(effectName)) {
        effect->GetTransform().SetPosition(Place());
        effect->Play();
    }
}

void AutoBattlePlaceHolderBlocker::ShowTap(const AutoBattleBlockerTap& tap) {
    _tapPump.Kill(Killing::Complete);
    if (tap.IsDestroyed) {
        Burst(Presentation::EffectName::Poof);
        ScaleTo(_blocker->GetTransform(), 1.25f, 0.18).SetEase(Ease::OutSine);
        FadeTo(*_blocker, 0, 0.18).OnComplete([self = Ref(*this)] {
            if (self)
                self->_blocker->Holder().SetActive(false);
        });
        return;
    }
    // It loses its hold with each stage.
    if (tap.IsStageOver) {
        Burst(Presentation::EffectName::Poof);
        ScaleTo(_blocker->GetTransform(), 1 - 0.07f * float(3 - tap.Stage), 0.12);
        RotateLocalTo(_blocker->GetTransform(), {0, 0, tap.Stage % 2 == 0 ? 5.f : -5.f}, 0.12);
    } else
        _tapPump = PunchScale(_blocker->GetTransform(), Vector3::All(-0.06f), 0.15, 4);
}

Task<> AutoBattlePlaceHolderBlocker::PlayDisableAnimation() {
    FadeTo(*_holder, 0, 0.1).SetEase(Ease::InSine);
    co_await ScaleTo(GetTransform(), 0.5f, 0.12).SetEase(Ease::InSine);
    FadeTo(*_blocker, 0, 0.1);
}

Task<> AutoBattlePlaceHolderBlocker::PlayEnableAnimation() {
    FadeTo(*_holder, 1, 0.09);
    FadeTo(*_blocker, 1, 0.09);
    co_await ScaleTo(GetTransform(), 1, 0.25).SetFrom(Vector3::All(0.6f)).SetEase(Ease::OutBack, 3.5f);
}

}
