#pragma once

#include <httplib.h>
#include <poll.h>

#include <array>
#include <atomic>
#include <chrono>
#include <string_view>

namespace GameServers {

// What a client sends and hears, as the HTTP library reads and writes it. It knows how long the server has
// waited for the client, and reads no endless head, of which the library would keep every line.
class Connection final : public httplib::Stream {
public:
    using Time = std::chrono::steady_clock::time_point;

    explicit Connection(socket_t socket) : _socket(socket) {}
    Connection(const Connection&) = delete;
    Connection& operator=(const Connection&) = delete;
    ~Connection() override;

    // False when the client begins no request so soon, or his last one had no end.
    bool AwaitRequest(std::chrono::milliseconds patience);

    // For other threads. Since when the client owes the rest of his request or takes his answer; Time::max()
    // while the server works for him.
    Time WaitsSince() const { return _waitsSince; }
    void Cut() { ::shutdown(_socket, SHUT_RDWR); }

    bool is_readable() const override { return !_unread.empty() || Await(POLLIN, {}); }
    // False also when the client has closed his side, whatever he sent before.
    bool is_writable() const override;
    ssize_t read(char* place, std::size_t size) override;
    ssize_t write(const char* data, std::size_t size) override;
    void get_remote_ip_and_port(std::string&, int&) const override {} // nobody asks for them
    void get_local_ip_and_port(std::string&, int&) const override {}
    socket_t socket() const override { return _socket; }

private:
    bool Await(short event, std::chrono::milliseconds patience) const;

    const socket_t _socket;
    std::array<char, 4096> _buffer;
    std::string_view _unread;     // of the buffer
    std::size_t _singleBytes = 0; // that were read in a row
    Time _requestBegan;
    mutable std::atomic<Time> _waitsSince = Time::max();
};

}
