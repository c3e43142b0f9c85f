#include "engine/reflection/Json.hpp"
#include "gameserver/HttpMessages.hpp"
#include "gameserver/ServerProcess.hpp"

#include <gmock/gmock.h>
#include <httplib.h>

#include <list>
#include <poll.h>
#include <unistd.h>

using namespace std::chrono_literals;

namespace {

// Sends what no game would.
class Stranger {
public:
    explicit Stranger(int port) {
        const timeval patience{.tv_sec = 5, .tv_usec = 0};
        setsockopt(_socket, SOL_SOCKET, SO_RCVTIMEO, &patience, sizeof patience);
        sockaddr_in address{.sin_family = AF_INET, .sin_port = htons(std::uint16_t(port))};
        address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
        if (connect(_socket, reinterpret_cast<const sockaddr*>(&address), sizeof address) != 0)
            throw std::runtime_error("The server takes no connection");
    }
    Stranger(const Stranger&) = delete;
    Stranger& operator=(const Stranger&) = delete;
    ~Stranger() { close(_socket); }

    // False when the server has ended the connection.
    bool Send(const std::string& bytes) {
        return send(_socket, bytes.data(), bytes.size(), MSG_NOSIGNAL) == ssize_t(bytes.size());
    }
    void Leave() { shutdown(_socket, SHUT_WR); }
    // Whether the server answers so soon, or ends the connection.
    bool IsAnswered(std::chrono::milliseconds patience) {
        pollfd place{.fd = _socket, .events = POLLIN, .revents = 0};
        return poll(&place, 1, int(patience.count())) > 0;
    }
    // Everything until the server ends the connection.
    std::string HearAll() {
        std::string heard;
        char piece[1000];
        ssize_t size = 0;
        while ((size = recv(_socket, piece, sizeof piece, 0)) > 0)
            heard.append(piece, std::size_t(size));
        return size == 0 ? heard : "It doesn't end after " + heard;
    }

private:
    const int _socket = socket(AF_INET, SOCK_STREAM, 0);
};

class FloodedServer : public testing::Test {
protected:
    ~FloodedServer() override { std::filesystem::remove_all(Folder); }

    const std::filesystem::path Folder = testing::TempDir() + "cardkeep-flood-" + std::to_string(getpid());
    const ServerProcess Server{Folder};
    const int MemoryBefore = Server.Memory();
};

TEST_F(FloodedServer, RefusesAHugeBodyInPiecesWithoutKeepingIt) {
    constexpr int megabytes = 100;
    const std::string piece(1024 * 1024, 'x');
    for (const char* path : {"/v2/rpc/update_wallet", "/%0A"}) {
        httplib::Client client("127.0.0.1", Server.Port());
        const auto reply = client.Post(
            path, {},
            [&piece, sent = 0](std::size_t, httplib::DataSink& sink) mutable {
                if (++sent > megabytes)
                    sink.done();
                else
                    sink.write(piece.data(), piece.size());
                return true;
            },
            "application/json");
        ASSERT_TRUE(reply);
        EXPECT_EQ(reply->status, 413);
    }
    ASSERT_GT(MemoryBefore, 0);
    EXPECT_LT(Server.Memory() - MemoryBefore, megabytes / 2);
}

TEST_F(FloodedServer, ReadsNoEndlessHead) {
    Stranger stranger(Server.Port());
    stranger.Send("GET / HTTP/1.1\r\n");
    std::string lines;
    while (lines.size() < 1024 * 1024)
        lines += "a: b\r\n";
    int megabytes = 0;
    while (megabytes < 100 && stranger.Send(lines))
        ++megabytes;
    EXPECT_LT(megabytes, 100);
}

TEST_F(FloodedServer, GivesThePlaceOfTheSlowestToANewcomer) {
    std::list<Stranger> strangers;
    while (strangers.size() < 1005)
        strangers.emplace_back(Server.Port()).Send("GET / HTTP/1.1\r\nA");
    Stranger newcomer(Server.Port());
    newcomer.Send("GET /v2/account HTTP/1.1\r\n\r\n");
    for (int second = 0; second < 60 && !newcomer.IsAnswered(1s); ++second)
        for (Stranger& stranger : strangers)
            stranger.Send("a"); // a silent one would lose his place in any case
    EXPECT_THAT(newcomer.HearAll(), testing::StartsWith("HTTP/1.1 401"));
}

TEST_F(FloodedServer, EndsASocketWhenItsPlayerOpensAnotherOrLeaves) {
    httplib::Client client("127.0.0.1", Server.Port());
    const auto login = client.Post("/v2/account/authenticate/device",
                                   {{"Authorization", GameServers::BasicAuthorization("")}},
                                   R"({"id": "the-players-device"})", "application/json");
    ASSERT_TRUE(login);
    const std::string token = engine::Json::parse(login->body)["token"];
    const std::string opening = "GET /ws?token=" + token + " HTTP/1.1\r\nSec-WebSocket-Key: abc\r\n\r\n";
    Stranger first(Server.Port()), second(Server.Port());
    first.Send(opening);
    ASSERT_TRUE(first.IsAnswered(30s));
    second.Send(opening);
    EXPECT_THAT(first.HearAll(), testing::StartsWith("HTTP/1.1 101"));
    second.Send("any byte");
    second.Leave();
    EXPECT_THAT(second.HearAll(), testing::StartsWith("HTTP/1.1 101"));
}

}
