#pragma once

#include "engine/reflection/Describe.hpp"

#include <cstdint>

namespace Features::Boosters {

enum class BoosterType : std::int32_t { StampsFestival, GoldenMadness, BuildersRush, BigDeal };
BOOST_DESCRIBE_ENUM(BoosterType, StampsFestival, GoldenMadness, BuildersRush, BigDeal)

}
