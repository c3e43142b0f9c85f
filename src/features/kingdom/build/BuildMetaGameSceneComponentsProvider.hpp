#pragma once

#include "boot/camera/ICameraService.hpp"
#include "boot/modes/SceneService.hpp"
#include "engine/drawing/SpriteRenderer.hpp"
#include "presentation/components/SceneFit.hpp"

namespace Features::Kingdom {

struct BiomeDataBuild;

// The sky with the place of the island, fitted to every screen as the panels are.
class BuildMetaGameSceneComponentsProvider final : public Boot::GameSceneComponentsProvider {
public:
    engine::SceneObject& IslandRoot() const { return *_islandRoot; }
    void Show(const BiomeDataBuild& kingdom);
    // The island rises to its place.
    engine::Task<> PlayOpening(engine::CancellationToken token);

    void OnUpdate() override;

private:
    engine::Ref<engine::SpriteRenderer> _sky;
    engine::Ref<engine::Transform> _view; // all that keeps together
    engine::Ref<engine::SceneObject> _islandRoot;
    Presentation::SceneFit _fit;
    engine::Inject<Boot::ICameraService> _cameraService;

    BOOST_DESCRIBE_CLASS(BuildMetaGameSceneComponentsProvider, (), (), (), (_sky, _view, _islandRoot))
};

}
