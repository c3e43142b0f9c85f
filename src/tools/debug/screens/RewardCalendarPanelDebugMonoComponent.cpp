#include "tools/debug/screens/RewardCalendarPanelDebugMonoComponent.hpp"

#include "logging/Log.hpp"

namespace Tools {

using namespace engine;

void RewardCalendarPanelDebugMonoComponent::OnCreated() {
    _taps += _nextDayButton->Clicked.Subscribe([this] { NextDay(); });
    _taps += _skipDayButton->Clicked.Subscribe([this] { SkipDay(); });
}

Task<> RewardCalendarPanelDebugMonoComponent::NextDay() {
    Log::RewardCalendar::Debug("Clicked Next Day");
    co_await _rewardCalendarService->IncrementDayForce();
    co_await Redraw();
}

Task<> RewardCalendarPanelDebugMonoComponent::SkipDay() {
    _rewardCalendarService->SkipDayForce();
    return Redraw();
}

Task<> RewardCalendarPanelDebugMonoComponent::Redraw() {
    co_await _rewardCalendarService->Initialize();
    const Share<Ui::IPanelPresenterLogic> calendar(
        &_panelService->GetPanelPresenter(Global::PanelName::RewardCalendarPanel));
    if (calendar->GetPanel())
        co_await calendar->Initialize();
}

}
