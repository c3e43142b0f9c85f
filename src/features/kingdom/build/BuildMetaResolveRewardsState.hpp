#pragma once

#include "features/kingdom/build/BuildMetaState.hpp"

namespace Features::Kingdom {

// The last stone is set. What events pay for it comes first.
class BuildMetaResolveRewardsState final : public BuildMetaState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

}
