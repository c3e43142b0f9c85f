#pragma once

#include "features/globalevents/DefinitionContainer.hpp"
#include "features/globalevents/DefinitionData.hpp"
#include "rewards/kinds/MainRewardType.hpp"

namespace Features::Kingdom {

struct KingdomBoomDefinitionData : GlobalEvents::DefinitionData {
    std::string RewardsBundleId;
};
BOOST_DESCRIBE_STRUCT(KingdomBoomDefinitionData, (GlobalEvents::DefinitionData), (RewardsBundleId))

class KingdomBoomDefinitionContainer final
    : public GlobalEvents::DefinitionContainer<KingdomBoomDefinitionData> {
public:
    static constexpr const char* TableName = "KingdomBoom.Definition";
    using DefinitionContainer::DefinitionContainer;
};

// What a finished kingdom pays, beside its own reward.
struct KingdomBoomRewardBundlesData {
    std::string Id;
    Rewards::MainRewardType Type_1{};
    std::string Value_1;
    Rewards::MainRewardType Type_2{};
    std::string Value_2;
    Rewards::MainRewardType Type_3{};
    std::string Value_3;
};
BOOST_DESCRIBE_STRUCT(KingdomBoomRewardBundlesData, (),
                      (Id, Type_1, Value_1, Type_2, Value_2, Type_3, Value_3))

class KingdomBoomRewardBundlesContainer final : public Balance::TableContainer<KingdomBoomRewardBundlesData> {
public:
    static constexpr const char* TableName = "KingdomBoom.RewardBundles";
    using TableContainer::TableContainer;
    const KingdomBoomRewardBundlesData* Get(const std::string& id) const {
        return FindLastBy(&KingdomBoomRewardBundlesData::Id, id);
    }
};

}
