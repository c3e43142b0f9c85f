#pragma once

#include "features/globalevents/RunSaveLoadService.hpp"
#include "features/plinko/rules/PlinkoSaveData.hpp"

namespace Features::Plinko {

// The stored object.
class PlinkoNakamaSaveLoadService final : public GlobalEvents::RunSaveLoadService<PlinkoStorageData> {
public:
    PlinkoNakamaSaveLoadService() : RunSaveLoadService("Event", "Plinko") {}
};

}
