#include "ui/widgets/Spin.hpp"

#include "engine/tasks/FrameLoop.hpp"

namespace Ui {

void Spin::OnUpdate() {
    const double angle = engine::FrameLoop::Current().Time() * double(_degreesASecond);
    GetTransform().SetLocalAngles({0, 0, float(std::fmod(angle, 360))});
}

}
