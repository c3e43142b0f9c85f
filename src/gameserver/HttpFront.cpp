#include "gameserver/HttpFront.hpp"

#include "gameserver/HttpListener.hpp"
#include "gameserver/WebSocketFrames.hpp"

#include <netinet/tcp.h>

#include <algorithm>
#include <limits>
#include <stdexcept>
#include <thread>

namespace GameServers {

namespace {

HttpRequest Read(const httplib::Request& request) {
    HttpRequest result{.Method = request.method, .Path = request.path};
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

// The listener keeps a body whole, however large it is, when its method has no handler that reads it.
bool HasUnreadBody(const httplib::Request& request) {
    for (const char* method : {"POST", "PUT", "PATCH", "DELETE"})
        if (request.method == method)
            return false;
    return request.method == "PRI" || request.has_header("Content-Length") ||
           request.has_header("Transfer-Encoding");
}

// The answer to a request for a socket never ends: it goes on with a frame for each thing that the server
// says.
void OpenSocket(GameServer& server, const httplib::Request& request, httplib::Response& response) {
    const auto mailbox = server.MailboxOf(request.get_param_value("token"));
    if (mailbox->HasEnded() || !request.has_header("Sec-WebSocket-Key")) {
        const HttpReply refusal = mailbox->HasEnded()
                                      ? ErrorAnswer(401, "The login is missing or no longer valid")
                                      : ErrorAnswer(400, "This place is for sockets");
        response.status = refusal.Status;
        response.set_content(refusal.Body, "application/json");
        return;
    }
    response.status = 101;
    response.set_header("Upgrade", "websocket");
    response.set_header("Connection", "Upgrade");
    response.set_header("Sec-WebSocket-Accept",
                        AnswerToWebSocketKey(request.get_header_value("Sec-WebSocket-Key")));
    const auto say = [mailbox, socket = mailbox->OpenSocket()](std::size_t, httplib::DataSink& sink) {
        constexpr std::chrono::milliseconds untilNextLook(100); // whether the game or the server is gone
        const auto message = mailbox->Take(untilNextLook);
        const bool isOpen = sink.is_writable() && mailbox->IsLatestSocket(socket);
        if (message && !isOpen)
            mailbox->Put(*message); // for the game's next socket
        if (!message || !isOpen)
            return isOpen;
        const std::string frame = ServersFrame({.Content = *message});
        return sink.write(frame.data(), frame.size());
    };
    response.set_content_provider("application/json", say);
}

}

struct HttpFront::Listener {
    HttpListener Server;
    std::thread Thread;
};

HttpFront::HttpFront(GameServer& server, int port, const std::string& address)
    : _listener(std::make_unique<Listener>()) {
    HttpListener& http = _listener->Server;
    http.set_tcp_nodelay(true);
    // A port that another program serves is an error, not to be shared; one that was just left can be had
    // again.
    socket_t socket{};
    http.set_socket_options([&socket](socket_t made) {
        socket = made;
        const int yes = 1;
        setsockopt(socket, SOL_SOCKET, SO_REUSEADDR, &yes, sizeof yes);
        // A game whose line was cut says no goodbye, and its place is needed. Connections have this from here.
        const int untilAsked = 30, betweenQuestions = 10, questions = 3;
        setsockopt(socket, SOL_SOCKET, SO_KEEPALIVE, &yes, sizeof yes);
        setsockopt(socket, IPPROTO_TCP, TCP_KEEPIDLE, &untilAsked, sizeof untilAsked);
        setsockopt(socket, IPPROTO_TCP, TCP_KEEPINTVL, &betweenQuestions, sizeof betweenQuestions);
        setsockopt(socket, IPPROTO_TCP, TCP_KEEPCNT, &questions, sizeof questions);
    });
    // A game keeps its connections while it uses them. Of its six it needs most only at its start, so they
    // soon make room for others.
    http.set_keep_alive_max_count(std::numeric_limits<std::size_t>::max());
    http.set_keep_alive_timeout(1);
    const auto answer = [&server](const HttpRequest& request, httplib::Response& response) {
        const HttpReply reply = server.Handle(request);
        response.status = reply.Status;
        response.set_content(reply.Body, "application/json");
    };
    const auto answerWithoutBody = [answer](const httplib::Request& request, httplib::Response& response) {
        answer(Read(request), response);
    };
    // The rest of what is too large is read and forgotten, so that its sender hears why it is refused. The
    // listener's own limit would cut him off.
    const auto answerWithBody = [answer](const httplib::Request& request, httplib::Response& response,
                                         const httplib::ContentReader& readBody) {
        HttpRequest whole = Read(request);
        const bool isWhole = readBody([&whole](const char* piece, std::size_t size) {
            if (whole.Body.size() <= GameServer::LargestBody)
                whole.Body.append(piece, size);
            return true;
        });
        if (isWhole)
            answer(whole, response);
    };
    http.Get("/ws", [&server](const httplib::Request& request, httplib::Response& response) {
        OpenSocket(server, request, response);
    });
    const std::string anyPath = R"([\s\S]*)"; // one with a line break too
    http.Get(anyPath, answerWithoutBody);
    http.Post(anyPath, answerWithBody);
    http.Put(anyPath, answerWithBody);
    http.Patch(anyPath, answerWithBody);
    http.Delete(anyPath, answerWithBody);
    http.set_pre_routing_handler([](const httplib::Request& request, httplib::Response& response) {
        const bool asksForParts = request.has_header("Range"); // the same ones a thousand times
        if (!asksForParts && !HasUnreadBody(request))
            return httplib::Server::HandlerResponse::Unhandled;
        response.status = 400;
        return httplib::Server::HandlerResponse::Handled;
    });
    // What the listener refuses by itself, such as a request that it can't read.
    http.set_error_handler([](const httplib::Request&, httplib::Response& response) {
        if (response.body.empty())
            response.set_content(ErrorAnswer(response.status, "The request can't be served").Body,
                                 "application/json");
    });
    _port = port == 0 ? http.bind_to_any_port(address) : http.bind_to_port(address, port) ? port : -1;
    if (_port < 0)
        throw std::runtime_error("Port " + std::to_string(port) + " is taken");
    listen(socket, SOMAXCONN); // by itself the listener lets only five wait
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
