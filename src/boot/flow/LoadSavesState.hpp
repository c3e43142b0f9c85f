#pragma once

#include "boot/flow/ScenarioState.hpp"

namespace Boot {

// Brings the kingdom's buildings up to date. A player who has finished his kingdom is paid for it at the
// table.
class LoadSavesState final : public ScenarioState {
    engine::Task<> Run(engine::CancellationToken token) override;
    bool HasFinishedKingdom();
    void SetupScenarioForBlackJack();
};

}
