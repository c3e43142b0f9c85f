#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/drawing/WorldText.hpp"
#include "engine/particles/ParticleSystem.hpp"

namespace Features::BlackJack {

// The mark of the highest bet.
class NextDeckMaxMultiplierViewMonoComponent final : public engine::Component {
public:
    engine::Task<> Show();
    engine::Task<> Hide();

    void OnCreated() override;

private:
    void SetAlpha(float alpha);
    engine::Tween FadeTo(float alpha, double seconds);

    engine::Ref<engine::SpriteRenderer> _maxBet;
    engine::Ref<engine::WorldText> _maxBetText;
    engine::Ref<engine::ParticleSystem> _effect;
    engine::Tween _fade;
    bool _isActive = false;
    BOOST_DESCRIBE_CLASS(NextDeckMaxMultiplierViewMonoComponent, (), (), (), (_maxBet, _maxBetText, _effect))
};

}
