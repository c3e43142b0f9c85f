#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "engine/ui/Button.hpp"
#include "features/progression/calendar/RewardCalendarItemViewMonoComponent.hpp"

namespace Features::Progression {

// A day of the streak.
class RewardCalendarDayMonoComponent final : public engine::Component {
public:
    // Which of the looks it has follows from the player's day.
    void Show(const RewardCalendarInGameData& entry, int currentDay);
    // All of it, while it is ready.
    engine::Button& ClaimButton() const { return *_readyToClaim->Get<engine::Button>(); }
    // The days come one after the other.
    void PlayOpenPump(int index);
    void PlayClose(int index);
    // Gold turns pale and swells, in front of all days.
    engine::Task<> PlayClaim(engine::Ref<engine::SceneObject> front, engine::CancellationToken token);
    // In an arc, and away with it.
    engine::Task<> FlyTick(engine::Ref<engine::Transform> target, engine::CancellationToken token);

private:
    void Breathe();
    engine::Vector3 Pumped(float x, float y) const { return {1 + (x - 1) * _horizontalScaleFactor, y, 1}; }

    engine::Ref<RewardCalendarItemViewMonoComponent> _claimed, _readyToClaim, _futureDay;
    engine::Ref<engine::Transform> _tick;
    engine::Ref<engine::ParticleSystem> _stars;
    float _horizontalScaleFactor = 1; // a wide one grows less to the sides
    engine::Tween _breath;

    BOOST_DESCRIBE_CLASS(RewardCalendarDayMonoComponent, (), (), (),
                         (_claimed, _readyToClaim, _futureDay, _tick, _stars, _horizontalScaleFactor))
};

}
