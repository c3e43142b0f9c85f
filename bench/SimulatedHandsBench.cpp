#include "engine/base/DebugLog.hpp"
#include "engine/storage/Files.hpp"
#include "game/ProjectInstaller.hpp"
#include "tools/simulator/run/SimulatedPlay.hpp"

#include <benchmark/benchmark.h>

#include <unistd.h>

// Whole hands in the whole game, from the tap to the payout, with the server in memory and the start of the
// game.
static void SimulatedHands(benchmark::State& state) {
    static const bool isKnown = (Cardkeep::AddGameContent(), true);
    benchmark::DoNotOptimize(isKnown);
    engine::DebugLog::SetConsole(false);
    const auto folder =
        std::filesystem::temp_directory_path() / ("cardkeep-hands-" + std::to_string(getpid()));
    engine::SetDataFolder(folder);
    for (auto _ : state) {
        Tools::SimulatedPlay play({.HasTroubles = false, .StartEnergy = 20'000});
        play.Run();
        state.SetItemsProcessed(state.items_processed() + play.Hands());
        std::filesystem::remove_all(folder);
    }
    engine::SetDataFolder({});
}
BENCHMARK(SimulatedHands)->Unit(benchmark::kMillisecond);
