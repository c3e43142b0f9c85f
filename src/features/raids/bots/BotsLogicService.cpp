#include "features/raids/bots/BotsLogicService.hpp"

#include "features/raids/bots/BotTables.hpp"
#include "foundation/collections/CollectionExtensions.hpp"
#include "foundation/math/MathExtensions.hpp"
#include "logging/Log.hpp"

namespace Features::Raids {

using namespace engine;
using Foundation::MetaDataCreator;
using Foundation::RandomExtensions;
using Kingdom::BiomeElementUpgradeData;

namespace {

// A robbery has to be worth the way.
constexpr std::int64_t minimumMoney = 10'000;

bool IsBuilt(const BiomeElementUpgradeData& building) { return building.Level >= 0; }

bool IsAnyLeftToBreak(const BotsTarget& target) {
    return std::ranges::any_of(target.Buildings, [](const BiomeElementUpgradeData& building) {
        return IsBuilt(building) && !building.IsBroken;
    });
}

// However long the player is away, most of his kingdom stands when he comes back.
bool HasLostEnough(const BotsTarget& target) {
    constexpr int buildingsForEachBroken = 3;
    const auto broken = std::ranges::count_if(target.Buildings, &BiomeElementUpgradeData::IsBroken);
    return target.IsOwnerAway && (broken + 1) * buildingsForEachBroken > std::ssize(target.Buildings);
}

// Nor do the robberies of one absence take more than a tenth of his coins together.
bool IsTooMuch(const BotsTarget& target, std::int64_t amount) {
    constexpr int tenth = 10;
    const std::int64_t before = target.Money + target.MoneyStolen;
    return target.MoneyStolen > 0 && target.MoneyStolen + amount > before / tenth;
}

}

BotsTarget BotsLogicService::FindTarget() const {
    return {.Money = _wallet->Money.Balance.Value(),
            .Shields = _shieldsService->Shields().Value(),
            .Buildings = _upgradeStorage->Data().ElementUpgradeData};
}

BotsNewsData BotsLogicService::Attack(BotsTarget& target, const FakePlayer& player,
                                      BotsAttackType attack) const {
    BotsNewsData news{.FakePlayer = player};
    switch (attack) {
    case BotsAttackType::Robbery:
        ProcessRobbery(target, news, BotRobberyContainer::RobberyAttack);
        return news;
    case BotsAttackType::Attack:
        ProcessAttackBuilding(target, news);
        return news;
    case BotsAttackType::CoreLogic:
        if (!IsAnyLeftToBreak(target) || HasLostEnough(target))
            ProcessRobbery(target, news, BotRobberyContainer::RobberyNoBuilding);
        else if (!RandomExtensions::GetRandom())
            ProcessRobbery(target, news, BotRobberyContainer::RobberyAttack);
        else if (!IsSpared(target.Buildings))
            ProcessAttackBuilding(target, news);
        return news;
    default:
        throw std::invalid_argument("attack");
    }
}

bool BotsLogicService::IsSpared(const std::vector<BiomeElementUpgradeData>& buildings) const {
    return !_biomeService->OnLastBiome() &&
           std::ranges::all_of(buildings, &BiomeElementUpgradeData::IsFinished);
}

void BotsLogicService::ProcessAttackBuilding(BotsTarget& target, BotsNewsData& news) const {
    if (target.Shields > 0) {
        --target.Shields;
        ++target.ShieldsLost;
        news.AttackType = BotsAttackType::Shield;
        return;
    }
    std::vector<BiomeElementUpgradeData*> built;
    for (BiomeElementUpgradeData& building : target.Buildings)
        if (IsBuilt(building))
            built.push_back(&building);
    if (built.empty())
        return;
    BiomeElementUpgradeData& building = *Foundation::CollectionExtensions::GetRandom(built);
    building.Break(news.FakePlayer.Name);
    target.Broken.emplace_back(building.Index, news.FakePlayer.Name);
    news.AttackType = BotsAttackType::Attack;
}

void BotsLogicService::ProcessRobbery(BotsTarget& target, BotsNewsData& news, const char* table) const {
    const std::int64_t amount = MoneyToSteal(target.Money, DrawPercent(table));
    if (amount <= minimumMoney || IsTooMuch(target, amount))
        return;
    target.Money -= amount;
    target.MoneyStolen += amount;
    news.AttackType = BotsAttackType::Robbery;
    news.MoneyStolen = amount;
}

std::int64_t BotsLogicService::MoneyToSteal(std::int64_t balance, int percent) {
    const std::int64_t amount =
        Foundation::MathExtensions::RoundToNearestThousand(float(percent) / 100 * float(balance));
    return std::min(amount, balance);
}

int BotsLogicService::DrawPercent(const char* table) const {
    const auto* robberies = _globalBalanceService->Get<BotRobberyContainer>(table);
    if (!robberies) {
        Log::Bots::Error("Bot Robbery Data is null");
        return 0;
    }
    const int drawn = RandomExtensions::GetRandom(0, 100);
    int sum = 0;
    for (const BotRobberyData& row : robberies->Get())
        if ((sum += row.Probability) >= drawn)
            return row.MoneyPercentSteal;
    Log::Bots::Error("Cant apply percents");
    return robberies->Get().empty() ? 0 : robberies->Get().front().MoneyPercentSteal;
}

BackEnd::UpdateWalletData BotsLogicService::Apply(const BotsTarget& target,
                                                  Kingdom::BiomeData& buildings) const {
    BackEnd::UpdateWalletData loss;
    if (target.MoneyStolen > 0)
        loss.Add("money", -target.MoneyStolen, MetaDataCreator::Create("BotsStealMoney", target.MoneyStolen));
    if (target.ShieldsLost > 0)
        loss.Add("shields", -target.ShieldsLost, MetaDataCreator::Create("BotsAttack", target.ShieldsLost));
    for (const auto& [index, attacker] : target.Broken)
        buildings.Building(index).Break(attacker);
    if (!target.Broken.empty())
        loss.Add("crown", -std::min<std::int64_t>(std::ssize(target.Broken), _wallet->Crown.Balance.Value()),
                 MetaDataCreator::Create("BuildMeta", "Bot Attack 1"));
    return loss;
}

}
