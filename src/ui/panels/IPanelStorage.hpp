#pragma once

#include "engine/base/Event.hpp"
#include "engine/scopes/Scope.hpp"
#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "ui/panels/PanelData.hpp"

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

}
