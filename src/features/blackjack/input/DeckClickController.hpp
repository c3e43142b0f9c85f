#pragma once

#include "boot/IAnalyticService.hpp"
#include "features/blackjack/input/DeckClicks.hpp"
#include "features/progression/IKingdomAdvancementContentOpener.hpp"
#include "tools/api/IGameSimulatorService.hpp"

namespace Features::BlackJack {

// The table's deck. A tap that comes a little early draws as soon as the deck is ready, and holding is
// something that the player has to reach first.
class DeckClickController final : public DeckClicks {
public:
    void EnableDeckButton() override;

private:
    void OnTapTooEarly() override;
    bool CanBeHeld() const override;
    void EnableAutoRoll() override;

    std::optional<double> _earlyTap;
    engine::Inject<Progression::IKingdomAdvancementContentOpener> _kingdomAdvancementContentOpener;
    engine::Inject<Tools::IGameSimulatorService> _gameSimulatorService;
    engine::Inject<Boot::IAnalyticService> _analyticService;
};

}
