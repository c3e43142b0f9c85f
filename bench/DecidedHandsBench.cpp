#include "game/ProjectInstaller.hpp"
#include "tools/odds/SimulatedTable.hpp"

#include <benchmark/benchmark.h>

// Deciding a hand and finding its cards, on one core.
static void DecidedHands(benchmark::State& state) {
    static const bool isKnown = (Cardkeep::AddGameContent(), true); // the modes know what their games pay
    benchmark::DoNotOptimize(isKnown);
    Tools::SimulatedTable table({});
    for (auto _ : state)
        benchmark::DoNotOptimize(table.Deal().Value);
    state.SetItemsProcessed(state.iterations());
}
BENCHMARK(DecidedHands);
