/*
 * Sends each text to the console, when that is on, and to the listeners that are still alive.
 * Write holds one lock over both, so lines from several threads keep one order everywhere, and a
 * slow listener holds up the others that log. The list has only weak pointers: a listener lives as
 * long as the caller keeps what Listen returned.
 */
#include "engine/base/DebugLog.hpp"

#include "engine/base/TypeName.hpp"

#include <algorithm>
#include <atomic>
#include <cstdio>
#include <mutex>
#include <vector>

namespace engine {

namespace {

struct Listeners {
    // Recursive, so that a listener may itself write a line.
    std::recursive_mutex Mutex;
    std::vector<std::weak_ptr<DebugLog::Listener>> List;
};

Listeners& AllListeners() {
    static auto* listeners = new Listeners; // lines may still come while the program's statics go
    return *listeners;
}

std::atomic<bool> isConsoleOn = true;
constexpr std::size_t longestConsoleLine = 500; // whole server documents are left to the listeners

}

void DebugLog::Write(LogChannel channel, std::string_view text) {
    const std::string_view line = text.ends_with('\n') ? text.substr(0, text.size() - 1) : text;
    Listeners& listeners = AllListeners();
    const std::lock_guard lock(listeners.Mutex);
    if (isConsoleOn)
        std::fprintf(channel == LogChannel::Normal ? stdout : stderr, "%.*s%s\n",
                     int(std::min(line.size(), longestConsoleLine)), line.data(),
                     line.size() > longestConsoleLine ? "..." : "");
    // A listener may call Listen, which changes the list during the loop.
    const auto snapshot = listeners.List;
    for (const auto& weak : snapshot)
        if (const auto listener = weak.lock())
            (*listener)(channel, line);
}

std::shared_ptr<void> DebugLog::Listen(Listener listener) {
    auto shared = std::make_shared<Listener>(std::move(listener));
    Listeners& listeners = AllListeners();
    const std::lock_guard lock(listeners.Mutex);
    std::erase_if(listeners.List, [](const auto& weak) { return weak.expired(); });
    listeners.List.push_back(shared);
    return shared;
}

void DebugLog::SetConsole(bool isOn) { isConsoleOn = isOn; }

std::string ErrorText(const std::exception_ptr& error) {
    try {
        // The error must not be null, as rethrow_exception requires.
        std::rethrow_exception(error);
    } catch (const std::exception& exception) {
        return TypeNameOf(exception) + ": " + exception.what();
    } catch (...) {
        return "an error of unknown type";
    }
}

}
