#pragma once

#include "features/globalevents/DefinitionContainer.hpp"
#include "features/globalevents/DefinitionData.hpp"
#include "rewards/kinds/MainRewardType.hpp"

#include <algorithm>

namespace Features::MagicNumber {

// A run: the total of a hand that scores, and what it needs and pays.
struct MagicNumberDefinitionData : GlobalEvents::DefinitionData {
    int Number = 0;
    std::string RulesType;
    std::string BundleRewardType;
};
BOOST_DESCRIBE_STRUCT(MagicNumberDefinitionData, (GlobalEvents::DefinitionData),
                      (Number, RulesType, BundleRewardType))

class MagicNumberDefinitionContainer final
    : public GlobalEvents::DefinitionContainer<MagicNumberDefinitionData> {
public:
    static constexpr const char* TableName = "MagicNumberEvent.MagicNumberGeneral";
    explicit MagicNumberDefinitionContainer(std::vector<MagicNumberDefinitionData> rows)
        : DefinitionContainer(LastOfEach(&MagicNumberDefinitionData::ID, std::move(rows))) {}
};

// The points that a number needs, before the kingdom's coefficient.
struct MagicNumberRulesData {
    std::string RulesType;
    int Number = 0;
    int MaxPoints = 0;
};
BOOST_DESCRIBE_STRUCT(MagicNumberRulesData, (), (RulesType, Number, MaxPoints))

class MagicNumberRulesContainer final : public Balance::TableContainer<MagicNumberRulesData> {
public:
    static constexpr const char* TableName = "MagicNumberEvent.MagicNumberRules";
    using TableContainer::TableContainer;
    // None without such a row.
    const MagicNumberRulesData* Get(const std::string& rulesType, int magicNumber) const;
};

// One reward of the bundle that a full bar pays.
struct MagicNumberRewardData {
    std::string BundleRewardType;
    Rewards::MainRewardType RewardType{};
    std::string Amount;
};
BOOST_DESCRIBE_STRUCT(MagicNumberRewardData, (), (BundleRewardType, RewardType, Amount))

class MagicNumberRewardContainer final : public Balance::TableContainer<MagicNumberRewardData> {
public:
    static constexpr const char* TableName = "MagicNumberEvent.MagicNumberRewards";
    using TableContainer::TableContainer;
    std::vector<MagicNumberRewardData> Get(const std::string& bundleRewardType) const {
        std::vector<MagicNumberRewardData> rows;
        std::ranges::copy_if(Rows(), std::back_inserter(rows), [&](const MagicNumberRewardData& row) {
            return row.BundleRewardType == bundleRewardType;
        });
        return rows;
    }
};

// How many more points a kingdom asks for.
struct MagicNumberMaxPontNetworkData {
    int KingdomLevel = 0;
    float CoefficientMaxPoints = 1;
};
BOOST_DESCRIBE_STRUCT(MagicNumberMaxPontNetworkData, (), (KingdomLevel, CoefficientMaxPoints))

class MagicNumberMaxPointNetworkContainer final
    : public Balance::TableContainer<MagicNumberMaxPontNetworkData> {
public:
    static constexpr const char* TableName = "MagicNumberEvent.Coefficient";
    static constexpr bool MayBeEmpty = false;
    explicit MagicNumberMaxPointNetworkContainer(std::vector<Row> rows)
        : TableContainer(LastOfEach(&Row::KingdomLevel, std::move(rows))) {}
    const MagicNumberMaxPontNetworkData& Get(int kingdomLevel) const {
        return NearestBy(&MagicNumberMaxPontNetworkData::KingdomLevel, kingdomLevel);
    }
};

}
