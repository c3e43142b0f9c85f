#pragma once

#include <string>
#include <string_view>

namespace engine {

// Cuts the first character off a text in UTF-8, which isn't empty.
char32_t TakeLetter(std::string_view& text);

// The text without the characters that no font has. Accents that are characters of their own become one with
// their letters.
std::string WritableText(std::string_view text);
// From its first to its last letter that can be seen, so nothing of blanks alone.
std::string VisibleText(std::string_view text);

}
