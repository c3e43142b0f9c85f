#pragma once

#include "features/autobattle/IAutoBattleGameContentEntity.hpp"
#include "features/blackjack/IBlackJackRuntimeService.hpp"
#include "features/blackjack/states/BlackJackResultBase.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"

namespace Features::BlackJack {

// A lost hand is worth something while an event collects folded cards.
class BlackJackFoldState final : public BlackJackResultBase {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    float WaitForPause();
    engine::Task<> MoveCardsToFold();
    engine::Task<> PumpFoldButton(engine::Task<> firstCard);
    // Nothing while another event collects the cards.
    void ShowProgressOfCardBattle();

    engine::Inject<IBlackJackRuntimeService> _runtimeService;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    engine::Inject<GlobalEvents::IGlobalEventsGameContentService> _contentService;
};

}
