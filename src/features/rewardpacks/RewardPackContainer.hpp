#pragma once

#include "features/globalevents/DefinitionContainer.hpp"
#include "features/globalevents/DefinitionData.hpp"
#include "rewards/kinds/MainRewardType.hpp"

namespace Features::RewardPacks {

struct RewardPackData : GlobalEvents::DefinitionData {
    Rewards::MainRewardType Type{};
    std::string Value;
};
BOOST_DESCRIBE_STRUCT(RewardPackData, (GlobalEvents::DefinitionData), (Type, Value))

class RewardPackContainer final : public GlobalEvents::DefinitionContainer<RewardPackData> {
public:
    static constexpr const char* TableName = "RewardPacks.Packs";

    explicit RewardPackContainer(std::vector<RewardPackData> rows)
        : DefinitionContainer(OneOfEach(TableName, &RewardPackData::ID, std::move(rows))) {}
};

}
