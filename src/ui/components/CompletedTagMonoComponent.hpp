#pragma once

#include "engine/scene/Component.hpp"

namespace Ui {

// Marks an actor that is done.
class CompletedTagMonoComponent final : public engine::Component {};

}
