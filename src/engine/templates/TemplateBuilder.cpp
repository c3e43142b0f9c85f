#include "engine/templates/TemplateBuilder.hpp"

#include "engine/templates/ComponentTypes.hpp"

#include <unordered_map>

namespace engine {

namespace {

using Path = TemplateBuilder::Path;

// The way from data to one of its parts. Faults are rare, so it is only looked for when one is told.
bool FindPlace(const Json& data, const Json& part, Path& place) {
    if (&data == &part)
        return true;
    if (data.is_structured())
        for (const auto& [key, value] : data.items()) {
            place.push_back(key);
            if (FindPlace(value, part, place))
                return true;
            place.pop_back();
        }
    return false;
}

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
        const Vector2 point{float(index % 3) / 2, float(index / 3) / 2};
        return {point, point};
    }
    if (anchor == Anchor::Stretch)
        return {{0, 0}, {1, 1}};
    const float across = float((index - int(Anchor::StretchBottom)) % 3) / 2;
    return anchor <= Anchor::StretchTop ? Anchors{{0, across}, {1, across}}
                                        : Anchors{{across, 0}, {across, 1}};
}

// The place of an object with a rectangle, as templates write it.
struct RectFields {
    std::optional<Anchor> Anchor;
    std::optional<Vector2> AnchorMin, AnchorMax;
    std::optional<Vector2> Pivot;
    std::optional<Vector2> Position;
    std::optional<Vector2> Size;
    std::optional<Vector4> Margins; // left, top, right, bottom: distances inwards from the anchors
};
BOOST_DESCRIBE_STRUCT(RectFields, (), (Anchor, AnchorMin, AnchorMax, Pivot, Position, Size, Margins))

void SetRect(const RectFields& fields, RectTransform& rect) {
    const Anchors anchors = PointsOf(fields.Anchor.value_or(Anchor::Center));
    rect.SetAnchors(fields.AnchorMin.value_or(anchors.Min), fields.AnchorMax.value_or(anchors.Max));
    rect.SetPivot(fields.Pivot.value_or(Vector2{0.5f, 0.5f}));
    const bool isStretched = rect.AnchorMin() != rect.AnchorMax();
    rect.SetSizeDelta(fields.Size.value_or(isStretched ? Vector2{} : Vector2{100, 100}));
    rect.SetAnchoredPosition(fields.Position.value_or(Vector2{}));
    if (fields.Margins) {
        if (rect.AnchorMin().x != rect.AnchorMax().x) {
            rect.SetOffsetMin({fields.Margins->x, rect.OffsetMin().y});
            rect.SetOffsetMax({-fields.Margins->z, rect.OffsetMax().y});
        }
        if (rect.AnchorMin().y != rect.AnchorMax().y) {
            rect.SetOffsetMin({rect.OffsetMin().x, fields.Margins->w});
            rect.SetOffsetMax({rect.OffsetMax().x, -fields.Margins->y});
        }
    }
}

struct TransformFields {
    std::optional<Vector3> Position;
    std::optional<Vector3> Angles;
    std::optional<Vector3> Scale;
};
BOOST_DESCRIBE_STRUCT(TransformFields, (), (Position, Angles, Scale))

// Whether a value can hold references into the scene, at any depth.
bool HoldsReferences(const Type& type) {
    static std::unordered_map<TypeKey, bool> known;
    if (const auto place = known.find(type.Key); place != known.end())
        return place->second;
    known[type.Key] = false; // a record may hold itself in a list
    bool holds = type.Kind == Type::Kinds::Reference;
    for (const Member& member : type.Members)
        holds |= HoldsReferences(*member.OfType());
    if (type.Element)
        holds |= HoldsReferences(*type.Element());
    return known[type.Key] = holds;
}

// "_claimButton" stands as "ClaimButton" in a template.
bool IsNamed(std::string_view field, std::string_view name) {
    if (!field.starts_with('_'))
        return field == name;
    return !name.empty() && field.size() == name.size() + 1 && name[0] == char(std::toupper(field[1])) &&
           field.substr(2) == name.substr(1);
}

const Member* FindField(const Type* type, std::string_view name) {
    if (type)
        for (const Member& member : type->Members)
            if (IsNamed(member.Name, name))
                return &member;
    return nullptr;
}

}

SceneObject& TemplateBuilder::Build(const Json& data, SceneObject& parent) {
    _data = &data;
    SceneObject& object = BuildObject(data, parent);
    for (const Reference& reference : std::exchange(_references, {}))
        Resolve(reference);
    return object;
}

void TemplateBuilder::Tell(const Json& part, const std::string& problem) const {
    Path place;
    FindPlace(*_data, part, place);
    _report(place, problem);
}

void TemplateBuilder::Adopt(SceneObject& object) {
    for (const auto& component : std::vector(object.Components()))
        object.Adopt(component);
    for (const auto& child : std::vector(object.Children()))
        Adopt(*child);
}

SceneObject& TemplateBuilder::BuildObject(const Json& data, SceneObject& parent) {
    World& world = parent.GetWorld();
    const std::string name = data.value("Name", "Object");
    SceneObject& object =
        data.contains("Rect") ? world.CreateRect(name, parent, _scope) : world.Create(name, parent, _scope);
    if (!_root)
        _root = &object;
    object.SetActive(data.value("Active", true));
    SetPlace(data, object);
    if (const auto components = data.find("Components"); components != data.end())
        for (const auto& [type, fields] : components->items())
            BuildComponent(type, fields, object);
    if (const auto children = data.find("Children"); children != data.end())
        for (const Json& child : *children)
            BuildObject(child, object);
    return object;
}

void TemplateBuilder::SetPlace(const Json& data, SceneObject& object) {
    try {
        if (const auto rect = data.find("Rect"); rect != data.end())
            SetRect(FromJson<RectFields>(*rect), *object.Rect());
        if (const auto transform = data.find("Transform"); transform != data.end()) {
            const auto fields = FromJson<TransformFields>(*transform);
            if (fields.Position)
                object.GetTransform().SetLocalPosition(*fields.Position);
            if (fields.Angles)
                object.GetTransform().SetLocalAngles(*fields.Angles);
            if (fields.Scale)
                object.GetTransform().SetLocalScale(*fields.Scale);
        }
    } catch (const std::exception& error) {
        Tell(data.at(data.contains("Rect") ? "Rect" : "Transform"), error.what());
    }
}

void TemplateBuilder::BuildComponent(std::string_view name, const Json& fields, SceneObject& object) {
    const ComponentType* type = ComponentTypes::Find(name);
    if (!type)
        return Tell(fields, "no component is called " + std::string(name));
    const Share<Component> component = type->Build(object);
    if (!fields.is_object())
        return Tell(fields, "the fields of a component stand in braces");
    for (const auto& [field, value] : fields.items()) {
        if (field == "Enabled") {
            bool isEnabled = true;
            ReadValue(value, &isEnabled, TypeOf<bool>(), object);
            component->SetEnabled(isEnabled);
        } else if (const Member* member = FindField(type->Fields, field))
            ReadValue(value, member->In(dynamic_cast<void*>(component.Get())), *member->OfType(), object);
        else
            Tell(value, std::string(name) + " has no field " + field);
    }
}

void TemplateBuilder::ReadValue(const Json& data, void* value, const Type& type, SceneObject& object) {
    using Kinds = Type::Kinds;
    try {
        if (!HoldsReferences(type)) {
            ReadJson(data, value, type);
            return ReportMistakesIn(data, type);
        }
        switch (type.Kind) {
        case Kinds::Reference:
            _references.push_back({value, &type, &object, data.get<std::string>(), &data});
            break;
        case Kinds::Record:
            for (const auto& [name, field] : data.items())
                if (const Member* member = FindField(&type, name))
                    ReadValue(field, member->In(value), *member->OfType(), object);
                else
                    Tell(field, std::string(type.Name) + " has no field " + name);
            break;
        case Kinds::List:
            type.Clear(value);
            for (std::size_t index = 0; index < data.size(); ++index)
                type.Append(value);
            for (std::size_t index = 0; index < data.size(); ++index)
                ReadValue(data[index], type.At(value, index), *type.Element(), object);
            break;
        case Kinds::Map:
            type.Clear(value);
            for (const auto& [key, element] :
                 data.items()) // all keys first: a new one may move the others' values
                PlaceInMap(value, type, key);
            for (const auto& [key, element] : data.items())
                if (void* entry = PlaceInMap(value, type, key))
                    ReadValue(element, entry, *type.Element(), object);
                else
                    Tell(element, key + " is no " + std::string(type.MapKey()->Name));
            break;
        default:
            Tell(data, "references can't stand here");
        }
    } catch (const std::exception& error) {
        Tell(data, error.what());
    }
}

void TemplateBuilder::ReportMistakesIn(const Json& data, const Type& type) const {
    if (!_looksIntoValues)
        return;
    const auto report = [&](const JsonMistake& mistake, const char* what) {
        Path full;
        FindPlace(*_data, data, full);
        full.insert(full.end(), mistake.Place.begin(), mistake.Place.end());
        _report(full, what + mistake.Name);
    };
    for (const JsonMistake& unknown : UnknownMembers(data, type))
        report(unknown, "there is no member ");
    for (const JsonMistake& missing : MissingAssets(data, type))
        report(missing, "there is no asset ");
}

SceneObject* TemplateBuilder::FindTarget(const Reference& reference) const {
    std::string_view path = reference.Target;
    SceneObject* target = reference.From;
    if (path.starts_with('/')) {
        target = _root;
        path.remove_prefix(1);
    }
    while (target && !path.empty()) {
        const auto slash = path.find('/');
        const std::string_view part = path.substr(0, slash);
        path = slash == std::string_view::npos ? std::string_view() : path.substr(slash + 1);
        if (part == "..")
            target = target == _root ? nullptr : target->Parent();
        else if (part != ".")
            target = target->Child(part);
    }
    return target;
}

void TemplateBuilder::Resolve(const Reference& reference) {
    SceneObject* target = FindTarget(reference);
    if (!target)
        return Tell(*reference.Place, "there is no object " + reference.Target);
    if (reference.OfType->SetReference(reference.Field, target))
        return;
    for (const auto& component : target->Components())
        if (reference.OfType->SetReference(reference.Field, component.Get()))
            return;
    Tell(*reference.Place, reference.Target + " is no " + std::string(reference.OfType->Name));
}

}
