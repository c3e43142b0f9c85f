#include "features/autobattle/battle/AutoBattleTurnService.hpp"

#include <fmt/format.h>

namespace Features::AutoBattle {

using namespace engine;

AutoBattleTurn AutoBattleTurnService::Play() {
    const AutoBattleSaveData before = _saveLoadService->Copy();
    AutoBattleSaveData& battle = _saveLoadService->Battle();
    battle.Bet = _multiplySpinService->CurrentValue();
    ++battle.Turn;

    AutoBattleTurn turn;
    Deal(turn);
    _roundStatisticCalculator->Count(turn, battle.Bet);
    _rewardGiver->AddCoins(turn.CoinsPerCard * RoundStatisticCalculator::CountCoins(turn));
    GiveDamageEnemies(turn);
    battle.IsLevelWon = battle.EnemiesSaveData.empty();
    if (!battle.IsLevelWon)
        turn.Attack = _enemyAttackService->TryAttack();
    _payment = PayBet([this, before] {
        const auto turns = _saveLoadService->Battle().Turn;
        _saveLoadService->Restore(before);
        _saveLoadService->Battle().Turn = turns;
    });
    return turn;
}

void AutoBattleTurnService::Deal(AutoBattleTurn& turn) {
    const auto slots = _placeHolders->FreeSlots();
    const auto cards = _combinationDropper->Deal();
    for (std::size_t index = 0; index < std::min(slots.size(), cards.size()); ++index)
        turn.Cards.push_back({cards[index], slots[index]});
}

AutoBattleEnemyType AutoBattleTurnService::KindOf(const AutoBattleEnemySaveData& enemy) const {
    const auto* kind = _configuration->Find(enemy.MonsterName);
    return kind ? kind->Type : AutoBattleEnemyType::Money;
}

void AutoBattleTurnService::GiveDamageEnemies(AutoBattleTurn& turn) {
    auto& enemies = _saveLoadService->Battle().EnemiesSaveData;
    if (turn.AllDamage < 1 || enemies.empty())
        return;
    // While a defender lives, the defenders take all of it, also the shares of those behind them.
    const std::int64_t share = turn.AllDamage / std::int64_t(enemies.size());
    const bool hasDefender = std::ranges::any_of(
        enemies, [this](const auto& enemy) { return KindOf(enemy) == AutoBattleEnemyType::Defender; });
    std::vector<std::pair<AutoBattleEnemySaveData*, std::int64_t>> targets;
    for (AutoBattleEnemySaveData& enemy : enemies)
        if (!hasDefender || KindOf(enemy) == AutoBattleEnemyType::Defender)
            targets.emplace_back(&enemy, share);
    const std::int64_t rest = turn.AllDamage - share * std::int64_t(targets.size());
    const auto survivor = std::ranges::find_if(
        targets, [](const auto& target) { return target.first->Health > target.second; });
    if (survivor != targets.end())
        survivor->second += rest;
    for (const auto& [enemy, damage] : targets)
        if (damage > 0)
            turn.Hits.push_back(Hit(*enemy, damage));
    std::erase_if(enemies, [](const auto& enemy) { return enemy.Health < 1; });
}

AutoBattleHit AutoBattleTurnService::Hit(AutoBattleEnemySaveData& enemy, std::int64_t damage) {
    enemy.ReceivedDamage += double(damage);
    enemy.Health = std::max<std::int64_t>(0, enemy.Health - damage);
    AutoBattleHit hit{.Enemy = enemy, .Damage = damage};
    if (enemy.Health < 1 && KindOf(enemy) != AutoBattleEnemyType::Money)
        hit.Reward = _rewardGiver->GiveFromChain();
    return hit;
}

MiniGames::BetPayment::Bet AutoBattleTurnService::OpenBet() const {
    const AutoBattleSaveData& battle = _saveLoadService->Battle();
    auto reason = Foundation::MetaDataCreator::Create("AutoBattleSpins", battle.Bet);
    reason.CallId = fmt::format("battle {} turn {}", battle.AutoBattleID, battle.Turn);
    return {_wallet->FoldCurrency, battle.Bet, reason};
}

}
