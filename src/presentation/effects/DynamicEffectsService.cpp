#include "presentation/effects/DynamicEffectsService.hpp"

#include "engine/reflection/JsonText.hpp"
#include "logging/Log.hpp"

namespace Presentation {

using namespace engine;
using Features::GlobalEvents::ContentType;

Task<> DynamicEffectsService::Initialize(ContentType contentType, DynamicEffectsConfig config,
                                         CancellationToken token) {
    token.ThrowIfCancelled();
    const auto [place, isNew] = _configs.try_emplace(contentType, std::move(config));
    if (!isNew) {
        Log::Gameplay::Warn("Attempty to add exist effects for {0} with {1}", NameOf(contentType),
                            ToJsonText(config));
        co_return;
    }
    for (const auto& [effectName, effect] : place->second.Effects)
        _effectsService->AddEffect(effect, effectName);
}

void DynamicEffectsService::Cleanup(ContentType contentType) {
    for (const auto& [effectName, effect] : _configs.at(contentType).Effects)
        _effectsService->RemoveEffect(effectName);
    _configs.erase(contentType);
}

}
