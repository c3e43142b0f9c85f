#pragma once

#include "engine/tasks/Task.hpp"

namespace Foundation {

// Knows whether any of the animations that a state has started still runs.
class PendingTaskTracker {
public:
    void Add(engine::Task<> task) { Follow(_count, std::move(task)); }
    bool IsWorking() const { return *_count > 0; }

private:
    static engine::Task<> Follow(std::shared_ptr<int> count, engine::Task<> task);

    std::shared_ptr<int> _count = std::make_shared<int>(0);
};

}
