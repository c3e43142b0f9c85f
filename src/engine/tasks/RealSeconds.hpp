#pragma once

#include "engine/tasks/FrameLoop.hpp"

namespace engine {

// Seconds of real time, for what happens outside of the game: taps that hurry a show speed up the game's own
// time only.
inline FrameWait RealSeconds(double seconds, CancellationToken token = {}) {
    const double end =
        FrameLoop::Current().RealTime() + seconds - 1e-6; // a sum of frames misses it by a hair
    return Until([end] { return FrameLoop::Current().RealTime() >= end; }, std::move(token));
}

}
