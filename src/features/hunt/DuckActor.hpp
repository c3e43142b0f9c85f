#pragma once

#include "engine/animation/ClipPlayer.hpp"
#include "engine/ui/Pointer.hpp"

namespace Features::Hunt {

// A duck on the pond. It bobs until it is shot; its clips show the rest.
class DuckActor final : public engine::Component, public engine::IPointerDownHandler {
public:
    engine::Event<DuckActor&> Clicked;

    void OnStarted() override;
    void OnPointerDown(const engine::PointerEvent&) override {
        if (!_life.IsCancelled())
            Clicked.Raise(*this);
    }

    void Turn(bool isLeft);
    // Where to point at it.
    engine::Transform& Target() const { return _target->GetTransform(); }
    // Over its head.
    const engine::Transform& MessagePlace() const { return *_messagePlace; }
    // The duck takes no more taps, and its mark goes.
    void Close();

    // Out of the water, after some seconds below it. A shot ends it.
    engine::Task<> PlayShow(double delay);
    engine::Task<> PlayHit() { return _animation->PlayToEnd(_hitClip, DestroyToken()); }
    engine::Task<> PlayMiss() { return _animation->PlayToEnd(_missClip, DestroyToken()); }
    engine::Task<> PlayHide() { return _animation->PlayToEnd(_hideClip, DestroyToken()); }

private:
    engine::Ref<engine::ClipPlayer> _animation;
    engine::Ref<engine::RectTransform> _bob;
    engine::Ref<engine::SceneObject> _target;
    engine::Ref<engine::Transform> _messagePlace;
    engine::ClipHandle _showClip, _hitClip, _missClip, _hideClip;
    const engine::CancellationSource _life; // ends with the shot

    BOOST_DESCRIBE_CLASS(DuckActor, (), (), (),
                         (_animation, _bob, _target, _messagePlace, _showClip, _hitClip, _missClip,
                          _hideClip))
};

}
