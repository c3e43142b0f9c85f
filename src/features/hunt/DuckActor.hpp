#pragma once

#include "engine/animation/ClipPlayer.hpp"
#include "engine/ui/Button.hpp"

namespace Features::Hunt {

// A duck on the pond. It bobs until it is shot, which happens when the finger comes down; its clips show the
// rest.
class DuckActor final : public engine::Button {
public:
    engine::Event<DuckActor&> Shot;

    void OnStarted() override;
    void OnPointerDown(const engine::PointerEvent&) override {
        if (CanBeTapped())
            Shot.Raise(*this);
    }

    void Turn(bool isLeft);
    // Where to point at it.
    engine::Transform& Target() const { return _target->GetTransform(); }
    // Over its head.
    const engine::Transform& MessagePlace() const { return *_messagePlace; }
    // The duck takes no more taps, and its mark goes.
    void Close();

    // Out of the water, after some seconds below it. A shot ends it.
    engine::Task<> PlayShow(double delay, engine::CancellationToken token);
    engine::Task<> PlayHit(const engine::CancellationToken& token) {
        return _animation->PlayToEnd(_hitClip, token);
    }
    engine::Task<> PlayMiss(const engine::CancellationToken& token) {
        return _animation->PlayToEnd(_missClip, token);
    }
    engine::Task<> PlayHide(const engine::CancellationToken& token) {
        return _animation->PlayToEnd(_hideClip, token);
    }

private:
    engine::Ref<engine::ClipPlayer> _animation;
    engine::Ref<engine::RectTransform> _bob;
    engine::Ref<engine::SceneObject> _target;
    engine::Ref<engine::Transform> _messagePlace;
    engine::ClipHandle _showClip, _hitClip, _missClip, _hideClip;
    const engine::CancellationSource _life; // ends with the shot

    BOOST_DESCRIBE_CLASS(DuckActor, (Button), (), (),
                         (_animation, _bob, _target, _messagePlace, _showClip, _hitClip, _missClip,
                          _hideClip))
};

}
