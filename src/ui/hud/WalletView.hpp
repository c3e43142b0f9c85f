#pragma once

#include "engine/drawing/Text.hpp"
#include "rewards/wallet/IMoneyService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "ui/hud/MoneyByTimeIncrementation.hpp"

namespace Ui {

// The player's coins. A change during a count goes on from the number on the screen.
class WalletView final : public engine::Component {
public:
    void OnCreated() override;
    void SetMoneyText(std::int64_t value);
    // Ends the count and shows the balance.
    void ForceUpdateView();
    // Until the number stands, or another count takes over.
    engine::Task<> WaitForCount() const { return _count.Wait(); }

private:
    void IncrementMoneyDelayed(std::int64_t money);

    engine::Ref<engine::Text> _counter;
    MoneyByTimeIncrementationConfig _incrementation;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<Rewards::IMoneyService> _moneyService;
    engine::Subscriptions _subscriptions;
    std::int64_t _currentBalance = 0; // as it is shown
    engine::Tween _count;

    BOOST_DESCRIBE_CLASS(WalletView, (), (), (), (_counter, _incrementation))
};

}
