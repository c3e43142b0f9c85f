#pragma once

#include "features/blackjack/IBlackJackGameService.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"
#include "features/blackjack/IBlackJackScreen.hpp"
#include "features/blackjack/ICardLayoutService.hpp"
#include "features/blackjack/ICardViewService.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"
#include "features/blackjack/cards/ScoreCounter.hpp"
#include "features/blackjack/decks/IDeckDataService.hpp"
#include "features/blackjack/states/BlackJackState.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "rewards/lucky/ILuckyService.hpp"

namespace Features::BlackJack {

// The steps in which the player comes to the table and leaves it. The first ones wait for each other, so
// whoever enters the mode knows when its screen is there.

class BlackJackBootstrapState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<IBlackJackInputToUIService> _inputService;
    engine::Inject<Rewards::ILuckyService> _luckyService;
    engine::Inject<IBlackJackScreen> _screen;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

class BlackJackSetupDeckLevelState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<INextDeckStorage> _nextDeckStorage;
};

class BlackJackSetupDeckState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<IBlackJackGameService> _gameService;
    engine::Inject<IDeckDataService> _deckDataService;
};

class BlackJackPrepareGameState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<IBlackJackGameService> _gameService;
    engine::Inject<ScoreCounter> _scoreCounter;
    engine::Inject<ICardLayoutService> _cardLayoutService;
    engine::Inject<ICardViewService> _cardViewService;
    engine::Inject<IBlackJackScreen> _screen;
};

// Gives other features a moment to queue what they want to show first.
class BlackJackAwaitEventRewardsState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

class BlackJackCleanupState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<IBlackJackGameService> _gameService;
    engine::Inject<ICardViewService> _cardViewService;
    engine::Inject<IBlackJackScreen> _screen;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
};

}
