#pragma once

#include "features/blackjack/energy/IEnergyService.hpp"
#include "features/globalevents/GameContentEntity.hpp"
#include "features/rewardpacks/RewardPackBlackJackScenario.hpp"
#include "features/rewardpacks/RewardPackContainer.hpp"

namespace Features::RewardPacks {

using RewardPackWarmupEntity = GlobalEvents::WarmupEntityOf<RewardPackContainer>;

// A free gift, once a day while it is on.
class RewardPackGameContentEntity final : public GlobalEvents::GameContentEntityOf<RewardPackWarmupEntity> {
public:
    using GameContentEntityOf::GameContentEntityOf;

private:
    void InstallContainer(engine::Scope& container) override;
    engine::Task<> ProcessInitializationLogic() override;
    // To a player who waits for energy: he would be offered some for money, while the gift may bring it.
    engine::Task<> GiveWithoutHand(engine::Share<RewardPackBlackJackScenario> gift);

    engine::Inject<BlackJack::IBlackJackEventButtons> _table;
    engine::Inject<BlackJack::IEnergyService> _energyService;
};

// Makes the kind known to the calendar, and its table.
void AddRewardPacks();

}
