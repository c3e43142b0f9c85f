#include "features/autobattle/board/AutoBattleTransitFogMover.hpp"

#include "engine/animation/Motions.hpp"
#include "foundation/math/RandomExtensions.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleTransitFogMover::PlayFogAnimation(double seconds, Curve curve, CancellationToken token) {
    Sequence drift;
    for (const FogAnimationLayer& layer : _fogAnimationLayers) {
        const float distance =
            Foundation::RandomExtensions::GetRandom(layer.MinLayerMoveDistance, layer.MaxLayerMoveDistance);
        for (const auto& bank : layer.LayerFogRoots) {
            const Vector2 place = bank->AnchoredPosition();
            drift.Insert(0, MoveAnchoredYTo(*bank, place.y - distance, seconds).SetEase(curve));
            if (&layer == &_fogAnimationLayers.front())
                drift.Insert(0, MoveAnchoredXTo(*bank, -place.x, seconds).SetEase(Ease::InOutSine));
        }
    }
    drift.LinkTo(*this);
    return drift.Wait(std::move(token));
}

}
