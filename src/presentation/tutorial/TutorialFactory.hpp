#pragma once

#include "engine/config/Config.hpp"
#include "engine/tasks/Task.hpp"
#include "foundation/scene/Actor.hpp"
#include "presentation/tutorial/ITutorialFactory.hpp"
#include "presentation/tutorial/TutorialConfig.hpp"

namespace Presentation {

class TutorialFactory final : public engine::Object, public ITutorialFactory {
public:
    engine::Task<> WarmUp(engine::CancellationToken token) override {
        token.ThrowIfCancelled();
        _config->TutorialActor.Original();
        _config->RealTutorialActor.Original();
        co_return;
    }
    Foundation::Actor& SpawnHand(engine::SceneObject& root) override {
        return _config->TutorialActor.Instantiate<Foundation::Actor>(root);
    }
    Foundation::Actor& SpawnRealHand(engine::SceneObject& root) override {
        return _config->RealTutorialActor.Instantiate<Foundation::Actor>(root);
    }

private:
    engine::Config<TutorialConfig> _config;
};

}
