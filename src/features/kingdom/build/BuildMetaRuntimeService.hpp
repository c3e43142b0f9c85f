#pragma once

#include "features/kingdom/build/BuildMetaElementModel.hpp"

namespace Features::Kingdom {

// The island that is on the screen.
class BuildMetaRuntimeService final : public engine::Object {
public:
    // Both are empty while the player is elsewhere.
    engine::Ref<Foundation::Actor> ActiveBiomeActor;
    std::map<int, BuildMetaElementModel> ElementModels; // by the building's index
    // Where the last crown of this visit was won.
    std::optional<engine::Vector3> LastCrown;
    engine::Task<> LastCrownFlight; // until it counts
};

}
