#include "engine/window/Desktop.hpp"

#include "engine/base/DebugLog.hpp"

#include <SDL.h>

namespace engine {

namespace {

void Warn(const std::string& what) { DebugLog::Warning(what + ": " + SDL_GetError()); }

}

void Desktop::CopyText(const std::string& text) {
    if (SDL_SetClipboardText(text.c_str()) != 0)
        Warn("Nothing was copied");
}

void Desktop::OpenLink(const std::string& address) {
    if (SDL_OpenURL(address.c_str()) != 0)
        Warn("\"" + address + "\" did not open");
}

}
