/*
 * Turns a plan into live objects in two passes. BuildObject makes an object, its components with
 * their fields and then its children, while ReadValue only notes each reference it meets. Build
 * resolves these once the whole tree stands, so a field may name an object that is made after its
 * own. Problems found in values are told through the plan, and the building goes on.
 */
#include "engine/templates/TemplateBuilder.hpp"

#include <unordered_map>

namespace engine {

namespace {

// Whether a value can hold references into the scene, at any depth.
bool HoldsReferences(const Type& type) {
    // A plain value: its kind alone decides, so it needs no place in the cache.
    if (type.Members.empty() && !type.Element)
        return type.Kind == Type::Kinds::Reference;
    static std::unordered_map<TypeKey, bool> known;
    if (const auto place = known.find(type.Key); place != known.end())
        return place->second;
    known[type.Key] = false; // a record may hold itself in a list
    bool holds = false;
    for (const Member& member : type.Members)
        holds |= HoldsReferences(*member.OfType());
    if (type.Element)
        holds |= HoldsReferences(*type.Element());
    return known[type.Key] = holds;
}

}

SceneObject& TemplateBuilder::Build(SceneObject& parent) {
    SceneObject& object = BuildObject(_plan.Root(), parent);
    for (const Reference& reference : std::exchange(_references, {}))
        Resolve(reference);
    return object;
}

void TemplateBuilder::Adopt(SceneObject& object) {
    // Both loops walk copies, so they stay valid when a hook adds or removes components or
    // children.
    for (const auto& component : std::vector(object.Components()))
        object.Adopt(component);
    for (const auto& child : std::vector(object.Children()))
        Adopt(*child);
}

SceneObject& TemplateBuilder::BuildObject(const TemplatePlan::PlannedObject& plan, SceneObject& parent) {
    World& world = parent.GetWorld();
    SceneObject& object =
        plan.Rect ? world.CreateRect(plan.Name, parent, _scope) : world.Create(plan.Name, parent, _scope);
    // Parents are made before their children, so the first object is the template's root.
    // FindTarget starts paths with a leading slash here and lets none climb above it.
    if (!_root)
        _root = &object;
    object.SetActive(plan.IsActive);
    SetPlace(plan, object);
    for (const TemplatePlan::PlannedComponent& planned : plan.Components) {
        const Share<Component> component = planned.Type->Build(object);
        component->SetEnabled(planned.IsEnabled);
        // Get() gives the Component part, but the members are found from the start of the whole
        // object. The cast to void* yields that address, also where Component isn't the first
        // base.
        void* fields = dynamic_cast<void*>(component.Get());
        for (const auto& [member, value] : planned.Fields)
            ReadValue(*value, member->In(fields), *member->OfType(), object);
    }
    for (const TemplatePlan::PlannedObject& child : plan.Children)
        BuildObject(child, object);
    return object;
}

void TemplateBuilder::SetPlace(const TemplatePlan::PlannedObject& plan, SceneObject& object) {
    if (plan.Rect) {
        object.Rect()->SetAnchors(plan.Rect->AnchorMin, plan.Rect->AnchorMax);
        object.Rect()->SetPivot(plan.Rect->Pivot);
        object.Rect()->SetSizeDelta(plan.Rect->SizeDelta);
        object.Rect()->SetAnchoredPosition(plan.Rect->AnchoredPosition);
    }
    // Only what the template gives is set; the rest stays as the new object has it.
    if (plan.Transform.Position)
        object.GetTransform().SetLocalPosition(*plan.Transform.Position);
    if (plan.Transform.Angles)
        object.GetTransform().SetLocalAngles(*plan.Transform.Angles);
    if (plan.Transform.Scale)
        object.GetTransform().SetLocalScale(*plan.Transform.Scale);
}

// A value without references is read in one go; others are taken apart until each reference stands
// alone. Each call catches its own errors, so a fault costs one part only: in a list of three
// references whose second is a number, get_ref throws for the second, and the first and third are
// still noted.
void TemplateBuilder::ReadValue(const Json& data, void* value, const Type& type, SceneObject& object) {
    using Kinds = Type::Kinds;
    try {
        if (!HoldsReferences(type)) {
            ReadJson(data, value, type);
            return ReportMistakesIn(data, type);
        }
        switch (type.Kind) {
        case Kinds::Reference:
            // Only addresses are kept, of the field as well as of the text in the plan's data, so
            // neither may move or go before Resolve has run.
            _references.push_back({value, &type, &object, data.get_ref<const std::string&>(), &data});
            break;
        case Kinds::Record:
            for (const auto& [name, field] : data.items())
                if (const Member* member = TemplatePlan::FindField(&type, name))
                    ReadValue(field, member->In(value), *member->OfType(), object);
                else
                    _plan.Tell(field, std::string(type.Name) + " has no field " + name);
            break;
        case Kinds::List:
            type.Clear(value);
            // The list gets its full length before any element is read: an append may move the
            // earlier elements, and _references may already point into them.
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
            // The keys are in the map by now, so this finds their places again; null means that
            // the text can't be read as a key.
            for (const auto& [key, element] : data.items())
                if (void* entry = PlaceInMap(value, type, key))
                    ReadValue(element, entry, *type.Element(), object);
                else
                    _plan.Tell(element, key + " is no " + std::string(type.MapKey()->Name));
            break;
        default:
            _plan.Tell(data, "references can't stand here");
        }
    } catch (const std::exception& error) {
        _plan.Tell(data, error.what());
    }
}

void TemplateBuilder::ReportMistakesIn(const Json& data, const Type& type) const {
    if (!_looksIntoValues)
        return;
    // A mistake's place counts from data, so Tell puts it behind the way that leads to data.
    for (const JsonMistake& unknown : UnknownMembers(data, type))
        _plan.Tell(data, unknown.Place, "there is no member " + unknown.Name);
    for (const JsonMistake& missing : MissingAssets(data, type))
        _plan.Tell(data, missing.Place, "there is no asset " + missing.Name);
}

// Walks the path part by part. From the root, "Panel/../Title" goes to Panel, back to the root and
// on to Title. An empty path is the object that holds the field, "/" is the root. A missing child
// or a step above the root gives null, which ends the walk.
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
        return _plan.Tell(*reference.Place, "there is no object " + std::string(reference.Target));
    // The object itself is tried first, then its components in their order; the first that the
    // field's type accepts is taken, so of two fitting components the earlier one wins.
    if (reference.OfType->SetReference(reference.Field, target))
        return;
    for (const auto& component : target->Components())
        if (reference.OfType->SetReference(reference.Field, component.Get()))
            return;
    _plan.Tell(*reference.Place,
               std::string(reference.Target) + " is no " + std::string(reference.OfType->Name));
}

}
