/*
 * Counts from one number to another in place of the count before it; equal numbers change nothing.
 */
#include "ui/hud/MoneyByTimeIncrementation.hpp"

#include "engine/animation/Motions.hpp"

namespace Ui {

using namespace engine;

Task<> MoneyByTimeIncrementation::ChangeRewardTextAnimated(std::int64_t from, std::int64_t to) {
    if (from == to)
        return {};
    // The old count would otherwise go on writing into the same text.
    Cleanup();
    // From 10 to 15 the first number is 11, from 10 to 7 it is 9.
    const std::int64_t first = from + (to > from ? 1 : -1);
    _text(first);
    _count = CountTo(first, to, _config.Time, _text).SetEase(_config.Curve);
    return _count.Wait();
}

}
