#include "boot/entry/DebugConsole.hpp"

#include "engine/tasks/FrameLoop.hpp"

namespace Boot {

using namespace engine;

namespace {

constexpr std::size_t mostLines = 8;
constexpr double shownSeconds = 10;

}

void DebugConsole::OnEnabled() {
    _listener = DebugLog::Listen([this](LogChannel channel, std::string_view line) {
        if (channel == LogChannel::Normal)
            return;
        _lines.push_back({std::string(line.substr(0, 160)), FrameLoop::Current().Time()});
        if (_lines.size() > mostLines)
            _lines.pop_front();
        ShowLines();
    });
}

void DebugConsole::OnUpdate() {
    if (_lines.empty() || FrameLoop::Current().Time() - _lines.front().Time < shownSeconds)
        return;
    _lines.pop_front();
    ShowLines();
}

void DebugConsole::ShowLines() {
    std::string text;
    for (const Line& line : _lines)
        text += line.Text + "\n";
    _text->SetText(std::move(text));
}

}
