#include "engine/ui/LastTap.hpp"

#include "engine/scene/SceneObject.hpp"

namespace engine {

void LastTap::Replace(Ref<SceneObject> tapped) {
    ++_number;
    _tapped = std::move(tapped);
    _waiting.reset();
}

Task<bool> LastTap::Wait(std::function<bool()> canBeFollowed, double patience) {
    const int tap = _number;
    const double end = FrameLoop::Current().Time() + patience;
    const auto isDecided = [this, tap, end, &canBeFollowed] {
        return tap != _number || canBeFollowed() || FrameLoop::Current().Time() > end;
    };
    if (!isDecided()) {
        const auto waiting = std::make_shared<char>();
        _waiting = waiting;
        co_await Until(isDecided);
    }
    co_return tap == _number&& canBeFollowed();
}

}
