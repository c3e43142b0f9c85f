#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/kingdom/IBiomeFactory.hpp"
#include "features/kingdom/IBiomeService.hpp"

namespace Features::Kingdom {

class BiomeFactory final : public engine::Object, public IBiomeFactory {
public:
    engine::Ref<Foundation::Actor> SpawnBiome(const BiomeConfig& config, engine::SceneObject& root) override;
    engine::Ref<Foundation::Actor> SpawnCurrentBiome(engine::SceneObject& root) override {
        return SpawnBiome(*_biomeService->CurrentBiomeConfig().Value(), root);
    }

private:
    engine::Inject<IBiomeService> _biomeService;
};

}
