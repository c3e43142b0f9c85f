#pragma once

#include "engine/animation/Tween.hpp"
#include "features/blackjack/IResourceViewForEffectsComponent.hpp"

namespace Features::AutoBattle {

// Jumps when folded cards land on the button.
class FoldEventButtonAnimationMonoComponent final : public engine::Component,
                                                    public BlackJack::IResourceViewForEffectsComponent {
public:
    engine::SceneObject& Target() const override { return _pumped->Holder(); }
    void Play() override { ForcePlay(); }
    void ForcePlay() override;

private:
    engine::Ref<engine::Transform> _pumped;
    engine::Tween _pump;
    BOOST_DESCRIBE_CLASS(FoldEventButtonAnimationMonoComponent, (), (), (), (_pumped))
};

}
