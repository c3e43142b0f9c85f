#include "features/blackjack/views/energy/EnergyCountdown.hpp"

namespace Features::BlackJack {

using namespace engine;

void EnergyCountdown::Start(IEnergyService& energyService, Show show) {
    _show = std::move(show);
    auto& refill = energyService.DateTimeCounter();
    _refills = refill.OnValueChanged([this](const Refill& now) { Follow(now); });
    Follow(refill.Value());
}

void EnergyCountdown::Stop() {
    _refills = {};
    _time = {};
}

void EnergyCountdown::Follow(const Refill& refill) {
    _time = {};
    _refill = refill;
    if (!_refill)
        return _show(std::nullopt);
    _time = _refill->Time.OnValueChanged([this](const TimeSpan& left) { ShowTime(left); });
    ShowTime(_refill->Time.Value());
}

void EnergyCountdown::ShowTime(TimeSpan left) const {
    // The server's clock may be past the end before the refill arrives.
    _show(std::max<std::int64_t>(std::chrono::floor<std::chrono::seconds>(left).count(), 0));
}

}
