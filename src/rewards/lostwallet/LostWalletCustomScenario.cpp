#include "rewards/lostwallet/LostWalletCustomScenario.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "engine/base/AtEnd.hpp"
#include "features/blackjack/IBlackJackRuntimeService.hpp"
#include "logging/Log.hpp"
#include "rewards/lostwallet/LostWalletPanelPresenter.hpp"

namespace Rewards {

using namespace engine;
using Global::PanelName;

Task<> LostWalletCustomScenario::Apply(CancellationToken token) {
    _wasPlayed = true;
    Log::Gameplay::Warn("Fake Warning, Playing lost wallet scenario");
    const std::int64_t balance = _account->Balance.Value();
    const auto reward = std::make_shared<MoneyReward>(_equalityService->Swap(EventReward(balance))->Value());
    co_await Exchange(reward->MoneyRewardAmount);
    const AtEnd shown([this] { _wallet->Money.ShowWinnings(); });
    co_await Show(reward, balance, token);
}

Task<> LostWalletCustomScenario::Exchange(std::int64_t coins) {
    co_await _account->AddDecided([this, coins](std::int64_t balance) -> std::optional<Account::Change> {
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
