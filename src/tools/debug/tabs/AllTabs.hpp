#pragma once

#include "engine/scopes/Scope.hpp"
#include "tools/debug/DebugSection.hpp"

namespace Tools {

struct NamedDebugTab {
    std::string Name;
    engine::Share<IDebugTab> Tab;
};

// In their order on the debug panel.
std::vector<NamedDebugTab> AllTabs(engine::Scope& scope);

}
