#pragma once

#include "features/plinko/states/PlinkoState.hpp"
#include "ui/components/Haste.hpp"

namespace Features::Plinko {

// The ball falls.
class PlinkoWaitBallState final : public PlinkoState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

private:
    void ShowTickets(int tickets, const engine::Transform& place);

    engine::Subscriptions _subscriptions;
    std::shared_ptr<void> _hurry;
    engine::Inject<Ui::Haste> _haste;
    engine::Inject<Markov::PlinkoChain> _plinkoChain;
    engine::Inject<Markov::PlinkoProcessData> _plinkoProcessData;
};

}
