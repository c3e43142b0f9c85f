#pragma once

#include "features/player/IPlayerProfileNakamaSaveLoadService.hpp"

namespace Features::Player {

struct PlayerProfileSaveData {
    int PlayerIconIndex = 0;
    std::string PlayerNickName;
};
BOOST_DESCRIBE_STRUCT(PlayerProfileSaveData, (), (PlayerIconIndex, PlayerNickName))

struct PlayerProfileStorageData {
    // None until the player has changed his profile.
    std::optional<Player::PlayerProfileSaveData> PlayerProfileSaveData;
};
BOOST_DESCRIBE_STRUCT(PlayerProfileStorageData, (), (PlayerProfileSaveData))

class PlayerProfileNakamaSaveLoadService final
    : public SaveSystem::SaveLoadServiceBase<PlayerProfileStorageData>,
      public IPlayerProfileNakamaSaveLoadService {
public:
    PlayerProfileNakamaSaveLoadService() : SaveLoadServiceBase("PlayerSaveData", "PlayerProfile") {}
};

}
