#include "features/eventbar/EventPointsBarCounterUIMonoComponent.hpp"

#include "engine/tasks/Task.hpp"
#include "features/eventbar/EventBarReward.hpp"

#include <algorithm>
#include <fmt/format.h>

namespace Features::EventBar {

using namespace engine;

void EventPointsBarCounterUIMonoComponent::Init() {
    _bar = Ui::FillBarHorizontal(_fillBar);
    _bar.Initialize();
    _light = Ui::ProgressBarLightEffect(_lightFillBar);
    _light.Initialize(0.6f);
    UpdateForce();
}

void EventPointsBarCounterUIMonoComponent::ShowPoints() {
    const int needed = _eventBarRewardsService->CurrentReward().PointsRequired;
    _text->SetText(
        fmt::format("{0}/{1}", std::clamp(_eventBarService->EventProgressCounter(), 0, needed), needed));
}

Task<> EventPointsBarCounterUIMonoComponent::UpdateView(int to, int max, float duration) {
    ShowPoints();
    if (duration > 0)
        _light.PlayEffect(duration);
    return _bar.SetBarSizeFromNormalized(std::clamp(float(to) / float(max), 0.0f, 1.0f), duration);
}

Task<> EventPointsBarCounterUIMonoComponent::UpdateView(float duration) {
    return UpdateView(_eventBarService->EventProgressCounter(),
                      _eventBarRewardsService->CurrentReward().PointsRequired, duration);
}

Task<> EventPointsBarCounterUIMonoComponent::UpdateForce() { return UpdateView(0); }

}
