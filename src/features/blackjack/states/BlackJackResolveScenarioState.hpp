#pragma once

#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"
#include "features/blackjack/IBlackJackRewardsCreator.hpp"
#include "features/blackjack/states/BlackJackState.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::BlackJack {

// Everything that is queued plays before the first hand, but not behind the loading picture. Others enter
// this state to play what they add later.
class BlackJackResolveScenarioState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<IBlackJackCustomRewardsScenarioService> _scenarios{
        IBlackJackCustomRewardsScenarioService::PreRewardsScenario};
    engine::Inject<IBlackJackRewardsCreator> _rewardsCreator;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
