#pragma once

#include "engine/tasks/Task.hpp"
#include "foundation/values/MetaDataCreator.hpp"
#include "foundation/values/NotifiedProperty.hpp"

namespace Rewards {

class ICountBuildingsService {
public:
    virtual ~ICountBuildingsService() = default;
    virtual Foundation::IReadonlyProperty<std::int64_t>& Crowns() = 0;
    // A negative count takes crowns away; more than there are takes none.
    virtual engine::Task<> AddCrowns(std::int64_t starsCount, Foundation::MetaData metaData) = 0;
    virtual engine::Task<> Update() = 0;
};

}
