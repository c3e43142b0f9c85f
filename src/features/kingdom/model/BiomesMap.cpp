#include "features/kingdom/model/BiomesMap.hpp"

#include "engine/config/Config.hpp"
#include "engine/storage/Files.hpp"
#include "logging/Log.hpp"

namespace Features::Kingdom {

using namespace engine;
using Balance::QueueKingdomsData;

void BiomesMap::Initialize() {
    _kingdomsData = Balance::TableOf<Balance::QueueKingdomsContainer>(*_globalBalanceService).Get();
    if (_kingdomsData.empty())
        throw std::out_of_range(std::string(Balance::QueueKingdomsContainer::TableName) + " has no row");
    std::ranges::stable_sort(_kingdomsData, {}, &QueueKingdomsData::Number);
    const auto repeated = std::ranges::unique(_kingdomsData, {}, &QueueKingdomsData::Number);
    _kingdomsData.erase(repeated.begin(), repeated.end());
}

std::optional<int> BiomesMap::NextAfter(int number) const {
    const auto next = std::ranges::upper_bound(_kingdomsData, number, {}, &QueueKingdomsData::Number);
    return next == _kingdomsData.end() ? std::nullopt : std::optional(next->Number);
}

const QueueKingdomsData& BiomesMap::NearestTo(int number) const {
    const auto next = std::ranges::upper_bound(_kingdomsData, number, {}, &QueueKingdomsData::Number);
    return next == _kingdomsData.begin() ? *next : *std::prev(next);
}

namespace {

bool IsConfig(const std::string& address) {
    return std::filesystem::exists(ContentFolder() / "config" / (address + ".json"));
}

// The usual one when the table names none that exists; the log tells of that as the table is read.
std::string ConfigOf(int number, const QueueKingdomsData& nearest) {
    const std::string usual = "kingdom/Kingdom" + std::to_string(number);
    if (nearest.Number == number)
        return IsConfig(nearest.ConfigAddress) ? nearest.ConfigAddress : usual;
    return IsConfig(usual) ? usual : ConfigOf(nearest.Number, nearest);
}

}

Task<std::shared_ptr<const BiomeConfig>> BiomesMap::LoadConfig(int number, CancellationToken token) {
    token.ThrowIfCancelled();
    auto& loaded = _configs[number];
    if (!loaded) {
        const QueueKingdomsData& nearest = NearestTo(number);
        if (nearest.Number != number)
            Log::Assets::Error("There is no kingdom {}, it is called as kingdom {}", number, nearest.Number);
        auto config = std::make_shared<BiomeConfig>(*Config<BiomeConfig>(ConfigOf(number, nearest)));
        config->Number = number;
        config->ViewName = nearest.Name;
        loaded = std::move(config);
    }
    co_return loaded;
}

Task<std::optional<TemplateHandle>> BiomesMap::LoadMapActor(int number, CancellationToken token) {
    token.ThrowIfCancelled();
    const QueueKingdomsData& kingdom = NearestTo(number);
    if (kingdom.Number != number || kingdom.MapConfigAddress.empty())
        co_return std::nullopt;
    co_return TemplateHandle(kingdom.MapConfigAddress);
}

}
