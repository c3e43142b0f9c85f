#pragma once

#include "engine/base/Event.hpp"
#include "engine/base/Object.hpp"

namespace Features::Player {

// Tells every view of the player that his looks have changed.
class PlayerChangeHandler final : public engine::Object {
public:
    engine::Event<> OnUpdatePlayerIcon;
    engine::Event<> OnUpdateNickName;
};

}
