#pragma once

#include "balance/TableContainer.hpp"
#include "engine/reflection/Describe.hpp"
#include "logging/Log.hpp"

#include <string>

namespace Features::Boosters {

// One type of a booster: how long it runs.
struct BoosterTimingData {
    std::string Type;
    int TimeInMinutes = 0;
};
BOOST_DESCRIBE_STRUCT(BoosterTimingData, (), (Type, TimeInMinutes))

// Cheaper buildings.
struct BuildersRushTypeData : BoosterTimingData {
    // Percent, by the building's index.
    std::vector<int> Discount;
};
BOOST_DESCRIBE_STRUCT(BuildersRushTypeData, (BoosterTimingData), (Discount))

// More coins.
struct GoldenMadnessSettingsData : BoosterTimingData {
    float RewardMultiplier = 1;
};
BOOST_DESCRIBE_STRUCT(GoldenMadnessSettingsData, (BoosterTimingData), (RewardMultiplier))

// The times of a booster's types, whatever else its table has.
class IBoosterTimings {
public:
    virtual ~IBoosterTimings() = default;
    // None when there is no such type.
    virtual const BoosterTimingData* Get(const std::string& type) const = 0;
};

template <class TypeData>
class BoosterTypeContainer final : public Balance::TableContainer<TypeData>, public IBoosterTimings {
public:
    explicit BoosterTypeContainer(std::vector<TypeData> rows)
        : Balance::TableContainer<TypeData>(this->LastOfEach(&TypeData::Type, std::move(rows))) {}

    const TypeData* Get(const std::string& type) const override {
        return this->FindBy(&TypeData::Type, type);
    }
    // The first type when there is none of this name. None only in an empty table.
    const TypeData* GetByType(const std::string& type) const {
        if (const TypeData* row = Get(type))
            return row;
        Log::Booster::Warn("Attempt to create booster with type {}", type);
        return this->Rows().empty() ? nullptr : &this->Rows().front();
    }
};

using BoosterTimingContainer = BoosterTypeContainer<BoosterTimingData>;
using BuildersRushTypeContainer = BoosterTypeContainer<BuildersRushTypeData>;
using GoldenMadnessSettingsContainer = BoosterTypeContainer<GoldenMadnessSettingsData>;

}
