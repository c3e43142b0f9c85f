#include "features/plinko/rules/PlinkoRound.hpp"

#include <cmath>
#include <fmt/format.h>

namespace Features::Plinko {

using namespace engine;
using Foundation::MetaDataCreator;

namespace {

// What rounding leaves of a charge is none.
constexpr float emptyCharge = 0.01f;

}

Task<bool> PlinkoRound::Pay(int target) {
    PlinkoDrop& drop = _dataService->SaveData().Drop;
    drop = {drop.Number, _multiplyBallsService->CurrentValue(), target};
    return PayAgain();
}

Task<bool> PlinkoRound::PayAgain() {
    _tickets = 0;
    _ballRewards.clear();
    return PayBet([this] {
        PlinkoDrop& drop = _dataService->SaveData().Drop;
        drop = {.Number = drop.Number + 1};
    });
}

MiniGames::BetPayment::Bet PlinkoRound::OpenBet() const {
    const PlinkoDrop& drop = _dataService->SaveData().Drop;
    return {*_wallet->EventAccount(), drop.IsPaid ? 0 : drop.Balls,
            _dataService->ReasonOfDrop("plinko ball")};
}

PlinkoBoostType PlinkoRound::KindOf(int indexBoost) {
    return indexBoost == 0 ? PlinkoBoostType::R_Boost : PlinkoBoostType::L_Boost;
}

float PlinkoRound::ChargeOfHit(PlinkoBoostType bumper, float full) const {
    const int hits = _dataService->Tables().Boosts->Get(_dataService->PlinkoType(), bumper).CountActivation;
    const std::vector<int>& fewer = _config->Bonuses.at(bumper).CountCollisionsByPlayerMultiplier;
    const auto step = std::min(std::size_t(_multiplyBallsService->IndexMultiplier()), fewer.size() - 1);
    return full / std::max(1.f, std::ceil(float(hits) / float(fewer.at(step))));
}

int PlinkoRound::TicketsOfHit(PlinkoBoostType bumper, bool isRunning) const {
    const PlinkoBoostData& row = _dataService->Tables().Boosts->Get(_dataService->PlinkoType(), bumper);
    return row.TicketsAmount * _multiplyBallsService->CurrentValue() + (isRunning ? row.BonusTickets : 0);
}

PlinkoRound::Hit PlinkoRound::HitElevator() {
    float& charge = _dataService->SaveData().MainBonusViewSliderProgress;
    charge = std::max(charge - ChargeOfHit(PlinkoBoostType::Elevator, PlinkoSaveData::FullElevator), 0.f);
    const bool isBonus = charge < emptyCharge && !_isElevatorRunning;
    _isElevatorRunning |= isBonus;
    const int tickets = TicketsOfHit(PlinkoBoostType::Elevator, _isElevatorRunning);
    _tickets += tickets;
    if (isBonus)
        BucketsChanged.Raise();
    return {tickets, isBonus};
}

PlinkoRound::Hit PlinkoRound::HitBoost(int indexBoost) {
    float& charge = _dataService->SaveData().CurrentBoostProgressViewByIndexBoost[indexBoost];
    charge -= ChargeOfHit(KindOf(indexBoost), PlinkoSaveData::FullBoost);
    const bool isBonus = charge < emptyCharge && !IsBoostRunning(indexBoost);
    if (isBonus) {
        Give(indexBoost);
        _runningBoosts.insert(indexBoost);
    }
    const int tickets = TicketsOfHit(KindOf(indexBoost), IsBoostRunning(indexBoost));
    _tickets += tickets;
    return {tickets, isBonus};
}

void PlinkoRound::Give(int indexBoost) {
    PlinkoSaveData& record = _dataService->SaveData();
    const Rewards::SharedReward reward = _boostRewardGiver->GetBoostReward(indexBoost).Reward;
    if (!dynamic_cast<const Rewards::EventReward*>(reward.get())) {
        record.BagRewards.push_back(reward->Copy());
        return;
    }
    auto reason = MetaDataCreator::Create("PlinkoBoost", reward->Value());
    // Not after the drop: a ball whose flight was cut off falls again, and may miss the bumper.
    reason.CallId = fmt::format("plinko boost {} {} {} {}", record.ID, indexBoost, record.Charges,
                                _ballRewards[indexBoost]++);
    _rewardsStorage->AddReward(reward->Copy(), reason);
    _rewardsPayment->Pay(_rewardsStorage->TakeRewards(reason.CallId)); // balls can be dropped at once
}

void PlinkoRound::ChargeBoost(int indexBoost) {
    if (!_runningBoosts.erase(indexBoost))
        return;
    float& charge = _dataService->SaveData().CurrentBoostProgressViewByIndexBoost[indexBoost];
    // At high bets a single hit may have taken all of it.
    const float excess = std::fmod(std::abs(charge), PlinkoSaveData::FullBoost);
    charge = std::max(PlinkoSaveData::FullBoost - excess, 1.f);
    ++_dataService->SaveData().Charges;
    _boostRewardGiver->ChangeReward(indexBoost);
}

int PlinkoRound::TicketsOf(int bucket) const {
    const int tickets = _dataService->Tables().Tickets->Of(bucket);
    return tickets * (_isElevatorRunning ? 2 : 1) * _multiplyBallsService->CurrentValue();
}

void PlinkoRound::Land(int bucket) {
    _tickets += TicketsOf(bucket);
    _bucket = bucket;
}

void PlinkoRound::BreakOff() {
    int& tickets = _dataService->SaveData().AmountTickets;
    tickets = std::max(0, tickets + _tickets);
}

void PlinkoRound::End() {
    BreakOff();
    PlinkoSaveData& record = _dataService->SaveData();
    record.Drop = {.Number = record.Drop.Number + 1};
    for (const int boost : std::set(_runningBoosts))
        ChargeBoost(boost);
    if (std::exchange(_isElevatorRunning, false)) {
        record.MainBonusViewSliderProgress = PlinkoSaveData::FullElevator;
        BucketsChanged.Raise();
    }
}

}
