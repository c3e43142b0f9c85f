#pragma once

#include "engine/drawing/Camera.hpp"
#include "features/kingdom/IBiomesMap.hpp"
#include "features/kingdom/map/BuildingPathMonoComponent.hpp"
#include "features/kingdom/map/BuildingViewMonoComponent.hpp"

namespace Features::Kingdom {

// All kingdoms on their way into the sky, the first one at the bottom.
class GameMapMonoComponent final : public engine::Component {
public:
    engine::Task<> Spawn(IBiomesMap& kingdoms, engine::CancellationToken token);
    // Those above it are locked.
    void EnableBiomesUntilInclude(int number);

    // The nearest one for a number without a place on the map.
    BuildingViewMonoComponent& GetBiome(int number) const { return *TileOf(number).View; }
    // None above the last kingdom.
    engine::Ref<BuildingPathMonoComponent> PathFrom(int number) const { return TileOf(number).Path; }
    float HeightOf(int number) const { return GetBiome(number).GetTransform().Position().y; }
    // The nearest height at which the camera shows nothing but the map.
    float ClampHeight(float height, const engine::Camera& camera) const;

private:
    struct Tile {
        int Number = 0;
        engine::Ref<BuildingViewMonoComponent> View;
        engine::Ref<BuildingPathMonoComponent> Path;
    };
    const Tile& TileOf(int number) const;
    void SpawnSky();

    engine::TemplateHandle _skyPiece;
    std::vector<engine::SpriteHandle> _sky; // from the bottom up
    std::vector<Tile> _tiles;
    float _bottom = 0, _top = 0;

    BOOST_DESCRIBE_CLASS(GameMapMonoComponent, (), (), (), (_skyPiece, _sky))
};

}
