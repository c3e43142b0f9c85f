#pragma once

#include "boot/camera/ICameraService.hpp"
#include "engine/config/Config.hpp"
#include "engine/host/Session.hpp"
#include "engine/templates/Templates.hpp"

namespace Boot {

struct CameraFactoryConfiguration {
    static constexpr const char* FileName = "boot/CameraFactoryConfiguration";

    engine::TemplateHandle MainCamera;
};
BOOST_DESCRIBE_STRUCT(CameraFactoryConfiguration, (), (MainCamera))

class CameraService final : public engine::Object, public ICameraService {
public:
    const engine::Ref<engine::Camera>& MainCamera() const override { return _mainCamera; }
    engine::Task<> Initialize(engine::CancellationToken token) override;
    void SetCameraPosition(engine::Vector3 position) override;
    void Reset() override;
    void ResetPosition() override;
    void SetCameraSizeForMap() override;
    void SetOrthographicCamera(float fieldOfView) override;

private:
    engine::Config<CameraFactoryConfiguration> _cameraFactoryConfiguration;
    engine::Inject<engine::Session> _session;
    engine::Ref<engine::Camera> _mainCamera;
    engine::Vector3 _defaultCameraPosition;
    float _defaultCameraSize = 0;
};

}
