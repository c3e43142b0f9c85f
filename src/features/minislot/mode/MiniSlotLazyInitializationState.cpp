#include "features/minislot/mode/MiniSlotLazyInitializationState.hpp"

#include "engine/drawing/Sprites.hpp"

namespace Features::MiniSlot {

using namespace engine;

Task<> MiniSlotLazyInitializationState::Enter(CancellationToken) {
    const Boot::AssetReference panel("templates/minislot/MiniSlotGamePanel");
    _panel = co_await _panelStorage->Add(
        {Global::PanelName::MiniSlotGamePanel, Global::PanelLocation::Default, false, panel}, *_container,
        _container->Token());
    const Config<MiniSlotReelConfig> reel;
    std::vector<SpriteHandle> pictures;
    for (const auto* sprites : {&reel->RewardSprites, &reel->BlurRewardSprites})
        for (const auto& [kind, sprite] : *sprites)
            pictures.push_back(sprite);
    Sprites::Prepare(pictures);
    StateMachine().ConfirmInitialization();
}

}
