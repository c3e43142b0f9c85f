#pragma once

#include "engine/scopes/Inject.hpp"
#include "foundation/states/StateMachine.hpp"
#include "rewards/giveout/IGiveoutWindow.hpp"
#include "rewards/reveal/RewardsPanelPresenter.hpp"
#include "ui/components/Haste.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Rewards {

// Runs a give-out as one state after the other:
//     Bootstrap > ShowExistRewards > ClaimBooster > ClaimSoft > ClaimChest > CheckNext > Complete
//                 ^---------------- for each group of sixteen --------------------'
class GiveoutRewardsStateMachine final : public Foundation::InjectedStateMachine, public IGiveoutWindow {
public:
    explicit GiveoutRewardsStateMachine(engine::Scope* container);
    std::function<engine::Task<>()> Prepare(std::string callId) override;
    // Whose rewards are shown; empty for all.
    const std::string& CallId() const { return _callId; }
    // By the last state.
    void End() { _isPlaying = false; }

private:
    engine::Task<> Play(std::string callId, GiveoutLook look);
    RewardsPanelPresenter& Window() const;

    bool _isPlaying = false;
    std::string _callId;
    engine::Inject<Ui::Haste> _haste;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
