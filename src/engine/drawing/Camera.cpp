/*
 * Converts between world, viewport and screen points by way of two matrices, View and Projection.
 * The screen methods only scale and flip the viewport ones, so both pairs share the same path. The
 * aspect comes from the screen size, whose height must not be 0.
 */
#include "engine/drawing/Camera.hpp"

#include <cmath>

namespace engine {

Vector2 Camera::VisibleSize(float distance) const {
    // With the defaults the height is 2 * 9.6 = 19.2 and the width 19.2 * 1080 / 1920 = 10.8; the
    // distance counts in perspective only.
    const float height =
        2 * (_isOrthographic ? _orthographicSize : distance * std::tan(_fieldOfView * DegreesToRadians / 2));
    return {height * Aspect(), height};
}

Matrix4 Camera::View() const {
    const Transform& place = GetTransform();
    return Matrix4::Placed(place.Position(), place.WorldRotation(), Vector3::One()).Inverse();
}

Matrix4 Camera::Projection() const {
    if (!_isOrthographic)
        return Matrix4::Perspective(_fieldOfView, Aspect(), _nearPlane, _farPlane);
    const Vector2 size = VisibleSize(0);
    return Matrix4::Orthographic(size.x, size.y, _nearPlane, _farPlane);
}

Vector3 Camera::WorldToViewport(Vector3 point) const {
    const Vector3 seen = View().Point(point), onScreen = Projection().Point(seen);
    return {onScreen.x / 2 + 0.5f, onScreen.y / 2 + 0.5f, seen.z};
}

Vector3 Camera::ViewportToWorld(Vector2 point, float z) const {
    // Leads the pixel's near and far ends back into the world, then picks the point between them
    // at the wanted z. A line of sight that keeps one z never crosses other planes, so its near
    // end is returned.
    const Matrix4 back = (Projection() * View()).Inverse();
    const Vector3 nearPoint = back.Point({point.x * 2 - 1, point.y * 2 - 1, -1});
    const Vector3 farPoint = back.Point({point.x * 2 - 1, point.y * 2 - 1, 1});
    const float depth = farPoint.z - nearPoint.z;
    return depth == 0 ? nearPoint : Mix(nearPoint, farPoint, (z - nearPoint.z) / depth);
}

Vector2 Camera::WorldToScreen(Vector3 point) const {
    const Vector3 inView = WorldToViewport(point);
    return {inView.x * _screenSize.x, (1 - inView.y) * _screenSize.y};
}

Vector3 Camera::ScreenToWorld(Vector2 pixel, float z) const {
    return ViewportToWorld({pixel.x / _screenSize.x, 1 - pixel.y / _screenSize.y}, z);
}

}
