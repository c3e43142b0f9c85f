/*
 * Takes a component through its life: RefreshRunning joins its own switch with the state of its
 * object, Run turns a change into hooks and registration with the World, and End closes
 * everything. Flags keep the start and the goodbye from happening twice.
 */
#include "engine/scene/Component.hpp"

#include "engine/base/DebugLog.hpp"
#include "engine/scene/World.hpp"

namespace engine {

SceneObject& Component::Holder() const {
    if (!_holder)
        ThrowGone("The object of a " + TypeNameOf(*this));
    return *_holderRef;
}

Transform& Component::GetTransform() const { return Holder().GetTransform(); }

RectTransform& Component::GetRect() const {
    RectTransform* rect = Holder().Rect();
    if (!rect)
        ThrowGone("The rectangle of " + Holder().Path());
    return *rect;
}

CancellationToken Component::DestroyToken() const { return _life.Token(); }

void Component::SetEnabled(bool isEnabled) {
    _isEnabled = isEnabled;
    RefreshRunning();
}

void Component::RefreshRunning() {
    // After the goodbye has begun, a last hook can't switch the component on again.
    if (_holder && !_saidGoodbye)
        Run(_isEnabled && _holder->IsActive());
}

void Component::Run(bool isRunning) {
    if (_isRunning == isRunning || !_isCreated)
        return;
    // Set before the hooks, so one that switches the component again meets the new state.
    _isRunning = isRunning;
    ++SceneObject::_structureVersion;
    World& world = _holder->GetWorld();
    if (isRunning) {
        world.AddRunning(*this);
        OnEnabled();
    } else {
        world.RemoveRunning(*this);
        OnDisabled();
    }
}

void Component::Start() {
    if (std::exchange(_isStarted, true))
        return;
    OnStarted();
}

void Component::SayGoodbye() {
    if (std::exchange(_saidGoodbye, true))
        return;
    // Errors stop here, so End still cancels the token and marks the component gone.
    try {
        Run(false);
        if (_isCreated)
            OnDestroyed();
    } catch (...) {
        if (const auto error = std::current_exception(); !IsCancellation(error))
            DebugLog::Error("A " + TypeNameOf(*this) + " failed while it was destroyed: " + ErrorText(error));
    }
}

void Component::End() {
    const Share<Component> kept(this);
    SayGoodbye();
    _life.Cancel();
    OwnLifetime()->MarkGone();
    _holder = nullptr;
}

}
