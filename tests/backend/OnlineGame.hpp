#pragma once

#include "backend/MemoryTransport.hpp"
#include "backend/NakamaService.hpp"
#include "engine/storage/Files.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "publisher/LocalPublisherSdk.hpp"
#include "support/LogCapture.hpp"
#include "support/PatientReconnection.hpp"

#include <gmock/gmock.h>

#include <unistd.h>

// A game without a screen and a server of its own, both in virtual time.
class OnlineGame : public testing::Test {
protected:
    struct Purse final : BackEnd::IWalletUpdater {
        std::map<std::string, std::int64_t> Balances;
        void UpdateWallet(const BackEnd::UpdateWalletDataCallback& callback) override {
            for (const auto& [key, balance] : callback.ResultData.value().updated)
                Balances[key] = balance;
        }
    };

    OnlineGame() {
        engine::SetDataFolder(Folder);
        Project->Bind<BackEnd::MemoryTransport, BackEnd::IHttpTransport, BackEnd::ISocketTransport>(&Line);
        Project->Bind<PatientReconnection, BackEnd::IReconnectionService>();
        Project->Bind<Publisher::LocalPublisherSdk, Publisher::IPublisherSdk>();
        Project->BindInstance<BackEnd::IWalletUpdater>(Wallet);
        BackEnd::InstallBackend(*Project, "key-of-the-server");
        Sdk().Initialize();
    }
    ~OnlineGame() override {
        Project.Close();
        engine::SetDataFolder({});
        std::filesystem::remove_all(Folder);
    }

    BackEnd::INakamaService& Nakama() { return Project->Get<BackEnd::INakamaService>(); }
    BackEnd::INakamaRequests& Requests() { return Nakama().Requests(); }
    Publisher::LocalPublisherSdk& Sdk() { return Project->Get<Publisher::LocalPublisherSdk>(); }

    template <class T>
    T Await(engine::Task<T> task) {
        if (!Loop.RunUntil([&] { return task.IsFinished(); }))
            throw std::runtime_error("The task did not end within a minute");
        return task.Result();
    }
    void LogIn() { ASSERT_TRUE(Await(Nakama().Initialize({}))); }

    const std::filesystem::path Folder = testing::TempDir() + "cardkeep-online-" + std::to_string(getpid());
    LogCapture Log;
    engine::DateTime Time{2026, 12, 23, 18, 30};
    GameServers::GameServer Server{{.TablesFolder = Folder / "tables",
                                    .ServerKey = "key-of-the-server",
                                    .Clock = [this] { return Time; }}};
    BackEnd::ServerLine Line{Server};
    Purse Wallet;
    engine::FrameLoop Loop;
    engine::OpenScope Project = engine::Scope::OpenRoot("Project");
};
