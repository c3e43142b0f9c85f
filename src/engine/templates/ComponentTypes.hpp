#pragma once

#include "engine/reflection/Reflection.hpp"
#include "engine/scene/SceneObject.hpp"

namespace engine {

// What templates know of a kind of component.
struct ComponentType {
    std::string_view Name;
    // The fields that a template can set; none for a component that described none.
    const Type* Fields;
    Share<Component> (*Build)(SceneObject& holder);
};

// The kinds of components that templates can name. Each library adds its own before the first template is
// loaded.
class ComponentTypes {
public:
    template <class T>
    static void Add() {
        const Type* fields = nullptr;
        if constexpr (boost::describe::has_describe_members<T>::value)
            fields = &TypeOf<T>();
        Add({TypeName<T>(), fields, [](SceneObject& holder) { return holder.Build<T>(); }});
    }
    template <class First, class Second, class... Others>
    static void Add() {
        Add<First>();
        Add<Second, Others...>();
    }
    static const ComponentType* Find(std::string_view name);
    static std::vector<std::string_view> Names();

private:
    static void Add(const ComponentType& type);
};

}
