#pragma once

#include "engine/reflection/Describe.hpp"

namespace Features::GlobalEvents {

// Remembers whether the player has seen a run's window.
struct GameContentEntityNotifyData {
    bool FirstTimeOpenedWindow = false;
};
BOOST_DESCRIBE_STRUCT(GameContentEntityNotifyData, (), (FirstTimeOpenedWindow))

}
