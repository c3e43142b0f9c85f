#pragma once

#include "engine/scene/SceneObject.hpp"

namespace Foundation {

// What the users of a pool need of it. T is the component that stands for an item.
template <class T>
class IObjectPool {
public:
    virtual ~IObjectPool() = default;
    virtual void InitRoot(engine::SceneObject& parent) = 0;
    virtual void WarmUp() = 0;
    virtual T& Get() = 0;
    virtual T& Get(engine::SceneObject& parent) = 0;
    virtual T& Get(engine::Vector3 position, engine::SceneObject& parent) = 0;
    virtual void Release(T& item) = 0;
    virtual void ReleaseAllElements() = 0;
    virtual std::size_t Capacity() const = 0;
    virtual std::vector<T*> GetAll() const = 0;
    virtual void DestroyAll() = 0;
};

}
