#pragma once

#include "savesystem/IPlayerSaveLoadService.hpp"
#include "savesystem/PlayerGlobalSaveData.hpp"

namespace SaveSystem {

class PlayerSaveLoadService final : public SaveLoadServiceBase<PlayerGlobalSaveData>,
                                    public IPlayerSaveLoadService {
public:
    PlayerSaveLoadService() : SaveLoadServiceBase("PlayerSaveData", "Player") {}
};

}
