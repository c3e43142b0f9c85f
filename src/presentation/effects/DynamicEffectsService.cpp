#include "presentation/effects/DynamicEffectsService.hpp"

#include "engine/reflection/JsonText.hpp"
#include "logging/Log.hpp"

namespace Presentation {

using namespace engine;
using Features::GlobalEvents::ContentType;

Task<> DynamicEffectsService::Initialize(ContentType contentType, DynamicEffectsConfig config,
                                         CancellationToken token) {
    token.ThrowIfCancelled();
    const auto [effects, isNew] = _effects.try_emplace(contentType);
    if (!isNew) {
        Log::Gameplay::Warn("Attempty to add exist effects for {0} with {1}", NameOf(contentType),
                            ToJsonText(config));
        co_return;
    }
    for (const auto& [effectName, effect] : config.Effects)
        effects->second.push_back(_effectsService->AddEffect(effect, effectName));
}

void DynamicEffectsService::Cleanup(ContentType contentType) { _effects.erase(contentType); }

}
