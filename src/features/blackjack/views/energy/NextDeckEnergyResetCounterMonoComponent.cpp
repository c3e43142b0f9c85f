#include "features/blackjack/views/energy/NextDeckEnergyResetCounterMonoComponent.hpp"

#include <fmt/format.h>

namespace Features::BlackJack {

void NextDeckEnergyResetCounterMonoComponent::OnStarted() {
    _countdown.Start(*_energyService, [this](std::optional<std::int64_t> seconds) {
        seconds ? ShowTime(*seconds) : ShowFull();
    });
}

void NextDeckEnergyResetCounterMonoComponent::ShowTime(std::int64_t seconds) {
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
