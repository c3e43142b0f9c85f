/*
 * Joins tasks into one wait: WhenAll starts a ReportTo for each, and these share a counter and a
 * completion source, which the last success completes or the first failure fails.
 */
#include "engine/tasks/Together.hpp"

namespace engine {

namespace {

Task<void> ReportTo(CompletionSource<> ended, Task<void> task, std::shared_ptr<std::size_t> left) {
    try {
        co_await task;
        // A failed task never counts down, so after a failure left can't reach 0.
        if (--*left == 0)
            ended.Complete();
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

Task<void> Ended(Task<void> task) {
    try {
        co_await task;
    } catch (...) { // whoever needs the result hears of it
        if (FrameLoop::IsClosing())
            throw;
    }
}

}
