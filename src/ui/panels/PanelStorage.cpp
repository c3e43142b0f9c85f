/*
 * Keeps the registered panels by name and ties to them their presenter's registration and their
 * asset. WarmUp reads the lists in config/ui/panels and adds their panels; others come through
 * Add. A panel that isn't lazy is loaded by Add, while a lazy one is loaded by Get and released by
 * CleanPanel.
 */
#include "ui/panels/PanelStorage.hpp"

#include "engine/config/Config.hpp"
#include "engine/storage/Files.hpp"
#include "engine/tasks/Together.hpp"
#include "logging/Log.hpp"

namespace Ui {

using namespace engine;

namespace {

// The storage's entry and the copies that Get hands out share one of these, so it is destroyed
// with the last of them.
struct PanelHoldings {
    Ref<Boot::IAddressableLoadService> LoadService;
    Boot::AssetReference Asset;
    Subscription Presenter;

    ~PanelHoldings() {
        // The load service may be gone before the last holder is.
        if (LoadService)
            LoadService->Release(Asset);
    }
};

}

Task<> PanelStorage::WarmUp(CancellationToken token) {
    std::vector<Task<>> additions;
    for (const auto& list : std::filesystem::directory_iterator(ContentFolder() / "config/ui/panels"))
        for (const PanelData& panelData :
             Config<PanelsStaticData>("ui/panels/" + list.path().stem().string())->GamePanelsAssetReferences)
            additions.push_back(Keep(panelData, token));
    return WhenAll(std::move(additions));
}

Task<> PanelStorage::Keep(PanelData panelData, CancellationToken token) {
    // Keeps the registration, without which the panel could no longer be opened.
    _ownPanels += co_await Add(panelData, *_container, token);
}

Task<Subscription> PanelStorage::Add(PanelData panelData, Scope& container, CancellationToken token) {
    const Global::PanelName name = panelData.PanelName;
    Log::Assets::Debug("Add {} to storage", NameOf(name));
    if (Exist(name)) {
        Log::Assets::Warn("Force cleanup panel {} from already loaded", NameOf(name));
        // Comes before Remove, because it reads the entry that Remove takes away.
        CleanPanel(name);
        Remove(name);
    }
    auto holdings = std::make_shared<PanelHoldings>(&*_loadService, panelData.AssetReference,
                                                    _panelPresentersService->Add(name, container));
    // Registered before the load begins: Exist is true as soon as Add returns its task, and a
    // second Add of the same name replaces this entry even while the asset loads.
    Subscription registration = _storagePanels.Add(name, {panelData, &container, std::move(holdings)});
    return WithAsset(std::move(registration), std::move(panelData), std::move(token));
}

// Owns the registration while it loads. If Load fails or is cancelled, the registration goes with
// the coroutine and the panel can't be opened.
Task<Subscription> PanelStorage::WithAsset(Subscription registration, PanelData panelData,
                                           CancellationToken token) {
    if (!panelData.IsLazy)
        co_await _loadService->Load(panelData.AssetReference, token);
    co_return registration;
}

void PanelStorage::CleanPanel(Global::PanelName panelName) {
    const StoragePanelData* entry = _storagePanels.Find(panelName);
    if (entry && entry->PanelData.IsLazy)
        _loadService->Release(entry->PanelData.AssetReference);
}

Task<StoragePanelData> PanelStorage::Get(Global::PanelName panelName, CancellationToken token) {
    // A copy and not a reference, since the entry may be removed while the asset loads; the copy's
    // Holdings stay alive with it.
    const StoragePanelData entry = Entry(panelName);
    if (entry.PanelData.IsLazy)
        co_await _loadService->Load(entry.PanelData.AssetReference, token);
    co_return entry;
}

void PanelStorage::Remove(Global::PanelName panelName) {
    Log::Assets::Debug("Remove {} from storage", NameOf(panelName));
    _storagePanels.Remove(panelName);
}

// The reference is good until the entry is removed, so it must not be kept across a wait.
const StoragePanelData& PanelStorage::Entry(Global::PanelName panelName) const {
    const StoragePanelData* entry = _storagePanels.Find(panelName);
    if (!entry)
        throw std::out_of_range("nobody registered the panel " + NameOf(panelName));
    return *entry;
}

}
