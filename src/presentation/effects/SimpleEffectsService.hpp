#pragma once

#include "engine/config/Config.hpp"
#include "engine/tasks/Task.hpp"
#include "engine/templates/Templates.hpp"

namespace Presentation {

struct SimpleEffectsConfig {
    static constexpr const char* FileName = "presentation/SimpleEffectsConfig";

    engine::TemplateHandle PileOfAsh;
};
BOOST_DESCRIBE_STRUCT(SimpleEffectsConfig, (), (PileOfAsh))

// Leaves behind what stays: its copies belong to whoever asks for them.
class ISimpleEffectsService {
public:
    virtual ~ISimpleEffectsService() = default;
    virtual engine::Task<> Warmup(engine::CancellationToken token) = 0;
    // What is left of a destroyed building.
    virtual engine::SceneObject& GetPileOfAsh(engine::SceneObject& root) = 0;
};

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
