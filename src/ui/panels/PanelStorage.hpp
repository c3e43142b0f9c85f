#pragma once

#include "boot/assets/IAddressableLoadService.hpp"
#include "engine/base/Registry.hpp"
#include "engine/config/Config.hpp"
#include "ui/panels/IPanelPresentersService.hpp"
#include "ui/panels/IPanelStorage.hpp"
#include "ui/panels/PanelData.hpp"

namespace Ui {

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
    engine::Task<engine::Subscription> WithAsset(engine::Subscription registration, PanelData panelData,
                                                 engine::CancellationToken token);
    const StoragePanelData& Entry(Global::PanelName panelName) const;

    engine::Inject<IPanelPresentersService> _panelPresentersService;
    engine::Inject<Boot::IAddressableLoadService> _loadService;
    engine::Inject<engine::Scope> _container;
    engine::Registry<Global::PanelName, StoragePanelData> _storagePanels;
    engine::Subscriptions _ownPanels;
};

}
