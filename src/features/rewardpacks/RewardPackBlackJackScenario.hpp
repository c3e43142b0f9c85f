#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/globalevents/GameContentEntity.hpp"
#include "features/rewardpacks/IRewardPackService.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "ui/scenarios/IPanelTapGuard.hpp"

namespace Features::RewardPacks {

// Gives today's gift at the table.
class RewardPackBlackJackScenario final : public engine::Object,
                                          public BlackJack::IBlackJackCustomRewardsScenario {
public:
    RewardPackBlackJackScenario(Rewards::SharedReward reward, std::string gameContentId)
        : _reward(std::move(reward)),
          _gameContentId(std::move(gameContentId)) {}

    // A chest's window would take the place of what the player has asked for during his hand, which he gets
    // while he has energy.
    bool CanBePlayed() override {
        return !_isGiven && !(HasChest() && _tapGuard->IsAsked() && _wallet->Energy.Balance.Value() > 0);
    }
    engine::Task<> Apply(engine::CancellationToken token) override;

private:
    bool HasChest() const { return dynamic_cast<const Rewards::ChestReward*>(_reward.get()) != nullptr; }

    const Rewards::SharedReward _reward;
    const std::string _gameContentId;
    bool _isGiven = false;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<IRewardPackService> _rewardPackService;
    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<Ui::IPanelTapGuard> _tapGuard;
    engine::Inject<Rewards::Wallet> _wallet;
};

}
