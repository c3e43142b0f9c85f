#pragma once

#include "features/boosters/BoosterService.hpp"

namespace Features::Boosters {

// Better cards in chests: whoever draws them asks whether it runs.
class StampsFestivalService final : public BoosterService {
public:
    StampsFestivalService() : BoosterService(BoosterType::StampsFestival) {}
};

}
