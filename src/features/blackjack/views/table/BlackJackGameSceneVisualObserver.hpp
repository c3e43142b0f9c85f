#pragma once

#include "boot/camera/ICameraService.hpp"
#include "boot/modes/SceneService.hpp"
#include "features/blackjack/views/scene/BlackJackGameSceneComponentsProvider.hpp"
#include "features/kingdom/BiomeConfig.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "presentation/components/BackgroundResizer.hpp"

namespace Features::BlackJack {

// Dresses the table in the look of the current kingdom.
class BlackJackGameSceneVisualObserver final : public engine::Object {
public:
    void Initialize() {
        auto& biome = _biomeService->CurrentBiomeConfig();
        _kingdoms = biome.OnValueChanged([this](const Kingdom& kingdom) { OnBiomeChanged(kingdom); });
        OnBiomeChanged(biome.Value());
    }

private:
    using Kingdom = std::shared_ptr<const Features::Kingdom::BiomeConfig>;
    void OnBiomeChanged(const Kingdom& kingdom) {
        const auto& scene = _sceneService->GameSceneComponentsProvider();
        for (const auto& holder : scene.CardHolders)
            holder->SetSprite(kingdom->BlackJackData.UnderCardsSpriteContainer);
        scene.Background->SetSprite(kingdom->BlackJackData.BackgroundSpriteContainer);
        Presentation::BackgroundResizer::ResizeBackground(*scene.Background, *_cameraService->MainCamera());
    }

    engine::Subscription _kingdoms;
    engine::Inject<Features::Kingdom::IBiomeService> _biomeService;
    engine::Inject<Boot::ICameraService> _cameraService;
    engine::Inject<Boot::ISceneService<BlackJackGameSceneComponentsProvider>> _sceneService;
};

}
