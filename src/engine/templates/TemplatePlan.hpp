#pragma once

#include "engine/reflection/Json.hpp"
#include "engine/templates/ComponentTypes.hpp"

namespace engine {

// What a template's data asks for, with its names looked up and its places worked out: read once, built
// often. It points into the data. What is wrong is told with its place, and the rest stands all the same: a
// template with a fault must not end the game.
class TemplatePlan {
public:
    // The path from the template's root through the raw data, such as {"Children", "2", "Components",
    // "Image"}.
    using Path = std::vector<std::string>;
    using Report = std::function<void(const Path& place, const std::string& problem)>;

    struct RectPlace {
        Vector2 AnchorMin, AnchorMax, Pivot, SizeDelta, AnchoredPosition;
    };
    struct TransformPlace {
        std::optional<Vector3> Position, Angles, Scale;
        BOOST_DESCRIBE_CLASS(TransformPlace, (), (Position, Angles, Scale), (), ())
    };
    struct Field {
        const Member* Target;
        const Json* Value;
    };
    struct PlannedComponent {
        const ComponentType* Type;
        bool IsEnabled = true;
        std::vector<Field> Fields;
    };
    struct PlannedObject {
        std::string Name;
        bool IsActive = true;
        std::optional<RectPlace> Rect;
        TransformPlace Transform;
        std::vector<PlannedComponent> Components;
        std::vector<PlannedObject> Children;
    };

    TemplatePlan(const Json& data, Report report);
    const PlannedObject& Root() const { return _root; }
    void Tell(const Json& part, const std::string& problem) const { Tell(part, {}, problem); }
    void Tell(const Json& part, const Path& below, const std::string& problem) const;
    // The field that a template means: "_claimButton" stands as "ClaimButton".
    static const Member* FindField(const Type* type, std::string_view name);

private:
    PlannedObject ReadObject(const Json& data) const;
    void ReadPlace(const Json& data, PlannedObject& object) const;
    void ReadComponent(std::string_view name, const Json& fields, PlannedObject& object) const;

    const Json& _data;
    Report _report;
    PlannedObject _root;
};

}
