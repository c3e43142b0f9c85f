#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/energy/IEnergyService.hpp"

namespace Features::BlackJack {

// Tells when the next energy comes, and how much of it.
class NextDeckEnergyResetCounterMonoComponent final : public engine::Component {
public:
    void OnStarted() override;
    void OnDestroyed() override;

private:
    using Countdown = engine::Share<Foundation::DateTimeCounter>;
    void Follow(const Countdown& countdown);
    void ShowTime(engine::TimeSpan left);
    void ShowFull();

    engine::Ref<engine::Text> _timerText;
    // Beside the time, on panels that offer another way to energy too.
    engine::Ref<engine::Text> _orText;
    float _textSize = 3;
    std::string _energyWord;
    Countdown _countdown;
    engine::Subscription _countdowns, _time;
    engine::Inject<IEnergyService> _energyService;
    BOOST_DESCRIBE_CLASS(NextDeckEnergyResetCounterMonoComponent, (), (), (),
                         (_timerText, _orText, _textSize, _energyWord))
};

}
