#pragma once

#include "boot/modes/GameSceneComponentsProvider.hpp"
#include "engine/ui/Canvas.hpp"
#include "features/raids/gates/GateView.hpp"

namespace Features::Raids {

// The enemy's castle wall with its gates.
class GatesRobberyGameSceneComponentsProvider final : public Boot::GameSceneComponentsProvider {
public:
    engine::Ref<engine::Canvas> Canvas;
    // Comes nearer at the end.
    engine::Ref<engine::Transform> BackgroundRoot;
    std::vector<engine::Ref<GateView>> Gates;
    // The treasure behind the wall, by its size.
    std::vector<engine::Ref<engine::SceneObject>> CoinsViews;

    std::vector<engine::Ref<GateView>> ClosedGates() const {
        auto closed = Gates;
        std::erase_if(closed, [](const auto& gate) { return gate->IsOpen(); });
        return closed;
    }

private:
    BOOST_DESCRIBE_CLASS(GatesRobberyGameSceneComponentsProvider, (),
                         (Canvas, BackgroundRoot, Gates, CoinsViews), (), ())
};

}
