#pragma once

#include "features/boosters/IBoosterService.hpp"

#include <cstdint>

namespace Features::Boosters {

// More coins for hands.
class IGoldenMadnessService : public virtual IBoosterService {
public:
    virtual std::int64_t Multiply(std::int64_t value) const = 0;
};

}
