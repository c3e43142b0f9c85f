#pragma once

#include "engine/time/DateTime.hpp"
#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::RewardPacks {

struct RewardPackClaim {
    std::string id;
    engine::DateTime DateTime; // the day, without its time
    bool operator==(const RewardPackClaim&) const = default;
};
BOOST_DESCRIBE_STRUCT(RewardPackClaim, (), (id, DateTime))

// The last claim, and those before it: a flight west brings their day back.
struct RewardPackSaveData {
    std::optional<std::string> id;
    engine::DateTime DateTime;
    std::vector<std::string> Earlier; // packs of the same day, in older records
    std::vector<RewardPackClaim> Claims;
};
BOOST_DESCRIBE_STRUCT(RewardPackSaveData, (), (id, DateTime, Earlier, Claims))

struct RewardPackStorageData {
    RewardPacks::RewardPackSaveData RewardPackSaveData;
};
BOOST_DESCRIBE_STRUCT(RewardPackStorageData, (), (RewardPackSaveData))

class RewardPackNakamaSaveLoadService final : public SaveSystem::SaveLoadServiceBase<RewardPackStorageData> {
public:
    RewardPackNakamaSaveLoadService() : SaveLoadServiceBase("RewardPackSaveData", "RewardPack") {}
};

}
