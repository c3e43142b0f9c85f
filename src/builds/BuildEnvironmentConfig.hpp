#pragma once

#include "engine/reflection/Describe.hpp"

#include <cstdint>

namespace Builds {

enum class BuildEnvironment : std::int32_t { None, Development, Production, Prototype };
BOOST_DESCRIBE_ENUM(BuildEnvironment, None, Development, Production, Prototype)

// Which environment this build is made for.
struct BuildEnvironmentConfig {
    static constexpr const char* FileName = "builds/BuildEnvironmentConfig";

    Builds::BuildEnvironment BuildEnvironment{};
    bool ShowConfiguration = false;

    bool IsDevelopment() const {
        return BuildEnvironment == Builds::BuildEnvironment::Development || IsPrototype();
    }
    bool IsProduction() const { return BuildEnvironment == Builds::BuildEnvironment::Production; }
    bool IsPrototype() const { return BuildEnvironment == Builds::BuildEnvironment::Prototype; }

    static const BuildEnvironmentConfig& Instance();
};
BOOST_DESCRIBE_STRUCT(BuildEnvironmentConfig, (), (BuildEnvironment, ShowConfiguration))

}
