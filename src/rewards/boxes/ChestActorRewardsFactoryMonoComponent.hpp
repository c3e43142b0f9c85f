#pragma once

#include "engine/config/Config.hpp"
#include "engine/templates/Templates.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Rewards {

// The small views in a chest's list.
struct ChestActorConfig {
    static constexpr const char* FileName = "rewards/ChestActorConfig";

    engine::TemplateHandle EnergyActorView, MoneyActorView, EventRewardView, BoosterView, ChestView;
    // Between two views; there may be none.
    engine::TemplateHandle PlusPrefab;
};
BOOST_DESCRIBE_STRUCT(ChestActorConfig, (),
                      (EnergyActorView, MoneyActorView, EventRewardView, BoosterView, ChestView, PlusPrefab))

// Writes what a chest holds into its list.
class ChestActorRewardsFactoryMonoComponent final : public engine::Component {
public:
    // Raises std::invalid_argument for a reward that chests don't hold.
    void SpawnRewards(const RewardsList& rewards) const;

private:
    const engine::TemplateHandle& ViewFor(const SharedReward& reward) const;

    engine::Ref<engine::SceneObject> _root;
    engine::Config<ChestActorConfig> _chestActorConfig;

    BOOST_DESCRIBE_CLASS(ChestActorRewardsFactoryMonoComponent, (), (), (), (_root))
};

}
