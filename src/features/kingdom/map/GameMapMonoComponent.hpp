#pragma once

#include "boot/camera/ICameraService.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/map/BuildingPathMonoComponent.hpp"
#include "features/kingdom/map/BuildingViewMonoComponent.hpp"

namespace Features::Kingdom {

// All kingdoms on their way into the sky, the first one at the bottom.
class GameMapMonoComponent final : public engine::Component {
public:
    engine::Task<> Spawn(engine::CancellationToken token);
    // The sky is as wide as the window.
    void OnLateUpdate() override;
    // Those above it are locked.
    void EnableBiomesUntilInclude(int number);

    // The nearest one for a number without a place on the map.
    BuildingViewMonoComponent& GetBiome(int number) const { return *TileOf(number).View; }
    // None above the last kingdom.
    engine::Ref<BuildingPathMonoComponent> PathFrom(int number) const { return TileOf(number).Path; }
    float HeightOf(int number) const { return GetBiome(number).GetTransform().Position().y; }
    // For the camera: so far above a kingdom, since the landmark needs room, or lower where its name would be
    // out of sight.
    float HeightToSee(int number, const engine::Camera& camera, float above) const;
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

    engine::Ref<engine::Transform> _skyRoot;
    engine::TemplateHandle _skyPiece;
    std::vector<engine::SpriteHandle> _sky; // from the bottom up; above them the last one repeats
    std::vector<Tile> _tiles;
    float _bottom = 0, _top = 0;
    engine::Inject<IBiomeService> _biomeService;
    engine::Inject<Boot::ICameraService> _cameraService;

    BOOST_DESCRIBE_CLASS(GameMapMonoComponent, (), (), (), (_skyRoot, _skyPiece, _sky))
};

}
