#include "rewards/reveal/RewardAnimationUIDecoration.hpp"

#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"

#include <algorithm>

namespace Rewards {

using namespace engine;
using Global::PanelName;

namespace {

// Or the table flashes up between a window and the reveal.
constexpr double untilCovered = 0.2;

// The bonus games are what the player looks at, and what guards the game stays in any case.
constexpr PanelName stayingPanels[]{
    PanelName::DuckHuntPartyGamePanel, PanelName::BiomeAttackGamePanel, PanelName::GatesRobberyGamePanel,
    PanelName::RewardsPanel,           PanelName::InputLockPanel,       PanelName::ReconnectionPanel,
    PanelName::ReconnectionCircle,     PanelName::GameLoadingPanel,     PanelName::AutoBattleLoadingPanel};

}

Task<> RewardAnimationUIDecoration::StartUI() {
    if (!_config->HideUIAtStart)
        return {};
    _start = {};
    const Task<> hiding = HideWhenCovered(_start.Token());
    return _config->WaitForUIStart ? hiding : Task<>();
}

Task<> RewardAnimationUIDecoration::HideWhenCovered(CancellationToken token) {
    co_await Pause(untilCovered, token);
    co_await Play(&Ui::PanelAnimationsMonoComponent::Hide, _config->WaitForUIStart);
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
