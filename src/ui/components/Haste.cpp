#include "ui/components/Haste.hpp"

#include "engine/tasks/FrameLoop.hpp"

namespace Ui {

using namespace engine;

namespace {

struct Show {
    Show() = default;
    Show(const Show&) = delete;
    Show& operator=(const Show&) = delete;
    ~Show() { FrameLoop::Current().SetTimeScale(1); }
};

}

std::shared_ptr<void> Haste::Allow(double speed) {
    _speed = speed;
    std::shared_ptr<void> show = _show.lock();
    if (!show)
        _show = show = std::make_shared<Show>();
    return show;
}

void Haste::Hurry() const {
    FrameLoop& loop = FrameLoop::Current();
    if (!_show.expired() && loop.RealTime() >= _calmUntil)
        loop.SetTimeScale(_speed);
}

void Haste::Calm(double seconds) {
    FrameLoop& loop = FrameLoop::Current();
    loop.SetTimeScale(1);
    _calmUntil = loop.RealTime() + seconds;
}

Task<> Haste::LetRead() {
    constexpr double secondsToRead = 0.6;
    if (FrameLoop::Current().TimeScale() == 1)
        co_return;
    Calm(secondsToRead);
    co_await Seconds(secondsToRead);
}

}
