#include "gameserver/Mailbox.hpp"

namespace GameServers {

void Mailbox::Put(std::string message) {
    const std::lock_guard lock(_mutex);
    _messages.push_back(std::move(message));
    _changed.notify_one();
}

std::optional<std::string> Mailbox::Take(std::chrono::milliseconds patience) {
    std::unique_lock lock(_mutex);
    _changed.wait_for(lock, patience, [this] { return _isClosed || !_messages.empty(); });
    if (_messages.empty())
        return std::nullopt;
    std::string message = std::move(_messages.front());
    _messages.pop_front();
    return message;
}

void Mailbox::End() {
    const std::lock_guard lock(_mutex);
    _isClosed = true;
    _changed.notify_all();
}

bool Mailbox::HasEnded() const {
    const std::lock_guard lock(_mutex);
    return _isClosed && _messages.empty();
}

}
