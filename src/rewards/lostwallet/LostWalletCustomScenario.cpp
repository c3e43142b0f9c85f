#include "rewards/lostwallet/LostWalletCustomScenario.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "engine/base/AtEnd.hpp"
#include "features/blackjack/IBlackJackRuntimeService.hpp"
#include "logging/Log.hpp"
#include "rewards/lostwallet/LostWalletPanelPresenter.hpp"

namespace Rewards {

using namespace engine;
using Global::PanelName;

bool LostWalletCustomScenario::CanBePlayed() {
    return !_giveoutRewardsService->GiveoutInProgress() && IsAnythingLost();
}

bool LostWalletCustomScenario::IsAnythingLost() {
    auto* events = _globalEventsService.Find();
    return _nakamaService->Requests().GetWallet(Wallet::EventCurrency) > 0 &&
           !(events && events->IsOpen(_contentType));
}

Task<> LostWalletCustomScenario::Apply(CancellationToken token) {
    Log::Gameplay::Warn("Fake Warning, Playing lost wallet scenario");
    const auto account = _container->Create<Account>(Wallet::EventCurrency);
    co_await account->Initialize();
    const std::int64_t balance = account->Balance.Value();
    const auto reward = std::make_shared<MoneyReward>(_equalityService->Swap(EventReward(balance))->Value());
    co_await Exchange(account, reward->MoneyRewardAmount);
    const AtEnd shown([this] { _wallet->Money.ShowWinnings(); });
    co_await Show(reward, balance, token);
}

Task<> LostWalletCustomScenario::Exchange(Share<Account> account, std::int64_t coins) {
    co_await account->AddDecided([this, coins](std::int64_t balance) -> std::optional<Account::Change> {
        if (balance <= 0)
            return std::nullopt;
        return Account::Change{.Amount = -balance,
                               .MetaData = Foundation::MetaDataCreator::Create("LostWallet"),
                               .Winnings = {{&_wallet->Money, coins}}};
    });
}

Task<> LostWalletCustomScenario::Show(std::shared_ptr<MoneyReward> reward, std::int64_t balance,
                                      CancellationToken token) {
    _panelService->GetPanelPresenter<LostWalletPanelPresenter>(PanelName::LostWalletPanel)
        .Construct(reward, _contentType, balance, [this, reward, token] { return ShowCoins(reward, token); });
    co_await _singlePanelScenarioService->OpenPanelWithoutInputCheck(PanelName::LostWalletPanel);
}

Task<> LostWalletCustomScenario::ShowCoins(std::shared_ptr<MoneyReward> reward, CancellationToken token) {
    const std::shared_ptr<void> window = co_await _giveoutRewardsService->TakeWindow(token);
    const auto& table =
        *_gameModesService->BlackJack()->Resolve<Features::BlackJack::IBlackJackRuntimeService>();
    const auto player =
        _container->Create<GameRewardsAnimationsPlayer>(table.StorageRewardsAnimationConfig());
    co_await player->Play({.Rewards = {reward}, .AreKnown = true}, token);
}

}
