#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "engine/ui/TapArea.hpp"
#include "ui/components/ClicksHandler.hpp"

namespace Features::Plinko {

// A button from which a ball is dropped, with its sign on the frame above.
class PlinkoTargetViewMonoComponent final : public engine::Component {
public:
    engine::Event<> Tapped;

    // Ready for a tap, or deaf; grey when it isn't lit. One that is both glitters from time to time.
    void SetReady(bool isReady, bool isLit);
    // Lit: a tap is followed as soon as it is ready.
    void SetReadySoon();
    void PlayIdleParticle(float delay);
    // Its ball falls: the sign lights up.
    void RunBallAnimation();
    void PlaySign();

    void OnStarted() override;

private:
    engine::Task<> Tap();

    engine::Ref<Ui::ClicksHandler> _clicksHandler;
    engine::Ref<engine::TapArea> _tapArea;
    engine::Ref<engine::SpriteRenderer> _disableButtonView; // lies over the green one
    engine::Ref<engine::SpriteRenderer> _ball;
    engine::Ref<engine::SpriteRenderer> _litSign;
    engine::Ref<engine::ParticleSystem> _startingEffectParticle;
    engine::Ref<engine::ParticleSystem> _idleEffectParticle;
    bool _isReady = false;
    engine::Tween _signTween;
    engine::Subscription _taps;

    BOOST_DESCRIBE_CLASS(PlinkoTargetViewMonoComponent, (), (), (),
                         (_clicksHandler, _tapArea, _disableButtonView, _ball, _litSign,
                          _startingEffectParticle, _idleEffectParticle))
};

}
