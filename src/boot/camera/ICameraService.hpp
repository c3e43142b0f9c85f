#pragma once

#include "engine/drawing/Camera.hpp"
#include "engine/tasks/Task.hpp"

namespace Boot {

// The one camera that looks at all scenes.
class ICameraService {
public:
    virtual ~ICameraService() = default;
    // None before Initialize.
    virtual const engine::Ref<engine::Camera>& MainCamera() const = 0;
    virtual engine::Task<> Initialize(engine::CancellationToken token) = 0;
    // Moves the camera up and down only.
    virtual void SetCameraPosition(engine::Vector3 position) = 0;
    virtual void Reset() = 0;
    // Ends every shake and puts the camera back; what it shows keeps its size.
    virtual void ResetPosition() = 0;
    // As wide as the map, or wider in a window that is too low for a kingdom then.
    virtual void SetCameraSizeForMap() = 0;
    // Leaves the orthographic view and shows depth, under this vertical angle in degrees, until the next
    // Reset.
    virtual void SetOrthographicCamera(float fieldOfView) = 0;
};

}
