#include "features/kingdom/map/GameMapMonoComponent.hpp"

#include "features/kingdom/IBiomesMap.hpp"
#include "logging/Log.hpp"

#include <algorithm>

namespace Features::Kingdom {

using namespace engine;

namespace {

constexpr float heightOfAKingdom = 16.6f, firstHeight = 0.4f;
constexpr float belowTheFirst = 16.62f, aboveTheLast = 15; // how far the sky reaches

}

Task<> GameMapMonoComponent::Spawn(CancellationToken token) {
    IBiomesMap& kingdoms = _biomeService->BiomesMap();
    for (const auto& kingdom : kingdoms.GetMaps()) {
        const auto tile = co_await kingdoms.LoadMapActor(kingdom.Number, token);
        if (!tile)
            continue;
        auto& view = tile->Instantiate<BuildingViewMonoComponent>(Holder());
        view.GetTransform().SetLocalPosition({0, (kingdom.Number - 1) * heightOfAKingdom + firstHeight});
        view.SetupName(fmt::format("{}. {}", kingdom.Number, kingdom.Name));
        BuildingPathMonoComponent* path =
            kingdoms.IsLastBiome(kingdom.Number) ? nullptr : view.Get<BuildingPathMonoComponent>();
        if (path)
            path->Construct(kingdom.Number % 2 == 0);
        _tiles.push_back({kingdom.Number, view, path});
    }
    if (_tiles.empty())
        throw std::logic_error("No kingdom has a place on the map");
    SpawnSky();
}

void GameMapMonoComponent::SpawnSky() {
    _top = _bottom = firstHeight - belowTheFirst;
    const float highest = _tiles.back().View->GetTransform().Position().y + aboveTheLast;
    for (std::size_t index = 0; _top < highest; ++index) {
        auto& piece = _skyPiece.Instantiate<SpriteRenderer>(_skyRoot->Holder());
        piece.SetSprite(_sky[std::min(index, _sky.size() - 1)]);
        const Vector3 scale = piece.GetTransform().LocalScale();
        const float height = piece.Size().y * scale.y;
        piece.GetTransform().SetLocalPosition({0, _top + height / 2, 50});
        _top += height;
        if (index >= _sky.size() && (index - _sky.size()) % 2 == 0) // so that no edge shows
            piece.GetTransform().SetLocalScale({scale.x, -scale.y, scale.z});
    }
}

void GameMapMonoComponent::OnLateUpdate() {
    constexpr float skyWidth = 17.97f;
    const Camera& camera = *_cameraService->MainCamera();
    const float seen = 2 * camera.OrthographicSize() * camera.Aspect();
    _skyRoot->SetLocalScale({std::max(seen / skyWidth, 1.f), 1, 1});
}

void GameMapMonoComponent::EnableBiomesUntilInclude(int number) {
    for (const Tile& tile : _tiles) {
        tile.View->Initialize(tile.Number <= number ? BuildingState::Opened : BuildingState::Locked);
        if (tile.Number < number && tile.Path)
            tile.Path->ShowPath();
    }
}

const GameMapMonoComponent::Tile& GameMapMonoComponent::TileOf(int number) const {
    return *std::ranges::min_element(_tiles, {},
                                     [number](const Tile& tile) { return std::abs(tile.Number - number); });
}

float GameMapMonoComponent::HeightToSee(int number, const Camera& camera, float above) const {
    constexpr float below = 7.4f; // as far as its name reaches down
    return ClampHeight(HeightOf(number) + std::min(above, camera.OrthographicSize() - below), camera);
}

float GameMapMonoComponent::ClampHeight(float height, const Camera& camera) const {
    const float half = camera.OrthographicSize();
    return std::max(std::min(height, _top - half), _bottom + half);
}

}
