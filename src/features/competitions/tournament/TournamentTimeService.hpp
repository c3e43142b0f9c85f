#pragma once

#include "engine/base/Event.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/tasks/Task.hpp"
#include "engine/time/DateTime.hpp"
#include "features/globalevents/GameContentEntity.hpp"

namespace Features::Competitions {

// How much of the tournament's time has passed, from 0 to 1. All rivals move by it at once.
class TournamentTimeService final : public engine::Object {
public:
    engine::Event<> OnProgressUpdated;

    // The rivals set out with the player, but no later than in the middle of the run. Also moves the
    // beginning of a time that passes already.
    void Initialize(engine::DateTime joined);
    float GetProgress() const { return _progress; }

private:
    void Update();
    engine::Task<> Watch(engine::CancellationToken token);

    engine::DateTime _startTime, _endTime;
    float _progress = 0;
    bool _isWatching = false;
    engine::Inject<GlobalEvents::GameContentEntity> _run;
};

}
