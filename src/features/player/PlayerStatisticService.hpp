#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "features/player/IPlayerStatisticRuntimeDataService.hpp"
#include "features/player/IPlayerStatisticService.hpp"
#include "features/player/PlayerStatisticNakamaSaveLoadService.hpp"
#include "features/player/PlayerStatisticPlaytimeRunner.hpp"

namespace Features::Player {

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
