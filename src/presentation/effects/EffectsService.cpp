#include "presentation/effects/EffectsService.hpp"

#include "foundation/scene/ObjectPool.hpp"
#include "logging/Log.hpp"

namespace Presentation {

using namespace engine;

Task<> EffectsService::WarmUp(CancellationToken token) {
    token.ThrowIfCancelled();
    for (const auto& [effectName, effect] : _config->Effects)
        if (!_effectsPool.contains(effectName))
            AddEffectToPool(effect, effectName, 1);
    co_return;
}

EffectsService::Pool& EffectsService::AddEffectToPool(TemplateHandle effect, EffectName effectName,
                                                      int defaultCount) {
    Pool& pool = _effectsPool[effectName];
    pool = std::make_unique<Foundation::ObjectPool<EffectPlayer>>(std::move(effect), defaultCount);
    pool->InitRoot(_world->Root());
    pool->WarmUp();
    return pool;
}

Ref<EffectPlayer> EffectsService::GetEffect(EffectName effectName) {
    if (const auto pool = _effectsPool.find(effectName); pool != _effectsPool.end())
        return pool->second->Get();
    const auto effect = _config->Effects.find(effectName);
    return effect == _config->Effects.end() ? Ref<EffectPlayer>()
                                            : AddEffectToPool(effect->second, effectName, 3)->Get();
}

Subscription EffectsService::AddEffect(TemplateHandle effectPlayer, EffectName effectName) {
    if (_effectsPool.contains(effectName)) {
        Log::Gameplay::Warn("Already exists effect {0}", NameOf(effectName));
        RemoveEffect(effectName);
    }
    const auto* pool = AddEffectToPool(std::move(effectPlayer), effectName, 1).get();
    return _added.Add([this, effectName, pool] {
        const auto current = _effectsPool.find(effectName);
        if (current != _effectsPool.end() && current->second.get() == pool) // no other has taken its place
            RemoveEffect(effectName);
    });
}

void EffectsService::RemoveEffect(EffectName effectName) {
    const auto pool = _effectsPool.find(effectName);
    if (pool == _effectsPool.end())
        return;
    pool->second->ReleaseAllElements();
    pool->second->DestroyAll();
    _effectsPool.erase(pool);
}

Task<> EffectsService::PlayConfettiOnBordersOfScreen(CancellationToken token, bool isOnce) {
    const Ref<EffectPlayer> confetti = GetEffect(isOnce ? EffectName::ConfettiOnce : EffectName::Confetti);
    const Vector3 edge = _cameraService->MainCamera()->ViewportToWorld({0.5f, 0});
    confetti->GetTransform().SetPosition({edge.x, edge.y, -3});
    co_await confetti->PlayAsync(token);
}

}
