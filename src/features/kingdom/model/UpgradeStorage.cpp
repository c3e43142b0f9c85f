#include "features/kingdom/model/UpgradeStorage.hpp"

#include "features/kingdom/model/BuildingUpdatePayloadData.hpp"
#include "features/kingdom/model/TodaysBuildings.hpp"
#include "logging/Log.hpp"

#include <numeric>

namespace Features::Kingdom {

using namespace engine;
using BackEnd::RpcName;

namespace {

std::string PayloadOf(const BiomeElementUpgradeData& building) {
    const BuildingUpdatePayloadData step{building.Index, building.Level};
    return building.DestroyerId ? ToJsonText(BuildingBreakPayloadData{step, *building.DestroyerId})
                                : ToJsonText(step);
}

}

Task<> UpgradeStorage::Initialize() {
    const int kingdom = _biomeService->GetCurrentKingdomLevel();
    if (_data.BiomeId < 1 || _data.BiomeId > kingdom) // nobody has buildings in a later one
        _data.BiomeId = kingdom;
    if (DataExist())
        _data = TodaysBuildings(*_biomeService->CurrentBiomeConfig().Value(), *_biomeInformant, _data);
    _subscriptions += _wallet->Money.Balance.OnValueChanged([this](std::int64_t) { UpdateAvailable(); });
    _subscriptions += _discounts.OnValueChanged([this](const auto&) { UpdateAvailable(); });
    UpdateCurrentUpgradesCount();
    co_await CheckBiomeBuildings();
    if (DataExist()) // it knows the kingdom, should the player's own record lose it
        co_await Save();
}

Task<> UpgradeStorage::Save() {
    const Foundation::SoloControl turn = co_await _steps->ScheduleSolo();
    co_await _saveLoadService->Save();
}

bool UpgradeStorage::DataExist() const {
    return !_data.ElementUpgradeData.empty() && _data.BiomeId == _biomeService->GetCurrentKingdomLevel();
}

Task<> UpgradeStorage::AddBiome(BiomeData biomeData) {
    _data = std::move(biomeData);
    UpdateCurrentUpgradesCount();
    return Save();
}

Task<> UpgradeStorage::CleanupBiomesData() {
    _data = {};
    return Save();
}

Task<> UpgradeStorage::CheckBiomeBuildings() {
    bool isAnyMended = false;
    for (BiomeElementUpgradeData& building : _data.ElementUpgradeData)
        if (building.IsBroken && building.OnMaxLevel()) {
            Log::Gameplay::Error("Building is broken and on max level {}", _data.BiomeId);
            building.IsBroken = false;
            isAnyMended = true;
        }
    return isAnyMended ? Save() : Task<>();
}

Task<> UpgradeStorage::Broke(int buildIndex, std::string enemyUserId) {
    _data.Building(buildIndex).Break(std::move(enemyUserId));
    UpdateCurrentUpgradesCount();
    return Save();
}

Task<bool> UpgradeStorage::TakeStep(BuildingStep step) {
    const int kingdom = _data.BiomeId;
    const Foundation::SoloControl turn = co_await _steps->ScheduleSolo();
    BiomeData next = _data;
    const auto booking = DataExist() && next.BiomeId == kingdom ? step(next) : std::nullopt;
    if (!booking)
        co_return false;
    BackEnd::INakamaBatchRequests& batch = _nakamaService->BatchRequests();
    batch.CollectToBatch(RpcName::UpdateWallet, booking->Purse.ToJson());
    std::vector<BiomeElementUpgradeData> changed;
    std::ranges::copy_if(next.ElementUpgradeData, std::back_inserter(changed), [this](const auto& building) {
        return building.Level != _data.Building(building.Index).Level;
    });
    for (const BiomeElementUpgradeData& building : changed)
        batch.CollectToBatch(RpcName::BuildOnMeta, PayloadOf(building));
    std::swap(_data, next);
    _saveLoadService->SaveInBatch(); // the buildings as they will be
    std::swap(_data, next);
    if (booking->Record)
        booking->Record->SaveInBatch();
    if (!co_await batch.SendBatch(Foundation::Turn::Next))
        co_return false;
    if (_data.BiomeId != kingdom)
        co_return true; // he has moved on meanwhile
    for (BiomeElementUpgradeData& building : changed)
        _data.Building(building.Index) = std::move(building);
    UpdateCurrentUpgradesCount();
    co_return true;
}

void UpgradeStorage::UpdateAvailable() {
    if (!DataExist())
        return;
    int count = 0;
    for (BiomeElementUpgradeData& building : _data.ElementUpgradeData) {
        building.PriceMultiplier = PriceMultiplierOf(building.Index);
        count += !building.IsFinished() && _wallet->Money.Balance >= building.PriceForNextStep();
    }
    _availableUpgrades.SetValue(count);
}

float UpgradeStorage::PriceMultiplierOf(int buildingIndex) const {
    const std::vector<int>& discounts = _discounts.Value();
    return buildingIndex < std::ssize(discounts) ? float(discounts[std::size_t(buildingIndex)]) / -100 + 1
                                                 : 1;
}

void UpgradeStorage::UpdateCurrentUpgradesCount() {
    const auto& buildings = _data.ElementUpgradeData;
    _currentUpgradesCount.SetValue(
        std::accumulate(buildings.begin(), buildings.end(), 0,
                        [](int sum, const auto& building) { return sum + building.Level + 1; }));
    UpdateAvailable();
}

int UpgradeStorage::GetUpgradesCount() const {
    const auto& buildings = _data.ElementUpgradeData;
    return std::accumulate(buildings.begin(), buildings.end(), 0,
                           [](int sum, const auto& building) { return sum + building.MaxLevel + 1; });
}

std::int64_t UpgradeStorage::GetSumPriceUpgradesWhoDontBought(int countBoughtUpgrades) const {
    int bought = countBoughtUpgrades, highest = 0;
    std::vector<std::int64_t> prices;
    for (const BiomeElementUpgradeData& building : _data.ElementUpgradeData) {
        bought += building.Level;
        highest += building.MaxLevel;
        prices.insert(prices.end(), building.Prices.begin(), building.Prices.end());
    }
    const auto first = prices.begin() + std::min<std::size_t>(std::clamp(bought, 0, highest), prices.size());
    return std::accumulate(first, prices.end(), std::int64_t(0));
}

}
