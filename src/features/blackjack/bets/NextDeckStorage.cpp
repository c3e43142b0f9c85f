#include "features/blackjack/bets/NextDeckStorage.hpp"

#include "balance/BalanceTables.hpp"
#include "features/blackjack/bets/BlackJackScoreContainer.hpp"
#include "logging/Log.hpp"

#include <algorithm>

namespace Features::BlackJack {

namespace {

// Even a player with no energy is offered the bets of the first tier.
constexpr std::int64_t lowestEnergy = 3;

}

void NextDeckStorage::Initialize() {
    ResetLimiters();
    SetMultiplierToDefault();
    _subscriptions.Clear();
    _subscriptions +=
        _energyService->Energy().OnValueChanged([this](std::int64_t) { UpdateAvailableMultipliers(); });
}

void NextDeckStorage::ResetLimiters() {
    ChangeLimiters(Balance::TableOf<BlackJackNextDeckMultipliersContainer>(*_globalBalanceService));
    const auto higher = std::ranges::upper_bound(_activeBets, GetMultiplierData().RewardMultiplier, {},
                                                 &BlackJackNextDeckMultipliersData::RewardMultiplier);
    ChooseBet(std::max(static_cast<int>(higher - _activeBets.begin()) - 1, 0));
}

void NextDeckStorage::ChangeLimiters(const BlackJackNextDeckMultipliersContainer& deckMultipliersContainer) {
    const int bet = GetMultiplierData().RewardMultiplier;
    _activeConfig = &deckMultipliersContainer;
    UpdateAvailableMultipliers();
    ChooseBetOf(bet); // it has another place in this table
}

void NextDeckStorage::UpdateAvailableMultipliers() {
    if (!_activeConfig)
        return;
    const std::int64_t energy = std::max(_energyService->Energy().Value(), lowestEnergy);
    const auto& tiers = _activeConfig->Get();
    const auto* tier = &*tiers.begin();
    for (const auto& candidate : tiers)
        if (candidate.first <= energy)
            tier = &candidate;
    _activeBets = tier->second;
    if (std::exchange(_activeKey, tier->first) != tier->first)
        _deckMultiplierChanged.Raise();
}

void NextDeckStorage::ChooseBet(int index) {
    _activeMultiplierIndex = index;
    _currentData = _activeBets;
    Log::Deck::Debug("Set Deck Level Index to {} with {}", index, _activeBets.size());
    _deckMultiplierChanged.Raise();
}

void NextDeckStorage::SetMultiplierToDefault() {
    UpdateAvailableMultipliers();
    ChooseBet(0);
}

void NextDeckStorage::IncrementNextDeck() {
    ChooseBet(_activeMultiplierIndex < HighestIndex() ? _activeMultiplierIndex + 1 : 0);
}

void NextDeckStorage::DecrementNextDeck() {
    const std::int64_t energy = _energyService->Energy().Value();
    if (energy == 0)
        return Log::Deck::Warn("try to increment for 0");
    int index =
        _activeMultiplierIndex == 0 ? HighestIndex() : std::min(_activeMultiplierIndex - 1, HighestIndex());
    while (index > 0 && _activeBets[index].RewardMultiplier > energy)
        --index;
    ChooseBet(index);
}

const BlackJackNextDeckMultipliersData& NextDeckStorage::GetMultiplierData() const {
    return _currentData[std::min<std::size_t>(_activeMultiplierIndex, _currentData.size() - 1)];
}

std::optional<BlackJackNextDeckMultipliersData> NextDeckStorage::BetToCome() const {
    if (_activeBets.size() > 1)
        return std::nullopt;
    for (const auto& [energy, bets] : _activeConfig->Get())
        if (bets.size() > 1)
            return bets[1];
    return std::nullopt;
}

bool NextDeckStorage::NeedToShowMaxBetView() const {
    return _activeMultiplierIndex >= HighestIndex() && _activeMultiplierIndex > 1;
}

void NextDeckStorage::ChooseBetOf(int multiplier) {
    const auto bet =
        std::ranges::find(_activeBets, multiplier, &BlackJackNextDeckMultipliersData::RewardMultiplier);
    if (bet != _activeBets.end())
        ChooseBet(static_cast<int>(bet - _activeBets.begin()));
}

void InstallBets(engine::Scope& scope) {
    Balance::BalanceTables::Add<BlackJackNextDeckMultipliersContainer>();
    Balance::BalanceTables::Add<BlackJackNextDeckMultipliersContainer>("BoosterBigDealMania.Multipliers");
    Balance::BalanceTables::Add<BlackJackScoreContainer>();
    scope.Bind<NextDeckStorage, INextDeckStorage>();
}

}
