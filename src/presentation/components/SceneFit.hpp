#pragma once

#include "engine/drawing/Camera.hpp"

namespace Presentation {

// Fits what keeps together in a scene into the screen as canvases are fitted, so that both do on every phone.
class SceneFit {
public:
    // Scales the view. False while the screen is the same as before.
    bool Apply(engine::Transform& view, const engine::Camera& camera);
    void Renew() { _fittedFor = {}; }

    float Scale() const { return _scale; }
    // The whole screen, in the view's own units.
    engine::Vector2 Room() const { return _room; }

private:
    engine::Vector2 _fittedFor, _room;
    float _scale = 1;
};

}
