#pragma once

#include "engine/scene/SceneObject.hpp"

namespace engine {

// What the player sees of the world: it looks along z. A viewport point goes from (0, 0) at the screen's
// lower left to (1, 1); a screen point counts pixels, with y pointing down.
class Camera final : public Component {
public:
    void SetOrthographic(bool isOrthographic) { _isOrthographic = isOrthographic; }
    // Half the height of what an orthographic camera shows.
    float OrthographicSize() const { return _orthographicSize; }
    void SetOrthographicSize(float size) { _orthographicSize = size; }
    // The vertical angle of a perspective camera, in degrees.
    void SetFieldOfView(float degrees) { _fieldOfView = degrees; }

    // In pixels; whoever owns the window keeps it up to date.
    Vector2 ScreenSize() const { return _screenSize; }
    void SetScreenSize(Vector2 pixels) { _screenSize = pixels; }
    float Aspect() const { return _screenSize.x / _screenSize.y; }
    // The width and height of the world that show at a distance from the camera.
    Vector2 VisibleSize(float distance) const;

    Vector3 WorldToViewport(Vector3 point) const;
    // The point on the plane at this world z.
    Vector3 ViewportToWorld(Vector2 point, float z = 0) const;
    Vector2 WorldToScreen(Vector3 point) const;
    Vector3 ScreenToWorld(Vector2 pixel, float z = 0) const;

    // From the world to the camera's own space, and from there to the screen.
    Matrix4 View() const;
    Matrix4 Projection() const;

private:
    bool _isOrthographic = true;
    float _orthographicSize = 9.6f;
    float _fieldOfView = 60;
    float _nearPlane = 0.3f;
    float _farPlane = 1000;
    Vector2 _screenSize{1080, 1920};

    BOOST_DESCRIBE_CLASS(Camera, (), (), (),
                         (_isOrthographic, _orthographicSize, _fieldOfView, _nearPlane, _farPlane))
};

}
