#include "features/raids/attack/EnemyKingdom.hpp"

#include "features/kingdom/BiomeConfig.hpp"
#include "features/kingdom/IBiomesMap.hpp"
#include "features/kingdom/buildings/BuildElementsMonoComponent.hpp"
#include "features/kingdom/buildings/UpgradeBuildingMonoComponent.hpp"
#include "foundation/math/RandomExtensions.hpp"
#include "logging/Log.hpp"

namespace Features::Raids {

using namespace engine;
using namespace Kingdom;

namespace {

constexpr int tutorialKingdom = 4;
constexpr int tutorialLevels[]{-1, 2, -1, 2};
constexpr int maximumLevel = 3;
constexpr int highestLook = 4;
// Below the airship's way.
constexpr float islandMiddle = -400;
constexpr float islandScale = 1.03f;

UpgradeBuildingMonoComponent& LevelOf(BuildBiomeElement& building) {
    return *building.ResolveMonoComponent<UpgradeBuildingMonoComponent>();
}

}

Task<> EnemyKingdom::Spawn(std::shared_ptr<FakeAttackSetup> enemy, CancellationToken token) {
    co_await SpawnBiome(enemy->BiomeNumber, token);
    SetupElements(*enemy);
}

Task<> EnemyKingdom::SpawnForTutorial(CancellationToken token) {
    co_await SpawnBiome(tutorialKingdom, token);
    for (std::size_t index = 0; index < std::min(Buildings().size(), std::size(tutorialLevels)); ++index)
        LevelOf(*Buildings()[index]).InitializeWithLevel(tutorialLevels[index], maximumLevel);
}

Task<> EnemyKingdom::SpawnForDebug(int number, int level, CancellationToken token) {
    co_await SpawnBiome(number, token);
    for (const auto& building : Buildings())
        LevelOf(*building).InitializeWithLevel(std::clamp(level, 0, highestLook), highestLook);
}

Task<> EnemyKingdom::SpawnBiome(int number, CancellationToken token) {
    _number = number;
    const auto config = co_await _biomeService->BiomesMap().LoadConfig(number, token);
    auto& scene = _sceneService->GameSceneComponentsProvider();
    BiomeDataBuild seen = config->BiomeDataBuildMetaBiomeMapData;
    seen.IslandMiddle = islandMiddle;
    seen.IslandScale *= islandScale;
    scene.Show(seen);
    _activeBiome = _biomeFactory->SpawnBiome(*config, scene.IslandRoot());
}

void EnemyKingdom::SetupElements(FakeAttackSetup& enemy) {
    const int count = int(Buildings().size());
    int broken = CalculateBotsDestroyedBuildingsCount();
    for (int index = 0; index < count; ++index) {
        BuildBiomeElement& building = *Buildings()[std::size_t(index)];
        if (index >= int(enemy.buildingLevels.size())) {
            LevelOf(building).InitializeWithRandomLevel(index, count);
            enemy.buildingLevels.push_back(LevelOf(building).Level());
            enemy.isBroken.push_back(broken-- > 0);
        }
        LevelOf(building).InitializeWithLevel(enemy.buildingLevels[std::size_t(index)], maximumLevel);
        if (enemy.isBroken[std::size_t(index)])
            _destroyEffect->ShowBroken(building, _kingdomConfig->BiomeAttackExplodeContainer);
    }
}

int EnemyKingdom::CalculateBotsDestroyedBuildingsCount() const {
    const int drawn = Foundation::RandomExtensions::GetRandom(0, 100);
    float sum = 0;
    int result = 0;
    for (const auto& [count, chance] : _config->BuildingChances)
        if (drawn <= (sum += chance)) {
            result = count;
            break;
        }
    Log::Bots::Debug("rand was {0} sum = {1}, count = {2}", drawn, sum, result);
    return result;
}

const std::vector<Ref<BuildBiomeElement>>& EnemyKingdom::Buildings() const {
    return _activeBiome->ResolveMonoComponent<BuildElementsMonoComponent>()->BuildBiomeElements();
}

std::vector<Ref<BuildBiomeElement>> EnemyKingdom::Targets() const {
    std::vector<Ref<BuildBiomeElement>> targets = Buildings();
    std::erase_if(targets, [](const auto& building) { return LevelOf(*building).Level() < 0; });
    std::ranges::stable_sort(targets, std::greater(),
                             [](const auto& building) { return building->GetTransform().LocalPosition().y; });
    return targets;
}

void EnemyKingdom::Destroy(BuildBiomeElement& building, Vector3 position) {
    LevelOf(building).SetLevel(LevelOf(building).Level() - 1);
    _destroyEffect->PlayBuildingDestroyedEffect(position, building);
    _destroyEffect->Extinguish(building);
    _destroyEffect->Ignite(building, _kingdomConfig->BiomeAttackExplodeContainer);
}

void EnemyKingdom::CleanUp() {
    _destroyEffect->Cleanup();
    const auto island = std::exchange(_activeBiome, nullptr);
    if (!island)
        return;
    for (auto* effect : island->Holder().GetAllInChildren<Presentation::EffectPlayer>())
        effect->Release();
    island->Holder().Destroy();
    // The player's own kingdom and his next one stay at hand.
    const auto next = _biomeService->NextBiomeConfig();
    if (_number != _biomeService->CurrentBiomeConfig().Value()->Number && (!next || _number != next->Number))
        _biomeService->BiomesMap().UnloadConfig(_number);
}

}
