#pragma once

#include "engine/animation/Motions.hpp"
#include "engine/ui/Pointer.hpp"

namespace Features::Collections {

// Tilts a card with the finger and lets it swing back.
class CollectionCardRotate final : public engine::Component,
                                   public engine::IDragHandler,
                                   public engine::IEndDragHandler {
public:
    void OnDrag(const engine::PointerEvent& event) override;
    void OnEndDrag(const engine::PointerEvent& event) override;

private:
    float _rotationSpeed = 0.1f; // degrees a pixel
    float _maxRotation = 15;
    float _returnSpeed = 0.5f; // seconds
    engine::Tween _return;

    BOOST_DESCRIBE_CLASS(CollectionCardRotate, (), (), (), (_rotationSpeed, _maxRotation, _returnSpeed))
};

}
