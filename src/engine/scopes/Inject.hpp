#pragma once

#include "engine/scopes/Scope.hpp"

namespace engine {

[[noreturn]] void ThrowMadeOutsideScope(std::string_view service);

// A service that the class of this field leans on: Inject<IPanelService> _panelService; It is looked up at
// its first use, so services may need each other in circles and constructors stay free for real arguments.
template <class T>
class Inject {
public:
    // The id tells apart several instances of one interface; it must be a literal.
    Inject(const char* id = "") : _id(id) {
        if (const Creation* creation = Creation::Around(this)) {
            _scope = creation->InScope;
            _requester = creation->TypeName;
        }
    }
    Inject(const Inject&) = delete;
    Inject& operator=(const Inject&) = delete;

    T& operator*() const { return _service ? *_service : Resolve(); }
    T* operator->() const { return &**this; }

    // None when nobody binds it.
    T* Find() const {
        if (!_service && _scope)
            _service = _scope->template Find<T>(_id);
        return _service;
    }

private:
    T& Resolve() const {
        if (!_scope)
            ThrowMadeOutsideScope(TypeName<T>());
        _service = static_cast<T*>(_scope->GetForField(KeyOf<T>(), _id, TypeName<T>(), _requester));
        return *_service;
    }

    mutable T* _service = nullptr;
    Scope* _scope = nullptr;
    const char* _id;
    std::string_view _requester;
};

}
