#pragma once

#include "boot/flow/IGameRestart.hpp"
#include "features/blackjack/IBlackJackScreen.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"
#include "features/blackjack/cards/ICombosCalculator.hpp"
#include "features/blackjack/states/BlackJackState.hpp"
#include "features/blackjack/states/EarlyBet.hpp"
#include "markov/blackjack/BlackJackMarkovChain.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::BlackJack {

// Readies the mode, once, while the game is loading. The mode can't be entered before.
class BlackJackLazyInitializationState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken) override { return _loading.Wait(); }

private:
    engine::Task<> Initialize();
    void PrepareOutcomes();
    // The start can't go on without the table, so the player may try again.
    engine::Task<> OfferRestart();

    engine::CompletionSource<> _loading;
    engine::Subscription _chainSave;
    engine::Inject<ICombosCalculator> _combosCalculator;
    engine::Inject<Markov::BlackJackMarkovChain> _chain;
    engine::Inject<Markov::BlackJackMarkovProcessData> _processData;
    engine::Inject<Markov::IBalanceSaveLoadService> _balanceSaveLoadService;
    engine::Inject<IBlackJackScreen> _screen;
    engine::Inject<INextDeckStorage> _nextDeckStorage;
    engine::Inject<EarlyBet> _earlyBet;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Boot::IGameRestart> _gameRestart;
};

}
