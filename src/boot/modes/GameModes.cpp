#include "boot/modes/GameModes.hpp"

#include <algorithm>

namespace Boot {

namespace {

std::map<GlobalState, GameMode>& Modes() {
    static std::map<GlobalState, GameMode> modes;
    return modes;
}

const GameMode* FindIf(auto isSought) {
    const auto mode =
        std::ranges::find_if(Modes(), [&](const auto& entry) { return isSought(entry.second); });
    return mode == Modes().end() ? nullptr : &mode->second;
}

}

void GameModes::Add(GameMode mode) { Modes().insert_or_assign(mode.LoadState, std::move(mode)); }

const std::map<GlobalState, GameMode>& GameModes::All() { return Modes(); }

const GameMode& GameModes::Of(GlobalState loadState) { return Modes().at(loadState); }

const GameMode* GameModes::Find(std::string_view sceneName) {
    return FindIf([&](const GameMode& mode) { return mode.SceneName == sceneName; });
}

const GameMode* GameModes::Find(Features::GlobalEvents::ContentType event) {
    return FindIf([&](const GameMode& mode) { return mode.Event == event; });
}

const GameMode* GameModes::Find(Rewards::GameModeType game) {
    return game == Rewards::GameModeType::None
               ? nullptr
               : FindIf([&](const GameMode& mode) { return mode.Game == game; });
}

}
