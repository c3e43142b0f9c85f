#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "features/progression/calendar/RewardCalendarItemViewMonoComponent.hpp"

namespace Features::Progression {

// A day of the streak.
class RewardCalendarDayMonoComponent final : public engine::Component {
public:
    // Which of the looks it has follows from the player's day.
    void Show(const RewardCalendarInGameData& entry, int currentDay);
    // The days come one after the other.
    void PlayOpenPump(int index);
    void PlayClose(int index);
    // Gold turns pale, and the tick lands at the target.
    engine::Task<> PlayClaim(engine::Ref<engine::Transform> target, engine::CancellationToken token);

private:
    void Breathe();
    engine::Task<> FlyTick(engine::Ref<engine::Transform> target, engine::CancellationToken token);

    engine::Ref<RewardCalendarItemViewMonoComponent> _claimed, _readyToClaim, _futureDay;
    engine::Ref<engine::Transform> _tick;
    engine::Ref<engine::ParticleSystem> _stars;
    engine::Tween _breath;

    BOOST_DESCRIBE_CLASS(RewardCalendarDayMonoComponent, (), (), (),
                         (_claimed, _readyToClaim, _futureDay, _tick, _stars))
};

}
