/*
 * Registers three named properties with the count of floats and the function that applies them. An
 * animated value then arrives as a span and goes to whichever component the object has; an object
 * with none that fits stays unchanged.
 */
#include "engine/drawing/AnimatedLooks.hpp"

#include "engine/animation/AnimatedProperty.hpp"
#include "engine/drawing/Image.hpp"
#include "engine/drawing/SpriteRenderer.hpp"

namespace engine {

namespace {

// Images and texts on a canvas, sprites in the world.
void SetColor(SceneObject& object, std::span<const float> value) {
    // Reads four floats, which matches the count given for "Color" in AddAnimatedLooks.
    const Color color{value[0], value[1], value[2], value[3]};
    if (auto* graphic = object.Get<Graphic>())
        graphic->SetColor(color);
    else if (auto* sprite = object.Get<SpriteRenderer>())
        sprite->SetColor(color);
}

void SetAlpha(SceneObject& object, std::span<const float> value) {
    // A graphic goes first, so an object with both keeps its sprite's alpha.
    if (auto* graphic = object.Get<Graphic>())
        graphic->SetAlpha(value[0]);
    else if (auto* sprite = object.Get<SpriteRenderer>())
        sprite->SetAlpha(value[0]);
}

void SetFillAmount(SceneObject& object, std::span<const float> value) {
    if (auto* image = object.Get<Image>())
        image->SetFillAmount(value[0]);
}

}

void AddAnimatedLooks() {
    AnimatedProperty::Add({"Color", 4, SetColor});
    AnimatedProperty::Add({"Alpha", 1, SetAlpha});
    AnimatedProperty::Add({"FillAmount", 1, SetFillAmount});
}

}
