#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/scene/SceneObject.hpp"
#include "engine/tasks/Task.hpp"

namespace engine {

// What an object and its active children show.
std::vector<SpriteHandle> PicturesOf(const SceneObject& object);

// Reads them while the game goes on, so that the frame which shows them doesn't stutter. After so many
// seconds the wait ends all the same.
Task<> ReadPictures(std::vector<SpriteHandle> pictures, double patience, CancellationToken token = {});

}
