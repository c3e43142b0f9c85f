#include "features/kingdom/first/FirstKingdomService.hpp"

#include "engine/drawing/Sprites.hpp"

#include <array>

namespace Features::Kingdom {

using namespace engine;

Task<> FirstKingdomService::LoadCurrentBiomesGroup(CancellationToken token) {
    const auto config = co_await _map.LoadConfig(1, token);
    // The table is seen first and its background is large, so it is read while the start goes on.
    Sprites::Prepare(std::array{config->BlackJackData.BackgroundSpriteContainer,
                                config->BlackJackData.UnderCardsSpriteContainer});
    _currentBiomeConfig.SetValue(config);
}

Task<std::shared_ptr<const BiomeConfig>> FirstKingdomMap::LoadConfig(int number, CancellationToken) {
    if (!BiomeContainerExist(number))
        co_return nullptr;
    co_return std::make_shared<const BiomeConfig>(*_config);
}

void FirstKingdomService::ReadSave(const SaveSystem::PlayerGlobalSaveData* data) {
    if (data && data->BiomeData)
        _saved = data->BiomeData;
}

}
