#pragma once

#include "engine/animation/Curve.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/templates/Templates.hpp"
#include "features/boosters/IGlobalBoosterService.hpp"

namespace Features::Boosters {

// On the result of a bonus game: the golden deck springs up, flies into the sum and turns it to gold. The sum
// then counts up to what the booster makes of it.
class GoldenMadnessGameModeMultiplierView final : public engine::Component {
public:
    void OnStarted() override;
    // At once without the booster.
    engine::Task<> PlayAnimation();

private:
    engine::TemplateHandle _multiplierView;
    engine::Ref<engine::SceneObject> _spawnRoot;
    engine::Ref<engine::RectTransform> _startPoint, _endPoint, _coinsArea;
    engine::Curve _flyEndAnimationCurve, _scaleStartAnimationCurve;
    engine::Ref<engine::ParticleSystem> _hideParticleSystem;
    engine::Ref<engine::Text> _counterText;
    engine::TextStyle _goldenStyle;
    engine::Ref<engine::RectTransform> _goldenDeck;
    engine::Inject<IGlobalBoosterService> _globalBoosterService;
    BOOST_DESCRIBE_CLASS(GoldenMadnessGameModeMultiplierView, (), (), (),
                         (_multiplierView, _spawnRoot, _startPoint, _endPoint, _coinsArea,
                          _flyEndAnimationCurve, _scaleStartAnimationCurve, _hideParticleSystem, _counterText,
                          _goldenStyle))
};

}
