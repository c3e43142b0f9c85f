#pragma once

#include "boot/modes/SceneService.hpp"
#include "features/blackjack/IBlackJackRuntimeService.hpp"
#include "features/blackjack/views/scene/BlackJackGameSceneComponentsProvider.hpp"
#include "features/blackjack/views/table/EnvironmentFactory.hpp"

namespace Features::BlackJack {

// Puts the hand's value on the table. The event's bar takes its usual place, and it moves down then.
class GameScoreObserver final : public engine::Object {
public:
    void Initialize();
    void SetScorePointForEventPositon() { MoveTo(_eventScorePointPos); }
    void SetDefaultPointBarPosition() {
        MoveTo({_eventScorePointPos.x, DefaultHeight, _eventScorePointPos.z});
    }

private:
    static constexpr float DefaultHeight = 6.05f;
    void MoveTo(engine::Vector3 place);

    engine::Vector3 _eventScorePointPos;
    engine::Inject<IBlackJackRuntimeService> _runtimeService;
    engine::Inject<IEnvironmentFactory> _environmentFactory;
    engine::Inject<Boot::ISceneService<BlackJackGameSceneComponentsProvider>> _sceneService;
};

}
