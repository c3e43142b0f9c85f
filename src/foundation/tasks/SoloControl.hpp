#pragma once

#include "engine/base/Object.hpp"

namespace Foundation {

class SoloThread;

// A turn. It ends when this value goes.
class [[nodiscard]] SoloControl {
public:
    explicit SoloControl(SoloThread& soloThread);
    SoloControl(SoloControl&& other) noexcept : _soloThread(std::exchange(other._soloThread, nullptr)) {}
    ~SoloControl();

private:
    engine::Share<SoloThread> _soloThread;
};

}
