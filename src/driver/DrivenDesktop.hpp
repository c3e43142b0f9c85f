#pragma once

#include "engine/base/DebugLog.hpp"
#include "engine/window/Desktop.hpp"

namespace Driving {

// Keeps a driven game to itself: what it would ask of the player's other programs stands in the log.
class DrivenDesktop final : public engine::Object, public engine::IDesktop {
public:
    void CopyText(const std::string& text) override { engine::DebugLog::Normal("Copied: " + text); }
    void OpenLink(const std::string& address) override { engine::DebugLog::Normal("Opened: " + address); }
};

}
