#pragma once

#include "boot/IGameModesService.hpp"
#include "features/blackjack/IEventCardsBuilder.hpp"
#include "features/eventbar/EventBarCardsCounter.hpp"
#include "features/eventbar/EventBarWarmupEntity.hpp"

namespace Features::EventBar {

// Gives the first low cards of a hand a heart, as many as were decided for it.
class EventBarCardsFactoryBuilder final : public engine::Object, public BlackJack::IEventCardsBuilder {
public:
    void Build(Foundation::Actor& cardView, const BlackJack::CardData& cardData) override;

private:
    engine::Inject<EventBarWarmupEntity> _warmup;
    engine::Inject<EventBarCardsCounter> _cardsCounter;
    engine::Inject<Boot::IGameModesService> _gameModesService;
};

}
