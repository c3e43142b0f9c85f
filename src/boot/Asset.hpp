#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/sound/Sound.hpp"
#include "engine/templates/Templates.hpp"

#include <variant>

namespace Boot {

// Something below content/ that is read from a file when it is first used.
using Asset = std::variant<engine::SpriteHandle, engine::TemplateHandle, engine::SoundHandle>;

}
