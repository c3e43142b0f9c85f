#pragma once

#include "boot/flow/StartState.hpp"
#include "boot/start/StartPlan.hpp"

namespace Boot {

// The ordered start: connects, loads what the player has, and readies every service for the first mode. Each
// step leans on what an earlier one set up.
class BootstrapState final : public StartState {
private:
    engine::Task<> Run(engine::CancellationToken token) override;

    engine::Task<> StartPlatform(engine::CancellationToken token);
    engine::Task<> CheckCatalogs();
    engine::Task<> StartPublisherSdk(engine::CancellationToken token);
    engine::Task<> StartScreen(engine::CancellationToken token);
    engine::Task<> Connect(engine::CancellationToken token);
    engine::Task<> WarmUpVisuals(engine::CancellationToken token);
    engine::Task<> StartKingdom(engine::CancellationToken token);
    engine::Task<> StartShopAndEvents(engine::CancellationToken token);

    engine::Inject<StartPlan> _startPlan;
};

}
