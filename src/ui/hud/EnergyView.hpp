/*
 * Holds what a rolling energy number needs. OnStarted creates the count and then the subscription
 * that feeds it, and OnDestroyed ends both.
 */
#pragma once

#include "engine/drawing/Text.hpp"
#include "features/blackjack/energy/IEnergyService.hpp"
#include "ui/hud/MoneyByTimeIncrementation.hpp"

namespace Ui {

// The player's energy as a number.
class EnergyView final : public engine::Component {
public:
    void OnStarted() override;
    void OnDestroyed() override;

private:
    void SetEnergyText(std::int64_t count);
    void OnEnergyChanged(std::int64_t count);

    engine::Ref<engine::Text> _text;
    MoneyByTimeIncrementationConfig _moneyByTimeIncrementationConfig;
    engine::Inject<Features::BlackJack::IEnergyService> _energyService;
    engine::Share<MoneyByTimeIncrementation> _moneyByTimeIncrementation;
    engine::Subscription _energy;
    // The last value from the service, which is not the number on the screen while a roll is under
    // way.
    std::int64_t _currentEnergy = 0;

    BOOST_DESCRIBE_CLASS(EnergyView, (), (), (), (_text, _moneyByTimeIncrementationConfig))
};

}
