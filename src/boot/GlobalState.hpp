/*
 * Gives the steps of the start and the game modes one common type, by which the flow is told where
 * to go and IGameModesService finds the place of a mode.
 */
#pragma once

#include "engine/reflection/Describe.hpp"

namespace Boot {

// The states of the global flow that others ask for, mostly one for each game mode.
enum class GlobalState {
    BootstrapState,
    WarmupShopState,
    WarmUpFeaturesState,
    LoadSavesState,
    LoadLostWallets,
    LoadScenariosForBlackJackState,
    LoadGameModesSceneState,
    EndInitializationState,
    ResolveTutorialState,
    LoadDefaultState,
    LoadBlackJackState,
    // BuildMeta() of IGameModesService asks with this state; the tutorial state below has no such
    // shortcut there.
    LoadBuildMetaState,
    LoadBuildMetaTutorialState,
    LoadMoveMetaState,
    LoadObserveMetaState,
    LoadDuckHuntPartyState,
    LoadBiomeAttack,
    LoadGatesRobberyState,
    LoadMiniSlotState,
    LoadPlinkoState,
    LoadAutoBattleState,
    LoadExcavationState
};
// Reflection knows only what is listed here, so a new state has to be added in both places.
BOOST_DESCRIBE_ENUM(GlobalState, BootstrapState, WarmupShopState, WarmUpFeaturesState, LoadSavesState,
                    LoadLostWallets, LoadScenariosForBlackJackState, LoadGameModesSceneState,
                    EndInitializationState, ResolveTutorialState, LoadDefaultState, LoadBlackJackState,
                    LoadBuildMetaState, LoadBuildMetaTutorialState, LoadMoveMetaState, LoadObserveMetaState,
                    LoadDuckHuntPartyState, LoadBiomeAttack, LoadGatesRobberyState, LoadMiniSlotState,
                    LoadPlinkoState, LoadAutoBattleState, LoadExcavationState)

}
