#pragma once

#include "engine/tasks/Task.hpp"
#include "foundation/values/DateTimeCounter.hpp"
#include "foundation/values/MetaDataCreator.hpp"

namespace Features::BlackJack {

// Energy pays for draws and comes back with time while there is less than the player can hold.
class IEnergyService {
public:
    virtual ~IEnergyService() = default;
    virtual Foundation::IReadonlyProperty<std::int64_t>& Energy() = 0;
    // These end when the server has answered. False when there is not enough to take away; nothing changes
    // then. A refusal of the server raises Rewards::WalletRefusedError.
    virtual engine::Task<bool> AddEnergy(std::int64_t count, Foundation::MetaData metaData) = 0;
    virtual engine::Task<bool> RemoveEnergy(std::int64_t count, Foundation::MetaData metaData) = 0;
    virtual std::int64_t MaxEnergy() const = 0;
    virtual std::int64_t EnergyForReward() const = 0;
    // The running refill; none while there is enough energy.
    virtual Foundation::NotifiedProperty<engine::Share<Foundation::DateTimeCounter>>& DateTimeCounter() = 0;
    // What one refill brings.
    virtual std::int64_t EnergyForTimer() const = 0;
    virtual engine::Task<> Initialize() = 0;
    virtual engine::Task<> AddEnergyFromRewardAds() = 0;
    virtual engine::Task<> Set(int count, Foundation::MetaData create) = 0;
};

}
