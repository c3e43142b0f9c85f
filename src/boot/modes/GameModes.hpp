#pragma once

#include "boot/GlobalState.hpp"
#include "boot/IGameModesService.hpp"
#include "ui/panels/PanelName.hpp"

#include <optional>
#include <span>

namespace Boot {

// Where the parts of a game mode are found.
struct GameMode {
    GlobalState LoadState;
    const char* SceneName;
    IGameModesService::Place& (IGameModesService::*Machine)();
    // The raids and the hunt open their panel as soon as they are loaded, which may be before they are
    // entered.
    std::optional<Global::PanelName> EarlyPanel;
};

std::span<const GameMode> AllGameModes();
// None for a scene without a mode.
const GameMode* FindGameMode(std::string_view sceneName);
const GameMode& GameModeOf(GlobalState loadState);

}
