#include "features/minislot/event/MiniSlotButton.hpp"

namespace Features::MiniSlot {

void MiniSlotButton::OnEnabled() {
    _subscriptions += _wallet->FoldCurrency.Balance.OnValueChanged([this](std::int64_t) { Show(); });
    _subscriptions += _button->Clicked.Subscribe([this] { ExplainSwords(); });
    Show();
}

engine::Task<> MiniSlotButton::ExplainSwords() {
    if (!_way->IsEnabled() && co_await _tapGuard->LetsPanelsOpen() && _swordsBubble)
        _swordsBubble->Show();
}

void MiniSlotButton::Show() {
    const bool hasSwords = _wallet->FoldCurrency > 0;
    _way->SetEnabled(hasSwords || _spinService->CanSpin() || _spinService->HasPendingWin());
}

}
