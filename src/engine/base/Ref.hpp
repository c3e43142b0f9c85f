#pragma once

#include "engine/base/Object.hpp"

#include <functional>
#include <stdexcept>

namespace engine {

// Somebody used an object of the scene that is no longer there, or never was.
class GoneError : public std::runtime_error {
public:
    explicit GoneError(std::string_view typeName);
};
[[noreturn]] void ThrowGone(std::string_view typeName);

// Points to an object that others may destroy at any time. It then reads as none, and using it raises an
// error that ends the task; it never dangles.
template <class T>
class Ref {
public:
    Ref() = default;
    Ref(std::nullptr_t) {}
    Ref(T* object) : _object(object), _lifetime(object ? LifetimeOf(*object) : nullptr) { Watch(); }
    Ref(T& object) : Ref(&object) {}
    template <class U>
        requires std::convertible_to<U*, T*>
    Ref(const Share<U>& share) : Ref(share.Get()) {}
    template <class U>
        requires(std::convertible_to<U*, T*> && !std::same_as<U, T>)
    Ref(const Ref<U>& other) : Ref(static_cast<T*>(other.Get())) {}
    Ref(const Ref& other) : _object(other._object), _lifetime(other._lifetime) { Watch(); }
    Ref(Ref&& other) noexcept
        : _object(std::exchange(other._object, nullptr)),
          _lifetime(std::exchange(other._lifetime, nullptr)) {}
    Ref& operator=(Ref other) noexcept {
        std::swap(_object, other._object);
        std::swap(_lifetime, other._lifetime);
        return *this;
    }
    ~Ref() {
        if (_lifetime)
            _lifetime->DropWatch();
    }

    // None once the object has been destroyed.
    T* Get() const { return _lifetime && _lifetime->IsGone() ? nullptr : _object; }
    explicit operator bool() const { return Get() != nullptr; }
    T* operator->() const { return &**this; }
    T& operator*() const {
        T* object = Get();
        if (!object) [[unlikely]]
            ThrowGone(TypeName<T>());
        return *object;
    }

    bool operator==(const Ref& other) const { return Get() == other.Get(); }
    bool operator==(std::nullptr_t) const { return !Get(); }
    bool operator==(const T* other) const { return Get() == other; }

    Lifetime* Watched() const { return _lifetime; }

private:
    void Watch() {
        if (_lifetime)
            _lifetime->AddWatch();
    }

    T* _object = nullptr;
    Lifetime* _lifetime = nullptr;
};

template <class T>
Lifetime* LifetimeOf(const Ref<T>& ref) {
    return ref.Watched();
}

}

template <class T>
struct std::hash<engine::Ref<T>> {
    std::size_t operator()(const engine::Ref<T>& ref) const { return std::hash<T*>()(ref.Get()); }
};
