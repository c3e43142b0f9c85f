#pragma once

#include "engine/scopes/Inject.hpp"
#include "foundation/states/StateMachine.hpp"
#include "rewards/giveout/IGiveoutWindow.hpp"
#include "ui/components/Haste.hpp"

namespace Rewards {

// Runs a give-out as one state after the other:
//     Bootstrap > ShowExistRewards > ClaimBooster > ClaimSoft > ClaimChest > CheckNext > Complete
//                 ^---------------- for each group of sixteen --------------------'
class GiveoutRewardsStateMachine final : public Foundation::InjectedStateMachine, public IGiveoutWindow {
public:
    explicit GiveoutRewardsStateMachine(engine::Scope* container);
    engine::Task<> Play(std::string callId) override;
    // Whose rewards are shown; empty for all.
    const std::string& CallId() const { return _callId; }
    // By the last state.
    void End() { _isPlaying = false; }

private:
    bool _isPlaying = false;
    std::string _callId;
    engine::Inject<Ui::Haste> _haste;
};

}
