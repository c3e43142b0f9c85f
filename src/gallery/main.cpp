#include "driver/Driver.hpp"
#include "engine/host/Display.hpp"
#include "gallery/Gallery.hpp"

#include "engine/base/DebugLog.hpp"

#include <iostream>

using namespace engine;

namespace {

// The gallery as a player or a script sees it.
class Show final : public Driving::IDrivenGame {
public:
    explicit Show(Display& display) : _display(display) { Start(); }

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
        World& world = _session->GetWorld();
        SceneObject& eye = world.Create("Camera", world.Root());
        eye.GetTransform().SetLocalPosition({0, 0, -100});
        auto& camera = eye.AddComponent<Camera>();
        camera.SetScreenSize(_display.PixelSize());
        _session->SetCamera(camera);
        TemplateHandle("gallery/Gallery").Instantiate<Canvas>(world.Root()).SetCamera(camera);
    }

    Display& _display;
    std::unique_ptr<Session> _session;
};

}

int main(int count, char** words) {
    const bool isDriven = count > 1 && std::string_view(words[1]) == "--drive";
    AddEngineComponents();
    Gallery::AddGalleryComponents();
    Display display("Gallery", {540, 960});
    Show show(display);
    if (!isDriven) {
        display.Run(show.Running());
        return 0;
    }
    DebugLog::SetConsole(false);
    Driving::Driver driver(show);
    for (std::string line; std::getline(std::cin, line);)
        std::cout << driver.Run(line) << std::endl;
}
