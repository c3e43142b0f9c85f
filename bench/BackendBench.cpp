#include "backend/CurlTransport.hpp"
#include "backend/NakamaService.hpp"
#include "engine/base/DebugLog.hpp"
#include "engine/reflection/Json.hpp"
#include "engine/storage/Files.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "gameserver/HttpFront.hpp"

#include <benchmark/benchmark.h>

#include <thread>
#include <unistd.h>

using namespace BackEnd;
using namespace engine;
using namespace GameServers;

namespace {

// A game and a server on disk that speak over loopback.
class Online {
public:
    Online() {
        DebugLog::SetConsole(false);
        SetDataFolder(Folder);
        WriteTables();
        _server.emplace(
            GameServerSettings{.DataFile = Folder / "gameserver.db", .TablesFolder = Folder / "tables"});
        _front.emplace(*_server, 0);
        _project->Bind<CurlTransport, IHttpTransport>("http://127.0.0.1:" + std::to_string(_front->Port()));
        InstallBackend(*_project, "");
        Await(_project->Get<INakamaService>().Initialize({}));
    }
    ~Online() {
        _project.Close();
        _front.reset();
        _server.reset();
        SetDataFolder({});
        std::filesystem::remove_all(Folder);
    }

    INakamaRequests& Requests() { return _project->Get<INakamaService>().Requests(); }
    template <class T>
    T Await(Task<T> task) {
        while (!task.IsFinished()) {
            _loop.RunFrame(0);
            std::this_thread::yield();
        }
        return task.Result();
    }

private:
    // As many and as large as the game's own.
    void WriteTables() {
        for (int table = 0; table < 115; ++table) {
            std::string text = "ID,RewardType,RewardValue,StartDate,Level,Money,Energy,Comment\n";
            for (int row = 0; row < 40; ++row)
                text += std::to_string(row) + ",Money," + std::to_string(row * 1000) +
                        ",2026-12-23 18:30:00,7,1500,20,\"a, b\"\n";
            WriteFile(Folder / "tables" / ("Table.Number" + std::to_string(table) + ".csv"), text);
        }
    }

    const std::filesystem::path Folder =
        std::filesystem::temp_directory_path() / ("cardkeep-bench-" + std::to_string(getpid()));
    std::optional<GameServer> _server;
    std::optional<HttpFront> _front;
    FrameLoop _loop;
    OpenScope _project = Scope::OpenRoot("Project");
};

// Each waits for its answer, and the server writes each to the disk.
void QueuedCalls(benchmark::State& state) {
    Online game;
    for (auto _ : state)
        game.Await(game.Requests().UpdateWallet("money", 1, {"Bench"}));
    state.SetItemsProcessed(state.iterations());
}
BENCHMARK(QueuedCalls)->UseRealTime()->Unit(benchmark::kMicrosecond);

// From the request to a document whose tables can be read.
void BalanceDocument(benchmark::State& state) {
    Online game;
    std::size_t tables = 0;
    for (auto _ : state)
        tables = ParseJson(game.Await(game.Requests().GetBalanceSheet()))["resultData"].size();
    state.counters["tables"] = double(tables);
}
BENCHMARK(BalanceDocument)->UseRealTime()->Unit(benchmark::kMillisecond);

}
