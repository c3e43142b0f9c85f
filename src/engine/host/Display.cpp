#include "engine/host/Display.hpp"

#include "engine/animation/ClipPlayer.hpp"
#include "engine/drawing/AnimatedLooks.hpp"
#include "engine/drawing/Image.hpp"
#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/drawing/WorldText.hpp"
#include "engine/layout/GridLayout.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "engine/sound/AudioDevice.hpp"
#include "engine/sound/AudioSource.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "engine/ui/ClipMask.hpp"
#include "engine/ui/ScrollView.hpp"
#include "engine/ui/TapArea.hpp"
#include "engine/ui/TextField.hpp"
#include "engine/ui/Toggle.hpp"

#include <SDL.h>

#include <algorithm>
#include <ctime>
#include <map>

namespace engine {

namespace {

// After a longer pause, such as the phone's sleep, the game goes on where it was instead of jumping ahead.
constexpr double longestFrame = 0.1;

// Counts on while the machine sleeps.
double SecondsSinceStart() {
    timespec time{};
    clock_gettime(CLOCK_BOOTTIME, &time);
    return double(time.tv_sec) + double(time.tv_nsec) * 1e-9;
}

// Whether the button was lifted while the window was away.
bool IsReleaseUnknown() {
    const auto held = SDL_GetMouseState(nullptr, nullptr) & ~SDL_GetGlobalMouseState(nullptr, nullptr);
    return held & SDL_BUTTON_LMASK;
}

std::optional<Key> KeyOf(SDL_Keycode code) {
    static const std::map<SDL_Keycode, Key> keys{
        {SDLK_RETURN, Key::Enter},
        {SDLK_KP_ENTER, Key::Enter},
        {SDLK_ESCAPE, Key::Escape},
        {SDLK_AC_BACK, Key::Escape},
        {SDLK_BACKSPACE, Key::Backspace},
        {SDLK_DELETE, Key::Delete},
        {SDLK_LEFT, Key::Left},
        {SDLK_RIGHT, Key::Right},
        {SDLK_UP, Key::Up},
        {SDLK_DOWN, Key::Down},
        {SDLK_SPACE, Key::Space},
        {SDLK_TAB, Key::Tab},
        {SDLK_HOME, Key::Home},
        {SDLK_END, Key::End},
    };
    const auto place = keys.find(code);
    return place == keys.end() ? std::nullopt : std::optional(place->second);
}

}

Display::Display(const std::string& title, Vector2Int size) : _window(title, size) {}

Vector2 Display::PixelSize() const {
    const Vector2Int size = _window.PixelSize();
    return {float(size.x), float(size.y)};
}

bool Display::TakeEvents(Session& session) {
    Input& input = session.GetInput();
    const float scale = _window.PixelScale();
    const auto pixel = [scale](int x, int y) { return Vector2{float(x) * scale, float(y) * scale}; };
    SDL_Event event;
    while (_window.NextEvent(event)) {
        switch (event.type) {
        case SDL_QUIT:
            return false;
        case SDL_MOUSEBUTTONDOWN:
            if (event.button.button == SDL_BUTTON_LEFT)
                input.Press(pixel(event.button.x, event.button.y));
            break;
        case SDL_MOUSEMOTION:
            input.Move(pixel(event.motion.x, event.motion.y));
            break;
        case SDL_MOUSEBUTTONUP:
            if (event.button.button != SDL_BUTTON_LEFT)
                break;
            if (std::exchange(_isPressMissed, false))
                input.Press(pixel(event.button.x, event.button.y));
            input.Release();
            break;
        case SDL_WINDOWEVENT:
            if (event.window.event == SDL_WINDOWEVENT_FOCUS_LOST)
                input.Cancel();
            if (event.window.event == SDL_WINDOWEVENT_FOCUS_GAINED)
                _isPressMissed |= IsReleaseUnknown();
            break;
        case SDL_AUDIODEVICEREMOVED: // such as headphones; the sound goes on where there is another
            if (!event.adevice.iscapture && AudioDevice::IsOpen()) {
                AudioDevice::Close();
                AudioDevice::Open();
            }
            break;
        case SDL_MOUSEWHEEL: {
            int x = 0, y = 0;
            SDL_GetMouseState(&x, &y);
            input.Wheel(pixel(x, y), event.wheel.preciseY);
            break;
        }
        case SDL_KEYDOWN:
            if (const auto key = KeyOf(event.key.keysym.sym))
                input.PressKey(*key);
            break;
        case SDL_TEXTINPUT:
            input.EnterText(event.text.text);
            break;
        default:
            break;
        }
    }
    return true;
}

void Display::Run(const std::function<Session&()>& running) {
    double before = SecondsSinceStart();
    while (true) {
        Session& session = running();
        if (!TakeEvents(session))
            return;
        FitCamera(session);
        const double now = SecondsSinceStart();
        const double passed = now - std::exchange(before, now);
        session.Loop().RunFrame(std::min(passed, longestFrame), passed);
        const bool isShown = _window.IsShown();
        AudioDevice::Mute(!isShown);
        _window.KeepScreenOn(isShown);
        if (isShown) {
            Draw(session);
            _window.Present();
        }
        // Where the screen doesn't hold the game back, frames beyond these would only heat the machine. An
        // answer of the server is worth a frame of its own: the start waits for many of them in a row.
        session.Loop().WaitForPost(FrameLoop::UsualFrame - (SecondsSinceStart() - now));
    }
}

void Display::FitCamera(Session& session) {
    if (const Ref<Camera>& camera = session.GetCamera())
        camera->SetScreenSize(PixelSize());
}

void Display::Draw(Session& session) {
    FitCamera(session);
    if (const Ref<Camera>& camera = session.GetCamera())
        _renderer.DrawWorld(session.GetWorld(), *camera);
}

void Display::SaveScreenshot(Session& session, const std::filesystem::path& path) {
    Draw(session);
    _window.SaveScreenshot(path);
    _window.Present();
}

void AddEngineComponents() {
    ComponentTypes::Add<Camera, Image, Text, SpriteRenderer, WorldText, ParticleSystem, ParticleAttractor>();
    ComponentTypes::Add<Canvas, CanvasGroup, ClipMask, Button, Toggle, ToggleGroup, TextField, ScrollView,
                        TapArea>();
    ComponentTypes::Add<RowLayout, ColumnLayout, GridLayout, LayoutElement, FitToContent>();
    ComponentTypes::Add<ClipPlayer, AudioSource>();
    AddAnimatedLooks();
}

}
