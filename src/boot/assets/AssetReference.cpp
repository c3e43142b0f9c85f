/*
 * Tries the key with three extensions in turn and stops at the first file that exists; which one
 * it was isn't told.
 */
#include "boot/assets/AssetReference.hpp"

#include "engine/storage/Files.hpp"

#include <algorithm>
#include <array>

namespace Boot {

bool AssetReference::Exists(std::string_view key) {
    constexpr std::array extensions{".json", ".webp", ".ogg"}; // the most usual first
    return std::ranges::any_of(extensions, [key](const char* extension) {
        return std::filesystem::exists(engine::ContentFile("", key, extension));
    });
}

}
