#pragma once

#include "engine/scene/SceneObject.hpp"
#include "engine/tasks/FrameLoop.hpp"

#include <deque>

namespace engine {

// All that is in the scene, below one root. It updates the components every frame and buries what was
// destroyed.
class World final : public Object {
public:
    // Components take their services from the scope, unless an object above them names another.
    explicit World(FrameLoop& loop, Scope* scope = nullptr);
    ~World() override;

    SceneObject& Root() { return *_root; }
    FrameLoop& Loop() { return _loop; }

    // An empty object; its components take their services from the scope, or else from where the parent takes
    // them.
    SceneObject& Create(std::string name, SceneObject& parent, Scope* scope = nullptr);
    // The same with a rectangle, for a place on a canvas.
    SceneObject& CreateRect(std::string name, SceneObject& parent, Scope* scope = nullptr);

    // Everything that was destroyed goes now instead of at the end of the frame.
    void Bury();

private:
    friend class SceneObject;
    friend class Component;

    SceneObject& Add(std::string name, SceneObject& parent, Scope* scope, bool hasRect);
    void UpdateAll(std::vector<Component*>& components, void (Component::*hook)());
    void StartNew();
    void AddRunning(Component& component);
    void RemoveRunning(Component& component);

    FrameLoop& _loop;
    Share<SceneObject> _root;
    std::deque<Ref<Component>> _toStart;
    std::vector<Component*> _updated; // none in the place of one that ended during the walk
    std::vector<Component*> _lateUpdated;
    std::vector<Share<SceneObject>> _doomed;
    std::vector<Share<Component>> _doomedComponents;
    std::uint64_t _countedVersion = 0; // of the structure, when the objects' order was last counted
    Subscriptions _subscriptions;
};

}
