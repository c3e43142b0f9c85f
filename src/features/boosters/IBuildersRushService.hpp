#pragma once

#include "engine/base/Event.hpp"
#include "features/boosters/IBoosterService.hpp"

namespace Features::Boosters {

// Cheaper buildings.
class IBuildersRushService : public virtual IBoosterService {
public:
    // Percent, by the building's index.
    virtual int GetDiscount(int buildingIndex) const = 0;
    virtual float GetPriceMultiplier(int buildingIndex) const = 0;
    virtual engine::Event<>& OnCanceled() = 0;
};

}
