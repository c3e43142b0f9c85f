#pragma once

#include "rewards/show/GiveoutRewardsState.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Rewards {

// Takes what has been queued, and locks the input.
class GiveoutRewardsBootstrapState final : public GiveoutRewardsState {
    engine::Task<> Apply(engine::CancellationToken token) override;
    std::optional<Foundation::StateType> Next() const override;

    engine::Inject<Ui::IPanelService> _panelService;
};

}
