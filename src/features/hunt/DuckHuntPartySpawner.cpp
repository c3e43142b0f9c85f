#include "features/hunt/DuckHuntPartySpawner.hpp"

#include "foundation/math/RandomExtensions.hpp"

namespace Features::Hunt {

using namespace engine;

void DuckHuntPartySpawner::SpawnDucks() {
    const auto& layouts = _config->DuckSpawnPoints;
    _scenario->Index = (_scenario->Index + 1) % layouts.size();
    for (const DuckSpawnPoint& point : layouts[_scenario->Index])
        _ducks.emplace_back(SpawnDuck(point));
}

DuckActor& DuckHuntPartySpawner::SpawnDuck(const DuckSpawnPoint& point) {
    const auto& rows = _sceneService->GameSceneComponentsProvider().DuckRows;
    auto& duck = _config->DuckActor.Instantiate<DuckActor>(*rows.at(std::size_t(point.Row)));
    RectTransform& rect = duck.GetRect();
    rect.SetAnchors({point.Place, 0}, {point.Place, 0});
    rect.SetLocalScale(Vector3::All(_config->DuckScales.at(std::size_t(point.Row))));
    duck.Turn(Foundation::RandomExtensions::GetRandom());
    return duck;
}

void DuckHuntPartySpawner::UnRegisterDuck(const DuckActor& duck) {
    std::erase_if(_ducks, [&duck](const Ref<DuckActor>& each) { return each == &duck; });
}

}
