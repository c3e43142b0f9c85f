#pragma once

#include "boot/IGameModesService.hpp"
#include "features/blackjack/states/TutorialPointer.hpp"
#include "features/progression/calendar/BlackJackRewardsCalendarScenario.hpp"
#include "ui/panels/IUIFactory.hpp"

namespace Features::Progression {

// Leads the player to his first calendar reward: by the menu, where he finds it again.
class BlackJackTutorialRewardsCalendarScenario final : public BlackJackRewardsCalendarScenario {
public:
    bool CanBePlayed() override { return IsRewardDue() && !IsKnown() && IsMenuThere(); }
    engine::Task<> Apply(engine::CancellationToken token) override;

private:
    // After the first hands.
    bool IsMenuThere() const {
        return _tutorialService->GetTutorialStage(Presentation::StageId::BlackJack).IsCompleted;
    }
    engine::Task<> LeadToReward(engine::CancellationToken token);
    engine::Task<> LeadToMenu(engine::CancellationToken token);
    engine::Task<> LeadToCalendar(engine::CancellationToken token);
    engine::Task<> LeadToClaim(engine::CancellationToken token);
    void PointAt(const engine::Transform& place);

    engine::Share<BlackJack::TutorialPointer> _pointer;
    engine::Inject<engine::Scope> _container;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Ui::IUIFactory> _uiFactory;
};

}
