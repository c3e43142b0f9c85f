#pragma once

#include "engine/tasks/Task.hpp"
#include "logging/Log.hpp"

namespace Foundation {

// Waits for a step that the game can go on without: Tolerate<Log::Gameplay>("Error in the news", LoadNews()).
// A failure goes to the log, a cancellation to the caller.
template <class Category>
engine::Task<> Tolerate(std::string consequence, engine::Task<> step) {
    try {
        co_await step;
    } catch (const engine::Cancelled&) {
        throw;
    } catch (const std::exception& error) {
        Category::Error("{} {}", consequence, error.what());
    }
}

}
