#pragma once

#include "engine/config/Config.hpp"
#include "engine/tasks/Task.hpp"
#include "engine/templates/Templates.hpp"
#include "presentation/effects/ISimpleEffectsService.hpp"

namespace Presentation {

struct SimpleEffectsConfig {
    static constexpr const char* FileName = "presentation/SimpleEffectsConfig";

    engine::TemplateHandle PileOfAsh;
};
BOOST_DESCRIBE_STRUCT(SimpleEffectsConfig, (), (PileOfAsh))

class SimpleEffectsService final : public engine::Object, public ISimpleEffectsService {
public:
    engine::Task<> Warmup(engine::CancellationToken token) override {
        token.ThrowIfCancelled();
        _config->PileOfAsh.Original();
        co_return;
    }
    engine::SceneObject& GetPileOfAsh(engine::SceneObject& root) override {
        return _config->PileOfAsh.Instantiate(root);
    }

private:
    engine::Config<SimpleEffectsConfig> _config;
};

}
