#include "features/blackjack/panel/BlackJackPanels.hpp"

#include "engine/templates/ComponentTypes.hpp"
#include "features/blackjack/panel/BlackJackEventButtons.hpp"
#include "features/blackjack/panel/BlackJackGamePanelPresenter.hpp"
#include "features/blackjack/panel/BlackJackMenuButtonViewMonoComponent.hpp"
#include "features/blackjack/panel/BlackJackRulesBetView.hpp"
#include "features/blackjack/panel/BlackJackRulesPanelPresenter.hpp"
#include "features/blackjack/panel/BlackJackScrollActivator.hpp"
#include "features/blackjack/panel/BuildingsBadge.hpp"
#include "features/blackjack/panel/DisableAutoRollOnPress.hpp"
#include "features/blackjack/panel/NextSteps.hpp"
#include "features/blackjack/panel/OpenGameModeMonoComponent.hpp"
#include "features/blackjack/panel/ScreenShapePlace.hpp"
#include "features/blackjack/panel/ShieldsViewMonoComponent.hpp"
#include "features/blackjack/panel/SlideIn.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::BlackJack {

using Global::PanelName;

void AddBlackJackPanels() {
    engine::ComponentTypes::Add<BlackJackMenuButtonViewMonoComponent, BlackJackRulesBetView,
                                BlackJackRulesRewardView, BlackJackScrollActivator, BuildingsBadge,
                                DisableAutoRollOnPress, EventButtonView, NextSteps, OpenGameModeMonoComponent,
                                ScreenShapePlace, ShieldsViewMonoComponent, SlideIn>();
    Ui::PanelPresenterTypes::Add<BlackJackGamePanelPresenter>(PanelName::BlackjackGamePanel);
    Ui::PanelPresenterTypes::Add<BlackJackRulesPanelPresenter>(PanelName::BlackjackRulesPanel);
}

void InstallEventButtons(engine::Scope& scope) {
    scope.Bind<BlackJackEventButtons, IBlackJackEventButtons>(&scope);
}

}
