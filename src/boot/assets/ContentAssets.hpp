#pragma once

#include "boot/assets/IAssetSource.hpp"

namespace Boot {

// The assets that came along with the program.
class ContentAssets final : public engine::Object, public IAssetSource {
public:
    engine::Task<> Load(std::string key, engine::CancellationToken token) override;
    // What was read stays in the engine's own stores, which share it among all who name it.
    void Release(const std::string&) override {}
    // They change with the program only.
    engine::Task<std::vector<std::string>> CheckForCatalogUpdates() override {
        co_return std::vector<std::string>();
    }
    engine::Task<> UpdateCatalogs(std::vector<std::string>) override { return {}; }
};

}
