#include "engine/animation/Motions.hpp"
#include "engine/drawing/Renderer.hpp"
#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/drawing/Sprites.hpp"
#include "engine/drawing/WorldText.hpp"
#include "engine/scene/World.hpp"
#include "engine/window/Window.hpp"

#include <benchmark/benchmark.h>

// A busy screen: 1,000 pictures that fly about and 100 texts. Run it with SDL_VIDEODRIVER=offscreen. What the
// card does with the draw calls is not counted: without a real one, the processor would do that too.

using namespace engine;

namespace {

struct BusyScreen {
    Window Place{"Benchmark", {540, 960}};
    FrameLoop Loop;
    Share<World> Scene = Make<World>(Loop);
    Renderer Painter;
    Camera* Eye = nullptr;

    BusyScreen() {
        SceneObject& eye = Add("Camera", {0, 0, -100});
        Eye = &eye.AddComponent<Camera>();
        Eye->SetScreenSize({540, 960});
        for (int index = 0; index < 1000; ++index)
            AddCoin(index);
        for (int index = 0; index < 100; ++index)
            AddText(index);
        Loop.RunFrame();
        Painter.DrawWorld(*Scene, *Eye);
    }
    SceneObject& Add(std::string name, Vector3 place) {
        SceneObject& object = Scene->Create(std::move(name), Scene->Root());
        object.GetTransform().SetLocalPosition(place);
        return object;
    }
    void AddCoin(int index) {
        SceneObject& coin = Add("Coin", {float(index % 25) * 0.4f - 5, float(index / 25) * 0.4f - 8});
        coin.AddComponent<SpriteRenderer>().SetSprite(Sprites::Get(index % 2 ? "icons/coin" : "icons/crown"));
        MoveLocalTo(coin.GetTransform(), {0, 1, 0}, 1).SetRelative().SetLoops(-1, engine::Loop::Yoyo);
    }
    void AddText(int index) {
        auto& text = Add("Text", {float(index % 10) - 5, float(index / 10) - 5}).AddComponent<WorldText>();
        text.SetText("+7,500");
        text.SetOutlineWidth(0.1f);
    }
};

BusyScreen& Screen() {
    static BusyScreen screen;
    return screen;
}

void Update(benchmark::State& state) {
    BusyScreen& screen = Screen();
    for (auto _ : state)
        screen.Loop.RunFrame();
}
BENCHMARK(Update)->Unit(benchmark::kMicrosecond);

void UpdateAndDrawLists(benchmark::State& state) {
    BusyScreen& screen = Screen();
    for (auto _ : state) {
        screen.Loop.RunFrame();
        benchmark::DoNotOptimize(&screen.Painter.Collect(*screen.Scene, *screen.Eye));
    }
    screen.Painter.DrawWorld(*screen.Scene, *screen.Eye);
    state.counters["DrawCalls"] = screen.Painter.LastFrame().DrawCalls;
    state.counters["Quads"] = screen.Painter.LastFrame().Quads;
}
BENCHMARK(UpdateAndDrawLists)->Unit(benchmark::kMicrosecond);

}

BENCHMARK_MAIN();
