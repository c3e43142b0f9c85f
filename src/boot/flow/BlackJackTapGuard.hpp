#pragma once

#include "boot/IGameModesService.hpp"
#include "boot/IGameStateMachine.hpp"
#include "engine/scopes/Inject.hpp"
#include "ui/scenarios/IPanelTapGuard.hpp"

namespace Boot {

// Keeps windows away while cards fly. A tap that was refused ends the auto-roll.
class BlackJackTapGuard final : public engine::Object, public Ui::IPanelTapGuard {
public:
    bool LetsPanelsOpen() override;

private:
    engine::Inject<IGameStateMachine> _gameStateMachine;
    engine::Inject<IGameModesService> _gameModesService;
};

}
