#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/math/Color.hpp"

#include <string_view>
#include <vector>

namespace engine {

// One character of a text, with what the tags around it say.
struct RichCharacter {
    char32_t Letter = 0;
    SpriteHandle Sprite; // in place of a letter
    std::optional<engine::Color> Color;
    float Size = 0;
    bool IsBold = false;
};

// Reads UTF-8 with the tags that Text describes. What is no tag stays as it stands.
std::vector<RichCharacter> ReadRichText(std::string_view text, float fontSize);

// For what people write, such as their names: shows each character, also of what looks like a tag.
std::string WithoutTags(std::string_view text);

}
