#pragma once

#include "boot/IGameStateMachine.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/panel/BlackJackGamePanel.hpp"
#include "ui/covers/ILoadingScreen.hpp"
#include "ui/panels/PanelPresenter.hpp"
#include "ui/scenarios/IPanelTapGuard.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Features::BlackJack {

class BlackJackGamePanelPresenter final : public Ui::PanelPresenter<BlackJackGamePanel> {
public:
    engine::Task<> Initialize() override;
    // Once an opening, and only between hands.
    engine::Task<> MoveToBuildMeta();

private:
    engine::Inject<Boot::IGameStateMachine> _gameStateMachine;
    engine::Inject<Ui::IPanelTapGuard> _tapGuard;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
    engine::Inject<Ui::ILoadingScreen> _loadingScreen;
    engine::Subscriptions _buildClicks;
};

}
