#pragma once

#include "engine/animation/Curve.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "engine/templates/Templates.hpp"

namespace Features::Boosters {

// On the result of a bonus game that the booster pays more for: the golden deck springs up, flies into the
// sum and turns it to gold. The sum then counts up. The booster itself may have ended since the hand.
class GoldenMadnessGameModeMultiplierView final : public engine::Component {
public:
    engine::Task<> PlayAnimation();

private:
    engine::TemplateHandle _multiplierView;
    engine::Ref<engine::SceneObject> _spawnRoot;
    engine::Ref<engine::RectTransform> _startPoint, _endPoint, _coinsArea;
    engine::Curve _flyEndAnimationCurve, _scaleStartAnimationCurve;
    engine::Ref<engine::ParticleSystem> _hideParticleSystem;
    engine::Ref<engine::Text> _counterText;
    engine::TextStyle _goldenStyle;
    BOOST_DESCRIBE_CLASS(GoldenMadnessGameModeMultiplierView, (), (), (),
                         (_multiplierView, _spawnRoot, _startPoint, _endPoint, _coinsArea,
                          _flyEndAnimationCurve, _scaleStartAnimationCurve, _hideParticleSystem, _counterText,
                          _goldenStyle))
};

}
