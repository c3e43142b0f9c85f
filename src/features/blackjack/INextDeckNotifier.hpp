#pragma once

#include "engine/base/Ref.hpp"
#include "engine/drawing/Sprite.hpp"
#include "engine/math/Color.hpp"
#include "engine/tasks/Task.hpp"

namespace engine {
class SceneObject;
}

namespace Features::BlackJack {

// Announces the bet that the player has just chosen.
class INextDeckNotifier {
public:
    virtual ~INextDeckNotifier() = default;
    // One popup for all presses that follow each other quickly; it shows the last one.
    virtual engine::Task<> Show(float multiplier, engine::SpriteHandle nextDeckSprite,
                                engine::Color colorText, bool isMaxLevel,
                                engine::Ref<engine::SceneObject> point) = 0;
};

}
