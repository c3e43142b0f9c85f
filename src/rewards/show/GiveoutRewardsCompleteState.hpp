/*
 * The last step of a give-out. Its Next is always empty, so the base class enters no further state
 * after Apply.
 */
#pragma once

#include "rewards/show/GiveoutRewardsState.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Rewards {

// Gives the game back to the player.
class GiveoutRewardsCompleteState final : public GiveoutRewardsState {
    engine::Task<> Apply(engine::CancellationToken token) override;
    std::optional<Foundation::StateType> Next() const override { return std::nullopt; }

    engine::Inject<Ui::IPanelService> _panelService;
};

}
