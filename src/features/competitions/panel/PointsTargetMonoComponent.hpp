#pragma once

#include "engine/scene/SceneObject.hpp"
#include "features/blackjack/IResourceViewForEffectsComponent.hpp"

namespace Features::Competitions {

// The picture on a competition's button, to which its points fly.
class PointsTargetMonoComponent final : public engine::Component,
                                        public BlackJack::IResourceViewForEffectsComponent {
public:
    engine::SceneObject& Target() const override { return *_target; }
    void Play() override {}
    void ForcePlay() override {}

private:
    engine::Ref<engine::SceneObject> _target;
    BOOST_DESCRIBE_CLASS(PointsTargetMonoComponent, (), (), (), (_target))
};

}
