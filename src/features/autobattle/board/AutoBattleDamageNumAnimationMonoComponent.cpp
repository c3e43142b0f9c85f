#include "features/autobattle/board/AutoBattleDamageNumAnimationMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/ui/Fades.hpp"

namespace Features::AutoBattle {

using namespace engine;

void AutoBattleDamageNumAnimationMonoComponent::PlayNumberRootPump(std::int64_t damage) {
    Transform& number = _text->GetTransform();
    Tweens::KillOf(number);
    Tweens::KillOf(*_text);
    number.SetLocalPosition({});
    number.SetLocalScale(Vector3::One());
    number.SetLocalAngles({});
    _text->SetText("-" + std::to_string(damage));
    _text->SetAlpha(1);
    _text->Holder().SetActive(true);
    PunchScale(number, Vector3::All(0.25f), 0.6, 5, 0.8f);
    PunchRotation(number, {0, 0, -7}, 0.6, 7);
    MoveLocalYTo(number, 90, 0.9).SetEase(Ease::OutSine);
    FadeTo(*_text, 0, 0.35).SetDelay(0.55).OnComplete([self = Ref(*this)] {
        if (self)
            self->_text->Holder().SetActive(false);
    });
}

}
