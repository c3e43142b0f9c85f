#include "features/kingdom/build/BuildMetaScenarioPool.hpp"

#include "foundation/tasks/Tolerate.hpp"

#include <algorithm>

namespace Features::Kingdom {

using namespace engine;

namespace {

// A scenario that fails must not keep the others from running, nor the player from leaving.
Task<> RunToEnd(IBuildMetaScenarioPool::Scenario scenario) {
    co_await Foundation::Tolerate<Log::BuildMeta>("Task exception", scenario, {});
}

}

void BuildMetaScenarioPool::Add(Scenario scenario, int id) {
    if (!_work || !_work->ForcedTasks.empty() || IsWorkingOn(id))
        return;
    _work->Buildings.push_back(id);
    RunBuilding(_work, std::move(scenario), id);
}

Task<> BuildMetaScenarioPool::RunBuilding(std::shared_ptr<Work> work, Scenario scenario, int id) {
    co_await RunToEnd(std::move(scenario));
    std::erase(work->Buildings, id);
    co_await RunForcedTasks(std::move(work));
}

void BuildMetaScenarioPool::AddForcedTask(Scenario scenario, ForcedTaskType taskType) {
    if (!_work || HasForcedTask(taskType))
        return;
    auto& tasks = _work->ForcedTasks;
    const auto next = tasks.begin() + (_work->IsForcedTaskRunning ? 1 : 0);
    tasks.insert(taskType == ForcedTaskType::KingdomAdvancement ? next : tasks.end(),
                 {taskType, std::move(scenario)});
    RunForcedTasks(_work);
}

bool BuildMetaScenarioPool::HasForcedTask(ForcedTaskType taskType) const {
    return _work &&
           std::ranges::find(_work->ForcedTasks, taskType, &ForcedTask::Type) != _work->ForcedTasks.end();
}

Task<> BuildMetaScenarioPool::RunForcedTasks(std::shared_ptr<Work> work) {
    if (work->IsForcedTaskRunning || !work->Buildings.empty())
        co_return;
    while (work == _work && !work->ForcedTasks.empty()) {
        work->IsForcedTaskRunning = true;
        co_await RunToEnd(work->ForcedTasks.front().Run);
        work->ForcedTasks.pop_front();
        work->IsForcedTaskRunning = false;
    }
}

}
