#pragma once

#include "engine/reflection/Describe.hpp"

namespace Features::Kingdom {

// Decides how much dust a building raises.
enum class BuildingSize { Small, Big, High, Wide };
BOOST_DESCRIBE_ENUM(BuildingSize, Small, Big, High, Wide)

}
