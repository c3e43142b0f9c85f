/*
 * Moves the alpha of a canvas group between 0 and 1, at once on creation and by a short fade
 * afterwards.
 */
#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/ui/CanvasGroup.hpp"

namespace Rewards {

// Shows and hides the list of what a chest holds.
class ChestActorAnimationsMonoComponent final : public engine::Component {
public:
    void OnCreated() override { _canvasGroup->Alpha = _hideAtStart ? 0 : 1; }
    void Show() { FadeTo(1); }
    void Hide() { FadeTo(0); }

private:
    void FadeTo(float alpha);

    engine::Ref<engine::CanvasGroup> _canvasGroup;
    bool _hideAtStart = true;
    // Kept so that the next fade can stop this one halfway.
    engine::Tween _tween;

    BOOST_DESCRIBE_CLASS(ChestActorAnimationsMonoComponent, (), (), (), (_canvasGroup, _hideAtStart))
};

}
