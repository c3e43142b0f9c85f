#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/autobattle/IFoldEventProgressService.hpp"
#include "features/autobattle/event/ToolTipAutoBattleShower.hpp"
#include "features/blackjack/panel/OpenGameModeMonoComponent.hpp"

namespace Features::AutoBattle {

// Lets the button lead into the battle as soon as it is open, and tell the way there until then.
class GameModeButtonActivator final : public engine::Component {
public:
    void OnStarted() override {
        _openings =
            _foldEventProgressService->OnFoldEventOpen().Subscribe([this](bool isOpen) { SetState(isOpen); });
        SetState(_foldEventProgressService->IsFoldEventOpen());
    }
    void SetState(bool isOpen) {
        _openGameModeMonoComponent->SetEnabled(isOpen);
        _toolTipAutoBattleShower->SetEnabled(!isOpen);
    }

private:
    engine::Ref<BlackJack::OpenGameModeMonoComponent> _openGameModeMonoComponent;
    engine::Ref<ToolTipAutoBattleShower> _toolTipAutoBattleShower;
    engine::Subscription _openings;
    engine::Inject<IFoldEventProgressService> _foldEventProgressService;
    BOOST_DESCRIBE_CLASS(GameModeButtonActivator, (), (), (),
                         (_openGameModeMonoComponent, _toolTipAutoBattleShower))
};

}
