#pragma once

#include "backend/MemoryTransport.hpp"
#include "backend/NakamaService.hpp"
#include "boot/assets/IAssetSource.hpp"
#include "boot/camera/ICameraService.hpp"
#include "engine/host/Display.hpp"
#include "engine/random/Random.hpp"
#include "engine/storage/Files.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "engine/templates/Templates.hpp"
#include "publisher/LocalPublisherSdk.hpp"
#include "support/LogCapture.hpp"
#include "ui/install/InstallUi.hpp"
#include "ui/panels/IPanelStorage.hpp"
#include "ui/panels/IUIFactory.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

#include <gmock/gmock.h>

// Assets that take as long as the test wants.
class SlowAssets final : public engine::Object, public Boot::IAssetSource {
public:
    std::function<double()> Delay = [] { return 0.0; };
    std::map<std::string, int> Held;

    engine::Task<> Load(std::string key, engine::CancellationToken token) override {
        if (const double seconds = Delay(); seconds > 0)
            co_await engine::Seconds(seconds, token);
        ++Held[key];
    }
    void Release(const std::string& key) override { --Held[key]; }
    engine::Task<std::vector<std::string>> CheckForCatalogUpdates() override {
        co_return std::vector<std::string>();
    }
    engine::Task<> UpdateCatalogs(std::vector<std::string>) override { return {}; }
};

// A game with panels and a server, without a window and in virtual time.
class UiGame : public testing::Test {
protected:
    UiGame() {
        engine::SetContentFolder(PROJECT_FOLDER "/content");
        engine::SetDataFolder(testing::TempDir() + "cardkeep-ui-" + std::to_string(getpid()));
        engine::AddEngineComponents();
        Ui::AddUiPanels();
        engine::Scope& scope = Game.GetScope();
        Ui::InstallUi(scope);
        BackEnd::InstallBackend(scope, "");
        scope.Bind<BackEnd::MemoryTransport, BackEnd::IHttpTransport>(&Line);
        scope.Bind<Publisher::LocalPublisherSdk, Publisher::IPublisherSdk>();
        scope.Bind<SlowAssets, Boot::IAssetSource>();
        Await(Get<Boot::ICameraService>().Initialize({}));
        Await(Get<Ui::IPanelStorage>().WarmUp({}));
        Await(Get<Ui::IUIFactory>().Initialize({}));
    }

    template <class Service>
    Service& Get() {
        return Game.GetScope().Get<Service>();
    }
    template <class T>
    void Await(engine::Task<T> task) {
        ASSERT_TRUE(Game.Loop().RunUntil([&] { return task.IsFinished(); }));
        if (task.HasFailed())
            task.Result();
    }
    void Run(double seconds) { Game.Loop().Run(seconds); }

    LogCapture Log;
    GameServers::GameServer Server{{}};
    BackEnd::ServerLine Line{Server};
    engine::Session Game{"Test"};
};
