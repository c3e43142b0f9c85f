#pragma once

#include "engine/config/Config.hpp"
#include "features/player/IPlayerService.hpp"
#include "features/player/PlayerChangeHandler.hpp"
#include "features/player/PlayerProfileIconsConfig.hpp"
#include "features/player/PlayerProfileNakamaSaveLoadService.hpp"
#include "features/raids/FakePlayer.hpp"
#include "savesystem/IPlayerSaveLoadService.hpp"
#include "savesystem/PlayerGlobalSaveData.hpp"

namespace Features::Player {

class PlayerService final : public engine::Object,
                            public IPlayerService,
                            public SaveSystem::ISaveReader<SaveSystem::PlayerGlobalSaveData>,
                            public SaveSystem::ISaveWriter<SaveSystem::PlayerGlobalSaveData>,
                            public SaveSystem::ISaveReader<PlayerProfileStorageData>,
                            public SaveSystem::ISaveWriter<PlayerProfileStorageData> {
public:
    const Raids::FakePlayer& Data() const override { return _data; }
    int GatesRobberyCount() const override { return _gatesRobberyCount; }
    int AttacksCount() const override { return _attacksCount; }
    engine::Task<> Initialize() override;
    void ChangeNickName(const std::string& nickName) override;
    void ChangeIcon(int iconIndex) override;
    engine::Task<> Warmup(engine::CancellationToken) override;
    engine::Task<> IncrementAttacksCount() override;
    engine::Task<> IncrementGatesRobberyCount() override;
    engine::Task<> SaveProfileView() override;

    void ReadSave(const SaveSystem::PlayerGlobalSaveData* data) override;
    void WriteSave(SaveSystem::PlayerGlobalSaveData& saveData) override;
    void ReadSave(const PlayerProfileStorageData* data) override;
    void WriteSave(PlayerProfileStorageData& saveData) override;

private:
    engine::Task<> SendName();

    Raids::FakePlayer _data;
    int _gatesRobberyCount = 0;
    int _attacksCount = 0;
    std::optional<PlayerProfileSaveData> _playerProfileSaveData;
    engine::Config<PlayerProfileIconsConfig> _playerProfileIconsConfig;
    engine::Inject<BackEnd::INakamaService> _nakamaService;
    engine::Inject<PlayerChangeHandler> _playerChangeHandler;
    engine::Inject<IPlayerProfileNakamaSaveLoadService> _playerProfileSaveLoadService;
    engine::Inject<SaveSystem::IPlayerSaveLoadService> _playerSaveLoadService;
};

}
