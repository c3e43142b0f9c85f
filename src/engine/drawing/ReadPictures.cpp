/*
 * Gathers the sprites of an object's tree and waits, frame by frame, until they are ready or the
 * patience runs out.
 */
#include "engine/drawing/ReadPictures.hpp"

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Sprites.hpp"
#include "engine/tasks/FrameLoop.hpp"

namespace engine {

namespace {

void AddPictures(const SceneObject& object, std::vector<SpriteHandle>& pictures) {
    if (const Image* image = object.Get<Image>(); image && image->GetSprite())
        pictures.push_back(image->GetSprite());
    // An inactive child is skipped with everything below it, but the object first asked about
    // isn't tested. A sprite used twice is listed twice.
    for (const auto& child : object.Children())
        if (child->IsActiveItself())
            AddPictures(*child, pictures);
}

}

std::vector<SpriteHandle> PicturesOf(const SceneObject& object) {
    std::vector<SpriteHandle> pictures;
    AddPictures(object, pictures);
    return pictures;
}

Task<> ReadPictures(std::vector<SpriteHandle> pictures, double patience, CancellationToken token) {
    Sprites::Prepare(pictures);
    const FrameLoop& loop = FrameLoop::Current();
    const double end = loop.Time() + patience;
    // With pictures that are ready at once, no frame is spent.
    while (!Sprites::AreReady(pictures) && loop.Time() < end)
        co_await NextFrame(token);
}

}
