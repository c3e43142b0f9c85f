#pragma once

#include "features/raids/attack/BiomeAttackPlayersSelectionService.hpp"
#include "features/raids/attack/DebugAttackWithBiomes.hpp"
#include "features/raids/attack/EnemyKingdom.hpp"
#include "features/raids/raid/Raid.hpp"
#include "features/raids/raid/RaidState.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

namespace Features::Raids {

// The player comes to his opponent's island.
class BiomeAttackBootstrapState final : public RaidState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<Boot::ISceneService<BiomeAttackGameSceneComponentsProvider>> _sceneService;
    engine::Inject<IBiomeAttackPlayersSelectionService> _selection;
    engine::Inject<EnemyKingdom> _kingdom;
    engine::Inject<Raid> _raid;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
    engine::Inject<DebugAttackWithBiomes> _debug;
};

}
