#pragma once

#include "features/raids/attack/BiomeAttackPlayersSelectionService.hpp"
#include "features/raids/attack/EnemyKingdom.hpp"
#include "features/raids/raid/RaidState.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "ui/covers/ILoadingScreen.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Raids {

// The player has chosen another opponent.
class BiomeAttackReloadState final : public RaidState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<IBiomeAttackPlayersSelectionService> _selection;
    engine::Inject<EnemyKingdom> _kingdom;
    engine::Inject<Presentation::ISoundsService> _soundsService;
    engine::Inject<Ui::ILoadingScreen> _loadingScreen;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
