#include "features/minislot/event/MiniSlotButton.hpp"

namespace Features::MiniSlot {

void MiniSlotButton::OnEnabled() {
    _subscriptions += _wallet->FoldCurrency.Balance.OnValueChanged([this](std::int64_t) { Show(); });
    _subscriptions += _button->Clicked.Subscribe([this] {
        if (!_way->IsEnabled() && _tapGuard->LetsPanelsOpen())
            _swordsBubble->Show();
    });
    Show();
}

void MiniSlotButton::Show() {
    const bool hasSwords = _wallet->FoldCurrency > 0;
    _way->SetEnabled(hasSwords || _spinService->CanSpin() || _spinService->HasPendingWin());
}

}
