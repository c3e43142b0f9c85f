#pragma once

#include "features/kingdom/BiomeData.hpp"
#include "features/kingdom/IUpgradesSaveLoadService.hpp"

namespace Features::Kingdom {

struct BiomeStorageData {
    BiomeData Data;
};
BOOST_DESCRIBE_STRUCT(BiomeStorageData, (), (Data))

// Each step of a building stores this object together with its payment.
class UpgradeSaveLoadService final : public SaveSystem::SaveLoadServiceBase<BiomeStorageData>,
                                     public IUpgradesSaveLoadService {
public:
    // A step passes the queue, and must not be undone by what was saved before it.
    UpgradeSaveLoadService() : SaveLoadServiceBase("PlayerSaveData", "Upgrade", Foundation::Turn::Next) {}
};

}
