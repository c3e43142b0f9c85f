#include "game/DrivenServer.hpp"

#include "backend/NakamaService.hpp"
#include "backend/driving/ServerCommands.hpp"
#include "driver/DrivenDesktop.hpp"
#include "engine/storage/Files.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "presentation/tutorial/TutorialConfig.hpp"
#include "publisher/LocalPublisherSdk.hpp"

#include <ctime>

namespace Cardkeep {

using namespace engine;

namespace {

void MoveClock(Game& game, const std::string& text) {
    const auto time = DateTime::Parse(text);
    if (!time || *time < Foundation::CurrentTime::Now())
        throw Driving::DriveError("the clock takes a later time, such as 2030-01-31 18:00:00");
    // As if the machine had slept.
    game.Running().Loop().RunFrame(FrameLoop::UsualFrame,
                                   TotalSeconds(*time - Foundation::CurrentTime::Now()));
}

// It holds over a restart of the game, as the publisher's own would.
void ChangeSetting(Game& game, const std::string& name, int value) {
    game.Running().GetScope().Get<Publisher::LocalPublisherSdk>().SetRemoteValue(name, value);
    Config<Publisher::PublisherConfig>::Change([&](auto& config) { config.RemoteValues[name] = value; });
}

}

DrivenServer::DrivenServer(std::filesystem::path dataFile)
    : _now(DateTime::FromUnixSeconds(double(std::time(nullptr)))),
      _server({
          .DataFile = std::move(dataFile),
          .TablesFolder = ContentFolder() / "tables",
          .Clock = [this] { return _now; },
      }),
      _line(_server) {}

Game::Connect DrivenServer::Connect() {
    return [this](Scope& scope) {
        BackEnd::InstallBackend(scope, "");
        scope.Bind<BackEnd::MemoryTransport, BackEnd::IHttpTransport>(&_line);
        scope.Bind<Driving::DrivenDesktop, IDesktop>();
        FrameLoop& loop = FrameLoop::Current();
        _ticks = loop.Every(FramePoint::Input, [this, &loop, last = loop.RealTime()]() mutable {
            const double passed = loop.RealTime() - std::exchange(last, loop.RealTime());
            _now += std::chrono::duration_cast<TimeSpan>(std::chrono::duration<double>(passed));
        });
    };
}

void DrivenServer::AddCommands(Driving::Driver& driver, Game& game) {
    BackEnd::AddServerCommands(driver, _line);
    driver.Add("clock [TIME]: the game's date, or moves it on, as if the machine had slept",
               [&game](Driving::Driver::Words words) {
                   if (!words.empty())
                       MoveClock(game, Driving::Joined(words));
                   return Foundation::CurrentTime::Now().Text();
               });
    driver.Add(
        "tutorial off: the player knows the game already; to be said before it runs, or before a restart",
        [](Driving::Driver::Words words) {
            if (words.size() != 1 || words[0] != "off")
                throw Driving::DriveError("it can only be switched off");
            Config<Presentation::TutorialConfig>::Change([](auto& config) { config.IsSkipTutorial = true; });
            return std::string();
        });
    driver.Add("setting KEY VALUE: one of the publisher's remote numbers, such as debug_enabled",
               [&game](Driving::Driver::Words words) {
                   if (words.size() != 2)
                       throw Driving::DriveError("which setting and which number?");
                   ChangeSetting(game, words[0], Driving::NumberIn<int>(words[1]));
                   return std::string();
               });
}

}
