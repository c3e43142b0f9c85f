#include "features/minislot/panel/MiniSlotEnterBonusAnimationMonoComponent.hpp"

#include "engine/tasks/Pace.hpp"
#include "engine/ui/Fades.hpp"

namespace Features::MiniSlot {

using namespace engine;

Task<> MiniSlotEnterBonusAnimationMonoComponent::PlayEnterBonusMode(CancellationToken token) {
    Transform& title = _bonusRoot->GetTransform();
    _bonusRoot->Holder().SetActive(true);
    FadeTo(*_bonusRoot, 1, 0.15).SetFrom(0);
    PunchScale(*_bodyScaleRoot, Vector3::All(0.05f), 0.4, 2);
    PunchRotation(title, {0, 0, -12}, 1, 4);
    co_await ScaleTo(title, 1, 0.7).SetFrom(Vector3::All(0.2f)).SetEase(Ease::OutElastic).Wait(token);
    co_await Pause(0.7, token);
    FadeTo(*_bonusRoot, 0, 0.25);
    co_await ScaleTo(title, 0.3f, 0.3).SetEase(Ease::InBack).Wait(token);
    _bonusRoot->Holder().SetActive(false);
}

}
