#pragma once

#include "boot/flow/StartState.hpp"

namespace Boot {

// The start has ended: from here on there is music.
class EndInitializationState final : public StartState {
    engine::Task<> Run(engine::CancellationToken token) override;
};

}
