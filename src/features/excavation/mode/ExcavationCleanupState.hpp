/*
 * Declares the step that takes the mode's panel and scene components away.
 */
#pragma once

#include "features/excavation/mode/ExcavationState.hpp"

namespace Features::Excavation {

class ExcavationCleanupState final : public ExcavationState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

}
