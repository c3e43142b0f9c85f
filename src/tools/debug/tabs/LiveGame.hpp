#pragma once

#include "features/globalevents/GameContentEntity.hpp"

namespace Tools {

// The run of this kind that is on now, or none.
engine::Ref<Features::GlobalEvents::GameContentEntity>
LiveRun(const Features::GlobalEvents::IGlobalEventsGameContentService& events,
        Features::GlobalEvents::ContentType kind);

// Lets the table play what waits for the player there, as soon as it is quiet.
void PlayWaitingScenarios(engine::Scope& scope);

// Their prize is shown at once when the bar is full. Nothing happens without a run.
engine::Task<> AddMagicPoints(engine::Ref<Features::GlobalEvents::GameContentEntity> run, std::int64_t count);

}
