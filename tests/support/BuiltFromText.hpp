/*
 * Builds an object from JSON text under a parent, by way of the engine's template plan and
 * builder.
 */
#pragma once

#include "engine/templates/TemplateBuilder.hpp"

#include <gtest/gtest.h>

// An object as a template would describe it.
inline engine::SceneObject& BuiltFromText(std::string_view text, engine::SceneObject& parent,
                                          engine::Scope& scope) {
    const engine::Json data = engine::ParseJson(text);
    // Problems in the text fail the running test without stopping it.
    const engine::TemplatePlan plan(
        data, [](const auto&, const std::string& problem) { ADD_FAILURE() << problem; });
    engine::SceneObject& object = engine::TemplateBuilder(plan, &scope).Build(parent);
    engine::TemplateBuilder::Adopt(object);
    return object;
}
