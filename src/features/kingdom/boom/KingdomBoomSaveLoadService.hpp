#pragma once

#include "features/globalevents/RunSaveLoadService.hpp"
#include "features/kingdom/boom/KingdomBoomSaveData.hpp"

namespace Features::Kingdom {

// The stored object.
class KingdomBoomSaveLoadService final : public GlobalEvents::RunSaveLoadService<KingdomBoomStorageData> {
public:
    KingdomBoomSaveLoadService() : RunSaveLoadService("Event", "KingdomBoom") {}
};

}
