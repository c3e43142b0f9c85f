#pragma once

#include "boot/modes/GameMode.hpp"

#include <map>

namespace Boot {

// Knows the modes that the features have added.
class GameModes {
public:
    static void Add(GameMode mode);
    static const std::map<GlobalState, GameMode>& All();

    static const GameMode& Of(GlobalState loadState);
    // None where nothing leads to a mode.
    static const GameMode* Find(std::string_view sceneName);
    static const GameMode* Find(Features::GlobalEvents::ContentType event);
    static const GameMode* Find(Rewards::GameModeType game);
};

}
