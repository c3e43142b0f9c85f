#pragma once

#include "engine/base/Event.hpp"
#include "engine/drawing/Camera.hpp"
#include "engine/scene/World.hpp"
#include "engine/ui/Pointer.hpp"
#include "engine/ui/TappedPlace.hpp"

namespace engine {

enum class Key { Enter, Escape, Backspace, Delete, Left, Right, Up, Down, Space, Tab, Home, End };
BOOST_DESCRIBE_ENUM(Key, Enter, Escape, Backspace, Delete, Left, Right, Up, Down, Space, Tab, Home, End)

class IKeyHandler {
public:
    virtual void OnKey(Key key) = 0;
    virtual void OnText(const std::string& text) = 0;
    virtual void OnFocusLost() = 0;
};

// Where the player's touches and keys arrive, from the window or from a script, and find whom they are meant
// for. It knows one finger: a second one is not heard.
class Input final : public Object {
public:
    Input(World& world, Ref<Camera> camera);

    void SetCamera(Ref<Camera> camera) { _camera = std::move(camera); }

    void Press(Vector2 screen);
    void Move(Vector2 screen);
    void Release();
    // The finger is gone without being lifted, as when another window comes up: nothing is tapped.
    void Cancel();
    void Wheel(Vector2 screen, float steps);
    void PressKey(Key key);
    void EnterText(const std::string& text);

    // What a tap there would meet: canvases and tap areas in the order in which they cover each other. None
    // when it meets nothing.
    SceneObject* FindAt(Vector2 screen, Vector3* worldPlace = nullptr) const;
    // All that takes taps there, the uppermost first.
    std::vector<SceneObject*> FindAllAt(Vector2 screen) const;

    // Whether a finger that taps there can have read what it hits. Else nothing happens.
    bool WasRead(Vector2 screen, SceneObject* hit) const;

    // Whatever the finger has met.
    Event<> FingerDown;
    // Where the pointer was last.
    Vector2 Place() const { return _event.Screen; }
    // Whether taps there are meant for one thing.
    bool IsNear(Vector2 a, Vector2 b) const { return (a - b).Length() < 0.04f * ScreenHeight(); }
    // What has taken the finger that is down.
    const SceneObject* Pressed() const { return _pressed.Get(); }
    // How long no finger has touched the screen.
    double SecondsAtRest() const { return _isPressed ? 0 : _world.Loop().Time() - _releasedAt; }

    // Takes the keys until somebody else does.
    void Focus(Ref<Component> component);
    const Ref<Component>& Focused() const { return _focused; }

private:
    static constexpr float DragThreshold = 0.012f; // of the screen's height

    struct Ray;
    Ray RayAt(Vector2 screen) const;
    std::vector<Component*> HitsOf(const Ray& ray) const;
    template <class Handler, class Call>
    SceneObject* Send(SceneObject* target, const Call& call);
    void UpdateHit();
    float ScreenHeight() const { return _camera ? _camera->ScreenSize().y : 1920; }
    bool IsTappedPlace(Vector2 screen) const;
    void WatchTappedPlace();
    SceneObject* TakeTap(SceneObject* hit);
    void BeginDrag();
    void LetGo();

    World& _world;
    Ref<Camera> _camera;
    PointerEvent _event;
    bool _isPressed = false;
    double _releasedAt = 0;
    float _pressedDepth = 0;
    Ref<SceneObject> _pressed;
    Ref<SceneObject> _clickable;
    Vector3 _pressedSpot; // on the clickable one
    Ref<SceneObject> _dragged;
    Ref<Component> _focused;
    struct {
        double Time = -1;
        Vector2 Place;
        Ref<SceneObject> Target, List;
    } _lastTap;
    TappedPlace _tappedPlace;
    Subscription _watch;
};

}
