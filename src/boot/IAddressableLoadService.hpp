#pragma once

#include "boot/Asset.hpp"
#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"

#include <vector>

namespace Boot {

// Reads assets before they are needed, so that nothing waits for a file while the player looks.
class IAddressableLoadService {
public:
    virtual ~IAddressableLoadService() = default;
    // Ends when the asset can be used at once. Each load counts: the last release lets the asset go.
    virtual engine::Task<> Load(Asset asset, engine::CancellationToken token) = 0;
    virtual engine::Task<> Load(std::vector<Asset> assets, engine::CancellationToken token) = 0;
    virtual void Release(const Asset& asset) = 0;
};

}
