#pragma once

#include "boot/flow/StartState.hpp"

namespace Boot {

class EndInitializationState final : public StartState {
    engine::Task<> Run(engine::CancellationToken token) override;
};

}
