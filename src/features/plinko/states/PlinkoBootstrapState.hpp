#pragma once

#include "features/plinko/states/PlinkoState.hpp"
#include "ui/panels/IPanelStorage.hpp"

namespace Features::Plinko {

// The player comes to the board as he left it.
class PlinkoBootstrapState final : public PlinkoState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Subscriptions _panels;
    engine::Inject<Ui::IPanelStorage> _panelStorage;
    engine::Inject<engine::Scope> _container;
    engine::Inject<Markov::PlinkoChain> _plinkoChain;
    engine::Inject<BoostRewardGiver> _boostRewardGiver;
};

}
