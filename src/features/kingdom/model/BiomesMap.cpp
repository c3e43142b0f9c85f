#include "features/kingdom/model/BiomesMap.hpp"

#include "engine/config/Config.hpp"
#include "engine/storage/Files.hpp"
#include "logging/Log.hpp"

namespace Features::Kingdom {

using namespace engine;
using Balance::QueueKingdomsData;

void BiomesMap::Initialize() {
    _kingdomsData = Balance::TableOf<Balance::QueueKingdomsContainer>(*_globalBalanceService).Get();
}

const QueueKingdomsData* BiomesMap::FindKingdom(int number) const {
    const auto place = std::ranges::find(_kingdomsData, number, &QueueKingdomsData::Number);
    if (place != _kingdomsData.end())
        return &*place;
    Log::Assets::Warn("Attempt to load biome with invalid number {}", number);
    return nullptr;
}

namespace {

// The usual one when the table names none that exists; the log tells of that as the table is read.
std::string ConfigOf(const QueueKingdomsData& kingdom) {
    const auto file = ContentFolder() / "config" / (kingdom.ConfigAddress + ".json");
    return std::filesystem::exists(file) ? kingdom.ConfigAddress
                                         : "kingdom/Kingdom" + std::to_string(kingdom.Number);
}

// In the same way.
std::optional<TemplateHandle> MapTileOf(const QueueKingdomsData& kingdom) {
    for (const std::string& address :
         {kingdom.MapConfigAddress, "kingdom/MapTile" + std::to_string(kingdom.Number)})
        if (Templates::Exists(address))
            return TemplateHandle(address);
    return std::nullopt;
}

}

Task<std::shared_ptr<const BiomeConfig>> BiomesMap::LoadConfig(int number, CancellationToken token) {
    token.ThrowIfCancelled();
    const QueueKingdomsData* kingdom = FindKingdom(number);
    if (!kingdom)
        co_return nullptr;
    auto& loaded = _configs[number];
    if (!loaded) {
        auto config = std::make_shared<BiomeConfig>(*Config<BiomeConfig>(ConfigOf(*kingdom)));
        config->Number = kingdom->Number;
        config->ViewName = kingdom->Name;
        loaded = std::move(config);
    }
    co_return loaded;
}

Task<std::optional<TemplateHandle>> BiomesMap::LoadMapActor(int number, CancellationToken token) {
    token.ThrowIfCancelled();
    const QueueKingdomsData* kingdom = FindKingdom(number);
    if (!kingdom || kingdom->MapConfigAddress.empty())
        co_return std::nullopt;
    co_return MapTileOf(*kingdom);
}

}
