#include "features/plinko/rules/PlinkoMultiplyBallsService.hpp"

namespace Features::Plinko {

namespace {

constexpr int lowestMaxBet = 2;

}

std::int64_t PlinkoMultiplyBallsService::Balls() const {
    const Rewards::Account* balls = _wallet->EventAccount();
    return balls ? balls->Balance.Value() : 0;
}

bool PlinkoMultiplyBallsService::IsMaxBet() const {
    return _indexMultiplier >= std::max(Steps().HighestFor(Balls()), lowestMaxBet);
}

void PlinkoMultiplyBallsService::IncrementValue() { SetStep(Steps().StepUp(_indexMultiplier, Balls())); }

bool PlinkoMultiplyBallsService::UpdateValue() {
    const bool paid = CanDrop();
    SetStep(Steps().Fit(_indexMultiplier, Balls()));
    return paid;
}

void PlinkoMultiplyBallsService::Choose(int balls) {
    const auto& steps = Steps().Rows();
    const auto step = std::ranges::find(steps, balls, &PlinkoMultipliersData::Multiplier);
    SetStep(step == steps.end() ? 0 : int(step - steps.begin()));
}

void PlinkoMultiplyBallsService::SetStep(int step) {
    _indexMultiplier = step;
    OnUpdateValue.Raise();
}

}
