#include "engine/tasks/Together.hpp"

namespace engine {

namespace {

Task<void> ReportTo(CompletionSource<> ended, Task<void> task, std::shared_ptr<std::size_t> left) {
    try {
        co_await task;
        if (--*left == 0)
            ended.Complete();
    } catch (...) {
        if (!ended.Fail(std::current_exception()))
            throw; // nobody else will report it
    }
}

Task<void> ReportTo(CompletionSource<std::size_t> ended, Task<void> task, std::size_t index) {
    try {
        co_await task;
        ended.Complete(index);
    } catch (...) {
        if (!ended.Fail(std::current_exception()))
            throw; // nobody else will report it
    }
}

}

Task<void> WhenAll(std::vector<Task<void>> tasks) {
    if (tasks.empty())
        co_return;
    const CompletionSource<> ended;
    const auto left = std::make_shared<std::size_t>(tasks.size());
    for (auto& task : tasks)
        ReportTo(ended, std::move(task), left);
    co_await ended.Wait();
}

Task<std::size_t> WhenAny(std::vector<Task<void>> tasks) {
    const CompletionSource<std::size_t> ended;
    for (std::size_t index = 0; index < tasks.size(); ++index)
        ReportTo(ended, std::move(tasks[index]), index);
    co_return co_await ended.Wait();
}

Task<void> Ended(Task<void> task) {
    try {
        co_await task;
    } catch (...) { // whoever needs the result hears of it
    }
}

}
