#include "boot/assets/ContentAssets.hpp"

#include "engine/storage/Files.hpp"
#include "engine/templates/Templates.hpp"

#include <algorithm>
#include <array>

namespace Boot {

using namespace engine;

namespace {

constexpr std::string_view templates = "templates/";

// Keys also come from tables that the server sends, so they may never lead out of the content folder.
bool StaysInside(const std::filesystem::path& key) {
    return !key.empty() && key.is_relative() && std::ranges::find(key, "..") == key.end();
}

bool HasFile(const std::string& key) {
    constexpr std::array extensions{".webp", ".ogg", ".json"};
    return std::ranges::any_of(extensions, [&](const char* extension) {
        return std::filesystem::exists(ContentFolder() / (key + extension));
    });
}

}

Task<> ContentAssets::Load(std::string key, CancellationToken token) {
    token.ThrowIfCancelled();
    if (!StaysInside(key) || !HasFile(key))
        throw UnknownAssetError(key);
    if (key.starts_with(templates))
        TemplateHandle(key.substr(templates.size())).Original();
    co_return;
}

}
