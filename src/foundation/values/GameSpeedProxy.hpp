#pragma once

#include "engine/base/Object.hpp"
#include "engine/tasks/Pace.hpp"

namespace Foundation {

// Lets testers play faster. What is shown follows the pace by itself.
class GameSpeedProxy final : public engine::Object {
public:
    // 1 is the usual speed, 2 shows everything in half its time.
    float SpeedDivider() const { return float(engine::Pace::Current().Speed()); }
    void Notify(float speedDivider) { engine::Pace::Current().SetSpeed(speedDivider); }
};

}
