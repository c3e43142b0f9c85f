#include "driver/Driver.hpp"
#include "engine/host/Display.hpp"
#include "gallery/EffectsScene.hpp"
#include "gallery/Gallery.hpp"

#include "engine/base/DebugLog.hpp"
#include "presentation/InstallPresentation.hpp"

#include <algorithm>
#include <iostream>

using namespace engine;

namespace {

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

}

// gallery [--scene effects] [--drive]
int main(int count, char** words) {
    const std::vector<std::string_view> options(words + 1, words + count);
    const bool isDriven = std::ranges::count(options, "--drive") > 0;
    AddEngineComponents();
    Gallery::AddGalleryComponents();
    Presentation::AddPresentationComponents();
    Display display("Gallery", {540, 960});
    Show show(display, std::ranges::count(options, "effects") > 0);
    if (!isDriven) {
        display.Run([&show]() -> Session& { return show.Running(); });
        return 0;
    }
    DebugLog::SetConsole(false);
    Driving::Driver driver(show);
    for (std::string line; std::getline(std::cin, line);)
        std::cout << driver.Run(line) << std::endl;
}
