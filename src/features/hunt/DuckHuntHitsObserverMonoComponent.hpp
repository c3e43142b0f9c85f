#pragma once

#include "engine/animation/ClipPlayer.hpp"

namespace Features::Hunt {

// A row with a place for each shot that tells in order how it went: the lamps over the pond and the slots
// below it.
class DuckHuntHitsObserverMonoComponent final : public engine::Component {
public:
    void OnStarted() override { ShowNext(); }
    void Hit() { Show(true); }
    void Miss() { Show(false); }
    // The place of the next shot.
    engine::SceneObject& NextPlace() const { return _places.at(_hits.size())->Holder(); }

    // What the places do while the result is on the screen.
    void PlayResultDuckAnimation();
    // Sparks from the last miss.
    void PlayBrokenLump();

private:
    void Show(bool isHit);
    void ShowNext();

    std::vector<engine::Ref<engine::ClipPlayer>> _places;
    engine::ClipHandle _nextClip, _hitClip, _missClip, _hitLoopClip, _missLoopClip;
    std::vector<bool> _hits;

    BOOST_DESCRIBE_CLASS(DuckHuntHitsObserverMonoComponent, (), (), (),
                         (_places, _nextClip, _hitClip, _missClip, _hitLoopClip, _missLoopClip))
};

}
