#include "rewards/reveal/RewardsHaste.hpp"

#include "engine/tasks/FrameLoop.hpp"

namespace Rewards {

using namespace engine;

namespace {

constexpr double hurriedTime = 8;

struct Show {
    Show() = default;
    Show(const Show&) = delete;
    Show& operator=(const Show&) = delete;
    ~Show() { FrameLoop::Current().SetTimeScale(1); }
};

}

std::shared_ptr<void> RewardsHaste::Allow() {
    std::shared_ptr<void> show = _show.lock();
    if (!show)
        _show = show = std::make_shared<Show>();
    return show;
}

void RewardsHaste::Hurry() const {
    if (!_show.expired())
        FrameLoop::Current().SetTimeScale(hurriedTime);
}

}
