#pragma once

#include "engine/time/DateTime.hpp"
#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::RewardPacks {

// The last claim.
struct RewardPackSaveData {
    std::optional<std::string> id;
    engine::DateTime DateTime;        // the day, without its time
    std::vector<std::string> Earlier; // packs of the same day
};
BOOST_DESCRIBE_STRUCT(RewardPackSaveData, (), (id, DateTime, Earlier))

struct RewardPackStorageData {
    RewardPacks::RewardPackSaveData RewardPackSaveData;
};
BOOST_DESCRIBE_STRUCT(RewardPackStorageData, (), (RewardPackSaveData))

class RewardPackNakamaSaveLoadService final : public SaveSystem::SaveLoadServiceBase<RewardPackStorageData> {
public:
    RewardPackNakamaSaveLoadService() : SaveLoadServiceBase("RewardPackSaveData", "RewardPack") {}
};

}
