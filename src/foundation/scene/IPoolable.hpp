#pragma once

#include "foundation/scene/IObjectPool.hpp"

namespace Foundation {

// An item that wants to know when it is taken and given back.
template <class T>
class IPoolable {
public:
    virtual ~IPoolable() = default;
    virtual void SetPool(IObjectPool<T>& pool) = 0;
    virtual void OnTake() = 0;
    virtual void Release() = 0;
};

}
