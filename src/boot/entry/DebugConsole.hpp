#pragma once

#include "engine/base/DebugLog.hpp"
#include "engine/drawing/Text.hpp"

#include <deque>

namespace Boot {

// Shows testers the latest warnings and errors over the game, for a while.
class DebugConsole final : public engine::Component {
public:
    void OnEnabled() override;
    void OnDisabled() override { _listener = nullptr; }
    void OnUpdate() override;

private:
    struct Line {
        std::string Text;
        double Time = 0;
    };
    void ShowLines();

    engine::Ref<engine::Text> _text;
    std::deque<Line> _lines;
    std::shared_ptr<void> _listener;

    BOOST_DESCRIBE_CLASS(DebugConsole, (), (), (), (_text))
};

}
