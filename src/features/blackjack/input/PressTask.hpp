#pragma once

#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "foundation/values/NotifiedProperty.hpp"

namespace Features::BlackJack {

// Measures how long a finger stays down.
class PressTask final : public engine::Object {
public:
    explicit PressTask(float requiredTime) : _requiredTime(requiredTime) {}

    // The share of the hold that has passed; -1 after it was let go early.
    Foundation::NotifiedProperty<float>& TaskProgress() { return _taskProgress; }
    // True when a hold is complete, false when it was let go early.
    Foundation::NotifiedProperty<bool>& TaskFinished() { return _taskFinished; }
    // How many seconds the last hold that was let go early had lasted.
    float ClickPressTime() const { return _clickPressTime; }

    void Start() { CheckTimeTask(); }
    void Cancel() { _cts.Cancel(); }
    engine::Task<> CheckTimeTask();

private:
    const float _requiredTime; // seconds
    float _clickPressTime = 0;
    Foundation::NotifiedProperty<float> _taskProgress;
    Foundation::NotifiedProperty<bool> _taskFinished;
    engine::CancellationSource _cts;
};

}
