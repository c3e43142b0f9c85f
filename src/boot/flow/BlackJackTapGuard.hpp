#pragma once

#include "boot/IGameModesService.hpp"
#include "boot/IGameStateMachine.hpp"
#include "engine/scopes/Inject.hpp"
#include "ui/scenarios/IPanelTapGuard.hpp"

namespace Features::BlackJack {
class IBlackJackInputToUIService;
}

namespace Boot {

// Keeps windows away while cards and coins fly: a tap ends the auto-roll, and opens its window when the table
// is free.
class BlackJackTapGuard final : public engine::Object, public Ui::IPanelTapGuard {
public:
    engine::Task<bool> LetsPanelsOpen() override;
    bool IsAsked() const override { return !_asking.expired(); }

private:
    // None while another mode is played.
    Features::BlackJack::IBlackJackInputToUIService* Table() const;

    std::weak_ptr<void> _asking; // kept by the last tap while it waits
    engine::Inject<IGameStateMachine> _gameStateMachine;
    engine::Inject<IGameModesService> _gameModesService;
};

}
