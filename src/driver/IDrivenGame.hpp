#pragma once

#include "engine/ui/Input.hpp"

#include <filesystem>

namespace Driving {

// The game as the driver needs it. A restart replaces all of it, so the driver asks anew each time.
class IDrivenGame {
public:
    virtual ~IDrivenGame() = default;
    virtual engine::World& GetWorld() = 0;
    virtual engine::Input& GetInput() = 0;
    virtual engine::Camera& GetCamera() = 0;
    virtual void SaveScreenshot(const std::filesystem::path& path) = 0;
    // Closes the game, or drops it on the spot, and starts it again with the same server and data.
    virtual void Restart(bool isKilled) = 0;
};

}
