#include "features/player/PlayerStatisticManipulateDataService.hpp"

namespace Features::Player {

using namespace engine;

Task<> PlayerStatisticManipulateDataService::Add(PlayerStatisticType statisticType, std::int64_t value) {
    _runtimeDataService->PlayerStatistics()[statisticType] += value;
    return _saveLoadService->Save();
}

}
