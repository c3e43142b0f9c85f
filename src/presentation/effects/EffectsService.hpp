#pragma once

#include "boot/camera/ICameraService.hpp"
#include "engine/base/Endings.hpp"
#include "engine/config/Config.hpp"
#include "engine/scene/World.hpp"
#include "presentation/effects/EffectsConfig.hpp"
#include "presentation/effects/IEffectsService.hpp"

namespace Presentation {

class EffectsService final : public engine::Object, public IEffectsService {
public:
    engine::Ref<EffectPlayer> GetEffect(EffectName effectName) override;
    engine::Task<> PlayConfettiOnBordersOfScreen(engine::CancellationToken token, bool isOnce) override;
    engine::Subscription AddEffect(engine::TemplateHandle effectPlayer, EffectName effectName) override;
    void RemoveEffect(EffectName effectName) override;
    engine::Task<> WarmUp(engine::CancellationToken token) override;

private:
    using Pool = std::unique_ptr<Foundation::IObjectPool<EffectPlayer>>;

    Pool& AddEffectToPool(engine::TemplateHandle effect, EffectName effectName, int defaultCount);

    engine::Inject<engine::World> _world;
    engine::Inject<Boot::ICameraService> _cameraService;
    engine::Config<EffectsConfig> _config;
    std::map<EffectName, Pool> _effectsPool;
    engine::Endings _added;
};

}
