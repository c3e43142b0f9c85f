#include "features/kingdom/build/BuildMetaGameSceneComponentsProvider.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/ui/Canvas.hpp"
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
    _fittedFor = {};
    OnUpdate();
}

void BuildMetaGameSceneComponentsProvider::OnUpdate() {
    const auto& camera = _cameraService->MainCamera();
    if (!_sky->GetSprite() || camera->ScreenSize() == _fittedFor)
        return;
    _fittedFor = camera->ScreenSize();
    constexpr Vector2 size = Canvas::ReferenceSize * SpriteRenderer::UnitSize;
    const Vector2 visible = camera->VisibleSize(1);
    const float scale = std::min(visible.x / size.x, visible.y / size.y);
    _view->SetLocalScale({scale, scale, 1});

    const Vector2 room = visible * (1 / scale);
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
