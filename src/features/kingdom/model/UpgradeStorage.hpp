#pragma once

#include "backend/INakamaService.hpp"
#include "features/kingdom/IBiomeInformant.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "features/kingdom/model/UpgradeSaveLoadService.hpp"
#include "foundation/tasks/SoloThread.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Features::Kingdom {

class UpgradeStorage final : public engine::Object,
                             public IUpgradeStorage,
                             public SaveSystem::ISaveReader<BiomeStorageData>,
                             public SaveSystem::ISaveWriter<BiomeStorageData> {
public:
    BiomeData& Data() override { return _data; }
    Foundation::IReadonlyProperty<int>& AvailableUpgrades() override { return _availableUpgrades; }
    Foundation::IReadonlyProperty<int>& CurrentUpgradesCount() override { return _currentUpgradesCount; }
    engine::Task<> Initialize() override;
    engine::Task<> Save() override;
    engine::Task<bool> TakeStep(BuildingStep step) override;
    // The buildings of another kingdom don't count: the game may have ended on the way to the next one.
    bool DataExist() const override;
    BiomeData& GetUpgradeDataFor(int) override { return _data; }
    engine::Task<> AddBiome(BiomeData biomeData) override;
    engine::Task<> CleanupBiomesData() override;
    engine::Task<> CheckBiomeBuildings() override;
    engine::Task<> Broke(int buildIndex, std::string enemyUserId) override;
    bool AllMaxLevel() const override { return DataExist() && _data.IsMaxLevel(); }
    Foundation::IProperty<std::vector<int>>& Discounts() override { return _discounts; }
    void UpdateCurrentUpgradesCount() override;
    int GetUpgradesCount() const override;
    std::int64_t GetSumPriceUpgradesWhoDontBought(int countBoughtUpgrades) const override;

    void ReadSave(const BiomeStorageData* data) override { _data = data ? data->Data : BiomeData(); }
    void WriteSave(BiomeStorageData& saveData) override { saveData.Data = _data; }

private:
    // With the prices of this moment.
    void UpdateAvailable();
    float PriceMultiplierOf(int buildingIndex) const;

    BiomeData _data;
    // Steps and saves follow each other, since each stores all buildings.
    engine::Share<Foundation::SoloThread> _steps = engine::Make<Foundation::SoloThread>();
    Foundation::NotifiedProperty<int> _availableUpgrades;
    Foundation::NotifiedProperty<int> _currentUpgradesCount;
    Foundation::NotifiedProperty<std::vector<int>> _discounts;
    engine::Subscriptions _subscriptions;
    engine::Inject<IBiomeService> _biomeService;
    engine::Inject<IBiomeInformant> _biomeInformant;
    engine::Inject<IUpgradesSaveLoadService> _saveLoadService;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<BackEnd::INakamaService> _nakamaService;
};

}
