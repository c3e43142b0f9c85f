#pragma once

#include "features/plinko/states/PlinkoState.hpp"

namespace Features::Plinko {

// The board and what stands above it come to their places.
class PlinkoPrepareState final : public PlinkoState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

}
