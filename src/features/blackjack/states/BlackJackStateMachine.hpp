#pragma once

#include "boot/GameModeStateMachine.hpp"

namespace Features::BlackJack {

// The flow of the blackjack mode: how the table is prepared, and the steps of each hand from the tap to the
// payout. docs/hands.md has its map.
class BlackJackStateMachine final : public Boot::GameModeStateMachine {
public:
    explicit BlackJackStateMachine(engine::Scope* container);

    // Readies the mode, once; it confirms its initialisation then.
    void Initialize();
    engine::Task<> EnterBootstrapState() override;
    engine::Task<> EnterCleanupState() override;
};

}
