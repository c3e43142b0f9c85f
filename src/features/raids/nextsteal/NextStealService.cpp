/*
 * Puts the button of the next robbery on the blackjack table. Initialize() subscribes to opened
 * panels, and each opening of the game panel spawns a new button, provided that the player has a
 * robbery behind him. The two free functions bind the service, schedule Initialize() for its
 * moment of the start, and register the component and the panel.
 */
#include "features/raids/nextsteal/NextStealService.hpp"

#include "boot/start/StartPlan.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "engine/templates/Templates.hpp"
#include "engine/ui/Fades.hpp"
#include "features/blackjack/IBlackJackGamePanel.hpp"
#include "features/raids/nextsteal/FakeEnemyStealUIMonoComponent.hpp"
#include "features/raids/nextsteal/NextStealPanel.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"
#include "ui/panels/SilentPresenter.hpp"

namespace Features::Raids {

using namespace engine;
using Global::PanelName;

void NextStealService::Initialize() {
    _panelOpened = _panelService->PanelOpened().Subscribe([this](PanelName panelName) {
        if (panelName == PanelName::BlackjackGamePanel)
            SpawnNextSteal();
    });
}

void NextStealService::SpawnNextSteal() {
    if (_playerService->GatesRobberyCount() == 0)
        return; // he doesn't know robberies yet
    // The button's parent belongs to the opened game panel, so this may run only while that panel
    // is open, as it is when called from the subscription.
    auto& button = TemplateHandle("raids/NextStealButton")
                       .Instantiate<Foundation::Actor>(
                           _panelService->GetOpenedPanel<BlackJack::IBlackJackGamePanel>()->NextStealRoot());
    auto& group = *button.Get<CanvasGroup>();
    // Must be zero before the fade, which goes from here to full opacity in 0.2 seconds.
    group.Alpha = 0;
    FadeTo(group, 1, 0.2).SetId("FakeEnemyStealUIMonoComponent");
    _button = button;
}

void InstallNextSteal(Scope& scope) {
    scope.Bind<NextStealService, INextStealService>();
    scope.Get<Boot::StartPlan>().At(Boot::StartMoment::NextRobbery, &INextStealService::Initialize);
}

void AddNextSteal() {
    ComponentTypes::Add<FakeEnemyStealUIMonoComponent>();
    Ui::PanelPresenterTypes::Add<Ui::SilentPresenter<NextStealPanel>>(PanelName::NextStealPanel);
}

}
