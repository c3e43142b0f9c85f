#pragma once

#include "backend/INakamaService.hpp"
#include "balance/BalanceParser.hpp"
#include "balance/IGameConfigProvider.hpp"
#include "balance/IGlobalBalanceService.hpp"
#include "engine/scopes/Inject.hpp"
#include "publisher/IPublisherSdk.hpp"
#include "savesystem/PlayerGlobalSaveData.hpp"
#include "savesystem/SaveLoadServiceBase.hpp"

namespace BackEnd {

// Fetches the balance document once and fixes which of its versions this player gets: the publisher says so
// from afar, a tester chooses it himself.
class GlobalBalanceService final : public engine::Object,
                                   public Balance::IGlobalBalanceService,
                                   public SaveSystem::ISaveReader<SaveSystem::PlayerGlobalSaveData>,
                                   public SaveSystem::ISaveWriter<SaveSystem::PlayerGlobalSaveData> {
public:
    engine::Task<> Initialize(engine::Task<> saves) override;
    int BalanceVersion() const override { return _balanceVersion; }
    void ChangeBalanceVersion(int version) override { _balanceVersion = version; }

    void ReadSave(const SaveSystem::PlayerGlobalSaveData* data) override;
    void WriteSave(SaveSystem::PlayerGlobalSaveData& saveData) override;

private:
    const Foundation::GoogleSheetsDataContainer* Find(std::string_view key, IsWanted isWanted) override;
    void SetupBalanceVersion();

    int _balanceVersion = 0;
    std::optional<Balance::BalanceParser> _balanceParser;
    engine::Inject<INakamaService> _nakamaService;
    engine::Inject<Balance::IGameConfigProvider> _gameConfigProvider;
    engine::Inject<Publisher::IPublisherSdk> _sdk;
};

// Binds the tables' service and the settings that come with them. Features add their tables themselves.
void InstallBalance(engine::Scope& scope);

}
