#pragma once

namespace Foundation {
class PendingTaskTracker;
}

namespace Features::EventBar {

// What the hand and the claim of its reward share while event cards fly.
class IEventBarRuntimeService {
public:
    virtual ~IEventBarRuntimeService() = default;
    virtual bool HasHearts() const = 0;
    virtual void SetHasHearts(bool hasHearts) = 0;
    virtual Foundation::PendingTaskTracker& Awaiter() = 0;
};

}
