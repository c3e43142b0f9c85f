#include "rewards/lostwallet/LostWalletPanelPresenter.hpp"

#include "rewards/reveal/RewardsPanelPresenter.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"

namespace Rewards {

using namespace engine;

void LostWalletPanelPresenter::Construct(SharedReward rewardBase,
                                         Features::GlobalEvents::ContentType contentType,
                                         std::int64_t balanceValue, std::function<Task<>()> showCoins) {
    _reward = std::move(rewardBase);
    _contentType = contentType;
    _balanceValue = balanceValue;
    _showCoins = std::move(showCoins);
}

Task<> LostWalletPanelPresenter::Initialize() {
    LostWalletPanel& panel = *Panel();
    panel.TitleImage->SetSprite(_config->GameModeTitles.at(_contentType));
    panel.GameModeIcon->SetSprite(_config->GameModeIcons.at(_contentType));
    panel.WalletIcon->SetSprite(_config->CurrencyIcons.at(_contentType));
    panel.WalletCountText->SetText(std::to_string(_balanceValue));
    _config->MoneyRewardViewContainer.Instantiate<RewardViewMonoComponent>(*panel.RewardRoot)
        .Initialize(_reward);
    return {};
}

Task<> LostWalletPanelPresenter::Play(CancellationToken) {
    return _panelService->GetPanelPresenter<RewardsPanelPresenter>(Global::PanelName::RewardsPanel)
        .TakeOver(Panel(), _showCoins);
}

}
