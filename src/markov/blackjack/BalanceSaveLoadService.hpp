#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Markov {

// The player's good stretch of the day.
struct BalanceGlobalSaveData {
    bool IsNewDailySession = false;
    int CountCrownBySession = 0;
};
BOOST_DESCRIBE_STRUCT(BalanceGlobalSaveData, (), (IsNewDailySession, CountCrownBySession))

class IBalanceSaveLoadService : public virtual SaveSystem::ISaveLoadServiceOf<BalanceGlobalSaveData> {};

class BalanceSaveLoadService final : public SaveSystem::SaveLoadServiceBase<BalanceGlobalSaveData>,
                                     public IBalanceSaveLoadService {
public:
    BalanceSaveLoadService() : SaveLoadServiceBase("Game", "Balance") {}
};

}
