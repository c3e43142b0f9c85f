#include "engine/scene/SceneObject.hpp"

#include "engine/base/DebugLog.hpp"
#include "engine/scene/World.hpp"

#include <algorithm>

namespace engine {

SceneObject::SceneObject(World& world, Scope* scope, std::string name, bool hasRect)
    : _world(world),
      _scope(scope),
      _name(std::move(name)) {
    if (hasRect) {
        Build<RectTransform>();
        _rect = static_cast<RectTransform*>(_components.front().Get());
    } else
        Build<Transform>();
    _transform = static_cast<Transform*>(_components.front().Get());
    _transform->_isCreated = true;
}

std::string SceneObject::Path() const {
    return _parent && _parent->_parent ? _parent->Path() + "/" + _name : _name;
}

void SceneObject::SetParent(SceneObject& parent, Placement placement) {
    if (&parent == _parent)
        return;
    if (_hasEnded || parent._hasEnded)
        ThrowGone((_hasEnded ? this : &parent)->_name);
    for (const SceneObject* above = &parent; above; above = above->_parent)
        if (above == this)
            throw std::logic_error(Path() + " can't move below itself");
    const Vector3 position = _transform->Position();
    const Rotation rotation = _transform->WorldRotation();
    const Vector3 scale = _transform->WorldScale();
    const Share<SceneObject> self(this);
    if (_parent)
        std::erase(_parent->_children, self);
    _parent = &parent;
    parent._children.push_back(self);
    _transform->MarkMoved();
    _transform->OnParentRectChanged();
    if (placement == Placement::KeepWorld) {
        const Vector3 outer = parent._transform->WorldScale();
        const auto part = [](float value, float divisor) { return divisor == 0 ? value : value / divisor; };
        _transform->SetLocalScale({part(scale.x, outer.x), part(scale.y, outer.y), part(scale.z, outer.z)});
        _transform->SetWorldRotation(rotation);
        _transform->SetPosition(position);
    }
    EndWithScope();
    RefreshRunning();
}

void SceneObject::EndWithScope() {
    _scopeEnd =
        _scope && _scope != _parent->_scope ? _scope->Closing().Subscribe([this] { End(); }) : Subscription();
}

void SceneObject::OutliveScene() {
    SetParent(_world.Root());
    LeaveScope(_world.Root()._scope);
}

void SceneObject::LeaveScope(Scope* next) {
    if (_scope == next)
        return;
    _scope = next;
    _scopeEnd = {};
    OwnLifetime()->OutliveBase();
    for (const auto& component : _components)
        component->OwnLifetime()->OutliveBase();
    for (const auto& child : _children)
        child->LeaveScope(next);
}

SceneObject* SceneObject::Child(std::string_view name) const {
    const auto place =
        std::ranges::find(_children, name, [](const auto& child) { return std::string_view(child->_name); });
    return place == _children.end() ? nullptr : place->Get();
}

SceneObject* SceneObject::Find(std::string_view path) const {
    const auto slash = path.find('/');
    SceneObject* child = Child(path.substr(0, slash));
    return child && slash != std::string_view::npos ? child->Find(path.substr(slash + 1)) : child;
}

std::size_t SceneObject::SiblingIndex() const {
    if (!_parent)
        return 0;
    const auto place = std::ranges::find(_parent->_children, this, &Share<SceneObject>::Get);
    return std::size_t(place - _parent->_children.begin());
}

void SceneObject::SetSiblingIndex(std::size_t index) {
    if (!_parent)
        return;
    auto& siblings = _parent->_children;
    const Share<SceneObject> self(this);
    std::erase(siblings, self);
    ++_structureVersion;
    siblings.insert(siblings.begin() + std::ptrdiff_t(std::min(index, siblings.size())), self);
}

std::uint32_t SceneObject::SceneOrder() const {
    if (std::exchange(_world._countedVersion, _structureVersion) != _structureVersion) {
        std::uint32_t count = 0;
        _world._root->CountOrder(count);
    }
    return _sceneOrder;
}

void SceneObject::CountOrder(std::uint32_t& count) {
    _sceneOrder = count++;
    for (const auto& child : _children)
        child->CountOrder(count);
}

void SceneObject::SetActive(bool isActive) {
    if (_isActive == isActive)
        return;
    _isActive = isActive;
    RefreshRunning();
}

void SceneObject::RefreshRunning() {
    ++_structureVersion;
    for (const auto& component : std::vector(_components)) // each may switch this object on or off again
        component->RefreshRunning();
    for (const auto& child : std::vector(_children))
        if (child->_parent == this)
            child->RefreshRunning();
}

void SceneObject::Attach(const Share<Component>& component, std::uint8_t updates) {
    ++_structureVersion;
    component->_holder = this;
    component->_holderRef = this;
    component->_updates = updates;
    _components.push_back(component);
}

Component& SceneObject::Adopt(const Share<Component>& component) {
    if (!component->_isCreated) {
        component->_isCreated = true;
        component->OnCreated();
    }
    component->RefreshRunning();
    return *component;
}

void SceneObject::Destroy() {
    if (std::exchange(_isDoomed, true))
        return;
    _world._doomed.emplace_back(this);
}

void SceneObject::Destroy(Component& component) { _world._doomedComponents.emplace_back(&component); }

void SceneObject::SayGoodbye() {
    if (std::exchange(_saidGoodbye, true))
        return;
    for (const auto& component : std::vector(_components))
        component->SayGoodbye();
    for (const auto& child : std::vector(_children))
        child->SayGoodbye();
}

void SceneObject::End() {
    if (std::exchange(_hasEnded, true))
        return;
    ++_structureVersion;
    const Share<SceneObject> kept(this);
    _isDoomed = true;
    SayGoodbye();
    for (const auto& child : std::vector(_children))
        child->End();
    for (const auto& component : std::vector(_components))
        component->End();
    _life.Cancel();
    if (_parent)
        std::erase(_parent->_children, kept);
    _parent = nullptr;
    _scopeEnd = {};
    OwnLifetime()->MarkGone();
    _components.clear();
}

}
