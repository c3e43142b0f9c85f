#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"

#include <algorithm>
#include <fmt/core.h>

namespace Ui {

std::string CountdownText(engine::TimeSpan time) {
    constexpr std::int64_t minute = 60, hour = 60 * minute, day = 24 * hour;
    const auto seconds = std::max<std::int64_t>(std::int64_t(engine::TotalSeconds(time)), 0);
    if (seconds >= day)
        return fmt::format("{}d {}h", seconds / day, seconds % day / hour);
    if (seconds >= hour)
        return fmt::format("{}h {}m", seconds / hour, seconds % hour / minute);
    if (seconds >= minute)
        return fmt::format("{}m {}s", seconds / minute, seconds % minute);
    return fmt::format("{}s", seconds);
}

void DateTimeCounterViewTextMonoComponent::Initialize(Foundation::DateTimeCounter& counter) {
    _time = counter.Time.OnValueChanged([this](engine::TimeSpan time) { OnValueChanged(time); });
    OnValueChanged(counter.Time);
}

void DateTimeCounterViewTextMonoComponent::OnValueChanged(engine::TimeSpan time) {
    _text->SetText(CountdownText(time));
}

}
