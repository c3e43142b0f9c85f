#pragma once

#include "engine/base/Ref.hpp"

namespace Foundation {
class Actor;
}

namespace Features::Competitions {

// What the tournament has on the screen.
class ITournamentRuntimeDataService {
public:
    virtual ~ITournamentRuntimeDataService() = default;
    // None while it is not shown.
    virtual engine::Ref<Foundation::Actor>& TournamentButton() = 0;
};

}
