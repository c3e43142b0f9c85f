#include "features/progression/calendar/BlackJackTutorialRewardsCalendarScenario.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "engine/ui/Clicks.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"
#include "foundation/scene/Lifted.hpp"
#include "ui/components/CloseButtonProviderMonoComponent.hpp"
#include "ui/hud/CommonPanel.hpp"
#include "ui/loading/BlackScreenPanel.hpp"
#include "ui/menu/MenuPanelPresenter.hpp"
#include "ui/panels/PanelAnimationsMonoComponent.hpp"

namespace Features::Progression {

using namespace engine;
using Global::PanelLocation;
using Global::PanelName;

Task<> BlackJackTutorialRewardsCalendarScenario::Apply(CancellationToken token) {
    // The menu's button belongs to the lesson, also when that begins between two hands.
    _gameModesService->BlackJack()->Resolve<BlackJack::IBlackJackInputToUIService>()->LockInput();
    _pointer =
        _container->Create<BlackJack::TutorialPointer>(); // the table's own may go before the lesson ends
    const Task<> lesson = LeadToReward(token);
    co_await Ended(lesson);
    // However it has ended, the player has his screen back.
    _pointer->Hide();
    _panelService->HidePanelWithAnimation(PanelName::BlackScreenPanel);
    _panelService->HidePanelWithAnimation(PanelName::MenuPanel);
    lesson.Result();
    co_await _tutorialService->CompleteTutorial(Presentation::StageId::RewardCalendarTutorial);
}

Task<> BlackJackTutorialRewardsCalendarScenario::LeadToReward(CancellationToken token) {
    co_await LeadToMenu(token);
    co_await LeadToCalendar(token);
    co_await LeadToClaim(token);
}

Task<> BlackJackTutorialRewardsCalendarScenario::LeadToMenu(CancellationToken token) {
    co_await _panelService->OpenPanelWithPresenter<Ui::BlackScreenPanelPresenter>(
        PanelName::BlackScreenPanel);
    const Ref menuButton = _panelService->GetOpenedPanel<Ui::CommonPanel>()->MenuButton;
    const Foundation::Lifted lifted(menuButton->Holder(), _uiFactory->GetRootFor(PanelLocation::Content));
    PointAt(menuButton->GetTransform());
    co_await menuButton->ResolveMonoComponent<Button>()->WaitForClick(token);
}

Task<> BlackJackTutorialRewardsCalendarScenario::LeadToCalendar(CancellationToken token) {
    _pointer->Hide();
    const auto menu =
        co_await _panelService->OpenPanelWithPresenter<Ui::MenuPanelPresenter>(PanelName::MenuPanel);
    Button& calendar = menu->KeepOnly(Ui::MenuPanelButtonType::DailyRewardsCalendar);
    const Task<> tap = calendar.WaitForClick(token);
    const auto menuAnimations = menu->Panel()->ResolveMonoComponent<Ui::PanelAnimationsMonoComponent>();
    co_await While([&] { return !tap.IsFinished() && menuAnimations->IsPlaying(); }, token);
    if (!tap.IsFinished())
        PointAt(calendar.GetTransform());
    co_await tap;
}

Task<> BlackJackTutorialRewardsCalendarScenario::LeadToClaim(CancellationToken token) {
    _pointer->Hide();
    _panelService->HidePanelWithAnimation(PanelName::MenuPanel);
    const Task<> visit = BlackJackRewardsCalendarScenario::Apply(token);
    co_await Until(
        [this, &visit] {
            return visit.IsFinished() || _panelService->IsOpen(PanelName::RewardCalendarPanel);
        },
        token);
    co_await Pause(0.8, token);
    if (const auto panel = _panelService->GetPanel(PanelName::RewardCalendarPanel)) {
        const auto buttons =
            panel->ResolveMonoComponent<Ui::CloseButtonProviderMonoComponent>()->CloseButtons();
        PointAt(buttons.back()->GetTransform()); // the day that is due, if there is one
        const Task<> tap = WaitForClick(buttons, panel->DestroyToken());
        co_await Until( // at midnight it closes by itself
            [this, &tap] {
                return tap.IsFinished() || !_panelService->IsOpen(PanelName::RewardCalendarPanel);
            },
            token);
        _pointer->Hide();
    }
    _panelService->HidePanelWithAnimation(PanelName::BlackScreenPanel); // the rewards fly over a bright table
    co_await visit.Under(token);
}

void BlackJackTutorialRewardsCalendarScenario::PointAt(const Transform& place) {
    _pointer->PointAt(place, _uiFactory->GetRootFor(PanelLocation::Technical));
}

}
