/*
 * Follows the money balance with a rolling number. Balance changes start a count from the number
 * on the screen, while the money service can force the present balance at once.
 */
#include "ui/hud/WalletView.hpp"

#include "engine/animation/Motions.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

namespace Ui {

using namespace engine;

void WalletView::OnCreated() {
    _subscriptions +=
        _wallet->Money.Balance.OnValueChanged([this](std::int64_t money) { IncrementMoneyDelayed(money); });
    _subscriptions += _moneyService->OnViewUpdateForced().Subscribe([this] { ForceUpdateView(); });
    ForceUpdateView();
}

void WalletView::SetMoneyText(std::int64_t value) {
    // Kept with each number written, so that the next count can start there.
    _currentBalance = value;
    _counter->SetText(Foundation::TextToLettersConverter::FormatWithSpace(value));
}

void WalletView::ForceUpdateView() {
    // A count left running would overwrite the balance with its next number.
    _count.Kill();
    SetMoneyText(_wallet->Money.Balance.Value());
}

void WalletView::IncrementMoneyDelayed(std::int64_t money) {
    _count.Kill();
    // If a count from 100 to 200 has come to 140 when the balance turns 300, the new one runs from
    // 140 to 300.
    _count = CountTo(_currentBalance, money, _incrementation.Time,
                     [this](std::int64_t value) { SetMoneyText(value); })
                 .SetEase(_incrementation.Curve)
                 .LinkTo(*this);
}

}
