#pragma once

#include "engine/tasks/Task.hpp"

#include <string>
#include <vector>

namespace Boot {

// Nobody has an asset of this name, now or later.
class UnknownAssetError : public std::runtime_error {
public:
    explicit UnknownAssetError(const std::string& key) : std::runtime_error("there is no asset " + key) {}
};

// Where assets come from.
class IAssetSource {
public:
    virtual ~IAssetSource() = default;
    // Ends when the asset is at hand. Raises UnknownAssetError, or another error when trying again may help.
    virtual engine::Task<> Load(std::string key, engine::CancellationToken token) = 0;
    virtual void Release(const std::string& key) = 0;

    // The lists of assets that have changed since the last start, by their names.
    virtual engine::Task<std::vector<std::string>> CheckForCatalogUpdates() = 0;
    virtual engine::Task<> UpdateCatalogs(std::vector<std::string> catalogs) = 0;
};

}
