#include "features/blackjack/views/energy/BlackJackEnergyViewMonoComponent.hpp"

#include <algorithm>

namespace Features::BlackJack {

using namespace engine;

void BlackJackEnergyViewMonoComponent::OnStarted() {
    _fillBarHorizontal = Ui::FillBarHorizontal(_fillBarImage);
    _fillBarHorizontal.Initialize();
    _progressBarLightEffect = Ui::ProgressBarLightEffect(_barLightEffectImage);
    _progressBarLightEffect.Initialize(0.65f);
    _subscriptions += _energyService->Energy().OnValueChanged(
        [this](const std::int64_t& energy) { OnEnergyChanged(energy); });
    _subscriptions += _wallet->Crown.Balance.OnValueChanged(
        [this](std::int64_t) { ShowAtOnce(); }); // there may be more room, or less
    ShowAtOnce();
}

void BlackJackEnergyViewMonoComponent::OnDestroyed() {
    _count.Kill();
    _subscriptions.Clear();
}

void BlackJackEnergyViewMonoComponent::ShowAtOnce() {
    _count.Kill();
    SetText(_energyService->Energy().Value());
    _fillBarHorizontal.SetBarSizeFromNormalized(FillFor(_currentEnergy), 0);
}

void BlackJackEnergyViewMonoComponent::SetText(std::int64_t energy) {
    _currentEnergy = energy;
    _energyText->SetText(std::to_string(energy) + "/" + std::to_string(_energyService->MaxEnergy()));
    _countdown->SetActive(energy > 0); // without energy the deck shows it
}

float BlackJackEnergyViewMonoComponent::FillFor(std::int64_t energy) const {
    const std::int64_t maximum = std::max<std::int64_t>(_energyService->MaxEnergy(), 1);
    return std::clamp(float(energy) / float(maximum), 0.0f, 1.0f);
}

void BlackJackEnergyViewMonoComponent::OnEnergyChanged(std::int64_t energy) {
    _count.Kill();
    if (energy < _currentEnergy)
        SetText(energy);
    else {
        CountUpTo(energy);
        _progressBarLightEffect.PlayEffect(_countTime * 0.8f);
    }
    _fillBarHorizontal.SetBarSizeFromNormalized(FillFor(energy), 0.15f);
}

void BlackJackEnergyViewMonoComponent::CountUpTo(std::int64_t energy) {
    _count = CountTo(_currentEnergy, energy, _countTime, [this](std::int64_t value) { SetText(value); })
                 .SetEase(Ease::Linear)
                 .LinkTo(Holder());
}

}
