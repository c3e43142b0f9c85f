#pragma once

#include "engine/reflection/Json.hpp"
#include "engine/scene/World.hpp"

namespace engine {

// Makes objects from a template's data. What is wrong in it is told with its place, and the rest is built all
// the same: a template with a fault must not end the game.
class TemplateBuilder {
public:
    // The path from the template's root through the raw data, such as {"Children", "2", "Components",
    // "Image"}.
    using Path = std::vector<std::string>;
    using Report = std::function<void(const Path& place, const std::string& problem)>;

    TemplateBuilder(Scope* scope, Report report) : _scope(scope), _report(std::move(report)) {}
    // Also tells of unknown members and missing assets inside the fields. It takes its time, so only the
    // check of the content asks for it.
    void LookIntoValues() { _looksIntoValues = true; }
    SceneObject& Build(const Json& data, SceneObject& parent);
    // Runs the created hooks of all that was built, parents first.
    void Adopt(SceneObject& object);

private:
    struct Reference {
        void* Field;
        const Type* OfType;
        SceneObject* From;
        std::string Target;
        const Json* Place;
    };

    SceneObject& BuildObject(const Json& data, SceneObject& parent);
    void SetPlace(const Json& data, SceneObject& object);
    void BuildComponent(std::string_view name, const Json& fields, SceneObject& object);
    void ReadValue(const Json& data, void* value, const Type& type, SceneObject& object);
    void ReportMistakesIn(const Json& data, const Type& type) const;
    void Resolve(const Reference& reference);
    void Tell(const Json& part, const std::string& problem) const;
    SceneObject* FindTarget(const Reference& reference) const;

    Scope* _scope;
    Report _report;
    bool _looksIntoValues = false;
    const Json* _data = nullptr;
    SceneObject* _root = nullptr;
    std::vector<Reference> _references;
};

}
