#pragma once

#include "features/globalevents/GameContentEntityNotifyData.hpp"

#include <string>

namespace Features::Kingdom {

struct KingdomBoomSaveData {
    std::string Id;  // of the run to which the rest belongs
    int Kingdom = 0; // in which the player was when it began
    bool IsClaimed = false;
    GlobalEvents::GameContentEntityNotifyData GameContentEntityNotifyData;
};
BOOST_DESCRIBE_STRUCT(KingdomBoomSaveData, (), (Id, Kingdom, IsClaimed, GameContentEntityNotifyData))

struct KingdomBoomStorageData {
    KingdomBoomSaveData StorageData;
};
BOOST_DESCRIBE_STRUCT(KingdomBoomStorageData, (), (StorageData))

}
