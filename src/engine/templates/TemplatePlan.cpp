/*
 * Reads a template's JSON into a plan that TemplateBuilder builds from. ReadObject calls itself
 * for each child and has ReadPlace and ReadComponent fill in the rest. Fields aren't converted
 * here: the plan keeps pointers to their JSON values, so the data must stay unchanged as long as
 * the plan is used. Tell, which the builder uses too, finds the way to a faulty part and reports
 * it.
 */
#include "engine/templates/TemplatePlan.hpp"

namespace engine {

namespace {

using Path = TemplatePlan::Path;

// The way from data to one of its parts. Faults are rare, so it is only looked for when one is told.
bool FindPlace(const Json& data, const Json& part, Path& place) {
    // Compared by address, since equal values may stand in many places. A copy of a part would
    // never be found.
    if (&data == &part)
        return true;
    if (data.is_structured())
        for (const auto& [key, value] : data.items()) {
            // Taken back below when this branch doesn't hold the part, so a failed search leaves
            // place as it was. In a list the key is the index, as in Children, 0, Name.
            place.push_back(key);
            if (FindPlace(value, part, place))
                return true;
            place.pop_back();
        }
    return false;
}

// PointsOf calculates with this order: nine points row by row from the bottom left, three that
// stretch across, three that stretch upwards, then Stretch.
enum class Anchor {
    BottomLeft,
    Bottom,
    BottomRight,
    Left,
    Center,
    Right,
    TopLeft,
    Top,
    TopRight,
    StretchBottom,
    StretchMiddle,
    StretchTop,
    StretchLeft,
    StretchCenter,
    StretchRight,
    Stretch
};
DESCRIBE_LONG_ENUM(Anchor, BottomLeft, Bottom, BottomRight, Left, Center, Right, TopLeft, Top, TopRight,
                   StretchBottom, StretchMiddle, StretchTop, StretchLeft, StretchCenter, StretchRight,
                   Stretch)

struct Anchors {
    Vector2 Min, Max;
};
Anchors PointsOf(Anchor anchor) {
    const auto index = int(anchor);
    if (anchor <= Anchor::TopRight) {
        // Right is 5: 5 % 3 = 2 gives x = 1, and 5 / 3 = 1 gives y = 0.5.
        const Vector2 point{float(index % 3) / 2, float(index / 3) / 2};
        return {point, point};
    }
    if (anchor == Anchor::Stretch)
        return {{0, 0}, {1, 1}};
    // StretchRight is 14: (14 - 9) % 3 = 2 gives 1, so it runs from {1, 0} to {1, 1}.
    const float across = float((index - int(Anchor::StretchBottom)) % 3) / 2;
    return anchor <= Anchor::StretchTop ? Anchors{{0, across}, {1, across}}
                                        : Anchors{{across, 0}, {across, 1}};
}

// The place of an object with a rectangle, as templates write it.
struct RectFields {
    // Empty means not given, which PlaceOf must tell from zero.
    std::optional<Anchor> Anchor;
    std::optional<Vector2> AnchorMin, AnchorMax;
    std::optional<Vector2> Pivot;
    std::optional<Vector2> Position;
    std::optional<Vector2> Size;
    std::optional<Vector4> Margins; // left, top, right, bottom: distances inwards from the anchors
};
BOOST_DESCRIBE_STRUCT(RectFields, (), (Anchor, AnchorMin, AnchorMax, Pivot, Position, Size, Margins))

TemplatePlan::RectPlace PlaceOf(const RectFields& fields) {
    // AnchorMin and AnchorMax, where given, each go before the named anchor's point.
    const Anchors anchors = PointsOf(fields.Anchor.value_or(Anchor::Center));
    TemplatePlan::RectPlace place{fields.AnchorMin.value_or(anchors.Min),
                                  fields.AnchorMax.value_or(anchors.Max),
                                  fields.Pivot.value_or(Vector2{0.5f, 0.5f}),
                                  {},
                                  fields.Position.value_or(Vector2{})};
    const bool isStretched = place.AnchorMin != place.AnchorMax;
    // The size counts on top of the span between the anchors, so zero fills a stretched object's
    // span exactly.
    place.SizeDelta = fields.Size.value_or(isStretched ? Vector2{} : Vector2{100, 100});
    // Margins replace size and position, but only in a direction where the anchors differ. Left 10
    // and right 30 with pivot 0.5 give a size of -40 and a position of 10 - 40 * 0.5 = -10:
    // between anchors 200 apart the object is 160 wide and starts at 10.
    const auto stretch = [&](float Vector2::*side, float lower, float upper) {
        if (place.AnchorMin.*side == place.AnchorMax.*side)
            return;
        place.SizeDelta.*side = -lower - upper;
        place.AnchoredPosition.*side = lower + place.SizeDelta.*side * place.Pivot.*side;
    };
    if (fields.Margins) {
        stretch(&Vector2::x, fields.Margins->x, fields.Margins->z);
        // Bottom comes before top here, because y grows upwards.
        stretch(&Vector2::y, fields.Margins->w, fields.Margins->y);
    }
    return place;
}

// A field "_speed" answers to "Speed" but not to "speed"; one without the underscore must match
// exactly. The check for an empty name protects name[0] when the field is just "_".
bool IsNamed(std::string_view field, std::string_view name) {
    if (!field.starts_with('_'))
        return field == name;
    return !name.empty() && field.size() == name.size() + 1 && name[0] == char(std::toupper(field[1])) &&
           field.substr(2) == name.substr(1);
}

}

// ReadObject may already call Tell, so _data and _report must be declared before _root.
TemplatePlan::TemplatePlan(const Json& data, Report report)
    : _data(data),
      _report(std::move(report)),
      _root(ReadObject(data)) {}

// A null type, from a component that described no fields, has no match.
const Member* TemplatePlan::FindField(const Type* type, std::string_view name) {
    if (type)
        for (const Member& member : type->Members)
            if (IsNamed(member.Name, name))
                return &member;
    return nullptr;
}

void TemplatePlan::Tell(const Json& part, const Path& below, const std::string& problem) const {
    Path place;
    FindPlace(_data, part, place);
    place.insert(place.end(), below.begin(), below.end());
    _report(place, problem);
}

TemplatePlan::PlannedObject TemplatePlan::ReadObject(const Json& data) const {
    PlannedObject object{.Name = data.value("Name", "Object"), .IsActive = data.value("Active", true)};
    ReadPlace(data, object);
    if (const auto components = data.find("Components"); components != data.end())
        for (const auto& [type, fields] : components->items())
            ReadComponent(type, fields, object);
    if (const auto children = data.find("Children"); children != data.end())
        for (const Json& child : *children)
            object.Children.push_back(ReadObject(child));
    return object;
}

void TemplatePlan::ReadPlace(const Json& data, PlannedObject& object) const {
    try {
        if (const auto rect = data.find("Rect"); rect != data.end()) {
            object.Rect = PlaceOf({}); // also when the data can't be read
            object.Rect = PlaceOf(FromJson<RectFields>(*rect));
        }
        if (const auto transform = data.find("Transform"); transform != data.end())
            object.Transform = FromJson<TransformPlace>(*transform);
    } catch (const std::exception& error) {
        Tell(data.at(data.contains("Rect") ? "Rect" : "Transform"), error.what());
    }
}

void TemplatePlan::ReadComponent(std::string_view name, const Json& fields, PlannedObject& object) const {
    const ComponentType* type = ComponentTypes::Find(name);
    if (!type)
        return Tell(fields, "no component is called " + std::string(name));
    // Added before its fields are checked, so a component with faulty fields is still built, with
    // its own defaults for them.
    PlannedComponent& component = object.Components.emplace_back(type);
    if (!fields.is_object())
        return Tell(fields, "the fields of a component stand in braces");
    for (const auto& [field, value] : fields.items()) {
        // Enabled belongs to the component as a whole and is never looked up among its fields.
        if (field == "Enabled" && value.is_boolean())
            component.IsEnabled = value.get<bool>();
        else if (field == "Enabled")
            Tell(value, "Enabled is true or false");
        else if (const Member* member = FindField(type->Fields, field))
            component.Fields.push_back({member, &value});
        else
            Tell(value, std::string(name) + " has no field " + field);
    }
}

}
