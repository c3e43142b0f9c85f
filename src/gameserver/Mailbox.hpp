#pragma once

#include <atomic>
#include <chrono>
#include <condition_variable>
#include <deque>
#include <mutex>
#include <optional>
#include <string>

namespace GameServers {

// What a server says by itself, in its order, until somebody takes it. Any thread may use it.
class Mailbox {
public:
    void Put(std::string message);
    // None when nothing comes for so long.
    std::optional<std::string> Take(std::chrono::milliseconds patience = {});
    // Nothing more comes; what is there can still be taken.
    void End();
    bool HasEnded() const;

    // Each player has one socket, which reads his mailbox. A new one takes the place of the older one.
    int OpenSocket() { return ++_latestSocket; }
    bool IsLatestSocket(int socket) const { return socket == _latestSocket; }

private:
    mutable std::mutex _mutex;
    std::condition_variable _changed;
    std::deque<std::string> _messages;
    bool _isClosed = false;
    std::atomic<int> _latestSocket = 0;
};

}
