/*
 * Shows the energy at once on start and rolls to each later value through a
 * MoneyByTimeIncrementation, which writes back through SetEnergyText.
 */
#include "ui/hud/EnergyView.hpp"

#include "foundation/text/TextToLettersConverter.hpp"

namespace Ui {

using namespace engine;

void EnergyView::OnStarted() {
    // Made before the subscription, whose handler uses it.
    _moneyByTimeIncrementation = Make<MoneyByTimeIncrementation>(
        _moneyByTimeIncrementationConfig, [this](std::int64_t count) { SetEnergyText(count); });
    _currentEnergy = _energyService->Energy();
    _energy = _energyService->Energy().OnValueChanged([this](std::int64_t count) { OnEnergyChanged(count); });
    SetEnergyText(_currentEnergy);
}

void EnergyView::OnEnergyChanged(std::int64_t count) {
    // The old target starts the next roll, even if the number was still on its way: 100 to 150 and
    // then 170 gives 151 up to 170.
    _moneyByTimeIncrementation->ChangeRewardTextAnimated(std::exchange(_currentEnergy, count), count);
}

void EnergyView::SetEnergyText(std::int64_t count) {
    _text->SetText(Foundation::TextToLettersConverter::FormatWithSpace(count));
}

void EnergyView::OnDestroyed() {
    _energy = {};
    // Empty if the view is destroyed before it has started.
    if (_moneyByTimeIncrementation)
        _moneyByTimeIncrementation->Cleanup();
}

}
