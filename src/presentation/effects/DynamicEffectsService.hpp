#pragma once

#include "presentation/effects/IDynamicEffectsService.hpp"
#include "presentation/effects/IEffectsService.hpp"

namespace Presentation {

class DynamicEffectsService final : public engine::Object, public IDynamicEffectsService {
public:
    engine::Task<> Initialize(Features::GlobalEvents::ContentType contentType, DynamicEffectsConfig config,
                              engine::CancellationToken token) override;
    void Cleanup(Features::GlobalEvents::ContentType contentType) override;

private:
    engine::Inject<IEffectsService> _effectsService;
    std::map<Features::GlobalEvents::ContentType, std::vector<engine::Subscription>> _effects;
};

}
