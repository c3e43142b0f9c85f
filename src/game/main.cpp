#include "backend/ServerConnection.hpp"
#include "engine/base/DebugLog.hpp"
#include "engine/base/Memory.hpp"
#include "engine/drawing/Sprites.hpp"
#include "engine/host/Display.hpp"
#include "engine/sound/AudioDevice.hpp"
#include "engine/storage/Files.hpp"
#include "engine/storage/LogFile.hpp"
#include "engine/window/Desktop.hpp"
#include "game/DrivenServer.hpp"
#include "game/ProjectInstaller.hpp"
#include "tools/simulator/run/SimulatorCommand.hpp"

#include <csignal>
#include <cstdio>
#include <iostream>
#include <thread>

using namespace engine;

namespace {

constexpr const char* title = "Cardkeep";
constexpr const char* usage = "usage: cardkeep [--drive] [--data FOLDER] [--size WIDTHxHEIGHT]\n";
Vector2Int windowSize{540, 960};

// "768x1024"; false for anything else.
bool ReadSize(const std::string& text) {
    char end = 0;
    return std::sscanf(text.c_str(), "%dx%d%c", &windowSize.x, &windowSize.y, &end) == 2 &&
           windowSize.x > 0 && windowSize.y > 0;
}

// The terminal is for what the player has to know; everything else stands in log.txt of the data folder.
void Play() {
    const LogFile log(DataFolder() / "log.txt");
    DebugLog::SetConsole(false);
    Sprites::ExpectWindow();
    SpriteHandle firstPicture = Sprites::Get("loading/background");
    Sprites::Prepare(std::span(&firstPicture, 1)); // large, so it is read while the window opens
    Display display(title, windowSize);
    // The terminal from which it was started closes; with nohup it plays on.
    if (std::signal(SIGHUP, [](int) { std::raise(SIGTERM); }) == SIG_IGN)
        std::signal(SIGHUP, SIG_IGN);
    const Config<BackEnd::ConnectionSettings> settings;
    Cardkeep::Game game([&](Scope& scope) {
        BackEnd::InstallServerConnection(scope, *settings);
        scope.Bind<Desktop, IDesktop>();
    });
    firstPicture = nullptr; // the loading screen has it now
    game.WaitForFrame = [] {
        std::this_thread::sleep_for(std::chrono::duration<double>(FrameLoop::UsualFrame));
    };
    display.Run([&game]() -> Session& { return game.Running(); });
    game.Close();
}

// Sound and window would keep them until a long command is over.
void GiveSignalsBack() {
    for (const int signal : {SIGINT, SIGTERM})
        std::signal(signal, SIG_DFL);
}

// Plays from the commands on the standard input, in virtual time, with a server in the same program. The
// window opens with the first screenshot: nobody looks before, so no picture is read.
void Drive() {
    std::optional<Display> display;
    Sprites::ReadInNoTime();
    DebugLog::SetConsole(false);
    Cardkeep::DrivenServer server(DataFolder() / "gameserver.db", ContentFolder() / "calendar");
    Cardkeep::Game game(server.Connect());
    GiveSignalsBack();
    game.TakeScreenshot = [&display](Session& session, const std::filesystem::path& path) {
        if (!display) {
            display.emplace(title, windowSize);
            GiveSignalsBack();
        }
        display->SaveScreenshot(session, path);
    };
    Driving::Driver driver(game);
    server.AddCommands(driver, game);
    Tools::AddSimulatorCommand(driver, game);
    driver.Add("size WIDTHxHEIGHT: gives the window another shape; pictures are cut at its first one",
               [&display](Driving::Driver::Words words) {
                   if (words.size() != 1 || !ReadSize(words[0]))
                       throw Driving::DriveError("which size?");
                   if (display)
                       display->Resize(windowSize);
                   return std::string();
               });
    for (std::string command; std::getline(std::cin, command);) {
        if (const Ref<Camera>& camera = game.Running().GetCamera())
            camera->SetScreenSize({float(windowSize.x), float(windowSize.y)});
        std::cout << driver.Run(command) << std::endl;
    }
}

void Run(bool isDriven) {
    const FolderLock folder(DataFolder());
    KeepMemorySmall();
    Cardkeep::AddGameContent();
    AudioDevice::Open();
    isDriven ? Drive() : Play();
    AudioDevice::Close();
}

}

int main(int count, char** words) {
    const std::vector<std::string_view> arguments(words + 1, words + count);
    bool isDriven = false;
    for (std::size_t index = 0; index < arguments.size(); ++index) {
        if (arguments[index] == "--help") {
            std::cout << usage;
            return 0;
        }
        if (arguments[index] == "--drive")
            isDriven = true;
        else if (arguments[index] == "--data" && index + 1 < arguments.size())
            SetDataFolder(arguments[++index]);
        else if (arguments[index] != "--size" || index + 1 == arguments.size() ||
                 !ReadSize(std::string(arguments[++index]))) {
            std::cerr << usage;
            return 1;
        }
    }
    try {
        Run(isDriven);
    } catch (const std::exception& error) {
        std::cerr << "The game can't go on: " << error.what() << '\n';
        return 1;
    }
}
