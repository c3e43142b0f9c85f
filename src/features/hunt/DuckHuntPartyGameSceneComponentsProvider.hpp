#pragma once

#include "boot/modes/GameSceneComponentsProvider.hpp"
#include "engine/ui/Canvas.hpp"

namespace Features::Hunt {

// The pond.
class DuckHuntPartyGameSceneComponentsProvider final : public Boot::GameSceneComponentsProvider {
public:
    engine::Ref<engine::Canvas> Canvas;
    // Each between two waves, the far one first.
    std::vector<engine::Ref<engine::SceneObject>> DuckRows;

private:
    BOOST_DESCRIBE_CLASS(DuckHuntPartyGameSceneComponentsProvider, (), (Canvas, DuckRows), (), ())
};

}
