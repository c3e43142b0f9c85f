#pragma once

#include "engine/animation/Motions.hpp"
#include "engine/ui/Canvas.hpp"
#include "engine/ui/CanvasGroup.hpp"

namespace engine {

// Changes the opacity of a picture, a text or a renderer; 0 is invisible.
template <class Shown>
requires requires(Shown& shown) { shown.SetAlpha(shown.Alpha()); }
Motion<float> FadeTo(Shown& shown, float alpha, double seconds) {
    return ChangeOf<float, Shown>(
        shown, [](const Shown& part) { return part.Alpha(); },
        [](Shown& part, const float& value) { part.SetAlpha(value); }, alpha, seconds);
}
// Of everything below the group at once.
inline Motion<float> FadeTo(CanvasGroup& group, float alpha, double seconds) {
    return ChangeOf<float, CanvasGroup>(
        group, [](const CanvasGroup& part) { return part.Alpha; },
        [](CanvasGroup& part, const float& value) { part.Alpha = value; }, alpha, seconds);
}

}
