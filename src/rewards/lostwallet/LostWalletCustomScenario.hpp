#pragma once

#include "boot/IGameModesService.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/globalevents/IGlobalEventsService.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/model/IEqualityService.hpp"
#include "rewards/reveal/GameRewardsAnimationsPlayer.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Rewards {

// Played at the table while no run takes the currency. Both are changed in one call, so that neither a kill
// nor a lost answer can double the coins or swallow them; the player sees them when he has closed the panel.
class LostWalletCustomScenario final : public engine::Object,
                                       public Features::BlackJack::IBlackJackCustomRewardsScenario {
public:
    explicit LostWalletCustomScenario(Features::GlobalEvents::ContentType contentType)
        : _contentType(contentType) {}
    engine::Task<> Apply(engine::CancellationToken token) override;
    // Not while what the event has won is still given out: its coins would fly over the panel.
    bool CanBePlayed() override;
    // Whether the player has some of the currency, and no run that takes it.
    bool IsAnythingLost();

private:
    engine::Task<> Exchange(engine::Share<Account> account, std::int64_t coins);
    engine::Task<> Show(std::shared_ptr<MoneyReward> reward, std::int64_t balance,
                        engine::CancellationToken token);
    engine::Task<> ShowCoins(std::shared_ptr<MoneyReward> reward, engine::CancellationToken token);

    const Features::GlobalEvents::ContentType _contentType;
    engine::Inject<engine::Scope> _container;
    engine::Inject<BackEnd::INakamaService> _nakamaService;
    engine::Inject<Features::GlobalEvents::IGlobalEventsService> _globalEventsService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Wallet> _wallet;
    engine::Inject<IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<IEqualityService> _equalityService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
};

}
