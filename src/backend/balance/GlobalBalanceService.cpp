#include "backend/balance/GlobalBalanceService.hpp"

#include <stdexcept>

namespace BackEnd {

using namespace engine;
using SaveSystem::PlayerGlobalSaveData;

Task<> GlobalBalanceService::Initialize() {
    SetupBalanceVersion();
    const std::string document = co_await _nakamaService->Requests().GetBalanceSheet();
    _balanceParser = _makeParser(_balanceVersion);
    _balanceParser->Initialize(document);
    const auto* game = Get<GameConfigContainer>("Balance.Game");
    if (!game)
        throw std::runtime_error("The game can't start without the balance table Balance.Game");
    _gameConfigProvider->Construct(game->Data);
}

void GlobalBalanceService::SetupBalanceVersion() {
    if (!Publisher::GameDebugService::DebugEnabled(*_sdk))
        _balanceVersion = _sdk->RemoteValue("version");
    else if (_balanceVersion == PlayerGlobalSaveData::NoBalanceVersion)
        _balanceVersion = _gameConfigProvider->GameConfig().BalanceVersion;
}

Foundation::GoogleSheetsDataContainer* GlobalBalanceService::GetContainer(const std::string& key) {
    if (!_balanceParser)
        throw std::logic_error("The table " + key + " is asked for before the balance document is loaded");
    return _balanceParser->Get(key);
}

void GlobalBalanceService::ReadSave(const PlayerGlobalSaveData* data) {
    _balanceVersion = data ? data->BalanceVersion : PlayerGlobalSaveData::NoBalanceVersion;
}

void GlobalBalanceService::WriteSave(PlayerGlobalSaveData& saveData) {
    saveData.BalanceVersion = _balanceVersion;
}

}
