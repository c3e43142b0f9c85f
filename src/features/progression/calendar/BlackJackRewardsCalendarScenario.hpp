#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/progression/IKingdomAdvancementContentOpener.hpp"
#include "features/progression/IRewardCalendarService.hpp"
#include "presentation/tutorial/ITutorialService.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Features::Progression {

// Opens the calendar when the player comes to the table and something waits for him in it.
class BlackJackRewardsCalendarScenario : public engine::Object,
                                         public BlackJack::IBlackJackCustomRewardsScenario {
public:
    bool CanBePlayed() override { return IsRewardDue() && IsKnown(); }
    engine::Task<> Apply(engine::CancellationToken) override {
        return _singlePanelScenarioService->OpenPanelWithoutInputCheck(
            Global::PanelName::RewardCalendarPanel);
    }

protected:
    bool IsRewardDue() const {
        return _contentOpener->IsContentOpened(KingdomAdvancementCardType::Daily_tasks) &&
               _rewardCalendarService->AnyRewardExist();
    }
    // Whether the player has been led to the calendar once.
    bool IsKnown() const {
        return _tutorialService->GetTutorialStage(Presentation::StageId::RewardCalendarTutorial).IsCompleted;
    }

    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
    engine::Inject<Presentation::ITutorialService> _tutorialService;

private:
    engine::Inject<IRewardCalendarService> _rewardCalendarService;
    engine::Inject<IKingdomAdvancementContentOpener> _contentOpener;
};

}
