#pragma once

#include "boot/camera/ICameraService.hpp"
#include "engine/templates/Templates.hpp"

namespace Presentation {

// Shows short texts, such as won amounts, that rise over a place of the world and fade. While the game plays
// by itself only the white ones show.
class IDisappearingTextService {
public:
    virtual ~IDisappearingTextService() = default;
    // Texts show below worldRoot, which is a canvas, and rest below spawnRoot.
    virtual void Init(engine::SceneObject& worldRoot, engine::SceneObject& spawnRoot,
                      Boot::ICameraService& cameraService) = 0;
    // Ends when the text has arrived at the target, a place of the world.
    virtual engine::Task<> ShowMessageWithMovingToTarget(std::string message, engine::Vector3 position,
                                                         engine::Vector3 target, float scale,
                                                         engine::CancellationToken token) = 0;
    virtual void ShowMessage(std::string message, engine::Vector3 position, float scale) = 0;

    // The looks of the three kinds; after Init.
    virtual void StandardMessageSenderRegistry(engine::TemplateHandle text) = 0;
    virtual void MessageWithTitleSenderRegistry(engine::TemplateHandle text) = 0;
    virtual void MessageWhiteInfoSenderRegistry(engine::TemplateHandle text) = 0;

    // For the largest wins: shakes the screen.
    virtual void ShowMessageWithTitle(std::string message, engine::Vector3 position, float scale) = 0;
    virtual void ShowWhiteInfoMessage(std::string message, engine::Vector3 position, float scale) = 0;
};

}
