/*
 * Shows an energy bonus as a number with a plus sign, a particle burst and an animation clip. The
 * number is set first, then the effect is played.
 */
#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "ui/components/AnimationMonoComponent.hpp"

namespace Features::BlackJack {

// The energy that comes in place of shields for which there is no room.
class BlackJackEnergyBonusMonoComponent final : public engine::Component {
public:
    // A count of 5 reads "+5".
    void Initialize(std::int64_t rewardCount) { _countText->SetText("+" + std::to_string(rewardCount)); }
    // The returned task follows the clip only; the particles are started and not waited for.
    engine::Task<> PlayEffect(engine::CancellationToken token) {
        _startParticle->Play();
        return _animation->PlayAnimation(_clip, std::move(token));
    }

private:
    engine::Ref<engine::Text> _countText;
    engine::Ref<engine::ParticleSystem> _startParticle;
    engine::Ref<Ui::AnimationMonoComponent> _animation;
    engine::ClipHandle _clip;
    BOOST_DESCRIBE_CLASS(BlackJackEnergyBonusMonoComponent, (), (), (),
                         (_countText, _startParticle, _animation, _clip))
};

}
