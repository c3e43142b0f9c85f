#pragma once

#include "boot/flow/StartState.hpp"

namespace Boot {

// Turns what is left of a past event's currency into something of worth.
class LoadLostWallets final : public StartState {
    engine::Task<> Run(engine::CancellationToken token) override;
};

}
