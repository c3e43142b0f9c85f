/*
 * Declares the one place that knows the opponents: who they are, whom the player robs next and for
 * how much. Config and balance tables supply the candidates and the range of the sum, the
 * progression service the card level that picks the range. The victim and the sum go through the
 * save, while the pool and the previous sum live in memory.
 */
#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/config/Config.hpp"
#include "features/player/IPlayerService.hpp"
#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "features/raids/IFakePlayersService.hpp"
#include "features/raids/opponents/FakePlayersConfig.hpp"
#include "features/raids/opponents/FakePlayersSaveLoadService.hpp"
#include "rewards/applying/IBalanceRewardsService.hpp"

namespace Features::Raids {

class FakePlayersService final : public engine::Object,
                                 public IFakePlayersService,
                                 public SaveSystem::ISaveReader<FakePlayersGlobalSaveData>,
                                 public SaveSystem::ISaveWriter<FakePlayersGlobalSaveData> {
public:
    engine::Task<> Initialize() override;
    // A reference to the field itself, so what it shows changes with the next
    // SetupNextStealEnemy(). Copy it to keep a victim beyond that.
    const FakePlayer& FakeEnemyForSteal() const override { return _fakeEnemyForSteal; }
    // A player's first robbery has a sum of its own.
    std::int64_t CountStealMoney() const override;
    // Empty when the pool holds nobody besides the present victim.
    std::optional<FakePlayer> GetRandomFakeEnemy() const override;
    std::vector<FakePlayer> GetFakeEnemies(int count) const override;
    engine::Task<> SetupNextStealEnemy() override;
    std::optional<FakePlayer> GetFakePlayer(const std::string& fakePlayerName) const override;
    engine::SpriteHandle GetFakeIcon(int iconIndex) const override;

    void ReadSave(const FakePlayersGlobalSaveData* data) override;
    void WriteSave(FakePlayersGlobalSaveData& saveData) override;

private:
    void FillPool();
    void ChooseVictim();
    void DrawLoot();

    std::vector<FakePlayer> _pool;
    FakePlayer _fakeEnemyForSteal; // without a name until somebody is chosen
    // The sum as drawn and saved; CountStealMoney() hands out another one before the first
    // robbery.
    std::int64_t _countStealMoney = 0;
    // Not restored from the save, so the first draw after a start may repeat the saved sum.
    std::int64_t _previousCount = 0; // of this run
    engine::Config<FakePlayersConfig> _config;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<Progression::IKingdomAdvancementDataService> _cards;
    engine::Inject<Player::IPlayerService> _playerService;
    engine::Inject<Rewards::IBalanceRewardsService> _balanceRewardsService;
    engine::Inject<IFakePlayersSaveLoadService> _fakePlayersSaveLoadService;
};

}
