#pragma once

#include "engine/ui/Button.hpp"
#include "foundation/scene/Actor.hpp"

namespace Rewards {

// Opens a chest's list with one tap on the chest and closes it with the next.
class ChestActorClicksObserverMonoComponent final : public engine::Component {
public:
    bool Opened = false;

    void OnStarted() override;
    void Show();
    void Hide();
    void ButtonClick() { Opened ? Hide() : Show(); }

private:
    engine::Ref<engine::Button> _button;
    engine::Ref<Foundation::Actor> _actor;
    engine::Subscription _click;

    BOOST_DESCRIBE_CLASS(ChestActorClicksObserverMonoComponent, (), (), (), (_button, _actor))
};

}
