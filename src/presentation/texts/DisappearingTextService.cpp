#include "presentation/texts/DisappearingTextService.hpp"

#include "engine/tasks/Pace.hpp"
#include "foundation/scene/ObjectPool.hpp"

namespace Presentation {

using namespace engine;

void DisappearingTextService::Init(SceneObject& worldRoot, SceneObject& spawnRoot,
                                   Boot::ICameraService& cameraService) {
    _worldRoot = worldRoot;
    _spawnRoot = spawnRoot;
    _cameraService = &cameraService;
}

DisappearingTextService::Pool DisappearingTextService::MakePool(TemplateHandle text, int count) {
    auto pool = std::make_unique<Foundation::ObjectPool<DisappearingText>>(std::move(text), count);
    pool->InitRoot(*_spawnRoot);
    pool->WarmUp();
    return pool;
}

void DisappearingTextService::StandardMessageSenderRegistry(TemplateHandle text) {
    _moneyDisappearingTextPool = MakePool(std::move(text), 5);
}

void DisappearingTextService::MessageWithTitleSenderRegistry(TemplateHandle text) {
    _moneyWithTitleDisappearingTextPool = MakePool(std::move(text), 1);
}

void DisappearingTextService::MessageWhiteInfoSenderRegistry(TemplateHandle text) {
    _whiteInfoDisappearingTextPool = MakePool(std::move(text), 5);
}

DisappearingText& DisappearingTextService::Take(const Pool& pool) {
    if (!pool)
        throw std::logic_error("A text is shown before its template was registered");
    DisappearingText& text = pool->Get(*_worldRoot);
    text.GetTransform().SetLocalScale(Vector3::One());
    text.Holder().SetAsLastSibling();
    text.Init(*_cameraService, *_worldRoot->Rect());
    return text;
}

void DisappearingTextService::ShowMessage(std::string message, Vector3 position, float scale) {
    if (!Pace::Current().IsInstant())
        Take(_moneyDisappearingTextPool).ShowMessage(std::move(message), position, scale);
}

void DisappearingTextService::ShowMessageWithTitle(std::string message, Vector3 position, float scale) {
    if (!Pace::Current().IsInstant())
        Take(_moneyWithTitleDisappearingTextPool).ShowMessage(std::move(message), position, scale);
}

void DisappearingTextService::ShowWhiteInfoMessage(std::string message, Vector3 position, float scale) {
    Take(_whiteInfoDisappearingTextPool).ShowMessage(std::move(message), position, scale);
}

Task<> DisappearingTextService::ShowMessageWithMovingToTarget(std::string message, Vector3 position,
                                                              Vector3 target, float scale,
                                                              CancellationToken token) {
    if (Pace::Current().IsInstant())
        return {};
    return Take(_moneyDisappearingTextPool)
        .ShowMessageWithMoving(std::move(message), position, target, scale, std::move(token));
}

}
