#include "features/raids/attack/BiomeAttackPlayersSelectionService.hpp"

#include "features/kingdom/BiomeConfig.hpp"
#include "features/kingdom/IBiomesMap.hpp"
#include "foundation/collections/CollectionExtensions.hpp"

#include <ranges>
#include <set>

namespace Features::Raids {

using Foundation::CollectionExtensions;

namespace {

constexpr std::size_t mostAttackers = 5;
constexpr int farthestKingdom = 2;

}

void BiomeAttackPlayersSelectionService::InitializeCurrentPlayersForAttack() {
    const std::vector<FakePlayer> enemies = _fakePlayersService->GetFakeEnemies(2);
    _currentEnemy = SetupOf(enemies.at(0), true);
    _randomEnemy = SetupOf(enemies.at(1), false);
    _fakeAttacks = {_randomEnemy};
    for (FakePlayer& attacker : Attackers())
        _fakeAttacks.push_back(SetupOf(std::move(attacker), true));
    CollectionExtensions::Shuffle(_fakeAttacks);
}

BiomeAttackPlayersSelectionService::SharedSetup
BiomeAttackPlayersSelectionService::SetupOf(FakePlayer enemy, bool showView) const {
    auto setup = std::make_shared<FakeAttackSetup>();
    setup->FakeEnemy = std::move(enemy);
    setup->BiomeNumber = DrawBiomeNumber();
    setup->ShowView = showView;
    return setup;
}

// The last five, by the newest news of each.
std::vector<FakePlayer> BiomeAttackPlayersSelectionService::Attackers() const {
    std::vector<FakePlayer> attackers;
    std::set<std::string> names;
    for (const BotsNewsData& news : _botsNewsService->BotsNewsData() | std::views::reverse)
        if (news.AttackType != BotsAttackType::Robbery && attackers.size() < mostAttackers &&
            names.insert(news.FakePlayer.Name).second)
            attackers.push_back(news.FakePlayer);
    return attackers;
}

int BiomeAttackPlayersSelectionService::DrawBiomeNumber() const {
    const int own = _biomeService->CurrentBiomeConfig().Value()->Number;
    const int drawn =
        Foundation::RandomExtensions::GetRandom(own - farthestKingdom, own + farthestKingdom + 1);
    const auto [first, last] =
        std::ranges::minmax(_biomeService->BiomesMap().GetMaps(), {}, &Balance::QueueKingdomsData::Number);
    return std::clamp(drawn, first.Number, last.Number);
}

void BiomeAttackPlayersSelectionService::ChangeCurrentEnemy(SharedSetup setup) {
    setup->ShowView = true;
    _currentEnemy = std::move(setup);
}

void BiomeAttackPlayersSelectionService::InitializeForDebug(int biomeIndex) {
    InitializeCurrentPlayersForAttack();
    _currentEnemy = SetupOf(_currentEnemy->FakeEnemy, true);
    _currentEnemy->BiomeNumber = biomeIndex;
}

}
