#include "features/kingdom/model/BiomesMap.hpp"

#include "engine/config/Config.hpp"
#include "engine/storage/Files.hpp"
#include "logging/Log.hpp"

namespace Features::Kingdom {

using namespace engine;
using Balance::QueueKingdomsData;

namespace {

bool IsConfig(const std::string& address) {
    return std::filesystem::exists(ContentFolder() / "config" / (address + ".json"));
}

std::string UsualConfig(int number) { return "kingdom/Kingdom" + std::to_string(number); }
std::string UsualMapTile(int number) { return "kingdom/MapTile" + std::to_string(number); }

// The usual one when the table names none that exists.
std::optional<TemplateHandle> MapTileOf(const QueueKingdomsData& kingdom) {
    for (const std::string& address : {kingdom.MapConfigAddress, UsualMapTile(kingdom.Number)})
        if (Templates::Exists(address))
            return TemplateHandle(address);
    return std::nullopt;
}

}

void BiomesMap::Initialize() {
    _kingdomsData = Balance::TableOf<Balance::QueueKingdomsContainer>(*_globalBalanceService).Get();
    std::ranges::stable_sort(_kingdomsData, {}, &QueueKingdomsData::Number);
    const auto repeated = std::ranges::unique(_kingdomsData, {}, &QueueKingdomsData::Number);
    _kingdomsData.erase(repeated.begin(), repeated.end());
    // Without a single piece there is no map: the table has lost that column.
    if (std::ranges::all_of(_kingdomsData, &std::string::empty, &QueueKingdomsData::MapConfigAddress))
        for (QueueKingdomsData& kingdom : _kingdomsData)
            kingdom.MapConfigAddress = UsualMapTile(kingdom.Number);
}

std::optional<int> BiomesMap::NextAfter(int number) const {
    const auto next = std::ranges::upper_bound(_kingdomsData, number, {}, &QueueKingdomsData::Number);
    return next == _kingdomsData.end() ? std::nullopt : std::optional(next->Number);
}

const QueueKingdomsData& BiomesMap::NearestTo(int number) const {
    return *Balance::NearestRow(_kingdomsData, &QueueKingdomsData::Number, number);
}

QueueKingdomsData BiomesMap::KingdomOf(int number) const {
    QueueKingdomsData kingdom = NearestTo(number);
    if (kingdom.Number != number)
        Log::Assets::Error("The queue has no kingdom {}, whoever is there plays on", number);
    if (kingdom.Number != number && IsConfig(UsualConfig(number)))
        return {.Number = number,
                .Name = fmt::format("Kingdom {}", number),
                .ConfigAddress = UsualConfig(number)};
    // The log has told of a wrong address as the table was read.
    if (!IsConfig(kingdom.ConfigAddress))
        kingdom.ConfigAddress = UsualConfig(kingdom.Number);
    return kingdom;
}

Task<std::shared_ptr<const BiomeConfig>> BiomesMap::LoadConfig(int number, CancellationToken token) {
    token.ThrowIfCancelled();
    auto& loaded = _configs[number];
    if (!loaded) {
        const QueueKingdomsData kingdom = KingdomOf(number);
        auto config = std::make_shared<BiomeConfig>(*Config<BiomeConfig>(kingdom.ConfigAddress));
        config->Number = number;
        config->ViewName = kingdom.Name;
        loaded = std::move(config);
    }
    co_return loaded;
}

Task<std::optional<TemplateHandle>> BiomesMap::LoadMapActor(int number, CancellationToken token) {
    token.ThrowIfCancelled();
    const QueueKingdomsData& kingdom = NearestTo(number);
    if (kingdom.Number != number || kingdom.MapConfigAddress.empty())
        co_return std::nullopt;
    co_return MapTileOf(kingdom);
}

}
