#pragma once

#include "features/raids/BotsNewsData.hpp"
#include "features/raids/IBotsSaveLoadService.hpp"

#include <vector>

namespace Features::Raids {

struct BotsStorageData {
    Foundation::Moment LastAttackTime;
    std::vector<Raids::BotsNewsData> BotsNewsData; // the oldest first
};
BOOST_DESCRIBE_STRUCT(BotsStorageData, (), (LastAttackTime, BotsNewsData))

class BotsSaveLoadService final : public SaveSystem::SaveLoadServiceBase<BotsStorageData>,
                                  public IBotsSaveLoadService {
public:
    BotsSaveLoadService() : SaveLoadServiceBase("Game", "Bots") {}
};

}
