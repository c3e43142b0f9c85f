#include "features/kingdom/first/FirstKingdomService.hpp"

#include "boot/start/StartPlan.hpp"
#include "engine/drawing/Sprites.hpp"
#include "savesystem/PlayerSaveLoadService.hpp"

#include <array>

namespace Features::Kingdom {

using namespace engine;

Task<> FirstKingdomService::LoadCurrentBiomesGroup(CancellationToken token) {
    _currentBiomeConfig.SetValue(co_await _map.LoadConfig(1, token));
}

void FirstKingdomMap::PrepareTable() const {
    Sprites::Prepare(std::array{_config->BlackJackData.BackgroundSpriteContainer,
                                _config->BlackJackData.UnderCardsSpriteContainer});
}

Task<std::shared_ptr<const BiomeConfig>> FirstKingdomMap::LoadConfig(int number, CancellationToken) {
    if (!BiomeContainerExist(number))
        co_return nullptr;
    co_return std::make_shared<const BiomeConfig>(*_config);
}

void FirstKingdomService::ReadSave(const SaveSystem::PlayerGlobalSaveData* data) {
    if (data && data->BiomeData)
        _saved = data->BiomeData;
    _map.PrepareTable(); // here, since saves are read long before a kingdom is loaded
}

void InstallFirstKingdom(Scope& scope) {
    using Boot::StartMoment;
    scope.Bind<FirstKingdomService, IBiomeService>();
    auto& start = scope.Get<Boot::StartPlan>();
    start.AddSave<SaveSystem::PlayerSaveLoadService, FirstKingdomService>();
    start.At(StartMoment::KingdomMap, &IBiomeService::InitializeBiomesMap);
    start.At(StartMoment::Kingdom, &IBiomeService::Initialize);
    start.At(StartMoment::KingdomPictures, &IBiomeService::LoadCurrentBiomesGroup);
}

}
