#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IResourceViewForEffectsComponent.hpp"
#include "presentation/sounds/ISoundsService.hpp"

namespace Features::AutoBattle {

// Jumps and is heard when folded cards land on the button.
class FoldEventButtonAnimationMonoComponent final : public engine::Component,
                                                    public BlackJack::IResourceViewForEffectsComponent {
public:
    engine::SceneObject& Target() const override { return _pumped->Holder(); }
    void Play() override { ForcePlay(); }
    void ForcePlay() override;

private:
    engine::Ref<engine::Transform> _pumped;
    Presentation::SoundsGroupName _soundsGroupName{};
    Presentation::AudioClipName _audioClipName{};
    engine::Tween _pump;
    engine::Inject<Presentation::ISoundsService> _soundsService;
    BOOST_DESCRIBE_CLASS(FoldEventButtonAnimationMonoComponent, (), (), (),
                         (_pumped, _soundsGroupName, _audioClipName))
};

}
