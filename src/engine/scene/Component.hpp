#pragma once

#include "engine/base/Ref.hpp"
#include "engine/scopes/Inject.hpp"

namespace engine {

class SceneObject;
class Transform;
class RectTransform;

// A part of an object of the scene: what it shows, how it moves, what it does when tapped. Derived classes
// override the hooks that they need. Their fields that are described can be set by templates.
class Component : public Object {
public:
    // Raises GoneError once the object has been destroyed.
    SceneObject& Holder() const;
    Transform& GetTransform() const;
    // Raises GoneError when the object has no rectangle.
    RectTransform& GetRect() const;
    // Cancelled when the object, or this component alone, is destroyed.
    CancellationToken DestroyToken() const;

    // A switched off component gets no updates and shows nothing.
    bool IsEnabled() const { return _isEnabled; }
    void SetEnabled(bool isEnabled);
    // Enabled, on an object that is active with all its parents.
    bool IsRunning() const { return _isRunning; }

    template <class T>
    T* Get() const;
    template <class T>
    T* GetInChildren() const;

    // Once, when the object with all its components stands, services and fields included.
    virtual void OnCreated() {}
    // Each time when the component begins to run, and when it ends.
    virtual void OnEnabled() {}
    virtual void OnDisabled() {}
    // Once, before its first update: so only when it has been active.
    virtual void OnStarted() {}
    virtual void OnUpdate() {}
    virtual void OnLateUpdate() {}
    // Once, at the end of the frame in which it was destroyed.
    virtual void OnDestroyed() {}

private:
    friend class SceneObject;
    friend class World;

    enum Updates : std::uint8_t { None = 0, Update = 1, LateUpdate = 2 };
    // Runs or rests, as its object and its own switch say now.
    void RefreshRunning();
    void Run(bool isRunning);
    void Start();
    // The last hooks. All components of a destroyed object and those below it run theirs before any is gone.
    void SayGoodbye();
    void End();

    SceneObject* _holder = nullptr;
    Ref<SceneObject> _holderRef;
    CancellationSource _life;
    std::uint8_t _updates = None;
    bool _isEnabled = true;
    bool _isRunning = false;
    bool _isCreated = false;
    bool _isStarted = false;
    bool _saidGoodbye = false;
};

}
