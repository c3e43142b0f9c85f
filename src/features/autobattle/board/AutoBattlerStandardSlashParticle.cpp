#include "features/autobattle/board/AutoBattlerStandardSlashParticle.hpp"

#include "engine/scene/Transform.hpp"
#include "foundation/math/RandomExtensions.hpp"

namespace Features::AutoBattle {

void AutoBattlerStandardSlashParticle::RandomRotateSlashParticle() {
    constexpr int mostRepeats = 2;
    bool isRotated = Foundation::RandomExtensions::GetRandom();
    _repeatsCount = isRotated == _wasRotated ? _repeatsCount + 1 : 0;
    if (_repeatsCount == mostRepeats) {
        _repeatsCount = 0;
        isRotated = !isRotated;
    }
    _wasRotated = isRotated;
    GetTransform().SetLocalAngles({0, isRotated ? 180.f : 0.f, 0});
}

}
