#pragma once

#include <span>
#include <string>
#include <string_view>

namespace engine {

// The line, from 1, on which a place of a JSON text stands, or the last part of its path that is there. The
// path goes from member to member, and from element to element by number.
int LineOf(std::string_view jsonText, std::span<const std::string> path);

}
