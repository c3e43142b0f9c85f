#pragma once

#include "engine/ui/CanvasGroup.hpp"
#include "features/progression/AchievementProgressRewardModel.hpp"
#include "presentation/effects/IEffectsService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"

namespace Features::Progression {

// A reward for medals, above the bar that leads to it.
class AchievementsRewardMonoComponent final : public engine::Component {
public:
    void Show(const AchievementProgressRewardModel& reward);
    // The plate on the bar.
    const engine::RectTransform& Marker() const { return *_reachedPlate->Rect(); }
    // When it is reached. The great chest at the end leaps into the middle of the panel.
    engine::Task<> Play(engine::CancellationToken token);

private:
    void SetClaimed(bool isClaimed);
    engine::Task<> Flash(engine::CancellationToken token);
    engine::Task<> Leap(engine::CancellationToken token);

    engine::Ref<Rewards::RewardViewMonoComponent> _reward;
    engine::Ref<engine::CanvasGroup> _mainRootCanvas;
    engine::Ref<engine::SceneObject> _checkMark, _reachedPlate;
    engine::Ref<engine::Text> _score;
    // Only the last reward has them.
    engine::Ref<engine::Transform> _finalChestRoot;
    engine::Ref<engine::CanvasGroup> _finalShadow, _finalDarkScreen;
    engine::Inject<Presentation::IEffectsService> _effectsService;
    engine::Inject<Presentation::ISoundsService> _soundsService;

    BOOST_DESCRIBE_CLASS(AchievementsRewardMonoComponent, (), (), (),
                         (_reward, _mainRootCanvas, _checkMark, _reachedPlate, _score, _finalChestRoot,
                          _finalShadow, _finalDarkScreen))
};

}
