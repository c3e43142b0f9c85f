#include "features/autobattle/board/AutoBattleEnemyFacade.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/ui/Fades.hpp"
#include "foundation/math/RandomExtensions.hpp"

#include <numbers>

namespace Features::AutoBattle {

using namespace engine;

namespace {

const Color hurt{1, 0.45f, 0.45f, 1};

}

void AutoBattleEnemyFacade::Initialize(const AutoBattleEnemySaveData& enemy,
                                       const AutoBattleEnemyConfiguration& kind,
                                       const AutoBattleEnemyRoot& root, SceneObject& beforeAll) {
    _kind = &kind;
    _position = enemy.Position;
    _breath = Foundation::RandomExtensions::GetRandom(0.f, 10.f); // not all in step
    Holder().Rect()->SetAnchoredPosition(root.Feet);
    _figures->SetParent(beforeAll);
    _figures->Rect()->SetAnchoredPosition(root.Feet);
    const Vector2 picture = kind.Picture->Size;
    const float height = kind.Height * root.Scale;
    const Vector2 size{height * picture.x / picture.y, height};
    _picture->SetSprite(kind.Picture);
    _picture->GetRect().SetSize(size);
    _shadow->GetRect().SetSize({size.x * 0.85f, size.x * 0.22f});
    _health->Initialize(kind.Type, enemy.Health, enemy.MaxHealth);
    const bool isAttacker = kind.Type == AutoBattleEnemyType::Attacker;
    _rage->Holder().SetActive(isAttacker);
    if (isAttacker) {
        // On the side that is nearer to the screen's edge, and not beyond it.
        constexpr float edge = 500;
        const float side = root.Feet.x < 0 ? -1.f : 1.f;
        const float distance = std::min(size.x / 2 + 4, edge - std::abs(root.Feet.x));
        _rage->GetRect().SetAnchoredPosition({side * distance, height * 0.5f});
        _rage->UpdateRageFiller(enemy.Rage());
    }
}

void AutoBattleEnemyFacade::OnUpdate() {
    if (!_kind || _isDead || _isAttacking)
        return;
    _breath += FrameLoop::Current().DeltaTime();
    const float phase = float(std::sin(_breath / _kind->IdleSeconds * 2 * std::numbers::pi));
    _body->SetLocalScale({1 - 0.014f * phase, 1 + 0.024f * phase, 1});
    _body->SetAnchoredPosition({0, _kind->Hover * (1 + 0.35f * phase)});
}

void AutoBattleEnemyFacade::OnDestroyed() {
    if (_figures)
        _figures->Destroy();
}

void AutoBattleEnemyFacade::Appear() {
    ScaleTo(GetTransform(), 1, 0.35).SetFrom(Vector3::All(0.3f)).SetEase(Ease::OutBack);
}

void AutoBattleEnemyFacade::TakeDamageOperation(const AutoBattleHit& hit) {
    _health->UpdateView(hit.Enemy.Health);
    _flinch.Kill(Killing::Complete);
    Change<float>([] { return 0.f; },
                  [picture = _picture.Get()](const float& share) {
                      picture->SetColor(Mix(hurt, Color::White(), share).WithAlpha(picture->Alpha()));
                  },
                  1, 0.35)
        .LinkTo(*_picture);
    if (hit.Enemy.Health < 1)
        return Die();
    _flinch = PunchPosition(_picture->GetTransform(), {14, 6, 0}, 0.35, 8, 0.6f);
    UpdateRageFiller(hit.Enemy.Rage());
}

void AutoBattleEnemyFacade::UpdateRageFiller(double rage) {
    if (_rage->Holder().IsActiveItself())
        _rage->UpdateRageFiller(rage);
}

void AutoBattleEnemyFacade::Die() {
    _isDead = true;
    _rage->Holder().SetActive(false);
    _health->Holder().SetActive(false);
    RotateLocalTo(*_body, {0, 0, GetTransform().LocalPosition().x < 0 ? 24.f : -24.f}, 0.45)
        .SetEase(Ease::OutCubic);
    ScaleTo(*_body, 0.4f, 0.45).SetEase(Ease::InBack);
    FadeTo(*_shadow, 0, 0.3);
    FadeTo(*_picture, 0, 0.2).SetDelay(0.25).OnComplete([self = Ref(*this)] {
        if (self)
            self->Holder().Destroy();
    });
}

Task<> AutoBattleEnemyFacade::StartAttackOperation(Vector3 place, CancellationToken token) {
    _isAttacking = true;
    // A short breath in, then the strike.
    co_await ScaleTo(*_body, {1.1f, 0.86f, 1}, 0.18).SetEase(Ease::OutSine).Wait(token);
    ScaleTo(*_body, {0.96f, 1.08f, 1}, 0.12);
    if (_kind->AttackType == ScenarioAttackType::Reproduction ||
        _kind->AttackMove == AutoBattleAttackMove::Distance)
        co_return co_await PunchRotation(*_body, {0, 0, 10}, 0.3, 6).Wait(token);
    if (_kind->AttackMove == AutoBattleAttackMove::Shoot) {
        _missile->Holder().SetActive(true);
        _missile->SetPosition(RewardPosition());
        co_await MoveTo(*_missile, place, 0.3).SetEase(Ease::InSine).Wait(token);
        _missile->Holder().SetActive(false);
        co_return;
    }
    if (_kind->AttackMove == AutoBattleAttackMove::Jump)
        co_await JumpTo(*_body, place, 420, 1, 0.45).SetEase(Ease::InSine).Wait(token);
    else
        co_await MoveTo(*_body, place, 0.3).SetEase(Ease::InQuad).Wait(token);
}

Task<> AutoBattleEnemyFacade::FinishAttackOperation(CancellationToken token) {
    co_await Pause(0.12, token);
    ScaleTo(*_body, 1, 0.2);
    co_await MoveAnchoredTo(*_body, {0, _kind->Hover}, 0.3).SetEase(Ease::OutSine).Wait(token);
    UpdateRageFiller(0);
    _isAttacking = false;
}

}
