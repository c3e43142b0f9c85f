#pragma once

#include "engine/reflection/Reflection.hpp"
#include "engine/scene/World.hpp"

namespace engine {

// An object with all below it that stands in a file below content/templates, named by its path without
// extension: "ui/GreenButton". docs/templates.md tells the form. Templates and configurations hold other
// templates this way.
class TemplateHandle {
public:
    TemplateHandle() = default;
    explicit TemplateHandle(std::string address) : _address(std::move(address)) {}

    const std::string& Address() const { return _address; }
    explicit operator bool() const { return !_address.empty(); }

    // A new copy below the parent. Its components take their services from the scope, or from where the
    // parent's do.
    SceneObject& Instantiate(SceneObject& parent, Scope* scope = nullptr) const;
    template <class T>
    T& Instantiate(SceneObject& parent, Scope* scope = nullptr) const {
        SceneObject& object = Instantiate(parent, scope);
        if (T* component = object.GetInChildren<T>())
            return *component;
        object.Destroy();
        ThrowMissing(TypeName<T>());
    }
    // The template itself, to read its fields; it is never active.
    SceneObject& Original() const;

private:
    [[noreturn]] void ThrowMissing(std::string_view component) const;

    std::string _address;
};

template <>
struct TextForm<TemplateHandle> {
    static std::string ToText(const TemplateHandle& handle) { return handle.Address(); }
    static bool FromText(TemplateHandle& handle, std::string_view address) {
        handle = TemplateHandle(std::string(address));
        return true;
    }
    static bool Exists(std::string_view address);
};

// A template that can't be used, with the file and line of the fault.
class TemplateError : public std::runtime_error {
public:
    using std::runtime_error::runtime_error;
};

class Templates {
public:
    static bool Exists(std::string_view address);
    static std::vector<std::string> AllAddresses();
    // Builds the template once and follows every reference. One line a problem: "ui/Shop.json:12: no
    // component ...".
    static std::vector<std::string> Check(std::string_view address);
    // Forgets what was loaded, such as after a change of the content folder.
    static void Clear();
};

}
