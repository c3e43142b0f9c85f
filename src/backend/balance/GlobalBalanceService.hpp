#pragma once

#include "backend/INakamaService.hpp"
#include "backend/balance/IBalanceParser.hpp"
#include "backend/balance/IGameConfigProvider.hpp"
#include "backend/balance/IGlobalBalanceService.hpp"
#include "engine/scopes/Inject.hpp"
#include "publisher/IPublisherSdk.hpp"
#include "savesystem/PlayerGlobalSaveData.hpp"
#include "savesystem/SaveLoadServiceBase.hpp"

namespace BackEnd {

// Fetches the balance document once and fixes which of its versions this player gets: the publisher says so
// from afar, a tester chooses it himself.
class GlobalBalanceService final : public engine::Object,
                                   public IGlobalBalanceService,
                                   public SaveSystem::ISaveReader<SaveSystem::PlayerGlobalSaveData>,
                                   public SaveSystem::ISaveWriter<SaveSystem::PlayerGlobalSaveData> {
public:
    explicit GlobalBalanceService(BalanceParserFactory makeParser) : _makeParser(std::move(makeParser)) {}

    engine::Task<> Initialize() override;
    int BalanceVersion() const override { return _balanceVersion; }
    void ChangeBalanceVersion(int version) override { _balanceVersion = version; }

    void ReadSave(const SaveSystem::PlayerGlobalSaveData* data) override;
    void WriteSave(SaveSystem::PlayerGlobalSaveData& saveData) override;

private:
    Foundation::GoogleSheetsDataContainer* GetContainer(const std::string& key) override;
    void SetupBalanceVersion();

    int _balanceVersion = 0;
    BalanceParserFactory _makeParser;
    std::unique_ptr<IBalanceParser> _balanceParser;
    engine::Inject<INakamaService> _nakamaService;
    engine::Inject<IGameConfigProvider> _gameConfigProvider;
    engine::Inject<Publisher::IPublisherSdk> _sdk;
};

}
