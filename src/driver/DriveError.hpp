#pragma once

#include "engine/base/Ref.hpp"

namespace Driving {

// What a command could not do, in words for the person who wrote it.
class DriveError : public std::runtime_error {
public:
    using std::runtime_error::runtime_error;
};

}
