#pragma once

#include "boot/modes/GameSceneComponentsProvider.hpp"

namespace Features::MiniSlot {

// The machine itself is a panel.
class MiniSlotGameSceneComponentsProvider final : public Boot::GameSceneComponentsProvider {};

}
