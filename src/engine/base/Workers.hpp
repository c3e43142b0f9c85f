#pragma once

#include <functional>
#include <future>

namespace engine {

// A few threads that stand ready for what need not be done on the game's own: they read pictures
// and sounds, and draw letters.
class Workers {
public:
    // Nobody has to wait for the result.
    template <class Work>
    static std::future<std::invoke_result_t<Work&>> Do(Work work) {
        std::packaged_task<std::invoke_result_t<Work&>()> task(std::move(work));
        auto result = task.get_future();
        Add(std::packaged_task<void()>(std::move(task)));
        return result;
    }

private:
    static void Add(std::packaged_task<void()> work);
};

}
