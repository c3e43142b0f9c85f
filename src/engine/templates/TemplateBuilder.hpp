#pragma once

#include "engine/scene/World.hpp"
#include "engine/templates/TemplatePlan.hpp"

namespace engine {

// Makes the objects of a template.
class TemplateBuilder {
public:
    explicit TemplateBuilder(const TemplatePlan& plan, Scope* scope = nullptr) : _plan(plan), _scope(scope) {}
    // Also tells of unknown members and missing assets inside the fields. It takes its time, so only the
    // check of the content asks for it.
    void LookIntoValues() { _looksIntoValues = true; }
    SceneObject& Build(SceneObject& parent);
    // Runs the created hooks of all that was built, parents first.
    static void Adopt(SceneObject& object);

private:
    struct Reference {
        void* Field;
        const Type* OfType;
        SceneObject* From;
        std::string_view Target;
        const Json* Place;
    };

    SceneObject& BuildObject(const TemplatePlan::PlannedObject& plan, SceneObject& parent);
    static void SetPlace(const TemplatePlan::PlannedObject& plan, SceneObject& object);
    void ReadValue(const Json& data, void* value, const Type& type, SceneObject& object);
    void ReportMistakesIn(const Json& data, const Type& type) const;
    void Resolve(const Reference& reference);
    SceneObject* FindTarget(const Reference& reference) const;

    const TemplatePlan& _plan;
    Scope* _scope;
    bool _looksIntoValues = false;
    SceneObject* _root = nullptr;
    std::vector<Reference> _references;
};

}
