#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"
#include "savesystem/player/PlayerGlobalSaveData.hpp"

namespace SaveSystem {

class IPlayerSaveLoadService : public virtual ISaveLoadService {};

class PlayerSaveLoadService final : public SaveLoadServiceBase<PlayerGlobalSaveData>,
                                    public IPlayerSaveLoadService {
public:
    PlayerSaveLoadService() : SaveLoadServiceBase("PlayerSaveData", "Player") {}
};

}
