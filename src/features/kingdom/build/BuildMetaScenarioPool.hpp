#pragma once

#include "engine/base/Object.hpp"
#include "features/kingdom/IBuildMetaScenarioPool.hpp"

#include <algorithm>
#include <deque>
#include <memory>
#include <vector>

namespace Features::Kingdom {

class BuildMetaScenarioPool final : public engine::Object, public IBuildMetaScenarioPool {
public:
    void Add(Scenario scenario, int id) override;
    void AddForcedTask(Scenario scenario, ForcedTaskType taskType) override;
    bool HasForcedTask(ForcedTaskType taskType) const override;
    void Stop() override { _work = nullptr; }
    bool IsWorking() const override {
        return _work && !(_work->Buildings.empty() && _work->ForcedTasks.empty());
    }
    bool IsWorkingOn(int building) const { return _work && std::ranges::count(_work->Buildings, building); }
    void Start() override { _work = std::make_shared<Work>(); }

private:
    struct ForcedTask {
        ForcedTaskType Type;
        Scenario Run;
    };
    // Of one visit. What runs on after its end changes nothing in the next one.
    struct Work {
        std::vector<int> Buildings; // at work
        std::deque<ForcedTask> ForcedTasks;
        bool IsForcedTaskRunning = false;
    };

    engine::Task<> RunBuilding(std::shared_ptr<Work> work, Scenario scenario, int id);
    engine::Task<> RunForcedTasks(std::shared_ptr<Work> work);

    std::shared_ptr<Work> _work; // none while the site is closed
};

}
