/*
 * Loads the balance document, settles the player's version and hands table lookups to the parser.
 * Initialize needs the saves before it settles the version, and the parsed tables before it can
 * fill the game's settings.
 */
#include "backend/balance/GlobalBalanceService.hpp"

#include "backend/balance/GameConfigProvider.hpp"
#include "balance/BalanceTables.hpp"
#include "balance/QueueKingdomsContainer.hpp"

#include <stdexcept>

namespace BackEnd {

using namespace engine;
using SaveSystem::PlayerGlobalSaveData;

Task<> GlobalBalanceService::Initialize(Task<> saves) {
    const std::string document = co_await _nakamaService->Requests().GetBalanceSheet();
    // ReadSave sets _balanceVersion, so the version must not be settled earlier.
    co_await saves;
    SetupBalanceVersion();
    // The parser keeps the version it is built with; a later change of _balanceVersion doesn't
    // reach it.
    _balanceParser.emplace(_balanceVersion).Initialize(document);
    _gameConfigProvider->Construct(Balance::TableOf<Balance::GameConfigContainer>(*this).Get());
}

// Without debugging the remote value replaces whatever the save held. With debugging a saved
// choice stays, and the configured version fills in only for NoBalanceVersion.
void GlobalBalanceService::SetupBalanceVersion() {
    if (!Publisher::GameDebugService::DebugEnabled(*_sdk))
        _balanceVersion = _sdk->RemoteValue("version");
    else if (_balanceVersion == PlayerGlobalSaveData::NoBalanceVersion)
        _balanceVersion = _gameConfigProvider->GameConfig().BalanceVersion;
}

const Foundation::GoogleSheetsDataContainer* GlobalBalanceService::Find(std::string_view key,
                                                                        IsWanted isWanted) {
    if (!_balanceParser)
        throw std::logic_error("The table " + std::string(key) +
                               " is asked for before the balance document is loaded");
    return _balanceParser->Get(key, isWanted);
}

void GlobalBalanceService::ReadSave(const PlayerGlobalSaveData* data) {
    // No save counts as no version chosen.
    _balanceVersion = data ? data->BalanceVersion : PlayerGlobalSaveData::NoBalanceVersion;
}

void GlobalBalanceService::WriteSave(PlayerGlobalSaveData& saveData) {
    saveData.BalanceVersion = _balanceVersion;
}

void InstallBalance(Scope& scope) {
    Balance::BalanceTables::AddAll<Balance::GameConfigContainer, Balance::QueueKingdomsContainer>();
    scope.Bind<GameConfigProvider, Balance::IGameConfigProvider>();
    scope.Bind<GlobalBalanceService, Balance::IGlobalBalanceService>();
}

}
