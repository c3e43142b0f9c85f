#include "rewards/lostwallet/LostWalletPanelPresenter.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "engine/ui/Clicks.hpp"
#include "rewards/reveal/RewardsPanelPresenter.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"
#include "ui/components/CloseButtonProviderMonoComponent.hpp"

namespace Rewards {

using namespace engine;

void LostWalletPanelPresenter::Construct(SharedReward rewardBase,
                                         Features::GlobalEvents::ContentType contentType,
                                         std::int64_t balanceValue) {
    _reward = std::move(rewardBase);
    _contentType = contentType;
    _balanceValue = balanceValue;
    _isCollected = false;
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

Task<> LostWalletPanelPresenter::Play(CancellationToken token) {
    constexpr double patience = 2;
    const auto& coins =
        _panelService->GetPanelPresenter<RewardsPanelPresenter>(Global::PanelName::RewardsPanel);
    co_await WaitForClick(
        Panel()->ResolveMonoComponent<Ui::CloseButtonProviderMonoComponent>()->CloseButtons(), token);
    _isCollected = true;
    const double latest = FrameLoop::Current().Time() + patience;
    co_await Until([&] { return coins.CoversScreen() || FrameLoop::Current().Time() > latest; }, token);
    if (coins.CoversScreen())
        co_await _panelService->HidePanelForce(Global::PanelName::LostWalletPanel);
}

}
