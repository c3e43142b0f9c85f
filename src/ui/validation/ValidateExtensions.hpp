#pragma once

#include "boot/assets/AddressableLoadContainer.hpp"
#include "engine/base/DebugLog.hpp"
#include "engine/sound/Sound.hpp"
#include "ui/panels/PanelData.hpp"

namespace Extensions {

// Checks what stands in a configuration. Each problem is one line in the log, with the configuration's name;
// nothing is changed.
struct ValidateExtensions {
    static void Validate(const Boot::AssetReference&, std::string_view) {}
    template <class Handle>
    static void Validate(const Boot::AddressableLoadContainer<Handle>& container,
                         std::string_view assetName) {
        if (!container.AssetReference())
            engine::DebugLog::Warning("no asset reference assigned in " + std::string(assetName));
    }
    static void Validate(const engine::SoundHandle& clip, std::string_view assetName) {
        if (!clip)
            engine::DebugLog::Warning("Audio clips are null in " + std::string(assetName));
    }
    static void Validate(const Ui::PanelData& panel, std::string_view assetName) {
        Validate(panel.PanelName, assetName);
    }
    template <class Enum>
        requires std::is_enum_v<Enum>
    static void Validate(Enum value, std::string_view assetName) {
        if (!engine::IsDefined(value))
            engine::DebugLog::Error("Wrong Enum Value in " + std::string(assetName));
    }
    // For each entry its asset, then its key.
    template <class Key, class Value>
    static void Validate(const std::map<Key, Value>& entries, std::string_view assetName) {
        for (const auto& [key, value] : entries) {
            Validate(value, assetName);
            if constexpr (std::is_enum_v<Key> && !std::same_as<Value, engine::SoundHandle>)
                Validate(key, assetName);
        }
    }
    template <class Value>
    static void Validate(const std::vector<Value>& values, std::string_view assetName) {
        for (const Value& value : values)
            Validate(value, assetName);
    }
};

}
