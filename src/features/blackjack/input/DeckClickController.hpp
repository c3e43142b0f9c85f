#pragma once

#include "boot/IAnalyticService.hpp"
#include "features/blackjack/IBlackJackGameService.hpp"
#include "features/blackjack/input/DeckClicks.hpp"
#include "features/progression/IKingdomAdvancementContentOpener.hpp"
#include "tools/api/IGameSimulatorService.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::BlackJack {

// The table's deck. A tap that comes a little early draws as soon as the deck is ready, also while last coins
// and points fly over an empty table, unless a window comes first. Holding is something that the player has
// to reach first.
class DeckClickController final : public DeckClicks {
public:
    DeckClickController();
    void EnableDeckButton() override;
    void DisableDeckButton() override;

private:
    void OnTapTooEarly() override;
    bool CanBeHeld() const override;
    void EnableAutoRoll() override;

    double _tapHoldsUntil = 0;
    double _disabledAt = 0;
    engine::Subscription _windows;
    engine::Inject<IBlackJackGameService> _gameService;
    engine::Inject<Progression::IKingdomAdvancementContentOpener> _kingdomAdvancementContentOpener;
    engine::Inject<Tools::IGameSimulatorService> _gameSimulatorService;
    engine::Inject<Boot::IAnalyticService> _analyticService;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
