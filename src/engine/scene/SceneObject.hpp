#pragma once

#include "engine/scene/Transform.hpp"

#include <string>
#include <vector>

namespace engine {

class World;

enum class Placement { KeepWorld, KeepLocal };

// A thing in the scene: a name, a place, parts that give it looks and behaviour, and children that move with
// it. Destroying it takes effect at the end of the frame; until then it counts as there.
class SceneObject final : public Object {
public:
    const std::string& Name() const { return _name; }
    void SetName(std::string name) { _name = std::move(name); }
    // "SettingsPanel/Buttons/CloseButton"
    std::string Path() const;
    World& GetWorld() const { return _world; }
    // The services of its components come from here.
    Scope& GetScope() const { return *_scope; }

    Transform& GetTransform() const { return *_transform; }
    // None for an object without a rectangle.
    RectTransform* Rect() const { return _rect; }

    SceneObject* Parent() const { return _parent; }
    // Raises GoneError once this object or the parent has been destroyed.
    void SetParent(SceneObject& parent, Placement placement = Placement::KeepWorld);
    // Leaves its scene with all that is below it, and stays when the scene goes. What its components use of
    // the scene's services stays in memory for them; what is added to it later takes the world's.
    void OutliveScene();
    // In drawing order: the last child lies on top.
    const std::vector<Share<SceneObject>>& Children() const { return _children; }
    SceneObject* Child(std::string_view name) const;
    // A descendant by its path: "Buttons/CloseButton". None when there is none.
    SceneObject* Find(std::string_view path) const;
    std::size_t SiblingIndex() const;
    // An index beyond the end makes it the last.
    void SetSiblingIndex(std::size_t index);
    // How many objects of the scene come before it, parents before their children.
    std::uint32_t SceneOrder() const;
    void SetAsLastSibling() { SetSiblingIndex(SIZE_MAX); }

    bool IsActiveItself() const { return _isActive; }
    // Active with all its parents.
    bool IsActive() const { return _isActive && (!_parent || _parent->IsActive()); }
    void SetActive(bool isActive);

    template <class T, class... Args>
    T& AddComponent(Args&&... args) {
        return static_cast<T&>(Adopt(Build<T>(std::forward<Args>(args)...)));
    }
    // The component with its hooks and services in place, not yet created: templates set its fields first.
    template <class T, class... Args>
    Share<Component> Build(Args&&... args) {
        const auto component =
            MakeIn<T>(_scope, _scope ? _scope->OwnLifetime() : nullptr, std::forward<Args>(args)...);
        Attach(component, UpdatesOf<T>());
        return component;
    }
    // Runs the created and enabled hooks of a built component.
    Component& Adopt(const Share<Component>& component);

    const std::vector<Share<Component>>& Components() const { return _components; }
    template <class T>
    T* Get() const {
        for (const auto& component : _components)
            if (auto* found = dynamic_cast<T*>(component.Get()))
                return found;
        return nullptr;
    }
    // On this object, then on its descendants, parents first and inactive ones included.
    template <class T>
    T* GetInChildren() const {
        if (T* found = Get<T>())
            return found;
        for (const auto& child : _children)
            if (T* found = child->GetInChildren<T>())
                return found;
        return nullptr;
    }
    template <class T>
    T* GetInParents() const {
        if (T* found = Get<T>())
            return found;
        return _parent ? _parent->GetInParents<T>() : nullptr;
    }
    template <class T>
    std::vector<T*> GetAllInChildren() const {
        std::vector<T*> all;
        CollectInto(all);
        return all;
    }

    // At the end of this frame. Whatever waits under the token is cancelled then, and every Ref reads as
    // none.
    void Destroy();
    bool IsDoomed() const { return _isDoomed; }
    CancellationToken DestroyToken() const { return _life.Token(); }
    void Destroy(Component& component);

    // Grows whenever anything in any scene is added, removed, moved among its siblings, switched on or off:
    // who keeps a list of objects can see whether it still holds.
    static std::uint64_t StructureVersion() { return _structureVersion; }

    // World::Create makes objects.
    SceneObject(World& world, Scope* scope, std::string name, bool hasRect);

private:
    friend class World;
    friend class Component;

    template <class T>
    static std::uint8_t UpdatesOf() {
        std::uint8_t updates = Component::None;
        if constexpr (!std::same_as<decltype(&T::OnUpdate), void (Component::*)()>)
            updates |= Component::Update;
        if constexpr (!std::same_as<decltype(&T::OnLateUpdate), void (Component::*)()>)
            updates |= Component::LateUpdate;
        return updates;
    }
    template <class T>
    void CollectInto(std::vector<T*>& all) const {
        for (const auto& component : _components)
            if (auto* found = dynamic_cast<T*>(component.Get()))
                all.push_back(found);
        for (const auto& child : _children)
            child->CollectInto(all);
    }
    void Attach(const Share<Component>& component, std::uint8_t updates);
    // Tells the components of this object and all below it whether they run now.
    void RefreshRunning();
    void LeaveScope(Scope* next);
    // What a scope has made goes with it, wherever it hangs.
    void EndWithScope();
    void SayGoodbye();
    void End();
    void CountOrder(std::uint32_t& count);

    inline static std::uint64_t _structureVersion = 1;

    World& _world;
    Scope* _scope;
    std::string _name;
    SceneObject* _parent = nullptr;
    std::vector<Share<SceneObject>> _children;
    std::vector<Share<Component>> _components;
    std::uint32_t _sceneOrder = 0;
    Transform* _transform = nullptr;
    RectTransform* _rect = nullptr;
    CancellationSource _life;
    Subscription _scopeEnd; // only where the parent is of another scope
    bool _isActive = true;
    bool _isDoomed = false;
    bool _saidGoodbye = false;
    bool _hasEnded = false; // it may read as gone before, when its scope closes first
};

template <class T>
T* Component::Get() const {
    return Holder().Get<T>();
}
template <class T>
T* Component::GetInChildren() const {
    return Holder().GetInChildren<T>();
}

}
