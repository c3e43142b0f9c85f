#pragma once

#include "features/plinko/states/PlinkoState.hpp"
#include "features/progression/IQuestService.hpp"

namespace Features::Plinko {

// The player chooses where the next ball falls.
class PlinkoGameLoopState : public PlinkoState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

protected:
    virtual void OnPointerDown(int indexTarget, const engine::CancellationToken& token);

private:
    void SetInput(bool isOn);
    // Everything is locked before the payment, so that no second ball and no other bet comes between.
    engine::Task<> RunBall(int indexTarget, engine::CancellationToken token);
    void Simulate(const engine::CancellationToken& token);

    int _dropped = -1; // from this target, whose button stays lit while the ball falls
    engine::Subscriptions _subscriptions;
    engine::Inject<Progression::IQuestService> _questService;
};

}
