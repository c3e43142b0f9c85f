#pragma once

namespace Features::Kingdom {

// A state that an event adds to the building site's machine: it plays when a kingdom is finished, takes
// itself out of the machine and goes back to where it came from.
class IFinishedKingdomState {
public:
    virtual ~IFinishedKingdomState() = default;
};

}
