#pragma once

#include "boot/IGameModesService.hpp"
#include "boot/IGameStateMachine.hpp"
#include "engine/scopes/Inject.hpp"
#include "ui/scenarios/IPanelTapGuard.hpp"

namespace Features::BlackJack {
class IBlackJackInputToUIService;
}

namespace Boot {

// Keeps windows away while cards fly. A tap on the last moment of a hand opens its window when that has
// ended; an earlier one is refused, and ends the auto-roll.
class BlackJackTapGuard final : public engine::Object, public Ui::IPanelTapGuard {
public:
    engine::Task<bool> LetsPanelsOpen() override;

private:
    // None while another mode is played.
    Features::BlackJack::IBlackJackInputToUIService* Table() const;

    engine::CancellationSource _waiting; // of the last tap
    engine::Inject<IGameStateMachine> _gameStateMachine;
    engine::Inject<IGameModesService> _gameModesService;
};

}
