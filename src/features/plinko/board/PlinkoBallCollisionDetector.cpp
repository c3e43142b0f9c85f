#include "features/plinko/board/PlinkoBallCollisionDetector.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "features/plinko/board/IPlinkoBonusReward.hpp"
#include "features/plinko/board/IPlinkoHitAnimationComponent.hpp"
#include "features/plinko/board/IPlinkoReward.hpp"

namespace Features::Plinko {

using namespace engine;

void PlinkoBallCollisionDetector::Launch() {
    _motion->Launch();
    _subscriptions +=
        _motion->Body().Collided.Subscribe([this](Collider& other) { Collide(other.Holder()); });
    _subscriptions += _motion->Body().Entered.Subscribe([this](Collider& other) { Enter(other.Holder()); });
}

void PlinkoBallCollisionDetector::Collide(SceneObject& other) {
    _motion->MagnetForce(_plinkoProcessData->PlinkoBallMagnetDirection);
    if (auto* animation = other.Get<IPlinkoHitAnimationComponent>())
        animation->PlayHitAnimation();
    if (auto* bumper = other.Get<IPlinkoBonusReward>()) {
        _motion->PushFrom(other, bumper->GetCollisionPower());
        Bumped.Raise(bumper->SetProgress(), other.GetTransform());
    }
    _soundsService->PlayAudio(Presentation::SoundsGroupName::PlinkoEventMode,
                              Presentation::AudioClipName::PlinkoHitCommon, Presentation::SoundType::Sound);
    _motion->Spin();
}

void PlinkoBallCollisionDetector::Enter(SceneObject& other) {
    auto* place = other.Get<IPlinkoReward>();
    if (!place)
        return;
    place->Give();
    DestroyBall();
    Landed.Raise();
}

void PlinkoBallCollisionDetector::DestroyBall() {
    _subscriptions.Clear();
    _motion->Stop();
    _ballViewObject->SetActive(false);
    _trail->Stop();
    FadeAway();
}

Task<> PlinkoBallCollisionDetector::FadeAway() {
    co_await While([this] { return _trail && _trail->IsPlaying(); }, DestroyToken());
    if (_trail) // otherwise it went with the board
        Holder().Destroy();
}

}
