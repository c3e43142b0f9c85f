/*
 * Subscribes to a countdown and writes each new time as a duration, or as the closing text once
 * the time is below zero.
 */
#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"

#include "foundation/text/DurationText.hpp"

namespace Ui {

void DateTimeCounterViewTextMonoComponent::Initialize(Foundation::DateTimeCounter& counter) {
    _time = counter.Time.OnValueChanged([this](engine::TimeSpan time) { OnValueChanged(time); });
    // Shows the present time without waiting for the next change.
    OnValueChanged(counter.Time);
}

// At exactly zero the duration still shows; the closing text needs a negative time.
void DateTimeCounterViewTextMonoComponent::OnValueChanged(engine::TimeSpan time) {
    if (_text) // a last tick may come while the screen closes
        _text->SetText(time < engine::TimeSpan() && !_afterEnd.empty() ? _afterEnd
                                                                       : Foundation::DurationText(time));
}

}
