/*
 * Holds a group of chests, given in the scene data or through Initialize, and keeps the click
 * subscriptions for as long as the group is in use.
 */
#pragma once

#include "engine/base/Event.hpp"
#include "foundation/scene/Actor.hpp"

namespace Rewards {

// Lets only one of several chests show its list.
class ButtonClicksOnGiftRewardsSelectionObserverMonoComponent final : public engine::Component {
public:
    // The list is passed by value, so Initialize can move it back into the same field.
    void OnStarted() override { Initialize(_chestActors); }
    void Initialize(std::vector<engine::Ref<Foundation::Actor>> actors);
    void OnButtonClick(const engine::Ref<Foundation::Actor>& actor);

private:
    std::vector<engine::Ref<Foundation::Actor>> _chestActors;
    engine::Subscriptions _clicks;

    BOOST_DESCRIBE_CLASS(ButtonClicksOnGiftRewardsSelectionObserverMonoComponent, (), (), (), (_chestActors))
};

}
