#pragma once

#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Features::Progression {

// Lets every change of the player's crowns unlock cards.
class KingdomAdvancementService final : public engine::Object, public engine::IDisposable {
public:
    // Once the cards are there.
    void Initialize() {
        _subscriptions += _wallet->Crown.Balance.OnValueChanged(
            [this](std::int64_t crowns) { _dataService->CheckCardsToOpen(crowns); });
    }
    void Dispose() override { _subscriptions.Clear(); }

private:
    engine::Subscriptions _subscriptions;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<IKingdomAdvancementDataService> _dataService;
};

}
