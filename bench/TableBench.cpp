#include "driver/Driver.hpp"
#include "engine/base/DebugLog.hpp"
#include "engine/drawing/Renderer.hpp"
#include "engine/storage/Files.hpp"
#include "engine/window/Window.hpp"
#include "game/DrivenServer.hpp"
#include "game/ProjectInstaller.hpp"

#include <benchmark/benchmark.h>

// The guided first hands at the table, with the win of a 21 among them: what a frame costs on the average and
// at its worst. Run it with SDL_VIDEODRIVER=offscreen. The local server's work counts too; the graphics
// card's doesn't.

using namespace engine;

namespace {

void FirstHands(benchmark::State& state) {
    DebugLog::SetConsole(false);
    SetDataFolder(std::filesystem::temp_directory_path() / "table-bench");
    std::filesystem::remove_all(DataFolder());
    Cardkeep::AddGameContent();
    const Window window("Benchmark", {540, 960});
    Renderer painter;
    Cardkeep::DrivenServer server;
    Cardkeep::Game game(server.Connect());
    Driving::Driver driver(game);
    driver.Do("until Deck 30");
    driver.Do("run 1");
    painter.DrawWorld(game.GetWorld(), game.GetCamera());

    using Clock = std::chrono::steady_clock;
    Clock::duration worst{};
    constexpr int framesOfAHand = 300;
    int frame = 0;
    for (auto _ : state) {
        if (frame++ % framesOfAHand == 0) {
            state.PauseTiming();
            driver.Do("tap Deck");
            state.ResumeTiming();
        }
        const auto begin = Clock::now();
        game.Running().Loop().RunFrame();
        benchmark::DoNotOptimize(&painter.Collect(game.GetWorld(), game.GetCamera()));
        worst = std::max(worst, Clock::now() - begin);
    }
    state.counters["WorstFrameMilliseconds"] = std::chrono::duration<double, std::milli>(worst).count();
}
BENCHMARK(FirstHands)->Unit(benchmark::kMicrosecond)->Iterations(8 * 300);

}

BENCHMARK_MAIN();
