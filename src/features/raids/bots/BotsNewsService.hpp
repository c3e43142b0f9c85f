#pragma once

#include "boot/IGameModesService.hpp"
#include "features/raids/IBotsNewsNotifierService.hpp"
#include "features/raids/IBotsNewsService.hpp"
#include "features/raids/IFakePlayersService.hpp"
#include "features/raids/bots/BotsSaveLoadService.hpp"

namespace Features::Raids {

// BotsService saves the news, also those of losses that are still on their way to the server.
class BotsNewsService final : public engine::Object,
                              public IBotsNewsService,
                              public SaveSystem::ISaveReader<BotsStorageData> {
public:
    engine::Task<> AddNews(Raids::BotsNewsData newsData, bool showNotify) override;
    void Remember(Raids::BotsNewsData newsData) override;
    engine::Event<const Raids::BotsNewsData&>& NewsAdded() override { return _newsAdded; }
    const std::vector<Raids::BotsNewsData>& BotsNewsData() const override { return _botsNewsData; }
    void Initialize() override;
    bool NeedToShowNewsPanel() const override;
    engine::Task<> ConfirmNewsPanelWasShown() override;
    engine::Task<> RemovePlayerFromNewsList(FakePlayer player) override;
    engine::Task<> AddScenarioToBlackJack(engine::CancellationToken token) override;

    void ReadSave(const BotsStorageData* data) override {
        _botsNewsData = data ? data->BotsNewsData : std::vector<Raids::BotsNewsData>();
    }

private:
    std::vector<Raids::BotsNewsData> _botsNewsData; // in the order in which they were added
    // The panel comes by itself once a run.
    bool _firstTimeAfterGameOpened = false;
    engine::Event<const Raids::BotsNewsData&> _newsAdded;
    engine::Inject<engine::Scope> _container;
    engine::Inject<IFakePlayersService> _fakePlayersService;
    engine::Inject<IBotsNewsNotifierService> _botsNewsNotifier;
    engine::Inject<IBotsSaveLoadService> _botsSaveLoadService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
};

}
