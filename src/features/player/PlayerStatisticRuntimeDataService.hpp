#pragma once

#include "engine/base/Object.hpp"
#include "features/player/IPlayerStatisticRuntimeDataService.hpp"

namespace Features::Player {

class PlayerStatisticRuntimeDataService final : public engine::Object,
                                                public IPlayerStatisticRuntimeDataService {
public:
    std::map<PlayerStatisticType, std::int64_t>& PlayerStatistics() override { return _playerStatistics; }
    std::vector<int>& PlayerLevels() override { return _playerLevels; }
    std::int64_t ReachedLevel() const override { return _reachedLevel; }
    void SetReachedLevel(std::int64_t reachedLevel) override { _reachedLevel = reachedLevel; }
    int GetRequiredBuyBuildings(std::int64_t crowns) const override;
    int GetBeforeRequiredBuyBuildings(std::int64_t crowns) const override;
    int GetNextRequiredBuyBuildings(std::int64_t crowns) const override;
    int GetClampedForReachedLevelValue(std::int64_t crowns) const override;

private:
    std::map<PlayerStatisticType, std::int64_t> _playerStatistics;
    std::vector<int> _playerLevels;
    std::int64_t _reachedLevel = 0;
};

}
