#include "features/raids/bots/BotsService.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "foundation/tasks/Tolerate.hpp"
#include "foundation/values/CurrentTime.hpp"

#include <algorithm>

namespace Features::Raids {

using namespace engine;
using Foundation::CurrentTime;

namespace {

// Those of an absence are not shown one by one.
void Tell(DateTime dateTime, bool isShown, BotsAttackType attack) {
    Log::Bots::Debug("Bots attack {0} {1} {2}", dateTime.Text(), isShown, NameOf(attack));
}

}

const BotDefinitionData* BotsService::Definition() const {
    const auto* table = _globalBalanceService->Get<BotDefinitionContainer>();
    const BotDefinitionData* definition = table ? table->Get() : nullptr;
    if (definition && definition->AttackIntervalMinutes > 0)
        return definition;
    Log::Bots::Error("Invalid bot definition");
    return nullptr;
}

void BotsService::WriteSave(BotsStorageData& saveData) {
    saveData.LastAttackTime = _lastBotsAttackTime;
    saveData.BotsNewsData = _botsNewsService->BotsNewsData();
    for (const auto& loss : _lossesUnderway) // which BotsNewsService doesn't know yet
        for (const BotsNewsData& news : loss->News)
            AddLatest(saveData.BotsNewsData, news);
}

Task<> BotsService::Initialize(CancellationToken) {
    _botsNewsService->Initialize();
    const BotDefinitionData* definition = Definition();
    if (!definition)
        co_return;
    BotsTarget target;
    if (_lastBotsAttackTime.IsSet())
        target = CatchUp(std::chrono::minutes(definition->AttackIntervalMinutes));
    else
        _lastBotsAttackTime = CurrentTime::Now();
    StartTimer(definition->FirstAttackInterval);
    co_await Foundation::Tolerate<Log::Bots>("The player keeps what bots have taken:",
                                             ApplyAttacksOfAbsence(std::move(target)));
}

BotsTarget BotsService::CatchUp(TimeSpan interval) {
    const TimeSpan away = CurrentTime::Now() - DateTime(_lastBotsAttackTime);
    const std::int64_t count = std::max<std::int64_t>(away / interval, 0); // none under an earlier date
    Log::Bots::Debug("Attack was done {0} times", count);
    _lastBotsAttackTime += interval * count;
    BotsTarget target = _botsLogicService->FindTarget();
    target.IsOwnerAway = true;
    if (!HasBuilt())
        return target;
    for (std::int64_t later = count - 1; later >= 0; --later) {
        const auto attacker = _fakePlayersService->GetRandomFakeEnemy();
        if (!attacker)
            break;
        BotsNewsData news = _botsLogicService->Attack(target, *attacker, BotsAttackType::CoreLogic);
        news.DateTime = DateTime(_lastBotsAttackTime) - interval * later;
        if (news.AttackType == BotsAttackType::None)
            continue;
        Tell(news.DateTime, false, BotsAttackType::CoreLogic);
        target.News.push_back(std::move(news));
    }
    return target;
}

Task<> BotsService::ApplyAttacksOfAbsence(BotsTarget target) {
    const std::vector<BotsNewsData> news = target.News;
    if (news.empty())
        co_return co_await _botsSaveLoadService->Save();
    if (!co_await Book(std::move(target)))
        co_return;
    _botsNewsNotifier->SetCountNewNotifies(_botsNewsNotifier->CountNewNotifies() + int(news.size()));
    for (const BotsNewsData& each : news)
        _botsNewsService->Remember(each);
}

bool BotsService::HasBuilt() const {
    return _tutorialService->GetTutorialStage(Presentation::StageId::BuildMeta).IsCompleted;
}

Task<> BotsService::StartTimer(int minutes) {
    while (true) {
        Log::Bots::Debug("Start attack in {0}", minutes);
        co_await Seconds(minutes * 60.0, _timer.Token());
        // Never back: after a start under a wrong date, all the time up to the right one would count.
        _lastBotsAttackTime = std::max(DateTime(_lastBotsAttackTime), CurrentTime::Now());
        if (HasBuilt())
            ++_delayedAttacks;
        _botsSaveLoadService->Save();
        const BotDefinitionData* definition = Definition();
        if (!definition)
            co_return;
        minutes = definition->AttackIntervalMinutes;
    }
}

Task<> BotsService::ApplyBotsAttack() {
    for (int count = std::exchange(_delayedAttacks, 0); count > 0; --count)
        co_await Foundation::Tolerate<Log::Bots>(
            "An attack has failed:", ApplyBotAttack(_lastBotsAttackTime, BotsAttackType::CoreLogic));
}

void BotsService::ForceAttackDebug(BotsAttackType attackType) {
    ApplyBotAttack(CurrentTime::Now(), attackType);
}

Task<> BotsService::ApplyBotAttack(DateTime dateTime, BotsAttackType attack) {
    const auto attacker = _fakePlayersService->GetRandomFakeEnemy();
    if (!attacker)
        co_return;
    BotsTarget target = _botsLogicService->FindTarget();
    BotsNewsData news = _botsLogicService->Attack(target, *attacker, attack);
    if (news.AttackType == BotsAttackType::None)
        co_return;
    Tell(dateTime, true, attack);
    news.DateTime = dateTime;
    target.News.push_back(news);
    if (!co_await Book(std::move(target)))
        co_return;
    _botsNewsNotifier->SetCountNewNotifies(_botsNewsNotifier->CountNewNotifies() + 1);
    co_await _botsNewsService->AddNews(std::move(news), true);
}

Task<bool> BotsService::Book(BotsTarget target) {
    const auto loss = std::make_shared<const BotsTarget>(std::move(target));
    const bool isLost = co_await _upgradeStorage->TakeStep(
        [this, loss](Kingdom::BiomeData& buildings) -> std::optional<Kingdom::StepBooking> {
            if (!loss->Broken.empty() && _botsLogicService->IsSpared(buildings.ElementUpgradeData))
                return std::nullopt; // he has finished the kingdom meanwhile
            BackEnd::UpdateWalletData purse = _botsLogicService->Apply(*loss, buildings);
            _lossesUnderway.push_back(loss);
            return Kingdom::StepBooking{std::move(purse), &*_botsSaveLoadService};
        });
    std::erase(_lossesUnderway, loss);
    if (!isLost) {
        Log::Bots::Warn("The player keeps what bots wanted to take");
        _botsSaveLoadService->Save();
    } else if (loss->ShieldsLost > 0)
        _statistics->Add(Player::PlayerStatisticType::Defend, loss->ShieldsLost);
    co_return isLost;
}

}
