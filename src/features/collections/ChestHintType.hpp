#pragma once

#include "engine/reflection/Describe.hpp"

namespace Features::Collections {

// What a small window beside a chest tells.
enum class ChestHintType { Reward = 0, Score = 1, Bundle = 2 };
BOOST_DESCRIBE_ENUM(ChestHintType, Reward, Score, Bundle)

}
