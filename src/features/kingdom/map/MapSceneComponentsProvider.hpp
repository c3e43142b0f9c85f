#pragma once

#include "boot/modes/SceneService.hpp"
#include "features/kingdom/map/GameMapMonoComponent.hpp"

namespace Features::Kingdom {

class MapSceneComponentsProvider final : public Boot::GameSceneComponentsProvider {
public:
    engine::Ref<GameMapMonoComponent> Map;
    // The balloon in which the player travels.
    engine::Ref<engine::Transform> PlayerMarker;

private:
    BOOST_DESCRIBE_CLASS(MapSceneComponentsProvider, (), (Map, PlayerMarker), (), ())
};

}
