#include "driver/Driver.hpp"
#include "engine/base/DebugLog.hpp"
#include "engine/config/Config.hpp"
#include "engine/drawing/Renderer.hpp"
#include "engine/storage/Files.hpp"
#include "engine/window/Window.hpp"
#include "game/DrivenServer.hpp"
#include "game/ProjectInstaller.hpp"
#include "presentation/tutorial/TutorialConfig.hpp"

#include <benchmark/benchmark.h>
#include <ctime>

// The first hands of a new player, with the win of a 21 among them: what a frame costs on the average and
// at its worst. Run it with SDL_VIDEODRIVER=offscreen. The local server's work counts too; the graphics
// card's doesn't.

using namespace engine;

namespace {

// Of this thread, so that other programs don't count.
double CpuMilliseconds() {
    timespec time{};
    clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
    return double(time.tv_sec) * 1e3 + double(time.tv_nsec) / 1e6;
}

void FirstHands(benchmark::State& state) {
    DebugLog::SetConsole(false);
    SetDataFolder(std::filesystem::temp_directory_path() / "table-bench");
    std::filesystem::remove_all(DataFolder());
    Cardkeep::AddGameContent();
    auto tutorial = *Config<Presentation::TutorialConfig>("presentation/TutorialConfig");
    tutorial.IsSkipTutorial = true;
    Config<Presentation::TutorialConfig>::Replace("presentation/TutorialConfig", tutorial);
    const Window window("Benchmark", {540, 960});
    Renderer painter;
    Cardkeep::DrivenServer server;
    Cardkeep::Game game(server.Connect());
    Driving::Driver driver(game);
    driver.Do("until Deck 30");
    driver.Do("run 1");
    painter.DrawWorld(game.GetWorld(), game.GetCamera());

    double worst = 0;
    constexpr int framesOfAHand = 300;
    int frame = 0;
    for (auto _ : state) {
        if (frame++ % framesOfAHand == 0) {
            state.PauseTiming();
            driver.Do("tap Deck");
            state.ResumeTiming();
        }
        const double begin = CpuMilliseconds();
        game.Running().Loop().RunFrame();
        benchmark::DoNotOptimize(&painter.Collect(game.GetWorld(), game.GetCamera()));
        worst = std::max(worst, CpuMilliseconds() - begin);
    }
    state.counters["WorstFrameMilliseconds"] = worst;
}
BENCHMARK(FirstHands)->Unit(benchmark::kMicrosecond)->Iterations(8 * 300);

}

BENCHMARK_MAIN();
