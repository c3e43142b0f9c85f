// What nearly every file of the game reads, compiled once. Only for quick builds: see PreparedHeaders.cmake.
#include <algorithm>
#include <array>
#include <chrono>
#include <cmath>
#include <deque>
#include <functional>
#include <map>
#include <memory>
#include <numeric>
#include <optional>
#include <ranges>
#include <set>
#include <span>
#include <stdexcept>
#include <string>
#include <unordered_map>
#include <variant>
#include <vector>

#include <fmt/format.h>

#define CARDKEEP_PREPARING_HEADERS
#include "engine/animation/Motions.hpp"
#include "engine/base/Registry.hpp"
#include "engine/config/Config.hpp"
#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/tasks/Together.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "engine/templates/Templates.hpp"
#include "engine/ui/Button.hpp"
#undef CARDKEEP_PREPARING_HEADERS
