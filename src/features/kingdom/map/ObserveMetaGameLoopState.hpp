#pragma once

#include "features/kingdom/IUpgradeStorage.hpp"
#include "features/kingdom/map/MapState.hpp"
#include "features/kingdom/map/ObserveMetaGamePanel.hpp"

namespace Features::Kingdom {

// The player drags the map; a tap on his own picture brings him back to his kingdom.
class ObserveMetaGameLoopState final : public MapState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

private:
    // Between the current kingdom and the next one.
    float HeightOfActiveBiome() const;
    void Drag(float pixels);
    void Follow();
    void ShowPlayerIcon();

    float _targetHeight = 0; // of the camera
    engine::Ref<ObserveMetaGamePanel> _panel;
    engine::Subscriptions _subscriptions;
    engine::Inject<IUpgradeStorage> _upgradeStorage;
};

}
