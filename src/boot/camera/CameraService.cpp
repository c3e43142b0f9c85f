/*
 * Creates the main camera, remembers its first position and size, and leads back to them after
 * others have moved or resized it. Initialize has to come first, as the other methods use the
 * camera unchecked.
 */
#include "boot/camera/CameraService.hpp"

#include "engine/animation/Tween.hpp"

#include <algorithm>

namespace Boot {

using namespace engine;

namespace {

// World units from the camera's middle to its edge, for a screen as high as it is wide.
constexpr float mapSize = 8.97561f;
// What a kingdom on the map needs, with its name.
constexpr float leastMapSize = 7.6f;

}

Task<> CameraService::Initialize(CancellationToken token) {
    token.ThrowIfCancelled();
    SceneObject& root = _session->GetWorld().Root();
    _mainCamera = _cameraFactoryConfiguration->MainCamera.Instantiate<Camera>(root);
    _session->SetCamera(_mainCamera);
    _defaultCameraPosition = _mainCamera->GetTransform().Position();
    _defaultCameraSize = _mainCamera->OrthographicSize();
    co_return;
}

void CameraService::SetCameraPosition(Vector3 position) {
    // Only the height is taken over; x and z stay at their defaults.
    _mainCamera->GetTransform().SetPosition({_defaultCameraPosition.x, position.y, _defaultCameraPosition.z});
}

void CameraService::Reset() {
    _mainCamera->SetOrthographic(true);
    _mainCamera->GetTransform().SetPosition(_defaultCameraPosition);
    _mainCamera->SetOrthographicSize(_defaultCameraSize);
}

void CameraService::ResetPosition() {
    // A tween still running on the transform would move the camera away again.
    Tweens::KillOf(_mainCamera->GetTransform());
    _mainCamera->GetTransform().SetPosition(_defaultCameraPosition);
}

void CameraService::SetCameraSizeForMap() {
    const Vector2 screen = _mainCamera->ScreenSize();
    // A screen of 1080 by 1920 gives about 15.96; one of 1920 by 1080 gives about 5.05, so 7.6 is
    // used.
    _mainCamera->SetOrthographicSize(std::max(screen.y / screen.x * mapSize, leastMapSize));
}

void CameraService::SetOrthographicCamera(float fieldOfView) {
    _mainCamera->SetOrthographic(false);
    _mainCamera->SetFieldOfView(fieldOfView);
}

}
