#include "rewards/reveal/RewardAnimationUIDecoration.hpp"

#include "engine/tasks/Together.hpp"
#include "rewards/reveal/RewardsPanelPresenter.hpp"

#include <algorithm>

namespace Rewards {

using namespace engine;
using Global::PanelName;

namespace {

// The bonus games are what the player looks at, and what guards the game stays in any case.
constexpr PanelName stayingPanels[]{
    PanelName::DuckHuntPartyGamePanel, PanelName::BiomeAttackGamePanel, PanelName::GatesRobberyGamePanel,
    PanelName::RewardsPanel,           PanelName::InputLockPanel,       PanelName::ReconnectionPanel,
    PanelName::ReconnectionCircle,     PanelName::GameLoadingPanel,     PanelName::AutoBattleLoadingPanel};

}

Task<> RewardAnimationUIDecoration::StartUI() {
    if (!_config->HideUIAtStart)
        return {};
    if (_config->WaitForUIStart)
        return Play(&Ui::PanelAnimationsMonoComponent::Hide, true);
    _start = {};
    HideUnderWindow(_start.Token());
    return {};
}

Task<> RewardAnimationUIDecoration::HideUnderWindow(CancellationToken token) {
    const auto& window = _panelService->GetPanelPresenter<RewardsPanelPresenter>(PanelName::RewardsPanel);
    co_await Until([&window] { return window.CoversScreen(); }, token);
    Play(&Ui::PanelAnimationsMonoComponent::Hide, false);
}

Task<> RewardAnimationUIDecoration::EndUI() {
    _start.Cancel();
    if (_config->ShowUIAtEnd)
        return Play(&Ui::PanelAnimationsMonoComponent::Show, _config->WaitForUIEnd);
    return {};
}

Task<> RewardAnimationUIDecoration::Play(Animation animation, bool isAwaited) const {
    std::vector<Task<>> animations;
    for (const auto& panel : _panelService->GetOpenedPanels())
        if (std::ranges::find(stayingPanels, panel->PanelName()) == std::end(stayingPanels))
            animations.push_back(
                Ended((*panel->ResolveMonoComponent<Ui::PanelAnimationsMonoComponent>().*animation)()));
    return isAwaited ? WhenAll(std::move(animations)) : Task<>();
}

}
