#pragma once

#include "boot/flow/GameModeState.hpp"

namespace Boot {

template <GlobalState TheState>
class LoadGameModeState final : public GameModeState {
public:
    LoadGameModeState() : GameModeState(TheState) {}
};

}
