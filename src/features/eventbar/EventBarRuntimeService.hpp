#pragma once

#include "engine/base/Object.hpp"
#include "features/eventbar/IEventBarRuntimeService.hpp"
#include "foundation/tasks/PendingTaskTracker.hpp"

namespace Features::EventBar {

class EventBarRuntimeService final : public engine::Object, public IEventBarRuntimeService {
public:
    bool HasHearts() const override { return _hasHearts; }
    void SetHasHearts(bool hasHearts) override { _hasHearts = hasHearts; }
    Foundation::PendingTaskTracker& Awaiter() override { return _awaiter; }

private:
    bool _hasHearts = false;
    Foundation::PendingTaskTracker _awaiter;
};

}
