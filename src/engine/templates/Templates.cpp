#include "engine/templates/Templates.hpp"

#include "engine/base/DebugLog.hpp"
#include "engine/reflection/JsonLines.hpp"
#include "engine/storage/Files.hpp"
#include "engine/templates/TemplateBuilder.hpp"

#include <algorithm>
#include <map>
#include <set>

namespace engine {

namespace {

using Path = TemplatePlan::Path;

std::filesystem::path Folder() { return ContentFolder() / "templates"; }

std::filesystem::path FileOf(std::string_view address) { return ContentFile("templates", address, ".json"); }

struct LoadedTemplate {
    std::string Text;
    Json Data; // with all that it builds on
    std::optional<TemplatePlan> Plan;
    std::set<std::string> ToldProblems;
    Share<World> OriginalWorld;
    SceneObject* Original = nullptr;
};

std::map<std::string, LoadedTemplate, std::less<>>& Loaded() {
    static auto* loaded = new std::map<std::string, LoadedTemplate, std::less<>>;
    return *loaded;
}

LoadedTemplate& Load(std::string_view address);

Json* FindChild(Json& children, const Json& name) {
    for (Json& child : children)
        if (child.value("Name", Json()) == name)
            return &child;
    return nullptr;
}

// Lays the changes over the base: members one by one, children by their names; anything else is replaced.
void Merge(Json& base, const Json& changes) {
    for (const auto& [name, value] : changes.items()) {
        if (name == "Children" && base.contains(name)) {
            Json& children = base[name];
            for (const Json& change : value) {
                Json* child = FindChild(children, change.value("Name", Json()));
                if (child && change.value("Remove", false))
                    children.erase(children.begin() + (child - &children[0]));
                else if (child)
                    Merge(*child, change);
                else
                    children.push_back(change);
            }
        } else if (value.is_object() && base.contains(name) && base[name].is_object())
            Merge(base[name], value);
        else
            base[name] = value;
    }
}

// Puts the template that an object builds on below its own data, here and for its children.
void Expand(Json& data, int depth = 0) {
    if (depth > 64)
        throw TemplateError("templates build on each other in a circle");
    if (const auto base = data.find("Base"); base != data.end()) {
        Json expanded = Load(base->get<std::string>()).Data;
        data.erase("Base");
        Merge(expanded, data);
        data = std::move(expanded);
    }
    if (const auto children = data.find("Children"); children != data.end())
        for (Json& child : *children)
            Expand(child, depth + 1);
}

LoadedTemplate& Load(std::string_view address) {
    auto& loaded = Loaded();
    if (const auto place = loaded.find(address); place != loaded.end()) {
        if (place->second.Data.is_null())
            throw TemplateError(std::string(address) + " builds on itself");
        return place->second;
    }
    const std::string key(address);
    const auto text = ReadFile(FileOf(address));
    if (!text)
        throw TemplateError("there is no template " + key);
    LoadedTemplate& entry = loaded[key];
    entry.Text = *text;
    try {
        Json data = ParseJson(*text);
        if (!data.contains("Name"))
            data["Name"] = std::filesystem::path(key).filename().string();
        Expand(data);
        entry.Data = std::move(data);
    } catch (const std::exception& error) {
        loaded.erase(key);
        throw TemplateError(key + ".json: " + error.what());
    }
    return entry;
}

// The place in the file as it was written: children are found by name, since a base may have put others
// before them.
Path WrittenPath(const LoadedTemplate& entry, const Path& place) {
    Path written;
    const Json raw = ParseJson(entry.Text);
    const Json* merged = &entry.Data;
    const Json* node = &raw;
    for (const std::string& part : place) {
        const bool isIndex = merged->is_array();
        const Json& next = isIndex ? (*merged)[std::stoul(part)] : (*merged)[part];
        std::string name = part;
        if (isIndex && node && node->is_array() && next.is_object() && next.contains("Name")) {
            const auto child = std::ranges::find_if(
                *node, [&](const Json& each) { return each.value("Name", Json()) == next["Name"]; });
            if (child == node->end())
                break;
            name = std::to_string(child - node->begin());
        }
        written.push_back(name);
        merged = &next;
        if (isIndex)
            node = &(*node)[std::stoul(name)];
        else if (node->is_object() && node->contains(name))
            node = &(*node)[name];
        else
            break;
    }
    return written;
}

std::string Located(std::string_view address, const LoadedTemplate& entry, const Path& place,
                    const std::string& problem) {
    return std::string(address) + ".json:" + std::to_string(LineOf(entry.Text, WrittenPath(entry, place))) +
           ": " + problem;
}

const TemplatePlan& PlanOf(std::string_view address) {
    LoadedTemplate& entry = Load(address);
    if (!entry.Plan)
        entry.Plan.emplace(entry.Data, [&entry, address = std::string(address)](const Path& place,
                                                                                const std::string& problem) {
            const std::string line = Located(address, entry, place, problem);
            if (entry.ToldProblems.insert(line).second)
                DebugLog::Error(line);
        });
    return *entry.Plan;
}

}

SceneObject& TemplateHandle::Instantiate(SceneObject& parent, Scope* scope) const {
    SceneObject& object = TemplateBuilder(PlanOf(_address), scope).Build(parent);
    TemplateBuilder::Adopt(object);
    return object;
}

SceneObject& TemplateHandle::Original() const {
    LoadedTemplate& entry = Load(_address);
    if (!entry.Original) {
        entry.OriginalWorld = Make<World>(FrameLoop::Current());
        entry.OriginalWorld->Root().SetActive(false);
        entry.Original = &TemplateBuilder(PlanOf(_address)).Build(entry.OriginalWorld->Root());
    }
    return *entry.Original;
}

void TemplateHandle::ThrowMissing(std::string_view component) const {
    throw TemplateError("the template " + _address + " has no " + std::string(component));
}

bool Templates::Exists(std::string_view address) { return std::filesystem::exists(FileOf(address)); }

bool TextForm<TemplateHandle>::Exists(std::string_view address) { return Templates::Exists(address); }

std::vector<std::string> Templates::AllAddresses() {
    std::vector<std::string> addresses;
    if (std::filesystem::exists(Folder()))
        for (const auto& file : std::filesystem::recursive_directory_iterator(Folder()))
            if (file.path().extension() == ".json")
                addresses.push_back(file.path().lexically_relative(Folder()).replace_extension().string());
    std::ranges::sort(addresses);
    return addresses;
}

std::vector<std::string> Templates::Check(std::string_view address) {
    std::vector<std::string> problems;
    try {
        const LoadedTemplate& entry = Load(address);
        const auto world = Make<World>(FrameLoop::Current());
        world->Root().SetActive(false);
        const TemplatePlan plan(entry.Data, [&](const Path& place, const std::string& problem) {
            problems.push_back(Located(address, entry, place, problem));
        });
        TemplateBuilder builder(plan);
        builder.LookIntoValues();
        builder.Build(world->Root());
    } catch (const std::exception& error) {
        problems.emplace_back(error.what());
    }
    return problems;
}

void Templates::Clear() { Loaded().clear(); }

}
