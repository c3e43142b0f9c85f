#include "features/minigames/fold/FoldEventButton.hpp"

#include "features/blackjack/IBlackJackRuntimeService.hpp"

namespace Features::MiniGames {

using namespace engine;

void FoldEventButton::Add(TemplateHandle buttonTemplate) {
    _run->AddButton(
        BlackJack::EventButtonData{.Location = BlackJack::ButtonLocation::Fold,
                                   .Template = std::move(buttonTemplate),
                                   .Spawned = [this](Foundation::Actor& button) { Become(button); }});
    _use = _wallet->BeginFoldEvent();
    _balance = _wallet->FoldCurrency.Balance.OnValueChanged([this](std::int64_t) { Show(); });
}

void FoldEventButton::Become(Foundation::Actor& button) {
    if (const auto& table = _gameModesService->BlackJack())
        _place = table->Resolve<BlackJack::IBlackJackRuntimeService>()->AddFoldButton(Ref(button));
}

void FoldEventButton::ShowCurrency(bool isShown) {
    if (std::exchange(_isShown, isShown) != isShown)
        Show();
}

void FoldEventButton::Show() { _run->MarkBalance(_isShown ? _wallet->FoldCurrency.Balance.Value() : 0); }

}
