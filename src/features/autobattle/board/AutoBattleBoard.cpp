#include "features/autobattle/board/AutoBattleBoard.hpp"

#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "features/autobattle/board/AutoBattlerStandardSlashParticle.hpp"

#include <algorithm>

namespace Features::AutoBattle {

using namespace engine;
using namespace Presentation;

void AutoBattleBoard::Show() {
    Scene().EnableScene();
    Scene().Canvas->SetCamera(_cameraService->MainCamera());
    ClearCards();
    Scene().CombineCardsAnimationHandler->ForceHide();
    _levelTransitService->ShowLevel();
    const AutoBattleSaveData& battle = _saveLoadService->Battle();
    for (int slot = 0; slot < int(Scene().PlayerCardTargets.size()); ++slot) {
        auto& place = *Scene().PlayerCardTargets[slot];
        place.SetSprite(_levels->Levels.at(battle.LevelIndex).PlaceHolderSprite);
        place.Show(battle.IsBlocked(slot));
    }
}

void AutoBattleBoard::Hide() {
    ClearCards();
    Scene().DisableScene();
}

void AutoBattleBoard::DisablePlaceHolders() const {
    for (const auto& place : Scene().PlayerCardTargets)
        place->PlayDisableAnimation();
}

Task<> AutoBattleBoard::EnablePlaceHolders(CancellationToken token) {
    const AutoBattleSaveData& battle = _saveLoadService->Battle();
    for (const auto& place : Scene().PlayerCardTargets)
        place->Hide(); // until its turn comes
    for (int slot = 0; slot < int(Scene().PlayerCardTargets.size()); ++slot) {
        auto& place = *Scene().PlayerCardTargets[slot];
        place.SetSprite(_levels->Levels.at(battle.LevelIndex).PlaceHolderSprite);
        place.PlayEnableAnimation();
        if (battle.IsBlocked(slot))
            place.ShowBlocked();
        co_await Pause(0.06, token);
    }
}

void AutoBattleBoard::ClearCards() {
    for (const auto& card : std::exchange(_cards, {}))
        if (card)
            card->Holder().Destroy();
}

Task<> AutoBattleBoard::Deal(std::vector<AutoBattleDealtCard> cards, CancellationToken token) {
    ClearCards();
    _isTurnSeen = false;
    std::vector<Task<>> flights;
    for (const AutoBattleDealtCard& dealt : cards) {
        auto& card = _config->Card.Instantiate<AutoBattleCardView>(Scene().CardsRoot->Holder());
        card.GetTransform().SetPosition(Scene().AttackDeck->GetTransform().Position());
        card.Initialize(dealt.Type);
        _cards.emplace_back(card);
        Scene().AttackDeck->Pump();
        flights.push_back(card.FlyTo(Scene().PlayerCardTargets.at(dealt.Slot)->Place(), token));
        co_await Pause(0.16, token);
        _effects->PlaySound(dealt.Type == AutoBattleCardType::Coin ? AudioClipName::AutoBattleCardCoins
                                                                   : AudioClipName::AutoBattleCardSword);
    }
    co_await WhenAll(std::move(flights));
}

Task<> AutoBattleBoard::CollectCoins(AutoBattleTurn turn, CancellationToken token) {
    std::vector<Task<>> fades;
    constexpr float heights[]{300, 400}; // the amounts of two cards must not cover each other
    for (const auto& card : _cards) {
        if (card->Type() != AutoBattleCardType::Coin)
            continue;
        const Transform& place = card->GetTransform();
        _effects->PlayMoneyEffect(place.Position(), turn.CoinsPerCard,
                                  place.ToWorld().Point({0, heights[fades.size() % 2], 0}));
        fades.push_back(card->Fade());
    }
    if (fades.empty())
        co_return;
    co_await WhenAll(std::move(fades));
    co_await Pause(0.1, token);
}

Task<> AutoBattleBoard::PlayCards(AutoBattleTurn turn, CancellationToken token) {
    co_await CollectCoins(turn, token);
    std::vector<Task<>> strikes;
    const Vector3 target = Scene().CardAttackTarget->Position();
    for (const auto& card : _cards)
        if (card->Type() != AutoBattleCardType::Coin)
            strikes.push_back(card->Strike(target, 0.05 * double(strikes.size()), token));
    if (strikes.empty())
        co_return;
    _effects->PlaySound(AudioClipName::AutoBattleAttackRegular);
    _effects->PlayEffect(EffectName::AutoBattleMergeEffect, target);
    co_await WhenAll(std::move(strikes));
    GiveDamage(turn, EffectName::AutoBattleSwordAttackEffect, 12, 0.3);
    co_await LetPlayerSee(token);
}

Task<> AutoBattleBoard::PlayCombination(AutoBattleTurn turn, CancellationToken token) {
    auto& combination = *Scene().CombineCardsAnimationHandler;
    const AutoBattleCombinationEffect& effect = combination.EffectOf(*turn.Combination);
    _effects->PlaySound(effect.Sound);
    for (const auto& card : _cards)
        card->TurnAway();
    co_await combination.PlayCombineAnimation(*turn.Combination, token);
    combination.Hide(*turn.Combination);
    if (turn.AllDamage > 0)
        GiveDamage(turn, effect.Strike, 30, 1.2);
    else
        _effects->PlayBigWin(effect.Strike, turn.CoinsPerCard);
    co_await LetPlayerSee(token);
}

Task<> AutoBattleBoard::LetPlayerSee(CancellationToken token) {
    _isTurnSeen = true;
    co_await Pause(0.6, std::move(token));
}

void AutoBattleBoard::GiveDamage(const AutoBattleTurn& turn, EffectName effectName, float shake,
                                 double shakeSeconds) {
    if (turn.AllDamage < 1)
        return;
    constexpr float deadlyShake = 21;
    const auto isDeadly = [](const AutoBattleHit& hit) { return hit.Enemy.Health <= 0; };
    if (std::ranges::any_of(turn.Hits, isDeadly))
        _effects->Shake(std::max(shake, deadlyShake), std::max(shakeSeconds, 1.0));
    else
        _effects->Shake(shake, shakeSeconds);
    const auto effect = _effects->PlayEffect(effectName, Scene().CardAttackTarget->Position());
    if (auto* slash = effect ? effect->Get<AutoBattlerStandardSlashParticle>() : nullptr)
        slash->RandomRotateSlashParticle();
    Scene().EnemyDamageNum->PlayNumberRootPump(turn.AllDamage);
    for (const AutoBattleHit& hit : turn.Hits)
        if (const auto enemy = Level().Find(hit.Enemy.Position)) {
            enemy->TakeDamageOperation(hit);
            if (turn.Hits.size() > 1)
                enemy->ShowLoss(hit.Damage);
            if (!isDeadly(hit))
                continue;
            if (enemy->Type() == AutoBattleEnemyType::Money)
                _effects->PlaySound(AudioClipName::AutoBattleWheelFigureDeath);
            _effects->PlayEffect(EffectName::Poof, enemy->RewardPosition());
            _effects->GiveReward(hit.Reward, enemy->RewardPosition());
        }
}

Task<> AutoBattleBoard::PlayEnemyAttack(AutoBattleEnemyAttack attack, CancellationToken token) {
    const auto attacker = Level().Find(attack.Position);
    if (!attacker || attack.Scenario == ScenarioAttackType::None) {
        if (attacker)
            attacker->UpdateRageFiller(0);
        co_return;
    }
    const auto placeOf = [this](int slot) { return Scene().PlayerCardTargets.at(slot)->Place(); };
    const auto attackOn = [&](Vector3 place) {
        _effects->PlaySound(AudioClipName::AutoBattleEnemyAttack);
        return attacker->StartAttackOperation(place, token);
    };
    const auto block = [&](int slot) {
        _effects->PlayEffect(EffectName::Poof, placeOf(slot));
        Scene().PlayerCardTargets.at(slot)->ShowBlocked();
        _effects->PlaySound(AudioClipName::AutoBattleEnemyBushGrowth);
    };
    const Foundation::Lifted inFront = attacker->ComeForward(Scene().CardsRoot->Holder());
    if (attack.Scenario == ScenarioAttackType::Queue && !attack.BlockedSlots.empty())
        for (const int slot : attack.BlockedSlots) {
            co_await attackOn(placeOf(slot));
            _effects->Shake(14);
            block(slot);
            co_await attacker->FinishAttackOperation(token);
        }
    else {
        const Vector3 place =
            attack.BlockedSlots.empty() ? attacker->RewardPosition() : placeOf(attack.SplashSlot);
        co_await attackOn(place);
        _effects->Shake(14);
        if (!attack.BlockedSlots.empty())
            _effects->PlayEffect(EffectName::Explosion, place);
        for (const int slot : attack.BlockedSlots)
            block(slot);
        for (const AutoBattleEnemySaveData& summoned : attack.Summoned)
            Level().SpawnEnemy(summoned).Appear();
        co_await attacker->FinishAttackOperation(token);
    }
}

}
