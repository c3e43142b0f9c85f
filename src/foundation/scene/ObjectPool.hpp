/*
 * Lends out instances of T and takes them back, moving each between a free list and a used list.
 * InitRoot has to run before WarmUp or Get, because new items are created under _defaultRoot. Get
 * takes from the free list, and Release puts the item back there, inactive and under the root
 * again. Items that implement IPoolable are told of their pool, of being taken and of being
 * released.
 */
#pragma once

#include "engine/templates/Templates.hpp"
#include "foundation/scene/IObjectPool.hpp"
#include "foundation/scene/IPoolable.hpp"

#include <algorithm>

namespace Foundation {

// Keeps objects made from one template for reuse: cards, effects, flying icons. It grows by one whenever it
// runs dry. An item that somebody destroyed is forgotten, so nobody ever gets a dead one.
template <class T>
class ObjectPool final : public IObjectPool<T> {
public:
    // The items take their services from the scope, or from where the pool's parent does.
    ObjectPool(engine::TemplateHandle itemTemplate, int defaultCount, engine::Scope* scope = nullptr)
        : _template(std::move(itemTemplate)),
          _defaultCount(defaultCount),
          _scope(scope) {}

    // The name ends with the last part of the address: "ui/cards/Card" gives "..._Pool_From_Card".
    // Without a slash, rfind's npos plus 1 wraps to 0, and the whole address is used.
    void InitRoot(engine::SceneObject& parent) override {
        const auto& address = _template.Address();
        _defaultRoot = parent.GetWorld().Create(std::string(engine::TypeName<T>()) + "_Pool_From_" +
                                                    address.substr(address.rfind('/') + 1),
                                                parent);
    }
    void WarmUp() override {
        for (int index = 0; index < _defaultCount; ++index)
            CreateObject();
    }
    T& Get() override {
        ForgetDestroyed();
        if (_freeObjects.empty())
            CreateObject();
        const engine::Ref<T> item = _freeObjects.back();
        _freeObjects.pop_back();
        _usedObjects.push_back(item);
        item->Holder().SetActive(true);
        if (auto* poolable = dynamic_cast<IPoolable<T>*>(item.Get()))
            poolable->OnTake();
        return *item;
    }
    // OnTake has already run when the parent is set, so an item can't rely on its final parent or
    // position there.
    T& Get(engine::SceneObject& parent) override {
        T& item = Get();
        item.Holder().SetParent(parent);
        return item;
    }
    T& Get(engine::Vector3 position, engine::SceneObject& parent) override {
        T& item = Get(parent);
        item.GetTransform().SetPosition(position);
        return item;
    }
    void Release(T& item) override {
        // An item that isn't in use is ignored, so a second release can't put it in the free list
        // twice.
        const auto place = std::ranges::find(_usedObjects, engine::Ref<T>(item));
        if (place == _usedObjects.end())
            return;
        // Taken out before the item is told, so an item that calls back into this method from its
        // own Release finds nothing to do.
        _usedObjects.erase(place);
        if (auto* poolable = dynamic_cast<IPoolable<T>*>(&item))
            poolable->Release();
        item.Holder().SetParent(*_defaultRoot);
        item.Holder().SetActive(false);
        _freeObjects.push_back(item);
    }
    void ReleaseAllElements() override {
        ForgetDestroyed();
        // Walks a copy, because each Release erases from _usedObjects.
        for (const auto& item : std::vector(_usedObjects))
            Release(*item);
    }
    std::size_t Capacity() const override { return GetAll().size(); }
    std::vector<T*> GetAll() const override {
        std::vector<T*> all;
        for (const auto* objects : {&_freeObjects, &_usedObjects})
            for (const auto& item : *objects)
                if (item)
                    all.push_back(item.Get());
        return all;
    }
    void DestroyAll() override {
        if (_defaultRoot)
            _defaultRoot->Destroy();
        _freeObjects.clear();
        _usedObjects.clear();
    }
    // Items in use don't count. When this is true, the next Get creates an object.
    bool NoObjectsInPool() const {
        return std::ranges::none_of(_freeObjects, [](const auto& item) { return bool(item); });
    }

private:
    void CreateObject() {
        T& item = _template.template Instantiate<T>(*_defaultRoot, _scope);
        item.Holder().SetActive(false);
        _freeObjects.push_back(item);
        if (auto* poolable = dynamic_cast<IPoolable<T>*>(&item))
            poolable->SetPool(*this);
    }
    void ForgetDestroyed() {
        std::erase(_freeObjects, nullptr);
        std::erase(_usedObjects, nullptr);
    }

    std::vector<engine::Ref<T>> _freeObjects;
    std::vector<engine::Ref<T>> _usedObjects;
    engine::Ref<engine::SceneObject> _defaultRoot;
    engine::TemplateHandle _template;
    int _defaultCount;
    engine::Scope* _scope;
};

}
