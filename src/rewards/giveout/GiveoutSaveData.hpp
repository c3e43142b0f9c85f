/*
 * Describes the saved list of rewards that still wait for payment, and the service that keeps it
 * under its own name.
 */
#pragma once

#include "rewards/giveout/StorageRewardData.hpp"
#include "savesystem/SaveLoadServiceBase.hpp"

namespace Rewards {

struct GiveoutSaveData {
    std::vector<StorageRewardData> Unpaid;
};
BOOST_DESCRIBE_STRUCT(GiveoutSaveData, (), (Unpaid))

class GiveoutSaveLoadService final : public SaveSystem::SaveLoadServiceBase<GiveoutSaveData> {
public:
    GiveoutSaveLoadService() : SaveLoadServiceBase("PlayerSaveData", "Giveout") {}
};

}
