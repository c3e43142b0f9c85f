#pragma once

#include "engine/templates/Templates.hpp"
#include "foundation/scene/Actor.hpp"
#include "rewards/GiftType.hpp"

#include <map>

namespace Rewards {

// Puts up the box out of which rewards come.
class GiftRewardAnimationMonoComponent final : public engine::Component {
public:
    // None, with a line in the log, for a type without a box.
    engine::Ref<Foundation::Actor> SpawnReward(GiftType giftType) const;

private:
    std::map<GiftType, engine::TemplateHandle> _rewardBoxes;
    engine::Ref<engine::SceneObject> _root;

    BOOST_DESCRIBE_CLASS(GiftRewardAnimationMonoComponent, (), (), (), (_rewardBoxes, _root))
};

}
