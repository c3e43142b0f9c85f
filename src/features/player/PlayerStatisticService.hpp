#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "features/player/IPlayerStatisticManipulateDataService.hpp"
#include "features/player/IPlayerStatisticRuntimeDataService.hpp"
#include "features/player/IPlayerStatisticService.hpp"
#include "features/player/PlayerStatisticNakamaSaveLoadService.hpp"

namespace Features::Player {

class PlayerStatisticManipulateDataService final : public engine::Object,
                                                   public IPlayerStatisticManipulateDataService {
public:
    engine::Task<> Add(PlayerStatisticType statisticType, std::int64_t value) override;

private:
    engine::Inject<IPlayerStatisticRuntimeDataService> _runtimeDataService;
    engine::Inject<IPlayerStatisticNakamaSaveLoadService> _saveLoadService;
};

// Counts the minutes that the game runs.
class PlayerStatisticPlaytimeRunner final : public engine::Object {
public:
    // Until the project ends, or the server fails.
    engine::Task<> Process();

private:
    engine::Inject<IPlayerStatisticManipulateDataService> _playerStatisticManipulateDataService;
    engine::Inject<BackEnd::INakamaService> _nakamaService;
    engine::Inject<engine::Scope> _scope;
};

class PlayerStatisticService final : public engine::Object,
                                     public IPlayerStatisticService,
                                     public SaveSystem::ISaveReader<PlayerStatisticStorageSaveData>,
                                     public SaveSystem::ISaveWriter<PlayerStatisticStorageSaveData> {
public:
    void InitializePlayer() override;
    void ReadSave(const PlayerStatisticStorageSaveData* data) override;
    void WriteSave(PlayerStatisticStorageSaveData& saveData) override;

private:
    void CollectLevels();
    void StartCounters();

    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<IPlayerStatisticRuntimeDataService> _runtimeDataService;
    engine::Inject<PlayerStatisticPlaytimeRunner> _playtimeRunner;
};

}
