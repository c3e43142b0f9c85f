#pragma once

#include "features/player/IPlayerStatisticNakamaSaveLoadService.hpp"
#include "features/player/PlayerStatisticType.hpp"

#include <map>

namespace Features::Player {

struct PlayerStatisticStorageSaveData {
    std::map<PlayerStatisticType, std::int64_t> PlayerStatisticData;
    std::int64_t ReachedLevel = 0;
};
BOOST_DESCRIBE_STRUCT(PlayerStatisticStorageSaveData, (), (PlayerStatisticData, ReachedLevel))

class PlayerStatisticNakamaSaveLoadService final
    : public SaveSystem::SaveLoadServiceBase<PlayerStatisticStorageSaveData>,
      public IPlayerStatisticNakamaSaveLoadService {
public:
    PlayerStatisticNakamaSaveLoadService() : SaveLoadServiceBase("PlayerSaveData", "Statistic") {}
};

}
