#include "features/kingdom/model/BiomeService.hpp"

#include "engine/drawing/Sprites.hpp"
#include "features/kingdom/model/TodaysBuildings.hpp"
#include "foundation/tasks/Tolerate.hpp"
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
    _selection = data && data->BiomeData ? *data->BiomeData : SaveSystem::BiomeServiceSelectionData();
}

void BiomeService::FindPlace() {
    int& number = _selection.CurrentBiomeNumber;
    const int stored = number, ofBuildings = _upgradeStorage->Data().BiomeId;
    if (!_biomesMap->BiomeContainerExist(number) && ofBuildings > 0)
        number = ofBuildings;
    number = std::max(number, 1);
    _isPlaceNew = number != stored;
}

void BiomeService::InitializeBiomesMap() {
    _biomesMap->Initialize();
    FindPlace();
    const Task<std::shared_ptr<const BiomeConfig>> kingdom =
        _biomesMap->LoadConfig(_selection.CurrentBiomeNumber, {});
    if (!kingdom.IsFinished())
        return;
    // The table is seen first; its pictures are read while the start goes on.
    const BiomeBlackJackData& table = kingdom.Result()->BlackJackData;
    Sprites::Prepare(std::array{table.BackgroundSpriteContainer, table.UnderCardsSpriteContainer});
}

Task<> BiomeService::Initialize() {
    if (std::exchange(_isPlaceNew, false))
        co_await _playerSaveLoadService->Save();
}

Task<> BiomeService::LoadCurrentBiomesGroup(CancellationToken token) {
    _currentBiomeConfig.SetValue(co_await _biomesMap->LoadConfig(_selection.CurrentBiomeNumber, token));
    co_await LoadNextBiome(token);
}

Task<> BiomeService::LoadNextBiome(CancellationToken token) {
    _nextBiomeConfig = nullptr;
    if (const auto next = _biomesMap->NextAfter(_selection.CurrentBiomeNumber))
        _nextBiomeConfig = co_await _biomesMap->LoadConfig(*next, token);
}

Task<> BiomeService::InitializeMetaSave() {
    if (_upgradeStorage->AllMaxLevel()) {
        co_await SetupNewBiome();
        co_return;
    }
    if (_upgradeStorage->DataExist())
        co_return;
    BiomeData buildings = TodaysBuildings(*_currentBiomeConfig.Value(), *_biomeInformant);
    if (_selection.CurrentBiomeNumber == 1)
        buildings.Building(firstBuilding).Level = 0;
    co_await _upgradeStorage->AddBiome(std::move(buildings));
}

Task<> BiomeService::CreateNewSaveForMeta() {
    return _upgradeStorage->AddBiome(TodaysBuildings(*_currentBiomeConfig.Value(), *_biomeInformant));
}

Task<bool> BiomeService::SetupNewBiome() {
    const std::optional<int> next = _biomesMap->NextAfter(_selection.CurrentBiomeNumber);
    if (!next) {
        Log::Biomes::Warn("You are on the last biome");
        co_return false;
    }
    QueueReward();
    AddLuck();
    const int finished = std::exchange(_selection.CurrentBiomeNumber, *next);
    const Task<> save = _playerSaveLoadService->Save();
    // Its chest counts now, since a game that ends before it is shown gives it without its window.
    _questService->HandleProgressQuest(Progression::QuestType::OpenChest, 1);
    co_await save;
    Log::Biomes::Debug("Set next Biome {} to {}", finished, *next);
    co_await LoadCurrentBiomesGroup({});
    _biomesMap->UnloadConfig(finished);
    _analyticService->ChangeBiomeTo(*next);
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
        Foundation::Tolerate<Log::Biomes>(
            "The kingdom ends without its luck:",
            _luckyService->HandleLucky(finished == 1 ? "Start Lucky" : "Second Lucky",
                                       Rewards::LuckyTransactionType::Add, 1, ClaimOf("luck of kingdom")));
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
