#include "engine/drawing/Renderer.hpp"
#include "engine/host/Display.hpp"
#include "engine/window/Window.hpp"
#include "gallery/EffectsScene.hpp"
#include "gallery/Gallery.hpp"
#include "presentation/InstallPresentation.hpp"

#include <benchmark/benchmark.h>

// The busiest moment that a payout can bring: 25 flights of 20 icons and 25 effects, started anew each
// second, so that two rounds of them overlap. Run it with SDL_VIDEODRIVER=offscreen.

using namespace engine;

namespace {

void FlightsAndEffects(benchmark::State& state) {
    AddEngineComponents();
    Gallery::AddGalleryComponents();
    Presentation::AddPresentationComponents();
    const Window window("Benchmark", {540, 960});
    Renderer painter;
    Session session("Benchmark");
    Gallery::OpenEffectsScene(session, {540, 960});
    auto& scene = *session.GetWorld().Root().GetInChildren<Gallery::EffectsScene>();
    const auto runFrame = [&](int frame) {
        if (frame % 60 == 0)
            scene.ShowCrowd();
        session.Loop().RunFrame();
        benchmark::DoNotOptimize(&painter.Collect(session.GetWorld(), *session.GetCamera()));
    };
    int frame = 0;
    while (frame < 120) // the first round reads the pictures
        runFrame(frame++);
    for (auto _ : state)
        runFrame(frame++);
    painter.DrawWorld(session.GetWorld(), *session.GetCamera());
    state.counters["Quads"] = painter.LastFrame().Quads;
}
BENCHMARK(FlightsAndEffects)->Unit(benchmark::kMicrosecond);

}

BENCHMARK_MAIN();
