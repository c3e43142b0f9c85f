#pragma once

#include "boot/modes/GameModes.hpp"
#include "boot/modes/SceneTypes.hpp"

namespace Features::BlackJack {

// Binds the rules of the table and the flow of its hands.
void InstallBlackJack(engine::Scope& scope);
// Makes the machine of the hands known to the game and readies it.
void StartBlackJack(engine::Scope& scope);

// Makes the blackjack mode known, before the game starts. InstallViews binds what the hands show themselves
// with:
//     AddBlackJackMode<InstallBlackJackViews>();
template <void (*InstallViews)(engine::Scope& scope)>
void AddBlackJackMode() {
    Boot::GameModes::Add(
        {.LoadState = Boot::GlobalState::LoadBlackJackState, .SceneName = "BlackJackGameScene"});
    Boot::SceneTypes::Add("BlackJackGameScene", {[](engine::Scope& scope) {
                                                     InstallBlackJack(scope);
                                                     InstallViews(scope);
                                                 },
                                                 StartBlackJack});
}

}
