/*
 * Runs queued work on a fixed set of threads, started at the first Add. Tasks are taken oldest
 * first, but run outside the lock, so they may finish in any order.
 */
#include "engine/base/Workers.hpp"

#include <algorithm>
#include <condition_variable>
#include <deque>
#include <mutex>
#include <thread>
#include <vector>

namespace engine {

namespace {

class Pool {
public:
    Pool() {
        // An unknown count is reported as 0 and becomes 1; 16 becomes 8.
        const int count = std::clamp(int(std::thread::hardware_concurrency()), 1, 8);
        while (int(_threads.size()) < count)
            _threads.emplace_back([this](const std::stop_token& closing) { Run(closing); });
    }
    void Add(std::packaged_task<void()> work) {
        {
            const std::lock_guard lock(_mutex);
            _waiting.push_back(std::move(work));
        }
        _changed.notify_one();
    }

private:
    void Run(const std::stop_token& closing) {
        for (;;) {
            std::unique_lock lock(_mutex);
            // The wait also returns true when a stop comes while work is queued, hence the second
            // check: what is still waiting is dropped, not run.
            if (!_changed.wait(lock, closing, [this] { return !_waiting.empty(); }) ||
                closing.stop_requested())
                return;
            std::packaged_task<void()> work = std::move(_waiting.front());
            _waiting.pop_front();
            lock.unlock();
            work();
        }
    }

    std::mutex _mutex;
    std::condition_variable_any _changed;
    std::deque<std::packaged_task<void()>> _waiting;
    std::vector<std::jthread> _threads; // end first
};

}

void Workers::Add(std::packaged_task<void()> work) {
    static Pool pool;
    pool.Add(std::move(work));
}

}
