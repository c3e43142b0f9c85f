#include "features/kingdom/model/BiomeService.hpp"

#include "engine/drawing/Sprites.hpp"
#include "logging/Log.hpp"

#include <array>

namespace Features::Kingdom {

using namespace engine;
using SaveSystem::PlayerGlobalSaveData;

namespace {

// Stands already when a new player comes to his first kingdom, which shows him how to raise it.
constexpr int firstBuilding = 3;

}

void BiomeService::ReadSave(const PlayerGlobalSaveData* data) {
    _isNewPlayer = !data || !data->BiomeData;
    _selection = _isNewPlayer ? SaveSystem::BiomeServiceSelectionData() : *data->BiomeData;
}

void BiomeService::InitializeBiomesMap() {
    _biomesMap->Initialize();
    const Task<std::shared_ptr<const BiomeConfig>> kingdom =
        _biomesMap->LoadConfig(_selection.CurrentBiomeNumber, {});
    if (!kingdom.IsFinished() || !kingdom.Result())
        return;
    // The table is seen first; its pictures are read while the start goes on.
    const BiomeBlackJackData& table = kingdom.Result()->BlackJackData;
    Sprites::Prepare(std::array{table.BackgroundSpriteContainer, table.UnderCardsSpriteContainer});
}

Task<> BiomeService::Initialize() {
    if (std::exchange(_isNewPlayer, false))
        co_await _playerSaveLoadService->Save();
}

Task<> BiomeService::LoadCurrentBiomesGroup(CancellationToken token) {
    auto kingdom = co_await _biomesMap->LoadConfig(_selection.CurrentBiomeNumber, token);
    if (!kingdom)
        throw std::out_of_range("There is no kingdom " + std::to_string(_selection.CurrentBiomeNumber));
    _currentBiomeConfig.SetValue(std::move(kingdom));
    co_await LoadNextBiome(token);
}

Task<> BiomeService::LoadNextBiome(CancellationToken token) {
    _nextBiomeConfig = nullptr;
    const int next = _selection.CurrentBiomeNumber + 1;
    if (_biomesMap->BiomeContainerExist(next))
        _nextBiomeConfig = co_await _biomesMap->LoadConfig(next, token);
}

Task<> BiomeService::InitializeMetaSave() {
    if (_upgradeStorage->AllMaxLevel()) {
        co_await SetupNewBiome();
        co_return;
    }
    if (_upgradeStorage->DataExist())
        co_return;
    BiomeData buildings = NewBuildings();
    if (_selection.CurrentBiomeNumber == 1)
        buildings.Building(firstBuilding).Level = 0;
    co_await _upgradeStorage->AddBiome(std::move(buildings));
}

BiomeData BiomeService::NewBuildings() const {
    const BiomeConfig& kingdom = *_currentBiomeConfig.Value();
    BiomeData data{.BiomeId = kingdom.Number, .ElementUpgradeData = {}};
    for (const BiomeBuildingData& building : kingdom.BiomeDataBuildMetaBiomeMapData.Buildings) {
        const int index = int(data.ElementUpgradeData.size());
        data.ElementUpgradeData.push_back({.Index = index,
                                           .MaxLevel = int(building.Levels.size()) - 1,
                                           .Prices = _biomeInformant->GetBiomePricesForCurrentBiome(index),
                                           .DestroyerId = std::nullopt});
    }
    return data;
}

Task<> BiomeService::CreateNewSaveForMeta() { return _upgradeStorage->AddBiome(NewBuildings()); }

Task<bool> BiomeService::SetupNewBiome() {
    const int next = _selection.CurrentBiomeNumber + 1;
    if (!_biomesMap->BiomeContainerExist(next)) {
        Log::Biomes::Warn("You are on the last biome");
        co_return false;
    }
    QueueReward();
    AddLuck();
    const int finished = std::exchange(_selection.CurrentBiomeNumber, next);
    co_await _playerSaveLoadService->Save();
    Log::Biomes::Debug("Set next Biome {} to {}", finished, next);
    co_await LoadCurrentBiomesGroup({});
    _biomesMap->UnloadConfig(finished);
    _analyticService->ChangeBiomeTo(next);
    co_await CreateNewSaveForMeta();
    co_return true;
}

void BiomeService::QueueReward() {
    auto reason = Foundation::MetaDataCreator::Create("BuildMeta", "FullBiome");
    reason.CallId = ClaimOf("kingdom");
    try {
        _giveoutRewardsService->AddReward(_balanceRewardsService->GetFullBiomeUpgradeReward(), reason);
    } catch (const std::out_of_range& error) {
        Log::Biomes::Error("The kingdom ends without a reward: {}", error.what());
    }
}

void BiomeService::AddLuck() {
    const int finished = _selection.CurrentBiomeNumber;
    if (finished <= 2)
        _luckyService->HandleLucky(finished == 1 ? "Start Lucky" : "Second Lucky",
                                   Rewards::LuckyTransactionType::Add, 1, ClaimOf("luck of kingdom"));
}

std::string BiomeService::ClaimOf(const char* prize) const {
    if (_gameSimulator->IsSimulation().Value()) // which finishes kingdoms again and again
        return {};
    return fmt::format("{} {}{}", prize, _selection.CurrentBiomeNumber,
                       _selection.Moves > 0 ? fmt::format(" move {}", _selection.Moves) : "");
}

Task<bool> BiomeService::SetupNewBiome(int number, CancellationToken token) {
    if (_selection.CurrentBiomeNumber == number)
        co_return false;
    const int former = std::exchange(_selection.CurrentBiomeNumber, number);
    ++_selection.Moves;
    co_await _playerSaveLoadService->Save();
    co_await _globalEventsService->ForceCancel();
    co_await _upgradeStorage->CleanupBiomesData();
    co_await LoadCurrentBiomesGroup(token);
    _biomesMap->UnloadConfig(former);
    co_await _globalEventsService->Initialize();
    co_await CreateNewSaveForMeta();
    co_return true;
}

}
