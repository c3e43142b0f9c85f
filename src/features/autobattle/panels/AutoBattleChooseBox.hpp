#pragma once

#include "engine/particles/ParticleSystem.hpp"
#include "engine/ui/Button.hpp"

namespace Features::AutoBattle {

// One of the boxes; its reward is seen before the choice.
class AutoBattleChooseBox final : public engine::Component {
public:
    engine::Ref<engine::Button> CollectButton;
    engine::Ref<engine::SceneObject> Target;
    // It leaps up, and its reward out of it.
    engine::Task<> Open(engine::CancellationToken token);
    // It makes room for the chosen one.
    void Leave();

private:
    engine::Ref<engine::Image> _box;
    engine::SpriteHandle _openBox;
    engine::Ref<engine::ParticleSystem> _stars;
    BOOST_DESCRIBE_CLASS(AutoBattleChooseBox, (), (CollectButton, Target), (), (_box, _openBox, _stars))
};

}
