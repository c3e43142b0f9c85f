#include "ui/hud/MoneyByTimeIncrementation.hpp"

#include "engine/tasks/Together.hpp"

#include <algorithm>

namespace Ui {

using namespace engine;

std::int64_t CountedValue(const MoneyByTimeIncrementationConfig& config, double elapsed, std::int64_t from,
                          std::int64_t to) {
    const float share = std::clamp(config.Curve.At(float(elapsed) / config.Time), 0.0f, 1.0f);
    return from + std::int64_t(double(share) * double(to - from));
}

Task<> MoneyByTimeIncrementation::ChangeRewardTextAnimated(std::int64_t from, std::int64_t to) {
    if (from == to)
        co_return;
    _cts.Cancel();
    _cts = {};
    co_await WasCancelled(Count(from + (to > from ? 1 : -1), to, _cts.Token()));
}

Task<> MoneyByTimeIncrementation::Count(std::int64_t from, std::int64_t to, CancellationToken token) {
    for (double elapsed = 0; elapsed < double(_config.Time); elapsed += FrameLoop::Current().DeltaTime()) {
        _text(CountedValue(_config, elapsed, from, to));
        co_await NextFrame(token);
    }
    _text(to);
}

}
