#pragma once

#include "boot/IAnalyticService.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"
#include "features/blackjack/ICardViewService.hpp"
#include "features/blackjack/cards/ScoreCounter.hpp"
#include "features/blackjack/decks/CardsToDraw.hpp"
#include "features/blackjack/input/DeckClicks.hpp"
#include "features/progression/IKingdomAdvancementContentOpener.hpp"
#include "tools/api/IGameSimulatorService.hpp"
#include "ui/components/Haste.hpp"

namespace Features::BlackJack {

// The table's deck. A tap that comes early hurries what is shown until then, and draws as soon as the deck is
// ready, unless the player can't know yet what his hand is worth. Holding is something that he has to reach
// first.
class DeckClickController final : public DeckClicks {
public:
    DeckClickController();

private:
    engine::Task<> OnTapTooEarly() override;
    bool CanBeHeld() const override;
    void EnableAutoRoll() override;
    // From the tap on, even before the server has taken the bet, until the player has read its value.
    bool IsHandNew() const;

    int _value = 0; // of the hand
    double _valuedAt = 0;
    engine::Subscription _valuing;
    engine::Inject<ScoreCounter> _scoreCounter;
    engine::Inject<ICardViewService> _cardViewService;
    engine::Inject<CardsToDraw> _cardsToDraw;
    engine::Inject<IBlackJackInputToUIService> _inputService;
    engine::Inject<Progression::IKingdomAdvancementContentOpener> _kingdomAdvancementContentOpener;
    engine::Inject<Tools::IGameSimulatorService> _gameSimulatorService;
    engine::Inject<Boot::IAnalyticService> _analyticService;
    engine::Inject<Ui::Haste> _haste;
};

}
