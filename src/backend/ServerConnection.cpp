#include "backend/ServerConnection.hpp"

#include "backend/CurlTransport.hpp"
#include "backend/NakamaService.hpp"
#include "engine/storage/Files.hpp"
#include "gameserver/GameServer.hpp"

namespace BackEnd {

using namespace engine;
using namespace GameServers;

namespace {

// Runs the game's own server on a thread, so that its disk never holds up a frame.
class OwnServerTransport final : public ThreadTransport {
public:
    explicit OwnServerTransport(const GameServerSettings& settings)
        : ThreadTransport(1, [&settings]() -> Carrier {
              return [server = std::make_shared<GameServer>(settings)](const HttpRequest& request,
                                                                       const std::stop_token&) {
                  return server->Handle(request);
              };
          }) {}
};

}

void InstallServerConnection(Scope& scope, const ConnectionSettings& settings) {
    InstallBackend(scope, settings.ServerKey);
    if (settings.Host.empty())
        scope.Bind<OwnServerTransport, IHttpTransport>(GameServerSettings{
            .DataFile = DataFolder() / "gameserver.db",
            .TablesFolder = ContentFolder() / "tables",
            .CalendarFolder = ContentFolder() / "calendar",
            .ServerKey = settings.ServerKey,
            .IsForOnePlayer = true,
        });
    else
        scope.Bind<CurlTransport, IHttpTransport>(settings.Scheme + "://" + settings.Host + ":" +
                                                  std::to_string(settings.Port));
}

}
