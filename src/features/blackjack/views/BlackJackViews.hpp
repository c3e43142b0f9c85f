#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IBlackJackViews.hpp"
#include "features/blackjack/IDeckViewService.hpp"
#include "features/blackjack/IEnergyViewService.hpp"
#include "features/blackjack/INextDeckViewService.hpp"
#include "features/blackjack/views/results/BlackJackAnimationsLoader.hpp"
#include "features/blackjack/views/score/GameScoreObserver.hpp"
#include "features/blackjack/views/score/ScoreBarsObserver.hpp"
#include "features/blackjack/views/table/BlackJackGameSceneVisualObserver.hpp"

namespace Features::BlackJack {

class BlackJackViews final : public engine::Object, public IBlackJackViews {
public:
    void Initialize() override;
    engine::Task<> WarmUp(engine::CancellationToken token) override;

private:
    engine::Inject<BlackJackGameSceneVisualObserver> _visualObserver;
    engine::Inject<INextDeckViewService> _nextDeckViewService;
    engine::Inject<IDeckViewService> _deckViewService;
    engine::Inject<IEnergyViewService> _energyViewService;
    engine::Inject<ScoreBarsObserver> _scoreBarsObserver;
    engine::Inject<GameScoreObserver> _gameScoreObserver;
    engine::Inject<BlackJackAnimationsLoader> _animationsLoader;
};

// Makes the table's components known to templates. Once a program.
void AddBlackJackViews();
// Binds the services that show the hand, in the scope of the table's scene.
void InstallBlackJackViews(engine::Scope& scope);

}
