#include "features/collections/panel/ExchangeCardsPanelViewMonoComponent.hpp"

namespace Features::Collections {

using namespace engine;

void ExchangeCardsPanelViewMonoComponent::OnCreated() {
    for (const auto& button : _closeButtons)
        _taps += button->Clicked.Subscribe([this] { Holder().Destroy(); });
    for (int index = 0; index < int(_exchangeButtons.size()); ++index)
        _taps +=
            _exchangeButtons[std::size_t(index)]->Clicked().Subscribe([this, index] { OpenSelector(index); });
    Initialize();
}

void ExchangeCardsPanelViewMonoComponent::Initialize() {
    _countCardsCrown->SetText(std::to_string(_exchangeCardsService->GetCrownsBalance()));
    const auto offers = _exchangeCardsService->GetAllChests();
    for (std::size_t index = 0; index < _exchangeButtons.size(); ++index) {
        _exchangeButtons[index]->Holder().SetActive(index < offers.size());
        if (index >= offers.size())
            continue;
        _exchangeButtons[index]->Initialize(offers[index], _exchangeCardsService->CanExchange(int(index)));
        ShowLock(int(index));
    }
}

void ExchangeCardsPanelViewMonoComponent::ShowLock(int index) {
    _locks.erase(index);
    Share<Foundation::DateTimeCounter> countdown;
    if (const auto end = _exchangeCardsService->LockedUntil(index)) {
        countdown =
            Make<Foundation::DateTimeCounter>(DateTime(), *end, CancellationSource::Linked({DestroyToken()}));
        _locks[index] = countdown->OnTimerCompleted.Subscribe([this] { Initialize(); });
    }
    _exchangeButtons[std::size_t(index)]->ShowLock(countdown);
}

void ExchangeCardsPanelViewMonoComponent::OpenSelector(int index) {
    if (_openSelector)
        return;
    _openSelector = _selector.Instantiate<SelectorCardsPanelViewMonoComponent>(Holder());
    _openSelector->Initialize(_exchangeCardsService->GetAllChests()[std::size_t(index)]);
    _taps += _openSelector->ExchangeTapped.Subscribe([this, index] { Exchange(index); });
}

Task<> ExchangeCardsPanelViewMonoComponent::Exchange(int index) {
    if (!_exchangeCardsService->Exchange(index))
        co_return;
    _openSelector->Holder().Destroy();
    Initialize();
    co_await _giveoutRewardsService->PlayRewardsGiveout().Under(DestroyToken());
    Initialize(); // the chest's cards may be worth stars
    Exchanged.Raise();
}

}
