#include "boot/entry/DebugConsole.hpp"

namespace Boot {

using namespace engine;

namespace {

constexpr std::size_t mostLines = 8;

}

void DebugConsole::OnEnabled() {
    _listener = DebugLog::Listen([this](LogChannel channel, std::string_view line) {
        if (channel == LogChannel::Normal)
            return;
        _lines.emplace_back(line.substr(0, 160));
        if (_lines.size() > mostLines)
            _lines.pop_front();
        std::string text;
        for (const std::string& each : _lines)
            text += each + "\n";
        _text->SetText(std::move(text));
    });
}

}
