#pragma once

#include "engine/drawing/Text.hpp"
#include "foundation/values/DateTimeCounter.hpp"

namespace Ui {

// Shows what is left of a countdown, in its two largest units.
class DateTimeCounterViewTextMonoComponent : public engine::Component {
public:
    // Follows this countdown instead of the last one.
    void Initialize(Foundation::DateTimeCounter& counter);
    void OnDestroyed() override { _time = {}; }

protected:
    virtual void OnValueChanged(engine::TimeSpan time);

private:
    engine::Ref<engine::Text> _text;
    std::string _afterEnd; // where the player may go on; nothing stands for "0s"
    engine::Subscription _time;

    BOOST_DESCRIBE_CLASS(DateTimeCounterViewTextMonoComponent, (), (), (), (_text, _afterEnd))
};

}
