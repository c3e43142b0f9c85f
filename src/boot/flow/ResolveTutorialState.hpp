#pragma once

#include "boot/flow/StartState.hpp"

namespace Boot {

// A new player builds first, everybody else comes to the table.
class ResolveTutorialState final : public StartState {
    engine::Task<> Run(engine::CancellationToken token) override;
};

}
