#pragma once

#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "features/blackjack/IBlackJackEventBarState.hpp"
#include "features/blackjack/states/BlackJackState.hpp"
#include "features/eventbar/EventBarCardsCounter.hpp"
#include "features/eventbar/IEventBarRuntimeService.hpp"
#include "features/eventbar/IEventBarService.hpp"
#include "features/globalevents/GameContentEntity.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "presentation/texts/IDisappearingTextService.hpp"

namespace Features::EventBar {

// Counts the hearts of a hand. They fly to the bar while the hand shows its result.
class BlackJackEventBarState final : public BlackJack::BlackJackState,
                                     public BlackJack::IBlackJackEventBarState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    template <class Service>
    Service& Table() const {
        return *_gameModesService->BlackJack()->Resolve<Service>();
    }
    // Those that lie on the table.
    EventBarCardsCounter::Cards TakeHearts() const;
    void CountPoints(const EventBarCardsCounter::Cards& hearts);
    engine::Task<> Fly(EventBarCardsCounter::Cards hearts, std::int64_t points);

    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<EventBarCardsCounter> _cardsCounter;
    engine::Inject<IEventBarRuntimeService> _eventBarRuntimeService;
    engine::Inject<IEventBarService> _eventBarService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    engine::Inject<Presentation::IDisappearingTextService> _disappearingTextService;
};

}
