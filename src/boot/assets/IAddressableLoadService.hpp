#pragma once

#include "boot/assets/AssetReference.hpp"
#include "engine/tasks/Task.hpp"

namespace Boot {

// Loads what a feature needs before it shows it, and lets it go afterwards. A load that fails on the way is
// tried again every second; an asset that doesn't exist fails at once.
class IAddressableLoadService {
public:
    virtual ~IAddressableLoadService() = default;
    // One load by address serves everyone who names it, and one release ends it for all of them.
    virtual engine::Task<> Load(std::string address, engine::CancellationToken token) = 0;
    // Counted: the asset goes with the last release of this reference.
    virtual engine::Task<> Load(AssetReference assetReference, engine::CancellationToken token) = 0;
    virtual void Release(const AssetReference& assetReference) = 0;
    virtual void Release(const std::string& address) = 0;
};

}
