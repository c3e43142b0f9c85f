#include "boot/IGameStateMachine.hpp"
#include "driver/Driver.hpp"
#include "engine/base/DebugLog.hpp"
#include "engine/base/Memory.hpp"
#include "engine/config/Config.hpp"
#include "engine/drawing/Renderer.hpp"
#include "engine/drawing/Sprites.hpp"
#include "engine/storage/Files.hpp"
#include "engine/window/Window.hpp"
#include "game/DrivenServer.hpp"
#include "game/ProjectInstaller.hpp"
#include "presentation/tutorial/TutorialConfig.hpp"
#include "rewards/reveal/GameRewardsAnimationsPlayer.hpp"

#include <benchmark/benchmark.h>
#include <ctime>
#include <fstream>
#include <unistd.h>

// The whole game, as a player has it in his hand: its start, what frames cost on the average and at their
// worst, and its memory. Run it with SDL_VIDEODRIVER=offscreen. The graphics card's work doesn't count.

using namespace engine;

namespace {

// Of this thread, so that other programs don't count.
double CpuMilliseconds() {
    timespec time{};
    clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
    return double(time.tv_sec) * 1e3 + double(time.tv_nsec) / 1e6;
}

double Megabytes() {
    std::ifstream file("/proc/self/statm");
    double all = 0;
    double resident = 0;
    file >> all >> resident;
    return resident * double(sysconf(_SC_PAGESIZE)) / 1e6;
}

// A player who knows the game, at his table, on a day with many events.
class ShownGame {
public:
    ShownGame() {
        _server.AddCommands(_driver, _game);
        Do("clock 2026-12-16 12:00:00");
        for (const char* fromTheFirstKingdomOn :
             {"MiniSlot.Definition Slot_Crown,1,1", "Plinko.Definition Plinko_Weekend,1,1,Usual",
              "KingdomBoom.Definition Boom_Weekend,1,1,Weekend",
              "EventBarTable.Definition Hearts,1,1,Hearts"})
            Do(std::string("table ") + fromTheFirstKingdomOn);
        Do("until DeckView 30");
        Draw(); // asks for the pictures
        Do("run 2");
    }
    std::string Do(std::string_view command) { return _driver.Do(command); }
    void Start(std::initializer_list<const char*> events) {
        for (const char* event : events) {
            Do(std::string("event start ") + event);
            Do("run 3");
        }
        Draw(); // reads the pictures of their buttons
    }
    void Enter(const std::string& mode) {
        if (mode == "BlackJack") // as players come back
            Services().Get<Boot::IGameStateMachine>().EnterState(Boot::GlobalState::LoadDefaultState);
        else
            Do("mode " + mode);
        for (int second = 0; second < 5; ++second) {
            Do("run 1");
            Draw();
        }
    }
    Scope& Services() { return _game.Running().GetScope(); }
    FrameLoop& Loop() { return _game.Running().Loop(); }
    Input& Touch() { return _game.GetInput(); }
    int Draw() {
        _painter.DrawWorld(_game.GetWorld(), _game.GetCamera());
        _window.Present();
        return _painter.LastFrame().DrawCalls;
    }
    // With something that begins in this frame.
    void RunFrame(const std::function<void()>& beginning = [] {}) {
        const double begin = OwnMilliseconds();
        beginning();
        Loop().RunFrame();
        benchmark::DoNotOptimize(&_painter.Collect(_game.GetWorld(), _game.GetCamera()));
        WorstFrame = std::max(WorstFrame, OwnMilliseconds() - begin);
    }
    double WorstFrame = 0; // in milliseconds, without the server's work

private:
    double OwnMilliseconds() { return CpuMilliseconds() - _server.Line().ServerWork.count() * 1e3; }

    struct Content {
        Content() {
            DebugLog::SetConsole(false);
            Sprites::ReadInNoTime();
            SetDataFolder(std::filesystem::temp_directory_path() / "game-bench");
            std::filesystem::remove_all(DataFolder());
            static const bool isKnown = (Cardkeep::AddGameContent(), true);
            (void)isKnown;
            Config<Presentation::TutorialConfig>::Change([](auto& config) { config.IsSkipTutorial = true; });
        }
    };
    const Content _content;
    Window _window{"Benchmark", {540, 960}};
    Renderer _painter;
    Cardkeep::DrivenServer _server{{}, ContentFolder() / "calendar"};
    Cardkeep::Game _game{_server.Connect()};
    Driving::Driver _driver{_game};
};

// The most that the game holds in each mode, round after round, above a window that shows nothing. It comes
// first, while the process is new.
void MemoryInTheModes(benchmark::State& state) {
    double emptyWindow = 0;
    {
        const Window window{"Benchmark", {540, 960}};
        const Renderer painter;
        emptyWindow = Megabytes();
    }
    ShownGame game;
    game.Start({"MiniSlot Slot_Crown", "Plinko Plinko_Weekend"});
    std::map<std::string, double> most;
    for (auto _ : state)
        for (const char* mode : {"BlackJack", "BuildMeta", "BlackJack", "AutoBattle", "BlackJack", "Plinko",
                                 "BlackJack", "MiniSlot", "BlackJack", "ObserveMeta"}) {
            game.Enter(mode);
            most[mode] = std::max(most[mode], Megabytes() - emptyWindow);
        }
    for (const auto& [mode, megabytes] : most)
        state.counters[mode] = megabytes;
}
BENCHMARK(MemoryInTheModes)->Unit(benchmark::kSecond)->Iterations(10);

// From the closed game to the first tap that counts.
void StartOfAKnownPlayer(benchmark::State& state) {
    ShownGame game;
    double waited = 0;
    for (auto _ : state) {
        const double begin = CpuMilliseconds();
        game.Do("restart");
        game.Do("until DeckView 30");
        state.SetIterationTime((CpuMilliseconds() - begin) / 1e3);
        waited += game.Loop().Time();
    }
    const double withoutLine = waited / double(state.iterations());
    game.Do("server delay 1");
    game.Do("restart");
    game.Do("until DeckView 60");
    state.counters["WaitedMilliseconds"] = withoutLine * 1e3; // for frames, whatever they cost
    state.counters["WaysToTheServer"] = std::round(game.Loop().Time() - withoutLine);
}
BENCHMARK(StartOfAKnownPlayer)->Unit(benchmark::kMillisecond)->UseManualTime()->Iterations(5);

// Plays on, with a tap now and then.
void Play(benchmark::State& state, ShownGame& game, std::string_view tapped, int framesBetweenTaps = 300) {
    int frame = 0;
    game.WorstFrame = 0;
    for (auto _ : state) {
        const bool isTap = frame++ % framesBetweenTaps == 0;
        if (isTap) {
            state.PauseTiming();
            game.Do("press " + std::string(tapped));
            state.ResumeTiming();
        }
        game.RunFrame([&] {
            if (isTap)
                game.Touch().Release();
        });
    }
    state.counters["WorstFrameMilliseconds"] = game.WorstFrame;
    state.counters["DrawCalls"] = game.Draw();
}

void Hands(benchmark::State& state) {
    ShownGame game;
    game.Start({"MiniSlot Slot_Crown", "Plinko Plinko_Weekend", "KingdomBoom Boom_Weekend",
                "Bar Hearts eventbar/Hearts"});
    Play(state, game, "DeckView");
}
BENCHMARK(Hands)->Unit(benchmark::kMicrosecond)->Iterations(8 * 300);

void Battle(benchmark::State& state) {
    ShownGame game;
    game.Do("server wallet fold_currency 5000");
    game.Do("restart");
    game.Do("until DeckView 30");
    game.Enter("AutoBattle");
    Play(state, game, "Deck");
}
BENCHMARK(Battle)->Unit(benchmark::kMicrosecond)->Iterations(2 * 300);

void PlinkoBalls(benchmark::State& state) {
    ShownGame game;
    game.Start({"Plinko Plinko_Weekend"});
    game.Enter("Plinko");
    Play(state, game, "Target2", 900);
}
BENCHMARK(PlinkoBalls)->Unit(benchmark::kMicrosecond)->Iterations(2 * 900);

// The flights to the counters follow each reveal.
Task<> WithRest(Task<> reveal) {
    co_await reveal;
    co_await Seconds(1);
}

// More than a give-out shows together.
void FiftyRewardsOutOfABox(benchmark::State& state) {
    ShownGame game;
    Rewards::RewardsList rewards;
    for (int count = 0; count < 25; ++count) {
        rewards.push_back(std::make_shared<Rewards::MoneyReward>(count * 1000));
        rewards.push_back(std::make_shared<Rewards::EnergyReward>(count));
    }
    auto& player = game.Services().Get<Rewards::GameRewardsAnimationsPlayer>();
    const auto show = [&] {
        return WithRest(player.Play({.Rewards = rewards,
                                     .SpawnType = Rewards::SpawnType::Chest,
                                     .GiftType = Rewards::GiftType::Chest},
                                    {}));
    };
    Task<> reveal = show();
    while (!reveal.IsFinished()) // the first one reads the pictures
        game.RunFrame();
    game.WorstFrame = 0;
    for (auto _ : state)
        game.RunFrame([&] {
            if (reveal.IsFinished())
                reveal = show();
        });
    state.counters["WorstFrameMilliseconds"] = game.WorstFrame;
}
BENCHMARK(FiftyRewardsOutOfABox)->Unit(benchmark::kMicrosecond)->Iterations(4 * 600);

}

int main(int count, char** arguments) {
    KeepMemorySmall();
    benchmark::Initialize(&count, arguments);
    benchmark::RunSpecifiedBenchmarks();
}
