#include "backend/CurlTransport.hpp"
#include "backend/NakamaService.hpp"
#include "backend/NakamaSocket.hpp"
#include "backend/ServerConnection.hpp"
#include "engine/storage/Files.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "engine/tasks/Together.hpp"
#include "engine/time/ZoneOffset.hpp"
#include "gameserver/HttpFront.hpp"
#include "support/HeardNotifications.hpp"
#include "support/LogCapture.hpp"
#include "support/PatientReconnection.hpp"

#include <gmock/gmock.h>
#include <httplib.h>

#include <netinet/in.h>
#include <sys/socket.h>
#include <thread>
#include <unistd.h>

using namespace BackEnd;
using namespace engine;
using namespace GameServers;
using namespace std::chrono_literals;
using testing::SizeIs;

namespace {

// In real time: the threads of the transports have a clock of their own.
class Transports : public testing::Test {
protected:
    Transports() { SetDataFolder(Folder); }
    ~Transports() override {
        SetDataFolder({});
        std::filesystem::remove_all(Folder);
    }
    template <class T>
    T Await(Task<T> task) {
        for (int frame = 0; frame < 60'000 && !task.IsFinished(); ++frame) {
            Loop.RunFrame(0.001);
            std::this_thread::sleep_for(1ms);
        }
        if (!task.IsFinished())
            throw std::runtime_error("The task did not end in time");
        return task.Result();
    }
    // The balance that the player has after this run of the game.
    std::int64_t Earn(std::int64_t coins, const ConnectionSettings& settings) {
        const OpenScope project = Scope::OpenRoot("Project");
        project->Bind<PatientReconnection, IReconnectionService>();
        InstallServerConnection(*project, settings);
        auto& nakama = project->Get<INakamaService>();
        if (!Await(nakama.Initialize({})))
            return -1;
        return Await(nakama.Requests().UpdateWallet("money", coins, {"Test"}))
            .ResultData->updated.at("money");
    }

    const std::filesystem::path Folder =
        testing::TempDir() + "cardkeep-transport-" + std::to_string(getpid());
    LogCapture Log;
    FrameLoop Loop;
};

TEST_F(Transports, KeepProgressInTheGamesOwnServerWithoutAHost) {
    EXPECT_EQ(Earn(5, {}), 5);
    EXPECT_EQ(Earn(2, {}), 7);
}

TEST_F(Transports, ShowTheDevicesDateWithoutAHost) {
    const char* home = std::getenv("TZ");
    const std::string zone = home ? home : "";
    for (const auto& [place, hoursEast] : {std::pair("EST5", -5), std::pair("JST-9", 9)}) {
        setenv("TZ", place, true);
        tzset();
        const OpenScope project = Scope::OpenRoot("Project");
        project->Bind<PatientReconnection, IReconnectionService>();
        InstallServerConnection(*project, {});
        ASSERT_TRUE(Await(project->Get<INakamaService>().Initialize({})));
        const auto answer = Await(project->Get<INakamaService>().Requests().GetGlobalTime());
        const DateTime expected =
            DateTime::FromUnixSeconds(double(std::time(nullptr))) + std::chrono::hours(hoursEast);
        EXPECT_LT(std::chrono::abs(DateTime::Read(answer.utc).value() - expected), 1min) << place;
        EXPECT_EQ(ReadZoneOffset(answer.utc), std::chrono::hours(hoursEast));
    }
    home ? setenv("TZ", zone.c_str(), true) : unsetenv("TZ");
    tzset();
}

TEST_F(Transports, ReachAServerOverTheNetwork) {
    GameServer server({.ServerKey = "key"});
    HttpFront front(server, 0);
    ConnectionSettings settings{.Host = "127.0.0.1", .Port = front.Port(), .ServerKey = "key"};
    EXPECT_EQ(Earn(5, settings), 5);
    settings.ServerKey = "wrong";
    EXPECT_EQ(Earn(5, settings), -1);
    EXPECT_TRUE(Log.Has("Cant connect to Nakama The server key is wrong"));
    settings = {.Scheme = "https", .Host = "127.0.0.1", .Port = front.Port()};
    EXPECT_EQ(Earn(5, settings), -1); // never in the clear by accident
}

TEST_F(Transports, HearTheServerAgainAfterItWasGone) {
    GameServer server({});
    auto front = std::make_unique<HttpFront>(server, 0);
    const int port = front->Port();
    const OpenScope project = Scope::OpenRoot("Project");
    InstallServerConnection(*project, {.Host = "127.0.0.1", .Port = port});
    auto& nakama = project->Get<INakamaService>();
    ASSERT_TRUE(Await(nakama.Initialize({})));
    HeardNotifications heard;
    project->Create<NakamaSocket>(nakama.Profile(), heard);
    const auto hears = [&](const std::string& content) -> Task<> {
        return AsTask(Until([&heard, content] { return heard.Last() == content; }));
    };

    const std::string longContent(70'000, 'x');
    for (const std::string& content : {std::string("hello"), std::string(300, 'y'), longContent}) {
        server.Notify(7, content);
        Await(hears(content));
    }
    front.reset();
    server.Notify(7, "said while nobody could hear it");
    Await(AsTask(Until([this] { return Log.Has("Disconnect from nakama socket"); })));
    front = std::make_unique<HttpFront>(server, port);
    Await(hears("said while nobody could hear it"));
    EXPECT_THAT(heard.Contents, SizeIs(4)); // each once
}

// Takes connections and never answers.
class SilentListener {
public:
    SilentListener() {
        sockaddr_in address{.sin_family = AF_INET, .sin_addr = {htonl(INADDR_LOOPBACK)}};
        socklen_t size = sizeof address;
        bind(_socket, reinterpret_cast<sockaddr*>(&address), size);
        listen(_socket, 5);
        getsockname(_socket, reinterpret_cast<sockaddr*>(&address), &size);
        Port = ntohs(address.sin_port);
    }
    ~SilentListener() { close(_socket); }
    int Port = 0;

private:
    int _socket = socket(AF_INET, SOCK_STREAM, 0);
};

// Answers every request with a byte at a time, for ever.
class EndlessServer {
public:
    explicit EndlessServer(std::chrono::microseconds pause) {
        _http.Get(".*", [pause](const httplib::Request&, httplib::Response& response) {
            response.set_chunked_content_provider("text/plain",
                                                  [pause](std::size_t, httplib::DataSink& sink) {
                                                      std::this_thread::sleep_for(pause);
                                                      const std::string part(pause > 1ms ? 1 : 100'000, 'x');
                                                      return sink.write(part.data(), part.size());
                                                  });
        });
        Port = _http.bind_to_any_port("127.0.0.1");
        _thread = std::thread([this] { _http.listen_after_bind(); });
    }
    ~EndlessServer() {
        _http.stop();
        _thread.join();
    }
    int Port = 0;

private:
    httplib::Server _http;
    std::thread _thread;
};

TEST_F(Transports, GiveUpAnAnswerThatNeverEnds) {
    for (const auto pause : {0us, 100'000us}) {
        const EndlessServer server(pause);
        OpenScope project = Scope::OpenRoot("Project");
        project->Bind<CurlTransport, IHttpTransport>("http://127.0.0.1:" + std::to_string(server.Port),
                                                     CurlTransport::Limits{.Bytes = 1'000'000, .Seconds = 1});
        EXPECT_THROW(Await(project->Get<IHttpTransport>().Send({.Path = "/v2/account"})), TransportError);
    }
}

TEST_F(Transports, EndSoonWhileTheServerIsSilent) {
    const SilentListener listener;
    OpenScope project = Scope::OpenRoot("Project");
    project->Bind<CurlTransport, IHttpTransport>("http://127.0.0.1:" + std::to_string(listener.Port));
    const auto answer = project->Get<IHttpTransport>().Send({.Path = "/v2/account"});
    std::this_thread::sleep_for(50ms);
    EXPECT_FALSE(answer.IsFinished());
    const auto closedAt = std::chrono::steady_clock::now();
    project.Close();
    EXPECT_LT(std::chrono::steady_clock::now() - closedAt, 5s); // an answer may take 15
}

}
