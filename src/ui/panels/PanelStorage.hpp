#pragma once

#include "boot/assets/IAddressableLoadService.hpp"
#include "engine/config/Config.hpp"
#include "ui/panels/PanelData.hpp"
#include "ui/panels/PanelPresentersService.hpp"

namespace Ui {

// A registered panel, with the scope whose services its objects use.
struct StoragePanelData {
    Ui::PanelData PanelData;
    engine::Ref<engine::Scope> Container;
    // What it holds of others, given back when nobody has the panel any more.
    std::shared_ptr<void> Holdings;
};

// Knows all panels that can be opened now, and keeps their assets as long as they are needed.
class IPanelStorage {
public:
    virtual ~IPanelStorage() = default;
    // Registers the game's own panels.
    virtual engine::Task<> WarmUp(engine::CancellationToken token) = 0;
    // Ends when its asset is loaded, unless that is lazy. The panel can be opened until the value goes, which
    // whoever opened it must see closed before:
    //     _subscriptions += co_await _panelStorage->Add(panelData, *_container, token);
    virtual engine::Task<engine::Subscription> Add(PanelData panelData, engine::Scope& container,
                                                   engine::CancellationToken token) = 0;
    // After one of a panel's objects was destroyed.
    virtual void CleanPanel(Global::PanelName panelName) = 0;
    // With its asset loaded. Raises std::out_of_range for a panel that nobody registered.
    virtual engine::Task<StoragePanelData> Get(Global::PanelName panelName,
                                               engine::CancellationToken token) = 0;
    virtual void Remove(Global::PanelName panelName) = 0;
    virtual Global::PanelLocation GetPanelLocation(Global::PanelName panelName) const = 0;
    virtual bool Exist(Global::PanelName panelName) const = 0;
};

class PanelStorage final : public engine::Object, public IPanelStorage {
public:
    engine::Task<> WarmUp(engine::CancellationToken token) override;
    engine::Task<engine::Subscription> Add(PanelData panelData, engine::Scope& container,
                                           engine::CancellationToken token) override;
    void CleanPanel(Global::PanelName panelName) override;
    engine::Task<StoragePanelData> Get(Global::PanelName panelName, engine::CancellationToken token) override;
    void Remove(Global::PanelName panelName) override;
    Global::PanelLocation GetPanelLocation(Global::PanelName panelName) const override {
        return Entry(panelName).PanelData.PanelLocation;
    }
    bool Exist(Global::PanelName panelName) const override { return _storagePanels.Contains(panelName); }

private:
    engine::Task<> Keep(PanelData panelData, engine::CancellationToken token);
    const StoragePanelData& Entry(Global::PanelName panelName) const;

    engine::Config<PanelsStaticData> _panelsStaticData;
    engine::Inject<IPanelPresentersService> _panelPresentersService;
    engine::Inject<Boot::IAddressableLoadService> _loadService;
    engine::Inject<engine::Scope> _container;
    engine::Registry<Global::PanelName, StoragePanelData> _storagePanels;
    engine::Subscriptions _ownPanels;
};

}
