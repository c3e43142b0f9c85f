#include "driver/Driver.hpp"
#include "engine/base/DebugLog.hpp"
#include "engine/host/Display.hpp"
#include "engine/storage/Files.hpp"
#include "gallery/CrowdedTable.hpp"
#include "gallery/EffectsScene.hpp"
#include "gallery/Gallery.hpp"
#include "game/DrivenServer.hpp"
#include "game/ProjectInstaller.hpp"
#include "presentation/tutorial/TutorialConfig.hpp"

#include <cstdio>
#include <iostream>

using namespace engine;

namespace {

struct Options {
    std::string Scene;
    Vector2Int Size{540, 960};
    bool IsDriven = false;
};

// False when they can't be read.
bool Read(const std::vector<std::string>& words, Options& options) {
    for (std::size_t index = 0; index < words.size(); ++index) {
        const bool hasNext = index + 1 < words.size();
        char end = 0;
        if (words[index] == "--drive")
            options.IsDriven = true;
        else if (words[index] == "--scene" && hasNext)
            options.Scene = words[++index];
        else if (words[index] != "--size" || !hasNext ||
                 std::sscanf(words[++index].c_str(), "%dx%d%c", &options.Size.x, &options.Size.y, &end) != 2)
            return false;
    }
    return options.Scene.empty() || options.Scene == "effects" || options.Scene == "crowded";
}

// The gallery as a player or a script sees it.
class Show final : public Driving::IDrivenGame {
public:
    Show(Display& display, bool showsEffects) : _display(display), _showsEffects(showsEffects) { Start(); }

    World& GetWorld() override { return _session->GetWorld(); }
    Input& GetInput() override { return _session->GetInput(); }
    Camera& GetCamera() override { return *_session->GetCamera(); }
    void SaveScreenshot(const std::filesystem::path& path) override {
        _display.SaveScreenshot(*_session, path);
    }
    void Restart(bool) override {
        _session = nullptr;
        Start();
    }
    Session& Running() { return *_session; }

private:
    void Start() {
        _session = std::make_unique<Session>("Gallery");
        if (_showsEffects)
            return Gallery::OpenEffectsScene(*_session, _display.PixelSize());
        World& world = _session->GetWorld();
        SceneObject& eye = world.Create("Camera", world.Root());
        eye.GetTransform().SetLocalPosition({0, 0, -100});
        auto& camera = eye.AddComponent<Camera>();
        camera.SetScreenSize(_display.PixelSize());
        _session->SetCamera(camera);
        TemplateHandle("gallery/Gallery").Instantiate<Canvas>(world.Root()).SetCamera(camera);
    }

    Display& _display;
    bool _showsEffects;
    std::unique_ptr<Session> _session;
};

template <class Game>
void Open(Display& display, Game& game, const Options& options) {
    if (!options.IsDriven)
        return display.Run([&game]() -> Session& { return game.Running(); });
    DebugLog::SetConsole(false);
    Driving::Driver driver(game);
    for (std::string line; std::getline(std::cin, line);) {
        display.FitCamera(game.Running());
        std::cout << driver.Run(line) << std::endl;
    }
}

// The game itself, with a player of its own who has everything.
void OpenCrowdedTable(Display& display, const Options& options) {
    SetDataFolder(std::filesystem::temp_directory_path() / "cardkeep-gallery");
    std::filesystem::remove_all(DataFolder());
    Config<Presentation::TutorialConfig>::Change([](auto& config) { config.IsSkipTutorial = true; });
    Cardkeep::DrivenServer server;
    Cardkeep::Game game(server.Connect());
    game.TakeScreenshot = [&display](Session& session, const std::filesystem::path& path) {
        display.SaveScreenshot(session, path);
    };
    const Gallery::CrowdedTable table(game);
    Open(display, game, options);
}

}

int main(int count, char** words) {
    Options options;
    if (!Read({words + 1, words + count}, options)) {
        std::cerr << "usage: gallery [--scene effects|crowded] [--drive] [--size WIDTHxHEIGHT]\n";
        return 1;
    }
    Cardkeep::AddGameContent();
    Gallery::AddGalleryComponents();
    Display display("Gallery", options.Size);
    if (options.Scene == "crowded") {
        OpenCrowdedTable(display, options);
        return 0;
    }
    Show show(display, options.Scene == "effects");
    Open(display, show, options);
}
