#pragma once

#include "engine/tasks/Task.hpp"

#include <algorithm>
#include <cstdint>
#include <functional>
#include <string>
#include <vector>

namespace Tools {

// The numbers in the fields of a section, in their order.
using DebugValues = std::vector<std::int64_t>;
// For what counts in 32 bits, with room for what is there already.
constexpr int ToCount(std::int64_t value) {
    return int(std::clamp<std::int64_t>(value, -1'000'000'000, 1'000'000'000));
}

struct DebugInput {
    struct Proposal {
        std::string Label;
        std::function<std::int64_t()> Value;
    };

    std::string Label;
    std::int64_t Value = 0;
    std::int64_t Step = 1; // of the plus and the minus button
    // Buttons that fill in a number of their own.
    std::vector<Proposal> Proposals = {};
};

enum class DebugPanelAfter { Closes, Stays };

struct DebugAction {
    std::string Label;
    // Called when the panel has closed, unless it stays.
    std::function<engine::Task<>(DebugValues values)> Run;
    DebugPanelAfter Panel = DebugPanelAfter::Closes;
    // For what is on or off: the button shows it.
    std::function<bool()> IsOn = {};
};

// Whatever a tester can do with one part of the game: numbers to fill in, and buttons that take them. The
// panel draws it.
struct DebugSection {
    std::string Title;
    std::vector<DebugInput> Inputs = {};
    std::vector<DebugAction> Actions = {};
};

class IDebugTab {
public:
    virtual ~IDebugTab() = default;
    // As the game is now.
    virtual std::vector<DebugSection> Sections() = 0;
    // The tester looks at it.
    virtual void OnShown() {}
};

}
