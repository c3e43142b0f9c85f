#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/energy/IEnergyService.hpp"

namespace Features::BlackJack {

// Shows a deck that nobody can draw from: it lies in the shade and asks for energy.
class DeckRest final : public engine::Component {
public:
    void OnStarted() override;

private:
    void ShowState();

    engine::Ref<engine::SpriteRenderer> _shade, _sign;
    float _shadeAlpha = 0.6f;
    bool _isResting = false;
    engine::Tween _fade;
    engine::Subscription _energy;
    engine::Inject<IEnergyService> _energyService;
    BOOST_DESCRIBE_CLASS(DeckRest, (), (), (), (_shade, _sign, _shadeAlpha))
};

}
