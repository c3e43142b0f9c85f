#pragma once

#include "boot/IGameModesService.hpp"
#include "boot/IGameStateMachine.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/ui/Button.hpp"
#include "features/blackjack/IWonGameService.hpp"
#include "features/boosters/IGlobalBoosterService.hpp"
#include "features/raids/raid/RaidSumMonoComponent.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/wallet/IMoneyService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "ui/components/Haste.hpp"
#include "ui/covers/ILoadingScreen.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Raids {

// What both raids have in common: the game that a hand has won, its payment, and the way back to the table.
class Raid final : public engine::Object {
public:
    // Takes the game over from the table. A visit to which no hand has led, such as a tester's, plays with
    // the present bet.
    void Begin(Rewards::GameModeType mode);
    Rewards::GameModeType Mode() const { return _game.Mode; }
    std::int64_t Bet() const { return _game.Bet; }
    // When a tester has changed what the hand had decided: what is won now counts.
    void ForgetDecision() { _isWon = false; }
    // What the player gets for coins that he has won in the raid.
    std::int64_t PayoutOf(std::int64_t coins) const;

    // Shows the payout in the purse, where a won game's coins lie since the hand; what goes beyond them is
    // given out now.
    engine::Task<> Pay(std::int64_t payout, Foundation::MetaData reason);
    // Counts the payout up as the result comes to the screen, then waits for the player to go on. He always
    // can, whatever becomes of the show.
    engine::Task<> ShowSum(engine::Task<> entry, std::int64_t won, std::int64_t payout,
                           engine::Ref<RaidSumMonoComponent> sum, engine::Ref<engine::Button> next,
                           engine::CancellationToken token);
    engine::Task<> Leave(Global::PanelName panelName);

private:
    engine::Task<> CountUp(engine::Task<> entry, std::int64_t won, std::int64_t payout,
                           engine::Ref<RaidSumMonoComponent> sum);

    BlackJack::WonGame _game;
    bool _isWon = false;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Boot::IGameStateMachine> _gameStateMachine;
    engine::Inject<Boosters::IGlobalBoosterService> _globalBoosterService;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Rewards::IMoneyService> _moneyService;
    engine::Inject<Ui::ILoadingScreen> _loadingScreen;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Ui::Haste> _haste;
};

}
