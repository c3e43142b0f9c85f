#include "game/DrivenServer.hpp"

#include "backend/DeviceClock.hpp"
#include "backend/NakamaService.hpp"
#include "backend/driving/ServerCommands.hpp"
#include "boot/IGameStateMachine.hpp"
#include "boot/driving/StartedGame.hpp"
#include "boot/modes/GameModes.hpp"
#include "driver/DrivenDesktop.hpp"
#include "engine/storage/Files.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "game/Features.hpp"
#include "presentation/tutorial/TutorialConfig.hpp"
#include "publisher/LocalPublisherSdk.hpp"
#include "ui/panels/PanelExtensions.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Cardkeep {

using namespace engine;

namespace {

// A driven game's machine shows the server's date, so "clock" holds for testers too.
class DrivenClock final : public Object, public BackEnd::IDeviceClock {
public:
    explicit DrivenClock(const DateTime* now) : _now(*now) {}
    DateTime Now() const override { return _now; }
    TimeSpan Offset() const override { return BackEnd::DeviceClock::OffsetAt(_now); }

private:
    const DateTime& _now;
};

// It holds over a restart of the game, as the publisher's own would.
void ChangeSetting(Game& game, const std::string& name, int value) {
    game.Running().GetScope().Get<Publisher::LocalPublisherSdk>().SetRemoteValue(name, value);
    Config<Publisher::PublisherConfig>::Change([&](auto& config) { config.RemoteValues[name] = value; });
}

// As the global flow names its modes, with or without "Load" and "State".
std::string EnterMode(Game& game, Driving::Driver::Words words) {
    auto& flow = game.Running().GetScope().Get<Boot::IGameStateMachine>();
    if (words.empty())
        return flow.CurrentState() ? NameOf(*flow.CurrentState()) : "none yet";
    for (const auto& [loadState, mode] : Boot::GameModes::All()) {
        const std::string name = NameOf(loadState);
        if (words[0] == name || "Load" + words[0] == name || "Load" + words[0] + "State" == name) {
            Scope& project = Boot::StartedGame(game.Running().GetScope());
            Ui::PanelExtensions::CloseWindows(project.Get<Ui::IPanelService>());
            flow.EnterState(loadState);
            return {};
        }
    }
    throw Driving::DriveError("there is no mode " + words[0]);
}

}

DrivenServer::DrivenServer(std::filesystem::path dataFile, std::filesystem::path calendarFolder)
    : _now(BackEnd::DeviceClock().Now()),
      _server({
          .DataFile = std::move(dataFile),
          .TablesFolder = ContentFolder() / "tables",
          .CalendarFolder = std::move(calendarFolder),
          .IsForOnePlayer = true,
          .Clock = [this] { return _now; },
          .Offset = [this] { return BackEnd::DeviceClock::OffsetAt(_now); },
      }),
      _line(_server) {}

Game::Connect DrivenServer::Connect() {
    return [this](Scope& scope) {
        BackEnd::InstallBackend(scope, "");
        scope.Bind<BackEnd::MemoryTransport, BackEnd::IHttpTransport, BackEnd::ISocketTransport>(&_line);
        scope.Bind<DrivenClock, BackEnd::IDeviceClock>(&_now);
        scope.Bind<Driving::DrivenDesktop, IDesktop>();
        FrameLoop& loop = FrameLoop::Current();
        _ticks = loop.Every(FramePoint::Input, [this, &loop, last = loop.RealTime()]() mutable {
            const double passed = loop.RealTime() - std::exchange(last, loop.RealTime());
            _now += std::chrono::duration_cast<TimeSpan>(std::chrono::duration<double>(passed));
        });
    };
}

void DrivenServer::SetClock(Game& game, const std::string& text) {
    const auto time = DateTime::Read(text);
    if (!time)
        throw Driving::DriveError("the clock takes a time such as 2030-01-31 18:00:00");
    if (*time >= _now) // as if the machine had slept
        game.Running().Loop().RunFrame(FrameLoop::UsualFrame, TotalSeconds(*time - _now));
    _now = *time;
}

std::string DrivenServer::ChangeTable(Driving::Driver::Words words) {
    if (words.empty())
        throw Driving::DriveError("which table?");
    const std::string text = Driving::Joined(words.subspan(1));
    if (text.empty())
        return _server.TableText(words[0]);
    if (text.ends_with(".csv") || text.starts_with('/')) {
        const auto table = ReadFile(text);
        if (!table)
            throw Driving::DriveError("there is no file " + text);
        const std::string before = _server.TableText(words[0]);
        _server.SetTable(words[0], table->empty() ? before.substr(0, before.find('\n')) : *table);
    } else
        _server.SetRow(words[0], text);
    return {};
}

void DrivenServer::AddCommands(Driving::Driver& driver, Game& game) {
    BackEnd::AddServerCommands(driver, _line);
    const auto project = [&game]() -> Scope& { return game.Running().GetScope(); };
    AddFeatureCommands(driver, project);
    driver.Add("clock [TIME]: the game's date, or moves it on, as if the machine had slept; an earlier one "
               "holds from the next restart",
               [this, &game](Driving::Driver::Words words) {
                   if (!words.empty())
                       SetClock(game, Driving::Joined(words));
                   return (words.empty() ? Foundation::CurrentTime::Now() : _now).Text();
               });
    driver.Add(
        "table NAME [ROW | FILE.csv]: a balance table, or what it holds from the next restart: a row, in "
        "place of the one with the same first cell, or a whole file; /dev/null leaves only the columns",
        [this](Driving::Driver::Words words) { return ChangeTable(words); });
    driver.Add("mode [NAME]: the game mode that is played, or leads into one, such as Plinko or BuildMeta",
               [&game](Driving::Driver::Words words) { return EnterMode(game, words); });
    driver.Add("panel NAME: opens a window, such as SettingsPanel", [project](Driving::Driver::Words words) {
        const auto name = words.size() == 1 ? TypeOf<Global::PanelName>().ValueOf(words[0]) : std::nullopt;
        if (!name)
            throw Driving::DriveError("which panel?");
        project().Get<Ui::ISinglePanelScenarioService>().OpenPanelWithoutInputCheck(Global::PanelName(*name));
        return std::string();
    });
    driver.Add(
        "tutorial off | built: the player knows the game already, or only his island; to be said before "
        "it runs, or before a restart",
        [](Driving::Driver::Words words) {
            const std::string known = Driving::Joined(words);
            if (known != "off" && known != "built")
                throw Driving::DriveError("what does he know?");
            Config<Presentation::TutorialConfig>::Change([&known](auto& config) {
                config.IsSkipTutorial |= known == "off";
                std::erase(config.Stages, Presentation::StageId::BuildMeta);
            });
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
