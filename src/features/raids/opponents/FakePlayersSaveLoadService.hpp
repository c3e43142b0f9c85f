/*
 * Defines what is kept of the next robbery, its victim and its sum, and the service that saves and
 * loads it.
 */
#pragma once

#include "features/raids/FakePlayer.hpp"
#include "features/raids/IFakePlayersSaveLoadService.hpp"

#include <cstdint>
#include <optional>

namespace Features::Raids {

struct FakePlayersGlobalSaveData {
    // Empty if nobody had been chosen at the time of saving; FakePlayersService then chooses a
    // victim at its start.
    std::optional<FakePlayer> FakeEnemyForSteal;
    std::int64_t CountStealMoney = 0;
};
BOOST_DESCRIBE_STRUCT(FakePlayersGlobalSaveData, (), (FakeEnemyForSteal, CountStealMoney))

class FakePlayersSaveLoadService final : public SaveSystem::SaveLoadServiceBase<FakePlayersGlobalSaveData>,
                                         public IFakePlayersSaveLoadService {
public:
    FakePlayersSaveLoadService() : SaveLoadServiceBase("PlayerSaveData", "FakePlayers") {}
};

}
