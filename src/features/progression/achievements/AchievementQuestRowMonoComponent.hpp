#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/ui/Button.hpp"
#include "features/progression/achievements/AchievementQuestDebugMonoComponent.hpp"
#include "features/progression/achievements/AchievementQuestViewMonoComponent.hpp"
#include "presentation/effects/IEffectsService.hpp"

namespace Features::Progression {

// A quest among those of its day.
class AchievementQuestRowMonoComponent final : public engine::Component {
public:
    engine::Event<> ClaimTapped;

    void OnCreated() override;
    void Show(const AchievementQuestModel& quest);
    bool CanBeClaimed() const { return _claimButton->CanBeTapped(); }
    void Claim() { _claimButton->Click(); }
    engine::Vector3 ClaimPlace() const { return _claimButton->GetTransform().Position(); }
    // The medals fly from here.
    engine::Transform& Medal() const { return _done->Medal(); }
    // A last swelling of the button, which takes no more taps.
    engine::Task<> PlayClaim(engine::CancellationToken token);
    AchievementQuestDebugMonoComponent& Debug() const { return *_debug; }

private:
    // The button breathes until it is tapped.
    void Invite();

    engine::Ref<AchievementQuestViewMonoComponent> _open, _done, _received;
    engine::Ref<engine::Button> _claimButton;
    engine::Ref<AchievementQuestDebugMonoComponent> _debug;
    engine::Tween _invitation;
    engine::Subscription _click;
    engine::Inject<Presentation::IEffectsService> _effectsService;

    BOOST_DESCRIBE_CLASS(AchievementQuestRowMonoComponent, (), (), (),
                         (_open, _done, _received, _claimButton, _debug))
};

}
