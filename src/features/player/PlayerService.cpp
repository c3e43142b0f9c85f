#include "features/player/PlayerService.hpp"

#include "engine/drawing/Sprites.hpp"
#include "engine/random/Random.hpp"
#include "logging/Log.hpp"

namespace Features::Player {

using namespace engine;
using SaveSystem::PlayerGlobalSaveData;

Task<> PlayerService::Initialize() {
    const std::string& known = _nakamaService->Profile().Account.DisplayName;
    if (!_playerProfileSaveData)
        _playerProfileSaveData = {
            0, known.empty() ? "Player" + std::to_string(Random::Shared().Integer(100, 999'999)) : known};
    _data.Name = _playerProfileSaveData->PlayerNickName;
    ChangeIcon(_playerProfileSaveData->PlayerIconIndex);
    // A name that did not reach the server the last time is sent again.
    if (known != _data.Name)
        co_await SendName();
}

void PlayerService::ChangeNickName(const std::string& nickName) {
    _data.Name = nickName;
    _playerChangeHandler->OnUpdateNickName.Raise();
}

void PlayerService::ChangeIcon(int iconIndex) {
    _data.IconIndex = iconIndex;
    _data.Icon = _playerProfileIconsConfig->GetIcon(iconIndex);
}

Task<> PlayerService::Warmup(CancellationToken) {
    Sprites::Prepare(_playerProfileIconsConfig->PlayerProfileIcons);
    return {};
}

Task<> PlayerService::IncrementAttacksCount() {
    ++_attacksCount;
    return _playerSaveLoadService->Save();
}

Task<> PlayerService::IncrementGatesRobberyCount() {
    ++_gatesRobberyCount;
    return _playerSaveLoadService->Save();
}

Task<> PlayerService::SaveProfileView() {
    PlayerProfileSaveData& saved =
        _playerProfileSaveData.emplace(_playerProfileSaveData.value_or(PlayerProfileSaveData{}));
    const bool isRenamed = saved.PlayerNickName != _data.Name;
    const bool hasNewIcon = saved.PlayerIconIndex != _data.IconIndex;
    saved = {_data.IconIndex, _data.Name};
    // First, since a save waits until the server can be reached.
    if (isRenamed || hasNewIcon)
        co_await _playerProfileSaveLoadService->Save();
    if (isRenamed)
        co_await SendName();
}

Task<> PlayerService::SendName() {
    try {
        co_await _nakamaService->Requests().ChangeNickName(_playerProfileSaveData->PlayerNickName);
    } catch (const Cancelled&) {
        throw;
    } catch (const std::exception& error) {
        Log::Network::Warn("The player's new name is sent again at the next start: {}", error.what());
    }
}

void PlayerService::ReadSave(const PlayerGlobalSaveData* data) {
    _gatesRobberyCount = data ? data->CountCompletedGatesRobbery : 0;
    _attacksCount = data ? data->CountAttacks : 0;
}

void PlayerService::WriteSave(PlayerGlobalSaveData& saveData) {
    saveData.CountCompletedGatesRobbery = _gatesRobberyCount;
    saveData.CountAttacks = _attacksCount;
}

void PlayerService::ReadSave(const PlayerProfileStorageData* data) {
    _playerProfileSaveData = data ? data->PlayerProfileSaveData : std::nullopt;
}

void PlayerService::WriteSave(PlayerProfileStorageData& saveData) {
    saveData.PlayerProfileSaveData = _playerProfileSaveData;
}

}
