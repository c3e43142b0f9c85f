/*
 * Shows a group before any of it is paid, with the look read from the rewards panel's presenter
 * and the playing left to _player.
 */
#pragma once

#include "rewards/reveal/GameRewardsAnimationsPlayer.hpp"
#include "rewards/show/GiveoutRewardsState.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Rewards {

// Opens the box with the first group of rewards.
class GiveoutRewardsShowExistRewardsState final : public GiveoutRewardsState {
    engine::Task<> Apply(engine::CancellationToken token) override;
    std::optional<Foundation::StateType> Next() const override;

    engine::Inject<GameRewardsAnimationsPlayer> _player;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
