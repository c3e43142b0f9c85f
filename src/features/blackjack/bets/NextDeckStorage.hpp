#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/bets/BlackJackNextDeckMultipliersContainer.hpp"
#include "features/blackjack/energy/IEnergyService.hpp"

namespace Features::BlackJack {

class NextDeckStorage final : public engine::Object, public INextDeckStorage, public engine::IDisposable {
public:
    void IncrementNextDeck() override;
    int MinimumEnergy() const override { return _activeBets.front().RewardMultiplier; }
    std::optional<BlackJackNextDeckMultipliersData> BetToCome() const override;
    void DecrementNextDeck() override;
    void UpdateAvailableMultipliers() override;
    void ChangeLimiters(const BlackJackNextDeckMultipliersContainer& deckMultipliersContainer) override;
    void ResetLimiters() override;
    void Initialize() override;
    const BlackJackNextDeckMultipliersData& GetMultiplierData() const override;
    engine::Event<>& OnDeckMultiplierChanged() override { return _deckMultiplierChanged; }
    bool NeedToShowMaxBetView() const override;
    void SetMultiplierToDefault() override;
    void SetBetForSimulator(int configStartBet) override { ChooseBetOf(configStartBet); }
    void Dispose() override { _subscriptions.Clear(); }

private:
    using Bets = std::vector<BlackJackNextDeckMultipliersData>;

    int HighestIndex() const { return static_cast<int>(_activeBets.size()) - 1; }
    void ChooseBet(int index);
    // Nothing changes where it isn't offered.
    void ChooseBetOf(int multiplier);

    const BlackJackNextDeckMultipliersContainer* _activeConfig = nullptr;
    int _activeKey = -1;
    // What the energy of now allows, and what the chosen bet was taken from: a bet stays until it is moved.
    Bets _activeBets{{}};
    Bets _currentData{{}};
    int _activeMultiplierIndex = 0;
    engine::Event<> _deckMultiplierChanged;
    engine::Subscriptions _subscriptions;
    engine::Inject<IEnergyService> _energyService;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
};

// Binds the player's bet and adds the tables of bets and of what hands pay.
void InstallBets(engine::Scope& scope);

}
