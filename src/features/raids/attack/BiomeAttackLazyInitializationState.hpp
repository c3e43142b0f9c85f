#pragma once

#include "features/raids/attack/BiomeAttackPlayersSelectionService.hpp"
#include "features/raids/attack/DebugAttackWithBiomes.hpp"
#include "features/raids/attack/EnemyKingdom.hpp"
#include "features/raids/raid/RaidState.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

namespace Features::Raids {

// Chooses an opponent and puts his island up, while the table still plays.
class BiomeAttackLazyInitializationState final : public RaidState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Task<> SpawnKingdom(engine::CancellationToken token);

    engine::Inject<IBiomeAttackPlayersSelectionService> _selection;
    engine::Inject<EnemyKingdom> _kingdom;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
    engine::Inject<DebugAttackWithBiomes> _debug;
};

}
