#pragma once

#include "boot/IGameModesService.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/globalevents/kinds/ContentType.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/model/IEqualityService.hpp"
#include "rewards/reveal/GameRewardsAnimationsPlayer.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Rewards {

// Played once at the table. Both currencies are changed in one call, so that neither a kill nor a lost answer
// can double the coins or swallow them; the player sees them when he has closed the panel.
class LostWalletCustomScenario final : public engine::Object,
                                       public Features::BlackJack::IBlackJackCustomRewardsScenario {
public:
    LostWalletCustomScenario(Features::GlobalEvents::ContentType contentType, engine::Share<Account> account)
        : _contentType(contentType),
          _account(std::move(account)) {}
    engine::Task<> Apply(engine::CancellationToken token) override;
    bool CanBePlayed() override { return !_wasPlayed; }

private:
    engine::Task<> Exchange(std::int64_t coins);
    engine::Task<> Show(std::shared_ptr<MoneyReward> reward, std::int64_t balance,
                        engine::CancellationToken token);
    engine::Task<> ShowCoins(std::shared_ptr<MoneyReward> reward, engine::CancellationToken token);

    const Features::GlobalEvents::ContentType _contentType;
    const engine::Share<Account> _account;
    bool _wasPlayed = false;
    engine::Inject<engine::Scope> _container;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Wallet> _wallet;
    engine::Inject<IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<IEqualityService> _equalityService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
};

}
