/*
 * Declares the state in which the mode stays from the end of its start until the return home.
 * PrepareStage serves both the entry and each finished stage.
 */
#pragma once

#include "boot/IGameStateMachine.hpp"
#include "features/excavation/mode/ExcavationState.hpp"
#include "ui/covers/ILoadingScreen.hpp"

namespace Features::Excavation {

// The player digs, stage after stage, until he goes home.
class ExcavationGameLoopState final : public ExcavationState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

private:
    void PrepareStage();
    void OnCellClick(GridPosition position, const engine::CancellationToken& token);
    engine::Task<> CompleteStage(int figure, engine::CancellationToken token);
    engine::Task<> OnHomeButtonClick();

    // Taps on the ground and clicks on the home button. Their handlers capture this, so they must
    // not outlive the state.
    engine::Subscriptions _subscriptions;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Ui::ILoadingScreen> _loadingScreen;
    engine::Inject<Boot::IGameStateMachine> _gameStateMachine;
};

}
