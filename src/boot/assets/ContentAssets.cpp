#include "boot/assets/ContentAssets.hpp"

#include "engine/storage/Files.hpp"
#include "engine/templates/Templates.hpp"

#include <algorithm>
#include <array>

namespace Boot {

using namespace engine;

namespace {

constexpr std::string_view templates = "templates/";

bool HasFile(const std::string& key) {
    constexpr std::array extensions{".webp", ".ogg", ".json"};
    return std::ranges::any_of(extensions, [&](const char* extension) {
        return std::filesystem::exists(ContentFile("", key, extension));
    });
}

}

Task<> ContentAssets::Load(std::string key, CancellationToken token) {
    token.ThrowIfCancelled();
    if (!HasFile(key))
        throw UnknownAssetError(key);
    if (key.starts_with(templates))
        TemplateHandle(key.substr(templates.size())).Original();
    co_return;
}

}
