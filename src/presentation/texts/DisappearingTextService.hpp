#pragma once

#include "presentation/texts/DisappearingText.hpp"
#include "presentation/texts/IDisappearingTextService.hpp"

namespace Presentation {

class DisappearingTextService final : public engine::Object, public IDisappearingTextService {
public:
    void Init(engine::SceneObject& worldRoot, engine::SceneObject& spawnRoot,
              Boot::ICameraService& cameraService) override;
    engine::Task<> ShowMessageWithMovingToTarget(std::string message, engine::Vector3 position,
                                                 engine::Vector3 target, float scale,
                                                 engine::CancellationToken token) override;
    void ShowMessage(std::string message, engine::Vector3 position, float scale) override;
    void StandardMessageSenderRegistry(engine::TemplateHandle text) override;
    void MessageWithTitleSenderRegistry(engine::TemplateHandle text) override;
    void MessageWhiteInfoSenderRegistry(engine::TemplateHandle text) override;
    void ShowMessageWithTitle(std::string message, engine::Vector3 position, float scale) override;
    void ShowWhiteInfoMessage(std::string message, engine::Vector3 position, float scale) override;

private:
    using Pool = std::unique_ptr<Foundation::IObjectPool<DisappearingText>>;

    Pool MakePool(engine::TemplateHandle text, int count);
    DisappearingText& Take(const Pool& pool);

    Pool _moneyDisappearingTextPool, _moneyWithTitleDisappearingTextPool, _whiteInfoDisappearingTextPool;
    engine::Ref<engine::SceneObject> _spawnRoot, _worldRoot;
    Boot::ICameraService* _cameraService = nullptr;
};

}
