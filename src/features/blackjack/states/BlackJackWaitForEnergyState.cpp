#include "features/blackjack/states/BlackJackWaitForEnergyState.hpp"

#include "features/blackjack/states/BlackJackResolveEnergyState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackWaitForEnergyState::Enter(CancellationToken token) {
    _inputService->UnlockInput(); // a detour begins with a tap
    co_await Tolerate(_detours->ClaimAtEnergyEnd());
    token.ThrowIfCancelled();
    if (_energyService->Energy().Value() > 0) {
        EnterNext<BlackJackResolveEnergyState>(token);
        co_return;
    }
    if (_detours->TryAtEnergyEnd())
        co_return;
    _nextDeckStorage->SetMultiplierToDefault();
    _autoRollService->AutoRollEnabled().SetValue(false);
    _energyChange = {};
    _energySubscription +=
        _energyService->Energy().OnValueChanged([this](std::int64_t) { OnEnergyValueChanged(); });
    co_await OfferStarterPack();
    token.ThrowIfCancelled();
    _gameSimulator->EndSimulation();
    _tapSubscriptions += _table->NextDeckPointerDown().Subscribe([this] { _betChoice.ShowNext(); });
    _tapSubscriptions += _deckClickController->PointerDown().Subscribe([this] { _energyOffer.OpenByTap(); });
    co_await _energyChange.Wait(token);
    EnterNext<BlackJackResolveEnergyState>(token);
}

Task<> BlackJackWaitForEnergyState::OfferStarterPack() {
    auto* observer = _starterPackObserver.Find();
    if (!observer)
        co_return;
    _inputService->LockInput();
    co_await Tolerate(observer->TryToInitializeAndShow());
    _inputService->UnlockInput();
}

void BlackJackWaitForEnergyState::OnEnergyValueChanged() {
    _energySubscription.Clear();
    _table->SetResting(false); // below the starter pack, which may have brought it and is still open
    _playerSaveLoadService->Save();
    _energyChange.Complete();
}

Task<> BlackJackWaitForEnergyState::Exit(CancellationToken) {
    _energySubscription.Clear();
    _tapSubscriptions.Clear();
    return {};
}

}
