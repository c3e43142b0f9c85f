#pragma once

#include "engine/math/Vector.hpp"

#include <array>
#include <cstdint>
#include <filesystem>
#include <memory>
#include <string>

union SDL_Event;

namespace engine {

// The place on the screen that the game is drawn into. With SDL_VIDEODRIVER=offscreen nobody sees it, but
// screenshots do. A player may resize it; on a fine screen it has more pixels than points.
class Window {
public:
    Window(const std::string& title, Vector2Int size);
    ~Window();
    Window(const Window&) = delete;
    Window& operator=(const Window&) = delete;

    Vector2Int PixelSize() const;
    // Pixels to a point; the mouse and fingers speak in points.
    float PixelScale() const;
    void Resize(Vector2Int size);
    // False while it is minimised or on another workspace.
    bool IsShown() const;
    // No screen saver comes, and the screen doesn't go dark.
    void KeepScreenOn(bool isOn);
    // False when no event waits.
    bool NextEvent(SDL_Event& event);
    // Shows what was drawn since the last time.
    void Present();
    // Writes what was drawn since the last Present to a PNG file.
    void SaveScreenshot(const std::filesystem::path& path) const;
    // A pixel of what was drawn, counted from the upper left: red, green, blue, opacity.
    std::array<std::uint8_t, 4> PixelAt(Vector2Int place) const;

private:
    struct Handles;
    std::unique_ptr<Handles> _handles;
};

}
