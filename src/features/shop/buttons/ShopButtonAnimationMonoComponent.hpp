#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "presentation/effects/IEffectsService.hpp"

namespace Features::Shop {

// How a buy button of an offer answers: a lock that rattles or springs open, a tick that takes its place.
class ShopButtonAnimationMonoComponent final : public engine::Component {
public:
    void PlayLockPump();
    void PlayClaim();
    // Ends when the lock is gone.
    engine::Task<> PlayUnlock();

private:
    engine::Ref<engine::RectTransform> _lockIcon, _mainRoot;
    engine::Ref<engine::CanvasGroup> _checkMark;
    float _scaleDuration = 0.2f;
    float _swingDuration = 0.4f;
    float _scaleMultiplier = 1.1f;
    float _swingStrength = 10;
    float _offDuration = 0.16f;
    float _onDuration = 0.24f;
    engine::Inject<Presentation::IEffectsService> _effectsService;

    BOOST_DESCRIBE_CLASS(ShopButtonAnimationMonoComponent, (), (), (),
                         (_lockIcon, _mainRoot, _checkMark, _scaleDuration, _swingDuration, _scaleMultiplier,
                          _swingStrength, _offDuration, _onDuration))
};

}
