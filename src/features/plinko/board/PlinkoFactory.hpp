#pragma once

#include "engine/config/Config.hpp"
#include "engine/templates/Templates.hpp"
#include "features/plinko/board/PlinkoActorType.hpp"

namespace Features::Plinko {

struct PlinkoFactoryConfiguration {
    static constexpr const char* FileName = "plinko/PlinkoFactoryConfiguration";

    std::map<PlinkoActorType, engine::TemplateHandle> Templates;
};
BOOST_DESCRIBE_STRUCT(PlinkoFactoryConfiguration, (), (Templates))

class PlinkoFactory final : public engine::Object {
public:
    // None for a kind without a template.
    engine::SceneObject* Create(engine::SceneObject& root, PlinkoActorType plinkoActorType) const;

private:
    engine::Config<PlinkoFactoryConfiguration> _configuration;
};

}
