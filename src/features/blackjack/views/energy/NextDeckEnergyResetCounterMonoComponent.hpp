#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/views/energy/EnergyCountdown.hpp"

namespace Features::BlackJack {

// Tells when the next energy comes, and how much of it.
class NextDeckEnergyResetCounterMonoComponent final : public engine::Component {
public:
    void OnStarted() override;
    void OnDestroyed() override { _countdown.Stop(); }

private:
    void ShowTime(std::int64_t seconds);
    void ShowFull();

    engine::Ref<engine::Text> _timerText;
    // Beside the time, on panels that offer another way to energy too.
    engine::Ref<engine::Text> _orText;
    float _textSize = 3;
    std::string _energyWord;
    EnergyCountdown _countdown;
    engine::Inject<IEnergyService> _energyService;
    BOOST_DESCRIBE_CLASS(NextDeckEnergyResetCounterMonoComponent, (), (), (),
                         (_timerText, _orText, _textSize, _energyWord))
};

}
