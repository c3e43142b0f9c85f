#pragma once

#include "features/boosters/IBoosterSaveLoadService.hpp"
#include "features/boosters/kinds/BoosterType.hpp"
#include "foundation/values/Moment.hpp"

#include <map>

namespace Features::Boosters {

struct BoosterStorageData {
    // When the running boosters end.
    std::map<BoosterType, Foundation::Moment> BoostersData;
    // When they were given. Older records have only their ends.
    std::map<BoosterType, Foundation::Moment> Starts;
    std::map<BoosterType, std::string> BoosterTypeNames;
    // Of the last activations, each of which takes effect once.
    std::vector<std::string> GivenIds;
};
BOOST_DESCRIBE_STRUCT(BoosterStorageData, (), (BoostersData, Starts, BoosterTypeNames, GivenIds))

class BoosterSaveLoadService final : public SaveSystem::SaveLoadServiceBase<BoosterStorageData>,
                                     public IBoosterSaveLoadService {
public:
    BoosterSaveLoadService() : SaveLoadServiceBase("Game", "Boosters") {}
};

}
