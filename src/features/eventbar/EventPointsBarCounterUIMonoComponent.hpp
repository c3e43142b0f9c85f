#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/eventbar/IEventBarRewardsService.hpp"
#include "features/eventbar/IEventBarService.hpp"
#include "features/eventbar/IPointsBarCounter.hpp"
#include "rewards/model/RewardBase.hpp"
#include "ui/widgets/FillBarHorizontal.hpp"
#include "ui/widgets/ProgressBarLightEffect.hpp"

namespace Features::EventBar {

// The points of the current step, on the table's screen and in the event's panel.
class EventPointsBarCounterUIMonoComponent final : public engine::Component, public IPointsBarCounter {
public:
    void Init() override;
    void ResetFillBar() override { _bar.SetBarSizeFromNormalized(0, 0); }
    engine::Task<> UpdateView(int to, int max, float duration) override;
    engine::Task<> UpdateView(float duration) override;
    engine::Task<> UpdateForce() override;

private:
    void ShowPoints();

    engine::Ref<engine::Image> _fillBar, _lightFillBar;
    engine::Ref<engine::Text> _text;
    Ui::FillBarHorizontal _bar;
    Ui::ProgressBarLightEffect _light;
    engine::Inject<IEventBarService> _eventBarService;
    engine::Inject<IEventBarRewardsService> _eventBarRewardsService;
    BOOST_DESCRIBE_CLASS(EventPointsBarCounterUIMonoComponent, (), (), (), (_fillBar, _lightFillBar, _text))
};

}
