#pragma once

#include "engine/drawing/Text.hpp"

namespace Ui {

// Shows as much of a name as its place has room for, then "...": fifteen letters may be an "i" or a "W" each.
void ShowName(engine::Text& text, std::string_view name, int mostSymbols);

}
