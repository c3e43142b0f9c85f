#pragma once

#include "presentation/effects/EffectPlayer.hpp"

namespace Features::Kingdom {

// Lets an effect move with a building.
inline void PlaceEffect(Presentation::EffectPlayer& effect, engine::SceneObject& root) {
    effect.Holder().SetParent(root, engine::Placement::KeepLocal);
    effect.GetTransform().SetLocalPosition({});
}

}
