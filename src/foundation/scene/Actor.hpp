#pragma once

#include "engine/scene/SceneObject.hpp"

#include <unordered_map>

namespace Foundation {

// The base of scene objects that are put together from several components and asked for them often: panels,
// cards, buildings. It finds each kind of component once and remembers it.
class Actor : public engine::Component {
public:
    // On its own object first, then below it, inactive objects included. None when there is none; a component
    // that was destroyed reads as none too.
    template <class T>
    engine::Ref<T> ResolveMonoComponent() {
        if (const auto place = _monoComponentsMap.find(engine::KeyOf<T>()); place != _monoComponentsMap.end())
            return dynamic_cast<T*>(place->second.Get());
        T* found = Holder().GetInChildren<T>();
        if (found)
            Remember(engine::KeyOf<T>(), dynamic_cast<engine::Component*>(found));
        return found;
    }
    template <class T>
    bool TryResolveMonoComponent(engine::Ref<T>& component) {
        component = ResolveMonoComponent<T>();
        return bool(component);
    }
    // Added to the actor's own object, with its services. A kind that is remembered already is refused.
    template <class T>
    T& AddMonoComponent() {
        T& added = Holder().AddComponent<T>();
        Remember(engine::KeyOf<T>(), &added);
        return added;
    }
    template <class T>
    void RemoveMonoComponent() {
        const engine::Ref<T> component = ResolveMonoComponent<T>();
        if (!component)
            return;
        _monoComponentsMap.erase(engine::KeyOf<T>());
        component->Holder().Destroy(*component);
    }
    void ClearCache() { _monoComponentsMap.clear(); }

private:
    void Remember(engine::TypeKey kind, engine::Component* component);

    std::unordered_map<engine::TypeKey, engine::Ref<engine::Component>> _monoComponentsMap;
};

}
