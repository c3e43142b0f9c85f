#include "gameserver/HttpFront.hpp"

#include <httplib.h>

#include <algorithm>
#include <stdexcept>
#include <thread>

namespace GameServers {

namespace {

HttpRequest Read(const httplib::Request& request) {
    HttpRequest result{.Method = request.method, .Path = request.path, .Body = request.body};
    for (const auto& [name, value] : request.params)
        result.Query[name] = value;
    for (const auto& [name, value] : request.headers) {
        std::string lower = name;
        std::ranges::transform(lower, lower.begin(),
                               [](unsigned char letter) { return char(std::tolower(letter)); });
        result.Headers[lower] = value;
    }
    return result;
}

}

struct HttpFront::Listener {
    httplib::Server Server;
    std::thread Thread;
};

HttpFront::HttpFront(GameServer& server, int port, const std::string& address)
    : _listener(std::make_unique<Listener>()) {
    httplib::Server& http = _listener->Server;
    http.set_payload_max_length(GameServer::LargestBody);
    http.set_tcp_nodelay(true);
    const auto answer = [&server](const httplib::Request& request, httplib::Response& response) {
        const HttpReply reply = server.Handle(Read(request));
        response.status = reply.Status;
        response.set_content(reply.Body, "application/json");
    };
    http.Get(".*", answer);
    http.Post(".*", answer);
    http.Put(".*", answer);
    _port = port == 0 ? http.bind_to_any_port(address) : http.bind_to_port(address, port) ? port : -1;
    if (_port < 0)
        throw std::runtime_error("Port " + std::to_string(port) + " is taken");
    _listener->Thread = std::thread([&http] { http.listen_after_bind(); });
    while (!http.is_running())
        std::this_thread::yield();
}

HttpFront::~HttpFront() {
    _listener->Server.stop();
    Wait();
}

void HttpFront::Wait() {
    if (_listener->Thread.joinable())
        _listener->Thread.join();
}

}
