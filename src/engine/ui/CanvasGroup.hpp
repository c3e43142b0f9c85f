#pragma once

#include "engine/reflection/Reflection.hpp"
#include "engine/scene/Component.hpp"

namespace engine {

// Makes everything below it fainter, or deaf to taps, at once.
class CanvasGroup final : public Component {
public:
    float Alpha = 1;
    // Whether the buttons below can be tapped.
    bool Interactable = true;
    // Whether what lies below takes taps at all; without it they reach what is behind. An invisible group
    // still does.
    bool BlocksRaycasts = true;
    bool IgnoresParentGroups = false;

private:
    BOOST_DESCRIBE_CLASS(CanvasGroup, (), (Alpha, Interactable, BlocksRaycasts, IgnoresParentGroups), (), ())
};

}
