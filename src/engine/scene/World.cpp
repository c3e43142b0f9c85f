#include "engine/scene/World.hpp"

#include "engine/base/DebugLog.hpp"

#include <algorithm>

namespace engine {

World::World(FrameLoop& loop, Scope* scope) : _loop(loop) {
    _root = Make<SceneObject>(*this, scope, "World", false);
    _subscriptions += loop.Every(FramePoint::Update, [this] {
        StartNew();
        UpdateAll(_updated, &Component::OnUpdate);
    });
    _subscriptions +=
        loop.Every(FramePoint::LateUpdate, [this] { UpdateAll(_lateUpdated, &Component::OnLateUpdate); });
    _subscriptions += loop.Every(FramePoint::CleanUp, [this] { Bury(); });
}

World::~World() {
    Bury();
    _root->End();
}

SceneObject& World::Create(std::string name, SceneObject& parent, Scope* scope) {
    return Add(std::move(name), parent, scope, false);
}

SceneObject& World::CreateRect(std::string name, SceneObject& parent, Scope* scope) {
    return Add(std::move(name), parent, scope, true);
}

SceneObject& World::Add(std::string name, SceneObject& parent, Scope* scope, bool hasRect) {
    if (parent._hasEnded)
        ThrowGone(parent._name);
    Scope* from = scope ? scope : parent._scope;
    const auto object = MakeIn<SceneObject>(from, from ? from->OwnLifetime() : nullptr, *this, from,
                                            std::move(name), hasRect);
    object->_parent = &parent;
    parent._children.push_back(object);
    object->EndWithScope();
    return *object;
}

void World::StartNew() {
    while (!_toStart.empty()) {
        const Ref<Component> component = _toStart.front();
        _toStart.pop_front();
        if (!component || !component->_isRunning)
            continue;
        try {
            component->Start();
        } catch (...) {
            DebugLog::Error("A component could not start: " + ErrorText(std::current_exception()));
        }
    }
}

void World::UpdateAll(std::vector<Component*>& components, void (Component::*hook)()) {
    // By index: a component may begin or end others while it updates.
    for (std::size_t index = 0; index < components.size(); ++index) {
        Component* component = components[index];
        if (!component || !component->_isStarted)
            continue;
        const Share<Component> kept(component); // its name is wanted when it fails over its own end
        try {
            (component->*hook)();
        } catch (...) {
            DebugLog::Error("An update of " + TypeNameOf(*kept) +
                            " failed: " + ErrorText(std::current_exception()));
        }
    }
    std::erase(components, nullptr);
}

void World::AddRunning(Component& component) {
    if (!component._isStarted)
        _toStart.emplace_back(&component);
    if (component._updates & Component::Update)
        _updated.push_back(&component);
    if (component._updates & Component::LateUpdate)
        _lateUpdated.push_back(&component);
}

void World::RemoveRunning(Component& component) {
    if (component._updates & Component::Update)
        std::ranges::replace(_updated, &component, nullptr);
    if (component._updates & Component::LateUpdate)
        std::ranges::replace(_lateUpdated, &component, nullptr);
}

void World::Bury() {
    while (!_doomed.empty() || !_doomedComponents.empty()) { // an end may destroy more
        for (const auto& component : std::exchange(_doomedComponents, {})) {
            SceneObject* holder = component->_holder;
            if (!holder)
                continue;
            component->End();
            std::erase(holder->_components, component);
        }
        for (const auto& object : std::exchange(_doomed, {}))
            object->End();
    }
}

}
