#include "engine/reflection/JsonText.hpp"
#include "engine/reflection/Reflection.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/tasks/FrameLoop.hpp"

#include <benchmark/benchmark.h>

using namespace engine;

namespace {

Task<int> Answer() { co_return 42; }

void TaskThatCompletesAtOnce(benchmark::State& state) {
    for (auto _ : state)
        benchmark::DoNotOptimize(Answer().Result());
}
BENCHMARK(TaskThatCompletesAtOnce);

void TaskResumedByTheNextFrame(benchmark::State& state) {
    FrameLoop loop;
    const auto wait = [](std::int64_t& frames) -> Task<> {
        for (;;) {
            co_await NextFrame();
            ++frames;
        }
    };
    std::int64_t frames = 0;
    for (std::int64_t task = 0; task < state.range(0); ++task)
        wait(frames);
    for (auto _ : state)
        loop.RunFrame();
    state.SetItemsProcessed(frames);
}
BENCHMARK(TaskResumedByTheNextFrame)->Arg(1)->Arg(1000);

struct ICounter {
    virtual ~ICounter() = default;
    virtual int Next() = 0;
};
class Counter final : public Object, public ICounter {
public:
    int Next() override { return ++_count; }

private:
    int _count = 0;
};
class Caller final : public Object {
public:
    int Call() { return _counter->Next(); }

private:
    Inject<ICounter> _counter;
};

void ServiceCalledThroughInject(benchmark::State& state) {
    const OpenScope scope = Scope::OpenRoot("Bench");
    scope->Bind<Counter, ICounter>();
    const auto caller = scope->Create<Caller>();
    for (auto _ : state)
        benchmark::DoNotOptimize(caller->Call());
}
BENCHMARK(ServiceCalledThroughInject);

struct Record {
    int A1 = 1, A2 = 2, A3 = 3, A4 = 4;
    std::int64_t B1 = 1'000'000'000'000, B2 = 2, B3 = 3, B4 = 4;
    double C1 = 1.5, C2 = 0.1, C3 = 3, C4 = 4;
    bool D1 = true, D2 = false;
    std::string E1 = "Pouch", E2 = "a longer text with a \"quote\"", E3, E4 = "end";
    std::vector<int> F1{1, 2, 3}, F2;
};
BOOST_DESCRIBE_STRUCT(Record, (),
                      (A1, A2, A3, A4, B1, B2, B3, B4, C1, C2, C3, C4, D1, D2, E1, E2, E3, E4, F1, F2))

void RecordToJsonAndBack(benchmark::State& state) {
    const Record record;
    for (auto _ : state)
        benchmark::DoNotOptimize(FromJsonText<Record>(ToJsonText(record)));
}
BENCHMARK(RecordToJsonAndBack);

}

BENCHMARK_MAIN();
