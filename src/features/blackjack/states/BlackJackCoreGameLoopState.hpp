#pragma once

#include "boot/IScenesPreloader.hpp"
#include "features/blackjack/IAutoRollService.hpp"
#include "features/blackjack/IBlackJackGameService.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"
#include "features/blackjack/IBlackJackTable.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/blackjack/IRewardsService.hpp"
#include "features/blackjack/cards/ScoreCounter.hpp"
#include "features/blackjack/decks/CardsToDraw.hpp"
#include "features/blackjack/energy/IEnergyService.hpp"
#include "features/blackjack/rewards/HandPayment.hpp"
#include "features/blackjack/states/BlackJackState.hpp"
#include "features/progression/IQuestService.hpp"
#include "markov/blackjack/BlackJackMarkovChain.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"

namespace Features::BlackJack {

// The base of the steps that deal a hand, whatever makes them deal.
class BlackJackCoreGameLoopState : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

protected:
    // Decides the next hand, unless one is decided already.
    void SetupCards();
    // Takes the bet, deals the decided cards and goes on to their value. Without the bet nothing is dealt:
    // the hand waits, and the energy is looked after first.
    engine::Task<> PlayHand(engine::CancellationToken token);
    bool IsAutoRoll() const { return _autoRollService->AutoRollEnabled().Value(); }
    void DisableAutoRoll() { _autoRollService->AutoRollEnabled().SetValue(false); }
    // When the cards lie on the table.
    virtual engine::Task<> OnHandDealt() { return {}; }

private:
    void DecideCards();
    std::string GetSceneForPreload(const std::vector<CardData>& cards);
    engine::Task<bool> DrawCards(engine::CancellationToken token);
    engine::Task<bool> PayHand();
    engine::Task<> ShowCards(std::vector<CardData> cards, engine::CancellationToken token);
    // Whether this hand brings no energy for another one.
    bool NeedToHideDeck();
    bool IsEnergyBelowBet();

    engine::Inject<CardsToDraw> _cardsToDraw;
    engine::Inject<HandPayment> _payment;
    engine::Inject<IBlackJackGameService> _gameService;
    engine::Inject<IDeckLevelsService> _deckLevelsService;
    engine::Inject<IEnergyService> _energyService;
    engine::Inject<IRewardsService> _rewardsService;
    engine::Inject<IAutoRollService> _autoRollService;
    engine::Inject<IBlackJackTable> _table;
    engine::Inject<IBlackJackInputToUIService> _inputService;
    engine::Inject<ScoreCounter> _scoreCounter;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Boot::IScenesPreloader> _scenesPreloader;
    engine::Inject<Markov::BlackJackMarkovChain> _chain;
    engine::Inject<Progression::IQuestService> _questService;
};

}
