#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "tools/api/IGameSimulator.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Kingdom {

// Reveals at the table what a finished kingdom has paid. The reward waits in the give-out queue already.
class BuildMetaNextBiomeRewardScenario final : public engine::Object,
                                               public BlackJack::IBlackJackCustomRewardsScenario {
public:
    explicit BuildMetaNextBiomeRewardScenario(Rewards::RewardsList rewards) : _rewards(std::move(rewards)) {}

    bool CanBePlayed() override { return !_wasPlayed; }
    engine::Task<> Apply(engine::CancellationToken token) override;

private:
    const Rewards::RewardsList _rewards;
    bool _wasPlayed = false;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Tools::IGameSimulator> _gameSimulator;
};

}
