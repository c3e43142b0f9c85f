#include "features/blackjack/panel/BlackJackPanels.hpp"

#include "engine/templates/ComponentTypes.hpp"
#include "features/blackjack/panel/BlackJackGamePanelPresenter.hpp"
#include "features/blackjack/panel/BlackJackMenuButtonViewMonoComponent.hpp"
#include "features/blackjack/panel/BlackJackRulesPanel.hpp"
#include "features/blackjack/panel/BlackJackScrollActivator.hpp"
#include "features/blackjack/panel/DisableAutoRollOnPress.hpp"
#include "features/blackjack/panel/OpenGameModeMonoComponent.hpp"
#include "features/blackjack/panel/ShieldsViewMonoComponent.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::BlackJack {

using Global::PanelName;

void AddBlackJackPanels() {
    engine::ComponentTypes::Add<BlackJackMenuButtonViewMonoComponent, BlackJackRulesBetView,
                                BlackJackRulesRewardView, BlackJackScrollActivator, DisableAutoRollOnPress,
                                OpenGameModeMonoComponent, ShieldsViewMonoComponent>();
    Ui::PanelPresenterTypes::Add<BlackJackGamePanelPresenter>(PanelName::BlackjackGamePanel);
    Ui::PanelPresenterTypes::Add<BlackJackRulesPanelPresenter>(PanelName::BlackjackRulesPanel);
}

}
