#include "features/blackjack/states/EnergyStates.hpp"

#include "features/blackjack/states/RoutingStates.hpp"

#include <fmt/format.h>

#include <algorithm>

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;
using Global::PanelName;

Task<> BlackJackResolveEnergyState::Enter(CancellationToken token) {
    if (_energyService->Energy().Value() < 1)
        EnterNext<BlackJackWaitForEnergyState>(token);
    else
        EnterNext<BlackJackResolveGameLoopState>(token);
    return {};
}

Task<> EnergyOffer::OpenByTap() {
    if (IsShopOpen())
        return _panelScenarios->OpenPanel(PanelName::BlackJackEnergyForProductPanel);
    TellWhenEnergyComes();
    return {};
}

void EnergyOffer::TellWhenEnergyComes() {
    auto* texts = _disappearingTexts.Find();
    const auto& refill = _energyService->DateTimeCounter().Value();
    const double now = FrameLoop::Current().Time();
    if (!texts || now < _nextMessage)
        return;
    _nextMessage = now + 1.5; // a quick second tap would write over the first message
    std::string message = "Out of energy!";
    if (refill)
        message +=
            fmt::format("\n+{} in {} min", _energyService->EnergyForTimer(),
                        std::max<std::int64_t>(ceil<std::chrono::minutes>(refill->Time.Value()).count(), 1));
    texts->ShowWhiteInfoMessage(std::move(message), {}, 1);
}

Task<> EnergyOffer::Open() const {
    return IsShopOpen()
               ? _panelScenarios->OpenPanelWithoutInputCheck(PanelName::BlackJackEnergyForProductPanel)
               : Task<>();
}

Task<> BlackJackWaitForEnergyState::Enter(CancellationToken token) {
    _inputService->UnlockInput(); // a detour begins with a tap
    co_await Tolerate(_detours->ClaimAtEnergyEnd());
    token.ThrowIfCancelled();
    if (_energyService->Energy().Value() > 0)
        co_return EnterNext<BlackJackResolveEnergyState>(token);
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
    _tapSubscriptions += _table->NextDeckPointerDown().Subscribe([this] { OnNextDeckClick(); });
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
    _playerSaveLoadService->Save();
    _energyChange.Complete();
}

void BlackJackWaitForEnergyState::OnNextDeckClick() {
    _nextDeckStorage->UpdateAvailableMultipliers();
    _nextDeckStorage->IncrementNextDeck();
    _betPopUp.Show();
}

Task<> BlackJackWaitForEnergyState::Exit(CancellationToken) {
    _energySubscription.Clear();
    _tapSubscriptions.Clear();
    return {};
}

Task<> BlackJackEnergyDeckChangerState::Enter(CancellationToken token) {
    _autoRollService->AutoRollEnabled().SetValue(false);
    _nextDeckStorage->UpdateAvailableMultipliers();
    _nextDeckStorage->DecrementNextDeck();
    if (!IsSimulation())
        co_await Tolerate(_energyOffer.Open());
    else if (_energyService->Energy().Value() < _nextDeckStorage->GetMultiplierData().RewardMultiplier)
        _gameSimulator->EndSimulation(); // not even the lowest bet can be paid
    EnterNext<BlackJackEnableInputState>(token);
}

Task<> BlackJackEnergyEndState::Enter(CancellationToken token) {
    co_await Tolerate(_playerSaveLoadService->Save());
    co_await Tolerate(_energyOffer.Open());
    EnterNext<BlackJackEnableInputState>(token);
}

Task<> BlackJackChangeSetNextDeckState::Enter(CancellationToken token) {
    _soundsService->PlayAudio(SoundsGroupName::BlackJack, AudioClipName::BlackJackPlayMultiplierButton,
                              SoundType::Sound);
    _nextDeckStorage->UpdateAvailableMultipliers();
    _nextDeckStorage->IncrementNextDeck();
    EnterNext<BlackJackResolveGameLoopState>(token);
    return {};
}

}
