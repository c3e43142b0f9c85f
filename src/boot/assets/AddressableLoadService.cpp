/*
 * Keeps running loads in two maps: by address, where one release ends the load for everyone, and
 * by reference, where uses are counted. Both run the same retry loop under a token of their own,
 * while each caller waits under his, so a caller who gives up ends only his own wait.
 */
#include "boot/assets/AddressableLoadService.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "logging/Log.hpp"

namespace Boot {

using namespace engine;

namespace {

constexpr double secondsBetweenTries = 1;

}

Task<> AddressableLoadService::Load(std::string address, CancellationToken token) {
    if (address.empty()) {
        Log::Assets::Error("Address is null or empty");
        co_return;
    }
    const auto [place, isNew] = _handles.try_emplace(address);
    if (isNew || place->second.Task.HasFailed())
        Begin(place->second, address, "Cant load addressable by address ");
    // A copy, because a release during the wait removes the entry from the map and the task in it.
    const Task<> load = place->second.Task;
    co_await load.Under(token);
}

Task<> AddressableLoadService::Load(AssetReference assetReference, CancellationToken token) {
    Loading& loading = _assetContainers[assetReference];
    if (loading.ReferenceCount++ == 0)
        Begin(loading, assetReference.RuntimeKey(),
              "Cant load addressable " + assetReference.RuntimeKey() + ".\nError: ");
    const Task<> load = loading.Task;
    // End cancels this token, so after the wait it shows whether this very loading has been let
    // go.
    const CancellationToken released = loading.Cancellation.Token();
    try {
        co_await load.Under(token);
    } catch (...) {
        // The caller has nothing that he could release. When all was released before the load had ended, the
        // reference may stand for a newer one by now.
        if (!released.IsCancelled())
            Release(assetReference);
        throw;
    }
}

void AddressableLoadService::Release(const AssetReference& assetReference) {
    const auto place = _assetContainers.find(assetReference);
    // With two loads, the first release leaves a count of 1 and returns; the second reaches 0 and
    // goes on. An unknown reference is ignored.
    if (place == _assetContainers.end() || --place->second.ReferenceCount > 0)
        return;
    // Taken out before End cancels, so that code woken by the cancelling no longer finds the old
    // entry.
    auto loading = _assetContainers.extract(place);
    End(loading.mapped(), loading.key().RuntimeKey());
}

void AddressableLoadService::Release(const std::string& address) {
    if (auto loading = _handles.extract(address))
        End(loading.mapped(), loading.key());
}

void AddressableLoadService::Begin(Loading& loading, const std::string& key, std::string failure) {
    loading.Task = LoadUntilItWorks(key, std::move(failure), loading.Cancellation.Token());
}

void AddressableLoadService::End(Loading& loading, const std::string& key) {
    // Read before the cancelling, which could change the task's state. Only a completed load is
    // given back to the source.
    const bool isLoaded = loading.Task.IsFinished() && !loading.Task.HasFailed();
    loading.Cancellation.Cancel();
    if (isLoaded)
        _source->Release(key);
}

Task<> AddressableLoadService::LoadUntilItWorks(std::string key, std::string failure,
                                                CancellationToken token) {
    while (true) {
        try {
            co_await _source->Load(key, token);
            co_return;
        } catch (const Cancelled&) {
            throw;
        } catch (const UnknownAssetError& error) {
            Log::Assets::Error("{}{}", failure, error.what());
            throw;
        } catch (const std::exception& error) {
            Log::Assets::Error("{}{}", failure, error.what());
        }
        // Stands after the handlers because co_await isn't allowed inside a catch block. The token
        // ends this pause too.
        co_await Seconds(secondsBetweenTries, token);
    }
}

}
