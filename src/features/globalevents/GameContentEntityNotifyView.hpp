#pragma once

#include "features/blackjack/EventButton.hpp"
#include "features/globalevents/IGameContentEntityNotifyDataProvider.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::GlobalEvents {

// Marks the button of a run as new until the player has seen the run's panel.
class GameContentEntityNotifyView final : public engine::Object {
public:
    GameContentEntityNotifyView(BlackJack::EventButton& button, Global::PanelName panelName)
        : _button(button),
          _panelName(panelName) {}

    void Initialize();

private:
    void OnPanelOpened(Global::PanelName panelName);

    BlackJack::EventButton& _button;
    const Global::PanelName _panelName;
    engine::Subscriptions _subscriptions;
    engine::Inject<IGameContentEntityNotifyDataProvider> _gameContentEntityNotifyDataProvider;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
