#pragma once

#include "boot/IGameStateMachine.hpp"
#include "boot/IScenesPreloader.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/raids/IBotsService.hpp"
#include "features/raids/attack/DebugAttackWithBiomes.hpp"
#include "tools/debug/DebugSection.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Tools {

// Leads into modes, kingdoms and raids without the way there.
class MapTab final : public engine::Object, public IDebugTab {
public:
    std::vector<DebugSection> Sections() override { return {Modes(), Raids(), Bots(), Kingdoms()}; }
    void OnShown() override { _debugAttack->IsArmageddon = false; } // until it is asked for again

private:
    DebugSection Modes();
    DebugSection Raids();
    DebugSection Bots();
    DebugSection Kingdoms();
    engine::Task<> LeadTo(Boot::GlobalState mode);
    engine::Task<> Enter(Boot::GlobalState mode);
    engine::Task<> Attack(int kingdom, std::int64_t level);
    engine::Task<> MoveTo(int kingdom);

    engine::Inject<engine::Scope> _container;
    engine::Inject<Boot::IGameStateMachine> _gameStateMachine;
    engine::Inject<Boot::IScenesPreloader> _scenesPreloader;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Features::Kingdom::IBiomeService> _biomeService;
    engine::Inject<Features::Raids::IBotsService> _botsService;
    engine::Inject<Features::Raids::DebugAttackWithBiomes> _debugAttack;
};

}
