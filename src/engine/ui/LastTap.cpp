#include "engine/ui/LastTap.hpp"

namespace engine {

Task<bool> LastTap::Wait(std::function<bool()> canBeFollowed, double patience) const {
    const int tap = _number;
    const double end = FrameLoop::Current().Time() + patience;
    const auto isDecided = [this, tap, end, &canBeFollowed] {
        return tap != _number || canBeFollowed() || FrameLoop::Current().Time() > end;
    };
    if (!isDecided())
        co_await Until(isDecided);
    co_return tap == _number&& canBeFollowed();
}

}
