#pragma once

#include "boot/assets/IAddressableLoadService.hpp"
#include "boot/assets/IAssetSource.hpp"
#include "engine/scopes/Inject.hpp"

#include <map>

namespace Boot {

class AddressableLoadService final : public engine::Object, public IAddressableLoadService {
public:
    engine::Task<> Load(std::string address, engine::CancellationToken token) override;
    engine::Task<> Load(AssetReference assetReference, engine::CancellationToken token) override;
    void Release(const AssetReference& assetReference) override;
    void Release(const std::string& address) override;

private:
    // Goes on for all who wait, also when the first of them no longer does.
    struct Loading {
        engine::Task<> Task;
        engine::CancellationSource Cancellation;
        int ReferenceCount = 0;
    };

    // The failure is the beginning of the line that each failed try leaves in the log.
    engine::Task<> LoadUntilItWorks(std::string key, std::string failure, engine::CancellationToken token);
    void Begin(Loading& loading, const std::string& key, std::string failure);
    void End(Loading& loading, const std::string& key);

    engine::Inject<IAssetSource> _source;
    std::map<AssetReference, Loading> _assetContainers;
    std::map<std::string, Loading> _handles;
};

}
