#pragma once

#include "engine/reflection/Reflection.hpp"

#include <memory>

namespace Boot {

// One place in a configuration that names an asset by its path below the content folder, without extension:
// "templates/ui/SettingsPanel". Uses are counted for each such place: two that name the same asset keep it
// apart from each other, copies of one are the same place.
class AssetReference {
public:
    AssetReference() = default;
    explicit AssetReference(std::string key) : _key(std::make_shared<const std::string>(std::move(key))) {}

    const std::string& RuntimeKey() const {
        static const std::string none;
        return _key ? *_key : none;
    }
    explicit operator bool() const { return _key && !_key->empty(); }
    // Whether such an asset came along with the program.
    static bool Exists(std::string_view key);
    bool operator==(const AssetReference&) const = default;
    auto operator<=>(const AssetReference&) const = default;

private:
    std::shared_ptr<const std::string> _key;
};

}

template <>
struct engine::TextForm<Boot::AssetReference> {
    static std::string ToText(const Boot::AssetReference& reference) { return reference.RuntimeKey(); }
    static bool FromText(Boot::AssetReference& reference, std::string_view key) {
        reference = Boot::AssetReference(std::string(key));
        return true;
    }
    static bool Exists(std::string_view key) { return Boot::AssetReference::Exists(key); }
};
