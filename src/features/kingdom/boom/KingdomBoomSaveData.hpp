#pragma once

#include "features/globalevents/GameContentEntityNotifyData.hpp"

#include <string>

namespace Features::Kingdom {

struct KingdomBoomSaveData {
    std::string Id;  // of the run to which the rest belongs
    int Kingdom = 0; // the first that it can pay for; once it is claimed, that of the next run
    bool IsClaimed = false;
    GlobalEvents::GameContentEntityNotifyData GameContentEntityNotifyData;
};
BOOST_DESCRIBE_STRUCT(KingdomBoomSaveData, (), (Id, Kingdom, IsClaimed, GameContentEntityNotifyData))

struct KingdomBoomStorageData {
    KingdomBoomSaveData StorageData;
};
BOOST_DESCRIBE_STRUCT(KingdomBoomStorageData, (), (StorageData))

}
