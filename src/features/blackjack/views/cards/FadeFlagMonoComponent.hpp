#pragma once

#include "engine/scene/Component.hpp"

namespace Features::BlackJack {

// Marks a card that fades or has faded.
class FadeFlagMonoComponent final : public engine::Component {};

}
