#pragma once

#include "engine/tasks/Task.hpp"
#include "features/kingdom/ForcedTaskType.hpp"

#include <functional>

namespace Features::Kingdom {

// What the player has asked for on the building site. Buildings rise side by side, each once at a time; a
// forced task waits for them and runs alone. The site's own services hold it:
//     _gameModesService->BuildMeta()->Resolve<IBuildMetaScenarioPool>()
class IBuildMetaScenarioPool {
public:
    using Scenario = std::function<engine::Task<>()>;

    virtual ~IBuildMetaScenarioPool() = default;
    // Left out while the building of this index is at work or a forced task waits.
    virtual void Add(Scenario scenario, int id) = 0;
    // Each KingdomAdvancement task is kept: one for each card that was claimed, all before the kingdom ends.
    // Of the other kinds one waits at a time.
    virtual void AddForcedTask(Scenario scenario, ForcedTaskType taskType) = 0;
    virtual bool HasForcedTask(ForcedTaskType taskType) const = 0;
    // Forgets what has not begun.
    virtual void Stop() = 0;
    virtual bool IsWorking() const = 0;
    virtual void Start() = 0;
};

}
