#pragma once

#include "features/minislot/mode/MiniSlotState.hpp"
#include "foundation/scene/Lifted.hpp"
#include "presentation/tutorial/ITutorialFactory.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

namespace Features::MiniSlot {

// Says how the player is waited for.
class MiniSlotResolveWaitForSpinState final : public MiniSlotState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    bool IsTaught(Presentation::StageId stage) const {
        return _tutorialService->GetTutorialStage(stage).IsCompleted;
    }
    engine::Inject<Presentation::ITutorialService> _tutorialService;
};

// The player spins, takes his win, chooses his bet or leaves.
class MiniSlotWaitSpinState : public MiniSlotState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

protected:
    void PointAt(const engine::Transform& place, engine::SceneObject& root);
    void Teach(Presentation::StageId stage);

    engine::Subscriptions _subscriptions;

private:
    void OnSpin(const engine::CancellationToken& token);
    void OnTakeWin(const engine::CancellationToken& token);

    engine::Ref<Foundation::Actor> _hand;
    engine::Inject<Presentation::ITutorialFactory> _tutorialFactory;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
};

// The same for a player who doesn't know the machine: a hand shows him the spin button.
class MiniSlotTutorialWaitForSpinState final : public MiniSlotWaitSpinState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

// When he can't spin any more for the first time, all but the button that takes his win goes dark.
class MiniSlotTutorialTakeWinState final : public MiniSlotWaitSpinState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

private:
    std::optional<Foundation::Lifted> _liftedButton;
};

}
