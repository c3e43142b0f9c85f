#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/tasks/Task.hpp"

namespace Features::AutoBattle {

// The damage of a turn, large over the monsters.
class AutoBattleDamageNumAnimationMonoComponent final : public engine::Component {
public:
    void PlayNumberRootPump(std::int64_t damage);

private:
    engine::Ref<engine::Text> _text;
    BOOST_DESCRIBE_CLASS(AutoBattleDamageNumAnimationMonoComponent, (), (), (), (_text))
};

}
