#include "engine/window/Window.hpp"

#include <SDL.h>
#include <SDL_image.h>
#include <epoxy/gl.h>

#include <algorithm>
#include <stdexcept>
#include <string_view>
#include <utility>
#include <vector>

namespace engine {

namespace {

std::runtime_error NoScreen(const std::string& reason) {
    return std::runtime_error("The game finds no screen to open its window on (" + reason +
                              "). Start it from a desktop.");
}

constexpr std::string_view unseen = "offscreen";

// Where SDL finds no screen, it takes one by itself that nobody sees.
bool IsUnseenByMistake() {
    const char* wanted = SDL_GetHint(SDL_HINT_VIDEODRIVER);
    return SDL_GetCurrentVideoDriver() == unseen && !std::string_view(wanted ? wanted : "").contains(unseen);
}

// As large as it is wished, or in the same shape as large as the screen has room for.
Vector2Int FitToScreen(Vector2Int size) {
    constexpr int titleBar = 40; // the window's own
    SDL_Rect room;
    if (SDL_GetCurrentVideoDriver() == unseen || SDL_GetDisplayUsableBounds(0, &room) != 0)
        return size;
    const float scale =
        std::min({1.0f, float(room.w) / float(size.x), float(room.h - titleBar) / float(size.y)});
    return {int(float(size.x) * scale), int(float(size.y) * scale)};
}

SDL_GLContext CreateContext(SDL_Window* window) { return window ? SDL_GL_CreateContext(window) : nullptr; }

void AskForCard(int profile, int major, int minor) {
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, profile);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, major);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, minor);
}

}

struct Window::Handles {
    SDL_Window* Screen = nullptr;
    SDL_GLContext Context = nullptr;
    GLsync LastFrame = nullptr;

    // A slow card would otherwise collect frames, and memory with them, without end.
    void WaitForFrameBefore() {
        const GLsync thisFrame = glFenceSync(GL_SYNC_GPU_COMMANDS_COMPLETE, 0);
        if (const GLsync before = std::exchange(LastFrame, thisFrame)) {
            constexpr GLuint64 oneSecond = 1'000'000'000;
            glClientWaitSync(before, GL_SYNC_FLUSH_COMMANDS_BIT, oneSecond);
            glDeleteSync(before);
        }
    }

    bool Open(const std::string& title, Vector2Int size) {
        const auto flags = SDL_WINDOW_OPENGL | SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI;
        Screen = SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, size.x,
                                  size.y, flags);
        Context = CreateContext(Screen);
        if (!Context)
            Close();
        else
            SDL_GL_SetSwapInterval(1); // no more frames than the screen shows
        return Context != nullptr;
    }
    void Close() {
        if (Context)
            SDL_GL_DeleteContext(Context);
        if (Screen)
            SDL_DestroyWindow(Screen);
        Context = nullptr;
        Screen = nullptr;
    }
    ~Handles() { Close(); }
};

Window::Window(const std::string& title, Vector2Int size) {
    if (!SDL_WasInit(SDL_INIT_VIDEO) && SDL_InitSubSystem(SDL_INIT_VIDEO) != 0)
        throw NoScreen(SDL_GetError());
    if (IsUnseenByMistake())
        throw NoScreen("no display answers");
    SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"); // a tap counts that also brings the window up
    size = FitToScreen(size);
    _handles = std::make_unique<Handles>();
    AskForCard(SDL_GL_CONTEXT_PROFILE_ES, 3, 0);
    SDL_GL_LoadLibrary(nullptr); // keeps the driver for the next window
    if (_handles->Open(title, size))
        return;
    const std::string reason = SDL_GetError();
    AskForCard(SDL_GL_CONTEXT_PROFILE_CORE, 3, 3); // some desktop drivers know only this one
    if (!_handles->Open(title, size))
        throw std::runtime_error(
            "The game needs a graphics driver with OpenGL ES 3.0 or OpenGL 3.3 (" + reason +
            "). Install or update the driver; on Linux, Mesa has one for every machine.");
}

Window::~Window() = default;

Vector2Int Window::PixelSize() const {
    Vector2Int size;
    SDL_GL_GetDrawableSize(_handles->Screen, &size.x, &size.y);
    return size;
}

float Window::PixelScale() const {
    int width = 0, height = 0;
    SDL_GetWindowSize(_handles->Screen, &width, &height);
    return width ? float(PixelSize().x) / float(width) : 1;
}

void Window::Resize(Vector2Int size) { SDL_SetWindowSize(_handles->Screen, size.x, size.y); }

bool Window::IsShown() const {
    return !(SDL_GetWindowFlags(_handles->Screen) & (SDL_WINDOW_HIDDEN | SDL_WINDOW_MINIMIZED));
}

void Window::KeepScreenOn(bool isOn) { isOn ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver(); }

bool Window::NextEvent(SDL_Event& event) { return SDL_PollEvent(&event) != 0; }

void Window::Present() {
    SDL_GL_SwapWindow(_handles->Screen);
    _handles->WaitForFrameBefore();
}

void Window::SaveScreenshot(const std::filesystem::path& path) const {
    const auto [width, height] = PixelSize();
    const std::size_t row = std::size_t(width) * 4;
    std::vector<std::uint8_t> pixels(row * std::size_t(height));
    glPixelStorei(GL_PACK_ALIGNMENT, 1);
    glReadPixels(0, 0, width, height, GL_RGBA, GL_UNSIGNED_BYTE, pixels.data());
    for (int y = 0; y < height / 2; ++y) // the card counts rows from below
        std::swap_ranges(&pixels[row * y], &pixels[row * y] + row, &pixels[row * (height - 1 - y)]);
    SDL_Surface* picture = SDL_CreateRGBSurfaceWithFormatFrom(pixels.data(), width, height, 32, int(row),
                                                              SDL_PIXELFORMAT_XBGR8888);
    const bool isSaved = picture && IMG_SavePNG(picture, path.c_str()) == 0;
    SDL_FreeSurface(picture);
    if (!isSaved)
        throw std::runtime_error("The screenshot " + path.string() + " can't be written: " + SDL_GetError());
}

std::array<std::uint8_t, 4> Window::PixelAt(Vector2Int place) const {
    std::array<std::uint8_t, 4> pixel{};
    glReadPixels(place.x, PixelSize().y - 1 - place.y, 1, 1, GL_RGBA, GL_UNSIGNED_BYTE, pixel.data());
    return pixel;
}

}
