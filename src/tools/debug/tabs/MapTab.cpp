#include "tools/debug/tabs/MapTab.hpp"

#include "features/kingdom/BiomeConfig.hpp"
#include "features/kingdom/IBiomesMap.hpp"
#include "ui/panels/PanelExtensions.hpp"

#include <algorithm>

namespace Tools {

using namespace engine;
using Boot::GlobalState;
using Features::Raids::BotsAttackType;

namespace {

constexpr std::pair<const char*, GlobalState> modes[]{
    {"Attack", GlobalState::LoadBiomeAttack},
    {"Robbery", GlobalState::LoadGatesRobberyState},
    {"Royal Hunt", GlobalState::LoadDuckHuntPartyState},
    {"Slot", GlobalState::LoadMiniSlotState},
    {"Plinko", GlobalState::LoadPlinkoState},
    {"Card battle", GlobalState::LoadAutoBattleState},
    {"Excavation", GlobalState::LoadExcavationState},
};

std::string NameOn(const Balance::QueueKingdomsData& kingdom) {
    return "#" + std::to_string(kingdom.Number) + ". " + kingdom.Name;
}

}

DebugSection MapTab::Modes() {
    DebugSection section{.Title = "Game modes"};
    for (const auto& [name, state] : modes)
        section.Actions.push_back({name, [this, state](const DebugValues&) { return LeadTo(state); }});
    return section;
}

// The counters and the menu belong to the table.
Task<> MapTab::LeadTo(GlobalState mode) {
    _panelService->HidePanelForce(Global::PanelName::CommonPanel);
    co_await _scenesPreloader->UnLoadPreLoadedScene(); // it may be for another one
    co_await Enter(mode);
}

Task<> MapTab::Enter(GlobalState mode) {
    Ui::PanelExtensions::CloseWindows(*_panelService);
    return _gameStateMachine->EnterState(mode);
}

DebugSection MapTab::Raids() {
    DebugSection section{.Title = "Attack a kingdom", .Inputs = {{.Label = "Building level", .Value = 1}}};
    section.Actions.push_back({.Label = "Armageddon",
                               .Run =
                                   [this](const DebugValues&) {
                                       _debugAttack->IsArmageddon = !_debugAttack->IsArmageddon;
                                       return Task<>();
                                   },
                               .Panel = DebugPanelAfter::Stays,
                               .IsOn = [this] { return _debugAttack->IsArmageddon; }});
    for (const auto& kingdom : _biomeService->BiomesMap().GetMaps())
        section.Actions.push_back(
            {NameOn(kingdom), [this, number = kingdom.Number](const DebugValues& values) {
                 return Attack(number, values[0]);
             }});
    return section;
}

Task<> MapTab::Attack(int kingdom, std::int64_t level) {
    _debugAttack->IsActiveDebug = true;
    _debugAttack->IndexBiome = kingdom;
    _debugAttack->LevelsBuildings = int(std::clamp<std::int64_t>(level, 1, 100)) - 1;
    return LeadTo(GlobalState::LoadBiomeAttack);
}

DebugSection MapTab::Bots() {
    const auto attack = [this](BotsAttackType type) {
        return [this, type](const DebugValues&) {
            _botsService->ForceAttackDebug(type);
            return Task<>();
        };
    };
    return {.Title = "Somebody comes to the player",
            .Actions = {{"Robbery", attack(BotsAttackType::Robbery)},
                        {"Attack", attack(BotsAttackType::Attack)}}};
}

DebugSection MapTab::Kingdoms() {
    DebugSection section{.Title = "Move to a kingdom"};
    for (const auto& kingdom : _biomeService->BiomesMap().GetMaps())
        section.Actions.push_back(
            {.Label = NameOn(kingdom),
             .Run = [this, number = kingdom.Number](const DebugValues&) { return MoveTo(number); },
             .IsOn =
                 [this, number = kingdom.Number] {
                     const auto& current = _biomeService->CurrentBiomeConfig().Value();
                     return current && current->Number == number;
                 }});
    return section;
}

Task<> MapTab::MoveTo(int kingdom) {
    co_await _biomeService->SetupNewBiome(kingdom, _container->Token());
    if (const auto mode = _gameStateMachine->CurrentState())
        co_await Enter(*mode); // anew, in the new kingdom
}

}
