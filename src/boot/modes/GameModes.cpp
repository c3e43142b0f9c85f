#include "boot/modes/GameModes.hpp"

#include <algorithm>
#include <array>
#include <string_view>

namespace Boot {

using Global::PanelName;

std::span<const GameMode> AllGameModes() {
    using enum GlobalState;
    using Modes = IGameModesService;
    static const std::array modes{
        GameMode{LoadBlackJackState, "BlackJackGameScene", &Modes::BlackJack, {}},
        GameMode{LoadBuildMetaState, "BuildMetaGameScene", &Modes::BuildMeta, {}},
        GameMode{LoadMoveMetaState, "MoveMetaGameScene", &Modes::MoveMeta, {}},
        GameMode{LoadObserveMetaState, "ObserveMetaGameScene", &Modes::ObserveMeta, {}},
        GameMode{LoadBiomeAttack, "BiomeAttackGameScene", &Modes::BiomeAttack,
                 PanelName::BiomeAttackGamePanel},
        GameMode{LoadGatesRobberyState, "GatesRobberyGameScene", &Modes::GatesRobbery,
                 PanelName::GatesRobberyGamePanel},
        GameMode{LoadDuckHuntPartyState, "DuckHuntPartyGameScene", &Modes::DuckHunt,
                 PanelName::DuckHuntPartyGamePanel},
        GameMode{LoadExcavationState, "ExcavationGameScene", &Modes::Excavation, {}},
        GameMode{LoadMiniSlotState, "MiniSlotGameScene", &Modes::MiniSlot, {}},
        GameMode{LoadPlinkoState, "PlinkoGameScene", &Modes::Plinko, {}},
        GameMode{LoadAutoBattleState, "AutoBattleGameScene", &Modes::AutoBattle, {}},
    };
    return modes;
}

const GameMode* FindGameMode(std::string_view sceneName) {
    const auto modes = AllGameModes();
    const auto place = std::ranges::find(
        modes, sceneName, [](const GameMode& mode) { return std::string_view(mode.SceneName); });
    return place == modes.end() ? nullptr : &*place;
}

const GameMode& GameModeOf(GlobalState loadState) {
    const auto modes = AllGameModes();
    return *std::ranges::find(modes, loadState, &GameMode::LoadState);
}

}
