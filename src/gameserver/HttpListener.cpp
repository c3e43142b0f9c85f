#include "gameserver/HttpListener.hpp"

#include "engine/base/AtEnd.hpp"

#include <algorithm>
#include <future>
#include <semaphore>
#include <system_error>
#include <thread>

namespace GameServers {

namespace {

constexpr std::chrono::milliseconds untilNextLook(1);
constexpr std::chrono::milliseconds untilNextRequest(200); // of a game that has more to ask

class ThreadsOfConnections final : public httplib::TaskQueue {
public:
    explicit ThreadsOfConnections(HttpListener& listener) : _listener(listener) {}

    // Newer versions of the library want to hear whether there was room.
    using Answer = decltype(std::declval<httplib::TaskQueue&>().enqueue({}));
    Answer enqueue(std::function<void()> serve) override {
        std::erase_if(_threads, [](const auto& thread) { return HasEnded(thread, {}); });
        while (!Start(serve)) {
            _listener.CutLongestWait(untilNextRequest);
            std::this_thread::sleep_for(untilNextLook);
        }
        return Answer(true);
    }
    void shutdown() override {
        for (const auto& thread : _threads)
            while (!HasEnded(thread, untilNextLook))
                _listener.CutLongestWait({});
        _threads.clear();
    }

private:
    static bool HasEnded(const std::future<void>& thread, std::chrono::milliseconds patience) {
        return thread.wait_for(patience) == std::future_status::ready;
    }
    // False while there is no room.
    bool Start(const std::function<void()>& serve) {
        if (!_free.try_acquire())
            return false;
        try {
            _threads.push_back(std::async(std::launch::async, [this, serve] {
                const engine::AtEnd makeRoom([this] { _free.release(); });
                serve();
            }));
            return true;
        } catch (const std::system_error&) { // the machine has no other thread for now
            _free.release();
            return false;
        }
    }

    static constexpr std::ptrdiff_t mostConnections = 1000;
    HttpListener& _listener;
    std::counting_semaphore<> _free{mostConnections};
    std::vector<std::future<void>> _threads;
};

}

HttpListener::HttpListener() {
    new_task_queue = [this] { return new ThreadsOfConnections(*this); }; // which the library deletes
}

void HttpListener::CutLongestWait(std::chrono::milliseconds shortest) {
    const std::lock_guard lock(_mutex);
    const auto longest = std::ranges::min_element(_connections, {}, &Connection::WaitsSince);
    if (longest != _connections.end() &&
        std::chrono::steady_clock::now() - (*longest)->WaitsSince() >= shortest)
        (*longest)->Cut();
}

bool HttpListener::process_and_close_socket(socket_t socket) {
    Connection connection(socket);
    {
        const std::lock_guard lock(_mutex);
        _connections.insert(&connection);
    }
    const engine::AtEnd leave([&] {
        const std::lock_guard lock(_mutex);
        _connections.erase(&connection);
    });

    bool isClosed = false;
    // Newer versions of the library want to be told the addresses of both ends.
    const auto answer = [&](auto& line) {
        if constexpr (requires { process_request(line, "", 0, "", 0, false, isClosed, nullptr); })
            return process_request(line, "", 0, "", 0, false, isClosed, nullptr);
        else
            return process_request(line, false, isClosed, nullptr);
    };
    const std::chrono::seconds patience(keep_alive_timeout_sec_);
    while (svr_sock_ != INVALID_SOCKET && connection.AwaitRequest(patience))
        if (!answer(connection) || isClosed)
            break;
    return true;
}

}
