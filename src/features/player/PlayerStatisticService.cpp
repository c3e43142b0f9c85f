#include "features/player/PlayerStatisticService.hpp"

#include "features/progression/KingdomAdvancementTables.hpp"

namespace Features::Player {

using namespace engine;

void PlayerStatisticService::InitializePlayer() {
    CollectLevels();
    StartCounters();
    _playtimeRunner->Process();
}

void PlayerStatisticService::CollectLevels() {
    std::vector<int>& levels = _runtimeDataService->PlayerLevels();
    const auto& table =
        Balance::TableOf<Progression::KingdomCardAdvancementProgressContainer>(*_globalBalanceService);
    for (const auto& card : table.Rows())
        if (card.Goal > 0)
            levels.push_back(card.Goal);
    std::ranges::sort(levels);
}

void PlayerStatisticService::StartCounters() {
    auto& statistics = _runtimeDataService->PlayerStatistics();
    if (!statistics.empty())
        return;
    for (const auto& type : TypeOf<PlayerStatisticType>().Values)
        statistics[PlayerStatisticType(type.Value)] = 0;
    statistics[PlayerStatisticType::Building] = 1; // every kingdom starts with one
}

void PlayerStatisticService::ReadSave(const PlayerStatisticStorageSaveData* data) {
    const PlayerStatisticStorageSaveData saved = data ? *data : PlayerStatisticStorageSaveData{};
    _runtimeDataService->PlayerStatistics() = saved.PlayerStatisticData;
    _runtimeDataService->SetReachedLevel(saved.ReachedLevel);
}

void PlayerStatisticService::WriteSave(PlayerStatisticStorageSaveData& saveData) {
    saveData.PlayerStatisticData = _runtimeDataService->PlayerStatistics();
    saveData.ReachedLevel = _runtimeDataService->ReachedLevel();
}

}
