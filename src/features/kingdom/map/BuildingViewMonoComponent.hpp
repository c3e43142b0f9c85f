#pragma once

#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/drawing/WorldText.hpp"
#include "engine/scopes/Inject.hpp"
#include "presentation/effects/IEffectsService.hpp"
#include "presentation/sounds/ISoundsService.hpp"

namespace Features::Kingdom {

enum class BuildingState { Locked = 0, Opened = 1 };

// A kingdom on the map: bright with a golden plate, or pale behind a lock and clouds.
class BuildingViewMonoComponent final : public engine::Component {
public:
    void SetupName(std::string name);
    void Initialize(BuildingState state);
    // Of the kingdom that is being built: its colours come back with its buildings, and its plate counts
    // them.
    void ShowProgress(int built, int all);
    // The lock springs open, the clouds part and the colours come back.
    engine::Task<> Open(engine::CancellationToken token);
    // For a player who looks for his kingdom.
    void Pump();

private:
    void PlayFireworks();

    engine::Ref<engine::SpriteRenderer> _icon, _textBasic, _builtIcon;
    engine::SpriteHandle _openedIcon, _lockedIcon, _openedTextBasic, _lockedTextBasic;
    engine::Ref<engine::WorldText> _buildName;
    std::string _name;
    engine::Ref<engine::Transform> _biomePumpRoot, _lockIconRoot;
    // Left and right of the island.
    std::vector<engine::Ref<engine::SpriteRenderer>> _clouds;
    engine::Inject<Presentation::IEffectsService> _effectsService;
    engine::Inject<Presentation::ISoundsService> _soundsService;

    BOOST_DESCRIBE_CLASS(BuildingViewMonoComponent, (), (), (),
                         (_icon, _textBasic, _builtIcon, _openedIcon, _lockedIcon, _openedTextBasic,
                          _lockedTextBasic, _buildName, _biomePumpRoot, _lockIconRoot, _clouds))
};

}
