#pragma once

#include "features/boosters/IBoosterService.hpp"
#include "features/boosters/IGlobalBoosterService.hpp"

#include <cstdint>

namespace Features::Boosters {

// More coins for hands.
class IGoldenMadnessService : public virtual IBoosterService {
public:
    virtual std::int64_t Multiply(std::int64_t value) const = 0;
};

// The money itself while there is no such booster, or nothing that could run one.
inline std::int64_t WithGoldenMadness(const IGlobalBoosterService* boosters, std::int64_t money) {
    const auto booster = boosters ? boosters->GetService(BoosterType::GoldenMadness) : nullptr;
    return booster ? dynamic_cast<IGoldenMadnessService&>(*booster).Multiply(money) : money;
}

}
