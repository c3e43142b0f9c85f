#pragma once

namespace Features::Kingdom {

class IBiomeService {
public:
    virtual ~IBiomeService() = default;
    // The number of the kingdom that the player builds, counted from 1.
    virtual int GetCurrentKingdomLevel() = 0;
};

}
