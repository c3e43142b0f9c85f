#include "features/raids/attack/BiomeAttackDirigibleEffect.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Pace.hpp"

#include <algorithm>
#include <numbers>

namespace Features::Raids {

using namespace engine;
using Presentation::AudioClipName;

namespace {

constexpr float shortestWay = 10.6f, halfShip = 3.4f; // from the middle to beyond the edge of the screen
constexpr double flightSeconds = 3.1;
// To the target, when the doors open and when the bomb drops.
constexpr float doorsDistance = 7, bombDistance = 4;
constexpr double shieldDelay = 0.1;

}

void BiomeAttackDirigibleEffect::OnCreated() {
    for (const Transform* hidden : {&*_bomb->BombMoveRoot(), &*_tail, &_shadow->GetTransform()})
        hidden->Holder().SetActive(false);
}

void BiomeAttackDirigibleEffect::PlaySound(AudioClipName sound) const {
    _soundsService->PlayAudio(Presentation::SoundsGroupName::BiomeAttack, sound,
                              Presentation::SoundType::Sound);
}

Task<> BiomeAttackDirigibleEffect::PlayAttackAnimation(Vector3 targetPosition, bool isShield,
                                                       CancellationToken token) {
    const auto hasPassed = [this, targetPosition, token](float distance) {
        return While(
            [this, targetPosition, distance] {
                return _dirigibleMoveTransform->Position().x > targetPosition.x + distance;
            },
            token);
    };
    const float way = std::max(shortestWay, _cameraService->MainCamera()->VisibleSize(0).x / 2 + halfShip);
    MoveLocalXTo(*_dirigibleMoveTransform, -way, flightSeconds).SetFrom(way).SetEase(Ease::Linear);
    co_await Pause(0.3, token);
    PlaySound(AudioClipName::AttackAirshipFlyAway);
    co_await hasPassed(doorsDistance);
    _hull->SetSprite(_openHull);
    co_await hasPassed(bombDistance);
    co_await DropBomb(targetPosition, isShield, token);
}

Task<> BiomeAttackDirigibleEffect::DropBomb(Vector3 targetPosition, bool isShield, CancellationToken token) {
    Transform& bomb = *_bomb->BombMoveRoot();
    bomb.SetPosition(_bombStartPoint->Position());
    bomb.Holder().SetActive(true);
    _dropped = bomb.Position();
    _shadow->GetTransform().SetPosition({targetPosition.x, targetPosition.y, _dropped.z + 0.2f});
    PlaySound(AudioClipName::AttackDropBomb);
    const double fall = double(_dropped.y - targetPosition.y) / 22 * 0.7;
    co_await MoveLocalYTo(bomb, bomb.LocalPosition().y - 1, 0.15).SetEase(Ease::Linear);
    _bomb->BombMoveRoot()->Holder().SetParent(Holder());
    LeaveSmoke(fall, token);
    const Task<> landing = Fall(targetPosition, std::max(fall, 0.1));
    if (isShield) {
        co_await Pause(std::max(fall - shieldDelay, 0.0), token);
        PlaySound(AudioClipName::AttackExplosionBombLose);
        HideBomb(shieldDelay, token);
        co_return;
    }
    co_await landing;
    HideBomb(0, token);
    PlaySound(AudioClipName::AttackExplosionBombVictory);
}

Task<> BiomeAttackDirigibleEffect::LeaveSmoke(double fallSeconds, CancellationToken token) {
    _bomb->PlayFarParticle();
    co_await Pause(fallSeconds / 2, token);
    _bomb->TurnFarParticleToNear();
}

Task<> BiomeAttackDirigibleEffect::Fall(Vector3 targetPosition, double seconds) {
    const Vector3 start = _bomb->BombMoveRoot()->Position();
    auto share = std::make_shared<float>(0);
    const auto move = [this, start, targetPosition, share](const float& now) {
        *share = now;
        const Vector3 end(targetPosition.x, targetPosition.y, start.z);
        _bomb->BombMoveRoot()->SetPosition(
            {Mix(start.x, end.x, now), Mix(start.y, end.y, _bombFallCurve.At(now)), start.z});
        _bomb->BombMoveRoot()->SetLocalAngles({0, 0, 30 * now});
        StretchTail();
        _shadow->SetAlpha(0.2f + 0.5f * now);
        _shadow->GetTransform().SetLocalScale(Vector3::All(1.5f - 0.8f * now));
    };
    move(0); // where they are seen first
    _tail->Holder().SetActive(true);
    _shadow->Holder().SetActive(true);
    Motion<float> fall = Change<float>([share] { return *share; }, move, 1, seconds);
    fall.SetEase(Ease::Linear).LinkTo(*this);
    return fall.Wait();
}

void BiomeAttackDirigibleEffect::StretchTail() {
    const Vector3 way = _bomb->BombMoveRoot()->Position() - _dropped;
    _tail->SetPosition({_dropped.x, _dropped.y, _dropped.z + 0.1f});
    _tail->SetLocalAngles({0, 0, std::atan2(way.y, way.x) * 180 / std::numbers::pi_v<float>});
    _tail->SetLocalScale({way.Length(), _tail->LocalScale().y, 1});
}

Task<> BiomeAttackDirigibleEffect::HideBomb(double afterSeconds, CancellationToken token) {
    if (afterSeconds > 0)
        co_await Pause(afterSeconds, token);
    _bomb->BombRenderer()->Holder().SetActive(false);
    _bomb->StopFlyParticle();
    _shadow->Holder().SetActive(false);
    Change<float>([this] { return _tail->LocalScale().y; },
                  [this](const float& width) {
                      _tail->SetLocalScale({_tail->LocalScale().x, width, 1});
                  },
                  0, 0.2)
        .LinkTo(*this);
}

}
