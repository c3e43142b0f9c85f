#pragma once

#include "engine/tasks/Task.hpp"
#include "foundation/values/MetaDataCreator.hpp"
#include "foundation/values/NotifiedProperty.hpp"

namespace Rewards {

class IShieldsService {
public:
    virtual ~IShieldsService() = default;
    virtual Foundation::IReadonlyProperty<std::int64_t>& Shields() = 0;
    virtual int MaxShield() const = 0;
    // Adds what there is room for.
    virtual engine::Task<> AddShields(std::int64_t count, Foundation::MetaData metaData) = 0;
    virtual engine::Task<> UpdateCurrentCountShields() = 0;
    virtual void Initialize() = 0;
    virtual engine::Task<> RemoveShields(std::int64_t count, Foundation::MetaData metaData) = 0;
};

}
