#include "driver/Driver.hpp"
#include "engine/base/DebugLog.hpp"
#include "engine/config/Config.hpp"
#include "engine/drawing/Renderer.hpp"
#include "engine/storage/Files.hpp"
#include "engine/window/Window.hpp"
#include "game/DrivenServer.hpp"
#include "game/ProjectInstaller.hpp"
#include "presentation/tutorial/TutorialConfig.hpp"
#include "rewards/reveal/GameRewardsAnimationsPlayer.hpp"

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

// The game at its table, as a player sees it.
class ShownTable {
public:
    ShownTable() {
        _driver.Do("until Deck 30");
        _driver.Do("run 1");
        _painter.DrawWorld(_game.GetWorld(), _game.GetCamera());
    }
    void Do(std::string_view command) { _driver.Do(command); }
    Scope& Services() { return _game.Running().GetScope(); }
    // With something that begins in this frame.
    void RunFrame(const std::function<void()>& beginning = [] {}) {
        const double begin = CpuMilliseconds();
        beginning();
        _game.Running().Loop().RunFrame();
        benchmark::DoNotOptimize(&_painter.Collect(_game.GetWorld(), _game.GetCamera()));
        WorstFrame = std::max(WorstFrame, CpuMilliseconds() - begin);
    }
    double WorstFrame = 0; // in milliseconds

private:
    struct Content {
        Content() {
            DebugLog::SetConsole(false);
            SetDataFolder(std::filesystem::temp_directory_path() / "table-bench");
            std::filesystem::remove_all(DataFolder());
            static const bool isKnown = (Cardkeep::AddGameContent(), true);
            (void)isKnown;
            Config<Presentation::TutorialConfig>::Change([](auto& config) { config.IsSkipTutorial = true; });
        }
    };
    const Content _content;
    const Window _window{"Benchmark", {540, 960}};
    Renderer _painter;
    Cardkeep::DrivenServer _server;
    Cardkeep::Game _game{_server.Connect()};
    Driving::Driver _driver{_game};
};

void FirstHands(benchmark::State& state) {
    ShownTable table;
    constexpr int framesOfAHand = 300;
    int frame = 0;
    for (auto _ : state) {
        if (frame++ % framesOfAHand == 0) {
            state.PauseTiming();
            table.Do("tap Deck");
            state.ResumeTiming();
        }
        table.RunFrame();
    }
    state.counters["WorstFrameMilliseconds"] = table.WorstFrame;
}
BENCHMARK(FirstHands)->Unit(benchmark::kMicrosecond)->Iterations(8 * 300);

// The flights to the counters follow each reveal.
Task<> WithRest(Task<> reveal) {
    co_await reveal;
    co_await Seconds(1);
}

// Three times as many as a give-out shows together.
void FiftyRewardsOutOfABox(benchmark::State& state) {
    ShownTable table;
    Rewards::RewardsList rewards;
    for (int count = 0; count < 25; ++count) {
        rewards.push_back(std::make_shared<Rewards::MoneyReward>(count * 1000));
        rewards.push_back(std::make_shared<Rewards::EnergyReward>(count));
    }
    auto& player = table.Services().Get<Rewards::GameRewardsAnimationsPlayer>();
    const auto show = [&] {
        return WithRest(player.Play({.Rewards = rewards,
                                     .SpawnType = Rewards::SpawnType::Chest,
                                     .GiftType = Rewards::GiftType::Chest},
                                    {}));
    };
    Task<> reveal = show();
    while (!reveal.IsFinished()) // the first one reads the pictures
        table.RunFrame();
    table.WorstFrame = 0;
    for (auto _ : state)
        table.RunFrame([&] {
            if (reveal.IsFinished())
                reveal = show();
        });
    state.counters["WorstFrameMilliseconds"] = table.WorstFrame;
}
BENCHMARK(FiftyRewardsOutOfABox)->Unit(benchmark::kMicrosecond)->Iterations(4 * 600);

}

BENCHMARK_MAIN();
