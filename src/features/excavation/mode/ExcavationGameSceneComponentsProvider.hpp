#pragma once

#include "boot/modes/GameSceneComponentsProvider.hpp"

namespace Features::Excavation {

// The ground itself is a panel.
class ExcavationGameSceneComponentsProvider final : public Boot::GameSceneComponentsProvider {};

}
