#pragma once

#include "features/blackjack/energy/IEnergyService.hpp"

#include <functional>
#include <optional>

namespace Features::BlackJack {

// Follows the refill of energy that runs now, for whoever shows it.
class EnergyCountdown final {
public:
    // Seconds until the refill; none while there is enough energy.
    using Show = std::function<void(std::optional<std::int64_t> seconds)>;
    void Start(IEnergyService& energyService, Show show);
    void Stop();

private:
    using Refill = engine::Share<Foundation::DateTimeCounter>;
    void Follow(const Refill& refill);
    void ShowTime(engine::TimeSpan left) const;

    Show _show;
    Refill _refill;
    engine::Subscription _refills, _time;
};

}
