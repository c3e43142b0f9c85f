#pragma once

#include "engine/drawing/Text.hpp"

namespace engine {

// Words in the world, about their object's place. 100 of their units are one of the world's.
class WorldText final : public Text {
public:
    WorldText() : Text(DrawnBy::Renderer) {}

    // The room for the words, in their units.
    bool IsDrawnByCanvas() const override { return false; }

private:
    Rect Area() const override;
    float UnitSize() const override { return 0.01f; }

    Vector2 _room{1000, 200};

    BOOST_DESCRIBE_CLASS(WorldText, (Text), (), (), (_room))
};

}
