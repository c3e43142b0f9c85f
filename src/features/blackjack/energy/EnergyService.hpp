#pragma once

#include "balance/IGameConfigProvider.hpp"
#include "balance/IGlobalBalanceService.hpp"
#include "features/blackjack/energy/IEnergyService.hpp"
#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "savesystem/IPlayerSaveLoadService.hpp"
#include "savesystem/PlayerGlobalSaveData.hpp"

namespace Features::BlackJack {

// Refills the energy by periods, also for the time that the game was closed. The stored end of the running
// period moves on only when the energy for it has arrived, so a game that is stopped in between pays it at
// its next start. Each period has its own call, which the server makes once.
class EnergyService final : public engine::Object,
                            public IEnergyService,
                            public engine::IDisposable,
                            public SaveSystem::ISaveReader<SaveSystem::PlayerGlobalSaveData>,
                            public SaveSystem::ISaveWriter<SaveSystem::PlayerGlobalSaveData> {
public:
    Foundation::IReadonlyProperty<std::int64_t>& Energy() override { return _wallet->Energy.Balance; }
    engine::Task<bool> AddEnergy(std::int64_t count, Foundation::MetaData metaData) override;
    engine::Task<bool> RemoveEnergy(std::int64_t count, Foundation::MetaData metaData) override;
    std::int64_t MaxEnergy() const override { return _maxEnergy; }
    std::int64_t EnergyForReward() const override;
    Foundation::NotifiedProperty<engine::Share<Foundation::DateTimeCounter>>& DateTimeCounter() override {
        return _dateTimeCounter;
    }
    std::int64_t EnergyForTimer() const override { return _energyForTimer; }
    engine::Task<> Initialize() override;
    engine::Task<> AddEnergyFromRewardAds() override;
    engine::Task<> Set(int count, Foundation::MetaData create) override;

    void ReadSave(const SaveSystem::PlayerGlobalSaveData* data) override;
    void WriteSave(SaveSystem::PlayerGlobalSaveData& saveData) override;
    void Dispose() override;

private:
    void UpdateMaxEnergy();
    bool IsFull() { return Energy().Value() >= _maxEnergy; }
    engine::Task<> PayEndedPeriods();
    engine::Task<bool> PayPeriod();
    void CheckTimeEvent();
    void CreateDateTimeCounter(engine::DateTime end);
    void ClearDateTimeCounter();

    std::int64_t _maxEnergy = 0;
    std::int64_t _energyForTimer = 0;
    engine::TimeSpan _period{};
    Foundation::Moment _endTimerDateTime; // of the first period whose energy has not come yet
    bool _isPaying = false;
    Foundation::NotifiedProperty<engine::Share<Foundation::DateTimeCounter>> _dateTimeCounter;
    engine::Subscriptions _timerSubscription;
    engine::Subscriptions _subscriptions;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<Balance::IGameConfigProvider> _gameConfigProvider;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<Progression::IKingdomAdvancementDataService> _kingdomAdvancementDataService;
    engine::Inject<SaveSystem::IPlayerSaveLoadService> _playerSaveLoadService;
};

// Binds the player's energy.
void InstallEnergy(engine::Scope& scope);

}
