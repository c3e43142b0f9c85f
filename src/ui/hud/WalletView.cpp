#include "ui/hud/WalletView.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "foundation/text/TextFormats.hpp"

namespace Ui {

using namespace engine;

void WalletView::OnCreated() {
    _subscriptions +=
        _wallet->Money.Balance.OnValueChanged([this](std::int64_t money) { IncrementMoneyDelayed(money); });
    _subscriptions += _moneyService->OnViewUpdateForced().Subscribe([this] { ForceUpdateView(); });
    ForceUpdateView();
}

void WalletView::SetMoneyText(std::int64_t value) {
    _currentBalance = value;
    _counter->SetText(Foundation::TextToLettersConverter::FormatWithSpace(value));
}

void WalletView::ForceUpdateView() {
    StopCounting();
    SetMoneyText(_wallet->Money.Balance.Value());
}

void WalletView::IncrementMoneyDelayed(std::int64_t money) {
    StopCounting();
    if (_gameSimulatorService->IsSimulation())
        SetMoneyText(money);
    else
        Count(_currentBalance, money, _count.Token());
}

Task<> WalletView::Count(std::int64_t from, std::int64_t to, CancellationToken token) {
    for (double elapsed = 0; elapsed < double(_incrementation.Time);
         elapsed += FrameLoop::Current().DeltaTime()) {
        SetMoneyText(CountedValue(_incrementation, elapsed, from, to));
        co_await EndOfFrame(token);
    }
    SetMoneyText(to);
}

void WalletView::StopCounting() {
    _count.Cancel();
    _count = CancellationSource::Linked({DestroyToken()});
}

}
