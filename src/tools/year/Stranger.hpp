#pragma once

#include "driver/IDrivenGame.hpp"
#include "engine/random/Random.hpp"

#include <map>

namespace Tools {

// Somebody who taps around. For a while he plays, then he looks at what he knows least.
class Stranger {
public:
    explicit Stranger(engine::Random& chance) : _chance(chance) {}

    // Names what he has tapped; nothing when the screen takes no tap now.
    std::string Tap(Driving::IDrivenGame& game);

private:
    using Targets = std::map<std::string, engine::Vector2>; // where each object can be tapped
    Targets FindTargets(Driving::IDrivenGame& game);

    engine::Random& _chance;
    std::map<std::string, int> _taps;
    bool _isPlaying = false;
};

}
