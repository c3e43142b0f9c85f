#include "features/blackjack/views/energy/NextDeckEnergyResetCounterMonoComponent.hpp"

#include <fmt/format.h>

#include <algorithm>

namespace Features::BlackJack {

using namespace engine;

void NextDeckEnergyResetCounterMonoComponent::OnStarted() {
    auto& countdown = _energyService->DateTimeCounter();
    _countdowns = countdown.OnValueChanged([this](const Countdown& now) { Follow(now); });
    Follow(countdown.Value());
}

void NextDeckEnergyResetCounterMonoComponent::OnDestroyed() {
    _countdowns = {};
    _time = {};
}

void NextDeckEnergyResetCounterMonoComponent::Follow(const Countdown& countdown) {
    _time = {};
    _countdown = countdown;
    if (!_countdown)
        return ShowFull();
    _time = _countdown->Time.OnValueChanged([this](const TimeSpan& left) { ShowTime(left); });
    ShowTime(_countdown->Time.Value());
}

void NextDeckEnergyResetCounterMonoComponent::ShowTime(TimeSpan left) {
    // The server's clock may be past the end before the refill arrives.
    const auto seconds = std::max<std::int64_t>(std::chrono::floor<std::chrono::seconds>(left).count(), 0);
    _timerText->SetText(fmt::format("+{0} {1} <size={2}>in</size> {3:02}:{4:02}:{5:02}",
                                    _energyService->EnergyForTimer(), _energyWord, _textSize,
                                    seconds / 3600 % 24, seconds / 60 % 60, seconds % 60));
}

void NextDeckEnergyResetCounterMonoComponent::ShowFull() {
    _timerText->SetText(_orText ? "" : "Full");
    if (_orText)
        _orText->SetText("");
}

}
