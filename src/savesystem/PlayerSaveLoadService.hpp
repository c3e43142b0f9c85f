#pragma once

#include "savesystem/IPlayerSaveLoadService.hpp"
#include "savesystem/PlayerGlobalSaveData.hpp"

namespace SaveSystem {

class PlayerSaveLoadService final : public SaveLoadServiceBase<PlayerGlobalSaveData>,
                                    public IPlayerSaveLoadService {
public:
    PlayerSaveLoadService() : SaveLoadServiceBase("PlayerSaveData", "Player") {}

private:
    // A new player's object is stored before he gets his first coins.
    bool MustExist(const BackEnd::INakamaRequests& requests) const override {
        return requests.GetWallet("money") >= 0;
    }
};

}
