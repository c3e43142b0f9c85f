#pragma once

#include "boot/assets/IAddressableLoadService.hpp"

namespace Boot {

// An asset in a configuration that is loaded before it is used: Load, then Get, and CleanUp when it is no
// longer needed. Handle is what the asset is used through: TemplateHandle, SpriteHandle, SoundHandle. What
// comes along with the program needs no such care: a configuration then holds the plain handle.
template <class Handle>
class AddressableLoadContainer {
public:
    AddressableLoadContainer() = default;
    explicit AddressableLoadContainer(AssetReference assetReference)
        : _assetReference(std::move(assetReference)) {}

    const Boot::AssetReference& AssetReference() const { return _assetReference; }
    engine::Task<> Load(IAddressableLoadService& loadService, engine::CancellationToken token) const {
        return loadService.Load(_assetReference, std::move(token));
    }
    Handle Get() const {
        Handle handle;
        const std::string& key = _assetReference.RuntimeKey();
        engine::TextForm<Handle>::FromText(handle, std::string_view(key).substr(key.find('/') + 1));
        return handle;
    }
    void CleanUp(IAddressableLoadService& loadService) const { loadService.Release(_assetReference); }

private:
    Boot::AssetReference _assetReference;
};

}

template <class Handle>
struct engine::TextForm<Boot::AddressableLoadContainer<Handle>> {
    static std::string ToText(const Boot::AddressableLoadContainer<Handle>& container) {
        return container.AssetReference().RuntimeKey();
    }
    static bool FromText(Boot::AddressableLoadContainer<Handle>& container, std::string_view key) {
        container = Boot::AddressableLoadContainer<Handle>(Boot::AssetReference(std::string(key)));
        return true;
    }
    static bool Exists(std::string_view key) { return Boot::AssetReference::Exists(key); }
};
