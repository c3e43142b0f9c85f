/*
 * Chooses the way to the game server: an empty Host starts one inside this program, any other is
 * reached over the network. Both ways bind the same two interfaces, so the rest of the backend is
 * bound alike for either.
 */
#include "backend/ServerConnection.hpp"

#include "backend/CurlTransport.hpp"
#include "backend/DeviceClock.hpp"
#include "backend/NakamaService.hpp"
#include "engine/storage/Files.hpp"
#include "gameserver/GameServer.hpp"

namespace BackEnd {

using namespace engine;
using namespace GameServers;

namespace {

// Runs the game's own server on a thread, so that its disk never holds up a frame.
class OwnServerTransport final : public ThreadTransport, public ISocketTransport {
public:
    explicit OwnServerTransport(const GameServerSettings& settings)
        : OwnServerTransport(std::make_shared<GameServer>(settings)) {}
    std::shared_ptr<Mailbox> OpenSocket(const std::string& loginToken) override {
        return _server->MailboxOf(loginToken);
    }
    void Dispose() override {
        // The threads have to end first, since their carriers share the server; only then is the
        // reference below the transport's last.
        ThreadTransport::Dispose();
        _server = nullptr; // which closes its file
    }

private:
    // The base is built before _server, so the server comes in as a parameter that both can use.
    // One thread means that requests are handled one after another.
    explicit OwnServerTransport(const std::shared_ptr<GameServer>& server)
        : ThreadTransport(1,
                          [&server]() -> Carrier {
                              // Holds the server by value because it lives on with the thread,
                              // after the constructor's parameter is gone.
                              return [server](const HttpRequest& request, const std::stop_token&) {
                                  return server->Handle(request);
                              };
                          }),
          _server(server) {}

    std::shared_ptr<GameServer> _server;
};

}

void InstallServerConnection(Scope& scope, const ConnectionSettings& settings) {
    // The own server below gets the same key, so both sides agree.
    InstallBackend(scope, settings.ServerKey);
    if (settings.Host.empty())
        scope.Bind<OwnServerTransport, IHttpTransport, ISocketTransport>(GameServerSettings{
            .DataFile = DataFolder() / "gameserver.db",
            .TablesFolder = ContentFolder() / "tables",
            .CalendarFolder = ContentFolder() / "calendar",
            .ServerKey = settings.ServerKey,
            .IsForOnePlayer = true,
            .Clock = [] { return DeviceClock().Now(); }, // the player's day turns at his midnight
            .Offset = [] { return DeviceClock().Offset(); },
        });
    else
        scope.Bind<CurlTransport, IHttpTransport, ISocketTransport>(settings.Scheme + "://" + settings.Host +
                                                                    ":" + std::to_string(settings.Port));
}

}
