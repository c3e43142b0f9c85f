/*
 * Keeps the pool of opponents and decides whom the next robbery hits and what it can take. The
 * pool is built from the config at the start, and victims, attackers and groups of opponents are
 * drawn from it as copies. ReadSave() has to come before Initialize(), which chooses a new victim
 * if the saved one has no name. SetupNextStealEnemy() replaces victim and sum together and saves
 * them.
 */
#include "features/raids/opponents/FakePlayersService.hpp"

#include "balance/GatesRobberyRewardsDataContainer.hpp"
#include "features/raids/opponents/StealMoney.hpp"
#include "foundation/collections/CollectionExtensions.hpp"
#include "logging/Log.hpp"

namespace Features::Raids {

using namespace engine;
using Foundation::CollectionExtensions;
using Progression::KingdomAdvancementCardType;

namespace {

constexpr int countNicknameFaces = 5;

}

Task<> FakePlayersService::Initialize() {
    // Comes first, because the choice of a victim draws from the pool.
    FillPool();
    if (_fakeEnemyForSteal.Name.empty())
        co_await SetupNextStealEnemy();
    // Needed for a victim out of the save; one just drawn from the pool has got its icon in
    // FillPool().
    _fakeEnemyForSteal.Icon = GetFakeIcon(_fakeEnemyForSteal.IconIndex);
}

void FakePlayersService::FillPool() {
    _pool = _config->FakePlayers;
    for (const std::string& nickname : _config->GamerNicknames) {
        // The distance from the first element is the index, which holds as the loop goes by
        // reference. Nickname 7 gets face 7 % 5 = 2.
        const int number = int(&nickname - _config->GamerNicknames.data());
        _pool.push_back({.IconIndex = number % countNicknameFaces, .Name = nickname});
    }
    for (FakePlayer& player : _pool)
        player.Icon = GetFakeIcon(player.IconIndex);
    CollectionExtensions::Shuffle(_pool);
}

std::int64_t FakePlayersService::CountStealMoney() const {
    return _playerService->GatesRobberyCount() == 0 ? _balanceRewardsService->GetFirstTimeGatesRobberyMoney()
                                                    : _countStealMoney;
}

std::optional<FakePlayer> FakePlayersService::GetRandomFakeEnemy() const {
    std::vector<FakePlayer> others = _pool;
    // Leaves out the present victim, so the same name isn't chosen twice in a row.
    std::erase_if(others,
                  [this](const FakePlayer& player) { return player.Name == _fakeEnemyForSteal.Name; });
    if (!others.empty())
        return CollectionExtensions::GetRandom(others);
    Log::Bots::Error("Attempt to get empty bot");
    return std::nullopt;
}

std::vector<FakePlayer> FakePlayersService::GetFakeEnemies(int count) const {
    std::vector<FakePlayer> enemies = _pool;
    CollectionExtensions::Shuffle(enemies);
    // A count larger than the pool gives the whole pool, shuffled.
    enemies.resize(std::clamp<std::size_t>(count, 0, enemies.size()));
    return enemies;
}

Task<> FakePlayersService::SetupNextStealEnemy() {
    ChooseVictim();
    DrawLoot();
    return _fakePlayersSaveLoadService->Save();
}

void FakePlayersService::ChooseVictim() {
    // If there is nobody else to choose, the present victim stays.
    if (auto victim = GetRandomFakeEnemy())
        _fakeEnemyForSteal = std::move(*victim);
}

void FakePlayersService::DrawLoot() {
    const auto& row = Balance::TableOf<Balance::GatesRobberyRewardsDataContainer>(*_globalBalanceService)
                          .GetRewardByCardLevel(_cards->ClaimedLevel(KingdomAdvancementCardType::Raids));
    // With a range of 10000 to 40000 the sums are multiples of 8000 from 16000 on, and 24000 is
    // left out if it was drawn last.
    _countStealMoney = StealMoney::Draw(row.MinReward, row.MaxReward, _previousCount);
    _previousCount = _countStealMoney;
}

std::optional<FakePlayer> FakePlayersService::GetFakePlayer(const std::string& fakePlayerName) const {
    const auto player = std::ranges::find(_pool, fakePlayerName, &FakePlayer::Name);
    if (player != _pool.end())
        return *player;
    Log::Bots::Error("Attempt to get empty bot");
    return std::nullopt;
}

SpriteHandle FakePlayersService::GetFakeIcon(int iconIndex) const {
    const auto& faces = _config->Faces;
    // An index outside the list falls back to the first face. The list itself must not be empty,
    // or at() throws.
    const bool isListed = iconIndex >= 0 && iconIndex < int(faces.size());
    return faces.at(isListed ? std::size_t(iconIndex) : 0);
}

void FakePlayersService::ReadSave(const FakePlayersGlobalSaveData* data) {
    // No data and data without a victim both lead to a nameless player, the sign for Initialize()
    // to choose one.
    _fakeEnemyForSteal = data && data->FakeEnemyForSteal ? *data->FakeEnemyForSteal : FakePlayer();
    _countStealMoney = data ? data->CountStealMoney : 0;
}

void FakePlayersService::WriteSave(FakePlayersGlobalSaveData& saveData) {
    if (!_fakeEnemyForSteal.Name.empty())
        saveData.FakeEnemyForSteal = _fakeEnemyForSteal;
    saveData.CountStealMoney = _countStealMoney;
}

}
