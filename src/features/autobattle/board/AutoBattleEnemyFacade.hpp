#pragma once

#include "features/autobattle/battle/AutoBattleLevelConfiguration.hpp"
#include "features/autobattle/battle/AutoBattleTurn.hpp"
#include "features/autobattle/board/AutoBattleDamageNumAnimationMonoComponent.hpp"
#include "features/autobattle/board/AutoBattleEnemyHealthView.hpp"
#include "features/autobattle/board/AutoBattleEnemyRageFillerAnimationMonoComponent.hpp"
#include "foundation/scene/Actor.hpp"
#include "foundation/scene/Lifted.hpp"

namespace Features::AutoBattle {

// A monster on the board. It breathes, flinches, strikes and falls; what it takes was decided before.
class AutoBattleEnemyFacade final : public Foundation::Actor {
public:
    void Initialize(const AutoBattleEnemySaveData& enemy, const AutoBattleEnemyConfiguration& kind,
                    const AutoBattleEnemyRoot& root, engine::SceneObject& beforeAll);
    int Position() const { return _position; }
    AutoBattleEnemyType Type() const { return _kind->Type; }
    bool IsAlive() const { return !_isDead; }
    void Appear();
    void TakeDamageOperation(const AutoBattleHit& hit);
    // Its own part of a blow that has hit others too.
    void ShowLoss(std::int64_t damage) const { _loss->PlayNumberRootPump(damage); }
    void UpdateRageFiller(double rage);
    // Where a fallen monster's reward shows.
    engine::Transform& RewardTarget() const { return _picture->GetTransform(); }
    engine::Vector3 RewardPosition() const { return RewardTarget().Position(); }

    // In front of what it attacks, until the returned value goes.
    Foundation::Lifted ComeForward(engine::SceneObject& front) const { return {_body->Holder(), front}; }
    // To the place, in the way of its kind; ends when it strikes. A summoner stays where he is.
    engine::Task<> StartAttackOperation(engine::Vector3 place, engine::CancellationToken token);
    engine::Task<> FinishAttackOperation(engine::CancellationToken token);

    void OnUpdate() override;
    void OnDestroyed() override;

private:
    void Die();

    engine::Ref<engine::RectTransform> _body, _missile;
    engine::Ref<engine::Image> _picture, _shadow;
    // Health, rage and losses, which no other monster may hide.
    engine::Ref<engine::SceneObject> _figures;
    engine::Ref<AutoBattleEnemyHealthView> _health;
    engine::Ref<AutoBattleDamageNumAnimationMonoComponent> _loss;
    engine::Ref<AutoBattleEnemyRageFillerAnimationMonoComponent> _rage;
    const AutoBattleEnemyConfiguration* _kind = nullptr;
    int _position = 0;
    double _breath = 0;
    bool _isDead = false;
    bool _isAttacking = false;
    engine::Tween _flinch;
    BOOST_DESCRIBE_CLASS(AutoBattleEnemyFacade, (), (), (),
                         (_body, _missile, _picture, _shadow, _figures, _health, _loss, _rage))
};

}
