#pragma once

#include "engine/tasks/Task.hpp"
#include "logging/Log.hpp"

#include <functional>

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

// The same for a step that is done at once. False when it has failed.
template <class Category, std::invocable Step>
    requires std::is_void_v<std::invoke_result_t<Step>>
bool Tolerate(std::string_view consequence, Step&& step) {
    try {
        std::forward<Step>(step)();
        return true;
    } catch (const engine::Cancelled&) {
        throw;
    } catch (const std::exception& error) {
        Category::Error("{} {}", consequence, error.what());
        return false;
    }
}

// The same for a step that may also be broken off by itself, such as by a window that the player closes. Only
// when the life in which it is needed has ended, the caller ends too; without one he never does.
template <class Category>
engine::Task<> Tolerate(std::string consequence, engine::Task<> step, engine::CancellationToken life) {
    try {
        co_await Tolerate<Category>(std::move(consequence), std::move(step));
    } catch (const engine::Cancelled&) {
        life.ThrowIfCancelled();
    }
}

// The same for a step that may fail before it has a task.
template <class Category>
engine::Task<> Tolerate(std::string consequence, std::function<engine::Task<>()> step,
                        engine::CancellationToken life) {
    try {
        co_await Tolerate<Category>(consequence, step(), life);
    } catch (const engine::Cancelled&) {
        life.ThrowIfCancelled();
    } catch (const std::exception& error) {
        Category::Error("{} {}", consequence, error.what());
    }
}

}
