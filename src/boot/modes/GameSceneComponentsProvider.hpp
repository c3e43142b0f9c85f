#pragma once

#include "engine/scene/SceneObject.hpp"

namespace Boot {

// Stands at the root of a game mode's scene and names what the mode needs of it. The scene is seen only while
// its mode is played.
class GameSceneComponentsProvider : public engine::Component {
public:
    void EnableScene() { Holder().SetActive(true); }
    void DisableScene() { Holder().SetActive(false); }
};

}
