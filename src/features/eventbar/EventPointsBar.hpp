#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/templates/Templates.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "features/handevents/IEventBarRewardsService.hpp"
#include "features/handevents/IEventBarService.hpp"
#include "features/handevents/IEventPointsBar.hpp"
#include "features/handevents/IPointsBarCounter.hpp"
#include "presentation/effects/IEffectsService.hpp"
#include "rewards/model/RewardBase.hpp"
#include "ui/widgets/FillBarHorizontal.hpp"
#include "ui/widgets/ProgressBarLightEffect.hpp"

namespace Features::EventBar {

// The points of the current step, on the table's screen and in the event's panel.
class EventPointsBarCounterUIMonoComponent final : public engine::Component,
                                                   public HandEvents::IPointsBarCounter {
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
    engine::Inject<HandEvents::IEventBarService> _eventBarService;
    engine::Inject<HandEvents::IEventBarRewardsService> _eventBarRewardsService;
    BOOST_DESCRIBE_CLASS(EventPointsBarCounterUIMonoComponent, (), (), (), (_fillBar, _lightFillBar, _text))
};

// What the current step pays, with a plus sign between two rewards.
class EventPointsBarRewardsMonoComponent final : public engine::Component {
public:
    void Init(const Rewards::RewardsList& rewards);
    // The step is reached: light, and everything on it jumps.
    engine::Task<> PlayCompleteEffect(engine::CancellationToken token);
    engine::Task<> PlayRewardClose(engine::CancellationToken token);
    engine::Task<> PlayRewardOpen(engine::CancellationToken token);

private:
    engine::Task<> Jump(engine::Transform& part, engine::CancellationToken token);

    engine::Ref<engine::CanvasGroup> _rewardsCommonRoot;
    engine::TemplateHandle _rewardView, _plus;
    std::vector<engine::Ref<engine::Transform>> _progressBarRewardRoots;
    engine::Inject<Presentation::IEffectsService> _effectsService;
    BOOST_DESCRIBE_CLASS(EventPointsBarRewardsMonoComponent, (), (), (),
                         (_rewardsCommonRoot, _rewardView, _plus))
};

// A whole bar: points and rewards.
class EventPointsBarUIMonoComponent final : public engine::Component, public HandEvents::IEventPointsBar {
public:
    void OnStarted() override { Initialize(); }
    void Initialize() override;

private:
    engine::Inject<HandEvents::IEventBarRewardsService> _eventBarRewardsService;
};

}
