/*
 * A scoped Entry keeps the shared count raised while the task runs, even when it throws.
 */
#include "foundation/tasks/PendingTaskTracker.hpp"

namespace Foundation {

engine::Task<> PendingTaskTracker::Follow(std::shared_ptr<int> count, engine::Task<> task) {
    struct Entry {
        int& Count;
        explicit Entry(int& count) : Count(++count) {}
        ~Entry() { --Count; }
    };
    const Entry entry(*count);
    co_await task;
}

}
