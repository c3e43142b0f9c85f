#pragma once

#include "boot/IGameStateMachine.hpp"
#include "features/plinko/states/PlinkoState.hpp"
#include "ui/covers/ILoadingScreen.hpp"

namespace Features::Plinko {

// Back to the table, where the bag is given out. The end of the event may bring it at any moment.
class PlinkoExitState final : public PlinkoState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    void TakeBallFromBoard();
    void QueueBag();

    engine::Inject<Ui::ILoadingScreen> _loadingScreen;
    engine::Inject<Boot::IGameStateMachine> _gameStateMachine;
};

}
