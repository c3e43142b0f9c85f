/*
 * Loading fails for a key without a file, fetches a template at once, and does nothing more for
 * other kinds.
 */
#include "boot/assets/ContentAssets.hpp"

#include "boot/assets/AssetReference.hpp"

#include "engine/templates/Templates.hpp"

namespace Boot {

using namespace engine;

namespace {

constexpr std::string_view templates = "templates/";

}

Task<> ContentAssets::Load(std::string key, CancellationToken token) {
    token.ThrowIfCancelled();
    if (!AssetReference::Exists(key))
        throw UnknownAssetError(key);
    // "templates/ui/SettingsPanel" becomes the template "ui/SettingsPanel".
    if (key.starts_with(templates))
        TemplateHandle(key.substr(templates.size())).Original();
    co_return;
}

}
