#pragma once

#include "boot/flow/StartState.hpp"

namespace Boot {

// Tells the platform's store what the game sells.
class WarmupShopState final : public StartState {
    engine::Task<> Run(engine::CancellationToken token) override;
};

}
