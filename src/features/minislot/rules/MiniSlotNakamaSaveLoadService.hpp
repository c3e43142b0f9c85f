#pragma once

#include "features/globalevents/RunSaveLoadService.hpp"
#include "features/minislot/rules/MiniSlotSaveData.hpp"

namespace Features::MiniSlot {

// The stored object.
class MiniSlotNakamaSaveLoadService final : public GlobalEvents::RunSaveLoadService<MiniSlotStorageData> {
public:
    MiniSlotNakamaSaveLoadService() : RunSaveLoadService("Event", "MiniSlot") {}
};

}
