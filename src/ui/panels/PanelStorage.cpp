#include "ui/panels/PanelStorage.hpp"

#include "engine/tasks/Together.hpp"
#include "logging/Log.hpp"

namespace Ui {

using namespace engine;

Task<> PanelStorage::WarmUp(CancellationToken token) {
    std::vector<Task<>> additions;
    for (const PanelData& panelData : _panelsStaticData->GamePanelsAssetReferences)
        additions.push_back(Add(panelData, *_container, token));
    return WhenAll(std::move(additions));
}

Task<> PanelStorage::Add(PanelData panelData, Scope& container, CancellationToken token) {
    const Global::PanelName name = panelData.PanelName;
    Log::Assets::Debug("Add {} to storage", NameOf(name));
    if (Exist(name)) {
        Log::Assets::Warn("Force cleanup panel {} from already loaded", NameOf(name));
        CleanPanel(name);
        Remove(name);
    }
    _storagePanels[name] = {panelData, &container};
    _panelPresentersService->Add(name, container);
    return panelData.IsLazy ? Task<>() : _loadService->Load(panelData.AssetReference, token);
}

void PanelStorage::CleanPanel(Global::PanelName panelName) {
    const auto place = _storagePanels.find(panelName);
    if (place != _storagePanels.end() && place->second.PanelData.IsLazy)
        _loadService->Release(place->second.PanelData.AssetReference);
}

Task<StoragePanelData> PanelStorage::Get(Global::PanelName panelName, CancellationToken token) {
    const StoragePanelData entry = Entry(panelName);
    if (entry.PanelData.IsLazy)
        co_await _loadService->Load(entry.PanelData.AssetReference, token);
    co_return entry;
}

void PanelStorage::Remove(Global::PanelName panelName) {
    Log::Assets::Debug("Remove {} from storage", NameOf(panelName));
    if (const auto entry = _storagePanels.extract(panelName))
        _loadService->Release(entry.mapped().PanelData.AssetReference);
    _panelPresentersService->Remove(panelName);
}

const StoragePanelData& PanelStorage::Entry(Global::PanelName panelName) const {
    const auto place = _storagePanels.find(panelName);
    if (place == _storagePanels.end())
        throw std::out_of_range("nobody registered the panel " + NameOf(panelName));
    return place->second;
}

}
