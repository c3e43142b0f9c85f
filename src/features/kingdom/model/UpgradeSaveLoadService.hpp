#pragma once

#include "features/kingdom/BiomeData.hpp"
#include "features/kingdom/IUpgradesSaveLoadService.hpp"

namespace Features::Kingdom {

struct BiomeStorageData {
    BiomeData Data;
};
BOOST_DESCRIBE_STRUCT(BiomeStorageData, (), (Data))

// The game server raises a building in this object together with its payment.
class UpgradeSaveLoadService final : public SaveSystem::SaveLoadServiceBase<BiomeStorageData>,
                                     public IUpgradesSaveLoadService {
public:
    // The next payment must find the buildings stored.
    UpgradeSaveLoadService() : SaveLoadServiceBase("PlayerSaveData", "Upgrade", Foundation::Turn::Next) {}
};

}
