#pragma once

#include "gameserver/Connection.hpp"

#include <mutex>
#include <set>

namespace GameServers {

// The HTTP library's server, for a port that anybody can reach. Each connection has a thread of its own, so
// that those which stay silent keep nobody waiting. When all places are taken, a newcomer gets that of the
// client for whom the server has waited longest.
class HttpListener final : public httplib::Server {
public:
    HttpListener();
    // Nobody's when it is shorter than this.
    void CutLongestWait(std::chrono::milliseconds shortest);

private:
    bool process_and_close_socket(socket_t socket) override;

    std::mutex _mutex;
    std::set<Connection*> _connections;
};

}
