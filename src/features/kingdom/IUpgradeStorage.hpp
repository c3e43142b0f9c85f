#pragma once

#include "backend/UpdateWalletData.hpp"
#include "engine/tasks/Task.hpp"
#include "features/kingdom/BiomeData.hpp"
#include "foundation/values/NotifiedProperty.hpp"
#include "savesystem/SaveLoadServiceBase.hpp"

#include <cstdint>
#include <functional>
#include <optional>
#include <string>
#include <vector>

namespace Features::Kingdom {

// What the server does in the same call as a step of the buildings.
struct StepBooking {
    BackEnd::UpdateWalletData Purse;                // what the player pays and gets for it
    SaveSystem::ISaveLoadService* Record = nullptr; // that tells of it; saved as it is then
};

// Raises or breaks buildings; nothing when it isn't wanted any more.
using BuildingStep = std::function<std::optional<StepBooking>(BiomeData& buildings)>;

// The buildings of the current kingdom, as they are saved.
class IUpgradeStorage {
public:
    virtual ~IUpgradeStorage() = default;
    virtual BiomeData& Data() = 0;
    // How many buildings the player could upgrade or repair right now.
    virtual Foundation::IReadonlyProperty<int>& AvailableUpgrades() = 0;
    virtual Foundation::IReadonlyProperty<int>& CurrentUpgradesCount() = 0;
    virtual engine::Task<> Initialize() = 0;
    virtual engine::Task<> Save() = 0;
    // The server changes purse and buildings in one call, so whatever happens to the game, they agree. A step
    // is worked out when the one before it is answered. False when it isn't wanted then, when the player has
    // moved on to another kingdom or when the server refuses the payment: nothing has changed.
    virtual engine::Task<bool> TakeStep(BuildingStep step) = 0;
    virtual bool DataExist() const = 0;
    virtual BiomeData& GetUpgradeDataFor(int id) = 0;
    virtual engine::Task<> AddBiome(BiomeData biomeData) = 0;
    virtual engine::Task<> CleanupBiomesData() = 0;
    virtual engine::Task<> CheckBiomeBuildings() = 0;
    virtual engine::Task<> Broke(int buildIndex, std::string enemyUserId) = 0;
    virtual bool AllMaxLevel() const = 0;
    // Percent off, by the building's index; none while everything costs its full price.
    virtual Foundation::IProperty<std::vector<int>>& Discounts() = 0;
    virtual void UpdateCurrentUpgradesCount() = 0;
    virtual int GetUpgradesCount() const = 0;
    // In 64 bits: late kingdoms cost more than an int holds.
    virtual std::int64_t GetSumPriceUpgradesWhoDontBought(int countBoughtUpgrades) const = 0;
};

}
