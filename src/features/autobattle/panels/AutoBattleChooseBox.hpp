#pragma once

#include "engine/ui/Button.hpp"

namespace Features::AutoBattle {

// One of the boxes; its reward is seen before the choice.
class AutoBattleChooseBox final : public engine::Component {
public:
    engine::Ref<engine::Button> CollectButton;
    engine::Ref<engine::SceneObject> Target;

private:
    BOOST_DESCRIBE_CLASS(AutoBattleChooseBox, (), (CollectButton, Target), (), ())
};

}
