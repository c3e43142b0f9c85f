#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/drawing/WorldText.hpp"
#include "features/blackjack/views/energy/EnergyCountdown.hpp"

namespace Features::BlackJack {

// Covers a deck that nobody can draw from, and tells when and how much energy comes.
class DeckRest final : public engine::Component {
public:
    void SetResting(bool isResting);

    void OnCreated() override { SetAlpha(0); }
    void OnStarted() override;
    void OnDestroyed() override { _countdown.Stop(); }

private:
    void ShowTime();
    void SetAlpha(float share);

    engine::Ref<engine::SpriteRenderer> _shade, _sign;
    engine::Ref<engine::WorldText> _amount, _time;
    // What lures the player to tap the deck.
    std::vector<engine::Ref<engine::SpriteRenderer>> _invitation;
    float _shadeAlpha = 0.98f;
    bool _isResting = false;
    std::int64_t _seconds = 0;
    engine::Tween _fade;
    EnergyCountdown _countdown;
    engine::Inject<IEnergyService> _energyService;
    BOOST_DESCRIBE_CLASS(DeckRest, (), (), (), (_shade, _sign, _amount, _time, _invitation, _shadeAlpha))
};

}
