#pragma once

#include "engine/base/Event.hpp"

#include <exception>
#include <string>
#include <string_view>

namespace engine {

enum class LogChannel { Normal, Warning, Error };

// The platform's log with its three channels. The game's categories write here; so do the few places that
// have none. Any thread may write; listeners hear a line on the thread that wrote it, and may write again.
class DebugLog {
public:
    static void Write(LogChannel channel, std::string_view text);
    static void Normal(std::string_view text) { Write(LogChannel::Normal, text); }
    static void Warning(std::string_view text) { Write(LogChannel::Warning, text); }
    static void Error(std::string_view text) { Write(LogChannel::Error, text); }

    using Listener = std::function<void(LogChannel, std::string_view)>;
    // The listener hears every line until the returned value goes.
    [[nodiscard]] static std::shared_ptr<void> Listen(Listener listener);

    // Tests and the driver read the log from their listener and keep the console for their own output.
    static void SetConsole(bool isOn);
};

// The type and message of an error, as a log line shows them.
std::string ErrorText(const std::exception_ptr& error);

}
