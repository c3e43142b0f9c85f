#include "features/kingdom/build/BuildMetaGameSceneComponentsProvider.hpp"

#include "engine/animation/Motions.hpp"
#include "features/kingdom/BiomeDataBuild.hpp"

namespace Features::Kingdom {

using namespace engine;

void BuildMetaGameSceneComponentsProvider::Show(const BiomeDataBuild& kingdom) {
    _sky->SetSprite(kingdom.Sky);
    // The light of the sky stands behind the landmark.
    const float middle = kingdom.IslandMiddle * SpriteRenderer::UnitSize;
    const float depth = _sky->GetTransform().LocalPosition().z;
    _sky->GetTransform().SetLocalPosition({0, middle, depth});
    _islandRoot->GetTransform().SetLocalPosition({0, middle, 0});
    _islandRoot->GetTransform().SetLocalScale(Vector3::All(kingdom.IslandScale));
    _fit.Renew();
    OnUpdate();
}

void BuildMetaGameSceneComponentsProvider::OnUpdate() {
    if (!_sky->GetSprite() || !_fit.Apply(*_view, *_cameraService->MainCamera()))
        return;
    const Vector2 room = _fit.Room();
    const float offset = std::abs(_sky->GetTransform().LocalPosition().y);
    const Vector2 sky = _sky->Size();
    constexpr float shake = 0.6f; // of the camera
    const float cover = std::max({1.f, (room.x + shake) / sky.x, (room.y + shake + 2 * offset) / sky.y});
    _sky->GetTransform().SetLocalScale({cover, cover, 1});
}

Task<> BuildMetaGameSceneComponentsProvider::PlayOpening(CancellationToken token) {
    constexpr float rise = 0.6f;
    Transform& island = _islandRoot->GetTransform();
    const float place = island.LocalPosition().y;
    co_await MoveLocalYTo(island, place, 0.35).SetFrom(place - rise).SetEase(Ease::OutBack).Wait(token);
}

}
