#pragma once

#include "engine/base/Creation.hpp"
#include "engine/base/Lifetime.hpp"
#include "engine/base/TypeName.hpp"

#include <concepts>
#include <memory>
#include <new>
#include <type_traits>

namespace engine {

// The base of everything whose member functions are tasks. A running task holds a share of its object's
// memory, so an object may be destroyed while it waits. Classes derive from Object, interfaces don't.
class Object {
public:
    Object(const Object&) = delete;
    Object& operator=(const Object&) = delete;
    virtual ~Object() = default;

    // None for an object on the stack, which must outlive its tasks by itself.
    Lifetime* OwnLifetime() const { return _lifetime; }

protected:
    Object() {
        if (const Creation* creation = Creation::Around(this))
            _lifetime = creation->OfLifetime;
    }

private:
    Lifetime* _lifetime = nullptr;
};

template <class T>
Lifetime* LifetimeOf(const T& object) {
    if constexpr (std::convertible_to<const T*, const Object*>)
        return object.OwnLifetime();
    else if constexpr (std::is_polymorphic_v<T>) {
        const auto* asObject = dynamic_cast<const Object*>(&object);
        return asObject ? asObject->OwnLifetime() : nullptr;
    } else
        return nullptr;
}

// A pointer that keeps its object's memory: Share(this) for a task that is handed what it needs.
template <class T>
class Share {
public:
    Share() = default;
    Share(std::nullptr_t) {}
    explicit Share(T* object) : _object(object), _lifetime(object ? LifetimeOf(*object) : nullptr) {}
    template <class U>
        requires std::convertible_to<U*, T*>
    Share(const Share<U>& other) : _object(other.Get()),
                                   _lifetime(other.Held()) {}

    T* Get() const { return _object; }
    T* operator->() const { return _object; }
    T& operator*() const { return *_object; }
    explicit operator bool() const { return _object != nullptr; }
    template <class U>
    bool operator==(const Share<U>& other) const {
        return _object == other.Get();
    }
    bool operator==(std::nullptr_t) const { return !_object; }

    const LifetimeShare& Held() const { return _lifetime; }

    // None when the object is of another class.
    template <class U>
    Share<U> As() const {
        return Share<U>(dynamic_cast<U*>(_object));
    }

private:
    T* _object = nullptr;
    LifetimeShare _lifetime;
};

template <class T>
Lifetime* LifetimeOf(const Share<T>& share) {
    return share.Held().Get();
}

// One object with a lifetime of its own.
template <class T>
class OwnLifetimeBlock final : public Lifetime {
public:
    template <class... Args>
    OwnLifetimeBlock(Scope* scope, Lifetime* base, Args&&... args) : Lifetime(base) {
        const Creation creation(this, _memory, sizeof(T), scope, TypeName<T>());
        AddShare(); // the constructor may start and end tasks
        _object = new (_memory) T(std::forward<Args>(args)...);
    }
    T* Content() { return _object; }

private:
    void DestroyContent() override {
        if (_object)
            _object->~T();
    }

    T* _object = nullptr;
    alignas(T) std::byte _memory[sizeof(T)];
};

template <class T, class... Args>
Share<T> MakeIn(Scope* scope, Lifetime* base, Args&&... args) {
    auto* block = new OwnLifetimeBlock<T>(scope, base, std::forward<Args>(args)...);
    Share<T> share(block->Content());
    block->DropShare();
    return share;
}

// Makes an object that needs no services; Scope::Create makes one that does.
template <class T, class... Args>
Share<T> Make(Args&&... args) {
    return MakeIn<T>(nullptr, nullptr, std::forward<Args>(args)...);
}

}
