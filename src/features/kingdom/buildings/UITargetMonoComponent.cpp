#include "features/kingdom/buildings/UITargetMonoComponent.hpp"

#include "logging/Log.hpp"

namespace Features::Kingdom {

engine::Transform& UITargetMonoComponent::GetAttackerTargetRoot(int level) const {
    if (level < 0)
        return _brokenTargetRoot ? *_brokenTargetRoot : *_biomeAttackTarget;
    if (level < int(_attackerTargetRoot.size()))
        return *_attackerTargetRoot[level];
    Log::BuildMeta::Warn("No root for attack target in {} with level {}", Holder().Name(), level);
    return *_biomeAttackTarget;
}

}
