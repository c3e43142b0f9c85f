#pragma once

#include "engine/drawing/Renderer.hpp"
#include "engine/host/Session.hpp"
#include "engine/window/Window.hpp"

namespace engine {

// The window of a game with the graphics behind it. Sessions come and go on it.
class Display {
public:
    Display(const std::string& title, Vector2Int size);

    // Plays in real time until the player closes the window. The running session is asked for at each frame,
    // so the game can be started again.
    void Run(const std::function<Session&()>& session);
    // Draws what the session's camera sees; a session without a camera gives an empty picture.
    void Draw(Session& session);
    void SaveScreenshot(Session& session, const std::filesystem::path& path);
    Vector2 PixelSize() const;
    void Resize(Vector2Int size) { _window.Resize(size); }
    // Gives the session's camera the shape of this screen, which its canvases take with the next frame.
    void FitCamera(Session& session);

private:
    // False when the window is to be closed.
    bool TakeEvents(Session& session);

    // SDL believes that the button is still held and tells only the end of the next tap.
    bool _isPressMissed = false;
    Window _window;
    Renderer _renderer;
};

// Lets templates name the engine's own components.
void AddEngineComponents();

}
